namespace LanternStreet.Game.Events;

/// <summary>A node that shows the lines of an event in one <see cref="Core.Events.Presentation"/>.</summary>
interface IEventPresenter
{
    Presentation Presentation { get; }

    /// <summary>Asks for the next line, and shows the answers and the input controls.</summary>
    IConversation Conversation { get; }

    /// <summary>The node that handles Space and Enter.</summary>
    Node KeyTarget { get; }

    /// <param name="page">The line to show.</param>
    /// <param name="showsPeople">False while a picture fills the screen.</param>
    void Show(EventPage page, bool showsPeople);
}
