/*
 * Indexes a folder's SVG files by relative path without extension and hands them out parsed. The
 * constructor fills the index, which then stays unchanged, so threads can read it without a lock.
 * Resolve follows references between files through the same cache that Open fills.
 */
using System.Collections.Concurrent;

namespace LanternStreet.Engine.Drawing;

/// <summary>The SVG files under one folder. Paths ignore case, and a file is parsed on first use.</summary>
sealed class ArtFiles
{
    readonly Dictionary<string, string> filesByPath = new(StringComparer.OrdinalIgnoreCase);
    readonly ConcurrentDictionary<string, SvgFile> parsed = new(StringComparer.OrdinalIgnoreCase);
    readonly SvgSchema schema;

    public ArtFiles(string folder, SvgSchema schema)
    {
        this.schema = schema;
        // Without the folder the index stays empty, so Has is false for every path.
        if (!Directory.Exists(folder)) return;
        foreach (var file in Directory.EnumerateFiles(folder, "*.svg", SearchOption.AllDirectories))
        {
            var relativePath = Path.GetRelativePath(folder, file).Replace('\\', '/');
            // Of two files whose paths differ only in case, the first one listed stays.
            filesByPath.TryAdd(Path.ChangeExtension(relativePath, null), file);
        }
    }

    public bool Has(string path) => filesByPath.ContainsKey(path);

    public IReadOnlyList<string> List(string prefix) =>
        [.. filesByPath.Keys
            .Where(path => path.StartsWith(prefix, StringComparison.OrdinalIgnoreCase))
            .Order(StringComparer.Ordinal)];

    /// <summary>
    /// The path must be in the index, or Read throws a KeyNotFoundException. Two threads may parse
    /// a file at once, but both get the instance stored first. A failure is not stored, so the next
    /// call reads again.
    /// </summary>
    public SvgFile Open(string path) => parsed.GetOrAdd(path, Read);

    /// <summary>
    /// Finds the element that "#id", "url(#id)" or "parts.svg#id" names, relative to the file that contains the reference.
    /// </summary>
    public SvgElement Resolve(string reference, SvgFile from, SvgElement referrer)
    {
        if (reference.StartsWith("url(")) reference = reference[4..].TrimEnd(')');
        // Without exactly one '#', the whole reference counts as a file name, and the root of that
        // file is the result.
        var (name, id) = reference.Split('#') is [var before, var after] ? (before, after) : (reference, "");
        var path = name == "" ? from.Path : ResolveRelativePath(from.Path, name);
        if (!Has(path)) throw referrer.Error($"there is no file {path}.svg.");

        var file = Open(path);
        if (id == "") return file.Root;
        return file.Find(id) ?? throw referrer.Error($"there is no #{id} in {path}.svg.");
    }

    SvgFile Read(string path)
    {
        try
        {
            using var stream = File.OpenRead(filesByPath[path]);
            return SvgFile.Read(path, stream, schema);
        }
        catch (IOException error)
        {
            throw new ArtException($"{path}.svg", 1, $"the file cannot be read. {error.Message}");
        }
    }

    /// <summary>
    /// Seen from "city/bank", "../parts/tree.svg" gives "parts/tree". A ".." beyond the top folder
    /// is ignored.
    /// </summary>
    static string ResolveRelativePath(string path, string name)
    {
        var segments = path.Split('/').SkipLast(1).ToList();
        foreach (var segment in Path.ChangeExtension(name, null).Split('/'))
        {
            if (segment != "..") segments.Add(segment);
            else if (segments.Count > 0) segments.RemoveAt(segments.Count - 1);
        }
        return string.Join('/', segments);
    }
}
