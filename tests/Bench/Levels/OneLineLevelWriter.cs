using LanternStreet.Core.MiniGames.Leisure;
using LanternStreet.Core.MiniGames.OneLine;
using LanternStreet.Tests.Bench.Games;

namespace LanternStreet.Tests.Bench.Levels;

/// <summary>Writes the level files of the one-line puzzle, from the drawings in figures.txt.</summary>
static class OneLineLevelWriter
{
    const int Tries = 1000;

    /// <summary>A drawing comes back only after this many levels.</summary>
    const int LevelsBetweenRepeats = 60;

    /// <summary>The first levels are the first drawings as they are.</summary>
    const int LevelsInOrder = 8;

    const int FirstLevelWithArrows = 13;
    const int FirstLevelWithDoubles = 25;
    const int FirstLevelWithBoth = 40;

    static readonly (int Arrows, int Doubles)[] Variants =
        [(0, 0), (1, 0), (2, 0), (4, 0), (6, 0), (0, 1), (0, 2), (0, 3), (2, 1), (3, 2), (5, 2), (5, 3), (7, 3)];

    public static void WriteAll()
    {
        var folder = ContentFolder.PathOf(OneLineLevel.Folder);
        OneLineFigure[] figures =
        [
            .. File.ReadLines(Path.Combine(folder, "figures.txt"))
                .Where(line => line is not ("" or ['#', ..]))
                .Select(OneLineFigure.Parse),
        ];
        var candidates = figures.AsParallel().AsOrdered()
            .SelectMany((figure, index) => CreateVariants(figure, new Random(index)))
            .ToList();
        var curve = new DifficultyCurve(First: 1.5, Last: 300, LeisurePuzzle.OneLine.LastLevel);
        var lastLevelOf = new Dictionary<string, int>();
        for (var level = 1; level <= LeisurePuzzle.OneLine.LastLevel; level++)
        {
            var wanted = curve.At(level - 1);
            var chosen = candidates
                .Where(candidate => level > LevelsInOrder || candidate.Figure == figures[level - 1].Name)
                .Where(candidate => IsIntroduced(candidate, level))
                .Where(candidate => level - lastLevelOf.GetValueOrDefault(candidate.Figure, -LevelsBetweenRepeats) >= LevelsBetweenRepeats)
                .MinBy(candidate => Math.Abs(Math.Log(candidate.TriesPerWin / wanted)))!;
            candidates.Remove(chosen);
            lastLevelOf[chosen.Figure] = level;
            File.WriteAllText(Path.Combine(folder, OneLineLevel.FileNameOf(level)), $"{chosen.Level}");
        }
    }

    static List<Candidate> CreateVariants(OneLineFigure figure, Random random)
    {
        var generator = new OneLineGenerator(random);
        var candidates = new List<Candidate>();
        foreach (var (arrows, doubles) in Variants)
        {
            if (generator.Create(figure, arrows, doubles) is not { } level) continue;
            var triesPerWin = Tries / Math.Max(.5, OneLineGuesser.CountWins(level, Tries, random));
            candidates.Add(new Candidate(figure.Name, arrows, doubles, level, triesPerWin));
        }
        return candidates;
    }

    /// <summary>Arrows and double lines are new to the player at their first level, so that one has few of them and nothing else.</summary>
    static bool IsIntroduced(Candidate candidate, int level) => level switch
    {
        < FirstLevelWithArrows => candidate is { Arrows: 0, Doubles: 0 },
        FirstLevelWithArrows => candidate is { Arrows: 2, Doubles: 0 },
        < FirstLevelWithDoubles => candidate.Doubles == 0,
        FirstLevelWithDoubles => candidate is { Arrows: 0, Doubles: 1 },
        < FirstLevelWithBoth => candidate is { Arrows: 0 } or { Doubles: 0 },
        _ => true,
    };

    sealed record Candidate(string Figure, int Arrows, int Doubles, OneLineLevel Level, double TriesPerWin);
}
