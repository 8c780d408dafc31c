using System.Numerics;

namespace LanternStreet.Core.MiniGames.Boxing;

/// <summary>
/// Somebody beside the ring who helps one boxer, and throws a rolled-up pair of socks at the other every few seconds. It flies to
/// where that boxer stood, and hurts whoever it hits.
/// </summary>
public sealed class ThrownSocks(Random random)
{
    /// <summary>Where the thrower stands.</summary>
    public static readonly Vector2 ThrowerPlace = new(BoxingRing.HalfWidth + 2.8f, 2);

    const float Damage = 10;
    const float Speed = 7.5f;
    const float Radius = .35f;

    // Seconds.
    const float FirstWait = 1;
    const float MinWait = 5;
    const float MaxWait = 10;
    const float FlightTime = 2.5f;

    float secondsUntilThrow = FirstWait;
    float secondsLeft;
    Vector2 direction;

    /// <summary>Where the socks are now, or null if none are in the air.</summary>
    public Vector2? Position { get; private set; }

    /// <summary>Moves the socks on. Returns true if they were thrown in this step.</summary>
    internal bool Step(FighterController target)
    {
        secondsUntilThrow -= BoxingMatch.StepSeconds;
        if (secondsUntilThrow <= 0)
        {
            secondsUntilThrow = float.Lerp(MinWait, MaxWait, random.NextSingle());
            secondsLeft = FlightTime;
            direction = Vector2.Normalize(target.Position - ThrowerPlace);
            Position = ThrowerPlace;
            return true;
        }
        secondsLeft -= BoxingMatch.StepSeconds;
        Position = secondsLeft > 0 ? Position + direction * (Speed * BoxingMatch.StepSeconds) : null;
        return false;
    }

    /// <summary>Hurts the boxer if the socks have hit the head. They fall down then.</summary>
    internal bool Hits(FighterController fighter)
    {
        if (Position is not { } place || Vector2.Distance(place, fighter.Position) > Radius + FighterController.HeadRadius) return false;
        Position = null;
        fighter.TakeHit(Damage, Vector2.Dot(direction, fighter.RightSide) > 0 ? Hand.Right : Hand.Left);
        return true;
    }
}
