/*
 * Checks, deed by deed, that the rules advance exactly the tasks that the deed's row in Table
 * names. The guided tasks of Table pass through GuidedTasks into the guided rows that TaskBoard
 * makes, and TaskBoard.AdvancedBy then runs a row's deed against those rows and reports what
 * moved. A second test compares Table with the counted tasks of the real tables and with the
 * guided actions, so that none is left without a deed. Do lends the same deeds to a caller that
 * wants a given guided task carried out in a life of its own.
 */
using LanternStreet.Core.MiniGames.Leisure;
using LanternStreet.Tests.Bench.Lives;
using LanternStreet.Tests.Bench.Lives.Actions;
using static LanternStreet.Tests.Tasks.Deeds;
using static LanternStreet.Tests.Tasks.TaskKey;
using DailyId = LanternStreet.Core.Ids.TaskId.Daily;
using GuidedId = LanternStreet.Core.Ids.TaskId.Guided;
using JobId = LanternStreet.Core.Ids.TaskId.Promotion;
using WeekId = LanternStreet.Core.Ids.TaskId.Week;

namespace LanternStreet.Tests.Tasks;

/// <summary>Which deed advances which tasks. Each deed goes through the real rules, and must advance no other task.</summary>
public class TaskDeedTests
{
    /// <summary>
    /// Except for TripToIsland, which is the id of a week task, these numbers are targets of guided
    /// tasks. TaskBoard writes them to actionPara1 of the rows it makes and builds the key of a
    /// finished task from there, so the deed runs against the same number that its row expects.
    /// BoneBroth is also the id of the goods that its deed buys.
    /// </summary>
    const int BoneBroth = 12;
    const int KungFuTraining = 4;
    const int AnyShares = 1;
    const int LargestOffice = 3;
    /// <summary>
    /// ReviewedGame and GoodScore are both targets of ReachGameMilestone. The plain game must reach
    /// only the first and the great game both, so the two rows mark the step between them.
    /// </summary>
    const int ReviewedGame = 1;
    const int GoodScore = 3;
    const int TripToIsland = 25;
    const int SecondLevel = 2;

    /// <summary>
    /// One array serves every run of the great game, in one life after another, so its elements
    /// must keep these values.
    /// </summary>
    static readonly double[] GreatQuality = [30_000, 0, 0, 0, 0, 0];

