namespace LanternStreet.Game.MiniGames.Arcade.Boxing;

/// <summary>A ring that opens quickly where a punch has landed, and removes itself.</summary>
sealed class ImpactFlash(SKColor color) : Node
{
    const float Seconds = .25f;
    const float StartRadius = 26;
    const float EndRadius = 92;
    const float StartThickness = 26;

    float progress;

    protected override void OnEnterStage() => Animate(Seconds, value =>
    {
        progress = value;
        Redraw();
    }).Then(Remove);

    protected override void Draw(SKCanvas canvas) => canvas.DrawCircle(
        0, 0, float.Lerp(StartRadius, EndRadius, progress), Ink.Stroke(color.Fade(1 - progress), 1 + StartThickness * (1 - progress)));
}
