namespace LanternStreet.Engine.Interface;

/// <summary>Short words for what panels say most often about a part.</summary>
public static class LayoutWords
{
    /// <summary>Takes the room that is left.</summary>
    public static T Wide<T>(this T element, float share = 1) where T : Element
    {
        element.Grow = share;
        return element;
    }

    public static T At<T>(this T element, Place place) where T : Element
    {
        element.Self = place;
        return element;
    }

    /// <summary>Where it stands in a parent that has no layout.</summary>
    public static T Docked<T>(this T element, Place across, Place down) where T : Element
    {
        element.Dock = (across, down);
        return element;
    }

    /// <summary>How far it keeps from the edges of such a parent.</summary>
    public static T Apart<T>(this T element, Padding margin) where T : Element
    {
        element.Margin = margin;
        return element;
    }

    public static T Aligned<T>(this T group, Place place) where T : Group
    {
        group.Align = place;
        return group;
    }

    public static T Broad<T>(this T element, float width) where T : Element
    {
        element.FixedWidth = width;
        return element;
    }

    public static T Tall<T>(this T element, float height) where T : Element
    {
        element.FixedHeight = height;
        return element;
    }

    public static T Holding<T>(this T group, params IEnumerable<Element?> elements) where T : Group
    {
        foreach (var element in elements) group.Add(element);
        return group;
    }

    /// <summary>Keeps its children away from its edges.</summary>
    public static T Padded<T>(this T group, Padding padding) where T : Group
    {
        group.Padding = padding;
        return group;
    }

    public static T On<T>(this T group, Surface surface, Padding padding = default) where T : Group
    {
        group.Surface = surface;
        group.Padding = padding;
        return group;
    }
}

/// <summary>Nothing, as wide or high as there is room: pushes what follows to the end.</summary>
public sealed class Space : Element
{
    public Space() => Grow = 1;
}
