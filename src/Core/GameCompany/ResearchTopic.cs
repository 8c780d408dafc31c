namespace LanternStreet.Core.GameCompany;

/// <summary>Something that the company has not learnt yet.</summary>
/// <param name="Id">The row of GameCompanyTechTree or, for a technique, of GameEngineTech.</param>
/// <param name="Kind">What it is.</param>
/// <param name="Group">The quality that an option improves, or the part of an engine that a technique belongs to.</param>
/// <param name="Name">In the player's language.</param>
/// <param name="Cost">The price.</param>
/// <param name="WorkingDays">The working days until it is learnt.</param>
public sealed record ResearchTopic(int Id, ResearchKind Kind, int Group, string Name, int Cost, int WorkingDays)
{
    /// <summary>The engine level that it needs, or 0.</summary>
    public int EngineLevel { get; init; }

    /// <summary>What it adds to the quality of a game, or to an engine.</summary>
    public double Value { get; init; }

    internal int PlannedDays { get; init; }
}
