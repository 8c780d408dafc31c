using nkast.Aether.Physics2D.Common;

namespace LanternStreet.Engine.Physics;

/// <summary>
/// Converts between canvas units and the solver's meters. The solver works best with objects of 0.1 to 10 meters.
/// </summary>
static class PhysicsUnits
{
    const float UnitsPerMeter = 50;

    public static float ToMeters(this float units) => units / UnitsPerMeter;
    public static float ToUnits(this float meters) => meters * UnitsPerMeter;
    public static Vector2 ToMeters(this SKPoint point) => new(point.X / UnitsPerMeter, point.Y / UnitsPerMeter);
    public static SKPoint ToUnits(this Vector2 point) => new(point.X * UnitsPerMeter, point.Y * UnitsPerMeter);
}
