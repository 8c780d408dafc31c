namespace LanternStreet.Engine.Interface;

/// <summary>
/// Chainable setters for the layout properties, so that a tree of elements can be written as one expression.
/// </summary>
public static class LayoutExtensions
{
    /// <summary>Makes the element take a share of the free space in its row or column.</summary>
    public static T Grow<T>(this T element, float share = 1) where T : Element
    {
        element.Grow = share;
        return element;
    }

    /// <summary>Aligns this element on the cross axis of its parent.</summary>
    public static T AlignSelf<T>(this T element, Alignment alignment) where T : Element
    {
        element.AlignSelf = alignment;
        return element;
    }

    /// <summary>Aligns the element in a parent that is not an <see cref="Element"/>.</summary>
    public static T Dock<T>(this T element, Alignment horizontal, Alignment vertical) where T : Element
    {
        element.Dock = (horizontal, vertical);
        return element;
    }

    /// <summary>Sets the distance from the edges of a parent that is not an <see cref="Element"/>.</summary>
    public static T Margin<T>(this T element, Padding margin) where T : Element
    {
        element.Margin = margin;
        return element;
    }

    /// <summary>Aligns all children on the cross axis.</summary>
    public static T AlignChildren<T>(this T group, Alignment alignment) where T : LayoutGroup
    {
        group.AlignChildren = alignment;
        return group;
    }

    public static T FixedWidth<T>(this T element, float width) where T : Element
    {
        element.FixedWidth = width;
        return element;
    }

    public static T FixedHeight<T>(this T element, float height) where T : Element
    {
        element.FixedHeight = height;
        return element;
    }

    /// <summary>Adds the elements as children. Nulls are skipped.</summary>
    public static T WithChildren<T>(this T group, params IEnumerable<Element?> elements) where T : LayoutGroup
    {
        foreach (var element in elements) group.Add(element);
        return group;
    }

    /// <summary>Sets the space between the group's edges and its children.</summary>
    public static T Padding<T>(this T group, Padding padding) where T : LayoutGroup
    {
        group.Padding = padding;
        return group;
    }

    /// <summary>Sets the background and replaces the padding.</summary>
    public static T WithSurface<T>(this T group, Surface surface, Padding padding = default) where T : LayoutGroup
    {
        group.Surface = surface;
        group.Padding = padding;
        return group;
    }
}

/// <summary>An empty element that takes the free space, and so pushes the following siblings to the end.</summary>
public sealed class Space : Element
{
    public Space() => Grow = 1;
}
