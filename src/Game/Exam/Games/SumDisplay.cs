namespace LanternStreet.Game.Exam.Games;

/// <summary>The calculator's display. It shows a sum with its claimed result, and the true result after a mistake.</summary>
sealed class SumDisplay : Node
{
    static readonly TextStyle DigitStyle = new(118, Bold: true, Leading: 1.2f);
    static readonly TextStyle CountStyle = TextStyle.Title;
    static readonly SKColor GlassColor = Colors.Rgb(0xd8f0d2);
    static readonly SKColor DigitColor = Colors.Rgb(0x24493f);

    SumQuestion sum;
    int rightCount;
    bool revealed;

    public void Show(SumQuestion next, int count)
    {
        sum = next;
        rightCount = count;
        revealed = false;
        Redraw();
    }

    public void Reveal()
    {
        revealed = true;
        Redraw();
    }

    /// <summary>Draws the empty display.</summary>
    internal static void DrawGlass(SKCanvas canvas, Node display)
    {
        canvas.Box(-6, -6, display.Width + 12, display.Height + 12, Colors.Rgb(0x4a1f45), 26);
        canvas.GradientBox(0, 0, display.Width, display.Height, GlassColor.Darken(.12f), GlassColor, 20);
        canvas.Polygon(SKColors.White.Fade(.22f), 40, display.Height, 150, 0, 250, 0, 140, display.Height);
    }

    protected override void Draw(SKCanvas canvas)
    {
        DrawGlass(canvas, this);
        if (rightCount > 0) DrawCount(canvas);

        var question = LayOutDigits($"{sum.num1} {sum.Sign} {sum.num2} =");
        var answer = LayOutDigits(sum.claimed.ToString());
        var x = (Width - question.Width - Gap.Wide - answer.Width) / 2;
        var y = (Height - question.Height) / 2 + 8;
        question.Draw(canvas, x, y, DigitColor);
        x += question.Width + Gap.Wide;
        if (!revealed || sum.IsTrue)
        {
            answer.Draw(canvas, x, y, revealed ? Theme.Good : DigitColor);
            return;
        }
        LayOutDigits(sum.resultNum.ToString()).Draw(canvas, x, y, Theme.Good);
    }

    /// <summary>Draws the number of right answers beside a flame that grows and turns red with it.</summary>
    void DrawCount(SKCanvas canvas)
    {
        var flameColor = Colors.Mix(Theme.Gold, Theme.Bad, Math.Min(1, rightCount / 12f));
        canvas.Icon("fire", Width - 100, 34, 34 + Math.Min(rightCount, 12), flameColor);
        var countText = Paragraph.Layout(rightCount.ToString(), CountStyle, Language.English);
        countText.Draw(canvas, Width - 72, 12, flameColor.Darken(.2f));
    }

    static Paragraph LayOutDigits(string text) => Paragraph.Layout(text, DigitStyle, Language.English);
}
