namespace LanternStreet.Engine.Interface;

/// <summary>The base class of vertical scroll views. Scrolls with the mouse wheel, dragging, keys and a scroll bar.</summary>
public abstract class ScrollView : Element
{
    const float BarWidth = 10;
    const float BarGap = 12;
    const float WheelStep = 110;
    const float KeyStep = 60;
    const float MinThumbHeight = 50;
    const float FocusRingMargin = 8;
    const float EndTolerance = 1;

    float targetOffset;
    float dragSpeed;
    float lastMaxOffset;
    bool dragging;
    bool draggingBar;
    bool hasBar;

    /// <summary>The y at which the drag began: in the thumb when the bar is dragged, otherwise in the contents.</summary>
    float dragAnchor;

    /// <summary>The stage point near which a row gets the focus when the scrolling has ended.</summary>
    SKPoint? pendingFocusPoint;

    /// <summary>How far the contents are scrolled up.</summary>
    public float Offset { get; private set; }
    public float MaxOffset => Math.Max(0, ContentHeight - Height);

    /// <summary>Keeps the end in view when the contents grow, unless the player has scrolled back.</summary>
    public bool FollowsEnd { get; init; }

    protected abstract float ContentHeight { get; }
    protected float ContentWidth => hasBar ? Width - BarWidth - BarGap : Width;

    /// <summary>
    /// The clip rectangle. It is larger than the bounds, so that a row's focus ring is not cut off. What was scrolled away does not run into a
    /// heading above.
    /// </summary>
    protected override SKRect ClipBounds
    {
        get
        {
            var clip = SKRect.Inflate(Bounds, FocusRingMargin, FocusRingMargin);
            clip.Top += Math.Clamp(Offset, 0, FocusRingMargin);
            return clip;
        }
    }

    /// <summary>Positions the contents for the current <see cref="Offset"/>.</summary>
    protected abstract void ArrangeContents();

    protected ScrollView()
    {
        Touchable = true;
        ClipsChildren = true;
        Grow = 1;
    }

    public void ScrollTo(float offset, bool atOnce = false)
    {
        targetOffset = Math.Clamp(offset, 0, MaxOffset);
        if (atOnce) SetOffset(targetOffset);
    }

    /// <summary>Corrects the offset after the contents above the viewport have changed their height.</summary>
    protected void CorrectOffset(float distance)
    {
        Offset += distance;
        targetOffset += distance;
        if (!draggingBar) dragAnchor += distance;
    }

    protected sealed override void Arrange()
    {
        var followsEnd = FollowsEnd && targetOffset > lastMaxOffset - EndTolerance;
        // A chat keeps the bar's room, so that messages do not break anew when an attachment below them goes.
        if (MaxOffset <= 0 && !FollowsEnd) hasBar = false;
        ClampOffset();
        if (!hasBar && MaxOffset > 0)
        {
            // The scroll bar takes width only when there is something to scroll.
            hasBar = true;
            ClampOffset();
        }
        lastMaxOffset = MaxOffset;
        if (followsEnd) targetOffset = lastMaxOffset;
    }

    protected override void Update(float seconds)
    {
        if (dragging) return;
        if (Offset != targetOffset)
        {
            var next = Offset + (targetOffset - Offset) * (1 - MathF.Exp(-13 * seconds));
            SetOffset(MathF.Abs(next - targetOffset) < .3f ? targetOffset : next);
        }
        else if (pendingFocusPoint is { } point)
        {
            pendingFocusPoint = null;
            Stage.FocusNear(point, this);
        }
    }

    protected override void DrawOver(SKCanvas canvas)
    {
        if (MaxOffset <= 0) return;
        var thumb = Thumb;
        var x = Width - BarWidth;
        canvas.Box(x, 0, BarWidth, Height, Theme.Well, BarWidth / 2);
        canvas.Box(x, thumb.Top, BarWidth, thumb.Height, draggingBar ? Theme.Soft : Colors.Rgb(0xc9bfe0), BarWidth / 2);
    }

    protected internal override bool CapturesDrag => MaxOffset > 0;

    protected internal override void OnPress(Touch touch)
    {
        dragging = true;
        dragSpeed = 0;
        draggingBar = MaxOffset > 0 && touch.X > ContentWidth + BarGap / 2;
        var missedThumb = draggingBar && (touch.Y < Thumb.Top || touch.Y > Thumb.Bottom);
        if (missedThumb) DragBarTo(touch.Y - Thumb.Height / 2);
        dragAnchor = draggingBar ? touch.Y - Thumb.Top : touch.Y + Offset;
    }

