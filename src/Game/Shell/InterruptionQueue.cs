namespace LanternStreet.Game.Shell;

/// <summary>
/// Shows what interrupts the player (events, calls, black-outs, results) one at a time. An interruption is a callback that opens
/// a node and returns it, or returns null if there is nothing to show any more. It lasts while that node is on the stage.
/// </summary>
public sealed class InterruptionQueue(GameStage game) : Node
{
    readonly List<Interruption> waiting = [];
    (object Key, Node View)? current;

    /// <summary>Whether an interruption is shown or waiting.</summary>
    public bool IsBusy => IsShowing || waiting.Count > 0;

    bool IsShowing => current is { View.OnStage: true };

    /// <summary>Whether the interruption with this key is shown or waiting.</summary>
    public bool Contains(object key) =>
        (IsShowing && current!.Value.Key.Equals(key)) || waiting.Exists(interruption => interruption.Key.Equals(key));

    /// <summary>Adds an interruption that waits until all panels are closed. Ignored if the queue contains its key.</summary>
    public void Enqueue(object key, Func<Node?> open)
    {
        if (!Contains(key)) waiting.Add(new Interruption(key, open, game.DataManager.LifeKey, IsUrgent: false));
    }

    /// <summary>Like <see cref="Enqueue"/>, but goes before those that are waiting already.</summary>
    public void EnqueueFirst(object key, Func<Node?> open) => Insert(key, open, isUrgent: false);

    /// <summary>
    /// Adds an interruption that goes before those of <see cref="Enqueue"/> and opens above any panel. It only waits for the one
    /// that is shown. Ignored if the queue contains its key.
    /// </summary>
    public void EnqueueUrgent(object key, Func<Node?> open) => Insert(key, open, isUrgent: true);

    /// <summary>Drops the interruptions that are waiting.</summary>
    public void DropWaiting() => waiting.Clear();

    /// <summary>Adds an interruption after the urgent ones.</summary>
    void Insert(object key, Func<Node?> open, bool isUrgent)
    {
        if (Contains(key)) return;
        var position = waiting.Count(interruption => interruption.IsUrgent);
        waiting.Insert(position, new Interruption(key, open, game.DataManager.LifeKey, isUrgent));
    }

    protected override void Update(float seconds)
    {
        // Loading a save replaces the life that they were about.
        waiting.RemoveAll(interruption => interruption.Life != game.DataManager.LifeKey);
        if (waiting is not [var next, ..] || IsShowing || game.Curtain.IsDown) return;
        if (!next.IsUrgent && game.Popups.Top != null) return;

        // It stays in the list while it opens, so that its key cannot be added again from the callback.
        try
        {
            current = next.Open() is { } view ? (next.Key, view) : null;
        }
        finally
        {
            waiting.Remove(next);
        }
    }

    sealed record Interruption(object Key, Func<Node?> Open, object Life, bool IsUrgent);
}
