using LanternStreet.Game.Shell.Readouts;
using LanternStreet.Game.Street.Hud;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Game.Career.Work;

/// <summary>
/// The job on the dock: a look at it for whoever has one, and the way to work as long as there is a shift today, or no job at
/// all. In the evening it is the way home, from whichever end of the street.
/// </summary>
sealed class JobRemindBtn : Row
{
    const int Job = 14168;
    const int Work = 11108;
    const int GoHome = 69682;
    const int Home = 1;
    const int Evening = 18;

    readonly GameStage game;
    readonly DockButton job;
    readonly Button toWork, toHome;
    bool calls;

    public JobRemindBtn(GameStage game) : base(Gap.Inner)
    {
        this.game = game;
        CanShrink = false;
        job = AddChild(new DockButton(game, "case", Colors.Rgb(0xd9822b), game.Text(Job))
        {
            Name = "hud.job",
            Pressed = ShowJobRemindPanel,
        });
        toWork = AddChild(new Button(game.Text(Work))
        {
            Name = "hud.work",
            Icon = "bike",
            Pressed = () => ToWork.ToWorkLogic(game),
        });
        toHome = AddChild(new Button(game.Text(GoHome))
        {
            Name = "hud.home",
            Icon = "home",
            Pressed = new SenceBtn(game, Home, words => game.GlobalTip.showTips(words, 2)).ShowFunction,
        });
        Add(new StateSubscription(game, Refresh));
    }

    void Refresh()
    {
        var life = game.PlayerData;
        job.Visible = life.isEmployee;
        job.Blinks = life.ShowJobRemind;
        toWork.Visible = life.gameStatus == 0 && (!life.isEmployee || game.DataManager.Work.HasShiftToday);
        toHome.Visible = life.gameStatus == 0 && game.DataManager is { Work.HasShiftToday: false, senceNow.id: MapScene.SenceId }
            && (life.isEmployee || life.hour >= Evening);
        Visible = job.Visible || toWork.Visible || toHome.Visible;
        Call(life.remindList.Exists(remind => remind.type == RemindType.Work));
    }

    /// <summary>A new job calls until one has been there.</summary>
    void Call(bool loudly)
    {
        if (calls == loudly) return;
        calls = loudly;
        if (calls) toWork.Pulse();
        else toWork.ResetVisualOffset();
    }

    void ShowJobRemindPanel()
    {
        game.DataManager.Career.MarkJobNewsSeen();
        Refresh();
        new JobRemindPanel(game) { Closed = Refresh }.Open(game);
    }
}
