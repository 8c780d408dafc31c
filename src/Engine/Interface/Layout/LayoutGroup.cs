namespace LanternStreet.Engine.Interface;

/// <summary>Draws the background of an element, such as a card, a sheet of paper or the face of a button.</summary>
public delegate void Surface(SKCanvas canvas, Element element);

/// <summary>
/// The base class of the layout containers <see cref="Column"/>, <see cref="Row"/>, <see cref="Grid"/>, <see cref="Flow"/>
/// and <see cref="ZStack"/>.
/// </summary>
public abstract class LayoutGroup(float gap) : Element
{
    /// <summary>The gap between two children.</summary>
    public float Spacing { get; set => SetAndRelayout(ref field, value); } = gap;
    public Padding Padding { get; set => SetAndRelayout(ref field, value); }

    /// <summary>Draws the background, or null for none.</summary>
    public Surface? Surface { get; set => SetAndRedraw(ref field, value); }

    /// <summary>The alignment of the children on the cross axis: horizontal in a column, vertical in a row.</summary>
    public Alignment AlignChildren { get; set => SetAndRelayout(ref field, value); } = Alignment.Stretch;

    protected Element[] VisibleElements => [.. Children.OfType<Element>().Where(child => child.Visible)];

    protected override void Draw(SKCanvas canvas) => Surface?.Invoke(canvas, this);

    protected sealed override SKSize Measure(float width)
    {
        var inner = MeasureChildren(VisibleElements, width - Padding.Horizontal);
        return new SKSize(inner.Width + Padding.Horizontal, inner.Height + Padding.Vertical);
    }

    /// <summary>The bounds without the padding.</summary>
    internal SKRect ContentBounds =>
        SKRect.Create(Padding.Left, Padding.Top, Width - Padding.Horizontal, Height - Padding.Vertical);

    protected sealed override void Arrange() => ArrangeChildren(VisibleElements, ContentBounds);

    protected abstract SKSize MeasureChildren(Element[] elements, float width);
    protected abstract void ArrangeChildren(Element[] elements, SKRect area);

    protected float TotalSpacing(int count) => Spacing * Math.Max(0, count - 1);
}
