namespace LanternStreet.Core.GameCompany;

/// <summary>What the game company waits for. <see cref="StudioVisit.Next"/> derives it from the saved records.</summary>
public enum StudioStep
{
    /// <summary>Nothing is being made. The player can begin a game, an engine or some research.</summary>
    ChooseWork,

    /// <summary>The week's working hours are not chosen yet.</summary>
    ChooseSchedule,

    /// <summary>The next stage of the game needs its people and points.</summary>
    PrepareStage,

    /// <summary>The next working day can begin.</summary>
    Work,

    /// <summary>A finished game or engine can be searched for bugs.</summary>
    FixBugs,

    /// <summary>The game's languages are not chosen yet.</summary>
    ChooseLanguages,

    /// <summary>The reviews are out, and the game waits for its sale.</summary>
    Review,

    /// <summary>The engine is free of bugs, and waits to be named and completed.</summary>
    CompleteEngine,

    /// <summary>Seven days have been worked. For diamonds, the next week can begin at once.</summary>
    OfferNextWeek,

    /// <summary>The week is over. Work goes on when the player comes back.</summary>
    WeekOver,

    /// <summary>The player has no game company any more.</summary>
    Closed,
}
