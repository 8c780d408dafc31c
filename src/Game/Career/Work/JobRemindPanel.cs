using LanternStreet.Game.Career.Market;
using LanternStreet.Game.Shell.Readouts;
using LanternStreet.Game.Street;
using LanternStreet.Game.Street.Hud;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Game.Career.Work;

/// <summary>
/// The panel about the player's job: the progress towards promotion, today's task, awards, and buttons to buy performance, ask
/// for promotion and go to work.
/// </summary>
public sealed class JobRemindPanel : HeaderSheet
{
    const float PanelWidth = 1360;
    const float HelpWidth = 1120;

    readonly GameStage game;
    readonly bool isAtWorkplace;

    DataManager Life => game.DataManager;

    Job Job => game.PlayerData.job!;

    /// <param name="game">The stage.</param>
    /// <param name="isAtWorkplace">Whether it lies above the workplace, to which no way is needed then.</param>
    public JobRemindPanel(GameStage game, bool isAtWorkplace = false)
        : base(null, game.Text(CareerTxt.Job), Employer.OfPlayer(game).Name(game), Employer.OfPlayer(game).Color)
    {
        this.game = game;
        this.isAtWorkplace = isAtWorkplace;
        FixedWidth = PanelWidth;
        Fill();
    }

    /// <summary>Asks for promotion, and shows the new job or the reason for the refusal.</summary>
    public void UpLogic()
    {
        if (game.GlobalTip.ShowIfRefused(Life.Career.RefusalOfPromotion())) return;
        Life.Career.Promote();
        game.Sound.Play(Sfx.Buy);
        game.Shower(ParticleStyle.Confetti, 2);
        Fill(game.Text(Txt.Promoted));
        // The keys begin at the way out. At the help, the next Enter would cover the news.
        CloseButton!.Focusable = CloseButton.IsDefaultFocus = true;
    }

    void Fill(string promotionMessage = "")
    {
        Clear();
        var canBePromoted = Life.Career.RefusalOfPromotion() == null;
        var hasPromotion = !Life.CheckTopWork(Job);
        var checklists = new Column(Gap.Inner) { DailyTaskChecklist(), AwardChecklist() };
        Add(new JobCard(game, promotionMessage, promotionMessage == "" ? checklists : null, GoToPlace, WorkHourText(),
            isAtWorkplace ? null : ResignButton(), pointsSpent: () => Fill()));
        Add(new Row(Gap.Block)
        {
            new Button(game.Text(Txt.HowToGetPromoted)) { Kind = ButtonKind.Secondary, Icon = "help", Pressed = ShowHelpPanel },
            Life.Career.NeedsPerformance && Life.Career.PerformanceOnSale > 0 ? BuyPerformanceButton() : null,
            new Space(),
            hasPromotion ? PromotionButton(canBePromoted) : null,
            Life.Work.HasShiftToday && !isAtWorkplace ? WayToWork(canBePromoted) : null,
        }.AlignChildren(Alignment.Start));
    }

    Button ResignButton() => new(game.Text(CareerTxt.Resign), small: true)
    {
        Name = "job.resign",
        Kind = ButtonKind.Secondary,
        Icon = "exit",
        IsCostly = true,
        Pressed = OfferWayToResign,
    };

    /// <summary>Says that the player must see the boss to resign, and offers the way.</summary>
    void OfferWayToResign()
    {
        var placeId = Job.sceneId;
        var text = string.Format(game.Text(Txt.ResignAtWork), Employer.OfPlayer(game).Name(game));
        var stay = new Button(game.Text(SharedTxt.NotNow)) { Kind = ButtonKind.Secondary };
        var go = new Button(game.Text(Txt.ShowWay))
        {
            Name = "job.resign.way",
            Icon = "map",
            IsCostly = true,
            RefusalText = MapNavigation.HoursIfClosed(game, placeId),
            Pressed = () =>
            {
                Close();
                MapNavigation.GoTo(game, placeId, toWork: true);
            },
        };
        var fare = new FareView(game, () => MapNavigation.CostOf(game, placeId)).AlignSelf(Alignment.Center);
        new ConfirmDialog("exit", Theme.Bad, game.Text(CareerTxt.Resign), text, fare, stay, go).Open(game);
    }

    /// <summary>Says how long it is until the next shift, or that it is time to work.</summary>
    Chip WorkHourText() => Life.Work.MinutesToNextShift is > 0 and var minutes
        ? new Chip(string.Format(game.Text(Txt.TimeToShift), DurationText.Minutes(game, minutes)), Theme.Info)
        : new Chip(game.Text(Txt.ShiftHasBegun), Theme.Bad);

    /// <summary>Null if the day is too short for a task.</summary>
    TaskChecklist? DailyTaskChecklist()
    {
        var task = Life.Career.GetOrDrawDailyTask();
        var isDone = task.status != DailyTaskStatus.Open;
        if (!isDone && Life.TaskRewards.DailyTaskWithinReach == null) return null;
        var checklist = new TaskChecklist(game, StreetTxt.TodaysTask, GoToPlace);
        var reward = Life.TaskPerformance is > 0 and var gain ? string.Format(game.Text(Txt.PerformanceGain), gain) : "";
        var placeId = game.GameData.AllTaskDailies.Find(task.id)?.senceId ?? 0;
        checklist.AddTask(Life.GetTaskDailyDesById(), isDone, reward, placeId, () => Life.Purchases.Goal = Life.TaskRewards.GoodForDailyTask);
        return checklist;
    }

