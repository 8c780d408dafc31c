/*
 * Builds a lantern by turning an outline round the upright axis: each outline point becomes a ring
 * of vertices, and neighbouring rings are joined by two triangles per side. With 15 points and 16
 * sides that makes 240 vertices and 448 triangles.
 */
using System.Numerics;
using LanternStreet.Core.DevTools.Colliders;

namespace LanternStreet.Game.DevTools.Tools;

/// <summary>Meshes to try the box colliders with.</summary>
static class SampleMesh
{
    const int Sides = 16;

    /// <summary>The outline of a paper lantern from bottom to top: heights and radii.</summary>
    static readonly (float Height, float Radius)[] Outline =
    [
        (-1.15f, 0), (-1.15f, .14f), (-.85f, .14f), (-.85f, .42f), (-.72f, .42f), (-.6f, .68f), (-.35f, .88f), (0, .96f),
        (.35f, .88f), (.6f, .68f), (.72f, .42f), (.85f, .42f), (.85f, .12f), (1.1f, .12f), (1.1f, 0),
    ];

    public static Mesh Lantern()
    {
        var vertices = new List<Vector3>();
        var triangles = new List<int>();
        for (var ring = 0; ring < Outline.Length; ring++)
        {
            for (var side = 0; side < Sides; side++)
            {
                var (sin, cos) = MathF.SinCos(MathF.Tau * side / Sides);
                vertices.Add(new Vector3(Outline[ring].Radius * cos, Outline[ring].Height, Outline[ring].Radius * sin));
                if (ring == Outline.Length - 1) continue;
                var here = ring * Sides + side;
                // The last side joins the first: in ring 0, side 15 has 0 as its neighbour. Adding
                // Sides gives the same place one ring up, whose vertices follow in the next round.
                // At the ends, where the radius is 0, one triangle of each pair has no area.
                var next = ring * Sides + (side + 1) % Sides;
                triangles.AddRange([here, next, next + Sides, here, next + Sides, here + Sides]);
            }
        }
        return new Mesh(vertices, triangles);
    }
}
