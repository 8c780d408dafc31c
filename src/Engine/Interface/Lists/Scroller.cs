namespace LanternStreet.Engine.Interface;

/// <summary>A window onto something higher than itself, moved by wheel, drag, keys and the bar at its right.</summary>
public abstract class Scroller : Element
{
    const float BarWidth = 10;
    const float BarGap = 12;
    const float WheelStep = 110;
    const float KeyStep = 60;
    const float ShortestThumb = 50;
    const float RingRoom = 6;
    const float Close = 1;

    float target, speed, grabbed, lowest;
    bool dragging, draggingBar, hasBar;
    SKPoint? focusAfter;

    /// <summary>How far the contents have moved up.</summary>
    public float Offset { get; private set; }
    public float LowestOffset => Math.Max(0, ContentHeight - Height);

    /// <summary>Stays with the newest when the contents grow, unless the player has scrolled back.</summary>
    public bool FollowsEnd { get; init; }

    protected abstract float ContentHeight { get; }
    protected float ContentWidth => hasBar ? Width - BarWidth - BarGap : Width;

    /// <summary>The ring around a focused row may reach over the edge.</summary>
    protected override SKRect Window => SKRect.Inflate(Bounds, RingRoom, RingRoom);

    /// <summary>Puts in place what can be seen at the present offset.</summary>
    protected abstract void ShowContents();

    protected Scroller()
    {
        Touchable = Clips = true;
        Grow = 1;
    }

    public void ScrollTo(float offset, bool atOnce = false)
    {
        target = Math.Clamp(offset, 0, LowestOffset);
        if (atOnce) MoveTo(target);
    }

    /// <summary>Says that everything above the part that can be seen is higher than it was taken to be.</summary>
    protected void Shift(float by)
    {
        Offset += by;
        target += by;
        if (!draggingBar) grabbed += by;
    }

    protected sealed override void Arrange()
    {
        var follows = FollowsEnd && target > lowest - Close;
        if (LowestOffset <= 0) hasBar = false;
        MoveInside();
        if (!hasBar && LowestOffset > 0)
        {
            // The bar takes its width only where there is something to scroll.
            hasBar = true;
            MoveInside();
        }
        lowest = LowestOffset;
        if (follows) target = lowest;
    }

    protected override void Update(float seconds)
    {
        if (dragging) return;
        if (Offset != target)
        {
            var next = Offset + (target - Offset) * (1 - MathF.Exp(-13 * seconds));
            MoveTo(MathF.Abs(next - target) < .3f ? target : next);
        }
        else if (focusAfter is { } place)
        {
            focusAfter = null;
            Stage.FocusNear(place, this);
        }
    }

    protected override void DrawOver(SKCanvas canvas)
    {
        if (LowestOffset <= 0) return;
        var thumb = Thumb;
        var x = Width - BarWidth;
        canvas.Box(x, 0, BarWidth, Height, Role.Well, BarWidth / 2);
        canvas.Box(x, thumb.Top, BarWidth, thumb.Height, draggingBar ? Role.Soft : Colors.Rgb(0xc9bfe0), BarWidth / 2);
    }

    protected internal override bool KeepsDrag => LowestOffset > 0;

    protected internal override void OnPress(Touch touch)
    {
        dragging = true;
        speed = 0;
        draggingBar = LowestOffset > 0 && touch.X > ContentWidth + BarGap / 2;
        if (draggingBar && (touch.Y < Thumb.Top || touch.Y > Thumb.Bottom)) DragBarTo(touch.Y - Thumb.Height / 2);
        grabbed = draggingBar ? touch.Y - Thumb.Top : touch.Y + Offset;
    }

    protected internal override void OnDrag(Touch touch)
    {
        if (draggingBar)
        {
            DragBarTo(touch.Y - grabbed);
            return;
        }
        var before = Offset;
        // Beyond the ends it follows with reluctance.
        var wanted = grabbed - touch.Y;
        var inside = Math.Clamp(wanted, 0, LowestOffset);
        MoveTo(inside + (wanted - inside) * .4f);
        speed = speed * .6f + (Offset - before) * .4f;
    }

    protected internal override void OnRelease(Touch touch) => LetGo(speed * 14);
    protected internal override void OnCancel() => LetGo(0);

    protected internal override bool OnWheel(float notches, Touch touch)
    {
        // At its end a list leaves the wheel to the list around it.
        if (notches > 0 ? target <= 0 : target >= LowestOffset) return false;
        ScrollTo(target - notches * WheelStep);
        return true;
    }

    protected internal override bool OnKey(KeyPress key)
    {
        if (key.Key is Key.Up or Key.Down && Stage.Focus != null && Stage.FocusTowards(key.Key, this)) return true;
        var way = key.Key switch
        {
            Key.Up => -KeyStep,
            Key.Down => KeyStep,
            Key.PageUp => -Height * .8f,
            Key.PageDown => Height * .8f,
            Key.Home => -ContentHeight,
            Key.End => ContentHeight,
            _ => 0,
        };
        if (way == 0 || LowestOffset <= 0) return false;
        if (key.Key is not (Key.Up or Key.Down) && Stage.Focus is { } focus && focus.IsBelow(this))
        {
            // The row with the focus stays behind; another takes over at the same place of the window.
            focusAfter = focus.ToStage(default);
            Stage.MoveFocus(null);
        }
        ScrollTo(target + way);
        return true;
    }

    /// <summary>The keyboard has reached something inside: it must be seen.</summary>
    protected internal override void OnFocusInside(Node focused)
    {
        var top = FromStage(focused.ToStage(default)).Y;
        if (top < 0) ScrollTo(Offset + top - Gap.Block);
        else if (top + focused.Height > Height) ScrollTo(Offset + top + focused.Height - Height + Gap.Block);
    }

    SKRect Thumb
    {
        get
        {
            var height = Math.Max(ShortestThumb, Height * Height / ContentHeight);
            var top = Math.Clamp(Offset / LowestOffset, 0, 1) * (Height - height);
            return SKRect.Create(Width - BarWidth, top, BarWidth, height);
        }
    }

    void DragBarTo(float top) => ScrollTo(top / (Height - Thumb.Height) * LowestOffset, atOnce: true);

    void LetGo(float further)
    {
        if (!draggingBar) target = Math.Clamp(Offset + further, 0, LowestOffset);
        dragging = draggingBar = false;
        Redraw();
    }

    void MoveInside()
    {
        target = Math.Clamp(target, 0, LowestOffset);
        MoveTo(Math.Clamp(Offset, 0, LowestOffset));
    }

    void MoveTo(float offset)
    {
        var toEnd = target > LowestOffset - Close;
        Offset = offset;
        ShowContents();
        // Rows seen for the first time may be higher or lower than they were taken to be.
        target = toEnd ? LowestOffset : Math.Min(target, LowestOffset);
        Redraw();
    }
}
