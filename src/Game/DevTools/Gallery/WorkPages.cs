using LanternStreet.Game.Career.Market;
using LanternStreet.Game.Career.Work;
using LanternStreet.Game.Life.Home;
using LanternStreet.Game.MiniGames;
using LanternStreet.Game.MiniGames.Arcade.Ball;
using LanternStreet.Game.MiniGames.Arcade.Stars;
using LanternStreet.Game.MiniGames.Puzzle.Pipes;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Game.DevTools;

/// <summary>Workplaces, shifts, the payslip and promotion.</summary>
sealed class WorkPages : IGalleryPageSet
{
    const int JuniorBankJob = 2;
    const int LabelStickerJob = 27;
    const int TicketTearerJob = 17;
    const int LevelApprenticeJob = 22;
    const int PageEditorJob = 36;
    const int MugWithLidAward = 16;
    const int MapCertificate = 28;
    const int LastHour = 22;

    /// <summary>At least the maximum of every job.</summary>
    const int MaxPerformance = 10_000;

    /// <summary>A number of shifts after which the employers' stories have long texts.</summary>
    const int DaysToLongStory = 8;

    // Rows of the table RandomEvent.
    const int PricedCard = 8030; // its first answer costs coins, its second energy
    const int LongQuestionCard = 8070;
    const int CalmingCard = 9070; // its second answer lowers the pressure
    const int GoodCard = 2080;
    const int BadCard = 5120;

    // Values of gameType.
    const int QuietShift = 0;
    const int PlayedShift = 1;

    /// <summary>One job of each employer.</summary>
    static readonly int[] SampleJobs = [1, 8, 17, 21, 28, 33, 38];

    /// <summary>The awards that shifts count for at the same time on the newspaper's second level.</summary>
    static readonly int[] NewspaperAwards = [27, 7];

    const int WinsBeforeAward = 5;
    const int HoursWorked = 8;

