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
        new MissingTexts(),
        new UnfairQuestions(),
    ];

    // These ask whether a table is complete. The others can judge each of its rows.
    static readonly IContentChecker[] OfGaps = [new MissingIds(), new MissingPartners(), new MissingPeople()];

    /// <summary>What is wrong in the folder content/ and with the texts that the code names: where, and what to do.</summary>
    public static IReadOnlyList<ContentFault> Mistakes(string folder, string code) => Run(OfMistakes, new CheckedContent(folder, code));

    /// <summary>What the tables still lack.</summary>
    public static IReadOnlyList<ContentFault> Gaps(string folder) => Run(OfGaps, new CheckedContent(folder, code: ""));

    static IReadOnlyList<ContentFault> Run(IContentChecker[] checkers, CheckedContent content)
    {
        var faults = checkers.SelectMany(checker => checker.Check(content));
        return [.. faults.OrderBy(fault => fault.File).ThenBy(fault => fault.Line)];
    }
}

/// <summary>What is checked: the tables, the folder content/ with the pictures, and the code that names texts.</summary>
sealed class CheckedContent(string folder, string code)
{
    public string Folder => folder;
    public string Code => code;
    public GameData Tables { get; } = GameData.Load(Path.Combine(folder, "DataAssets"));

    /// <summary>A table by the name of its file.</summary>
    public ITable Table(string name) =>
        Tables.Tables.FirstOrDefault(table => table.File == name + ".jsonl")
        ?? throw new ArgumentException($"There is no table {name}.");
}

/// <summary>Knows one kind of mistake.</summary>
interface IContentChecker
{
    IEnumerable<ContentFault> Check(CheckedContent content);
}
