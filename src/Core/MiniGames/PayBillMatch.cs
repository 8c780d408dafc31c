namespace LanternStreet.Core.MiniGames;

/// <summary>
/// The struggle for the bill. The bill drifts to the left along a track, and every press moves it to the right. It must lie in
/// the target zone when the time is up. Track and zone are centred on position 0.
/// </summary>
public sealed class PayBillMatch(Random random)
{
    public const int StepsPerSecond = 30;
    public const int TrackWidth = 900;
    public const int TargetWidth = 260;
    public const int MarkerWidth = 90;

    /// <summary>The seconds that are counted down after the start countdown.</summary>
    public const int PlaySeconds = 9;

    const int StartSeconds = 4;
    const int StepsPerDrift = 3 * StepsPerSecond;
    const int MinDrift = 4;
    const int MaxDrift = 9;

    /// <summary>The distance of one press. The average drift then takes about four presses a second.</summary>
    const int clickSpeed = 50;

    int steps;

    /// <summary>The drift per step.</summary>
    int speed;

    public int Position { get; private set; }

    /// <summary>The whole seconds left, including the start countdown.</summary>
    public int GameTime => StartSeconds + PlaySeconds - steps / StepsPerSecond;

    /// <summary>The number of the start countdown, 3 to 0, or null after it. The bill moves during it too.</summary>
    public int? StartCountdown => GameTime > PlaySeconds ? GameTime - PlaySeconds - 1 : null;

    /// <summary>Whether the bill moves and presses count.</summary>
    public bool isMove => GameTime > 0;

    public bool IsInTarget => Math.Abs(Position) <= TargetWidth / 2;

    public bool isSuccess => !isMove && IsInTarget;

    public void Step()
    {
        if (!isMove) return;
        if (steps % StepsPerDrift == 0) speed = random.Next(MinDrift, MaxDrift + 1);
        if (Position >= (MarkerWidth - TrackWidth) / 2) Position -= speed;
        steps++;
    }

    /// <summary>Moves the bill to the right. Returns false if the time is up or the bill is at the end of the track.</summary>
    public bool Press()
    {
        if (!isMove || Position >= TrackWidth / 2 - clickSpeed) return false;
        Position += clickSpeed;
        return true;
    }
}
