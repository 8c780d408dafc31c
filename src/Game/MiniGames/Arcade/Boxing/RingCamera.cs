using System.Numerics;

namespace LanternStreet.Game.MiniGames.Arcade.Boxing;

/// <summary>
/// Looks down on the ring from behind the player's corner. Points have x to the right, y away from the camera and z up, in the
/// units of the rules.
/// </summary>
static class RingCamera
{
    const float Distance = 27;
    const float PixelsPerUnit = 70;
    const float MiddleX = 900;
    const float MiddleY = 592;

    // Sine and cosine of the angle at which the camera looks down.
    static readonly (float Sin, float Cos) Elevation = MathF.SinCos(float.DegreesToRadians(54));

    /// <summary>The direction from the ring to the camera.</summary>
    public static readonly Vector3 ToEye = new(0, -Elevation.Cos, Elevation.Sin);

    static readonly Vector3 Up = new(0, Elevation.Sin, Elevation.Cos);

    /// <summary>How far a point is from the camera. What is nearer is drawn later.</summary>
    public static float Depth(Vector3 point) => Distance - Vector3.Dot(point, ToEye);

    /// <summary>The size in pixels of one unit at a point.</summary>
    public static float Scale(Vector3 point) => PixelsPerUnit * Distance / Depth(point);

    public static SKPoint Project(Vector3 point)
    {
        var scale = Scale(point);
        return new SKPoint(MiddleX + point.X * scale, MiddleY - Vector3.Dot(point, Up) * scale);
    }

    /// <summary>A point on the floor, or at a height above it.</summary>
    public static SKPoint Project(Vector2 point, float height = 0) => Project(new Vector3(point, height));
}
