/*
 * Paints a calculator and the sum on its display. Calculator draws the case from the fixed
 * rectangle it is given. SumDisplay holds a sum, a run count and whether the answer has been
 * revealed; Show replaces all three and Reveal changes only the last, and both ask for a redraw.
 * Show has to come before the first drawing, because until then the sum holds only its default.
 */
namespace LanternStreet.Game.Exam.Games;

/// <summary>The case of a calculator that has seen better days.</summary>
sealed class Calculator : Node
{
    const float Round = 46;
    static readonly SKColor Case = Colors.Rgb(0xb6498c);

    readonly SKRect body;

    public Calculator(SKRect body)
    {
        this.body = body;
        BitmapCacheMargin = 0;
    }

    protected override void Draw(SKCanvas canvas)
    {
        // The shop behind it is only the shop behind it.
        canvas.Box(0, 0, Width, Height, Colors.Rgb(0xfff3e0, .38f));
        canvas.Glow(206, 604, 120, 14, 8, Theme.Shadow.Fade(.35f));
        canvas.Shadow(body.Left, body.Top, body.Width, body.Height, Round, 16, .4f, 10);
        canvas.Box(body.Left, body.Top, body.Width, body.Height, Case.Darken(.3f), Round);
        // The face is 12 shorter than the dark box below it, which leaves a rim at the bottom.
        canvas.GradientBox(body.Left, body.Top, body.Width, body.Height - 12, Case.Lighten(.3f), Case, Round);
        canvas.Frame(body.Left + 4, body.Top + 4, body.Width - 8, body.Height - 20, SKColors.White.Fade(.3f), Round - 4, 3);
        // Held together with a plaster.
        canvas.Save();
        // Turns about a point within one unit of the plaster's middle, so it tilts in place. Save
        // and Restore confine the turn to the two boxes.
        canvas.RotateDegrees(-38, body.Right - 30, body.Top + 30);
        canvas.Box(body.Right - 78, body.Top + 14, 96, 30, Colors.Rgb(0xf2c79a), 13);
        canvas.Box(body.Right - 44, body.Top + 18, 28, 22, Colors.Rgb(0xe0ab78), 4);
        canvas.Restore();
    }
}

/// <summary>What the calculator shows, and after a mistake the truth.</summary>
sealed class SumDisplay : Node
{
    static readonly TextStyle Digits = new(118, Bold: true, Leading: 1.2f);
    static readonly TextStyle Count = TextStyle.Title;
    static readonly SKColor Glass = Colors.Rgb(0xd8f0d2);
    static readonly SKColor Dark = Colors.Rgb(0x24493f);

    Sum sum;
    int num;
    bool revealed;

    public void Show(Sum next, int count)
    {
        sum = next;
        num = count;
        // A new sum must start unrevealed, or its answer would be given away at once.
        revealed = false;
        Redraw();
    }

    public void Reveal()
    {
        revealed = true;
        Redraw();
    }

    protected override void Draw(SKCanvas canvas)
    {
        canvas.Box(-6, -6, Width + 12, Height + 12, Colors.Rgb(0x4a1f45), 26);
        canvas.GradientBox(0, 0, Width, Height, Glass.Darken(.12f), Glass, 20);
        canvas.Polygon(SKColors.White.Fade(.22f), 40, Height, 150, 0, 250, 0, 140, Height);
        if (num > 0) DrawCount(canvas);

        var question = Lay($"{sum.num1} {sum.Sign} {sum.num2} =");
        var answer = Lay(sum.claimed.ToString());
        // The row is centred by the width of the claimed answer even after a reveal, so the
        // question does not move when the right number replaces the claim.
        var x = (Width - question.Width - Gap.Wide - answer.Width) / 2;
        var y = (Height - question.Height) / 2 + 8;
        question.Draw(canvas, x, y, Dark);
        x += question.Width + Gap.Wide;
        // A false claim is replaced by the result, and a true one only turns green. If 3 + 4 = 8
        // is shown, Reveal puts a green 7 in place of the 8.
        if (!revealed || sum.IsTrue)
        {
            answer.Draw(canvas, x, y, revealed ? Theme.Good : Dark);
            return;
        }
        Lay(sum.resultNum.ToString()).Draw(canvas, x, y, Theme.Good);
    }

    /// <summary>The longer the run, the hotter it gets.</summary>
    void DrawCount(SKCanvas canvas)
    {
        // Division by 12f keeps the fraction: a run of 6 gives .5, halfway between the colours.
        // From 12 on, neither the colour nor the icon's size changes.
        var heat = Colors.Mix(Theme.Gold, Theme.Bad, Math.Min(1, num / 12f));
        canvas.Icon("fire", Width - 100, 34, 34 + Math.Min(num, 12), heat);
        Paragraph.Layout(num.ToString(), Count, Language.English).Draw(canvas, Width - 72, 12, heat.Darken(.2f));
    }

    static Paragraph Lay(string text) => Paragraph.Layout(text, Digits, Language.English);
}
