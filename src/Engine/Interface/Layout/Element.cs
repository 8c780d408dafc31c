namespace LanternStreet.Engine.Interface;

/// <summary>The position of an element in a space that is larger than it needs.</summary>
public enum Alignment
{
    Start,
    Center,
    End,
    Stretch,
}

/// <summary>
/// A node that takes part in layout: its parent measures it for a given width, then sets its bounds. An element whose
/// parent is a plain node positions itself with <see cref="Dock"/> and <see cref="Margin"/>.
/// </summary>
public class Element : Node, IDeferredLayout
{
    // A cache of the last two measurements, because a layout pass often asks for two widths in turn.
    (float Width, SKSize Size)? lastMeasured;
    (float Width, SKSize Size)? previousMeasured;

    /// <summary>Its share of the free space in a row or column. 0 keeps the preferred size.</summary>
    public float Grow { get; set => SetAndRelayout(ref field, value); }

    public float? FixedWidth { get; set => SetAndRelayout(ref field, value); }
    public float? FixedHeight { get; set => SetAndRelayout(ref field, value); }
    public float MinWidth { get; set => SetAndRelayout(ref field, value); }
    public float MinHeight { get; set => SetAndRelayout(ref field, value); }
    public float MaxWidth { get; set => SetAndRelayout(ref field, value); } = float.PositiveInfinity;

    /// <summary>Whether a row that is too narrow may make it narrower. False for icons and buttons.</summary>
    public bool CanShrink { get; set => SetAndRelayout(ref field, value); } = true;

    /// <summary>Overrides the parent's <see cref="LayoutGroup.AlignChildren"/> for this element.</summary>
    public Alignment? AlignSelf { get; set => SetAndRelayout(ref field, value); }

    /// <summary>Its alignment in a parent that is not an <see cref="Element"/>.</summary>
    public (Alignment Horizontal, Alignment Vertical) Dock
    {
        get;
        set => SetAndRelayout(ref field, value);
    } = (Alignment.Center, Alignment.Center);

    /// <summary>
    /// Its distance from the edges of a parent that is not an <see cref="Element"/>. Ignored inside a layout.
    /// </summary>
    public Padding Margin { get; set => SetAndRelayout(ref field, value); }

    /// <summary>
    /// Whether the top edge stays where it is when the contents become higher or lower, as far as the parent has room. For panels whose
    /// buttons are pressed again and again. Ignored inside a layout.
    /// </summary>
    public bool KeepsTop { get; init; }

    protected Language Language => OnStage ? Stage.Language : Language.Simplified;

    /// <summary>
    /// The preferred size for the available width, with the fixed, minimum and maximum sizes applied. Cached.
    /// </summary>
    internal SKSize PreferredSize(float width)
    {
        width = Math.Min(Math.Min(width, FixedWidth ?? float.PositiveInfinity), MaxWidth);
        if (lastMeasured is { } last && last.Width == width) return last.Size;
        if (previousMeasured is { } older && older.Width == width) return older.Size;

        var wanted = Measure(width);
        var size = new SKSize(
            FixedWidth ?? Math.Max(MinWidth, Math.Min(wanted.Width, width)),
            FixedHeight ?? Math.Max(MinHeight, wanted.Height));
        previousMeasured = lastMeasured;
        lastMeasured = (width, size);
        return size;
    }

    /// <summary>Sets the position and size, then arranges the children.</summary>
    internal void SetBounds(float x, float y, float width, float height)
    {
        // Whole coordinates keep edges and text sharp.
        X = MathF.Round(x);
        Y = MathF.Round(y);
        Width = width;
        Height = height;
        Arrange();
    }

    /// <summary>Returns the size of the contents for the available width, which can be infinite.</summary>
    protected virtual SKSize Measure(float width) => default;

    /// <summary>Positions the children. Called after the element's own size has been set.</summary>
    protected virtual void Arrange() { }

    /// <summary>Clears the cached sizes of this element and its ancestors, and schedules a layout pass.</summary>
    protected void InvalidateLayout()
    {
        var layoutRoot = this;
        for (Node? node = this; node is Element element; node = node.Parent)
        {
            element.lastMeasured = null;
            element.previousMeasured = null;
            layoutRoot = element;
        }
        if (OnStage) Stage.RequestLayout(layoutRoot);
        Redraw();
    }

    /// <summary>
    /// Sets the field of a property that affects layout, and invalidates the layout if the value has changed.
    /// </summary>
    protected void SetAndRelayout<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        InvalidateLayout();
    }

    protected override void OnChildrenChanged()
    {
        base.OnChildrenChanged();
        InvalidateLayout();
    }

    protected override void OnEnterStage() => InvalidateLayout();

    protected override void OnReparented() => InvalidateLayout();

    // A hidden element takes no space, so its siblings move.
    protected override void OnVisibilityChanged() => InvalidateLayout();

    protected internal override void OnLanguageChanged() => InvalidateLayout();

    /// <summary>Keeps a dragged element where it is dropped. Inside a layout it returns to its position instead.</summary>
    protected internal override void PlaceAfterDrop(SKPoint corner)
    {
        if (Parent is Element) return;
        Dock = (Alignment.Start, Alignment.Start);
        Margin = new Padding(corner.X, corner.Y, 0, 0);
    }

    void IDeferredLayout.UpdateLayout()
    {
        if (!OnStage || Parent is null or Element) return;
        var available = new SKRect(Margin.Left, Margin.Top, Parent.Width - Margin.Right, Parent.Height - Margin.Bottom);
        // A parent without a size is an anchor point. The element is aligned around it at its preferred size.
        var parentIsPoint = Parent is { Width: 0, Height: 0 };
        var size = PreferredSize(parentIsPoint ? float.PositiveInfinity : available.Width);
        var fittedHeight = parentIsPoint ? size.Height : Math.Min(size.Height, available.Height);
        var width = Dock.Horizontal == Alignment.Stretch ? available.Width : size.Width;
        var height = Dock.Vertical == Alignment.Stretch ? available.Height : fittedHeight;
        var x = available.Left + AlignOffset(Dock.Horizontal, available.Width, width);
        var y = available.Top + AlignOffset(Dock.Vertical, available.Height, height);
        if (KeepsTop && Height > 0) y = Math.Min(Y, available.Bottom - height);
        SetBounds(x, y, width, height);
    }

    /// <summary>The offset at which something of this size starts when it is aligned in the available length.</summary>
    internal static float AlignOffset(Alignment alignment, float available, float size) => alignment switch
    {
        Alignment.Center => (available - size) / 2,
        Alignment.End => available - size,
        _ => 0,
    };
}

/// <summary>Distances from four edges. Converts from one number, or from a (horizontal, vertical) pair.</summary>
public readonly record struct Padding(float Left, float Top, float Right, float Bottom)
{
    public float Horizontal => Left + Right;
    public float Vertical => Top + Bottom;

    public static implicit operator Padding(float all) => new(all, all, all, all);
    public static implicit operator Padding((float Horizontal, float Vertical) sides) =>
        new(sides.Horizontal, sides.Vertical, sides.Horizontal, sides.Vertical);
}
