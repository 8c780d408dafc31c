/*
 * Loads the levels in rows of ten and measures them in parallel. For each level a binary search
 * finds the largest slack that BallSolver can still solve with, then the jumps of that solution
 * are replayed on a BallPlayer to learn how long the run lasts. A level without a solution comes
 * back as zeros, which also pull down the least values of its row. Levels with too little slack or
 * without a jump are returned as faults.
 */
using LanternStreet.Core.MiniGames.Ball;

namespace LanternStreet.Tests.Bench.Games;

/// <summary>Clears every level of the ball escape, and shows how many jumps it takes and how much slack they leave.</summary>
sealed class BallReport : IGameReport
{
    const int LevelsPerRow = 10;
    const int MaxSlackSteps = BallPlayer.StepsPerSecond;
    const float MillisecondsPerStep = 1000f / BallPlayer.StepsPerSecond;

    public string Name => "ball";

    public IEnumerable<string> Print()
    {
        var folder = ContentFolder.PathOf(LevelLoader.Folder);
        var faults = new List<string>();
        ReportTable.PrintHead("ball: levels", ["jumps", "seconds of a run", "slack: least", "on average", "most"]);
        foreach (var levels in Enumerable.Range(1, BallEscapeRules.LastLevel).Chunk(LevelsPerRow))
        {
            var ways = levels.AsParallel().AsOrdered().Select(number => Measure(LevelLoader.Load(folder, number))).ToArray();
            ReportTable.PrintRow($"{levels[0]} to {levels[^1]}",
            [
                $"{ways.Min(way => way.Jumps)} to {ways.Max(way => way.Jumps)}",
                $"{ways.Min(way => way.Seconds):0} to {ways.Max(way => way.Seconds):0}",
                $"{ways.Min(way => way.Milliseconds):0} ms",
                $"{ways.Average(way => way.Milliseconds):0} ms",
                $"{ways.Max(way => way.Milliseconds):0} ms",
            ]);
            foreach (var (number, (jumps, _, milliseconds)) in levels.Zip(ways))
            {
                // The slack is checked first because an unsolvable level also has 0 jumps, and
                // would otherwise be reported as one that needs none.
                if (milliseconds < BallSolver.MinSlackSteps * MillisecondsPerStep) faults.Add($"level {number} leaves only {milliseconds:0} ms");
                else if (jumps == 0) faults.Add($"level {number} needs no jump");
            }
        }
        return faults;
    }

    static (int Jumps, double Seconds, float Milliseconds) Measure(BallLevel level)
    {
        var slack = MeasureSlack(level);
        if (slack == 0) return default;
        // The search keeps only the number, so the level is solved once more for the jumps. The
        // result is not null, since a slack above 0 was returned only after Solve succeeded with
        // it.
        var jumps = BallSolver.Solve(level, slack)!;
        var ball = new BallPlayer(level);
        while (!ball.IsOver) ball.Step(jumps.Contains(ball.Steps));
        return (jumps.Count, (double)ball.Steps / BallPlayer.StepsPerSecond, slack * MillisecondsPerStep);
    }

    /// <summary>Returns the largest slack that all jumps of some way to the goal leave, or 0 if there is none.</summary>
    static int MeasureSlack(BallLevel level)
    {
        // Slack `possible` is solved or 0, and `impossible` has failed or lies one past the limit.
        // This needs a level that is solvable with some slack to be solvable with less. From 4 and
        // 8, with 5 as the answer, 6 fails, 5 works, and the loop ends at 5 and 6.
        var (possible, impossible) = (0, MaxSlackSteps + 1);
        while (impossible - possible > 1)
        {
            var middle = (possible + impossible) / 2;
            if (BallSolver.Solve(level, middle) == null) impossible = middle;
            else possible = middle;
        }
        return possible;
    }
}
