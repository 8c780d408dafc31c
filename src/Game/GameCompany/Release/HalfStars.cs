namespace LanternStreet.Game.GameCompany.Release;

/// <summary>Five stars for a score from 0 to 10, in half steps. They can appear one after another.</summary>
sealed class HalfStars : Element
{
    const int Stars = 5;
    const float Size = 30;
    const float Spacing = 34;
    const float SecondsPerStar = .14f;

    static readonly SKColor StarColor = Colors.Rgb(0xe09a1a);
    static readonly SKColor EmptyColor = Colors.Rgb(0xdccfb2);

    /// <summary>The score that the stars show.</summary>
    public int Score { get; set => SetAndRedraw(ref field, value); }

    /// <summary>The stars that have appeared, from 0 to 5.</summary>
    float shownStars = Stars;

    /// <summary>Lets the stars appear. The tween ends with the last one.</summary>
    public Tween Reveal() =>
        Animate(Stars * SecondsPerStar, progress => SetAndRedraw(ref shownStars, progress * Stars), Ease.Linear);

    protected override SKSize Measure(float width) => new(Size + (Stars - 1) * Spacing, Size);

    protected override void Draw(SKCanvas canvas)
    {
        for (var i = 0; i < Stars; i++)
        {
            var x = Size / 2 + i * Spacing;
            canvas.Icon("star", x, Height / 2, Size, EmptyColor);
            var filled = Math.Clamp(Score / 2f - i, 0, 1);
            var growth = Math.Clamp((shownStars - i) * 1.5f, 0, 1);
            if (filled == 0 || growth == 0) continue;
            canvas.Save();
            canvas.ClipRect(SKRect.Create(x - Size, 0, filled < 1 ? Size : 2 * Size, Height + Size));
            canvas.Icon("star", x, Height / 2, Size * growth, StarColor);
            canvas.Restore();
        }
    }
}