    protected internal override void OnDrag(Touch touch)
    {
        if (draggingBar)
        {
            DragBarTo(touch.Y - dragAnchor);
            return;
        }
        var before = Offset;
        // Past either end the contents follow only part of the drag, like a rubber band.
        var wanted = dragAnchor - touch.Y;
        var clamped = Math.Clamp(wanted, 0, MaxOffset);
        SetOffset(clamped + (wanted - clamped) * .4f);
        dragSpeed = dragSpeed * .6f + (Offset - before) * .4f;
    }

    protected internal override void OnRelease(Touch touch) => EndDrag(dragSpeed * 14);
    protected internal override void OnCancel() => EndDrag(0);

    protected internal override bool OnWheel(float notches, Touch touch)
    {
        // At the end of its range the view passes the wheel on to an enclosing scroll view.
        if (notches > 0 ? targetOffset <= 0 : targetOffset >= MaxOffset) return false;
        ScrollTo(targetOffset - notches * WheelStep);
        return true;
    }

    protected internal override bool OnKey(KeyPress key)
    {
        if (key.Key is Key.Up or Key.Down && Stage.Focus != null && Stage.FocusTowards(key.Key, this)) return true;
        var distance = key.Key switch
        {
            Key.Up => -KeyStep,
            Key.Down => KeyStep,
            Key.PageUp => -Height * .8f,
            Key.PageDown => Height * .8f,
            Key.Home => -ContentHeight,
            Key.End => ContentHeight,
            _ => 0,
        };
        // At the end of its range the view passes the key on, so that the arrows lead out of a list.
        var isAtEnd = distance < 0 ? targetOffset <= 0 : targetOffset >= MaxOffset;
        if (distance == 0 || isAtEnd) return false;
        if (key.Key is not (Key.Up or Key.Down) && Stage.Focus is { } focus && focus != this && focus.IsInSubtreeOf(this))
        {
            // The focused row scrolls away. The row that ends up at the same position gets the focus, which the list keeps until then.
            pendingFocusPoint = focus.ToStage(default);
            Stage.MoveFocus(this);
        }
        ScrollTo(targetOffset + distance);
        return true;
    }

    /// <summary>Scrolls the newly focused child into view.</summary>
    protected internal override void OnFocusInside(Node focused)
    {
        // A row that has just been created has no place yet.
        Stage.UpdateLayout();
        var top = FromStage(focused.ToStage(default)).Y;
        // The ring of the first row in view needs room, too, unless the last row would then be cut off.
        var marginAbove = Offset < MaxOffset ? FocusRingMargin : 0;
        if (top < marginAbove) ScrollTo(Offset + top - Gap.Block);
        else if (top + focused.Height > Height) ScrollTo(Offset + top + focused.Height - Height + Gap.Block);
    }

    SKRect Thumb
    {
        get
        {
            var height = Math.Max(MinThumbHeight, Height * Height / ContentHeight);
            var top = Math.Clamp(Offset / MaxOffset, 0, 1) * (Height - height);
            return SKRect.Create(Width - BarWidth, top, BarWidth, height);
        }
    }

    void DragBarTo(float top) => ScrollTo(top / (Height - Thumb.Height) * MaxOffset, atOnce: true);

    void EndDrag(float flingDistance)
    {
        if (!draggingBar) targetOffset = Math.Clamp(Offset + flingDistance, 0, MaxOffset);
        dragging = false;
        draggingBar = false;
        Redraw();
    }

    void ClampOffset()
    {
        targetOffset = Math.Clamp(targetOffset, 0, MaxOffset);
        SetOffset(Math.Clamp(Offset, 0, MaxOffset));
    }

    void SetOffset(float offset)
    {
        // At the top nothing is followed: a list whose estimated height fits the view can still turn out to be longer.
        var targetIsEnd = targetOffset > 0 && targetOffset > MaxOffset - EndTolerance;
        Offset = offset;
        ArrangeContents();
        // Rows that are measured for the first time can change the content height.
        targetOffset = targetIsEnd ? MaxOffset : Math.Min(targetOffset, MaxOffset);
        Redraw();
    }
}
