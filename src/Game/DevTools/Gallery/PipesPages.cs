using LanternStreet.Game.MiniGames.Puzzle.Pipes;

namespace LanternStreet.Game.DevTools;

/// <summary>The pipe puzzle: its first level, a full board, one that has just been solved, and its end.</summary>
sealed class PipesPages : IGalleryPageSet
{
    public IEnumerable<GalleryPage> Pages =>
    [
        new("pipes", stage => Make(stage, level: 1)),
        new("pipes-mixed", stage => Make(stage, level: 64)),
        new("pipes-solved", Solved),
        new("pipes-end", stage => Make(stage, level: 4), stage => new PipeOutEnd(stage, PipeOutType.Event, 1, 10)),
        new("pipes-shift", stage => Make(stage, level: 5), stage => new PipeOutEnd(stage, PipeOutType.Work, 0, 0)),
    ];

    static Node Make(GameStage stage, int level)
    {
        stage.PlayerData.PipeOutLevel = level;
        var game = new PipeOutGame(stage);
        game.InitGame(PipeOutType.Company);
        return game;
    }

    static Node Solved(GameStage stage)
    {
        var game = Make(stage, level: 35);
        // The gallery does not wait for the liquid.
        game.Speed = 3;
        game.After(2.7f, () => game.Speed = 1);
        game.After(0, () =>
        {
            var board = game.Tree().OfType<PipeBoard>().First();
            foreach (var cell in board.Cells.Where(cell => !cell.Redundant))
                while (!cell.IsInRightRotation && !board.IsGameOver) board.TurnCell(cell);
        });
        return game;
    }
}
