using LanternStreet.Game.MiniGames.Puzzle.Jigsaw;

namespace LanternStreet.Tests;

/// <summary>Plays the jigsaw that is on the stage.</summary>
static class JigsawDriver
{
    /// <summary>Drags every piece to its slot, which takes six seconds.</summary>
    public static void SolveJigsaw(this GameStage game)
    {
        var table = game.Root.All<JigsawView>().Single();
        var slots = game.Get("board").Children.Where(node => node.Touchable).ToList();
        foreach (var piece in table.Pieces)
        {
            var slot = slots[piece.sign].StageCenter;
            game.PointerPressed(piece.StageCenter);
            game.PointerMoved(slot);
            game.Advance(.2);
            game.PointerReleased(slot);
            game.Advance(.3);
        }
    }
}
