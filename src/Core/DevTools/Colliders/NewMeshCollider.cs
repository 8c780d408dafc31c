using System.Numerics;

namespace LanternStreet.Core.DevTools.Colliders;

/// <summary>Approximates a mesh by boxes. It lays a grid over the mesh and keeps the cells that belong to it.</summary>
public sealed class NewMeshCollider
{
    const int DefaultBoxesPerEdge = 20;
    const int FewestBoxesPerEdge = 3;
    const int MostBoxesPerEdge = 100;
    const int MostBoxesWithCorners = 50;
    const int AutomaticDepth = 12;

    /// <summary>
    /// How far the rays of the inside test start beside the point, in cells. A ray through the edge between two triangles would
    /// hit both, and the points of a grid often lie exactly on edges.
    /// </summary>
    static readonly Vector3 RayOffset = new(0, .00137f, .00071f);

    /// <summary>Whether neighbouring cells become larger boxes.</summary>
    public bool mergeBoxesToReduceNumber { get; init; } = true;

    /// <summary>How often the triangle tree halves space, or 0 to let the baker choose.</summary>
    public int spatialTreeLevelDepth { get; init; }

    /// <summary>Keeps the cells whose centre is inside the mesh. By default, those that touch its surface are kept.</summary>
    public bool avoidGapsInside { get; init; }

    /// <summary>Keeps the cells that are inside the mesh with all corners. This goes before the other rules.</summary>
    public bool avoidExceedingMesh { get; init; }

    /// <summary>The number of cells along each edge of the grid.</summary>
    public int boxesPerEdge
    {
        get => Math.Min(field <= 0 ? FewestBoxesPerEdge : field, avoidExceedingMesh ? MostBoxesWithCorners : MostBoxesPerEdge);
        init;
    } = DefaultBoxesPerEdge;

    /// <summary>The boxes for a mesh.</summary>
    /// <exception cref="ArgumentException">The mesh has no volume.</exception>
    public IReadOnlyList<Box> Calculate(Mesh mesh)
    {
        var bounds = BoundingBox.Around(mesh.Vertices);
        if (mesh.Triangles.Count < 3) throw new ArgumentException("The mesh has no triangles.", nameof(mesh));
        if (bounds.Size is not { X: > 0, Y: > 0, Z: > 0 }) throw new ArgumentException("The mesh is flat.", nameof(mesh));

        var cellSize = bounds.Size / boxesPerEdge;
        var cells = SelectCells(mesh, bounds, cellSize).Select(position => new Box(position, Vector3Int.One)
        {
            Center = bounds.Min + cellSize * (ToVector(position) + new Vector3(.5f)),
            Size = cellSize,
        });
        return mergeBoxesToReduceNumber ? new BoxMerger(boxesPerEdge).MergeBoxes(cells) : [.. cells];
    }

    IEnumerable<Vector3Int> SelectCells(Mesh mesh, BoundingBox bounds, Vector3 cellSize)
    {
        if (!avoidExceedingMesh && !avoidGapsInside) return CellsAtSurface(mesh, bounds, cellSize);
        var tree = new SpatialBinaryTree(mesh, spatialTreeLevelDepth > 0 ? spatialTreeLevelDepth : AutomaticDepth);
        if (!avoidExceedingMesh) return Positions(boxesPerEdge).Where(cell => IsInsideMesh(ToVector(cell) + new Vector3(.5f)));

        // Up to eight cells share a corner, so each corner is tested only once.
        var cornersInside = Positions(boxesPerEdge + 1).Where(corner => IsInsideMesh(ToVector(corner))).ToHashSet();
        return Positions(boxesPerEdge).Where(cell => Positions(2).All(corner => cornersInside.Contains(cell + corner)));

        // A ray that leaves a closed mesh hits it an odd number of times.
        bool IsInsideMesh(Vector3 gridPoint)
        {
            var ray = new Ray(bounds.Min + cellSize * (gridPoint + OffsetTowardsMiddle(gridPoint)), Vector3.UnitX);
            return tree.GetTris(ray).Count(triangle => triangle.Intersect(ray)) % 2 == 1;
        }
    }

    /// <summary>The offset of a ray that starts at a point of the grid. It never leads out of the grid.</summary>
    Vector3 OffsetTowardsMiddle(Vector3 gridPoint)
    {
        var middle = boxesPerEdge / 2f;
        return RayOffset * new Vector3(1, gridPoint.Y > middle ? -1 : 1, gridPoint.Z > middle ? -1 : 1);
    }

    IEnumerable<Vector3Int> CellsAtSurface(Mesh mesh, BoundingBox bounds, Vector3 cellSize)
    {
        var found = new HashSet<Vector3Int>();
        foreach (var triangle in SpatialBinaryTree.TrianglesOf(mesh))
        {
            var first = CellAt(triangle.Bounds.Min);
            var last = CellAt(triangle.Bounds.Min + triangle.Bounds.Size);
            found.UnionWith(Positions(first, last).Where(cell =>
                triangle.Overlaps(bounds.Min + cellSize * (ToVector(cell) + new Vector3(.5f)), cellSize / 2)));
        }
        return found.OrderBy(cell => (cell.X, cell.Y, cell.Z));

        Vector3Int CellAt(Vector3 point)
        {
            var cell = Vector3.Clamp((point - bounds.Min) / cellSize, Vector3.Zero, new Vector3(boxesPerEdge - 1));
            return new Vector3Int((int)cell.X, (int)cell.Y, (int)cell.Z);
        }
    }

    static IEnumerable<Vector3Int> Positions(int perEdge) => Positions(default, new Vector3Int(perEdge - 1, perEdge - 1, perEdge - 1));

    static IEnumerable<Vector3Int> Positions(Vector3Int first, Vector3Int last) =>
        from x in Enumerable.Range(first.X, last.X - first.X + 1)
        from y in Enumerable.Range(first.Y, last.Y - first.Y + 1)
        from z in Enumerable.Range(first.Z, last.Z - first.Z + 1)
        select new Vector3Int(x, y, z);

    static Vector3 ToVector(Vector3Int position) => new(position.X, position.Y, position.Z);
}
