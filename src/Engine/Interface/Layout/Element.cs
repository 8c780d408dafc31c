namespace LanternStreet.Engine.Interface;

/// <summary>Where something stands when it has more room than it needs.</summary>
public enum Place
{
    Start,
    Middle,
    End,
    Fill,
}

/// <summary>
/// A node that layout can place: it is asked how large it wants to be in a given width, then put somewhere.
/// One whose parent is no element docks itself in the parent.
/// </summary>
public class Element : Node, ISettles
{
    (float Width, SKSize Size)? answer, answerBefore;

    /// <summary>The share it takes of the room that is left. One part of each row should: the text that may wrap.</summary>
    public float Grow { get; set => Reset(ref field, value); }

    public float? FixedWidth { get; set => Reset(ref field, value); }
    public float? FixedHeight { get; set => Reset(ref field, value); }
    public float MinWidth { get; set => Reset(ref field, value); }
    public float MinHeight { get; set => Reset(ref field, value); }
    public float MaxWidth { get; set => Reset(ref field, value); } = float.PositiveInfinity;

    /// <summary>Becomes narrower when a row lacks room. Icons and buttons do not.</summary>
    public bool GivesWay { get; set => Reset(ref field, value); } = true;

    /// <summary>Its own place across the row or column, where it differs from its neighbours'.</summary>
    public Place? Self { get; set => Reset(ref field, value); }

    /// <summary>Where it stands in a parent that has no layout: across and down.</summary>
    public (Place Across, Place Down) Dock { get; set => Reset(ref field, value); } = (Place.Middle, Place.Middle);

    /// <summary>How far it keeps from the edges of a parent that has no layout.</summary>
    public Padding Margin { get; set => Reset(ref field, value); }

    protected Language Language => OnStage ? Stage.Language : Language.Simplified;

    /// <summary>The size it wants when it may be this wide.</summary>
    internal SKSize Ask(float width)
    {
        width = Math.Min(Math.Min(width, FixedWidth ?? float.PositiveInfinity), MaxWidth);
        if (answer is { } last && last.Width == width) return last.Size;
        if (answerBefore is { } older && older.Width == width) return older.Size;

        var wanted = Measure(width);
        var size = new SKSize(
            FixedWidth ?? Math.Max(MinWidth, Math.Min(wanted.Width, width)),
            FixedHeight ?? Math.Max(MinHeight, wanted.Height));
        answerBefore = answer;
        answer = (width, size);
        return size;
    }

    internal void Put(float x, float y, float width, float height)
    {
        // Whole units keep edges and letters sharp.
        X = MathF.Round(x);
        Y = MathF.Round(y);
        Width = width;
        Height = height;
        Arrange();
    }

    /// <summary>The size of the contents when they may be this wide.</summary>
    protected virtual SKSize Measure(float width) => default;

    /// <summary>Puts the children where they belong; the own size is known.</summary>
    protected virtual void Arrange() { }

    /// <summary>Says that sizes have changed. Every property that matters to layout does it by itself.</summary>
    protected void ChangeLayout()
    {
        Element top = this;
        for (Node? node = this; node is Element element; node = node.Parent)
        {
            element.answer = element.answerBefore = null;
            top = element;
        }
        if (OnStage) Stage.SettleLater(top);
        Redraw();
    }

    protected void Reset<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        ChangeLayout();
    }

    protected override void ChildrenChanged()
    {
        base.ChildrenChanged();
        ChangeLayout();
    }

    protected override void Entered() => ChangeLayout();

    protected override void Moved() => ChangeLayout();

    // The neighbours move up, or make room again.
    protected override void OnVisible() => ChangeLayout();

    protected internal override void OnLanguage() => ChangeLayout();

    /// <summary>Only where the parent has no layout: otherwise it goes back to its place.</summary>
    protected internal override void PutDown(SKPoint corner)
    {
        if (Parent is Element) return;
        Dock = (Place.Start, Place.Start);
        Margin = new Padding(corner.X, corner.Y, 0, 0);
    }

    void ISettles.Settle()
    {
        if (!OnStage || Parent is null or Element) return;
        var room = new SKRect(Margin.Left, Margin.Top, Parent.Width - Margin.Right, Parent.Height - Margin.Bottom);
        var (across, down) = Dock;
        // A parent without a size is a point, and the element stands around it: a number above a head.
        var free = Parent is { Width: 0, Height: 0 };
        var size = Ask(free ? float.PositiveInfinity : room.Width);
        var width = across == Place.Fill ? room.Width : size.Width;
        var height = down == Place.Fill ? room.Height : free ? size.Height : Math.Min(size.Height, room.Height);
        Put(room.Left + Shift(across, room.Width, width), room.Top + Shift(down, room.Height, height), width, height);
    }

    internal static float Shift(Place place, float room, float size) => place switch
    {
        Place.Middle => (room - size) / 2,
        Place.End => room - size,
        _ => 0,
    };
}

/// <summary>Room between an edge and what is inside.</summary>
public readonly record struct Padding(float Left, float Top, float Right, float Bottom)
{
    public float Across => Left + Right;
    public float Down => Top + Bottom;

    public static implicit operator Padding(float all) => new(all, all, all, all);
    public static implicit operator Padding((float Across, float Down) sides) =>
        new(sides.Across, sides.Down, sides.Across, sides.Down);
}
