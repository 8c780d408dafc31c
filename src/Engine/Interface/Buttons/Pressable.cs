using LanternStreet.Engine.Drawing;
using LanternStreet.Engine.Scene;
using SkiaSharp;

namespace LanternStreet.Engine.Interface;

/// <summary>A row that can be pressed, with the pointer or with the Enter key.</summary>
public class Pressable : Row
{
    public Action? Pressed { get; set; }
    public bool Over { get; private set => Set(ref field, value); }

    /// <summary>Looks as it does, but does not answer.</summary>
    public bool Disabled { get; set => Set(ref field, value); }

    public Pressable(float gap = 0) : base(gap)
    {
        Touchable = Focusable = true;
        GivesWay = false;
        Justify = Place.Middle;
    }

    protected internal override void OnHover(bool over) => Over = over && !Disabled;

    protected internal override void OnPress(Touch touch)
    {
        if (!Disabled) Sink(.95f, .08f, Ease.OutCubic);
    }

    protected internal override void OnRelease(Touch touch)
    {
        OnCancel();
        if (touch.Inside) Press();
    }

    protected internal override void OnCancel() => Sink(1, .3f, Ease.OutBack);

    protected internal override bool OnKey(KeyPress key)
    {
        if (!Focused || key.Key is not (Key.Enter or Key.Space)) return false;
        Press();
        return true;
    }

    protected override void DrawOver(SKCanvas canvas)
    {
        if (Focused) canvas.Frame(-4, -4, Width + 8, Height + 8, Role.Info, Corner.Card, 3);
    }

    void Press()
    {
        if (!Disabled) Pressed?.Invoke();
    }

    void Sink(float scale, float seconds, Func<float, float> ease)
    {
        if (!OnStage) return;
        StopMotions(nameof(Sink));
        ScaleTo(scale, seconds, ease).Unscaled().Named(nameof(Sink));
    }
}
