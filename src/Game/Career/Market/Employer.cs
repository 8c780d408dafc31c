namespace LanternStreet.Game.Career.Market;

/// <summary>One of the seven who hire: a line of work, whoever runs it, and what one knows it by.</summary>
/// <param name="Line">The line of work, <c>Job.jobType</c>.</param>
/// <param name="Art">The pictures of its room, in the folder "place", and of what is made there, in "work".</param>
/// <param name="Icon">Its sign.</param>
/// <param name="Color">The colour of its awning and its papers.</param>
sealed record Employer(int Line, string Art, string Icon, SKColor Color)
{
    // Each is the first of a row of texts, to which the number of the line is added.
    const int Work = 68900;
    const int Question = 68910;
    const int FirstAnswer = 68920;
    const int SecondAnswer = 68930;
    const int Yes = 68940;
    const int NotYet = 68950;

    public static IReadOnlyList<Employer> All { get; } =
    [
        new(1, "bank", "coin", Colors.Rgb(0x2f8f83)),
        new(2, "bar", "soda", Colors.Rgb(0xb04a9a)),
        new(4, "cinema", "film", Colors.Rgb(0xd8404f)),
        new(5, "kite", "kite", Colors.Rgb(0x3f8fd0)),
        new(6, "parcel", "box", Colors.Rgb(0x6a9a3c)),
        new(7, "news", "news", Colors.Rgb(0xdd9420)),
        new(8, "ruler", "pen", Colors.Rgb(0x5a4f9a)),
    ];

    public static Employer Of(int line) => All.First(employer => employer.Line == line);

    /// <summary>The contact who runs it.</summary>
    public int Boss => WorkRules.GetNpcIdByJob(Line);

    public string Name(GameStage game) => game.DataManager.getCompanyByJobType(Line);

    public Person Face => Wardrobe.Shared.GetPerson(Boss.ToString());

    /// <summary>What the work is like, in one sentence.</summary>
    public int WorkText => Work + Line;

    /// <summary>The one thing that the boss wants to know.</summary>
    public int QuestionText => Question + Line;

    /// <summary>What one can say to that. Both are right.</summary>
    public int[] AnswerTexts => [FirstAnswer + Line, SecondAnswer + Line];

    /// <summary>What the boss says when the papers have been read.</summary>
    public int VerdictText(bool hired) => (hired ? Yes : NotYet) + Line;

    /// <summary>The rungs of the line, the lowest first.</summary>
    public IEnumerable<Job> Rungs(GameData data) => data.AllJobs.Where(job => job.jobType == Line);
}
