/*
 * Searches source code with regular expressions for texts that look like picture paths, icon names
 * or colour names, and compares them with what art/ holds. Run first collects the picture names,
 * their top folders and the colours that the pictures use, then scans the source files in parallel
 * against these sets. The sets are only read during the scan, so the threads can share them.
 */
using System.IO.Enumeration;
using System.Text.RegularExpressions;

namespace LanternStreet.Tests.Content.Checks;

/// <summary>Reports the pictures, icons and named colours that code names and that do not exist.</summary>
/// <param name="sourceFolder">The folder with the source files to search.</param>
sealed partial class PictureLiteralCheck(string sourceFolder) : IContentCheck
{
    /// <summary>A text such as "city/bank" or $"place/home{id}".</summary>
    [GeneratedRegex("""
        "(?<name>[a-z0-9]+/[^"\s]*[^"\s/])"
        """, RegexOptions.IgnorePatternWhitespace)]
    private static partial Regex PathLiteral { get; }

    /// <summary>The name of an icon, as in <c>Icon = "coin"</c> or <c>new Icon("coin", …)</c>.</summary>
    [GeneratedRegex("""
        (con(:|\ =)\ |new\ \w*(Icon\w*|RoundButton|TileButton)\()"(?<name>[a-z0-9-]+)"
        """, RegexOptions.IgnorePatternWhitespace)]
    private static partial Regex IconLiteral { get; }

    /// <summary>
    /// In "--coat:red;--hat:blue" this finds --coat and --hat: a name must follow a quote, $ or
    /// semicolon and end at a colon.
    /// </summary>
    [GeneratedRegex("""["$;](?<name>--[\w-]+):""")]
    private static partial Regex ColorLiteral { get; }

    [GeneratedRegex(@"var\((?<name>--[\w-]+)")]
    private static partial Regex UsedColor { get; }

    /// <summary>
    /// Turns "place/home{id}" into "place/home*" when Exists replaces the match.
    /// </summary>
    [GeneratedRegex(@"\{[^}]*\}")]
    private static partial Regex Placeholder { get; }

    public IEnumerable<ContentFault> Run(CheckedContent content)
    {
        var artFolder = Path.Combine(content.Folder, "art");
        string[] files = [.. TableLoader.ListFiles(artFolder).Where(file => file.EndsWith(".svg"))];
        var pictures = files.Select(file => file[..^".svg".Length]).ToHashSet();
        // Only a text whose first part is one of these counts as a path, which keeps other texts
        // with a slash out of the faults.
        var folders = files.Select(file => file.Split('/')[0]).ToHashSet();
        var colors = files.AsParallel()
            .SelectMany(file => NamesIn(File.ReadAllText(Path.Combine(artFolder, file)), UsedColor))
            .Select(color => color.Value)
            .ToHashSet();
        // The cast gives the collection expression a type, which SelectMany can't infer from it.
        return SourceFile.ReadAll(sourceFolder).AsParallel().SelectMany(source => (IEnumerable<ContentFault>)
        [
            .. from path in NamesIn(source.Code, PathLiteral)
               where folders.Contains(path.Value.Split('/')[0]) && !Exists(path.Value)
               select source.Fault(path.Index, $"There is no picture art/{path.Value}.svg. Add it or name another."),
            .. from icon in NamesIn(source.Code, IconLiteral)
               where !pictures.Contains($"icon/{icon.Value}")
               select source.Fault(icon.Index, $"There is no icon art/icon/{icon.Value}.svg. Add it or name another."),
            .. from color in NamesIn(source.Code, ColorLiteral)
               where !colors.Contains(color.Value)
               select source.Fault(color.Index, $"No picture uses the colour {color.Value}. Name one that it has."),
        ]);

        // One match is enough: "place/home{id}" passes if any picture fits "place/home*".
        // NumberedPictureCheck looks for the picture of each id.
        bool Exists(string path)
        {
            // As in the game, "story/parcel_3" may fall back to "story/parcel".
            var pattern = Placeholder.Replace(path, "*");
            // "story/parcel_{n}" gives the patterns "story/parcel_*" and "story/parcel".
            string[] patterns = pattern.LastIndexOf('_') is > 0 and var end ? [pattern, pattern[..end]] : [pattern];
            return pictures.Any(picture => patterns.Any(candidate => FileSystemName.MatchesSimpleExpression(candidate, picture)));
        }
    }

    /// <summary>
    /// Returns the group, not the match, so that Index points at the name itself and the fault
    /// lands there.
    /// </summary>
    static IEnumerable<Group> NamesIn(string text, Regex pattern) => pattern.Matches(text).Select(match => match.Groups["name"]);
}
