namespace LanternStreet.Core.MiniGames.Pattern;

/// <summary>The cloth that the player dyes.</summary>
public sealed class PatternCloth(PatternLevel level)
{
    readonly DyeColor[] tiles = [.. level.Tiles];

    public PatternLevel Level => level;

    public IReadOnlyList<DyeColor> Tiles => tiles;

    /// <summary>Rolls a switcher over the cloth. Returns the tiles that have changed their colour.</summary>
    public IReadOnlyList<int> Press(ColorSwitcher switcher)
    {
        var changed = Enumerable.Range(0, tiles.Length)
            .Where(tile => switcher.Covers(tile % level.Columns, tile / level.Columns) && tiles[tile] != switcher.Color)
            .ToArray();
        foreach (var tile in changed) tiles[tile] = switcher.Color;
        return changed;
    }

    /// <summary>The tiles whose colour differs from the pattern.</summary>
    public IEnumerable<int> WrongTiles =>
        Enumerable.Range(0, tiles.Length).Where(tile => tiles[tile] != level.PatternTiles[tile]);

    public bool CheckIfTilesAndPatternTillesColorsAreTheSame() => !WrongTiles.Any();
}
