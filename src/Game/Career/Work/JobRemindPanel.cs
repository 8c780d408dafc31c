using LanternStreet.Game.Career.Market;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Game.Career.Work;

/// <summary>
/// The role's job: how high its chair stands, what is missing for two fingers more, and the way to today's shift.
/// </summary>
public sealed class JobRemindPanel : HeaderSheet
{
    const int Today = 14161;
    const int Buy = 11301;
    const int SureToBuy = 15285;
    const int NoDiamonds = 14196;
    const int Help = 150001;
    const int HelpLines = 8;
    const int GoToWork = 11108;
    const int MoveUp = 69053;
    const int HowTo = 69054;
    const int YouAreNow = 15321;
    const int WellDone = 11498;
    const int Fanfare = 21;

    readonly GameStage game;

    DataManager Life => game.DataManager;

    Job Job => game.PlayerData.job!;

    public JobRemindPanel(GameStage game) : base(null, game.Text(14168),
        Employer.Of(game.PlayerData.job!.jobType).Name(game), Employer.Of(game.PlayerData.job.jobType).Color)
    {
        this.game = game;
        FixedWidth = 1240;
        Fill();
    }

    void Fill(bool rises = false)
    {
        Clear();
        var refusal = Life.Career.RefusalOfPromotion();
        var news = rises ? $"{game.Text(WellDone)} {game.Text(YouAreNow)}{Life.GetJobName(Job)}" : "";
        Add(new JobCard(game, news, DailyTask(), Lead));
        Add(new Row(Gap.Block)
        {
            new Button(game.Text(HowTo)) { Kind = ButtonKind.Secondary, Icon = "help", Pressed = ShowHelpPanel },
            Job.value >= Job.limitValue ? null : new Button(game.Text(Buy))
            {
                Kind = ButtonKind.Gem, Price = $"{CareerRules.ImpressionPrice}", Pressed = ShowCostTip,
            },
            new Space(),
            // What can't be done yet may be pressed all the same: it says what is missing.
            new Button(game.Text(MoveUp))
            {
                Name = "job.up", Kind = refusal == 0 ? ButtonKind.Good : ButtonKind.Secondary, Icon = "rise", Pressed = UpLogic,
            },
            Life.Work.HasShiftToday ? new Button(game.Text(GoToWork)) { Name = "job.work", Icon = "case", Pressed = Go } : null,
        });
    }

    TaskList DailyTask()
    {
        var today = Life.Career.GetOrDrawDailyTask();
        return new TaskList(game.Text(Today), Lead)
        {
            { Life.GetTaskDailyDesById(), today.status > 0, "+5%", TaskPlace.OfDay(today.id) },
        };
    }

    /// <summary>Asks for the next rung.</summary>
    public void UpLogic()
    {
        if (Life.Career.RefusalOfPromotion() is not 0 and var refusal)
        {
            game.GlobalTip.showTips(game.Text(refusal), 2);
            return;
        }
        Life.Career.Promote();
        game.Sound.Play(Fanfare);
        game.Shower(ParticleStyle.Confetti, 2);
        Fill(rises: true);
    }

    /// <summary>Nobody has to know by heart where certificates come from.</summary>
    void Lead(int place)
    {
        Close();
        Way.To(game, place);
    }

    void Go()
    {
        Close();
        ToWork.ToWorkLogic(game);
    }

    void ShowCostTip() => game.GlobalTip.ShowTipsAddEvent(game.Text(SureToBuy), () =>
    {
        if (Life.Career.BuyImpression()) Fill();
        else game.GlobalTip.ShowTipsAddEvent(game.Text(NoDiamonds), Life.videoLogic);
    });

    void ShowHelpPanel()
    {
        var page = new Paper(760);
        page.Add(Paper.PrintedLabel(game.Text(Help), 34, bold: true));
        for (var line = 1; line < HelpLines; line++) page.Add(Paper.PrintedLabel(game.Text(Help + line), 24));
        page.Open(game);
    }
}
