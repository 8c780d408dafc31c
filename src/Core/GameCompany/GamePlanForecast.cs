namespace LanternStreet.Core.GameCompany;

/// <summary>What a planned game will cost and bring. Choices that are still open count as the plainest ones.</summary>
public sealed record GamePlanForecast
{
    public int LowestPrice { get; init; }
    public int HighestPrice { get; init; }

    /// <summary>The cost of development, without the platform's licence.</summary>
    public int DevelopmentCost { get; init; }

    public int LicenceFee { get; init; }

    /// <summary>What beginning the game will take from the funds.</summary>
    public int TotalCost => DevelopmentCost + LicenceFee;

    /// <summary>The funds that the company must have. An engine's licence price must be at hand, even if it is paid.</summary>
    public int NeededFunds { get; init; }

    /// <summary>The progress that one person makes in a day.</summary>
    public double DayValue { get; init; }

    /// <summary>The working days that the people at work need.</summary>
    public int Days { get; init; }

    /// <summary>How well type and content fit, from 1 (best) to 3; 0 until the company has released such a game.</summary>
    public int KnownFit { get; init; }

    /// <summary>Whether this is the kind of game that is popular this year.</summary>
    public bool IsPopular { get; init; }

    /// <summary>Whether the platform's players like this type most.</summary>
    public bool SuitsPlatform { get; init; }

    /// <summary>What the platform's players bring at least, if they like this type most. Fans bring more.</summary>
    public long PlatformIncome { get; init; }
}
