using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Career.Market;

/// <summary>The look and the texts of a company that hires. There is one for each career line.</summary>
/// <param name="Line">The career line, a <see cref="JobLine"/>.</param>
/// <param name="Art">The name of its pictures: the room in "place", the product in "work" and the cards in "workcard".</param>
/// <param name="Icon">The icon on its sign.</param>
/// <param name="Color">The colour of its stall, panels and certificates.</param>
sealed record Employer(int Line, string Art, string Icon, SKColor Color)
{
    static readonly Employer[] Employers =
    [
        new(JobLine.Bank, "bank", "coin", Colors.Rgb(0x2f8f83)),
        new(JobLine.Bar, "bar", "soda", Colors.Rgb(0xb04a9a)),
        new(JobLine.Cinema, "cinema", "film", Colors.Rgb(0xd8404f)),
        new(JobLine.GameStudio, "kite", "kite", Colors.Rgb(0x3f8fd0)),
        new(JobLine.Logistics, "parcel", "box", Colors.Rgb(0x6a9a3c)),
        new(JobLine.Newspaper, "news", "news", Colors.Rgb(0xdd9420)),
        new(JobLine.Design, "ruler", "pen", Colors.Rgb(0x5a4f9a)),
    ];

    public static IReadOnlyList<Employer> All => Employers;

    /// <summary>The contact id of the boss.</summary>
    public int BossId => WorkRules.GetNpcIdByJob(Line);

    /// <summary>The appearance of the boss.</summary>
    public Person BossAppearance => ContactAppearance.Of(BossId);

    /// <summary>The text that describes the work in one sentence.</summary>
    public int WorkText => Txt.WorkDescriptions[Index];

    /// <summary>The text of the boss's question in the interview.</summary>
    public int QuestionText => Txt.Questions[Index];

    /// <summary>The texts of the two answers to that question. The choice has no effect.</summary>
    public int[] AnswerTexts => [Txt.FirstAnswers[Index], Txt.SecondAnswers[Index]];

    /// <summary>The texts with which the boss greets the player before a shift. With 14 of them, none returns within two weeks.</summary>
    public IEnumerable<int> ShiftGreetings => [Txt.ShiftGreetings[Index], .. PartOf(Txt.MoreShiftGreetings)];

    /// <summary>The texts that the boss says in the middle of a shift.</summary>
    public IEnumerable<int> ShiftRemarks => [Txt.ShiftRemarks[Index], .. PartOf(Txt.MoreShiftRemarks)];

    /// <summary>The texts with which the boss mentions a shift that the player has missed.</summary>
    public IEnumerable<int> MissedShiftRemarks => PartOf(Txt.MissedShiftRemarks);

    int Index => Array.IndexOf(Employers, this);

    public static Employer Of(int line) => Employers.First(employer => employer.Line == line);

    /// <summary>The employer of the player's job. The player must have a job.</summary>
    public static Employer OfPlayer(GameStage game) => Of(game.PlayerData.job!.jobType);

    public string Name(GameStage game) => game.DataManager.getCompanyByJobType(Line);

    /// <summary>The text with which the boss ends the interview.</summary>
    public int VerdictText(bool hired) => hired ? Txt.Acceptances[Index] : Txt.Rejections[Index];

    /// <summary>The jobs of the career line, from the lowest level to the highest.</summary>
    public IEnumerable<Job> Jobs(GameData data) =>
        data.AllJobs.Where(job => job.jobType == Line).OrderBy(job => job.jobLevel);

    /// <summary>This employer's texts in a range that has the same number for each, one employer after the other.</summary>
    IEnumerable<int> PartOf(TextRange texts) => texts.Ids.Chunk(texts.Count / Employers.Length).ElementAt(Index);

    // Each array has one text for each employer, in the order of Employers.
    static class Txt
    {
        public static readonly int[] WorkDescriptions = [68901, 68902, 68904, 68905, 68906, 68907, 68908];
        public static readonly int[] Questions = [68911, 68912, 68914, 68915, 68916, 68917, 68918];
        public static readonly int[] FirstAnswers = [68921, 68922, 68924, 68925, 68926, 68927, 68928];
        public static readonly int[] SecondAnswers = [68931, 68932, 68934, 68935, 68936, 68937, 68938];
        public static readonly int[] Acceptances = [68941, 68942, 68944, 68945, 68946, 68947, 68948];
        public static readonly int[] Rejections = [68951, 68952, 68954, 68955, 68956, 68957, 68958];
        public static readonly int[] ShiftGreetings = [69001, 69002, 69004, 69005, 69006, 69007, 69008];
        public static readonly int[] ShiftRemarks = [69011, 69012, 69014, 69015, 69016, 69017, 69018];
        public static readonly TextRange MoreShiftGreetings = new(734400, 91);
        public static readonly TextRange MoreShiftRemarks = new(731570, 14);
        public static readonly TextRange MissedShiftRemarks = new(734100, 21);
    }
}
