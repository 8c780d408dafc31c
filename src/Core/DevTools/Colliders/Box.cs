using System.Numerics;

namespace LanternStreet.Core.DevTools.Colliders;

/// <summary>A cuboid of grid cells.</summary>
/// <param name="MinGridPos">The cell with the smallest coordinates.</param>
/// <param name="GridSize">The number of cells along each axis.</param>
public sealed record Box(Vector3Int MinGridPos, Vector3Int GridSize)
{
    /// <summary>The middle of the box, in the coordinates of the mesh.</summary>
    public Vector3 Center { get; init; }

    public Vector3 Size { get; init; }
}
