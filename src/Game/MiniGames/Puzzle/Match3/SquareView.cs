/*
 * Draws one layer of a square from the look that Show stored last: honey and sugar if the view is
 * for the ground, otherwise the block. Draw reads the stored look and not the board, so a change
 * stays unseen until Show passes it on.
 */
using LanternStreet.Core.MiniGames.Match3;

namespace LanternStreet.Game.MiniGames.Puzzle.Match3;

/// <summary>Shows the ground of a square, or the block on it.</summary>
sealed class SquareView : Node
{
    readonly Match3Sprites sprites;
    readonly bool isGround;
    SquareLook look;

    public SquareView(Match3Sprites sprites, float size, bool isGround)
    {
        this.sprites = sprites;
        this.isGround = isGround;
        Width = size;
        Height = size;
    }

    /// <summary>Whether it shows the corner of a block that takes four squares. The others show nothing.</summary>
    public bool IsCorner { get; init; } = true;

    public void Show(SquareLook newLook)
    {
        if (newLook == look) return;
        look = newLook;
        Redraw();
    }

    protected override void Draw(SKCanvas canvas)
    {
        if (isGround)
        {
            if (look.HasJelly) sprites.DrawPicture(canvas, "match3/honey", Width);
            // Three or more layers look like two.
            if (look.SugarLayers > 0) sprites.DrawPicture(canvas, $"match3/sugar{Math.Min(look.SugarLayers, 2)}", Width);
            return;
        }
        if (PieceDrawing.PathOf(look.Block, look.BlockLayers) is not { } path) return;
        if (look.Block != SquareTypes.BigBlock)
        {
            sprites.DrawPicture(canvas, path, Width);
            return;
        }
        // The corner paints the block at double size across all four squares, so the other three
        // must stay empty or the picture would repeat.
        if (!IsCorner) return;
        sprites.DrawPicture(canvas, path, Width * 2);
        for (var hit = 0; hit < look.BlockLayers; hit++)
        {
            // Centres the row of dots on the double picture, one for each layer: with a width of
            // 100 and 3 layers they stand at 76, 100 and 124.
            var x = Width + (hit - (look.BlockLayers - 1) / 2f) * Width * .24f;
            canvas.Dot(x, Width * 1.74f, Width * .09f, Colors.Rgb(0x6b3f22));
            canvas.Dot(x, Width * 1.72f, Width * .07f, Colors.Rgb(0xffe08a));
        }
    }
}
