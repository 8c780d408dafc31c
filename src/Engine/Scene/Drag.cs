namespace LanternStreet.Engine.Scene;

/// <summary>Options that let the player drag a node and drop it on a node that has a <see cref="DropTarget"/>.</summary>
public sealed class Drag
{
    /// <summary>Called before each drag; returning false prevents it.</summary>
    public Func<bool> CanStart { get; init; } = () => true;

    /// <summary>Drags a copy of the node's image and leaves the node itself in place.</summary>
    public bool DragsCopy { get; init; }

    /// <summary>When dropped outside any target, the node stays there instead of flying back.</summary>
    public bool StaysWhereDropped { get; init; }

    /// <summary>The node's <see cref="Node.Scale"/> during the drag. Null enlarges it slightly.</summary>
    public float? Scale { get; init; }

    /// <summary>Called when the drag starts.</summary>
    public Action? Started { get; init; }

    /// <summary>Called after the drop, with true if a target accepted the node.</summary>
    public Action<bool>? Ended { get; init; }
}