    /// <summary>
    /// The tasks of a row are its whole expected result, so a row without tasks claims that the
    /// deed advances none. Week and promotion tasks count as soon as they have some progress, which
    /// is why reading names both ReadThreeHours and ReadSixHours, while daily and guided tasks
    /// count only when done. Lives start with 20,000, so earning 30,000 reaches the goal of 50,000
    /// but not that of 1,000,000. While it is built, this table may use only the constants of
    /// TaskBoard: the tables there are made from GuidedTasks, which would find Table still null.
    /// </summary>
    static readonly Row[] Table =
    [
        // Work and home
        new("a shift", life => WorkActions.Work(life, levels: 0, skill: 0, _ => 0),
            Week(WeekId.FinishShifts), Guided(GuidedId.FinishShift)),
        new("a night's sleep", SleepActions.Sleep, Guided(GuidedId.Sleep)),
        new("looking at homes", life => life.Homes.LookAtHomes(), Guided(GuidedId.LookAtHomes)),
        new("a house ticket", UseHouseTicket, Week(WeekId.UseHouseTicket)),
        new("the largest office", RentLargestOffice, Guided(GuidedId.ReachOfficeLevel, LargestOffice)),

        // Study and writing
        new("reading in the library", life => life.Reading.ReadInLibrary(life.GameData.AllBooks[0]),
            Week(WeekId.ReadThreeHours), Week(WeekId.ReadSixHours), Promotion(JobId.ReadingHours)),
        new("reading at home", life => life.HomeReading.Read(life.GameData.AllBooks[0]),
            Week(WeekId.ReadThreeHours), Week(WeekId.ReadSixHours), Promotion(JobId.ReadingHours), Guided(GuidedId.ReadAtHome)),
        new("the night school pass", life => life.GetCerById(CertificateId.NightSchoolPass), Week(WeekId.EnterCollege)),
        new("the company licence", life => PassCourse(life, CertificateId.GameCompanyLicence),
            Guided(GuidedId.EarnCertificate, CertificateId.GameCompanyLicence)),
        new("a commission", TakeCommission, Guided(GuidedId.TakeCommission)),
        new("a refused commission", life => life.Manuscripts.TakeCommission(NovelKind.Game)),
        new("writing", life => WritingActions.Write(life, units: 1, TileBot.Attentive),
            Promotion(JobId.WritingSessions), Guided(GuidedId.Write)),
        new("a writer's title", ClaimFirstTitle, Guided(GuidedId.EarnCertificate, CertificateId.FirstWritingTitle)),
        new("writing no word", life => life.Writing.StartSession(units: 1, TileBot.Layouts)!.Settle()),
        new("a manuscript", life => HandIn(life, ManuscriptRules.MinWords),
            Week(WeekId.HandInManuscript), Week(WeekId.HandInTwoManuscripts), Daily(DailyId.HandInManuscript),
            Guided(GuidedId.HandInManuscript)),
        new("too short a manuscript", life => HandIn(life, ManuscriptRules.MinWords - 1)),

        // Going out
        new("a film", life => ServeAt(life, PlaceId.Cinema),
            Week(WeekId.SeeFilms), Daily(DailyId.SeeFilm), Promotion(JobId.Films), Guided(GuidedId.SeeFilm)),
        new("a drink at the café", life => ServeAt(life, PlaceId.Cafe),
            Week(WeekId.DrinkAtCafe), Daily(DailyId.DrinkAtCafe), Guided(GuidedId.DrinkAtCafe)),
        new("bottles at the bar", life => ServeAt(life, PlaceId.Bar),
            Week(WeekId.DrinkAtBar), Daily(DailyId.DrinkAtBar), Promotion(JobId.Bottles), Promotion(JobId.BottlesToday),
            Guided(GuidedId.DrinkAtBar)),
        new("a dance lesson", life => Train(life, ServiceId.DanceLesson),
            Week(WeekId.DanceLessons), Daily(DailyId.DanceLesson), Promotion(JobId.DanceLessons)),
        new("a kung fu lesson", life => Train(life, ServiceId.KungFuLesson),
            Week(WeekId.KungFuLessons), Daily(DailyId.KungFuLesson), Promotion(JobId.KungFuLessons),
            Guided(GuidedId.TrainAtGym, KungFuTraining)),
        new("the kung fu certificate", life => life.Gym.CollectCertificate(CertificateId.KungFu1),
            Guided(GuidedId.EarnCertificate, CertificateId.KungFu1)),
        new("the dance certificate", life => life.Gym.CollectCertificate(CertificateId.Dance),
            Guided(GuidedId.EarnCertificate, CertificateId.Dance)),
        new("burpees", life => Train(life, ServiceId.Burpees), Promotion(JobId.Burpees)),
        new("weights", life => Train(life, ServiceId.Weights)),
        new("browsing in the net café", life => life.Browsing.Turn(ComputerPlace.NetCafe, BrowsingKind.Web),
            Week(WeekId.BrowseAtNetCafe)),
        new("browsing at home", life => life.Browsing.Turn(ComputerPlace.Home, BrowsingKind.Web)),
        new("4 chimneys", life => PastimeActions.PlayBirdGame(life, 4), Guided(GuidedId.PlayBirdGame)),
        new("5 chimneys", life => life.BirdGame.Settle(5), Promotion(JobId.BirdRunOfFiveToday)),
        new("8 chimneys", life => life.BirdGame.Settle(8), Promotion(JobId.BirdRunOfFiveToday), Promotion(JobId.BirdRunsOfEight)),
        new("18 chimneys", life => life.BirdGame.Settle(18),
            Promotion(JobId.BirdRunOfFiveToday), Promotion(JobId.BirdRunsOfEight), Week(WeekId.BirdGameScore)),
        new("a sudoku", life => PastimeActions.PlayPuzzle(life, LeisurePuzzle.Sudoku), Week(WeekId.SolveSudoku)),
        new("a level of boxes", life => PastimeActions.PlayPuzzle(life, LeisurePuzzle.BoxPushing, GuidedId.PushBoxes),
            Week(WeekId.PushBoxes), Guided(GuidedId.PushBoxes)),
        new("a lantern of glass", life => PastimeActions.PlayPuzzle(life, LeisurePuzzle.Polygons), Week(WeekId.FitPolygons)),
        new("a figure in one line", life => PastimeActions.PlayPuzzle(life, LeisurePuzzle.OneLine), Week(WeekId.DrawOneLine)),
        new("a dyed cloth", life => PastimeActions.PlayPuzzle(life, LeisurePuzzle.ColourPattern), Week(WeekId.DyeCloth)),
        new("17 colours hit", life => PastimeActions.PlayColourReflex(life, hits: 17),
            Daily(DailyId.PlayColourReflex), Guided(GuidedId.PlayColourReflex)),
        new("18 colours hit", life => PastimeActions.PlayColourReflex(life, hits: 18),
            Daily(DailyId.PlayColourReflex), Guided(GuidedId.PlayColourReflex), Promotion(JobId.ColourRunsOfEighteen)),
        new("68 colours hit", life => PastimeActions.PlayColourReflex(life, hits: 68),
            Daily(DailyId.PlayColourReflex), Guided(GuidedId.PlayColourReflex),
            Promotion(JobId.ColourRunsOfEighteen), Promotion(JobId.ColourRunOfSixtyEight)),
        new("a level of match-3", life => life.Match3.Win(score: 0), Week(WeekId.PlayMatch3), Guided(GuidedId.WinMatch3)),
        new("a lost level of match-3", life => life.Match3.Lose(), Week(WeekId.PlayMatch3)),
        new("a lost bout", life => Box(life, isStrong: false), Daily(DailyId.Box), Guided(GuidedId.Box)),
        new("a won bout", life => Box(life, isStrong: true),
            Daily(DailyId.Box), Guided(GuidedId.Box), Week(WeekId.WinBout), Promotion(JobId.BoutsWon)),
        new("a trip to the island", life => Travel(life, TravelId.MistIsland), Week(TripToIsland), Week(WeekId.Greet)),
        new("a trip to the springs", life => Travel(life, TravelId.SnowSprings),
            Week(WeekId.TravelToSprings), Week(WeekId.Greet)),

        // Shopping
        new("a book", life => life.Bookshelf.Buy(life.Bookshelf.BooksForSale.First()), Guided(GuidedId.BuyBook)),
        new("bone broth", life => Buy(life, BoneBroth), Guided(GuidedId.BuyGood, BoneBroth)),
        new("buying a present", life => Buy(life, GoodsId.Jasmine), Guided(GuidedId.BuyKindOfGoods, GoodsKind.Present)),
        new("a phone", life => Buy(life, GoodsId.BrickPhone), Week(WeekId.BuyDevice)),
        new("a lottery ticket", life => life.Lottery.BuyTicket(), Week(WeekId.BuyLotteryTicket), Daily(DailyId.BuyLotteryTicket)),
        new("stall goods", life => StallActions.Restock(life, maxPieces: 1),
            Week(WeekId.BuyStallGoods), Week(WeekId.BuyManyStallGoods), Guided(GuidedId.BuyStallGoods)),
        new("a round at the stall", SellAtStall,
            Week(WeekId.OpenStall), Promotion(JobId.StallOpenings), Guided(GuidedId.OpenStall)),

        // Money
        new("the newspaper", life => life.Newspaper.Read(), Guided(GuidedId.ReadNewspaper)),
        new("an offer", BuyOffer,
            Week(WeekId.InvestFromNewspaper), Week(WeekId.BuyInvestment), Guided(GuidedId.BuyInvestment)),
        new("a selling tip", life => life.Newspaper.VisitBuyer(), Week(WeekId.SellInvestment), Guided(GuidedId.FollowSellingTip)),
        new("shares", BuyShares, Week(WeekId.BuyShares), Guided(GuidedId.BuyShares, AnyShares)),
        new("a loan", life => TakeLoan(life), Guided(GuidedId.TakeLoan)),
        new("a loan and an instalment", life => Assert.True(TakeLoan(life) && life.Bank.PayLoan()),
            Guided(GuidedId.TakeLoan), Guided(GuidedId.PayLoan)),
        new("earning 30,000", life => life.ChangePlayerPro(30_000), Guided(GuidedId.ReachWealth, 50_000)),
        new("borrowing 30,000", life => life.changeMoneyByBorrow(30_000), Guided(GuidedId.ReachWealth, 50_000)),
        new("a million from a company", life => life.ChangePlayerProBank(1_000_000),
            Guided(GuidedId.ReachWealth, 50_000), Guided(GuidedId.ReachWealth, 1_000_000)),

        // The company
        new("a game company", FoundGameCompany, Week(WeekId.RegisterCompany),
            Guided(GuidedId.EarnCertificate, CertificateId.GameCompanyLicence)),
        new("a game", life => ReviewGame(life, new()), Guided(GuidedId.ReachGameMilestone, ReviewedGame)),
        new("a great game", life => ReviewGame(life, new() { quality = GreatQuality, degree = 1, step_job = [6, 6, 6], step_unlock = [1, 1, 1] }),
            Guided(GuidedId.ReachGameMilestone, ReviewedGame), Guided(GuidedId.ReachGameMilestone, GoodScore)),
        new("the second engine level", FinishEngine, Guided(GuidedId.ReachEngineLevel, SecondLevel)),
        new("four trained people", TrainStaff, Guided(GuidedId.TrainStaff)),
        new("an advert", PlaceAdvert, Guided(GuidedId.PlaceAdvert)),
        new("the listing", ListCompany, Guided(GuidedId.ListCompany)),

        // People
        .. new[] { ContactId.Projectionist, ContactId.Barkeeper, ContactId.Librarian, ContactId.Coach }.Select(id =>
            new Row($"greeting {id}", life => life.NpcActions.Hello(life.GetNpcById(id)!),
                Week(WeekId.Greet), Guided(GuidedId.Greet, id))),
        new("greeting again", life => life.NpcActions.Hello(Friend(life, ContactId.Coach, ActionName.Hello)),
            Week(WeekId.Greet), Guided(GuidedId.Greet, ContactId.Coach)),
        new("being introduced", life => life.changNpcSayHello(ContactId.Coach),
            Week(WeekId.Greet), Guided(GuidedId.Greet, ContactId.Coach)),
        .. TestGame.Tables.AllTaskDailies.Select(task => task.npcId).Except([0, ContactId.CafeOwner]).Select(id => ChatRow(id)),
        ChatRow(ContactId.CafeOwner, Week(WeekId.ChatWithCafeOwner), Guided(GuidedId.Chat, ContactId.CafeOwner)),
        new("giving a present", life => GivePresent(life, ContactId.Barkeeper),
            Week(WeekId.GivePresents), Guided(GuidedId.GivePresent, ContactId.Barkeeper)),
        new("a game with a friend", life => PlayWith(life, ContactId.Barkeeper),
            Week(WeekId.PlayWithFriend), Guided(GuidedId.PlayWithFriend, ContactId.Barkeeper)),
        new("a midnight snack", TreatToMidnightSnack, Week(WeekId.TreatToMidnightSnack), Guided(GuidedId.TreatToMidnightSnack)),
        new("a date", life => Date(life, ContactId.Banker), Guided(GuidedId.Date, ContactId.Banker)),
        new("a call to the mother", CallMother, Guided(GuidedId.Call, TaskBoard.AnyMother)),
        new("a wedding", Marry, Guided(GuidedId.Marry)),
        new("a flirt", Flirt, Guided(GuidedId.Flirt)),
        .. TestGame.Tables.AllWeekTasks.Where(task => task.hearts > 0).Select(task => (task.npcId, task.hearts))
            .Append((npcId: ContactId.Doctor, hearts: TaskBoard.GuidedHearts))
            .SelectMany(goal => new[] { goal, goal with { hearts = goal.hearts - 1 } }).Distinct()
            .Select(goal => HeartRow(goal.npcId, goal.hearts)),

        // Stories
        .. TestGame.Tables.AllEventControls.Where(row => row.triggerType == StoryTrigger.WeekTask).DistinctBy(row => row.eventHeadID)
            .Select(row => new Row($"the story of task {row.para2}", life => StartStoryOf(life, row.para2), Week(row.para2))),
        .. TestGame.Tables.AllMainEvents.Where(step => step.taskID != 0).Select(step =>
            new Row($"the visit {step.id}", life => life.Events.Start(new EventStart(EventKind.Main, step.id)), Week(step.taskID))),
    ];

