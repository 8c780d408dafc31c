using LanternStreet.Game.MiniGames.Puzzle.Pipes;

namespace LanternStreet.Game.DevTools;

/// <summary>The pipe puzzle: the first level, a full board, a solved board, and the result panels.</summary>
sealed class PipesPages : IGalleryPageSet
{
    public IEnumerable<GalleryPage> Pages =>
    [
        new("pipes", game => Puzzle(game, level: 1)),
        new("pipes-mixed", game => Puzzle(game, level: 64)),
        new("pipes-solved", Solved),
        new("pipes-end", game => Puzzle(game, level: 4), game => new PipeOutResultPanel(game, PipeOutType.Event, 1, 10)),
        new("pipes-shift", game => Puzzle(game, level: 5), game => new PipeOutResultPanel(game, PipeOutType.Work, 0, 0)),
    ];

    static Node Puzzle(GameStage game, int level)
    {
        game.PlayerData.PipeOutLevel = level;
        var puzzle = new PipeOutGame(game);
        puzzle.InitGame(PipeOutType.Company);
        return puzzle;
    }

    static Node Solved(GameStage game)
    {
        var puzzle = Puzzle(game, level: 35);
        // Sped up, so that the pipes are full when the screenshot is taken.
        puzzle.TimeScale = 3;
        puzzle.After(2.7f, () => puzzle.TimeScale = 1);
        puzzle.After(0, () =>
        {
            var board = puzzle.Subtree().OfType<PipeBoardView>().First();
            foreach (var cell in board.Cells.Where(cell => !cell.Redundant))
                while (!cell.IsInRightRotation && !board.IsGameOver) board.TurnCell(cell);
        });
        return puzzle;
    }
}
