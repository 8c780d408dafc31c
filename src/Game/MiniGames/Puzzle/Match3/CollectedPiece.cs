namespace LanternStreet.Game.MiniGames.Puzzle.Match3;

/// <summary>What was collected, on its way to the picture of its target.</summary>
sealed class CollectedPiece : Node
{
    const float Seconds = .55f;
    const float MaxDelay = .12f;
    const float ArcHeight = 120;
    const float LastScale = .5f;

    readonly Match3Sprites sprites;
    readonly string path;
    readonly SKPoint start;
    readonly Node target;
    readonly Action arrived;

    public CollectedPiece(Match3Sprites sprites, string path, float size, SKPoint start, Node target, Action arrived)
    {
        this.sprites = sprites;
        this.path = path;
        this.start = start;
        this.target = target;
        this.arrived = arrived;
        Width = size;
        Height = size;
        MoveCenter(start);
    }

    protected override void OnEnterStage() => Animate(Seconds, progress =>
    {
        // The target is removed when the next field starts.
        var end = target.OnStage ? target.StageCenter : start;
        var lift = MathF.Sin(progress * MathF.PI) * ArcHeight;
        MoveCenter(new SKPoint(float.Lerp(start.X, end.X, progress), float.Lerp(start.Y, end.Y, progress) - lift));
        Scale = 1 - (1 - LastScale) * progress;
    }, Ease.InQuad).Delay(Stage.Random.NextSingle() * MaxDelay).Then(() =>
    {
        arrived();
        Remove();
    });

    protected override void Draw(SKCanvas canvas) => sprites.DrawPicture(canvas, path, Width);

    void MoveCenter(SKPoint center)
    {
        X = center.X - Width / 2;
        Y = center.Y - Height / 2;
    }
}
