using LanternStreet.Core.MiniGames.Reflex;

namespace LanternStreet.Tests.Shared;

/// <summary>A player who clicks a moment after the wanted colour has reached the pointer. It measures the difficulty.</summary>
/// <param name="ReactionSeconds">The usual delay.</param>
/// <param name="Spread">How much the delay varies, as a standard deviation.</param>
sealed record ReflexBot(double ReactionSeconds = .25, double Spread = .025)
{
    const int StepsPerSecond = 120;

    /// <summary>Plays a run and returns the number of hits.</summary>
    public int Play(Random random)
    {
        var run = new ZeroGameManager(random);
        while (!run.IsOver)
        {
            while (run.currentID != run.choosenID) run.Step(1f / StepsPerSecond);
            var steps = DrawReaction(random) * StepsPerSecond;
            for (var step = 0; step < steps && !run.IsOver; step++) run.Step(1f / StepsPerSecond);
            run.Touch();
        }
        return run.CountDown;
    }

    double DrawReaction(Random random)
    {
        // The Box–Muller transform makes a normally distributed number.
        var normal = Math.Sqrt(-2 * Math.Log(1 - random.NextDouble())) * Math.Cos(Math.Tau * random.NextDouble());
        return ReactionSeconds + normal * Spread;
    }
}
