namespace LanternStreet.Engine.Interface;

/// <summary>Draws what lies behind an element's contents: a card, a sheet of paper, the face of a button.</summary>
public delegate void Surface(SKCanvas canvas, Element on);

/// <summary>
/// Elements that are placed together. The kinds are <see cref="Column"/>, <see cref="Row"/>, <see cref="Grid"/>,
/// <see cref="Flow"/> and <see cref="Pile"/>.
/// </summary>
public abstract class Group(float gap) : Element
{
    public float Spacing { get; set => Reset(ref field, value); } = gap;
    public Padding Padding { get; set => Reset(ref field, value); }
    public Surface? Surface { get; set => Set(ref field, value); }

    /// <summary>Where children stand across the direction in which they follow each other.</summary>
    public Place Align { get; set => Reset(ref field, value); } = Place.Fill;

    protected Element[] Elements => [.. Children.OfType<Element>().Where(child => child.Visible)];

    protected override void Draw(SKCanvas canvas) => Surface?.Invoke(canvas, this);

    protected sealed override SKSize Measure(float width)
    {
        var inner = MeasureInside(Elements, width - Padding.Across);
        return new SKSize(inner.Width + Padding.Across, inner.Height + Padding.Down);
    }

    /// <summary>Where the children stand.</summary>
    internal SKRect Inside => SKRect.Create(Padding.Left, Padding.Top, Width - Padding.Across, Height - Padding.Down);

    protected sealed override void Arrange() => ArrangeInside(Elements, Inside);

    protected abstract SKSize MeasureInside(Element[] elements, float width);
    protected abstract void ArrangeInside(Element[] elements, SKRect room);

    protected float Gaps(int count) => Spacing * Math.Max(0, count - 1);
}
