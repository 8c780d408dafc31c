namespace LanternStreet.Core.GameCompany;

/// <summary>What a working day has brought. Everything in it has already been applied.</summary>
public sealed record StudioDay(StudioWork Work)
{
    /// <summary>The desks from which a bug came.</summary>
    public IReadOnlyList<int> BuggyDesks { get; init; } = [];

    /// <summary>Whether the game's stage, the engine or the research was finished.</summary>
    public bool IsFinished { get; init; }

    /// <summary>The name of what was learnt, or empty.</summary>
    public string LearntTech { get; init; } = "";
}
