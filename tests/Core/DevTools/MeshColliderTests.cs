using System.Numerics;
using LanternStreet.Core.DevTools.Colliders;

namespace LanternStreet.Tests.Core.DevTools;

public class MeshColliderTests
{
    const float SphereVolume = 4f / 3 * MathF.PI;

    static readonly Mesh Cube = new(
        [new(0, 0, 0), new(1, 0, 0), new(0, 1, 0), new(1, 1, 0), new(0, 0, 1), new(1, 0, 1), new(0, 1, 1), new(1, 1, 1)],
        [0, 1, 3, 0, 3, 2, 4, 5, 7, 4, 7, 6, 0, 1, 5, 0, 5, 4, 2, 3, 7, 2, 7, 6, 0, 2, 6, 0, 6, 4, 1, 3, 7, 1, 7, 5]);

    [Fact]
    public void The_three_rules_enclose_a_sphere_from_inside_and_outside()
    {
        var sphere = Sphere(rings: 24);
        var inside = VolumeOf(new NewMeshCollider { boxesPerEdge = 30, avoidExceedingMesh = true }.Calculate(sphere));
        var centres = VolumeOf(new NewMeshCollider { boxesPerEdge = 30, avoidGapsInside = true }.Calculate(sphere));
        var surface = VolumeOf(new NewMeshCollider { boxesPerEdge = 30 }.Calculate(sphere));

        Assert.InRange(inside, .75f * SphereVolume, SphereVolume);
        Assert.InRange(centres, .97f * SphereVolume, 1.01f * SphereVolume);
        Assert.InRange(surface, .1f * SphereVolume, .5f * SphereVolume);
    }

    [Theory]
    [InlineData(true, 1)]
    [InlineData(false, 1000)]
    public void A_full_cube_becomes_one_box_by_merging(bool merges, int boxes)
    {
        var result = new NewMeshCollider { boxesPerEdge = 10, avoidGapsInside = true, mergeBoxesToReduceNumber = merges }.Calculate(Cube);

        Assert.Equal(boxes, result.Count);
        Assert.Equal(1, VolumeOf(result), tolerance: .0001);
    }

    [Fact]
    public void Corners_on_the_surface_of_a_cube_are_inside_it()
    {
        var boxes = new NewMeshCollider { boxesPerEdge = 10, avoidExceedingMesh = true }.Calculate(Cube);

        // The rays run along X, so only the last layer in that direction can be lost.
        Assert.InRange(VolumeOf(boxes), .899f, 1.001f);
    }

    [Theory]
    [InlineData(-5, false, 3)]
    [InlineData(2, false, 2)]
    [InlineData(150, false, 100)]
    [InlineData(80, true, 50)]
    public void The_number_of_boxes_stays_in_its_range(int wanted, bool testsCorners, int result) =>
        Assert.Equal(result, new NewMeshCollider { boxesPerEdge = wanted, avoidExceedingMesh = testsCorners }.boxesPerEdge);

    [Fact]
    public void The_tree_finds_every_triangle_that_a_ray_hits()
    {
        var sphere = Sphere(rings: 12);
        var tree = new SpatialBinaryTree(sphere, maxLevels: 9);
        var all = new SpatialBinaryTree(sphere, maxLevels: 0);
        var random = new Random(1);
        for (var i = 0; i < 300; i++)
        {
            var ray = new Ray(RandomVector(), RandomVector());
            Assert.Equal(all.GetTris(ray).Count(triangle => triangle.Intersect(ray)), tree.GetTris(ray).Count(triangle => triangle.Intersect(ray)));
        }

        Vector3 RandomVector() => new Vector3(random.NextSingle(), random.NextSingle(), random.NextSingle()) * 3 - new Vector3(1.5f);
    }

    [Fact]
    public void A_mesh_without_volume_is_refused_with_the_reason()
    {
        var flat = new Mesh([new(0, 0, 0), new(1, 0, 0), new(0, 1, 0)], [0, 1, 2]);
        Assert.Contains("flat", Assert.Throws<ArgumentException>(() => new NewMeshCollider().Calculate(flat)).Message, StringComparison.Ordinal);
        Assert.Contains("no triangles", Assert.Throws<ArgumentException>(() => new NewMeshCollider().Calculate(new Mesh([], []))).Message, StringComparison.Ordinal);
    }

    static float VolumeOf(IEnumerable<Box> boxes) => boxes.Sum(box => box.Size.X * box.Size.Y * box.Size.Z);

    /// <summary>A sphere with the radius 1.</summary>
    static Mesh Sphere(int rings)
    {
        var perRing = 2 * rings;
        var vertices = new List<Vector3>();
        var triangles = new List<int>();
        for (var ring = 0; ring <= rings; ring++)
        {
            for (var step = 0; step < perRing; step++)
            {
                var (height, radius) = MathF.SinCos(MathF.PI * (ring / (float)rings - .5f));
                var (sin, cos) = MathF.SinCos(MathF.Tau * step / perRing);
                vertices.Add(new Vector3(radius * cos, height, radius * sin));
                if (ring == rings) continue;
                var next = (step + 1) % perRing;
                triangles.AddRange([ring * perRing + step, ring * perRing + next, (ring + 1) * perRing + next]);
                triangles.AddRange([ring * perRing + step, (ring + 1) * perRing + next, (ring + 1) * perRing + step]);
            }
        }
        return new Mesh(vertices, triangles);
    }
}
