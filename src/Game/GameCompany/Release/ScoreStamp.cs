using System.Globalization;

namespace LanternStreet.Game.GameCompany.Release;

/// <summary>The average score as a rubber stamp.</summary>
sealed class ScoreStamp : Element
{
    const float Size = 190;
    const float Tilt = -12;

    static readonly SKColor InkColor = Colors.Rgb(0xc1362b);
    static readonly SKColor GoodInkColor = Colors.Rgb(0x1d7a55);
    static readonly TextStyle NumberStyle = new(104, Bold: true, Serif: true, Leading: 1);

    public int Score { get; set => SetAndRedraw(ref field, value); }

    public ScoreStamp(int score)
    {
        Score = score;
        CanShrink = false;
        Rotation = Tilt;
    }

    /// <summary>Stamps the score onto the page.</summary>
    public Tween Strike()
    {
        Opacity = 1;
        return Animate(.24f, progress => VisualOffset = new VisualOffset(ExtraScale: 1.6f * (1 - progress)), Ease.InQuad)
            .Then(() => Stage.Sound.Play(Sfx.Stamp));
    }

    protected override SKSize Measure(float width) => new(Size, Size);

    protected override void Draw(SKCanvas canvas)
    {
        var color = Score >= GameReviewRules.GoodScore ? GoodInkColor : InkColor;
        canvas.DrawCircle(Size / 2, Size / 2, Size / 2 - 6, Ink.Stroke(color, 8));
        canvas.DrawCircle(Size / 2, Size / 2, Size / 2 - 20, Ink.Stroke(color, 3));
        var text = Paragraph.Layout(Score.ToString(CultureInfo.InvariantCulture), NumberStyle, Language);
        text.Draw(canvas, Size / 2, (Size - text.Height) / 2, color, Align.Center);
    }
}
