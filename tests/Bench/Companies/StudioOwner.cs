namespace LanternStreet.Tests.Bench.Companies;

/// <summary>How a kind of player runs a game company. A share is between 0 and 1.</summary>
sealed record StudioOwner(string Name)
{
    /// <summary>The share of decisions about games and people that use what the screens say. The others are random.</summary>
    public double Attention { get; init; }

    /// <summary>The share of weeks with courses and research.</summary>
    public double Learning { get; init; }

    public int DiamondsAWeek { get; init; }

    /// <summary>The largest <see cref="GameSize"/> that the owner tries.</summary>
    public GameSize LargestSize { get; init; } = GameSize.Large;

    public static readonly StudioOwner Careful = new("careful") { Attention = 1, Learning = 1, DiamondsAWeek = 15 };
    public static readonly StudioOwner Average = new("average") { Attention = .6, Learning = .6, DiamondsAWeek = 8 };
    public static readonly StudioOwner Careless = new("careless") { Attention = 0, Learning = 0, DiamondsAWeek = 3 };
}
