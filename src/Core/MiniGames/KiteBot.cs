using System.Numerics;

namespace LanternStreet.Core.MiniGames;

/// <summary>Steers a kite, for the example on the rules card and for measuring the difficulty.</summary>
/// <param name="flight">The flight to steer.</param>
/// <param name="reactionSeconds">The time between two looks at the sky, and between a look and the move that follows.</param>
public sealed class KiteBot(KiteFlight flight, float reactionSeconds)
{
    const int Directions = 8;
    const float MoveLength = .8f;
    const float LookAheadSeconds = .7f;
    const float SampleSeconds = .04f;

    /// <summary>A larger distance from all bullets is no better than this one.</summary>
    const float SafeDistance = 1;

    const float PullToCenter = .02f;

    static readonly Vector2 Center = (KiteFlight.MinKitePosition + KiteFlight.MaxKitePosition) / 2;

    Vector2 target = flight.Kite;
    Vector2 nextTarget = flight.Kite;
    int stepsUntilLook;

    /// <summary>The point to pass to <see cref="KiteFlight.Step"/>. Call it once for each step.</summary>
    public Vector2 Steer()
    {
        if (stepsUntilLook-- > 0) return target;
        stepsUntilLook = (int)(reactionSeconds * KiteFlight.StepsPerSecond);
        target = nextTarget;
        nextTarget = Candidates().MaxBy(point => ClearanceAt(point) - PullToCenter * Vector2.Distance(point, Center));
        return target;
    }

    IEnumerable<Vector2> Candidates() => Enumerable.Range(0, Directions)
        .Select(direction => direction * MathF.Tau / Directions)
        .Select(angle => target + new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * MoveLength)
        .Select(point => Vector2.Clamp(point, KiteFlight.MinKitePosition, KiteFlight.MaxKitePosition))
        .Prepend(target);

    /// <summary>How close a bullet will come to a point while the kite is there.</summary>
    float ClearanceAt(Vector2 point)
    {
        var clearance = SafeDistance;
        foreach (var bullet in flight.Bullets)
            for (var seconds = reactionSeconds; seconds < reactionSeconds + LookAheadSeconds; seconds += SampleSeconds)
                clearance = Math.Min(clearance, Vector2.Distance(bullet.Position + bullet.Velocity * seconds, point));
        return clearance;
    }
}
