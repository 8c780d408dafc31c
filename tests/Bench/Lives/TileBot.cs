using LanternStreet.Core.MiniGames.Tiles;

namespace LanternStreet.Tests.Bench.Lives;

/// <summary>Plays the tile game. It goes for the triple that needs the fewest moves among the tiles that it can see.</summary>
/// <param name="MaxTilesAbove">It sees a tile that can be freed by taking at most this many others.</param>
sealed record TileBot(string Name, int MaxTilesAbove)
{
    /// <summary>About ten minutes of a person's play.</summary>
    const int MaxTriples = 200;

    public static readonly TileBot Casual = new("casual", MaxTilesAbove: 0);
    public static readonly TileBot Attentive = new("attentive", MaxTilesAbove: 3);

    public static IReadOnlyList<TileLayout> Layouts { get; } = TileLayout.LoadAll(ContentFolder.PathOf("levels/tiles"));

    public void Play(MatchGame game)
    {
        while (!game.IsOver && game.point < MaxTriples) game.Take(Choose(game));
    }

    /// <summary>The tile that it takes next.</summary>
    public GameItem Choose(MatchGame game)
    {
        var seenTiles = FindSeenTiles(game.Field);
        return game.Field.AllGameItems
            .Where(seenTiles.ContainsKey)
            .GroupBy(tile => tile.ItemType)
            .Select(PlanFor)
            .MinBy(plan => (plan.Unseen, plan.Tiles.Count))
            .Tiles.MaxBy(tile => tile.Index);

        (int Unseen, HashSet<GameItem> Tiles) PlanFor(IGrouping<int, GameItem> type)
        {
            var missing = SlotManager.TripleSize - game.Bar.Items.Count(tile => tile.ItemType == type.Key);
            var nearest = type.Select(tile => seenTiles[tile]).OrderBy(needed => needed.Count).Take(missing).ToArray();
            return (missing - nearest.Length, [.. nearest.SelectMany(needed => needed)]);
        }
    }

    /// <summary>The tiles that it sees, each with the set of itself and all tiles that must be taken before it.</summary>
    Dictionary<GameItem, HashSet<GameItem>> FindSeenTiles(MatchLevelManager field)
    {
        var seenTiles = new Dictionary<GameItem, HashSet<GameItem>>();
        foreach (var tile in field.AllGameItems.Reverse())
        {
            var above = field.AllGameItems.Where(other => field.Layout.Covers(other.Index, tile.Index)).ToArray();
            if (!above.All(seenTiles.ContainsKey)) continue;
            HashSet<GameItem> needed = [tile, .. above.SelectMany(other => seenTiles[other])];
            if (needed.Count <= MaxTilesAbove + 1) seenTiles.Add(tile, needed);
        }
        return seenTiles;
    }
}
