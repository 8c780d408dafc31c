namespace LanternStreet.Core.DevTools.Colliders;

/// <summary>Finds the triangles that a ray can hit without testing every triangle of the mesh.</summary>
public sealed class SpatialBinaryTree
{
    readonly SpatialBinaryTreeNode root;

    /// <param name="maxLevels">How often the mesh's box is halved. With 0, every query returns all triangles.</param>
    public SpatialBinaryTree(Mesh mesh, int maxLevels)
    {
        root = new SpatialBinaryTreeNode(level: 0, maxLevels, BoundingBox.Around(mesh.Vertices));
        foreach (var triangle in TrianglesOf(mesh)) root.Add(triangle);
    }

    public static IEnumerable<Tri> TrianglesOf(Mesh mesh) => mesh.Triangles.Chunk(3)
        .Where(corners => corners.Length == 3)
        .Select(corners => new Tri(mesh.Vertices[corners[0]], mesh.Vertices[corners[1]], mesh.Vertices[corners[2]]));

    /// <summary>The triangles in the parts of space that a ray passes through. It may miss some of them.</summary>
    public HashSet<Tri> GetTris(Ray ray)
    {
        var found = new HashSet<Tri>();
        root.GetTris(ray, found);
        return found;
    }
}
