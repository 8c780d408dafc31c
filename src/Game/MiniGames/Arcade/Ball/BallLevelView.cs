using LanternStreet.Core.MiniGames.Ball;

namespace LanternStreet.Game.MiniGames.Arcade.Ball;

/// <summary>
/// Shows a ball in its level. The camera follows the ball and stays inside the level. Call <see cref="ShowStep"/> after each step.
/// </summary>
sealed class BallLevelView : Node
{
    /// <summary>The height of the view in tiles, and the least that is drawn of a level.</summary>
    const int RowsInView = 12;

    const int ColumnsPerSection = 8;

    /// <summary>The camera would need .3 s to reach a ball at rest.</summary>
    const float CameraSpeed = 1 / .3f;

    const float Tile = BallTileDrawing.TileSize;

    static readonly ParticleStyle Dust = new(ParticleShapes.Dot, SKColors.White.Fade(.6f), Colors.Rgb(0xe9dcf5, .5f))
    {
        Lifetime = (.2f, .45f),
        Size = (8, 18),
        Speed = (60, 220),
        Direction = (-170, -10),
        Gravity = -100,
        Damping = 3,
    };

    static readonly ParticleStyle Wrapping = new(ParticleShapes.Paper, Colors.Rgb(0xe6b374), Colors.Rgb(0xf4694a), Colors.Rgb(0xfff1de))
    {
        Speed = (250, 800),
        Flutters = true,
    };

    /// <summary>Called in each frame with the share of the level that lies to the left of the camera.</summary>
    public Action<float>? Moved { get; init; }

    readonly Camera camera;
    readonly BallPicture ball;
    readonly Dictionary<(int X, int Y), Node> platforms = [];
    BestTryMark? bestTryMark;
    SKPoint lastPosition;
    SKPoint position;
    float stepProgress;

    public BallLevelView(BallLevel level, BallPlayer player, float width, float height, float zoom = 1, ShiftTask? task = null)
    {
        ball = new BallPicture(task);
        Width = width;
        Height = height;
        camera = AddChild(new Camera
        {
            Width = width,
            Height = height,
            Zoom = zoom,
            WorldBounds = new SKRect(level.Left * Tile, -level.Top * Tile, level.Right * Tile, -level.Bottom * Tile),
            FollowSpeed = CameraSpeed,
            FollowTarget = ball,
        });
        for (var column = 0; column < level.Width; column += ColumnsPerSection) camera.Add(new Section(level, column));
        foreach (var tile in level.Tiles.Where(tile => tile.Kind == BallTile.RedPlatform))
        {
            var picture = new PlatformPicture(tile);
            if (platforms.TryAdd((tile.X, tile.Y), picture)) camera.Add(picture);
        }
        camera.Add(ball);
        position = ToWorld(player);
        lastPosition = position;
        ball.RollTo(position);
        camera.Center = position;
    }

    public void ShowStep(BallPlayer player, BallEvents events)
    {
        lastPosition = position;
        position = ToWorld(player);
        stepProgress -= 1;
        ball.Opacity = OpacityOf(player);
        if (events.HasFlag(BallEvents.Landed)) Splatter(Dust, 7, new SKPoint(position.X, position.Y + BallPlayer.Radius * Tile));
        if (events.HasFlag(BallEvents.PlatformTouched))
        {
            // A ball can land on two platforms at once.
            foreach (var touched in player.TouchedPlatforms.Where(touched => touched.Since == player.Steps))
                platforms[(touched.X, touched.Y)].FadeTo(0, (float)BallPlayer.StepsOfRedPlatform / BallPlayer.StepsPerSecond);
        }
        if (!player.IsOver) return;
        camera.FollowTarget = null;
        if (player.IsAtGoal)
        {
            ball.FadeTo(0, 1);
            return;
        }
        ball.Visible = false;
        Splatter(Wrapping, 34, position);
        camera.Shake();
    }

    /// <summary>Marks where the best try ended.</summary>
    public void MarkBestTry(BallPlayer player)
    {
        var place = ToWorld(player);
        var top = camera.WorldBounds!.Value.Top;
        bestTryMark = camera.World.AddChild(new BestTryMark { X = place.X, Y = top, Height = camera.WorldBounds.Value.Height });
    }

