using LanternStreet.Tests.Bench.Lives;

namespace LanternStreet.Tests.Bench.Companies;

/// <summary>How a kind of player runs a game company. A share is between 0 and 1.</summary>
/// <param name="Style">How the owner lives outside the office.</param>
sealed record StudioOwner(PlayStyle Style)
{
    public string Name => Style.Name;

    /// <summary>The share of decisions about games and people that use what the screens say. The others are random.</summary>
    public double Attention { get; init; }

    /// <summary>The share of weeks with courses and research.</summary>
    public double Learning { get; init; }

    /// <summary>The largest <see cref="GameSize"/> that the owner tries.</summary>
    public GameSize LargestSize { get; init; } = GameSize.Large;

    /// <summary>Whether the owner makes the first kind of game that fits perfectly for ever.</summary>
    public bool RepeatsBestGame { get; init; }

    public static readonly StudioOwner Careful = new(PlayStyle.Careful) { Attention = 1, Learning = 1 };
    public static readonly StudioOwner Average = new(PlayStyle.Average) { Attention = .6, Learning = .6 };
    public static readonly StudioOwner Careless = new(PlayStyle.Careless) { Attention = 0, Learning = 0 };
}
