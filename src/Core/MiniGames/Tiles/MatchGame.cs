namespace LanternStreet.Core.MiniGames.Tiles;

/// <summary>One game of tile triple. It goes on from level to level, repeating the last one, until the bar is full.</summary>
public sealed class MatchGame
{
    public const int ScorePerTriple = 60;

    readonly IReadOnlyList<TileLayout> layouts;
    readonly Random random;

    /// <summary>The number of the level, from 1.</summary>
    public int lv { get; private set; } = 1;

    /// <summary>The free points earned: one for each triple.</summary>
    public int point { get; private set; }

    public int score => point * ScorePerTriple;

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
        if (Field.AllGameItems.Count > 0) return move;

        // The bar is empty too, because every type was dealt in triples.
        lv = Math.Min(lv + 1, layouts.Count);
        Field = MatchLevelManager.GenerateLevel(layouts[lv - 1], random);
        return move with { ClearedLevel = true };
    }
}
