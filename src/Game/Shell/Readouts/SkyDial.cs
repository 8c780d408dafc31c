namespace LanternStreet.Game.Shell.Readouts;

/// <summary>A window to the sky: the sun goes over it by day, the moon by night.</summary>
sealed class SkyDial : Element
{
    const float Size = 54;
    const float Sunrise = 6;
    const float Sunset = 18;
    const float HalfDay = 12;
    const float Arc = 17;

    static readonly (float Hour, SKColor High, SKColor Low)[] Skies =
    [
        (0, Colors.Rgb(0x2b2a66), Colors.Rgb(0x4a4488)), (5, Colors.Rgb(0x3a3a7c), Colors.Rgb(0x8a669f)),
        (7, Colors.Rgb(0x8fb7f2), Colors.Rgb(0xffd9a8)), (12, Colors.Rgb(0x4ea8ee), Colors.Rgb(0xbfe6ff)),
        (16, Colors.Rgb(0x5aa0e6), Colors.Rgb(0xffe0b0)), (18, Colors.Rgb(0x7a5bb0), Colors.Rgb(0xff9d7a)),
        (20, Colors.Rgb(0x34306e), Colors.Rgb(0x6a5598)), (24, Colors.Rgb(0x2b2a66), Colors.Rgb(0x4a4488)),
    ];

    float shown = -1;

    public SkyDial() => CanShrink = false;

    /// <summary>Turns the sky to an hour of the day, never backwards: after a night the sun comes up again.</summary>
    public void Show(float hour)
    {
        StopMotions(nameof(Show));
        if (shown < 0)
        {
            shown = hour;
            return;
        }
        var start = shown;
        var way = (hour - shown + 24) % 24;
        Animate(.9f, at =>
        {
            shown = (start + way * at) % 24;
            Redraw();
        }, Ease.InOutSine).Named(nameof(Show));
    }

    protected override SKSize Measure(float width) => new(Size, Size);

    protected override void Draw(SKCanvas canvas)
    {
        var (high, low) = SkyAt(shown);
        canvas.Save();
        canvas.ClipRoundRect(new SKRoundRect(Bounds, Size / 2), antialias: true);
        canvas.GradientBox(0, 0, Size, Size, high, low);
        var byDay = shown is >= Sunrise and < Sunset;
        var way = (byDay ? shown - Sunrise : (shown + 24 - Sunset) % 24) / HalfDay;
        var (sin, cos) = MathF.SinCos(MathF.PI * way);
        var x = Size / 2 - cos * Arc;
        var y = Size * .66f - sin * Arc * 1.2f;
        if (byDay) canvas.Glow(x, y, 15, 15, 6, Colors.Rgb(0xfff2b8, .8f));
        canvas.Icon(byDay ? "sun" : "moon", x, y, byDay ? 24 : 20, byDay ? Colors.Rgb(0xffd24a) : Colors.Rgb(0xfff0c4));
        canvas.DrawOval(Size * .28f, Size * 1.04f, Size * .5f, Size * .24f, Ink.Fill(low.Darken(.35f)));
        canvas.DrawOval(Size * .8f, Size * 1.06f, Size * .5f, Size * .3f, Ink.Fill(low.Darken(.5f)));
        canvas.Restore();
        canvas.Frame(1, 1, Size - 2, Size - 2, SKColors.White.Fade(.55f), Size / 2, 2);
    }

    static (SKColor High, SKColor Low) SkyAt(float hour)
    {
        var next = Array.FindIndex(Skies, sky => sky.Hour > hour);
        var before = Skies[next - 1];
        var after = Skies[next];
        var part = (hour - before.Hour) / (after.Hour - before.Hour);
        return (Colors.Mix(before.High, after.High, part), Colors.Mix(before.Low, after.Low, part));
    }
}
