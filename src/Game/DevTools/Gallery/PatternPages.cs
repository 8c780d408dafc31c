using LanternStreet.Core.MiniGames.Pattern;
using LanternStreet.Engine.Storage;
using LanternStreet.Game.MiniGames.Puzzle.Pattern;

namespace LanternStreet.Game.DevTools;

/// <summary>The colour pattern puzzle: the first level, the last one, marked tiles and the rules.</summary>
sealed class PatternPages : IGalleryPageSet
{
    public IEnumerable<GalleryPage> Pages =>
    [
        new("pattern", game => Puzzle(game, level: 4, presses: 2)),
        new("pattern-large", game => Puzzle(game, level: 72, presses: 4)),
        new("pattern-check", Check),
        new("pattern-rules", Rules),
    ];

    static PatternGameManager Puzzle(GameStage game, int level, int presses)
    {
        game.PlayerData.PatternLevel = level;
        var puzzle = new PatternGameManager(game) { ShowsRulesAtFirstPlay = false };
        puzzle.After(.1f, () =>
        {
            var solution = PatternSolver.Solve(PatternLevel.Load(ContentFolder.PathOf(PatternLevel.Folder), level))!;
            foreach (var press in solution.Take(presses)) BoardOf(puzzle).Press(press);
        });
        return puzzle;
    }

    static Node Check(GameStage game)
    {
        var puzzle = Puzzle(game, level: 20, presses: 3);
        puzzle.After(.8f, () => BoardOf(puzzle).MarkWrongTiles());
        return puzzle;
    }

    static Node Rules(GameStage game)
    {
        var puzzle = Puzzle(game, level: 1, presses: 0);
        puzzle.After(0, puzzle.ShowRules);
        return puzzle;
    }

    static PatternBoardView BoardOf(Node puzzle) => puzzle.Subtree().OfType<PatternBoardView>().First();
}
