namespace LanternStreet.Tests.Content.Checks;

/// <summary>Runs the checks of the folder content/. Each method returns its faults sorted by file and line.</summary>
public static class ContentChecks
{
    static readonly IContentCheck[] ErrorChecks =
    [
        new ParseErrorCheck(),
        new UnknownFileCheck(),
        new DuplicateIdCheck(),
        new TextFileCheck(),
        new TranslationCheck(),
        new TaiwanWordCheck(),
        new BritishSpellingCheck(),
        new ColumnRuleCheck(isForAllContent: false),
        new QuestionCheck(),
    ];

    static readonly IContentCheck[] GapChecks =
    [
        new MissingTableCheck(),
        new ColumnRuleCheck(isForAllContent: true),
        new RequiredRowCheck(),
        new IdConstantCheck(),
        new RelatedRowCheck(),
        new BuildingCheck(),
        new ServiceCheck(),
        new AnswerTimeCheck(),
        new GoodsCheck(),
        new NumberedPictureCheck(),
        new UnusedCourseCheck(),
    ];

    static readonly IContentCheck[] LevelChecks =
        [new LevelCheck(), new PolygonLevelCheck(), new PipeLevelCheck(), new PlayTimeCheck(), new StarCountCheck()];

    /// <summary>Finds every fault, also in what the code of the game names.</summary>
    /// <param name="folder">The folder content/.</param>
    /// <param name="sourceFolder">The folder src/ with the code that names the content.</param>
    public static IReadOnlyList<ContentFault> FindAll(string folder, string sourceFolder)
    {
        var declarations = new TextDeclarations(
            [.. typeof(GameData).Assembly.GetTypes(), .. typeof(GameStage).Assembly.GetTypes()], sourceFolder);
        return Run(
            folder,
            [
                .. ErrorChecks,
                .. GapChecks,
                .. LevelChecks,
                .. ArtChecks(sourceFolder),
                new MissingTextCheck(declarations),
                new UnusedTextCheck(declarations),
                new UnreadConstantCheck(declarations),
                new UndeclaredColumnCheck(declarations),
            ]);
    }

    /// <summary>Finds what is wrong in the files and rows that exist. It also works on a few rows of a few tables.</summary>
    public static IReadOnlyList<ContentFault> FindErrors(string folder) => Run(folder, ErrorChecks);

    /// <summary>Finds the tables, rows and columns that the complete game needs and that are missing.</summary>
    public static IReadOnlyList<ContentFault> FindGaps(string folder) => Run(folder, GapChecks);

    /// <summary>Finds the members of <c>Txt</c> classes that are invalid or that name a missing text.</summary>
    public static IReadOnlyList<ContentFault> FindMissingTexts(string folder, TextDeclarations declarations) =>
        Run(folder, new MissingTextCheck(declarations));

    /// <summary>Finds the texts that nothing names. No other check would notice if one of them were deleted.</summary>
    public static IReadOnlyList<ContentFault> FindUnusedTexts(string folder, TextDeclarations declarations) =>
        Run(folder, new UnusedTextCheck(declarations));

    /// <summary>Finds the constants that name a text or a row and that no code reads.</summary>
    public static IReadOnlyList<ContentFault> FindUnreadConstants(string folder, TextDeclarations declarations) =>
        Run(folder, new UnreadConstantCheck(declarations));

    /// <summary>Finds the levels that are missing, and those that the game cannot read, cannot start or never opens.</summary>
    public static IReadOnlyList<ContentFault> FindLevelFaults(string folder) => Run(folder, LevelChecks);

    /// <summary>Finds the pictures, people, films, clips and sounds that are faulty, or that are named and missing.</summary>
    /// <param name="folder">The folder content/.</param>
    /// <param name="sourceFolder">The folder with the C# files that name pictures.</param>
    public static IReadOnlyList<ContentFault> FindArtFaults(string folder, string sourceFolder) => Run(folder, ArtChecks(sourceFolder));

    static IContentCheck[] ArtChecks(string sourceFolder) =>
    [
        new ArtFileCheck(),
        new ArtSlotCheck(),
        new PictureLiteralCheck(sourceFolder),
        new PeopleCheck(),
        new FilmCheck(),
        new ClipCheck(),
        new SoundCheck(),
    ];

    static IReadOnlyList<ContentFault> Run(string folder, params IContentCheck[] checks)
    {
        var content = new CheckedContent(folder);
        return [.. checks.SelectMany(check => check.Run(content)).OrderBy(fault => fault.File).ThenBy(fault => fault.Line)];
    }
}
