using System.Text.RegularExpressions;

namespace LanternStreet.Tests.Content.Checks;

/// <summary>A file that a check searches, to give a fault its line.</summary>
/// <param name="Code">Its text. In C# files, the lines that are only a comment are left empty.</param>
sealed partial record SourceFile(string RelativePath, string Code)
{
    [GeneratedRegex(@"^ *//.*", RegexOptions.Multiline)]
    private static partial Regex CommentLine { get; }

    /// <summary>Reads the C# files of a folder.</summary>
    public static IEnumerable<SourceFile> ReadAll(string folder) =>
        from file in TableLoader.ListFiles(folder)
        where file.EndsWith(".cs")
        select new SourceFile(file, CommentLine.Replace(File.ReadAllText(Path.Combine(folder, file)), ""));

    /// <summary>Creates a fault in the line that contains an offset of <see cref="Code"/>.</summary>
    public ContentFault Fault(int offset, string message) => new(RelativePath, Code.AsSpan(0, offset).Count('\n') + 1, message);

    /// <summary>Creates a fault in the first line that has a text in quotation marks.</summary>
    public ContentFault FaultAt(string quotedText, string message) =>
        Fault(Math.Max(0, Code.IndexOf($"\"{quotedText}\"", StringComparison.Ordinal)), message);
}
