using System.Numerics;

namespace LanternStreet.Core.DevTools.Colliders;

/// <summary>A half line. The direction has the length 1.</summary>
public readonly record struct Ray
{
    public Vector3 Origin { get; }
    public Vector3 Direction { get; }

    public Ray(Vector3 origin, Vector3 direction)
    {
        Origin = origin;
        Direction = Vector3.Normalize(direction);
    }
}
