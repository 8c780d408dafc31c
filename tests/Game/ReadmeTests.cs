/*
 * Compares the Markdown files of the repository with its sources and folders. One test takes the
 * names and options that stand in code and looks for them among all words of the sources and
 * paths; the other follows the relative links. Several matches may fail at once, and each is
 * listed with its file.
 */
using System.Text.RegularExpressions;

namespace LanternStreet.Tests;

/// <summary>Checks that the READMEs name nothing that is gone.</summary>
public partial class ReadmeTests
{
    /// <summary>They stand for any name of their kind.</summary>
    static readonly string[] Placeholders = ["Feature", "RefusalOfX", "INSTRUMENT"];

    /// <summary>
    /// The parent of the content folder. Static fields are initialised from top to bottom, so this
    /// one has to stay above Files, and Files above Readmes.
    /// </summary>
    static readonly string Repository = Path.GetFullPath(ContentFolder.PathOf(".."));

    static readonly string[] Files =
    [
        .. Directory.GetFiles(Repository),
        .. new[] { "content", "src", "tests", "tools" }
            .SelectMany(folder => Directory.GetFiles(Path.Combine(Repository, folder), "*", SearchOption.AllDirectories)),
    ];

    static readonly IEnumerable<(string Path, string Text)> Readmes =
        Files.Where(file => file.EndsWith(".md")).Select(file => (Path.GetRelativePath(Repository, file), File.ReadAllText(file)));

    /// <summary>
    /// Matches code between backticks on one line, and also a test or play command with an option
    /// in plain text.
    /// </summary>
    [GeneratedRegex(@"`[^`\n]+`|\./(test|play) --[a-z-]+")]
    private static partial Regex Code { get; }

    // An option, or a name with a capital letter. Other words could be anything.
    [GeneratedRegex(@"(?<=\./(test|play) )--[a-z-]+|\b[a-z]*[A-Z][A-Za-z]+\b")]
    private static partial Regex Name { get; }

    /// <summary>
    /// Includes hyphens, so an option such as --some-option stays one word and can be found as a
    /// whole.
    /// </summary>
    [GeneratedRegex(@"[\w-]+")]
    private static partial Regex Word { get; }

    /// <summary>
    /// Leaves out targets with a colon or a #, which are web addresses and anchors and not plain
    /// paths.
    /// </summary>
    [GeneratedRegex(@"\]\(([^)#:]+)\)")]
    private static partial Regex Link { get; }

    [Fact]
    public void Every_type_member_column_and_option_exists()
    {
        // This class is left out, so that names written only here don't count as existing. Files
        // without an extension, such as scripts, are read too.
        var sources = Files.Where(file => file.EndsWith(".cs") && !file.Contains("ReadmeTests") || Path.GetExtension(file) is "" or ".props");
        // The paths are added to the texts, so the name of a file or folder counts as a word as
        // well.
        var words = sources.Select(File.ReadAllText).Concat(Files).SelectMany(text => Word.Matches(text)).Select(word => word.Value).ToHashSet();

        Assert.Empty(
            from readme in Readmes
            from code in Code.Matches(readme.Text)
            from name in Name.Matches(code.Value)
            where !words.Contains(name.Value) && !Placeholders.Contains(name.Value)
            select $"{readme.Path} names {name} in {code}");
    }

    /// <summary>
    /// A link is resolved from the folder of the README that contains it, not from the root.
    /// </summary>
    [Fact]
    public void Every_link_leads_to_a_file_or_folder() => Assert.Empty(
        from readme in Readmes
        from link in Link.Matches(readme.Text).Select(match => match.Groups[1].Value)
        where !Path.Exists(Path.Combine(Repository, Path.GetDirectoryName(readme.Path)!, link))
        select $"{readme.Path} leads to {link}");
}
