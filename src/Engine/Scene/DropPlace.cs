namespace LanternStreet.Engine.Scene;

/// <summary>Takes what is dropped on a node. It changes the game at once; the way there is shown afterwards.</summary>
/// <param name="Takes">Whether it would take this, held where it is held now.</param>
/// <param name="Dropped">Puts it where it belongs. A node that is not moved flies back.</param>
public sealed record DropPlace(Func<Dragged, bool> Takes, Action<Dragged> Dropped)
{
    /// <summary>
    /// Marks the place in the game's own way: called whenever something that it takes moves above it, and with null after that.
    /// Without it the place shows a frame as soon as something that it takes is picked up.
    /// </summary>
    public Action<Dragged?>? Above { get; init; }

    /// <summary>A place for one kind of node.</summary>
    public static DropPlace For<T>(Func<T, bool> takes, Action<T> dropped) where T : Node =>
        new(dragged => dragged.Body is T node && takes(node), dragged => dropped((T)dragged.Body));
}
