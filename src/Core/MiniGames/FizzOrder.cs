namespace LanternStreet.Core.MiniGames;

/// <summary>A drink that was ordered at the bar, and the round in which it is drunk.</summary>
/// <param name="drink">The drink.</param>
/// <param name="price">The price of a bottle.</param>
/// <param name="round">The round.</param>
public sealed class FizzOrder(Services drink, int price, FizzRound round)
{
    public Services Drink => drink;
    public FizzRound Round => round;

    /// <summary>What the bottles caught so far cost.</summary>
    public int Bill => round.Bottles * price;

    /// <summary>What the bottles have really changed so far, within the limits of the values.</summary>
    public StatChange Effect { get; internal set; }

    /// <summary>The bottles that could not lower the stress any further.</summary>
    public int BottlesWithoutRelief { get; internal set; }

    /// <summary>The result, or null until the order is settled.</summary>
    public FizzResult? Result { get; internal set; }
}

/// <summary>The result of a <see cref="FizzOrder"/>.</summary>
/// <param name="Rank">The percentage of guests who drank less. It has no effect.</param>
/// <param name="Paid">The coins that the player has paid.</param>
/// <param name="HostCloseness">The change of the closeness to the barkeeper, or null.</param>
public sealed record FizzResult(int Rank, int Paid, CloseChange? HostCloseness);
