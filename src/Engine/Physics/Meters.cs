using nkast.Aether.Physics2D.Common;

namespace LanternStreet.Engine.Physics;

/// <summary>The solver counts in metres and radians and is at its best with things between a tenth of a metre and ten.</summary>
static class Meters
{
    const float UnitsInOne = 50;

    public static float ToMeters(this float units) => units / UnitsInOne;
    public static float ToUnits(this float meters) => meters * UnitsInOne;
    public static Vector2 ToMeters(this SKPoint point) => new(point.X / UnitsInOne, point.Y / UnitsInOne);
    public static SKPoint ToUnits(this Vector2 point) => new(point.X * UnitsInOne, point.Y * UnitsInOne);
}