    public IEnumerable<GalleryPage> Pages =>
    [
        .. SampleJobs.Select(job => new GalleryPage($"shift-{job}", game => Shift(game, job, QuietShift))),
        new("payslip", game => Shift(game, LevelApprenticeJob, PlayedShift)),
        // The performance is enough, so the payslip names what else the promotion needs.
        new("payslip-tasks-open", game => Shift(game, PageEditorJob, PlayedShift, performance: 320)),
        // A win adds no performance any more, but counts for two awards, and reaches one of them.
        new("payslip-awards", game =>
        {
            game.PlayerData.weeks = 1; // there is a clip
            AnnounceAwards(game);
            for (var wins = 1; wins < WinsBeforeAward; wins++) game.DataManager.AddMyJobAwardValueById();
            return Shift(game, PageEditorJob, PlayedShift, performance: MaxPerformance);
        }),
        .. SampleJobs.Select(job => new GalleryPage($"workplace-{job}", game => Workplace(game, job))),
        new("workplace-first", game => Workplace(game, LabelStickerJob, isFirstShift: true)),
        new("workplace-promotion", game =>
        {
            FinishPromotionTasks(game);
            return Workplace(game, LabelStickerJob, performance: MaxPerformance);
        }),
        new("workplace-awards", game =>
        {
            AnnounceAwards(game);
            return Workplace(game, PageEditorJob, performance: MaxPerformance);
        }),
        new("payslip-card", game =>
        {
            AnnounceAwards(game);
            return TurnedCard(game, PageEditorJob);
        }),
        new("payslip-card-promotion", game =>
        {
            FinishPromotionTasks(game);
            return TurnedCard(game, LabelStickerJob, performance: MaxPerformance);
        }),
        new("payslip-card-prices", game => CardFront(game, PricedCard)),
        new("payslip-card-dear", game => CardFront(game, PricedCard, money: 3)),
        new("payslip-card-long", game => CardFront(game, LongQuestionCard)),
        new("payslip-card-calming", game => CardFront(game, CalmingCard)),
        new("payslip-card-good", game => CardFront(game, GoodCard)),
        new("payslip-card-bad", game => CardFront(game, BadCard)),
        .. SampleJobs.Select(job => new GalleryPage($"shift-games-{job}", game =>
        {
            game.PlayerData.workdays = DaysToLongStory;
            var street = Employed(game, job);
            new ShiftGamePanel(game) { Chosen = (_, _) => { } }.Open(game);
            return street;
        })),
        .. SampleJobs.Select(job => new GalleryPage($"shift-stars-{job}", game => StarShift(game, job))),
        new("shift-pipes", game =>
        {
            Employed(game, LevelApprenticeJob);
            var puzzle = new PipeOutGame(game, TaskOf(game, ShiftGame.Pipes));
            puzzle.InitGame(PipeOutType.Work);
            return puzzle;
        }),
        new("shift-ball", game => BallShift(game, SampleJobs[0])),
        .. SampleJobs.Select(job => new GalleryPage($"shift-ball-lost-{job}", game =>
        {
            game.PlayerData.BallEscapeLevel = 2;
            var ball = BallShift(game, job);
            ball.After(0, ball.PlayLostRun);
            return ball;
        })),
        new("shift-ball-rules", game =>
        {
            var ball = BallShift(game, LevelApprenticeJob);
            ball.After(0, ball.ShowRules);
            return ball;
        }),
        new("shift-stars-rules", game =>
        {
            var stars = StarShift(game, LevelApprenticeJob);
            // Delayed until the pieces have dropped in, because the rules hold the game.
            stars.TimeScale = 8;
            stars.After(2, stars.ShowRules);
            return stars;
        }),
        new("workplace-senior", game =>
        {
            game.PlayerData.payRatio = 1.75;
            game.PlayerData.energy = 40;
            game.PlayerData.hour = 8;
            return Workplace(game, PageEditorJob);
        }),
        new("workplace-late", game =>
        {
            // The page at its fullest: five promotion tasks, and a shift that tires the player.
            game.PlayerData.payRatio = 1.75;
            game.PlayerData.energy = 62;
            game.PlayerData.hour = 10;
            game.PlayerData.minute = 30;
            return Workplace(game, JuniorBankJob);
        }),
        new("workplace-ill", game =>
        {
            game.PlayerData.healthy = 50;
            return Workplace(game, SampleJobs[0]);
        }),
        new("workplace-evening", game =>
        {
            var street = Workplace(game, TicketTearerJob);
            game.PlayerData.dayWork = WorkRules.ShiftDone;
            game.PlayerData.hour = 20;
            ((WorkplacePanel)game.Popups.Top!).Refresh();
            return street;
        }),
        new("workplace-resigned", game => AfterResigning(game, hour: 12)),
        new("workplace-resigned-evening", game => AfterResigning(game, hour: 20)),
        new("workplace-story", game => Workplace(game, LevelApprenticeJob, tellsStory: true)),
        new("job-senior", game => new MapScene(game), SeniorJobPanel),
        new("job-at-home", game => new HomeScene(game), SeniorJobPanel),
        new("no-job", game =>
        {
            var home = new HomeScene(game);
            ToWork.ToWorkLogic(game);
            return home;
        }),
        new("work-early", game =>
        {
            game.PlayerData.hour = 8;
            var street = Employed(game, TicketTearerJob);
            ToWork.GoToJob(game);
            return street;
        }),
        new("work-tired", game =>
        {
            game.PlayerData.energy = 20;
            game.PlayerData.hour = 10;
            return Employed(game, JuniorBankJob);
        }),
        new("job-help", game =>
        {
            var street = new MapScene(game);
            SeniorJobPanel(game).ShowHelpPanel();
            return street;
        }),
        new("promoted", game => Employed(game, LabelStickerJob), game =>
        {
            Employed(game, LabelStickerJob);
            FinishPromotionTasks(game);
            game.DataManager.ChangeJobValue(100);
            var panel = new JobRemindPanel(game);
            panel.UpLogic();
            return panel;
        }),
        new("job-evening", game => Employed(game, LevelApprenticeJob), game =>
        {
            Employed(game, LevelApprenticeJob);
            game.PlayerData.hour = 20;
            game.PlayerData.myTaskDaily = new MyTaskDaily { id = TaskId.Daily.Box };
            game.DataManager.changePlayerPoint(300); // enough for a task
            return new JobRemindPanel(game);
        }),
        new("job-early", game => Employed(game, JuniorBankJob), game =>
        {
            // The way to work includes the longest wait, and the button names the employer to the owner of a company.
            Employed(game, JuniorBankJob);
            game.PlayerData.hour = game.PlayerData.job!.StartWorkHour - 2;
            game.PlayerData.myCompanyType = CompanyType.GameCompany;
            return new JobRemindPanel(game);
        }),
        new("job", game => Employed(game, LevelApprenticeJob), game =>
        {
            Employed(game, LevelApprenticeJob);
            return new JobRemindPanel(game);
        }),
    ];