    /// <summary>The guided tasks that the deeds are tested with. The real chain is the writers' to change.</summary>
    internal static IEnumerable<TaskKey> GuidedTasks =>
        Table.SelectMany(row => row.Tasks).Where(task => task.Kind == Guided(0).Kind).Distinct();

    /// <summary>Does what a guided task asks for. A task with a target that no row names needs no row of its own.</summary>
    internal static void Do(TaskFollow guidedTask, DataManager life)
    {
        // The key has the same two parts as the keys in Table, and records compare by value, so
        // Contains finds the task. A row without a target has 0 here, which equals a key made with
        // Guided(action) alone.
        var key = Guided(guidedTask.action, guidedTask.actionPara1);
        // The first matching row wins, so the order of Table decides: a greeting to the coach is
        // taken from the "greeting" rows, not from "greeting again". The deed may advance the
        // other tasks of its row as well. DeedFor is asked only when no row names this action with
        // this target.
        var deed = Table.FirstOrDefault(row => row.Tasks.Contains(key))?.Deed ?? DeedFor(guidedTask);
        // Stops with the id and name of the task, where calling a null deed would only give a bare
        // exception.
        if (deed == null) Assert.Fail($"Add a deed for the guided task {guidedTask.id}, {guidedTask.name_eng}, to {nameof(TaskDeedTests)}.");
        // Nothing here prepares the life or checks that the task got done. Both are up to the
        // caller.
        deed(life);
    }

