/*
 * Draws the target pattern as a small cloth, with the same tile drawing as the board so that the
 * two can be compared directly.
 */
using LanternStreet.Core.MiniGames.Pattern;

namespace LanternStreet.Game.MiniGames.Puzzle.Pattern;

/// <summary>The pattern that the player has to dye.</summary>
sealed class PatternSwatch : Node
{
    readonly PatternLevel level;

    public PatternSwatch(PatternLevel level, float width)
    {
        this.level = level;
        Width = width;
        // Keeps the tiles square: 330 wide with five columns and four rows gives 264, so each tile
        // measures 66 both ways.
        Height = width * level.Rows / level.Columns;
        BitmapCacheMargin = Gap.Tight;
    }

    protected override void Draw(SKCanvas canvas)
    {
        canvas.Shadow(0, 0, Width, Height, 4, 6, .3f, 4);
        var size = Width / level.Columns;
        foreach (var (tile, dye) in level.PatternTiles.Index())
            DyeStyle.DrawTile(canvas, SKRect.Create(tile % level.Columns * size, tile / level.Columns * size, size, size), dye);
    }
}
