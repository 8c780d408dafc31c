namespace LanternStreet.Tests.Content.Checks;

/// <summary>Runs the checks of the folder content/. Each method returns its faults sorted by file and line.</summary>
public static class ContentChecks
{
    /// <summary>Finds every fault, also in what the code of the game names.</summary>
    public static IReadOnlyList<ContentFault> FindAll(string folder)
    {
        var declarations = new TextDeclarations(
            [.. typeof(GameData).Assembly.GetTypes(), .. typeof(GameStage).Assembly.GetTypes()], Path.Combine(folder, "../src"));
        return
        [
            .. FindErrors(folder),
            .. FindGaps(folder),
            .. Run(
                folder,
                new MissingTextCheck(declarations),
                new UnusedTextCheck(declarations),
                new UndeclaredColumnCheck(declarations)),
        ];
    }

    /// <summary>Finds what is wrong in the files and rows that exist. It also works on a few rows of a few tables.</summary>
    public static IReadOnlyList<ContentFault> FindErrors(string folder) => Run(
        folder,
        new ParseErrorCheck(),
        new UnknownFileCheck(),
        new DuplicateIdCheck(),
        new TextFileCheck(),
        new TranslationCheck(),
        new TaiwanWordCheck(),
        new ColumnRuleCheck(isForAllContent: false),
        new QuestionCheck());

    /// <summary>Finds the tables, rows and columns that the complete game needs and that are missing.</summary>
    public static IReadOnlyList<ContentFault> FindGaps(string folder) => Run(
        folder,
        new MissingTableCheck(),
        new ColumnRuleCheck(isForAllContent: true),
        new RequiredRowCheck(),
        new IdConstantCheck(),
        new RelatedRowCheck(),
        new BuildingCheck(),
        new ServiceCheck(),
        new GoodsCheck(),
        new NumberedPictureCheck(),
        new UnusedCourseCheck(),
        new PeopleFileCheck());

    /// <summary>Finds the members of <c>Txt</c> classes that are invalid or that name a missing text.</summary>
    public static IReadOnlyList<ContentFault> FindMissingTexts(string folder, TextDeclarations declarations) =>
        Run(folder, new MissingTextCheck(declarations));

    /// <summary>Finds the texts that nothing names. No other check would notice if one of them were deleted.</summary>
    public static IReadOnlyList<ContentFault> FindUnusedTexts(string folder, TextDeclarations declarations) =>
        Run(folder, new UnusedTextCheck(declarations));

    static IReadOnlyList<ContentFault> Run(string folder, params IContentCheck[] checks)
    {
        var content = new CheckedContent(folder);
        var faults = checks.SelectMany(check => check.Run(content));
        return [.. faults.OrderBy(fault => fault.File).ThenBy(fault => fault.Line)];
    }
}
