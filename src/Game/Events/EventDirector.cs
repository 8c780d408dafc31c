using LanternStreet.Game.Shell.Wiring;

namespace LanternStreet.Game.Events;

/// <summary>Starts events through the queue of interruptions, and opens an <see cref="EventScreen"/> for each.</summary>
public sealed class EventDirector(GameStage game) : IEvents
{
    static readonly EventKind[] KindsOnArrival = [EventKind.Main, EventKind.Story, EventKind.Company];

    readonly object actionKey = new();
    readonly object arrivalKey = new();

    /// <summary>What the player was about to do when the last event began.</summary>
    Action? interruptedAction;

    public event Action Ended = delegate { };

    EventPlayer Events => game.DataManager.Events;

    public bool StartIfDue(Action? resume = null)
    {
        if (!Events.IsPlaying && Events.FindDue() == null) return false;
        interruptedAction = resume;
        game.Interruptions.EnqueueUrgent(actionKey, () =>
        {
            var screen = Open(Events.FindDue(), ResumeAction);

            // Another event has come first, and this one is no longer due.
            if (screen == null) ResumeAction();
            return screen;
        });
        return true;
    }

    public void Start(EventStart start, Action? ended = null) =>
        game.Interruptions.EnqueueUrgent(start, () => Open(start, ended));

    public void OnArrival() => EnqueueDue(played: []);

    /// <summary>
    /// Takes up the player's action after a black-out that the event may have caused, but before anything suggests another one, such as the
    /// way home.
    /// </summary>
    void ResumeAction()
    {
        if (interruptedAction is not { } action) return;
        interruptedAction = null;
        game.Interruptions.EnqueueFirst(action, () =>
        {
            action();
            return null;
        });
    }

    /// <summary>Plays the due events one after another. One that stays due is played only once.</summary>
    void EnqueueDue(List<EventStart> played)
    {
        if (!Events.IsPlaying && FindNext() == null) return;
        game.Interruptions.Enqueue((arrivalKey, played.Count), () =>
        {
            var next = FindNext();
            return Open(next, ended: () => EnqueueDue(next == null ? played : [.. played, next]));
        });

        EventStart? FindNext() =>
            KindsOnArrival.Select(kind => Events.FindDue(kind)).FirstOrDefault(due => due != null && !played.Contains(due));
    }

    /// <summary>Opens the event that is running or, if none is, starts the given one.</summary>
    EventScreen? Open(EventStart? start, Action? ended = null)
    {
        var isResumed = Events.IsPlaying;
        if (!game.DataManager.Progress.IsInMainGame || (!isResumed && start == null)) return null;
        var report = isResumed ? Events.Resume() : Events.Start(start!);
        var screen = game.Popups.Open(new EventScreen(game) { Ended = Ended + ended }, darkness: 0);
        screen.Begin(report, announces: !isResumed);
        return screen;
    }
}
