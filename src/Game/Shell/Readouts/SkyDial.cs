namespace LanternStreet.Game.Shell.Readouts;

/// <summary>A round picture of the sky that shows the time of day by its colours and the position of the sun or moon, or rain.</summary>
sealed class SkyDial : Element
{
    const float Size = 54;
    const float SunriseHour = 6;
    const float SunsetHour = 18;
    const float HoursPerArc = 12;
    const float ArcRadius = 17;
    const float AnimationSeconds = .9f;

    static readonly SKColor GreyColor = Colors.Rgb(0x6f7c93);

    static readonly (float Hour, SKColor Top, SKColor Bottom)[] SkyColors =
    [
        (0, Colors.Rgb(0x2b2a66), Colors.Rgb(0x4a4488)), (5, Colors.Rgb(0x3a3a7c), Colors.Rgb(0x8a669f)),
        (7, Colors.Rgb(0x8fb7f2), Colors.Rgb(0xffd9a8)), (12, Colors.Rgb(0x4ea8ee), Colors.Rgb(0xbfe6ff)),
        (16, Colors.Rgb(0x5aa0e6), Colors.Rgb(0xffe0b0)), (18, Colors.Rgb(0x7a5bb0), Colors.Rgb(0xff9d7a)),
        (20, Colors.Rgb(0x34306e), Colors.Rgb(0x6a5598)), (24, Colors.Rgb(0x2b2a66), Colors.Rgb(0x4a4488)),
    ];

    float shownHour;

    /// <summary>The hour that is shown when the animation has ended, or null before the first one.</summary>
    float? targetHour;

    public SkyDial() => CanShrink = false;

    public bool IsRaining { get; set => SetAndRedraw(ref field, value); }

    /// <summary>Whether clouds hide the sun or the moon.</summary>
    public bool IsGrey { get; set => SetAndRedraw(ref field, value); }

    /// <summary>Animates to an hour of the day. It always moves forwards, past midnight if necessary.</summary>
    /// <param name="hour">The hour, with its minutes as a fraction.</param>
    /// <param name="animates">False for hours that follow each other faster than the animation.</param>
    public void Show(float hour, bool animates = true)
    {
        // Otherwise a rounding error of the last animation could look like a whole day that has to pass.
        if (hour == targetHour) return;
        StopMotions(nameof(Show));
        var isFirst = targetHour == null;
        targetHour = hour;
        if (isFirst || !animates)
        {
            shownHour = hour;
            Redraw();
            return;
        }
        var start = shownHour;
        var hoursToPass = (hour - shownHour + 24) % 24;
        Animate(AnimationSeconds, progress =>
        {
            shownHour = (start + hoursToPass * progress) % 24;
            Redraw();
        }, Ease.InOutSine).Named(nameof(Show));
    }

    protected override SKSize Measure(float width) => new(Size, Size);

    protected override void Draw(SKCanvas canvas)
    {
        var (top, bottom) = ColorsAt(shownHour);
        canvas.Save();
        canvas.ClipRoundRect(new SKRoundRect(Bounds, Size / 2), antialias: true);
        if (IsGrey) (top, bottom) = (Colors.Mix(top, GreyColor, .6f), Colors.Mix(bottom, GreyColor, .6f));
        canvas.GradientBox(0, 0, Size, Size, top, bottom);
        if (IsGrey) canvas.Icon(IsRaining ? "rain" : "cloud", Size / 2, Size * .46f, 34, SKColors.White);
        else DrawSunOrMoon(canvas);
        // Two hills in the foreground.
        canvas.DrawOval(Size * .28f, Size * 1.04f, Size * .5f, Size * .24f, Ink.Fill(bottom.Darken(.35f)));
        canvas.DrawOval(Size * .8f, Size * 1.06f, Size * .5f, Size * .3f, Ink.Fill(bottom.Darken(.5f)));
        canvas.Restore();
        canvas.Frame(1, 1, Size - 2, Size - 2, SKColors.White.Fade(.55f), Size / 2, 2);
    }

    void DrawSunOrMoon(SKCanvas canvas)
    {
        var isDay = shownHour is >= SunriseHour and < SunsetHour;
        var hoursSinceRise = isDay ? shownHour - SunriseHour : (shownHour + 24 - SunsetHour) % 24;
        var (sin, cos) = MathF.SinCos(MathF.PI * (hoursSinceRise / HoursPerArc));
        var x = Size / 2 - cos * ArcRadius;
        var y = Size * .66f - sin * ArcRadius * 1.2f;
        if (isDay) canvas.Glow(x, y, 15, 15, 6, Colors.Rgb(0xfff2b8, .8f));
        canvas.Icon(isDay ? "sun" : "moon", x, y, isDay ? 24 : 20, isDay ? Colors.Rgb(0xffd24a) : Colors.Rgb(0xfff0c4));
    }

    static (SKColor Top, SKColor Bottom) ColorsAt(float hour)
    {
        var next = Array.FindIndex(SkyColors, sky => sky.Hour > hour);
        var before = SkyColors[next - 1];
        var after = SkyColors[next];
        var fraction = (hour - before.Hour) / (after.Hour - before.Hour);
        return (Colors.Mix(before.Top, after.Top, fraction), Colors.Mix(before.Bottom, after.Bottom, fraction));
    }
}
