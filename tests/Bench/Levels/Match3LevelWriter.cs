using System.Text;
using LanternStreet.Core.DevTools;
using LanternStreet.Core.MiniGames.Match3;
using LanternStreet.Tests.Bench.Games;

namespace LanternStreet.Tests.Bench.Levels;

/// <summary>
/// Writes the levels of the match-3 game that are not made by hand, and sets the limit and the scores for stars of all levels,
/// so that the bot wins as often as <see cref="GoalOf"/> says.
/// </summary>
static class Match3LevelWriter
{
    const int FirstLevels = 3;
    const int EasyLevels = 10;
    const double MaxShare = .7;
    const int MinMoves = 14;
    const int MaxMoves = 40;
    const int MaxMovesOfSeveralFields = 60;
    const int MaxAttempts = 60;
    const int QuickTries = 12;

    /// <summary>The levels after <see cref="EasyLevels"/> that show something new for the first time.</summary>
    static readonly int[] FirstOfTheirKind = [31, 35, 39, 40];

    /// <summary>The levels of each group of five, from an easy one to a hard one.</summary>
    static readonly double[] StepsOfGroup = [.12, .05, 0, -.05, -.12];

    /// <param name="content">The folder content/ of the repository.</param>
    public static void WriteAll(string content) => Write(content, Enumerable.Range(1, Match3Levels.Count));

    public static void Write(string content, IEnumerable<int> levels)
    {
        var folder = Path.Combine(content, Match3Levels.Folder);
        Parallel.ForEach(levels, number =>
        {
            var path = Path.Combine(folder, $"{number}.txt");
            var text = number > Match3Levels.CountByHand
                ? CreateLevel(number)
                : TuneLevel(File.ReadAllText(path), number, minMoves: 1, maxMoves: 99);
            File.WriteAllText(path, text ?? throw new InvalidOperationException($"Nobody can win level {number}."));
        });
    }

    /// <summary>The share of tries that the bot should win.</summary>
    static double GoalOf(int number)
    {
        if (number <= FirstLevels) return .97;
        if (number <= EasyLevels) return .92;
        if (FirstOfTheirKind.Contains(number)) return .85;
        var progress = (double)number / Match3Levels.Count;
        return .56 - .14 * progress + StepsOfGroup[number % StepsOfGroup.Length];
    }

    static string CreateLevel(int number)
    {
        for (var attempt = 0; attempt < MaxAttempts; attempt++)
        {
            var draft = new Match3LevelDraft(number, new Random(number * 100 + attempt));
            var maxMoves = draft.FieldCount == 1 ? MaxMoves : MaxMovesOfSeveralFields;
            if (TuneLevel(draft.ToText(), number, MinMoves, maxMoves) is { } text) return text;
        }
        throw new InvalidOperationException($"No draft of level {number} is as hard as it should be.");
    }

    /// <summary>Returns the level with a limit and stars that suit it, or null if the limit would not be in the range.</summary>
    static string? TuneLevel(string text, int number, int minMoves, int maxMoves)
    {
        var lines = text.Split('\n');
        var limitLine = Array.FindIndex(lines, line => line.StartsWith("moves ") || line.StartsWith("seconds "));
        var isTimed = lines[limitLine].StartsWith("seconds ");
        var level = LevelReader.Parse($"{number}.txt", lines, number);
        lines[limitLine] = $"moves {maxMoves}";
        level = LevelReader.Parse($"{number}.txt", lines, number);
        // The limit depends on when the targets are reached, even if play then goes on.
        level.NotFinishUntilMoveOut = false;

        // A few tries tell most of the drafts that are far too hard.
        var goal = GoalOf(number);
        if (MovesToWin(QuickTries)[(int)(QuickTries * goal) - 1] > maxMoves) return null;
        var moves = MovesToWin(Match3Levels.Tries);
        var limit = moves[(int)(Match3Levels.Tries * goal) - 1];
        if (limit < minMoves || limit > maxMoves) return null;
        // Many tries may need the same number of moves. A level with one move less may then be too hard, and with it too easy.
        var share = (double)moves.Count(taken => taken <= limit) / Match3Levels.Tries;
        if (number > Match3Levels.CountByHand && share > MaxShare) return null;

        lines[limitLine] = isTimed ? $"seconds {limit * Match3Bot.SecondsPerMove}" : $"moves {limit}";
        var tuned = LevelReader.Parse($"{number}.txt", lines, number);
        var scores = Match3Levels.Play(tuned, Match3Levels.Tries)
            .Where(game => game.GameStatus == GameState.Win)
            .Select(game => game.Score)
            .Order()
            .ToArray();
        if (scores.Length == 0) return null;
        // Every win earns a star, every second win two, and one in six three.
        int[] stars = [RoundDown(scores[0] * .8), RoundDown(scores[scores.Length / 2]), RoundDown(scores[scores.Length * 5 / 6])];
        stars[1] = Math.Max(stars[1], stars[0] + 50);
        stars[2] = Math.Max(stars[2], stars[1] + 50);

        return WithStars(lines, limitLine, stars);

        int[] MovesToWin(int tries) =>
            [.. Match3Levels.PlayMoves(level, tries).Select(game => game.IsWon ? game.Moves : int.MaxValue).Order()];
    }

    static string WithStars(string[] lines, int limitLine, int[] stars)
    {
        var result = new StringBuilder();
        foreach (var (index, line) in lines.Index())
        {
            if (line.StartsWith("stars ")) continue;
            result.Append(line).Append(index == lines.Length - 1 ? "" : "\n");
            if (index == limitLine) result.Append($"stars {string.Join(' ', stars)}\n");
        }
        return result.ToString();
    }

    static int RoundDown(double score) => Math.Max(50, (int)score / 50 * 50);
}
