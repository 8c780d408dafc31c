namespace LanternStreet.Game.Shell.Wiring;

/// <summary>Shows the events of the storylines, of the street, of the workplace and of the company.</summary>
public interface IEvents
{
    /// <summary>Raised after the last line of an event, unless that leads to another scene or ends the life.</summary>
    event Action Ended;

    /// <summary>
    /// Starts the event that is due in the current scene, and returns whether there is one. An action that a due story comes
    /// before begins with <c>if (game.Events.StartIfDue(resume: Act)) return;</c>.
    /// </summary>
    /// <param name="resume">Takes up the action after the event, unless that leads to another scene.</param>
    bool StartIfDue(Action? resume = null);

    /// <summary>Starts a certain event above the open panels, and calls <paramref name="ended"/> after its last line.</summary>
    void Start(EventStart start, Action? ended = null);

    /// <summary>Called when a scene of the main game begins. Resumes a saved event, then plays those that are due.</summary>
    void OnArrival();
}
