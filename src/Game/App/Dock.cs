using LanternStreet.Game.Career.Work;
using LanternStreet.Game.Career.Writing;
using LanternStreet.Game.Finance.Invest;
using LanternStreet.Game.Finance.Mirror;
using LanternStreet.Game.Shell.Readouts;
using LanternStreet.Game.Shopping.Backpack;
using LanternStreet.Game.Shopping.Tasks;
using LanternStreet.Game.Social.Phone;
using LanternStreet.Game.Street.Hud;

namespace LanternStreet.Game.App;

/// <summary>The row of buttons at the bottom of the HUD. Each opens a panel, and has a badge for what is new.</summary>
sealed class Dock : Row
{
    readonly GameStage game;
    readonly DockButton investments;
    readonly DockButton reminders;
    readonly DockButton backpack;

    public Dock(GameStage game, Action toggleAttributes) : base(Gap.Inner)
    {
        this.game = game;
        Surface = Surfaces.Dark;
        BitmapCacheMargin = Gap.Edge;
        Padding = new Padding(Gap.Block, Gap.Inner, Gap.Block, Gap.Tight);
        Add(new DockButton(game, "star", Colors.Rgb(0xf5a623), game.Text(SharedTxt.TalentPoints), () => game.PlayerData.point)
        {
            Name = "hud.points",
            Pressed = toggleAttributes,
        });
        Add(new DockButton(game, "user", Colors.Rgb(0x8f6fc0), game.Text(Txt.Attributes))
        {
            Name = "hud.radar",
            Pressed = () => new RadarPanel(game).Open(game),
        });
        Add(new DockButton(game, "list", Colors.Rgb(0x43b89a), game.Text(Txt.WeekTasks),
            () => game.PlayerData.myWeekTasks.Count(task => game.DataManager.CheckMyWeekTaskFinished(task.id)))
        {
            Name = "hud.tasks",
            Pressed = ShowWeekTaskPanel,
        });
        backpack = AddChild(new DockButton(game, "bag", Colors.Rgb(0xc07a4e), game.Text(Txt.Backpack).Trim())
        {
            Name = "hud.bag",
            Pressed = ShowInventory,
        });
        AddContactsButton();
        investments = AddChild(new DockButton(game, "plant", Colors.Rgb(0x3f9a78), game.Text(Txt.Investments))
        {
            Pressed = ShowInvestments,
        });
        AddWritingButtons();
        reminders = AddChild(new DockButton(game, "bell", Colors.Rgb(0x5aa9e6), game.Text(Txt.Reminders),
            () => game.PlayerData.remindList.Count)
        {
            Name = "hud.reminders",
            Pressed = ShowRemindPanel,
        });
        Add(new JobRemindBtn(game));
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        game.Shell.ReminderAdded += StartBlink;
        game.DataManager.AddInvestEvent += ShowInvestDot;
        game.DataManager.AddPropEvent += ShowBackpackDot;
    }

    protected override void OnExitStage()
    {
        game.Shell.ReminderAdded -= StartBlink;
        game.DataManager.AddInvestEvent -= ShowInvestDot;
        game.DataManager.AddPropEvent -= ShowBackpackDot;
    }

    /// <summary>Adds the button of the contacts book. It swings while a relation buff can be claimed.</summary>
    void AddContactsButton()
    {
        var buffs = game.DataManager.RelationBuffs;
        var contacts = AddChild(new DockButton(game, "phone", Colors.Rgb(0xe0688e), game.Text(ContactsPanel.Txt.Title),
            () => buffs.ClaimableCount)
        {
            Name = "hud.contacts",
            Pressed = () => new ContactsPanel(game).Open(game),
        });
        Add(new StateSubscription(game, () =>
        {
            contacts.Visible = game.PlayerData.gameStatus == FirstDayStep.Over;
            contacts.Blinks = buffs.ClaimableCount > 0;
        }));
    }

    void AddWritingButtons()
    {
        var writing = AddChild(new DockButton(game, "pen", Colors.Rgb(0x6f8be6), game.Text(WritingTxt.Writing))
        {
            Name = "hud.writing",
            Pressed = () => writingPanel.InitPanel(game),
        });
        var fans = AddChild(new DockButton(game, "people", Colors.Rgb(0xe0805a), game.Text(WritingTxt.Readers))
        {
            Name = "hud.fans",
            Pressed = () => new HomeFansPanel(game).Open(game),
        });
        Add(new StateSubscription(game, () =>
        {
            writing.Visible = !game.DataManager.FirstDay.IsRunning;
            fans.Visible = game.PlayerData.writingSubmissions > 0;
        }));
    }

    void ShowInvestDot() => investments.Blinks = true;

    void ShowBackpackDot() => backpack.Blinks = true;

    void ShowWeekTaskPanel()
    {
        if (!game.Events.StartIfDue()) new WeekTaskPanel(game).Open(game);
    }

    void ShowInventory()
    {
        backpack.Blinks = false;
        new InventoryPanel(game).Open(game);
    }

    void ShowInvestments()
    {
        investments.Blinks = false;
        new InvestPanel(game).Open(game);
    }

    void StartBlink()
    {
        reminders.Refresh();
        reminders.Blinks = true;
    }

    void ShowRemindPanel()
    {
        reminders.Blinks = false;
        new RemindPanel(game).Open(game);
    }

    static class Txt
    {
        public const int Attributes = 725002;
        public const int WeekTasks = 11161;
        public const int Investments = 18005;
        public const int Reminders = 68254;
        public const int Backpack = 11347;
    }
}
