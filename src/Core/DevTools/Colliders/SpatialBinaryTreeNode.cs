namespace LanternStreet.Core.DevTools.Colliders;

/// <summary>A part of space. It is halved along X, Y and Z in turn; the smallest parts hold the triangles.</summary>
sealed class SpatialBinaryTreeNode(int level, int maxLevels, BoundingBox bounds)
{
    readonly List<Tri> triangles = [];
    readonly (BoundingBox Lower, BoundingBox Upper) halves = bounds.Split(level % 3);
    SpatialBinaryTreeNode? lower;
    SpatialBinaryTreeNode? upper;

    bool IsLeaf => level >= maxLevels;

    /// <summary>Adds a triangle to every part that it reaches.</summary>
    public void Add(Tri triangle)
    {
        if (IsLeaf)
        {
            triangles.Add(triangle);
            return;
        }
        if (halves.Lower.Intersects(triangle.Bounds)) (lower ??= new(level + 1, maxLevels, halves.Lower)).Add(triangle);
        if (halves.Upper.Intersects(triangle.Bounds)) (upper ??= new(level + 1, maxLevels, halves.Upper)).Add(triangle);
    }

    public void GetTris(Ray ray, HashSet<Tri> found)
    {
        if (!bounds.Intersects(ray)) return;
        found.UnionWith(triangles);
        lower?.GetTris(ray, found);
        upper?.GetTris(ray, found);
    }
}
