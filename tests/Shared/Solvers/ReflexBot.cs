using LanternStreet.Core.MiniGames.Reflex;

namespace LanternStreet.Tests.Shared;

/// <summary>A player who follows the wanted colour with the eyes and clicks at its middle. It measures the difficulty.</summary>
/// <param name="ReactionSeconds">The time that the player needs after a hit to find the next colour.</param>
/// <param name="TimingError">The standard deviation of a click.</param>
sealed record ReflexBot(double ReactionSeconds = .35, double TimingError = .06)
{
    const int StepsPerSecond = 120;

    /// <summary>Plays a run and returns the number of hits.</summary>
    public int Play(Random random)
    {
        var run = new ZeroGameManager(random);
        while (!run.IsOver)
        {
            var seconds = Math.Max(ReactionSeconds, run.DegreesToTarget / run.speed) + DrawError(random);
            for (var step = 0; step < seconds * StepsPerSecond && !run.IsOver; step++) run.Step(1f / StepsPerSecond);
            run.Touch();
        }
        return run.CountDown;
    }

    double DrawError(Random random)
    {
        // The Box–Muller transform makes a normally distributed number.
        var normal = Math.Sqrt(-2 * Math.Log(1 - random.NextDouble())) * Math.Cos(Math.Tau * random.NextDouble());
        return normal * TimingError;
    }
}
