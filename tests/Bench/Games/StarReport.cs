using LanternStreet.Game.MiniGames.Arcade.Stars;
using LanternStreet.Tests.Bench.Lives;
using LanternStreet.Tests.Bench.Lives.StandIns;

namespace LanternStreet.Tests.Bench.Games;

/// <summary>What simple ways of playing reach in the star game, beside what the simulated lives assume.</summary>
sealed class StarReport : IGameReport
{
    const int Boards = 300;

    static readonly int[] Levels = [1, 2, 5, 10];

    public string Name => "stars";

    public IEnumerable<string> Print()
    {
        ReportTable.PrintHead("stars: score (attributes) of a level", Levels.Select(level => $"level {level}"));
        PrintBot("pops any group", (groups, random) => groups[random.Next(groups.Length)]);
        PrintBot("pops the largest group", (groups, _) => groups.MaxBy(group => group.Count)!);
        PrintBot("keeps the commonest kind for the end", (groups, _) => KeepCommonest(groups));
        foreach (var style in new[] { PlayStyle.Careful, PlayStyle.Average, PlayStyle.Careless })
            ReportTable.PrintRow($"assumed for {style.Name} lives", Levels.Select(level => $"{StarGameModel.ScoreOf(level, style.ScorePerLevel):N0}"));
        return [];
    }

    static IReadOnlyList<Star> KeepCommonest(IReadOnlyList<Star>[] groups)
    {
        var commonest = groups.GroupBy(group => group[0].Attr).MaxBy(kind => kind.Sum(group => group.Count))!.Key;
        return groups.Where(group => group[0].Attr != commonest).MinBy(group => group.Count) ?? groups.MaxBy(group => group.Count)!;
    }

    static void PrintBot(string name, Func<IReadOnlyList<Star>[], Random, IReadOnlyList<Star>> choose)
    {
        ReportTable.PrintRow(name, Levels.Select(level =>
        {
            var results = Enumerable.Range(0, Boards).AsParallel().Select(seed => Play(level, new Random(seed), choose)).ToArray();
            return $"{results.Average(result => result.Score):N0} ({results.Average(result => result.Gain):0})";
        }));
    }

    static (int Score, int Gain) Play(int level, Random random, Func<IReadOnlyList<Star>[], Random, IReadOnlyList<Star>> choose)
    {
        var board = StarBoardFactory.CreateStarList(level, random);
        var (score, gain) = (0, 0);
        while (!board.gameOver)
        {
            var groups = new List<IReadOnlyList<Star>>();
            foreach (var star in board.StarList)
            {
                if (!groups.Exists(group => group.Contains(star)) && board.FindTheSameStar(star) is { Count: > 0 } group) groups.Add(group);
            }
            var popped = board.ClearClickedList(choose([.. groups], random));
            score += popped.Score;
            gain += popped.Gain;
        }
        return (score, gain);
    }
}
