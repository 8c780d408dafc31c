namespace LanternStreet.Engine.Scene;

/// <summary>How a drop target is highlighted during a drag.</summary>
enum DropHighlight
{
    None,
    Available,
    Hovered,
}

public partial class Node
{
    const float DropHighlightRadius = 16;
    static readonly SKColor DropHighlightColor = Colors.Rgb(0xffb52e);

    /// <summary>Set this to let the player drag the node.</summary>
    public Drag? Drag { get; set; }

    /// <summary>Set this to let the player drop other nodes on this one.</summary>
    public DropTarget? DropTarget { get; set; }

    /// <summary>The ghost that is drawn instead of this node while it is dragged or flying.</summary>
    internal NodeGhost? Ghost { get; set => SetAndRedraw(ref field, value); }

    internal DropHighlight DropHighlight { get; set => SetAndRedraw(ref field, value); }

    /// <summary>Moves the top-left corner to the point where the node was dropped, in the parent's coordinates.</summary>
    protected internal virtual void PlaceAfterDrop(SKPoint corner)
    {
        X = corner.X;
        Y = corner.Y;
    }

    void PaintDropHighlight(SKCanvas canvas)
    {
        var hovered = DropHighlight == DropHighlight.Hovered;
        var opacity = hovered ? 1 : .55f;
        var thickness = hovered ? 5 : 3;
        if (hovered) canvas.Box(0, 0, Width, Height, DropHighlightColor.Fade(.25f), DropHighlightRadius);
        canvas.Frame(0, 0, Width, Height, DropHighlightColor.Fade(opacity), DropHighlightRadius, thickness);
    }
}
