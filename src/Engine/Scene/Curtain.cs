using LanternStreet.Engine.Drawing;
using SkiaSharp;

namespace LanternStreet.Engine.Scene;

/// <summary>Covers everything while one place gives way to another. What is added to it stands in front of the dark.</summary>
public sealed class Curtain : Node
{
    const float FadeTime = .45f, DarkTime = .1f;

    Motion? moving;

    /// <summary>From 0, all can be seen, to 1, nothing.</summary>
    public float Darkness { get; private set => Set(ref field, value); }

    public SKColor Color { get; set => Set(ref field, value); } = Colors.Rgb(0x120c2c);

    /// <summary>Nothing behind it can be worked, from the moment it begins to fall until it begins to rise.</summary>
    public bool IsDown => Touchable;

    public Tween Fall(float seconds = FadeTime)
    {
        Touchable = true;
        Stage.MoveFocus(null);
        return FadeFrom(Darkness, 1, seconds);
    }

    public Tween Rise(float seconds = FadeTime)
    {
        Touchable = false;
        return FadeFrom(Darkness, 0, seconds);
    }

    /// <summary>Falls, has something changed behind it, and rises again.</summary>
    public Motion Between(Action change, float seconds = FadeTime)
    {
        return Run(Scene());

        IEnumerable<Wait> Scene()
        {
            yield return Fall(seconds);
            change();
            yield return DarkTime;
            yield return Rise(seconds);
        }
    }

    protected override void Draw(SKCanvas canvas)
    {
        if (Darkness > 0) canvas.Box(0, 0, Width, Height, Color.Fade(Darkness));
    }

    Tween FadeFrom(float from, float to, float seconds)
    {
        moving?.Stop();
        var tween = Animate(seconds, at => Darkness = float.Lerp(from, to, at), Ease.InOutSine).Unscaled();
        moving = tween;
        return tween;
    }
}
