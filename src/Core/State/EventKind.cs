namespace LanternStreet.Core.State;

/// <summary>The tables that an event comes from. The values are saved.</summary>
public enum EventKind
{
    /// <summary>The weekly storylines: MainEvent and CommentDialogue.</summary>
    Main = 1,

    /// <summary>The stories at home and in the street: StoryEvent and StoryDialogue.</summary>
    Story = 2,

    /// <summary>The company's events and the landlady's: BaseEvent and BaseEventDialog.</summary>
    Company = 3,

    /// <summary>The stories that the boss tells at the workplace. They use the tables of <see cref="Story"/>.</summary>
    Work = 4,

    /// <summary>The talks with the game company's staff, and its phone calls: GameCompanyEvent and its dialogue.</summary>
    Staff = 5,
}
