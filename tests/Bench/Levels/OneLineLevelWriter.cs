/*
 * Builds a pool of drafts, several per drawing with different numbers of arrows and double lines,
 * and then fills the levels from it in ascending order. Each level takes a draft whose estimated
 * play time is near the curve, preferring drawings that have been away longest. A chosen draft
 * leaves the pool and its drawing is marked as used, so each choice depends on the levels before
 * it.
 */
using LanternStreet.Core.MiniGames.Leisure;
using LanternStreet.Core.MiniGames.OneLine;
using LanternStreet.Tests.Content.PlayTimes;

namespace LanternStreet.Tests.Bench.Levels;

/// <summary>Writes the level files of the one-line puzzle, from the drawings in figures.txt.</summary>
static class OneLineLevelWriter
{
    const int DraftsPerVariant = 4;
    /// <summary>
    /// Misses up to this share count as equal. With 100 seconds wanted, drafts of 97 and 103
    /// seconds both sort as .04, and the drawing unseen for longer goes first.
    /// </summary>
    const double Tolerance = .04;

    /// <summary>A drawing comes back only after this many levels.</summary>
    const int LevelsBetweenRepeats = 60;

    const int FirstLevelWithArrows = 13;
    const int FirstLevelWithDoubles = 25;
    const int FirstLevelWithBoth = 40;

    /// <summary>
    /// Level 13 accepts only (2, 0) and level 25 only (0, 1). Without a draft of that kind, First
    /// throws.
    /// </summary>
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
        // The seed is the drawing's position among the drawings, so one inserted in figures.txt
        // changes the drafts of those after it. AsOrdered keeps file order whichever thread ends
        // first, and the stable sort below settles ties by it.
        var candidates = figures.AsParallel().AsOrdered()
            .SelectMany((figure, index) => CreateVariants(figure, new Random(index)))
            .ToList();
        // Keyed by name. An unused drawing sorts as level 0 but enters the gap test as -60, so it
        // passes even at level 1: 1 + 60 >= 60.
        var lastLevelOf = new Dictionary<string, int>();
        for (var level = 1; level <= LeisurePuzzle.OneLine.LastLevel; level++)
        {
            var wanted = PlayTimeCurve.At(level - 1, LeisurePuzzle.OneLine.LastLevel);
            // Of the drawings that last nearly long enough, the one that was not seen for longest.
            var chosen = candidates
                .Where(candidate => IsIntroduced(candidate, level))
                .OrderBy(candidate => Math.Max(Tolerance, PlayTimeCurve.Miss(candidate.Seconds, wanted)))
                .ThenBy(candidate => lastLevelOf.GetValueOrDefault(candidate.Figure))
                .First(candidate => level - lastLevelOf.GetValueOrDefault(candidate.Figure, -LevelsBetweenRepeats) >= LevelsBetweenRepeats);
            candidates.Remove(chosen);
            lastLevelOf[chosen.Figure] = level;
            File.WriteAllText(Path.Combine(folder, OneLineLevel.FileNameOf(level)), $"{chosen.Level}");
        }
    }

    static List<Candidate> CreateVariants(OneLineFigure figure, Random random)
    {
        var generator = new OneLineGenerator(random);
        var candidates = new List<Candidate>();
        foreach (var (arrows, doubles) in Enumerable.Repeat(Variants, DraftsPerVariant).SelectMany(variants => variants))
        {
            if (generator.Create(figure, arrows, doubles) is not { } level) continue;
            var seconds = PlayTime.OfOneLine(level);
            if (seconds is > PlayTime.Shortest and < PlayTime.Longest)
                candidates.Add(new Candidate(figure.Name, arrows, doubles, level, seconds));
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

    sealed record Candidate(string Figure, int Arrows, int Doubles, OneLineLevel Level, double Seconds);
}
