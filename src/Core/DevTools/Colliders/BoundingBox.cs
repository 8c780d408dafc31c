using System.Numerics;

namespace LanternStreet.Core.DevTools.Colliders;

/// <summary>A box whose edges are parallel to the axes.</summary>
public readonly record struct BoundingBox(Interval IntervalX, Interval IntervalY, Interval IntervalZ)
{
    public Vector3 Min => new(IntervalX.Min, IntervalY.Min, IntervalZ.Min);
    public Vector3 Max => new(IntervalX.Max, IntervalY.Max, IntervalZ.Max);
    public Vector3 Size => new(IntervalX.Size, IntervalY.Size, IntervalZ.Size);

    /// <summary>Encloses the points. Without points, the box is empty and lies at the origin.</summary>
    public static BoundingBox Around(IReadOnlyCollection<Vector3> points)
    {
        if (points.Count == 0) return default;
        var min = points.Aggregate(Vector3.Min);
        var max = points.Aggregate(Vector3.Max);
        return new(new(min.X, max.X), new(min.Y, max.Y), new(min.Z, max.Z));
    }

    /// <summary>Whether the boxes overlap or touch.</summary>
    public bool Intersects(BoundingBox other) =>
        IntervalX.Intersects(other.IntervalX) && IntervalY.Intersects(other.IntervalY) && IntervalZ.Intersects(other.IntervalZ);

    /// <summary>Whether a ray meets the box. One that runs exactly along a side may count as meeting it.</summary>
    public bool Intersects(Ray ray)
    {
        var inverse = Vector3.One / ray.Direction;
        var first = (Min - ray.Origin) * inverse;
        var second = (Max - ray.Origin) * inverse;

        // Along an axis on which the ray does not move, both comparisons with infinity or NaN come out right.
        var near = MathF.Max(MathF.Min(first.X, second.X), MathF.Max(MathF.Min(first.Y, second.Y), MathF.Min(first.Z, second.Z)));
        var far = MathF.Min(MathF.Max(first.X, second.X), MathF.Min(MathF.Max(first.Y, second.Y), MathF.Max(first.Z, second.Z)));
        return !(far < 0 || near > far);
    }

    /// <summary>The box's two halves along an axis: 0 is X, 1 is Y, 2 is Z.</summary>
    public (BoundingBox Lower, BoundingBox Upper) Split(int axis) => axis switch
    {
        0 => (this with { IntervalX = IntervalX.LowerHalf }, this with { IntervalX = IntervalX.UpperHalf }),
        1 => (this with { IntervalY = IntervalY.LowerHalf }, this with { IntervalY = IntervalY.UpperHalf }),
        _ => (this with { IntervalZ = IntervalZ.LowerHalf }, this with { IntervalZ = IntervalZ.UpperHalf }),
    };
}
