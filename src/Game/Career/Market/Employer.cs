using LanternStreet.Game.MiniGames;
using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Career.Market;

/// <summary>The look and the texts of a company that hires. There is one for each career line.</summary>
/// <param name="Line">The career line, a <see cref="JobLine"/>.</param>
/// <param name="Art">The name of its pictures: the room in "place", the product in "work" and the cards in "workcard".</param>
/// <param name="Icon">The icon on its sign.</param>
/// <param name="Color">The colour of its stall, panels and certificates.</param>
/// <param name="MainGame">The shift game that is most like its work, and is offered first.</param>
sealed record Employer(int Line, string Art, string Icon, SKColor Color, ShiftGame MainGame)
{
    /// <summary>The stories of each shift game. Each is an opening and its closing.</summary>
    const int StoriesPerShiftGame = 18;

    static readonly Employer[] Employers =
    [
        new(JobLine.Bank, "bank", "coin", Colors.Rgb(0x2f8f83), ShiftGame.Stars),
        new(JobLine.Bar, "bar", "soda", Colors.Rgb(0xb04a9a), ShiftGame.Pipes),
        new(JobLine.Cinema, "cinema", "film", Colors.Rgb(0xd8404f), ShiftGame.Ball),
        new(JobLine.GameStudio, "kite", "kite", Colors.Rgb(0x3f8fd0), ShiftGame.Stars),
        new(JobLine.Logistics, "parcel", "box", Colors.Rgb(0x6a9a3c), ShiftGame.Ball),
        new(JobLine.Newspaper, "news", "news", Colors.Rgb(0xdd9420), ShiftGame.Pipes),
        new(JobLine.Design, "ruler", "pen", Colors.Rgb(0x5a4f9a), ShiftGame.Pipes),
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

    /// <summary>The texts with which the boss greets the player before a shift. With 42 of them, none returns within eight weeks of work.</summary>
    public IEnumerable<int> ShiftGreetings => [Txt.ShiftGreetings[Index], .. PartOf(Txt.MoreShiftGreetings)];

    /// <summary>The texts that the boss says during a shift without a game. With 24 of them, none returns within a month.</summary>
    public IEnumerable<int> ShiftRemarks => [Txt.ShiftRemarks[Index], .. PartOf(Txt.MoreShiftRemarks)];

    /// <summary>The texts with which the boss mentions a shift that the player has missed.</summary>
    public IEnumerable<int> MissedShiftRemarks => PartOf(Txt.MissedShiftRemarks);

    /// <summary>The shift games, with the one that is most like the work first.</summary>
    public IEnumerable<ShiftGame> ShiftGames => ShiftGame.All.OrderByDescending(game => game == MainGame);

    /// <summary>What a shift game stands for here. From shift to shift, another story is told about it.</summary>
    /// <param name="game">The shift game.</param>
    /// <param name="workdays">The number of shifts that the player has finished.</param>
    public ShiftTask TaskOf(ShiftGame game, int workdays)
    {
        var texts = PartOf(Txt.ShiftTasks).Chunk(1 + 2 * StoriesPerShiftGame).ElementAt(ShiftGame.All.ToList().IndexOf(game));
        // Each round begins one story later. Otherwise, a player who takes the three games in turn would only hear a third of each game's.
        var story = (workdays + workdays / StoriesPerShiftGame) % StoriesPerShiftGame;
        var names = PartOf(Txt.ShiftPieces).ToArray();
        return new ShiftTask(texts[0], texts[1 + 2 * story], texts[2 + 2 * story], names[0], names[1], Art, Icon, Color);
    }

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
        public static readonly TextRange MoreShiftGreetings = new(732500, 287);
        public static readonly TextRange MoreShiftRemarks = new(732800, 161);
        public static readonly TextRange MissedShiftRemarks = new(734100, 21);

        /// <summary>For each shift game, in the order of <see cref="ShiftGame.All"/>: its title, and the openings, each with its closing.</summary>
        public static readonly TextRange ShiftTasks = new(733000, 777);

        /// <summary>The names of the star game's pieces and of the ball.</summary>
        public static readonly TextRange ShiftPieces = new(730289, 14);
    }
}
