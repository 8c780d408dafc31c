namespace LanternStreet.Engine.Interface;

/// <summary>A row that can be pressed, with the pointer or with the Enter key.</summary>
public class Pressable : Row
{
    const int Click = 23;
    const float RingGap = 4;

    public virtual Action? Pressed { get; set; }
    public bool Over { get; private set => Set(ref field, value); }

    /// <summary>The number of the effect that is heard when it is pressed; 0 for none.</summary>
    public int Sound { get; set; } = Click;

    /// <summary>Looks as it does, but does not answer. Its <see cref="Node.Tip"/> can say why.</summary>
    public bool Disabled
    {
        get;
        set
        {
            Set(ref field, value);
            OnDisabled();
        }
    }

    /// <summary>How round its corners are, for the ring that marks the keyboard's focus.</summary>
    protected float Rounding { get; set; } = 18;

    public Pressable(float gap = 0) : base(gap)
    {
        Touchable = Focusable = true;
        GivesWay = false;
        Justify = Place.Middle;
    }

    /// <summary>What a press does: whoever is more than a button adds its own part.</summary>
    protected virtual void Press()
    {
        if (Sound != 0) Stage.Sound.Play(Sound);
        Pressed?.Invoke();
    }

    /// <summary>Called when <see cref="Disabled"/> was set, for those whose parts look different then.</summary>
    protected virtual void OnDisabled() { }

    protected internal override void OnHover(bool over) => Over = over && !Disabled;

    protected internal override void OnPress(Touch touch)
    {
        if (!Disabled) Sink(.95f, .08f, Ease.OutCubic);
    }

    protected internal override void OnRelease(Touch touch)
    {
        OnCancel();
        base.OnRelease(touch);
    }

    protected sealed override void OnClick()
    {
        if (!Disabled) Press();
    }

    protected internal override void OnCancel() => Sink(1, .3f, Ease.OutBack);

    protected override void DrawOver(SKCanvas canvas)
    {
        if (!Focused) return;
        var ring = SKRect.Inflate(Bounds, RingGap, RingGap);
        canvas.Frame(ring.Left, ring.Top, ring.Width, ring.Height, Role.Info, Rounding + RingGap, 3);
    }

    void Sink(float scale, float seconds, Func<float, float> ease)
    {
        if (!OnStage) return;
        StopMotions(nameof(Sink));
        ScaleTo(scale, seconds, ease).Unscaled().Named(nameof(Sink));
    }
}
