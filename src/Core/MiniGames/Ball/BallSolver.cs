namespace LanternStreet.Core.MiniGames.Ball;

/// <summary>
/// Searches for the jumps that clear a level. Every jump must leave the player some slack: it may come at any moment of a span of
/// time, whatever moments were chosen before.
/// </summary>
public sealed class BallSolver
{
    /// <summary>A tenth of a second, which every jump of our levels allows.</summary>
    public const int MinSlackSteps = BallPlayer.StepsPerSecond / 10;

    const int MaxSteps = 120 * BallPlayer.StepsPerSecond;

    readonly int slackSteps;

    // Whether a jump leads to the goal, by the ball that jumps.
    readonly Dictionary<(int, int, int, int, int), bool> jumps = [];

    // How many steps to run before the next jump, by the ball that runs. Null leads nowhere.
    readonly Dictionary<(int, int, int, int, int), int?> runs = [];

    BallSolver(int slackSteps) => this.slackSteps = slackSteps;

    /// <summary>Returns the steps in which to jump, or null if the level cannot be cleared with this slack.</summary>
    public static IReadOnlyList<int>? Solve(BallLevel level, int slackSteps = MinSlackSteps)
    {
        var solver = new BallSolver(slackSteps);
        var ball = new BallPlayer(level);
        if (solver.FindJump(ball) == null) return null;
        var steps = new List<int>();
        while (true)
        {
            var waits = solver.FindJump(ball)!.Value;
            for (var step = 0; step < waits && !ball.IsOver; step++) ball.Step(false);
            if (ball.IsOver) return steps;
            steps.Add(ball.Steps);
            ball = Land(ball);
            if (ball.IsOver) return steps;
        }
    }

    /// <summary>Returns how many steps the ball needs to the goal, or null if the level cannot be cleared.</summary>
    public static int? CountSteps(BallLevel level)
    {
        if (Solve(level) is not { } jumpSteps) return null;
        var ball = new BallPlayer(level);
        while (!ball.IsOver) ball.Step(jumpSteps.Contains(ball.Steps));
        return ball.Steps;
    }

    /// <summary>Returns how long the ball should run before it jumps, or null if no jump helps.</summary>
    int? FindJump(BallPlayer ball)
    {
        var key = ball.Key;
        if (runs.TryGetValue(key, out var known)) return known;
        runs[key] = null; // A way back to here leads nowhere.
        var course = new List<BallPlayer>();
        for (; !ball.IsOver && ball.Steps < MaxSteps; ball.Step(false)) course.Add(ball);
        if (ball.IsAtGoal) return runs[key] = course.Count;

        // From the end, because the ball should jump only where it must.
        var good = 0;
        for (var waits = course.Count - 1; waits >= 0; waits--)
        {
            good = course[waits].CanJump && LeadsToGoal(course[waits]) ? good + 1 : 0;
            if (good == slackSteps) return runs[key] = waits + slackSteps / 2;
        }
        return null;
    }

    bool LeadsToGoal(BallPlayer ball)
    {
        var key = ball.Key;
        if (jumps.TryGetValue(key, out var known)) return known;
        jumps[key] = false;
        var landed = Land(ball);
        return jumps[key] = landed.IsAtGoal || !landed.IsDead && FindJump(landed) != null;
    }

    /// <summary>Jumps, and returns the ball when it can jump again.</summary>
    static BallPlayer Land(BallPlayer ball)
    {
        ball.Step(true);
        while (!ball.IsOver && !ball.CanJump && ball.Steps < MaxSteps) ball.Step(false);
        return ball;
    }
}
