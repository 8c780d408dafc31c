/*
 * Compares ways of playing, each a Choice that picks the next group to pop. PrintScores plays
 * single levels, each from a score of 0, while PrintRuns plays whole runs in which the score
 * carries over until a level is lost. Both go through Play, which asks GroupsOf for the groups,
 * lets the Choice pick one and clears it until no group is left. Boards are played in parallel,
 * each with its own seeded generator. No faults are returned.
 */
using LanternStreet.Game.MiniGames.Arcade.Stars;
using LanternStreet.Tests.Bench.Lives;
using LanternStreet.Tests.Bench.Lives.StandIns;

namespace LanternStreet.Tests.Bench.Games;

/// <summary>
/// What simple ways of playing reach in the star game, beside what the simulated lives assume, and how many levels they win. The
/// score carries over, so a level can be won before it begins.
/// </summary>
sealed class StarReport : IGameReport
{
    const int Boards = 300;
    /// <summary>
    /// With fewer runs than this at a level, the cell stays empty, because a share of so few says
    /// little.
    /// </summary>
    const int MinRunsAtLevel = 20;
    const double MistakesOfAveragePlayer = .3;

    static readonly int[] Levels = [1, 2, 5, 10];
    static readonly int[] LevelsOfRun = [2, 3, 4, 5, 6, 8, 10, 14, 18, 22];

    public string Name => "stars";

    /// <summary>Chooses the group that is popped next.</summary>
    delegate IReadOnlyList<Star> Choice(StarBoard board, IReadOnlyList<Star>[] groups, Random random);

    public IEnumerable<string> Print()
    {
        ReportTable.PrintHead("stars: score (attributes) of a level", Levels.Select(level => $"level {level}"));
        PrintScores("pops any group", PopAny);
        PrintScores("pops the largest group", (_, groups, _) => groups.MaxBy(group => group.Count)!);
        PrintScores("keeps the commonest kind for the end", KeepCommonest);
        PrintScores("thinks one pop ahead, but not always", ThinkAhead);
        foreach (var style in new[] { PlayStyle.Careful, PlayStyle.Average, PlayStyle.Careless })
            ReportTable.PrintRow($"assumed for {style.Name} lives", Levels.Select(level => $"{StarGameModel.ScoreOf(level, style.ScorePerLevel):N0}"));

        ReportTable.PrintHead("stars: levels won (won before they began)", LevelsOfRun.Select(level => $"level {level}"));
        PrintRuns("pops any group", PopAny);
        PrintRuns("keeps the commonest kind for the end", KeepCommonest);
        PrintRuns("thinks one pop ahead, but not always", ThinkAhead);
        return [];
    }

    static IReadOnlyList<Star> PopAny(StarBoard board, IReadOnlyList<Star>[] groups, Random random) => groups[random.Next(groups.Length)];

    /// <summary>
    /// Pops the smallest group of the other kinds, and the largest group once only the commonest
    /// kind is left. The commonest kind is worked out anew for each pop, so it can change during a
    /// level. MinBy gives null when there are no others, which leads to the second choice.
    /// </summary>
    static IReadOnlyList<Star> KeepCommonest(StarBoard board, IReadOnlyList<Star>[] groups, Random random)
    {
        var commonest = CommonestKind(groups);
        return groups.Where(group => group[0].Attr != commonest).MinBy(group => group.Count) ?? groups.MaxBy(group => group.Count)!;
    }

