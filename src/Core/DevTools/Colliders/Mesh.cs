using System.Numerics;

namespace LanternStreet.Core.DevTools.Colliders;

/// <summary>A surface of triangles. Every three indices name the corners of one.</summary>
public sealed record Mesh(IReadOnlyList<Vector3> Vertices, IReadOnlyList<int> Triangles);
