namespace LanternStreet.Core.GameCompany;

/// <summary>The techniques that the player has chosen for a new engine. It is not saved.</summary>
public sealed class EngineDesign(IReadOnlyList<GameEngineTechs> knownTechs, int points)
{
    /// <summary>The number of values of an engine. The first is its speed.</summary>
    public const int PartCount = 5;

    const int CostPerPoint = 100_000;
    const int DaysPerPoint = 2;
    const int DaysSaved = 5;

    readonly HashSet<GameEngineTechs> chosen = [];

    /// <summary>The points that are not spent yet.</summary>
    public int PointsLeft => points - PointsSpent;

    public int PointsSpent => chosen.Sum(tech => tech.costPoints);

    /// <summary>The points of each part, which become the engine's values.</summary>
    public int[] Values =>
        [.. Enumerable.Range(1, PartCount).Select(part => chosen.Where(tech => tech.type == part).Sum(tech => tech.costPoints))];

    public int Cost => PointsSpent * CostPerPoint;

    /// <summary>The working days that the engine takes.</summary>
    public int WorkingDays => PointsSpent == 0 ? 0 : StudioRules.WorkingDaysOf(PlannedDays);

    internal int PlannedDays => Math.Max(PointsSpent * DaysPerPoint - DaysSaved, 1);

    public bool Contains(GameEngineTechs tech) => chosen.Contains(tech);

    /// <summary>Whether a technique is known and can be afforded, or taken out again.</summary>
    public bool CanToggle(GameEngineTechs tech) => Contains(tech) || (knownTechs.Contains(tech) && tech.costPoints <= PointsLeft);

    public void Toggle(GameEngineTechs tech)
    {
        if (CanToggle(tech) && !chosen.Remove(tech)) chosen.Add(tech);
    }

    /// <summary>Takes all of these techniques that can be afforded, one after another, or none of them.</summary>
    public void SetAll(IEnumerable<GameEngineTechs> techs, bool isChosen)
    {
        foreach (var tech in techs)
        {
            if (Contains(tech) != isChosen) Toggle(tech);
        }
    }
}
