using System.Numerics;

namespace LanternStreet.Core.MiniGames.Boxing;

/// <summary>The floor of the ring. Its middle is 0, 0, and the y axis points away from the player's corner.</summary>
public static class BoxingRing
{
    public const float HalfWidth = 5.2f;
    public const float HalfDepth = 5;

    public static readonly Vector2 PlayerStart = new(0, -4.6f);
    public static readonly Vector2 OpponentStart = new(0, 4.6f);

    public static Vector2 Clamp(Vector2 position) =>
        Vector2.Clamp(position, new Vector2(-HalfWidth, -HalfDepth), new Vector2(HalfWidth, HalfDepth));
}
