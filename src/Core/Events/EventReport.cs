namespace LanternStreet.Core.Events;

/// <summary>Something that an event has given to the player.</summary>
/// <param name="Text">Says what it is.</param>
/// <param name="Icon">As from <see cref="DataManager.GetRewardIcon"/>. Empty if it has no picture.</param>
public sealed record EventGift(string Text, string Icon = "")
{
    /// <summary>The book, if the gift is one.</summary>
    public Book? Book { get; init; }

    /// <summary>The certificate, if the gift is one.</summary>
    public Certificate? Certificate { get; init; }
}

/// <summary>A change of the funds and the fans of the player's company.</summary>
public readonly record struct CompanyChange(long Funds, long Fans);

/// <summary>By how much the health, the mood and the loyalty of the game company's people have risen, at most.</summary>
public readonly record struct TeamChange(int Health, int Mood, int Loyalty);

/// <summary>What one call of the <see cref="EventPlayer"/> has done to the life, for the screen to show.</summary>
public sealed class EventReport
{
    public List<EventGift> Gifts { get; } = [];

    /// <summary>Short notices, such as that of a purchase.</summary>
    public List<string> Tips { get; } = [];

    /// <summary>Errors in the tables. A row that cannot be played ends its event.</summary>
    public List<string> Faults { get; } = [];

    /// <summary>The changes of cash, vital stats and attributes that no gift describes.</summary>
    public StatChange Change { get; internal set; }

    /// <summary>What the player's company has gained or lost.</summary>
    public CompanyChange CompanyChange { get; internal set; }

    /// <summary>What the people of the player's game company have gained.</summary>
    public TeamChange TeamChange { get; internal set; }

    /// <summary>Whether chance has chosen how the event goes on or ends. The life is then saved.</summary>
    internal bool IsDecidedByChance { get; set; }

    /// <summary>Whether the event has gone on with a new visit, which begins with a knock or a ring.</summary>
    public bool BeginsVisit { get; internal set; }

    /// <summary>Tells the bad ending that follows the event; null if none does.</summary>
    public string? BadEndingText { get; internal set; }

    /// <summary>Tells how the player has lost the company; null if nothing was lost.</summary>
    public string? CompanyLossText { get; internal set; }

    /// <summary>The company's ceremony that follows the event, or null.</summary>
    public CompanyCeremony? Ceremony { get; internal set; }

    /// <summary>Whether the player may not stay in the home or the office, and must be taken to the street.</summary>
    public bool LeavesBuilding { get; internal set; }

    /// <summary>The name of the scene that a row asks to load, or empty.</summary>
    public string NextScene { get; internal set; } = "";
}
