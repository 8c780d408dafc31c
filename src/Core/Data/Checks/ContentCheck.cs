namespace LanternStreet.Core.Data.Checks;

/// <summary>Looks through everything that writers and artists change before anybody plays it.</summary>
public static class ContentCheck
{
    static readonly IContentChecker[] OfMistakes =
    [
        new BrokenRows(),
        new RepeatedIds(),
        new MissingLanguages(),
        new MissingRows(),
        new WrongValues(),
        new WrongLengths(),
        new MissingPictures(),
    ];

    static readonly IContentChecker[] OfGaps = [new MissingIds(), new MissingTexts()];

    /// <summary>What is wrong with the rows of the folder content/, each with its place and what to do.</summary>
    public static IReadOnlyList<Fault> Mistakes(string folder) => Run(OfMistakes, folder, code: "");

    /// <summary>What the rules in the folder of the code ask for and nobody has written yet.</summary>
    public static IReadOnlyList<Fault> Gaps(string folder, string code) => Run(OfGaps, folder, code);

    static IReadOnlyList<Fault> Run(IContentChecker[] checkers, string folder, string code)
    {
        var content = new Content(GameData.Load(Path.Combine(folder, "DataAssets")), folder, code);
        var faults = checkers.SelectMany(checker => checker.Check(content));
        return [.. faults.OrderBy(fault => fault.File).ThenBy(fault => fault.Line)];
    }
}

/// <summary>What is checked: the tables, the folder content/ with the pictures, and the code that names texts.</summary>
sealed record Content(GameData Tables, string Folder, string Code)
{
    /// <summary>A table by the name of its file.</summary>
    public ITable Table(string name) =>
        Tables.Tables.FirstOrDefault(table => table.File == name + ".jsonl")
        ?? throw new ArgumentException($"There is no table {name}.");
}

/// <summary>Knows one kind of mistake.</summary>
interface IContentChecker
{
    IEnumerable<Fault> Check(Content content);
}
