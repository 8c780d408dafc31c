namespace LanternStreet.Engine.Storage;

/// <summary>The folder of pictures, sounds and tables that comes with the game: next to the program, or in the project it was built from.</summary>
public static class ContentFolder
{
    /// <summary>Set it before the first picture is asked for, if it lies elsewhere.</summary>
    public static string Folder { get; set; } = Find();

    public static string PathOf(string name) => Path.Combine(Folder, name);

    static string Find()
    {
        for (var above = new DirectoryInfo(AppContext.BaseDirectory); above != null; above = above.Parent)
            if (Directory.Exists(Path.Combine(above.FullName, "content", "art"))) return Path.Combine(above.FullName, "content");
        return Path.Combine(AppContext.BaseDirectory, "content");
    }
}
