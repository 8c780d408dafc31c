using LanternStreet.Game.Exam.University;
using LanternStreet.Game.MiniGames.Puzzle.Pipes;

namespace LanternStreet.Game.DevTools;

/// <summary>The pipe puzzle: the first level, a full board, a solved board, and the result panels.</summary>
sealed class PipesPages : IGalleryPageSet
{
    public IEnumerable<GalleryPage> Pages =>
    [
        new("pipes", game => Puzzle(game, level: 1)),
        new("pipes-mixed", game => Puzzle(game, level: 64)),
        new("pipes-rules", Rules),
        new("pipes-solved", Solved),
        new("pipes-end", game => Result(game, PipeOutType.Event)),
        new("pipes-shift", game => Result(game, PipeOutType.Work)),
        new("pipes-lesson", game => Result(game, PipeOutType.Certificate)),
        new("pipes-university", AtUniversity),
    ];

    static PipeOutGame Puzzle(GameStage game, int level, PipeOutType type = PipeOutType.Company)
    {
        game.PlayerData.PipeOutLevel = level;
        var puzzle = new PipeOutGame(game);
        puzzle.InitGame(type);
        return puzzle;
    }

    static Node Rules(GameStage game)
    {
        var puzzle = Puzzle(game, level: 64);
        puzzle.After(0, puzzle.ShowRules);
        return puzzle;
    }

    static Node Solved(GameStage game)
    {
        var puzzle = Puzzle(game, level: 35);
        // Sped up, so that the pipes are full when the screenshot is taken.
        puzzle.TimeScale = 3;
        puzzle.After(2.7f, () => puzzle.TimeScale = 1);
        puzzle.After(0, () => Solve(puzzle));
        return puzzle;
    }

    static PipeOutGame AtUniversity(GameStage game)
    {
        game.PlayerData.station = BirthStation.University;
        var puzzle = Result(game, PipeOutType.University);
        puzzle.CreateMainReward = () => new Chip(string.Format(game.Text(UniversityEvent.Txt.PayRaise), 25), Theme.Good, "coin");
        return puzzle;
    }

    static PipeOutGame Result(GameStage game, PipeOutType type)
    {
        var puzzle = Puzzle(game, level: 64, type);
        // Sped up, so that the result is open when the screenshot is taken.
        puzzle.TimeScale = 20;
        puzzle.After(0, () => Solve(puzzle));
        return puzzle;
    }

    static void Solve(Node puzzle)
    {
        var board = puzzle.Subtree().OfType<PipeBoardView>().First();
        foreach (var cell in board.Cells.Where(cell => !cell.Redundant))
            while (!cell.IsInRightRotation && !board.IsGameOver) board.TurnCell(cell);
    }
}
