namespace LanternStreet.Core.MiniGames;

/// <summary>
/// Plays a <see cref="FizzRound"/> like a person, who sees everything late.
/// </summary>
/// <param name="round">The round to play.</param>
/// <param name="grab">Presses the grab button.</param>
/// <param name="reactionSeconds">The time between seeing something and acting on it, and also between two pushes.</param>
public sealed class FizzBot(FizzRound round, Action grab, float reactionSeconds = .25f)
{
    const float LookAheadSeconds = .35f;
    const float ToleratedLean = 5;

    readonly int reactionSteps = (int)(reactionSeconds * FizzRound.StepsPerSecond);
    readonly Queue<(float ExpectedLean, bool IsBottleInReach)> sights = new();
    int stepsUntilPush;
    bool sawBottle;

    /// <summary>Presses what it wants to press before the next step of the round.</summary>
    public void Act()
    {
        if (round.Phase == FizzPhase.Ready) grab();
        sights.Enqueue((round.Lean + round.LeanSpeed * LookAheadSeconds, round.IsBottleInReach));
        if (sights.Count <= reactionSteps) return;

        var (expectedLean, isBottleInReach) = sights.Dequeue();
        if (isBottleInReach && !sawBottle) grab();
        sawBottle = isBottleInReach;

        stepsUntilPush--;
        if (stepsUntilPush > 0 || Math.Abs(expectedLean) < ToleratedLean) return;
        round.Push(-Math.Sign(expectedLean));
        stepsUntilPush = reactionSteps;
    }
}
