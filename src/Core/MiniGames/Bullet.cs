using System.Numerics;

namespace LanternStreet.Core.MiniGames;

public enum BulletType
{
    Up = 0,
    Down = 1,

    /// <summary>The fast green bullet, which flies in a given direction.</summary>
    Fast = 2,
}

/// <summary>A firework of the kite game. It flies in a straight line. The y axis points up.</summary>
public sealed class Bullet
{
    const float BaseSpeed = .95f;
    const float FastSpeed = 55;

    // The chance that a slow bullet is red.
    const int RedCases = 4;
    const int AllCases = 21;

    public BulletType bulletType { get; private init; }
    public float speed { get; private init; }

    /// <summary>The direction of flight. It is not normalised, so a diagonal bullet is faster than a straight one.</summary>
    public Vector2 towardV3 { get; private init; }

    /// <summary>Changes only the picture.</summary>
    public bool IsRed { get; private init; }

    public Vector2 Position { get; private set; }

    public Vector2 Velocity => towardV3 * speed;

    /// <summary>Creates a bullet that flies up or down, straight or diagonally, at one of two speeds.</summary>
    public static Bullet CreateSlow(BulletType type, Vector2 position, Random random) => new()
    {
        bulletType = type,
        Position = position,
        speed = BaseSpeed * random.Next(1, 3),
        IsRed = random.Next(AllCases) < RedCases,
        towardV3 = new Vector2(random.Next(-1, 2), type == BulletType.Up ? 1 : -1),
    };

    public static Bullet CreateFast(Vector2 position, Vector2 direction) =>
        new() { bulletType = BulletType.Fast, Position = position, speed = FastSpeed, towardV3 = direction };

    public void Move(float seconds) => Position += Velocity * seconds;
}
