/*
 * Draws two turning solids without a 3D engine: a mesh on the left and its boxes on the right. The
 * constructor turns both into lists of flat faces with outward normals, which stay unchanged from
 * then on. Update only advances the shared angle and asks for a redraw, and Paint then rotates,
 * sorts and shades the faces for that angle.
 */
using System.Numerics;
using LanternStreet.Core.DevTools.Colliders;

namespace LanternStreet.Game.DevTools.Tools;

/// <summary>Turns a mesh beside the boxes that approximate it.</summary>
sealed class MeshColliderView : Element
{
    const float ViewHeight = 420;
    const float SecondsPerTurn = 12;
    const float Tilt = .45f;
    const float UnitSize = 150;

    static readonly SKColor MeshColor = Colors.Rgb(0xff8a5c);
    static readonly SKColor BoxColor = Colors.Rgb(0x5aa9e6);
    /// <summary>
    /// Points towards the light, which is to the upper left in front. It does not turn with the
    /// solids, so their shades change as they go round.
    /// </summary>
    static readonly Vector3 Light = Vector3.Normalize(new Vector3(-.4f, .8f, -.6f));

    readonly List<Face> meshFaces;
    readonly List<Face> boxFaces;
    float angle;

    /// <summary>A flat part of a surface. Its corners go round it.</summary>
    readonly record struct Face(Vector3[] Corners, Vector3 Normal);

    public MeshColliderView(Mesh mesh, IEnumerable<Box> boxes)
    {
        this.FixedHeight(ViewHeight);
        meshFaces = [.. SpatialBinaryTree.TrianglesOf(mesh).Select(triangle => FaceOf(triangle.A, triangle.B, triangle.C))];
        boxFaces = [.. boxes.SelectMany(FacesOf)];
    }

    protected override SKSize Measure(float width) => new(width, ViewHeight);

    protected override void Update(float seconds)
    {
        // The remainder keeps the angle below a full turn, so it does not lose precision over
        // time. Half a second adds 15 degrees.
        angle = (angle + seconds * MathF.Tau / SecondsPerTurn) % MathF.Tau;
        Redraw();
    }

    protected override void Draw(SKCanvas canvas)
    {
        Paint(canvas, meshFaces, MeshColor, Width * .27f);
        Paint(canvas, boxFaces, BoxColor, Width * .73f);
    }

    void Paint(SKCanvas canvas, List<Face> faces, SKColor color, float x)
    {
        // Turns about the upright axis first and tilts the result afterwards. The other order
        // would make the tilted axis itself swing round.
        var rotation = Matrix4x4.CreateRotationY(angle) * Matrix4x4.CreateRotationX(Tilt);

        // The faces behind are painted first. Those that look away are left out.
        var visible = faces
            .Select(face => (face.Corners, Normal: Vector3.TransformNormal(face.Normal, rotation)))
            .Where(face => face.Normal.Z < 0)
            .Select(face => (Corners: Array.ConvertAll(face.Corners, corner => Vector3.Transform(corner, rotation)), face.Normal))
            .OrderByDescending(face => face.Corners.Average(corner => corner.Z));
        foreach (var (corners, normal) in visible)
        {
            // Z is simply dropped, so there is no perspective. Y is subtracted because it grows
            // upwards in the mesh and downwards on the canvas.
            float[] points = [.. corners.SelectMany(corner => new[] { x + corner.X * UnitSize, Height / 2 - corner.Y * UnitSize })];
            var shade = Colors.Mix(color.Darken(.55f), color.Lighten(.25f), Math.Clamp(Vector3.Dot(normal, Light), 0, 1));
            canvas.Polygon(shade, points);
        }
    }

    // The surface is around the origin, so a normal that points there is turned round.
    static Face FaceOf(params Vector3[] corners)
    {
        var cross = Vector3.Cross(corners[1] - corners[0], corners[2] - corners[0]);
        // A triangle without area has no direction to normalize. With a zero normal it fails the
        // test for Z below 0 in Paint and is not drawn.
        if (cross.LengthSquared() < 1e-12f) return new Face(corners, Vector3.Zero);
        var normal = Vector3.Normalize(cross);
        var middle = corners.Aggregate(Vector3.Add) / corners.Length;
        return new Face(corners, Vector3.Dot(normal, middle) < 0 ? -normal : normal);
    }

    /// <summary>
    /// Sets the normals by axis and side instead of through FaceOf, whose rule fails for a box away
    /// from the origin: the left side of a box around x = 1 rightly points left, towards the
    /// origin, and would be turned round.
    /// </summary>
    static IEnumerable<Face> FacesOf(Box box)
    {
        Vector3[] directions = [Vector3.UnitX, Vector3.UnitY, Vector3.UnitZ];
        for (var axis = 0; axis < directions.Length; axis++)
        {
            var across = directions[(axis + 1) % 3] * box.Size / 2;
            var along = directions[(axis + 2) % 3] * box.Size / 2;
            foreach (var side in new[] { -1, 1 })
            {
                var middle = box.Center + directions[axis] * box.Size / 2 * side;
                yield return new Face(
                    [middle - across - along, middle + across - along, middle + across + along, middle - across + along], directions[axis] * side);
            }
        }
    }
}
