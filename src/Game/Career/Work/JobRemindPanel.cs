using LanternStreet.Game.Career.Market;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Game.Career.Work;

/// <summary>
/// The panel about the player's job: the progress towards promotion, today's task, and buttons to buy performance, ask for
/// promotion and go to work.
/// </summary>
public sealed class JobRemindPanel : HeaderSheet
{
    /// <summary>The job performance that today's task adds.</summary>
    const string DailyTaskReward = "+5%";

    const double TipSeconds = 2;

    readonly GameStage game;

    DataManager Life => game.DataManager;

    Job Job => game.PlayerData.job!;

    public JobRemindPanel(GameStage game)
        : base(null, game.Text(CareerTxt.Job), Employer.OfPlayer(game).Name(game), Employer.OfPlayer(game).Color)
    {
        this.game = game;
        FixedWidth = 1240;
        Fill();
    }

    /// <summary>Asks for promotion, and shows the new job or the reason for the refusal.</summary>
    public void UpLogic()
    {
        var refusal = Life.Career.RefusalOfPromotion();
        if (refusal != 0)
        {
            game.GlobalTip.showTips(game.Text(refusal), TipSeconds);
            return;
        }
        Life.Career.Promote();
        game.Sound.Play(Sfx.Buy);
        game.Shower(ParticleStyle.Confetti, 2);
        Fill($"{game.Text(CareerTxt.WellDone)} {game.Text(Txt.YouAreNow)}{Life.GetJobName(Job)}");
    }

    void Fill(string promotionMessage = "")
    {
        Clear();
        var canBePromoted = Life.Career.RefusalOfPromotion() == 0;
        Add(new JobCard(game, promotionMessage, DailyTaskChecklist(), GoToPlace));
        Add(new Row(Gap.Block)
        {
            new Button(game.Text(Txt.HowToGetPromoted)) { Kind = ButtonKind.Secondary, Icon = "help", Pressed = ShowHelpPanel },
            Job.value < Job.limitValue ? BuyPerformanceButton() : null,
            new Space(),
            PromotionButton(canBePromoted),
            Life.Work.HasShiftToday ? WorkButton() : null,
        });
    }

    TaskChecklist DailyTaskChecklist()
    {
        var task = Life.Career.GetOrDrawDailyTask();
        var checklist = new TaskChecklist(game.Text(Txt.TodaysTask), GoToPlace);
        var isDone = task.status != DailyTaskStatus.Open;
        checklist.AddTask(Life.GetTaskDailyDesById(), isDone, DailyTaskReward, TaskLocations.OfDailyTask(task.id));
        return checklist;
    }

    Button BuyPerformanceButton() => new(game.Text(Txt.BuyPerformance))
    {
        Kind = ButtonKind.Gem,
        Price = $"{CareerRules.PerformancePrice}",
        Pressed = ShowCostTip,
    };

    // Never locked: a press that is refused tells the player what is missing.
    Button PromotionButton(bool canBePromoted) => new(game.Text(Txt.GetPromoted))
    {
        Name = "job.up",
        Kind = canBePromoted ? ButtonKind.Good : ButtonKind.Secondary,
        Icon = "rise",
        Pressed = UpLogic,
    };

    Button WorkButton() => new(game.Text(SharedTxt.Work)) { Name = "job.work", Icon = "case", Pressed = GoToWork };

    void GoToPlace(int placeId)
    {
        Close();
        MapNavigation.GoTo(game, placeId);
    }

    void GoToWork()
    {
        Close();
        ToWork.ToWorkLogic(game);
    }

    /// <summary>Asks whether to buy job performance for diamonds. Offers a sponsor clip if the diamonds are not enough.</summary>
    void ShowCostTip() => game.GlobalTip.ShowTipsAddEvent(game.Text(Txt.ConfirmBuyPerformance), () =>
    {
        if (Life.Career.BuyPerformance()) Fill();
        else game.GlobalTip.ShowTipsAddEvent(game.Text(SharedTxt.NoDiamonds), Life.videoLogic);
    });

    /// <summary>Opens the explanation of promotions.</summary>
    void ShowHelpPanel()
    {
        var page = new Paper(760);
        page.Add(Paper.PrintedLabel(game.Text(Txt.HelpTitle), 34, bold: true));
        foreach (var line in Txt.HelpLines.Ids) page.Add(Paper.PrintedLabel(game.Text(line), 24));
        page.Open(game);
    }

    static class Txt
    {
        public const int BuyPerformance = 11301;
        public const int TodaysTask = 14161;
        public const int ConfirmBuyPerformance = 15285;
        public const int YouAreNow = 15321;
        public const int GetPromoted = 69053;
        public const int HowToGetPromoted = 69054;
        public const int HelpTitle = 150001;
        public static readonly TextRange HelpLines = new(150002, 7);
    }
}