    /// <summary>Pops what leaves the largest groups, and the commonest kind last. Scores about as much as people who played it.</summary>
    static IReadOnlyList<Star> ThinkAhead(StarBoard board, IReadOnlyList<Star>[] groups, Random random)
    {
        // In about 3 of 10 pops this player takes any group, which stands for the mistakes of a
        // person.
        if (random.NextDouble() < MistakesOfAveragePlayer) return PopAny(board, groups, random);
        var commonest = CommonestKind(groups);
        var others = groups.Where(group => group[0].Attr != commonest).ToArray();
        // The score of the pop itself counts only half against what the board would still offer,
        // so a large group is not taken at once if waiting leaves more.
        return (others.Length > 0 ? others : groups).MaxBy(group => PopStarRules.ScoreOf(group.Count) / 2 + ScoreLeftAfter(group))!;

        int ScoreLeftAfter(IReadOnlyList<Star> group)
        {
            // The trial pop changes its board, so it works on new stars. These are other objects
            // than those in the group, and are therefore matched by column and row.
            var copy = new StarBoard(board.StarList.Select(star => new Star(star.Attr, star.Column, star.Row)), random);
            copy.ClearClickedList([.. copy.StarList.Where(star => group.Any(other => (other.Column, other.Row) == (star.Column, star.Row)))]);
            return GroupsOf(copy).Sum(left => PopStarRules.ScoreOf(left.Count));
        }
    }

    /// <summary>
    /// Counts stars and not groups: groups of 2 and 3 stars of one kind outweigh a single group of
    /// 4. Stars outside any group are left out. There must be at least one group.
    /// </summary>
    static AttrEnum CommonestKind(IReadOnlyList<Star>[] groups) =>
        groups.GroupBy(group => group[0].Attr).MaxBy(kind => kind.Sum(group => group.Count))!.Key;

    static void PrintScores(string name, Choice choose) => ReportTable.PrintRow(name, Levels.Select(level =>
    {
        var results = Enumerable.Range(0, Boards).AsParallel().Select(seed => Play(level, new Random(seed), choose)).ToArray();
        return $"{results.Average(result => result.Score):N0} ({results.Average(result => result.Gain):0})";
    }));

    static void PrintRuns(string name, Choice choose)
    {
        var runs = Enumerable.Range(0, Boards).AsParallel().Select(seed => PlayRun(new Random(seed), choose)).ToArray();
        ReportTable.PrintRow(name, LevelsOfRun.Select(level =>
        {
            // The scores before and after the level, of the runs that have reached it.
            var reached = runs.Where(run => run.Count > level).Select(run => (Before: run[level - 1], After: run[level])).ToArray();
            if (reached.Length < MinRunsAtLevel) return "";
            var target = PopStarRules.TargetOf(level);
            // The share of levels won includes those in brackets, where the score carried over had
            // already reached the target.
            return $"{Share(reached.Count(run => run.After >= target)):P0} ({Share(reached.Count(run => run.Before >= target)):P0})";

            double Share(int count) => (double)count / reached.Length;
        }));
    }

    /// <summary>Plays levels until one is lost. Returns the score at the start and after each level.</summary>
    static List<int> PlayRun(Random random, Choice choose)
    {
        List<int> scores = [0];
        for (var level = 1; level <= PopStarRules.LastLevel; level++)
        {
            scores.Add(scores[^1] + Play(level, random, choose).Score);
            // The score of the lost level stays in the list, so that PrintRuns can count the loss.
            if (scores[^1] < PopStarRules.TargetOf(level)) break;
        }
        return scores;
    }

    static (int Score, int Gain) Play(int level, Random random, Choice choose)
    {
        var board = StarBoardFactory.CreateStarList(level, random);
        var (score, gain) = (0, 0);
        // The groups are found again after each pop, since clearing changes the board.
        while (GroupsOf(board) is { Length: > 0 } groups)
        {
            var popped = board.ClearClickedList(choose(board, groups, random));
            score += popped.Score;
            gain += popped.Gain;
        }
        return (score, gain);
    }

    static IReadOnlyList<Star>[] GroupsOf(StarBoard board)
    {
        var groups = new List<IReadOnlyList<Star>>();
        var grouped = new HashSet<Star>();
        foreach (var star in board.StarList)
        {
            // Without the first check a group would be added once for each of its stars, and
            // PopAny would then favour large groups.
            if (grouped.Contains(star) || board.FindTheSameStar(star) is not { Count: > 0 } group) continue;
            groups.Add(group);
            grouped.UnionWith(group);
        }
        return [.. groups];
    }
}