    /// <summary>Celebrates that the ball has passed the mark.</summary>
    public void PassBestTry()
    {
        bestTryMark?.FadeTo(0, .5f);
        Splatter(ParticleStyle.Stars, 12, position);
    }

    protected override void Update(float seconds)
    {
        // Between two steps the ball is drawn between their positions, so that it moves evenly at every frame rate.
        stepProgress = Math.Clamp(stepProgress + seconds * BallPlayer.StepsPerSecond, 0, 1);
        ball.RollTo(new SKPoint(
            float.Lerp(lastPosition.X, position.X, stepProgress),
            float.Lerp(lastPosition.Y, position.Y, stepProgress)));
        var bounds = camera.WorldBounds!.Value;
        Moved?.Invoke((camera.Center.X - bounds.Left) / bounds.Width);
    }

    void Splatter(ParticleStyle style, int count, SKPoint place) =>
        camera.World.AddChild(new ParticleEmitter(style) { X = place.X, Y = place.Y, RemoveWhenEmpty = true }).Burst(count);

    static float OpacityOf(BallPlayer player)
    {
        if (!player.IsFading) return 1;
        var phase = 3f * player.StepsSinceFading / BallPlayer.StepsOfFading;
        return Math.Clamp(Math.Max(1 - phase, phase - 2), 0, 1);
    }

    static SKPoint ToWorld(BallPlayer player) => new(player.X * Tile, -player.Y * Tile);

    static float LeftOf(int x) => (x - .5f) * Tile;

    static float TopOf(int y) => (-y - .5f) * Tile;

    /// <summary>Some columns of the level, cached as one bitmap.</summary>
    sealed class Section : Node
    {
        readonly BallLevel level;
        readonly int firstColumn;

        public Section(BallLevel level, int firstColumn)
        {
            this.level = level;
            this.firstColumn = firstColumn;
            var columns = Math.Min(ColumnsPerSection, level.Width - firstColumn);
            X = LeftOf(firstColumn);
            Y = -level.Top * Tile;
            Width = columns * Tile;
            Height = Math.Max(level.Height, RowsInView) * Tile;
            BitmapCacheMargin = Tile / 2;
        }

        protected override void Draw(SKCanvas canvas)
        {
            foreach (var tile in level.Tiles)
            {
                if (tile.X < firstColumn || tile.X >= firstColumn + ColumnsPerSection) continue;
                if (tile.Kind is BallTile.RedPlatform or BallTile.PlayGenerator) continue;
                DrawAt(canvas, tile, tile.Y);

                // The houses of a low level go on below its bottom edge.
                if (tile.Kind != BallTile.Roof || tile.Y != BallLevel.BottomRow) continue;
                for (var row = level.Height; row < RowsInView; row++) DrawAt(canvas, tile, BallLevel.BottomRow + level.Height - 1 - row);
            }
        }

        void DrawAt(SKCanvas canvas, PlacedTile tile, int y)
        {
            canvas.Save();
            canvas.Translate(LeftOf(tile.X) - X, TopOf(y) - Y);
            BallTileDrawing.DrawTile(canvas, tile with { Y = y }, OpenSides.Of(level, tile.X, y));
            canvas.Restore();
        }
    }

    /// <summary>A dotted line through the level, with a pennant.</summary>
    sealed class BestTryMark : Node
    {
        const float DotStep = 26;
        const float PennantTop = 150;

        public BestTryMark() => IsScenery = true;

        protected override void Draw(SKCanvas canvas)
        {
            for (var y = PennantTop; y < Height; y += DotStep) canvas.Dot(0, y, 4, Colors.Rgb(0xffe08a, .75f));
            canvas.Polygon(Theme.Gold, 0, PennantTop, 58, PennantTop + 20, 0, PennantTop + 40);
        }
    }

    sealed class PlatformPicture : Node
    {
        readonly PlacedTile tile;

        public PlatformPicture(PlacedTile tile)
        {
            this.tile = tile;
            X = LeftOf(tile.X);
            Y = TopOf(tile.Y);
            Width = Tile;
            Height = Tile;
        }

        protected override void Draw(SKCanvas canvas) => BallTileDrawing.DrawTile(canvas, tile, default);
    }
}
