using LanternStreet.Game.Career;
using LanternStreet.Game.Career.Mirror;
using LanternStreet.Game.Career.Work;
using LanternStreet.Game.Career.Writing;
using LanternStreet.Game.Companies.Founding;
using LanternStreet.Game.Finance.CashFlow;
using LanternStreet.Game.Finance.Invest;
using LanternStreet.Game.Shell.Readouts;
using LanternStreet.Game.Shopping.Backpack;
using LanternStreet.Game.Shopping.SignIn;
using LanternStreet.Game.Shopping.Tasks;
using LanternStreet.Game.Social.Phone;
using LanternStreet.Game.Street.Hud;

namespace LanternStreet.Game.App;

/// <summary>The row of buttons at the bottom of the HUD. Each opens a panel, and has a badge for what is new.</summary>
sealed class Dock : Row
{
    /// <summary>Room for all buttons, so that the ways at the left end stay where they are when a button comes or goes.</summary>
    const float FullWidth = 1240;

    /// <summary>With wider buttons, the dock would leave too little room for the guided task beside it.</summary>
    const float MaxWidthWithWayHome = 1310;

    readonly GameStage game;
    readonly JobRemindBtn ways;
    readonly DockButton job;
    readonly DockButton backpack;
    readonly DockButton investments;
    int finishedTasks;

    public Dock(GameStage game) : base(Gap.Inner)
    {
        this.game = game;
        var life = game.DataManager;
        var player = game.PlayerData;
        Padding = new Padding(Gap.Block, Gap.Inner, Gap.Block, Gap.Tight);
        Justify = Alignment.End;
        ways = AddChild(new JobRemindBtn(game) { Grow = 1 });
        // The dock grows to the left, so the buttons that come later in a life stand there.
        Add(new DockButton(game, "pie", Colors.Rgb(0x6a5bd0), Txt.Company)
        {
            Name = "hud.company",
            IsShown = () => life.Founding.HasPlans,
            GetCount = () => player.clickMyCompanyBtn ? 0 : 1,
            Pressed = () => new MyCompanyPanel(game).Open(game),
        });
        Add(new DockButton(game, "people", Colors.Rgb(0xe0805a), WritingTxt.Readers)
        {
            Name = "hud.fans",
            IsShown = () => player.writingSubmissions > 0,
            Pressed = () => new HomeFansPanel(game).Open(game),
        });
        job = AddChild(new DockButton(game, "case", Colors.Rgb(0xd9822b), CareerTxt.Job)
        {
            Name = "hud.job",
            IsShown = () => player.isEmployee,
            GetCount = () => life.Career.RefusalOfPromotion() == null ? 1 : 0,
            Pressed = ShowJobPanel,
        });
        Add(new DockButton(game, "user", Colors.Rgb(0x8f6fc0), Txt.Attributes)
        {
            Name = "hud.radar",
            // Points can be saved until a promotion asks for them.
            GetCount = () => Attributes.Kinds.Any(kind => player.Attributes[kind] < life.Career.AttributesForPromotion[kind]) ? player.point : 0,
            IsNews = () => player.newPoints > 0,
            Pressed = () => new RadarPanel(game).Open(game),
        });
        Add(new DockButton(game, "list", Colors.Rgb(0x43b89a), Txt.WeekTasks)
        {
            Name = "hud.tasks",
            GetCount = CountFinishedTasks,
            BlinksWithBadge = true,
            Pressed = () => new WeekTaskPanel(game).Open(game),
        });
        backpack = AddChild(new DockButton(game, "bag", Colors.Rgb(0xc07a4e), Txt.Backpack)
        {
            Name = "hud.bag",
            Pressed = () => new InventoryPanel(game).Open(game),
        });
        Add(new DockButton(game, "phone", Colors.Rgb(0xe0688e), ContactsPanel.Txt.Title)
        {
            Name = "hud.contacts",
            IsShown = () => !life.FirstDay.IsRunning,
            GetCount = () => life.RelationBuffs.ClaimableCount,
            BlinksWithBadge = true,
            Pressed = () => new ContactsPanel(game).Open(game),
        });
        investments = AddChild(new DockButton(game, "plant", Colors.Rgb(0x3f9a78), SharedTxt.Investments)
        {
            Name = "hud.investments",
            GetCount = () => life.Newspaper.HasBuyer ? life.Newspaper.Wanted.Count : 0,
            Pressed = () => new InvestPanel(game).Open(game),
        });
        Add(new DockButton(game, "pen", Colors.Rgb(0x6f8be6), WritingTxt.Writing)
        {
            Name = "hud.writing",
            IsShown = () => !life.FirstDay.IsRunning,
            Pressed = () => writingPanel.InitPanel(game),
        });
        Add(new StateSubscription(game, Refresh));
    }

    /// <summary>Creates the small buttons that stand beside the wallet, at the top of the HUD.</summary>
    public static Element[] CreateWalletButtons(GameStage game) =>
    [
        new DockButton(game, "chart", Colors.Rgb(0x43b89a), Txt.CashFlow, small: true)
        {
            Name = "hud.cashflow",
            IsShown = () => game.DataManager.FirstEvening.IsOver,
            Pressed = () => new WeekCashFlowPanel(game).Open(game),
        },
        new DockButton(game, "gift", Colors.Rgb(0xe0688e), Txt.SignIn, small: true)
        {
            Name = "hud.sign",
            IsShown = () => !game.DataManager.FirstDay.IsRunning,
            GetCount = () => game.DataManager.SignIn.RefusalOfClaim() == null ? 1 : 0,
            Pressed = () => new SignPanel(game).Open(game),
        },
    ];

    /// <summary>Only as wide as it needs to be, although the ways grow into what is left of <see cref="FullWidth"/>.</summary>
    protected override SKSize MeasureChildren(Element[] elements, float width) => base.MeasureChildren(elements, float.PositiveInfinity);

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        game.DataManager.AddInvestEvent += ShowInvestDot;
        game.DataManager.AddPropEvent += ShowBackpackDot;
    }

    protected override void OnExitStage()
    {
        game.DataManager.AddInvestEvent -= ShowInvestDot;
        game.DataManager.AddPropEvent -= ShowBackpackDot;
    }

    /// <summary>The number of rewards to claim. A task that a story brings is added when the story has ended.</summary>
    int CountFinishedTasks()
    {
        var life = game.DataManager;
        if (!life.Events.IsPlaying) finishedTasks = game.PlayerData.myWeekTasks.Count(task => life.CheckMyWeekTaskFinished(task.id));
        return finishedTasks;
    }

    void Refresh()
    {
        job.Blinks = game.PlayerData.ShowJobRemind;
        MinWidth = ways.Visible ? FullWidth : 0;
        Element[] shown = [.. Children.OfType<Element>().Where(element => element.Visible)];
        if (MeasureChildren(shown, float.PositiveInfinity).Width > MaxWidthWithWayHome) ways.SaveRoom();
    }

    void ShowJobPanel()
    {
        game.DataManager.Career.MarkJobNewsSeen();
        Refresh();
        new JobRemindPanel(game).Open(game);
    }

    void ShowInvestDot() => investments.Blinks = true;

    void ShowBackpackDot() => backpack.Blinks = true;

    static class Txt
    {
        public const int WeekTasks = 11161;
        public const int Backpack = 11347;
        public const int Attributes = 725002;
        public const int Company = 760568;
        public const int SignIn = 747060;
        public const int CashFlow = 747061;
    }
}
