using LanternStreet.Core.MiniGames.Tiles;

namespace LanternStreet.Tests.Bench.Lives;

/// <summary>Plays the tile game. It goes for the triple that needs the fewest moves among the tiles that it can see.</summary>
/// <param name="MaxTilesAbove">It sees a tile that can be freed by taking at most this many others.</param>
/// <param name="LastLevel">It stops at the end of this level, before the next one is dealt.</param>
sealed record TileBot(string Name, int MaxTilesAbove, int LastLevel = int.MaxValue)
{
    /// <summary>About ten minutes of a person's play.</summary>
    const int MaxTriples = 200;

    public static readonly TileBot Casual = new("casual", MaxTilesAbove: 0);
    public static readonly TileBot Attentive = new("attentive", MaxTilesAbove: 3);

    public static IReadOnlyList<TileLayout> Layouts { get; } = TileLayout.LoadAll(ContentFolder.PathOf("levels/tiles"));

    /// <summary>For whole lives. The third level takes longer to deal than a year to live.</summary>
    public static TileBot Brief { get; } = Casual with { LastLevel = 2 };

    public void Play(MatchGame game)
    {
        while (!game.IsOver && game.point < MaxTriples && !IsAtEnd(game)) game.Take(Choose(game));
    }

    bool IsAtEnd(MatchGame game) =>
        game.lv == LastLevel && UInt128.PopCount(game.Field.Remaining) <= MatchGame.TilesLeftToDealNext + 1;

    GameItem Choose(MatchGame game)
    {
        var tiles = game.Field.AllGameItems.ToArray();
        var needed = TilesNeededFor(game.Field, tiles);
        var plan = tiles
            .Where(tile => SizeOf(needed[tile.Index]) <= MaxTilesAbove + 1)
            .GroupBy(tile => tile.ItemType)
            .Select(PlanFor)
            .MinBy(plan => (plan.Unseen, SizeOf(plan.Tiles)));
        return tiles.Last(tile => (plan.Tiles & TileLayout.SetOf(tile.Index)) != 0);

        (int Unseen, UInt128 Tiles) PlanFor(IGrouping<int, GameItem> seen)
        {
            var missing = SlotManager.TripleSize - game.Bar.Items.Count(tile => tile.ItemType == seen.Key);
            var nearest = seen.Select(tile => needed[tile.Index]).OrderBy(SizeOf).Take(missing).ToArray();
            return (missing - nearest.Length, nearest.Aggregate((first, second) => first | second));
        }
    }

    /// <summary>For each tile, the set of itself and all tiles that must be taken before it.</summary>
    static UInt128[] TilesNeededFor(MatchLevelManager field, GameItem[] tiles)
    {
        var needed = new UInt128[field.Layout.Count];
        foreach (var index in tiles.Select(tile => tile.Index).Reverse())
        {
            needed[index] = TileLayout.SetOf(index);
            for (var above = field.Layout.TilesCovering(index) & field.Remaining; above != 0; above &= above - 1)
                needed[index] |= needed[(int)UInt128.TrailingZeroCount(above)];
        }
        return needed;
    }

    static int SizeOf(UInt128 tiles) => (int)UInt128.PopCount(tiles);
}
