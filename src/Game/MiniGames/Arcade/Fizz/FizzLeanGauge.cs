namespace LanternStreet.Game.MiniGames.Arcade.Fizz;

/// <summary>An arc above the stool with a marker for its lean. The player falls at the signs on its ends.</summary>
sealed class FizzLeanGauge : Node
{
    const float Radius = 730;
    const float Thickness = 20;
    const float WarningLean = 15;

    public float Lean { get; set => SetAndRedraw(ref field, value); }

    /// <param name="foot">The point around which the stool tips.</param>
    public FizzLeanGauge(SKPoint foot)
    {
        Width = 740;
        Height = 150;
        X = foot.X - Width / 2;
        Y = foot.Y - Radius - 2 * Thickness;
    }

    protected override void Draw(SKCanvas canvas)
    {
        canvas.Translate(Width / 2, Radius + 2 * Thickness);
        DrawArc(canvas, FizzRound.MaxLean, Theme.Shadow.Fade(.6f), Thickness + 12);
        DrawArc(canvas, FizzRound.MaxLean, Theme.BrightBad, Thickness);
        DrawArc(canvas, WarningLean, Theme.BrightGood, Thickness);
        DrawSign(canvas, -FizzRound.MaxLean);
        DrawSign(canvas, FizzRound.MaxLean);

        canvas.RotateDegrees(Lean);
        canvas.Dot(0, -Radius, 24, SKColors.White);
        canvas.Dot(0, -Radius, 15, Math.Abs(Lean) < WarningLean ? Theme.Good : Theme.Bad);
    }

    static void DrawArc(SKCanvas canvas, float degrees, SKColor color, float width) =>
        canvas.DrawArc(new SKRect(-Radius, -Radius, Radius, Radius), -90 - degrees, 2 * degrees, false, Ink.Stroke(color, width));

    static void DrawSign(SKCanvas canvas, float degrees)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(degrees));
        canvas.Dot(Radius * sin, -Radius * cos, 26, Theme.Bad);
        canvas.Icon("warn", Radius * sin, -Radius * cos, 32, SKColors.White);
    }
}
