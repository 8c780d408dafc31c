/*
 * Paints a calculator's case as a backdrop, without a display or keys. The body rectangle fixes
 * where the case lies, while the veil covers the node's full width and height. Draw works from
 * back to front, so the order of its calls decides what covers what.
 */
namespace LanternStreet.Game.Exam.Games;

/// <summary>Draws the case of the calculator in the quick sums game.</summary>
sealed class CalculatorPicture : Node
{
    const float Radius = 46;
    static readonly SKColor CaseColor = Colors.Rgb(0xb6498c);

    readonly SKRect body;

    /// <summary>Whether the picture behind the calculator is lightened.</summary>
    public bool FadesBackground { get; init; }

    public CalculatorPicture(SKRect body)
    {
        this.body = body;
        BitmapCacheMargin = 0;
    }

    protected override void Draw(SKCanvas canvas)
    {
        // The veil has to come first: drawn later, it would pale the calculator as well.
        if (FadesBackground) canvas.Box(0, 0, Width, Height, Colors.Rgb(0xfff3e0, .38f));
        canvas.Glow(206, 604, 120, 14, 8, Theme.Shadow.Fade(.35f));
        canvas.Shadow(body.Left, body.Top, body.Width, body.Height, Radius, 16, .4f, 10);
        canvas.Box(body.Left, body.Top, body.Width, body.Height, CaseColor.Darken(.3f), Radius);
        // Stops 12 above the bottom of the darker box, whose uncovered strip gives the case its
        // thickness.
        canvas.GradientBox(body.Left, body.Top, body.Width, body.Height - 12, CaseColor.Lighten(.3f), CaseColor, Radius);
        canvas.Frame(body.Left + 4, body.Top + 4, body.Width - 8, body.Height - 20, SKColors.White.Fade(.3f), Radius - 4, 3);
        // A sticking plaster on the upper right corner.
        canvas.Save();
        // The pivot is nearly the middle of the larger box, so the plaster tilts without leaving
        // the corner.
        canvas.RotateDegrees(-38, body.Right - 30, body.Top + 30);
        canvas.Box(body.Right - 78, body.Top + 14, 96, 30, Colors.Rgb(0xf2c79a), 13);
        canvas.Box(body.Right - 44, body.Top + 18, 28, 22, Colors.Rgb(0xe0ab78), 4);
        canvas.Restore();
    }
}
