using LanternStreet.Core.MiniGames.Polygon;

namespace LanternStreet.Game.MiniGames.Puzzle.Polygon;

/// <summary>A level of the polygon puzzle: the lantern, and the pieces in a tray below it. It fills the stage.</summary>
public sealed class TangramView : Node
{
    const int MaxTrayRows = 2;
    const float BoardSize = 600;
    const float BoardTop = 106;
    const float TrayGap = 22;
    const float MaxTrayGap = 90;
    const float MaxTrayScale = .8f;
    const float LightSeconds = .7f;

    /// <summary>The cloth on which the pieces lie.</summary>
    public static readonly SKRect TrayBounds = new(96, 800, 1824, 1056);

    readonly Tangram board;
    readonly LanternGlow glow;
    readonly GlassLantern lantern;
    readonly Node pieceLayer = new();
    readonly List<TouchPoly> polygons = [];

    float CellSize => lantern.Width / board.Level.GridSizeX;

    public bool IsSolved => board.checkWin();

    /// <summary>Whether the player can move pieces. An example that plays itself is silent too.</summary>
    public bool IsInteractive { get; init; } = true;

    /// <summary>Called when a piece has been placed.</summary>
    public Action? Placed { get; init; }

    /// <summary>Called when the last piece lies right.</summary>
    public Action? Solved { get; init; }

    public IReadOnlyList<TouchPoly> Polygons => polygons;

    /// <param name="random">Chooses the colours and the texture.</param>
    public TangramView(PolyPuzzleLevel level, Random random)
    {
        Width = Stage.Width;
        Height = Stage.Height;
        board = new Tangram(level);
        glow = AddChild(new LanternGlow { Opacity = 0 });
        lantern = AddChild(new GlassLantern(level, BoardSize) { X = (Width - BoardSize) / 2, Y = BoardTop });
        (glow.X, glow.Y, glow.Width, glow.Height) = (lantern.X, lantern.Y, lantern.Width, lantern.Height);
        Add(pieceLayer);
        initGame(random);
    }

    /// <summary>Returns all pieces to the tray, except those that a hint has placed.</summary>
    public void clear()
    {
        if (IsSolved) return;
        foreach (var piece in polygons.Where(piece => !board.IsFixed(piece.myId)))
        {
            board.TakeBack(piece.myId);
            piece.FlyToTray();
        }
        Stage.Sound.Play(Sfx.Drop);
    }

    /// <summary>Places one piece where it belongs, and returns misplaced ones to the tray.</summary>
    public void GiveHint()
    {
        if (board.PlaceNextPiece() is not { } placed) return;
        foreach (var piece in polygons)
        {
            if (board.CellOf(piece.myId) == null) piece.FlyToTray();
        }
        polygons[placed].Touchable = false;
        polygons[placed].BringToFront();
        Settle(polygons[placed]);
        polygons[placed].Burst(ParticleStyle.Stars, 12);
    }

    /// <summary>Moves a piece to its place, as an example or a test does.</summary>
    public void PlaceOnTarget(int piece)
    {
        board.Place(piece, board.Level.Pieces[piece].Target);
        Settle(polygons[piece]);
    }

    /// <summary>The corner at which a piece lies on a cell.</summary>
    public SKPoint CornerOf(int piece, GridPoint cell)
    {
        var top = board.Level.GridSizeY - cell.Y - board.Level.Pieces[piece].Size.Y;
        return new SKPoint(lantern.X + cell.X * CellSize, lantern.Y + top * CellSize);
    }

    protected override void OnEnterStage()
    {
        foreach (var piece in polygons) piece.Focusable = IsInteractive;
    }

    void initGame(Random random)
    {
        var level = board.Level;
        var texture = random.Next(GlassStyle.TextureCount);
        SKColor[] colors = [.. GlassStyle.texColors];
        random.Shuffle(colors);

        var rows = Enumerable.Range(1, MaxTrayRows).MaxBy(TrayScale);
        var shrink = TrayScale(rows);
        var id = 0;
        foreach (var (index, row) in RowsOf(rows).Index())
        {
            var rowHeight = TrayBounds.Height / rows;
            var gap = (TrayBounds.Width - row.Sum(piece => SizeOf(piece).Width) * shrink) / (row.Length + 1);
            gap = Math.Min(gap, MaxTrayGap);
            var x = TrayBounds.MidX - (row.Sum(piece => SizeOf(piece).Width) * shrink + gap * (row.Length - 1)) / 2;
            foreach (var piece in row)
            {
                var centerY = TrayBounds.Top + rowHeight * (index + .5f);
                AddPiece(id++, new SKPoint(x, centerY - SizeOf(piece).Height * shrink / 2));
                x += SizeOf(piece).Width * shrink + gap;
            }
        }

        void AddPiece(int number, SKPoint corner)
        {
            var piece = new TouchPoly(level, number, CellSize, colors[number % colors.Length], texture, ShowHighlight, Drop)
            {
                Name = $"polygon.{number}",
                Window = SKRect.Create(lantern.X, lantern.Y, lantern.Width, lantern.Height),
                TrayPose = (corner, shrink),
                X = corner.X,
                Y = corner.Y,
                Scale = shrink,
            };
            polygons.Add(piece);
            pieceLayer.Add(piece);
        }
    }

    IEnumerable<PolyPiece[]> RowsOf(int rows) => board.Level.Pieces.Chunk((board.Level.Pieces.Count + rows - 1) / rows);

    /// <summary>The largest scale at which all pieces fit into the tray. They share it, so that they can be compared.</summary>
    float TrayScale(int rows)
    {
        var rowHeight = TrayBounds.Height / rows - TrayGap;
        var scale = RowsOf(rows).Min(row => Math.Min(
            rowHeight / row.Max(piece => SizeOf(piece).Height),
            (TrayBounds.Width - (row.Length + 1) * TrayGap) / row.Sum(piece => SizeOf(piece).Width)));
        return Math.Min(scale, MaxTrayScale);
    }

    SKSize SizeOf(PolyPiece piece) => new(piece.Size.X * CellSize, piece.Size.Y * CellSize);

    /// <summary>The cell that is nearest to the lower left corner of a piece.</summary>
    GridPoint CellUnder(TouchPoly piece)
    {
        var column = (int)MathF.Round((piece.X - lantern.X) / CellSize);
        var rowsBelow = (int)MathF.Round((lantern.Y + lantern.Height - piece.Y - piece.Height) / CellSize);
        return new GridPoint(column, rowsBelow);
    }

    void ShowHighlight(TouchPoly piece)
    {
        var cell = CellUnder(piece);
        lantern.Highlight = board.CanPlace(piece.myId, cell) ? (board.Level.Pieces[piece.myId], cell) : null;
    }

    void Drop(TouchPoly piece)
    {
        lantern.Highlight = null;
        if (board.Place(piece.myId, CellUnder(piece)))
        {
            Settle(piece);
            return;
        }
        piece.FlyToTray();
        Stage.Sound.Play(Sfx.Drop);
    }

    /// <summary>Shows a piece that has been placed, and the end of the level if it was the last.</summary>
    void Settle(TouchPoly piece)
    {
        piece.FlyToBoard(CornerOf(piece.myId, board.CellOf(piece.myId)!.Value));
        if (IsInteractive) Stage.Sound.Play(Sfx.BlockPlace);
        Placed?.Invoke();
        if (!board.checkWin()) return;
        foreach (var other in polygons) other.Touchable = false;
        glow.FadeTo(1, LightSeconds);
        Animate(LightSeconds, progress =>
        {
            foreach (var other in polygons) other.Brightness = progress;
        });
        Solved?.Invoke();
    }
}