    /// <summary>The panel at its fullest: four promotion tasks and two awards.</summary>
    static JobRemindPanel SeniorJobPanel(GameStage game)
    {
        Employed(game, PageEditorJob);
        AnnounceAwards(game);
        return new JobRemindPanel(game);
    }

    /// <summary>Finishes the promotion tasks of the label sticker.</summary>
    static void FinishPromotionTasks(GameStage game)
    {
        game.DataManager.ChangePlayerPro(0, 0, leader: 500);
        game.DataManager.GetCerById(MapCertificate);
        game.DataManager.ChangeMyJobAwardStatusById(MugWithLidAward, JobAwardStatus.Reached);
    }

    static void AnnounceAwards(GameStage game)
    {
        foreach (var award in NewspaperAwards) game.DataManager.ChangeMyJobAwardStatusById(award, JobAwardStatus.Collecting);
        game.DataManager.AddMyJobAwardValueById();
    }

    static PopStarManager StarShift(GameStage game, int job)
    {
        Employed(game, job);
        game.PlayerData.PopStarPlayed = true;
        return new PopStarManager(game, TaskOf(game, ShiftGame.Stars)) { WorkResult = (_, _, _, _) => { } };
    }

    static BallLevelManager BallShift(GameStage game, int job)
    {
        Employed(game, job);
        return new BallLevelManager(game, TaskOf(game, ShiftGame.Ball)) { ShowsRulesAtFirstPlay = false, WorkResult = (_, _, _, _) => { } };
    }

    static ShiftTask TaskOf(GameStage game, ShiftGame shiftGame) => Employer.OfPlayer(game).TaskOf(shiftGame, DaysToLongStory);

    static MapScene TurnedCard(GameStage game, int job, int performance = 0)
    {
        // After the first day, the payslip leads home, too.
        (game.PlayerData.month, game.PlayerData.rentHome) = (2, true);
        var street = Shift(game, job, PlayedShift, performance);
        street.After(.4f, () => ((Button)game.Popups.Top!.Find("payslip.next")!).Pressed!());
        return street;
    }

    static MapScene CardFront(GameStage game, int cardId, int? money = null)
    {
        var row = game.GameData.AllRandomEvents.Find(cardId)!;
        var street = Employed(game, game.GameData.AllJobs.First(row.IsFor).id);
        game.PlayerData.money = money ?? game.PlayerData.money;
        var card = new cardBtn(game, Employer.OfPlayer(game), new WorkCard(row, row.EffectOf(0))) { Turned = () => { } };
        game.Popups.Open(card.Dock(Alignment.Center, Alignment.Center));
        card.BackToFront();
        return street;
    }

    static MapScene Workplace(GameStage game, int job, bool tellsStory = false, int performance = 0, bool isFirstShift = false)
    {
        var street = Employed(game, job);
        game.PlayerData.jobExp = isFirstShift ? 0 : HoursWorked;
        game.DataManager.ChangeJobValue(isFirstShift ? -MaxPerformance : performance);
        if (!tellsStory) game.PlayerData.triggerEventList.Clear();
        new WorkplacePanel(game).Open();
        return street;
    }

    static MapScene AfterResigning(GameStage game, int hour)
    {
        game.PlayerData.hour = hour;
        var street = Workplace(game, TicketTearerJob);
        game.DataManager.Career.LeaveJob();
        ((WorkplacePanel)game.Popups.Top!).Refresh();
        return street;
    }

    static MapScene Employed(GameStage game, int job)
    {
        game.DataManager.Hiring.Employ(game.GameData.AllJobs.Find(job)!);
        game.DataManager.ChangeJobValue(60);
        return new MapScene(game);
    }

    static MapScene Shift(GameStage game, int job, int gameType, int performance = 0)
    {
        var life = game.DataManager;
        game.PlayerData.energy = 100;
        game.PlayerData.payRatio = 1.2;
        life.Hiring.Employ(game.GameData.AllJobs.Find(job)!);
        life.ChangeJobValue(performance);
        life.Work.BeginShift();
        life.workValue = gameType == QuietShift ? 0 : 20;
        var gains = new Attributes(Leader: 7, Social: 3, Foresight: 9, Passion: 4, Iq: 5);
        // The bar's shift is cut short, because the map would open its bedtime message above the page.
        var hours = Math.Min(life.workTimes, LastHour - game.PlayerData.hour);
        var task = gameType == QuietShift ? null : TaskOf(game, ShiftGame.Stars);
        new WorkResultPanel(game) { Task = task }.Show(hours, life.workValue, gains, gameType);
        return new MapScene(game);
    }
}
