using System.Numerics;

namespace LanternStreet.Core.DevTools.Colliders;

/// <summary>A triangle of a mesh.</summary>
public sealed class Tri(Vector3 a, Vector3 b, Vector3 c)
{
    const float Epsilon = .000001f;

    public Vector3 A => a;
    public Vector3 B => b;
    public Vector3 C => c;

    public BoundingBox Bounds { get; } = new(Interval.From(a.X, b.X, c.X), Interval.From(a.Y, b.Y, c.Y), Interval.From(a.Z, b.Z, c.Z));

    /// <summary>Whether a ray hits the triangle, its edges included (the Möller–Trumbore method).</summary>
    public bool Intersect(Ray ray)
    {
        var edge1 = b - a;
        var edge2 = c - a;
        var p = Vector3.Cross(ray.Direction, edge2);
        var determinant = Vector3.Dot(edge1, p);
        if (MathF.Abs(determinant) < Epsilon) return false;

        var inverse = 1 / determinant;
        var toOrigin = ray.Origin - a;
        var u = inverse * Vector3.Dot(toOrigin, p);
        if (u is < 0 or > 1) return false;

        var q = Vector3.Cross(toOrigin, edge1);
        var v = inverse * Vector3.Dot(ray.Direction, q);
        if (v < 0 || u + v > 1) return false;
        return inverse * Vector3.Dot(edge2, q) > Epsilon;
    }

    /// <summary>Whether the triangle reaches into a box. It does not, if some plane lies between the two.</summary>
    /// <param name="center">The middle of the box.</param>
    /// <param name="halfSize">Half of its size.</param>
    public bool Overlaps(Vector3 center, Vector3 halfSize)
    {
        Vector3[] corners = [a - center, b - center, c - center];
        Vector3[] edges = [corners[1] - corners[0], corners[2] - corners[1], corners[0] - corners[2]];
        Vector3[] axes = [Vector3.UnitX, Vector3.UnitY, Vector3.UnitZ];
        if (axes.Any(IsSeparating) || IsSeparating(Vector3.Cross(edges[0], edges[1]))) return false;
        foreach (var edge in edges)
        {
            foreach (var axis in axes)
                if (IsSeparating(Vector3.Cross(axis, edge))) return false;
        }
        return true;

        bool IsSeparating(Vector3 normal)
        {
            var reach = Vector3.Dot(halfSize, Vector3.Abs(normal));
            var first = Vector3.Dot(corners[0], normal);
            var second = Vector3.Dot(corners[1], normal);
            var third = Vector3.Dot(corners[2], normal);
            return MathF.Min(first, MathF.Min(second, third)) > reach || MathF.Max(first, MathF.Max(second, third)) < -reach;
        }
    }
}
