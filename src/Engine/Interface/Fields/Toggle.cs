using LanternStreet.Engine.Drawing;
using LanternStreet.Engine.Scene;
using SkiaSharp;

namespace LanternStreet.Engine.Interface;

/// <summary>On or off.</summary>
public sealed class Toggle : Element
{
    float slid;

    /// <summary>Called when the player turns it, not when code does.</summary>
    public Action<bool>? Changed { get; set; }

    public bool On
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            var from = slid;
            if (OnStage) Animate(.22f, at => Slide(from + ((value ? 1 : 0) - from) * at), Ease.OutBack);
            else slid = value ? 1 : 0;
        }
    }

    public Toggle(bool on = false)
    {
        On = on;
        Touchable = Focusable = true;
        (FixedWidth, FixedHeight) = (68, 36);
        GivesWay = false;
    }

    protected internal override void OnRelease(Touch touch)
    {
        if (touch.Inside) Flip();
    }

    protected internal override bool OnKey(KeyPress key)
    {
        if (key.Key is not (Key.Enter or Key.Space)) return false;
        Flip();
        return true;
    }

    protected override void Draw(SKCanvas canvas)
    {
        var x = Height / 2 + slid * (Width - Height);
        canvas.Box(0, 0, Width, Height, Colors.Mix(Colors.Rgb(0xcfc8df), Role.Good, Math.Clamp(slid, 0, 1)), Height / 2);
        canvas.Shadow(x - 14, Height / 2 - 14, 28, 28, 14, 3, .3f, 2);
        canvas.Dot(x, Height / 2, 14, SKColors.White);
        if (Focused) canvas.Frame(-3, -3, Width + 6, Height + 6, Role.Info, Height / 2 + 3, 3);
    }

    void Flip()
    {
        On = !On;
        Changed?.Invoke(On);
    }

    void Slide(float to)
    {
        slid = to;
        Redraw();
    }
}
