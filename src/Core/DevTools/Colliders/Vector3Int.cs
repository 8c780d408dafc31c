namespace LanternStreet.Core.DevTools.Colliders;

/// <summary>A position in a grid, or a size in cells.</summary>
public readonly record struct Vector3Int(int X, int Y, int Z)
{
    public static readonly Vector3Int One = new(1, 1, 1);

    public int this[int axis] => axis switch { 0 => X, 1 => Y, _ => Z };

    public static Vector3Int operator +(Vector3Int left, Vector3Int right) => new(left.X + right.X, left.Y + right.Y, left.Z + right.Z);
}
