namespace LanternStreet.Core.MiniGames;

/// <summary>
/// One round of the fizz game. The player balances on a stool that tips from the first press on, and grabs the bottles that slide
/// past. The stool gets a little harder to hold with each second, so every round ends with a fall, after minutes if the player is good.
/// </summary>
public sealed class FizzRound(Random random)
{
    public const int StepsPerSecond = 60;

    /// <summary>The lean in degrees beyond which the player falls.</summary>
    public const float MaxLean = 25;

    // Positions along the counter.
    public const float TrackStart = -460;
    public const float TrackEnd = 460;
    public const float CatchStart = -330;
    public const float CatchEnd = 140;

    const float StepSeconds = 1f / StepsPerSecond;
    const float BottleSpeed = 750;
    const float MinBottleWait = 1.1f;
    const float MaxBottleWait = 1.6f;
    const float DrinkSeconds = .6f;

    // Torques. Each acts for one step.
    const float TippingTorque = .09f;
    const float MinPushTorque = 2.8f;
    const float MaxPushTorque = 4.5f;

    /// <summary>The degrees per second that one unit of torque adds.</summary>
    const float SpeedPerTorque = 2.4f;

    /// <summary>The share of the speed that friction takes, per second.</summary>
    const float Damping = 4.5f;

    // How strongly a lean increases itself, at the start and more with each second.
    const float StartInstability = .2f;
    const float InstabilityPerSecond = .013f;

    int steps;
    float phaseSecondsLeft;

    public FizzPhase Phase { get; private set; }

    /// <summary>The stool's lean in degrees. Positive is to the right.</summary>
    public float Lean { get; private set; }

    /// <summary>The change of <see cref="Lean"/> in degrees per second.</summary>
    public float LeanSpeed { get; private set; }

    public float BottleX { get; private set; } = TrackStart;

    /// <summary>The number of bottles caught.</summary>
    public int Bottles { get; private set; }

    /// <summary>The number of grabs, including the one that started the round.</summary>
    public int Attempts { get; private set; }

    public double Seconds => (double)steps / StepsPerSecond;

    public bool IsRunning => Phase is not (FizzPhase.Ready or FizzPhase.Fallen);

    public bool IsBottleInReach => Phase == FizzPhase.BottleSliding && BottleX is >= CatchStart and <= CatchEnd;

    /// <summary>The percentage of grabs that caught a bottle.</summary>
    public int Accuracy => Attempts == 0 ? 0 : Bottles * 100 / Attempts;

    /// <summary>Pushes the stool to the left (-1) or to the right (1).</summary>
    public void Push(int direction)
    {
        if (IsRunning) AddTorque(direction * Between(MinPushTorque, MaxPushTorque));
    }

    /// <summary>Advances the round by one fixed step.</summary>
    public FizzEvents Step()
    {
        if (!IsRunning) return FizzEvents.None;
        steps++;
        return MoveBottle() | MoveStool();
    }

    /// <summary>Reaches for the bottle, and returns whether it was caught. The first grab starts the round.</summary>
    public bool Grab()
    {
        if (Phase == FizzPhase.Ready) ResetBottle();
        if (!IsRunning) return false;
        Attempts++;
        if (!IsBottleInReach) return false;
        Bottles++;
        Phase = FizzPhase.Drinking;
        phaseSecondsLeft = DrinkSeconds;
        return true;
    }

    /// <summary>Ends the round at once.</summary>
    internal void Stop() => Phase = FizzPhase.Fallen;

    FizzEvents MoveBottle()
    {
        if (Phase == FizzPhase.BottleSliding)
        {
            BottleX += BottleSpeed / StepsPerSecond;
            if (BottleX < TrackEnd) return FizzEvents.None;
            ResetBottle();
            return FizzEvents.BottlePassed;
        }
        phaseSecondsLeft -= StepSeconds;
        if (phaseSecondsLeft > 0) return FizzEvents.None;
        if (Phase == FizzPhase.Drinking)
        {
            ResetBottle();
            return FizzEvents.DrinkFinished;
        }
        Phase = FizzPhase.BottleSliding;
        return FizzEvents.BottleStarted;
    }

    FizzEvents MoveStool()
    {
        AddTorque(-TippingTorque);
        var instability = StartInstability + InstabilityPerSecond * (float)Seconds;
        LeanSpeed += (instability * Lean - Damping * LeanSpeed) * StepSeconds;
        Lean += LeanSpeed * StepSeconds;
        if (Math.Abs(Lean) <= MaxLean) return FizzEvents.None;
        Stop();
        return FizzEvents.Fell;
    }

    void ResetBottle()
    {
        Phase = FizzPhase.BottleWaiting;
        BottleX = TrackStart;
        phaseSecondsLeft = Between(MinBottleWait, MaxBottleWait);
    }

    void AddTorque(float torque) => LeanSpeed += torque * SpeedPerTorque;

    float Between(float min, float max) => float.Lerp(min, max, random.NextSingle());
}

/// <summary>The state of a <see cref="FizzRound"/>.</summary>
public enum FizzPhase
{
    /// <summary>Nothing moves until the first grab.</summary>
    Ready,
    BottleWaiting,
    BottleSliding,
    Drinking,
    Fallen,
}

/// <summary>What happened in one step of a <see cref="FizzRound"/>.</summary>
[Flags]
public enum FizzEvents
{
    None = 0,
    BottleStarted = 1,
    BottlePassed = 2,
    DrinkFinished = 4,
    Fell = 8,
}
