namespace LanternStreet.Core.MiniGames;

/// <summary>
/// Plays a <see cref="FizzRound"/> like a person: it sees everything 250 ms late, and pushes four times a second at most.
/// </summary>
/// <param name="grab">Presses the grab button.</param>
public sealed class FizzBot(FizzRound round, Action grab)
{
    const int ReactionSteps = FizzRound.StepsPerSecond / 4;
    const int StepsBetweenPushes = FizzRound.StepsPerSecond / 4;
    const float LookAheadSeconds = .35f;
    const float ToleratedLean = 5;

    readonly Queue<(float ExpectedLean, bool IsBottleInReach)> sights = new();
    int stepsUntilPush;
    bool sawBottle;

    /// <summary>Presses what it wants to press before the next step of the round.</summary>
    public void Act()
    {
        if (round.Phase == FizzPhase.Ready) grab();
        sights.Enqueue((round.Lean + round.LeanSpeed * LookAheadSeconds, round.IsBottleInReach));
        if (sights.Count <= ReactionSteps) return;

        var (expectedLean, isBottleInReach) = sights.Dequeue();
        if (isBottleInReach && !sawBottle) grab();
        sawBottle = isBottleInReach;

        stepsUntilPush--;
        if (stepsUntilPush > 0 || Math.Abs(expectedLean) < ToleratedLean) return;
        round.Push(-Math.Sign(expectedLean));
        stepsUntilPush = StepsBetweenPushes;
    }
}