    /// <summary>
    /// Only the name is handed to the test, because xUnit can serialize a string but not a
    /// delegate. That lets each row show up and run as a test case of its own.
    /// </summary>
    public static TheoryData<string> DeedNames => [.. Table.Select(row => row.Name)];

    /// <summary>
    /// Compares in both directions: a task that is missing fails the test, and so does one that the
    /// row doesn't name. For "weights" both sides must be the empty text.
    /// </summary>
    [Theory]
    [MemberData(nameof(DeedNames))]
    public void A_deed_advances_its_tasks_and_no_others(string deed)
    {
        // Single throws when two rows share a name, so names must be unique, including those that
        // are put together from ids and hearts.
        var row = Table.Single(row => row.Name == deed);

        // AdvancedBy runs the deed in a new life for each guided task and joins the results, so a
        // deed must work many times over and take what it needs from the life it is given. Daily
        // tasks take turns by the index of the guided task: with 3 of them, index 4 opens the one
        // at position 1. All of them get a turn only while Table names at least as many guided
        // tasks as there are daily ones.
        Assert.Equal(Describe(row.Tasks), Describe(TaskBoard.AdvancedBy(row.Deed)));
    }

    /// <summary>A new row of the tables needs a deed only if it asks for something that no other row asks for.</summary>
    [Fact]
    public void Every_kind_of_task_has_a_deed()
    {
        // Takes the ids by reflection, so a new constant in GuidedId is checked without a change
        // here. Each public field there has to be an int constant, or reading or casting it
        // throws.
        var actions = typeof(GuidedId).GetFields().Select(field => (int)field.GetRawConstantValue()!);

        // Comparing text instead of using Assert.Empty makes a failure list the tasks that lack a
        // row, such as "week 7".
        Assert.Equal("", Describe(TaskBoard.CountedTasks.Except(Table.SelectMany(row => row.Tasks))));
        // Only the action counts here, not the target: the row for bone broth covers BuyGood for
        // all goods. Do leaves the other targets to DeedFor.
        Assert.Empty(actions.Except(GuidedTasks.Select(task => task.Id)));
    }