    /// <summary>The awards that shifts still count for, without those that the next promotion lists already. Null if there is none.</summary>
    TaskChecklist? AwardChecklist()
    {
        var awards = Life.Career.Awards()
            .Where(award => !award.IsReached && !Life.Career.IsNeededForPromotion(award.Id)).ToArray();
        if (awards.Length == 0) return null;
        var checklist = new TaskChecklist(game, Txt.Award, GoToPlace);
        foreach (var award in awards)
        {
            var progress = string.Format(game.Text(CareerTxt.ShiftsWon), award.Wins, award.RequiredWins);
            checklist.AddTask(Life.Career.GetJobAwardName(award.Id), isDone: false, progress);
        }
        return checklist;
    }

    Button BuyPerformanceButton() => new(string.Format(game.Text(Txt.BuyPerformance), Life.Career.PerformanceOnSale))
    {
        Name = "job.performance",
        Kind = ButtonKind.Gem,
        Price = $"{CareerRules.PerformancePrice}",
        Pressed = ShowCostTip,
    };

    // Never locked: a press that is refused tells the player what is missing.
    Button PromotionButton(bool canBePromoted) => new(canBePromoted ? ToWork.PromotionCaption(game) : game.Text(CareerTxt.GetPromoted))
    {
        Name = "job.up",
        Kind = canBePromoted ? ButtonKind.Main : ButtonKind.Secondary,
        Icon = "rise",
        IsCostly = true,
        Pressed = UpLogic,
    };

    /// <summary>The fare stands below the button, because the row has no room for both.</summary>
    Column WayToWork(bool canBePromoted) => new(2)
    {
        new Button(ToWork.JobCaption(game))
        {
            Name = "job.work",
            Kind = canBePromoted ? ButtonKind.Secondary : ButtonKind.Main,
            Icon = "case",
            IsCostly = true,
            TooltipText = ToWork.ObstacleIfLeavingNow(game),
            Pressed = GoToWork,
        },
        new FareView(game, () => ToWork.CostOf(Life.WayToWork.ToJob), namesWaiting: true),
    };

    void GoToPlace(int placeId)
    {
        Close();
        MapNavigation.GoTo(game, placeId);
    }

    void GoToWork()
    {
        Close();
        ToWork.GoToJob(game);
    }

    /// <summary>Asks whether to buy job performance for diamonds. Offers a sponsor clip if the diamonds are not enough.</summary>
    void ShowCostTip()
    {
        if (game.PlayerData.Diamonds < CareerRules.PerformancePrice)
        {
            game.GlobalTip.OfferDiamondClip();
            return;
        }
        var performanceAfter = Job.value + Life.Career.PerformanceOnSale;
        var question = string.Format(
            game.Text(Txt.ConfirmBuyPerformance), Job.value, performanceAfter, Job.PerformanceForPromotion);
        var cancel = new Button(game.Text(SharedTxt.NotNow)) { Kind = ButtonKind.Secondary };
        var buy = new Button(game.Text(SharedTxt.Buy))
        {
            Kind = ButtonKind.Gem,
            Price = $"{CareerRules.PerformancePrice}",
            Pressed = CostDiamondLogic,
        };
        new ConfirmDialog("rise", Theme.Gem, game.Text(CareerTxt.Performance), question, cancel, buy).Open(game);
    }

    /// <summary>Buys the performance and shows it.</summary>
    void CostDiamondLogic()
    {
        if (!Life.Career.BuyPerformance()) return;
        Fill();
        // It asks again before anything is spent.
        game.OfferAgain(Find("job.performance"));
    }

    /// <summary>Opens the explanation of promotions and awards.</summary>
    public void ShowHelpPanel()
    {
        var page = new Paper(HelpWidth);
        page.Add(HelpHeading(Txt.HelpTitle));
        var performanceForTask = game.PlayerData.job!.PerformanceForTask;
        foreach (var line in Txt.HelpLines.Ids)
            page.Add(HelpLine(string.Format(game.Text(line), performanceForTask), bold: Txt.HelpSteps.Contains(line)));
        page.Add(Paper.Divider());
        page.Add(HelpHeading(Txt.Award));
        var awardLines = Life.Career.Awards().Select(AwardHelp).DefaultIfEmpty(game.Text(Txt.NoAwardYet));
        foreach (var line in awardLines) page.Add(HelpLine(line));
        page.Open(game);

        Label HelpHeading(int textId) => Paper.PrintedLabel(game.Text(textId), TextStyle.Title.Size, bold: true);

        static Label HelpLine(string text, bool bold = false) => Paper.PrintedLabel(text, TextStyle.Lead.Size, bold);
    }

    string AwardHelp(AwardProgress award)
    {
        var name = Life.Career.GetJobAwardName(award.Id);
        var reward = Life.GetRewardDes(Life.WorkStories.RewardOfAward(award.Id));
        return string.Format(game.Text(Txt.AwardHelp), name, award.RequiredWins, award.Wins, reward);
    }

    static class Txt
    {
        public const int BuyPerformance = 11301;
        public const int TimeToShift = 14158;
        public const int ShiftHasBegun = 14159;
        public const int Award = 14229;
        public const int ConfirmBuyPerformance = 15285;
        public const int Promoted = 15321;
        public const int HowToGetPromoted = 69054;
        public const int HelpTitle = 150001;
        public const int ShowWay = 766132;
        public const int ResignAtWork = 734775;
        public const int PerformanceGain = 730021;
        public const int AwardHelp = 730023;
        public const int NoAwardYet = 730024;
        public static readonly TextRange HelpLines = new(150002, 7);
        public static readonly int[] HelpSteps = [150002, 150005, 150007];
    }
}
