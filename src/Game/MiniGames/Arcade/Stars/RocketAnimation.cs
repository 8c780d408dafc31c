namespace LanternStreet.Game.MiniGames.Arcade.Stars;

/// <summary>The rocket that flies up through a column while its stars pop.</summary>
sealed class RocketAnimation : Node
{
    const float EndHeightAboveBoard = 300;

    static readonly ParticleStyle Trail = ParticleStyle.Sparks with
    {
        Direction = (60, 120),
        Gravity = 200,
        Lifetime = (.3f, .7f),
    };

    readonly float popSeconds;

    /// <param name="popSeconds">The time that the column takes to pop.</param>
    public RocketAnimation(float centerX, float startY, float popSeconds)
    {
        this.popSeconds = popSeconds;
        Width = StarBoardView.CellSize;
        Height = StarBoardView.CellSize * 2.2f;
        X = centerX - Width / 2;
        Y = startY - Height / 2;
    }

    protected override void OnEnterStage()
    {
        Add(new ParticleEmitter(Trail) { X = Width / 2, Y = Height * .75f, Rate = 90 });
        MoveTo(X, -Height - EndHeightAboveBoard, popSeconds * 1.3f, Ease.InQuad).Then(Remove);
    }

    protected override void Draw(SKCanvas canvas) => canvas.DrawArt("stars/rocket", Bounds);
}
