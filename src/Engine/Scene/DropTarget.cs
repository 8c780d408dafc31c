namespace LanternStreet.Engine.Scene;

/// <summary>Makes a node a target for drag and drop. The drop takes effect at once; its animation follows.</summary>
/// <param name="Accepts">Whether the dragged node may be dropped at its current position.</param>
/// <param name="Dropped">Called on the drop. If it does not move the node, the node flies back.</param>
public sealed record DropTarget(Func<DragGhost, bool> Accepts, Action<DragGhost> Dropped)
{
    /// <summary>
    /// A callback for custom highlighting. It is called whenever an accepted node moves over the target, and with null when
    /// that ends.
    /// </summary>
    public Action<DragGhost?>? Hovered { get; init; }

    /// <summary>Whether the target shows a frame while an accepted node is being dragged. Not with custom highlighting.</summary>
    public bool HasFrame { get => field && Hovered == null; init; } = true;

    /// <summary>Creates a target that accepts only nodes of type <typeparamref name="T"/>.</summary>
    public static DropTarget For<T>(Func<T, bool> accepts, Action<T> dropped) where T : Node =>
        new(dragged => dragged.Source is T node && accepts(node), dragged => dropped((T)dragged.Source));
}
