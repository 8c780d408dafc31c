using System.Text.RegularExpressions;

namespace LanternStreet.Tests;

/// <summary>
/// Checks which folders of the game use which. An unused import fails the build, so whoever imports the namespace of another
/// folder uses it. So does a file that declares its types there.
/// </summary>
public partial class FolderDependencyTests
{
    const int MaxFilesToName = 5;

    static readonly string GameFolder = ContentFolder.PathOf("../src/Game");

    [Fact]
    public void No_folders_of_the_game_use_each_other_in_a_cycle()
    {
        var problems = FindCycles(ReadUses(GameFolder));
        Assert.True(problems.Count == 0, string.Join('\n', problems));
    }

    [Fact]
    public void Shell_uses_no_feature() =>
        Assert.Empty(from use in ReadUses(GameFolder) where use.From == "Shell" select $"{use.File} uses {use.To}");

    [Fact]
    public void A_cycle_is_reported_with_its_files()
    {
        var folder = Directory.CreateTempSubdirectory("street").FullName;
        Write("GlobalUsings.cs", "global using LanternStreet.Game.Shell;");
        Write("Shell/Wallet.cs", "using LanternStreet.Game.Bank.Loans;");
        Write("Bank/Loans/Loan.cs", "using LanternStreet.Game.Bank;");
        Write("Street/Town.cs", "using LanternStreet.Game.Bank;");

        var problems = FindCycles(ReadUses(folder));

        Directory.Delete(folder, recursive: true);
        Assert.Equal(["Bank uses Shell (1): GlobalUsings.cs", "Shell uses Bank (1): Shell/Wallet.cs"], problems);

        void Write(string file, string text) => ContentFixture.Write(folder, file, text);
    }

    /// <summary>Lists each use of a folder that can itself reach the user. Those with few files come first: they are easiest to end.</summary>
    static List<string> FindCycles(IReadOnlyCollection<FolderUse> uses) =>
    [
        .. uses.GroupBy(use => (use.From, use.To))
            .Where(edge => FoldersReachedFrom(edge.Key.To, uses).Contains(edge.Key.From))
            .OrderBy(edge => edge.Count())
            .ThenBy(edge => edge.Key)
            .Select(edge => $"{edge.Key.From} uses {edge.Key.To} ({edge.Count()}): {FirstFilesOf(edge)}"),
    ];

    static string FirstFilesOf(IEnumerable<FolderUse> uses) => string.Join(", ", uses.Select(use => use.File).Take(MaxFilesToName));

    static HashSet<string> FoldersReachedFrom(string folder, IReadOnlyCollection<FolderUse> uses)
    {
        var reached = new HashSet<string>();
        var waiting = new Queue<string>([folder]);
        while (waiting.TryDequeue(out var current))
            foreach (var use in uses)
                if (use.From == current && reached.Add(use.To)) waiting.Enqueue(use.To);
        return reached;
    }

    /// <summary>The uses between the folders directly below this one. What a file beside them imports, it imports for all of them.</summary>
    static List<FolderUse> ReadUses(string root)
    {
        string[] folders = [.. Directory.GetDirectories(root).Select(path => Path.GetFileName(path))];
        return
        [
            .. from path in Directory.GetFiles(root, "*.cs", SearchOption.AllDirectories)
            let file = Path.GetRelativePath(root, path).Replace('\\', '/')
            from import in Import().Matches(File.ReadAllText(path)).Select(match => match.Groups["folder"].Value).Distinct()
            from user in file.Contains('/') ? [file.Split('/')[0]] : folders
            where user != import
            select new FolderUse(user, import, file),
        ];
    }

    [GeneratedRegex(@"^(namespace|(global )?using( static| \w+ =)?) LanternStreet\.Game\.(?<folder>\w+)", RegexOptions.Multiline)]
    private static partial Regex Import();

    sealed record FolderUse(string From, string To, string File);
}
