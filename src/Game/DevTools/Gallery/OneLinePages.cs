using LanternStreet.Core.MiniGames.OneLine;
using LanternStreet.Engine.Storage;
using LanternStreet.Game.MiniGames.Puzzle.OneLine;

namespace LanternStreet.Game.DevTools;

/// <summary>The one-line puzzle: an open figure, one with arrows and double lines, hints, the rules and the award.</summary>
sealed class OneLinePages : IGalleryPageSet
{
    const int MixedLevel = 214;

    public IEnumerable<GalleryPage> Pages =>
    [
        new("oneline", game => Puzzle(game, level: 1, steps: 2)),
        new("oneline-mixed", game => Puzzle(game, MixedLevel, steps: 5)),
        new("oneline-hint", Hint),
        new("oneline-rules", Rules),
        new("oneline-solved", game => Puzzle(game, level: 8, steps: int.MaxValue)),
    ];

    static OneLineGame Puzzle(GameStage game, int level, int steps)
    {
        game.PlayerData.OneLineLevel = level;
        var puzzle = new OneLineGame(game) { ShowsRulesAtFirstPlay = false };
        puzzle.After(.1f, () => Draw(puzzle, level, steps));
        return puzzle;
    }

    static Node Hint(GameStage game)
    {
        var puzzle = Puzzle(game, MixedLevel, steps: 0);
        // Sped up, so that the numbers are there when the screenshot is taken.
        puzzle.TimeScale = 3;
        puzzle.After(.2f, () => BoardOf(puzzle).GiveHint());
        return puzzle;
    }

    static Node Rules(GameStage game)
    {
        var puzzle = Puzzle(game, level: 1, steps: 0);
        puzzle.After(0, puzzle.ShowRules);
        return puzzle;
    }

    static void Draw(Node puzzle, int level, int steps)
    {
        var solution = OneLineLevel.Load(ContentFolder.PathOf(OneLineLevel.Folder), level).Solution;
        var board = BoardOf(puzzle);
        board.StartAt(solution[0].From);
        foreach (var step in solution.Take(steps)) board.TryDrawTo(step.To);
    }

    static OneLineBoardView BoardOf(Node puzzle) => puzzle.Subtree().OfType<OneLineBoardView>().First();
}
