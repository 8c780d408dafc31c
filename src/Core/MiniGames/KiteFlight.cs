using System.Numerics;

namespace LanternStreet.Core.MiniGames;

/// <summary>
/// One flight of the kite among fireworks. It is won by lasting until the time is up. Positions are in sky units, from the
/// bottom left corner.
/// </summary>
public sealed class KiteFlight(Random random)
{
    public const int StepsPerSecond = 60;
    public const int Seconds = 15;
    public const int MaxLives = 3;
    public const float SkyWidth = 19.2f;
    public const float SkyHeight = 7.6f;

    /// <summary>The distance between the centres of the kite and a bullet at which they collide.</summary>
    public const float HitDistance = .42f;

    /// <summary>The kite's top speed, in units a second.</summary>
    public const float KiteSpeed = 10;

    /// <summary>The corners of the area that the kite's string can reach.</summary>
    public static readonly Vector2 MinKitePosition = new(5.2f, 1.2f);
    public static readonly Vector2 MaxKitePosition = new(14, 6.9f);

    const float StepSeconds = 1f / StepsPerSecond;

    // The seconds between two slow bullets, at the start and at the end of the flight.
    const float FirstInterval = .6f;
    const float LastInterval = .2f;

    const int StepsPerFastBullet = 3 * StepsPerSecond;
    const int FirstFastBulletStep = 2 * StepsPerFastBullet;
    const int ProtectedSteps = StepsPerSecond;

    // The first bullets miss a kite that stays where it is, so that the player has time to look around.
    const int HarmlessSteps = 3 * StepsPerSecond;
    const float SafeDistance = 1;

    /// <summary>Slow bullets start at most so far beside the kite's area. Farther away they would only fill the sky.</summary>
    const float LaunchMargin = 2;

    /// <summary>The length of a fast bullet's direction. The bullet then needs about a second to reach the middle.</summary>
    const float FastDirectionLength = .16f;

    /// <summary>How far outside the sky bullets appear and disappear.</summary>
    const float Margin = .4f;

    readonly List<Bullet> bullets = [];
    int steps;
    int protectedUntilStep;
    float secondsUntilSlowBullet = FirstInterval;

    public IReadOnlyList<Bullet> Bullets => bullets;
    public Vector2 Kite { get; private set; } = (MinKitePosition + MaxKitePosition) / 2;
    public int Lives { get; private set; } = MaxLives;

    public float SecondsLeft => Seconds - (float)steps / StepsPerSecond;

    /// <summary>Whether the kite was hit a moment ago, and cannot lose another life yet.</summary>
    public bool IsProtected => steps < protectedUntilStep;

    public bool IsWon => Lives > 0 && SecondsLeft <= 0;
    public bool IsOver => Lives == 0 || IsWon;

    /// <summary>Moves the kite towards a point and the bullets onwards. Returns what the player should hear and see.</summary>
    public KiteStep Step(Vector2 target)
    {
        if (IsOver) return default;
        steps++;
        MoveKite(Vector2.Clamp(target, MinKitePosition, MaxKitePosition));
        secondsUntilSlowBullet -= StepSeconds;
        if (secondsUntilSlowBullet <= 0)
        {
            secondsUntilSlowBullet += float.Lerp(LastInterval, FirstInterval, SecondsLeft / Seconds);
            LaunchSlowBullet();
        }
        var launchesFast = steps >= FirstFastBulletStep && steps % StepsPerFastBullet == 0 && !IsOver;
        if (launchesFast) LaunchFastBullet();

        foreach (var bullet in bullets) bullet.Move(StepSeconds);
        bullets.RemoveAll(HasLeftSky);
        var isTouched = bullets.RemoveAll(bullet => Vector2.Distance(bullet.Position, Kite) < HitDistance) > 0;
        var losesLife = isTouched && !IsProtected;
        if (losesLife)
        {
            Lives--;
            protectedUntilStep = steps + ProtectedSteps;
        }
        return new KiteStep(losesLife, launchesFast);
    }

    void MoveKite(Vector2 target)
    {
        const float reach = KiteSpeed * StepSeconds;
        var offset = target - Kite;
        Kite = offset.Length() <= reach ? target : Kite + Vector2.Normalize(offset) * reach;
    }

    void LaunchSlowBullet()
    {
        Bullet bullet;
        do bullet = DrawSlowBullet();
        while (steps < HarmlessSteps && PassesNearKite(bullet));
        bullets.Add(bullet);
    }

    Bullet DrawSlowBullet()
    {
        var type = random.Next(2) == 0 ? BulletType.Up : BulletType.Down;
        var x = float.Lerp(MinKitePosition.X - LaunchMargin, MaxKitePosition.X + LaunchMargin, random.NextSingle());
        return Bullet.CreateSlow(type, new Vector2(x, type == BulletType.Up ? -Margin : SkyHeight + Margin), random);
    }

    bool PassesNearKite(Bullet bullet)
    {
        var direction = Vector2.Normalize(bullet.Velocity);
        var offset = Kite - bullet.Position;
        return Math.Abs(direction.X * offset.Y - direction.Y * offset.X) < SafeDistance;
    }

    /// <summary>Launches a bullet at the kite's height, so that no place is safe for long.</summary>
    void LaunchFastBullet()
    {
        var isFromLeft = Kite.X > SkyWidth / 2;
        var start = new Vector2(isFromLeft ? -Margin : SkyWidth + Margin, Kite.Y);
        bullets.Add(Bullet.CreateFast(start, new Vector2(isFromLeft ? FastDirectionLength : -FastDirectionLength, 0)));
    }

    static bool HasLeftSky(Bullet bullet) =>
        bullet.Position is { X: < -2 * Margin or > SkyWidth + 2 * Margin } or { Y: < -2 * Margin or > SkyHeight + 2 * Margin };
}

/// <summary>What happened in one step of a <see cref="KiteFlight"/>.</summary>
public readonly record struct KiteStep(bool LostLife, bool LaunchedFastBullet);
