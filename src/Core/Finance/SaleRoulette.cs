using static LanternStreet.Core.State.SaleOutcome;

namespace LanternStreet.Core.Finance;

/// <summary>The outcomes of the two rings that decide the sale of an investment.</summary>
/// <param name="YellowCells">The outcome of each cell of the yellow ring.</param>
/// <param name="TriplePairs">For some yellow cells, the blue cell that turns the outcome into a triple offer.</param>
public sealed record SaleRoulette(IReadOnlyList<SaleOutcome> YellowCells, IReadOnlyDictionary<int, int> TriplePairs)
{
    public const int BlueCellCount = 16;

    static readonly SaleOutcome[] Endings = [TripleOffer, DoubleOffer, OfferAtCost, Ruin];

    public static readonly SaleRoulette Personal = new(
        [
            SmallLoss, NoBuyer, OfferAtCost, NoBuyer, DoubleOffer, NoBuyer, Ruin, NoBuyer, TripleOffer, NoBuyer,
            LargeLoss, NoBuyer, DoubleOffer, NoBuyer, OfferAtCost, NoBuyer, Ruin, NoBuyer, DoubleOffer, NoBuyer,
        ],
        new Dictionary<int, int>
        {
            [1] = 15,
            [2] = 14,
            [4] = 13,
            [5] = 12,
            [7] = 10,
            [11] = 7,
            [12] = 6,
            [14] = 5,
            [15] = 4,
            [17] = 2,
            [18] = 1,
        });

    public static readonly SaleRoulette Company = new(
        [
            SmallLoss, NoBuyer, OfferAtCost, NoBuyer, DoubleOffer, NoBuyer, Ruin, NoBuyer, OfferAtCost, NoBuyer,
            LargeLoss, NoBuyer, DoubleOffer, NoBuyer, OfferAtCost, NoBuyer, Ruin, NoBuyer, DoubleOffer, NoBuyer,
        ],
        new Dictionary<int, int>
        {
            [1] = 0,
            [2] = 15,
            [3] = 14,
            [4] = 13,
            [5] = 12,
            [7] = 11,
            [8] = 10,
            [9] = 9,
            [11] = 8,
            [12] = 7,
            [13] = 6,
            [14] = 5,
            [15] = 4,
            [17] = 3,
            [18] = 2,
            [19] = 1,
        });

    public SaleOutcome OutcomeAt(int yellow, int blue) =>
        TriplePairs.TryGetValue(yellow, out var partner) && partner == blue ? TripleOffer : YellowCells[yellow];

    /// <summary>The probability of an outcome, from 0 to 1, for a player who stops the lights without aiming.</summary>
    public double ChanceOf(SaleOutcome outcome)
    {
        var outcomes =
            from yellow in Enumerable.Range(0, YellowCells.Count)
            from blue in Enumerable.Range(0, BlueCellCount)
            select OutcomeAt(yellow, blue);
        return outcomes.Average(other => other == outcome ? 1 : 0);
    }

    /// <summary>The chance, in percent, that a spin brings a loss of cash.</summary>
    public int AccidentPercent => (int)Math.Round(100 * (ChanceOf(SmallLoss) + ChanceOf(LargeLoss)));

    /// <summary>The chance, in percent, that a spin finds no buyer.</summary>
    public int NoBuyerPercent => (int)Math.Round(100 * ChanceOf(NoBuyer));

    /// <summary>
    /// The offers and the loss in which a sale can end, from best to worst, each with its chance. The chances add up to 100 per cent. They
    /// are those of a player who stops the lights without aiming, takes the first offer and pays no diamonds.
    /// </summary>
    /// <param name="isLastSpin">Whether the next spin loses an investment for which it brings no offer. Otherwise, the player spins again.</param>
    public IReadOnlyList<SaleEnding> EndingsOf(bool isLastSpin)
    {
        var chances = Endings.Select(ChanceOf).ToArray();
        if (isLastSpin) chances[^1] += 1 - chances.Sum();
        var percents = chances.Select(chance => 100 * chance / chances.Sum()).ToArray();

        // The largest fractions are rounded up.
        var missing = 100 - percents.Sum(percent => (int)percent);
        foreach (var i in Enumerable.Range(0, percents.Length).OrderByDescending(i => percents[i] % 1).Take(missing)) percents[i]++;
        return [.. Endings.Zip(percents, (outcome, percent) => new SaleEnding(outcome, (int)percent))];
    }
}

/// <summary>A way in which a sale can end.</summary>
/// <param name="Outcome">An offer, or <see cref="Ruin"/> if the investment is lost.</param>
/// <param name="Percent">Its chance.</param>
public sealed record SaleEnding(SaleOutcome Outcome, int Percent);
