namespace LanternStreet.Engine.Storage;

/// <summary>A line-based content file, such as a piece of music or a level. Errors in it name the file and the line.</summary>
public sealed class LineFile
{
    readonly string name;

    /// <param name="name">The file name that error messages show.</param>
    public LineFile(string name, IEnumerable<string> lines)
    {
        this.name = name;
        var numbered = lines.Select((text, index) => new FileLine(name, index + 1, text));
        Lines = [.. numbered.Where(line => line.Words is not ([] or ["#", ..]))];
    }

    /// <summary>All lines except empty ones and comments, whose first word is "#".</summary>
    public IReadOnlyList<FileLine> Lines { get; }

    public static LineFile Load(string path) => new(Path.GetFileName(path), File.ReadLines(path));

    /// <summary>Creates an error at the last line, for something that the whole file lacks.</summary>
    public FormatException ErrorAtEnd(string message) => (Lines is [.., var last] ? last : new(name, 1, "")).Error(message);
}