    /// <summary>
    /// Sorting makes the order of tasks in a row irrelevant. Duplicates stay, so a row that names a
    /// task twice fails, because AdvancedBy returns each task once.
    /// </summary>
    static string Describe(IEnumerable<TaskKey> tasks) => string.Join(", ", tasks.Select(task => $"{task}").Order());

    /// <summary>
    /// A chat counts for the general week and promotion tasks whoever the contact is, and ownTasks
    /// adds what only this contact has. The café owner is taken out of the generated rows for that
    /// reason: a second row with the same name would break the lookup by name.
    /// </summary>
    static Row ChatRow(int contactId, params TaskKey[] ownTasks)
    {
        // Read from the tables, so a new daily task for a contact is expected without a change
        // here, and a contact who is new to the daily tasks gets a row too.
        var dailyTasks = TestGame.Tables.AllTaskDailies.Where(task => task.npcId == contactId).Select(task => Daily(task.id));
        return new Row($"a chat with {contactId}", life => Chat(life, contactId),
            [Week(WeekId.Chat), Promotion(JobId.Chats), .. dailyTasks, .. ownTasks]);
    }

    /// <summary>A number of hearts advances every task that asks for no more of them.</summary>
    static Row HeartRow(int contactId, int hearts)
    {
        // With tasks for 1 and 3 hearts, a row with 2 hearts expects only the first. Table asks
        // for each goal and for one heart less, so the rows show both that the goal is enough and
        // that less is not. Tasks with no hearts are other kinds of tasks and must not match.
        var weekTasks = TestGame.Tables.AllWeekTasks
            .Where(task => task.npcId == contactId && task.hearts > 0 && task.hearts <= hearts)
            .Select(task => Week(task.id));
        // The doctor is the one contact with a guided task for hearts in Table. TaskBoard writes
        // GuidedHearts into the guided rows it makes, so using the same constant here keeps both
        // in step: 2 hearts finish the task and 1 does not.
        TaskKey[] guidedTasks = contactId == ContactId.Doctor && hearts >= TaskBoard.GuidedHearts
            ? [Guided(GuidedId.ReachHearts, ContactId.Doctor)]
            : [];
        // Both numbers are in the name to keep it unique. Two tasks can ask for the same hearts of
        // the same contact, which is why Table removes equal goals before it calls this method.
        return new Row($"{hearts} hearts with {contactId}", life => WinHearts(life, contactId, hearts), [.. weekTasks, .. guidedTasks]);
    }

    /// <summary>
    /// Tasks may be left out, which means that the deed must advance nothing. Deed reports no
    /// result: it changes the life, and TaskBoard reads the progress from the task states
    /// afterwards.
    /// </summary>
    sealed record Row(string Name, Action<DataManager> Deed, params TaskKey[] Tasks);
}
