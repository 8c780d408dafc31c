using System.Text.RegularExpressions;

namespace LanternStreet.Tests.Content.Checks;

/// <summary>A C# file, for the checks that search source code.</summary>
/// <param name="Code">Its text, with the lines that are only a comment left empty.</param>
sealed partial record SourceFile(string RelativePath, string Code)
{
    [GeneratedRegex(@"^ *//.*", RegexOptions.Multiline)]
    private static partial Regex CommentLine { get; }

    public static IEnumerable<SourceFile> ReadAll(string folder) =>
        from file in TableLoader.ListFiles(folder)
        where file.EndsWith(".cs")
        select new SourceFile(file, CommentLine.Replace(File.ReadAllText(Path.Combine(folder, file)), ""));

    /// <summary>Creates a fault in the line that contains an offset of <see cref="Code"/>.</summary>
    public ContentFault Fault(int offset, string message) => new(RelativePath, Code.AsSpan(0, offset).Count('\n') + 1, message);
}
