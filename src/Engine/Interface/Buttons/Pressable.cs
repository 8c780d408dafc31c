namespace LanternStreet.Engine.Interface;

/// <summary>A row that can be clicked, or pressed with the Enter key. The base class of all buttons.</summary>
public class Pressable : Row
{
    /// <summary>The least height of a control.</summary>
    public const float MinTargetSize = 48;

    internal const int DefaultClickSound = 23;

    /// <summary>Called when the player presses it.</summary>
    public virtual Action? Pressed { get; set; }

    /// <summary>True while the pointer is over it and it is not disabled.</summary>
    public bool Hovered { get; private set => SetAndRedraw(ref field, value); }

    /// <summary>The id of the sound effect that a press plays, or 0 for none.</summary>
    public int ClickSound { get; set; } = DefaultClickSound;

    /// <summary>Acts when the pointer goes down instead of when it is released, for games in which each moment counts.</summary>
    public bool ActsOnPress { get; init; }

    /// <summary>
    /// Ignores presses. The look changes only if a subclass changes it. <see cref="Node.TooltipText"/> can give the reason.
    /// </summary>
    public bool Disabled
    {
        get;
        set
        {
            SetAndRedraw(ref field, value);
            OnDisabledChanged();
        }
    }

    /// <summary>The corner radius, which the keyboard focus ring follows.</summary>
    protected float CornerRadius { get; set; } = 18;

    public Pressable(float gap = 0) : base(gap)
    {
        Touchable = true;
        Focusable = true;
        CanShrink = false;
        Justify = Alignment.Center;
    }

    /// <summary>
    /// Plays the click sound and calls <see cref="Pressed"/>. Subclasses override it to change their own state too.
    /// </summary>
    protected virtual void Press()
    {
        if (ClickSound != 0) Stage.Sound.Play(ClickSound);
        Pressed?.Invoke();
    }

    /// <summary>Called after <see cref="Disabled"/> is set, so that a subclass can update its look.</summary>
    protected virtual void OnDisabledChanged() { }

    protected internal override void OnHover(bool over) => Hovered = over && !Disabled;

    protected internal override void OnPress(Touch touch)
    {
        if (Disabled) return;
        AnimateScale(.95f, .08f, Ease.OutCubic);
        if (ActsOnPress) Press();
    }

    protected internal override void OnRelease(Touch touch)
    {
        OnCancel();
        if (!ActsOnPress) base.OnRelease(touch);
    }

    protected sealed override void OnClick()
    {
        if (!Disabled) Press();
    }

    protected internal override void OnCancel() => AnimateScale(1, .3f, Ease.OutBack);

    /// <summary>Draws the ring behind the children, so that it leaves a badge readable.</summary>
    protected override void Draw(SKCanvas canvas)
    {
        base.Draw(canvas);
        if (Focused) canvas.DrawFocusRing(Bounds, CornerRadius);
    }

    void AnimateScale(float scale, float seconds, Func<float, float> ease)
    {
        if (!OnStage) return;
        StopMotions(nameof(AnimateScale));
        ScaleTo(scale, seconds, ease).Unscaled().Named(nameof(AnimateScale));
    }
}
