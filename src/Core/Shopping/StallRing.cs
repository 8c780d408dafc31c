namespace LanternStreet.Core.Shopping;

/// <summary>What a stop of the stall's lights brings.</summary>
public enum StallOutcome
{
    NoSale,
    OnePiece,

    /// <summary>All pieces of one randomly chosen good are sold.</summary>
    OneGood,
    Everything,

    /// <summary>All goods on the stall are lost, unless a sponsor's clip saves them.</summary>
    Rain,
}

/// <summary>The cells of the stall's two lamp rings, and the speed of their lights.</summary>
public static class StallRing
{
    public const int YellowCellCount = 20;
    public const int BlueCellCount = 16;

    /// <summary>The highest price at which the lights are slow.</summary>
    public const decimal HighestSlowPrice = 1.5m;

    /// <summary>The highest price at which the lights are only fast. Above it, hardly anybody can aim.</summary>
    public const decimal HighestFastPrice = 2.5m;

    /// <summary>For some yellow cells, the blue cell with which everything sells.</summary>
    public static readonly IReadOnlyDictionary<int, int> SellAllPairs = new Dictionary<int, int>
    {
        [1] = 0,
        [2] = 15,
        [3] = 14,
        [5] = 13,
        [7] = 11,
        [9] = 9,
        [11] = 8,
        [12] = 7,
        [13] = 6,
        [15] = 5,
        [17] = 3,
        [19] = 1,
    };

    /// <summary>For each slot of the stall, the yellow cell that sells one piece from it.</summary>
    static readonly int[] SlotCells = [2, 4, 12, 14];

    /// <summary>How many of the yellow cells bring rain.</summary>
    public static int RainCellCount => Enumerable.Range(0, YellowCellCount).Count(cell => OutcomeOf(cell) == StallOutcome.Rain);

    /// <summary>The slot from which a yellow cell sells one piece, or −1.</summary>
    public static int SlotOf(int yellow) => Array.IndexOf(SlotCells, yellow);

    /// <summary>The outcome of a yellow cell when the blue light is not on its pair.</summary>
    public static StallOutcome OutcomeOf(int yellow) => yellow switch
    {
        0 or 8 or 10 or 18 => StallOutcome.OneGood,
        6 or 16 => StallOutcome.Rain,
        _ => SlotOf(yellow) >= 0 ? StallOutcome.OnePiece : StallOutcome.NoSale,
    };

    public static StallOutcome OutcomeOf(int yellow, int blue) =>
        SellAllPairs.TryGetValue(yellow, out var partner) && partner == blue ? StallOutcome.Everything : OutcomeOf(yellow);

    /// <summary>The speed factor of the lights. Higher prices make them harder to stop on a chosen cell.</summary>
    public static float SpeedAt(decimal priceTimes) => priceTimes switch
    {
        >= 1 and <= HighestSlowPrice => 1.25f,
        > HighestSlowPrice and <= HighestFastPrice => 2.6f,
        _ => 4.6f,
    };
}
