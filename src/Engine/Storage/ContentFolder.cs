namespace LanternStreet.Engine.Storage;

/// <summary>Locates the game's content folder: next to the program, or in the project that it was built from.</summary>
public static class ContentFolder
{
    public static string Folder { get; } = Find();

    /// <summary>Whether the files are there. An update or a drive that is removed can take them away while the game runs.</summary>
    public static bool IsPresent => Directory.Exists(PathOf("art"));

    /// <summary>Whether a file of the game was missing or could not be read.</summary>
    public static bool IsCauseOf(Exception error)
    {
        var cause = error.GetBaseException();
        return cause is IOException or UnauthorizedAccessException && cause.Message.Contains(Folder);
    }

    public static string PathOf(string name) => Path.Combine(Folder, name);

    static string Find()
    {
        for (var directory = new DirectoryInfo(AppContext.BaseDirectory); directory != null; directory = directory.Parent)
        {
            var candidate = Path.Combine(directory.FullName, "content");
            if (Directory.Exists(Path.Combine(candidate, "art"))) return candidate;
        }
        return Path.Combine(AppContext.BaseDirectory, "content");
    }
}
