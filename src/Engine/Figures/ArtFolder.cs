namespace LanternStreet.Engine.Figures;

/// <summary>The files of one folder, found by path whatever the case of letters.</summary>
sealed class ArtFolder
{
    readonly string root;
    readonly Dictionary<string, string> files;

    public ArtFolder(string root)
    {
        this.root = root;
        files = Directory.EnumerateFiles(root, "*", SearchOption.AllDirectories)
            .ToDictionary(file => Path.GetRelativePath(root, file).Replace('\\', '/'), StringComparer.OrdinalIgnoreCase);
    }

    /// <summary>The text of a file.</summary>
    public string Read(string path) =>
        files.TryGetValue(path, out var file) ? File.ReadAllText(file) : throw new FileNotFoundException("is not there");

    /// <summary>The names in a folder without their endings, in order. Names that start with _ are never offered.</summary>
    public string[] Names(string folder, string ending) =>
    [
        .. files.Keys
            .Where(path => path.StartsWith(folder + "/", StringComparison.OrdinalIgnoreCase) && path.EndsWith(ending))
            .Select(path => path[(folder.Length + 1)..^ending.Length])
            .Where(name => !name.StartsWith('_'))
            .Order(StringComparer.OrdinalIgnoreCase),
    ];

    /// <summary>Where a file is, or would be: for messages.</summary>
    public string PathOf(string path) => Path.Combine(Path.GetFileName(root.TrimEnd('/', '\\')), path).Replace('\\', '/');
}
