/*
 * Turns the open targets into a number for a square, by adding up what its block, ground, piece
 * and place are worth. The constructor takes a snapshot of the targets and of the ways of the
 * ingredients; ValueOf only reads it, so later progress does not show.
 */
namespace LanternStreet.Core.MiniGames.Match3;

/// <summary>Rates how much a hit on a square helps the open targets.</summary>
sealed class TargetNeeds
{
    const int ValueOfBlock = 4;
    const int ValueOfColor = 2;
    const int ValueOfWay = 3;
    const int ValueOfBomb = 8;
    const int UrgentTimer = 6;

    readonly bool hasHoney;

    /// <summary>One bit for each type of an open target.</summary>
    readonly int wanted;
    readonly HashSet<Square> waysOfIngredients = [];

    public TargetNeeds(LevelManager game, bool hasHoney)
    {
        this.hasHoney = hasHoney;
        foreach (var counter in game.TargetCounters)
            if (!counter.IsReached) wanted |= 1 << (int)counter.Type;
        // Without an open Order target the set of ways stays empty, and no square earns
        // ValueOfWay.
        if (!Wants(TargetType.Order)) return;
        foreach (var square in game.Field.Squares.Where(square => square.Item?.CurrentType == ItemsTypes.INGREDIENT))
            for (var next = square.NextSquare; next != null; next = next.NextSquare) waysOfIngredients.Add(next);
    }

    /// <summary>
    /// The parts add up: sugar under a piece of a wanted colour, on the way of an ingredient, gives
    /// 4 + 2 + 3 = 9.
    /// </summary>
    public int ValueOf(Square square)
    {
        var value = 0;
        if (TargetOf(square.Block) is { } type && Wants(type)) value += ValueOfBlock;
        if (square.SugarLayers > 0 && Wants(TargetType.Sugar)) value += ValueOfBlock;
        if (hasHoney && Wants(TargetType.Honey) && FieldBuilder.CanTakeHoney(square)) value += ValueOfBlock;
        if (waysOfIngredients.Contains(square)) value += ValueOfWay;
        if (square.Item is { } item)
        {
            if (item.Color != FieldItem.NoColor && Wants((TargetType)item.Color)) value += ValueOfColor;
            if (item.CurrentType == ItemsTypes.SPIRAL && Wants(TargetType.Coil)) value += ValueOfBlock;
            // Counts whatever the targets are, once the timer is at 5 or less.
            if (item is { CurrentType: ItemsTypes.TimeBomb, Timer: < UrgentTimer }) value += ValueOfBomb;
        }
        return value;
    }

    /// <summary>
    /// Each type needs its own bit of an int, so its number must stay below 32.
    /// </summary>
    bool Wants(TargetType type) => (wanted & (1 << (int)type)) != 0;

    static TargetType? TargetOf(SquareTypes block) => block switch
    {
        SquareTypes.WireBlock => TargetType.Cage,
        SquareTypes.SolidBlock => TargetType.Crate,
        SquareTypes.ThrivingBlock => TargetType.Syrup,
        SquareTypes.BigBlock => TargetType.Steamer,
        SquareTypes.Marshmello => TargetType.Marshmallow,
        _ => null,
    };
}
