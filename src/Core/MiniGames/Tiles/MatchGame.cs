namespace LanternStreet.Core.MiniGames.Tiles;

/// <summary>One game of tile triple. It goes on from level to level, repeating the last one, until the bar is full.</summary>
public sealed class MatchGame
{
    public const int ScorePerTriple = 60;

    /// <summary>When no more tiles are on the field, the next level is dealt.</summary>
    public const int TilesLeftToDealNext = 2;

    readonly IReadOnlyList<TileLayout> layouts;
    readonly Random random;

    /// <summary>The number of the level, from 1.</summary>
    public int lv { get; private set; } = 1;

    /// <summary>The free points earned: one for each triple.</summary>
    public int point { get; private set; }

    public int score => point * ScorePerTriple;

    /// <summary>
    /// The field that follows, or null. The search for a deal can take some frames, so it runs in the background while the last
    /// tiles are taken.
    /// </summary>
    Task<MatchLevelManager>? nextField;

    public MatchLevelManager Field { get; private set; }
    public SlotManager Bar { get; } = new();

    public bool IsOver => Bar.IsFull;

    public MatchGame(IReadOnlyList<TileLayout> layouts, Random random)
    {
        this.layouts = layouts;
        this.random = random;
        Field = MatchLevelManager.GenerateLevel(layouts[0], random);
    }

    /// <summary>Moves a tile into the bar. Returns null if the tile is not free or the game is over.</summary>
    public TileMove? Take(GameItem tile)
    {
        if (IsOver || !Field.IsFree(tile)) return null;
        Field.RemoveGameItem(tile);
        var move = Bar.AddToSlot(tile);
        if (move.Triple.Count > 0) point++;
        if (UInt128.PopCount(Field.Remaining) <= TilesLeftToDealNext) nextField ??= DealNext();
        if (Field.Remaining != 0) return move;

        // The bar is empty too, because every type was dealt in triples.
        Field = nextField!.Result;
        nextField = null;
        lv = Math.Min(lv + 1, layouts.Count);
        return move with { ClearedLevel = true };
    }

    Task<MatchLevelManager> DealNext()
    {
        var layout = layouts[Math.Min(lv, layouts.Count - 1)];
        // The game's random numbers are not for other threads.
        var ownRandom = new Random(random.Next());
        return Task.Run(() => MatchLevelManager.GenerateLevel(layout, ownRandom));
    }
}
