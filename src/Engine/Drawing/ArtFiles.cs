using System.Collections.Concurrent;

namespace LanternStreet.Engine.Drawing;

/// <summary>The picture files under one folder, found by name without regard to case and taken apart on first use.</summary>
sealed class ArtFiles
{
    readonly Dictionary<string, string> found = new(StringComparer.OrdinalIgnoreCase);
    readonly ConcurrentDictionary<string, SvgFile> open = new(StringComparer.OrdinalIgnoreCase);

    public ArtFiles(string folder)
    {
        if (!Directory.Exists(folder)) return;
        foreach (var file in Directory.EnumerateFiles(folder, "*.svg", SearchOption.AllDirectories))
            found.TryAdd(Path.ChangeExtension(Path.GetRelativePath(folder, file), null).Replace('\\', '/'), file);
    }

    public bool Has(string path) => found.ContainsKey(path);

    public IReadOnlyList<string> List(string prefix) =>
        [.. found.Keys.Where(path => path.StartsWith(prefix, StringComparison.OrdinalIgnoreCase)).Order(StringComparer.Ordinal)];

    public SvgFile Open(string path) => open.GetOrAdd(path, Read);

    /// <summary>The element that "#id", "url(#id)" or "parts.svg#id" names, seen from the file that wrote it.</summary>
    public SvgElement Follow(string reference, SvgFile from, SvgElement asker)
    {
        if (reference.StartsWith("url(")) reference = reference[4..].TrimEnd(')');
        var (name, id) = reference.Split('#') is [var before, var after] ? (before, after) : (reference, "");
        var path = name == "" ? from.Path : Beside(from.Path, name);
        if (!Has(path)) throw asker.Trouble($"there is no file {path}.svg.");

        var file = Open(path);
        if (id == "") return file.Root;
        return file.Find(id) ?? throw asker.Trouble($"there is no #{id} in {path}.svg.");
    }

    SvgFile Read(string path)
    {
        try
        {
            using var stream = File.OpenRead(found[path]);
            return SvgFile.Read(path, stream);
        }
        catch (IOException unreadable)
        {
            throw new ArtException(path, 1, $"the file can't be read. {unreadable.Message}");
        }
    }

    static string Beside(string path, string name)
    {
        var steps = path.Split('/').SkipLast(1).ToList();
        foreach (var step in Path.ChangeExtension(name, null).Split('/'))
        {
            if (step != "..") steps.Add(step);
            else if (steps.Count > 0) steps.RemoveAt(steps.Count - 1);
        }
        return string.Join('/', steps);
    }
}
