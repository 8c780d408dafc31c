using LanternStreet.Game.Shell.Menus;
using LanternStreet.Game.Shell.Readouts;
using LanternStreet.Game.Shell.Venues;
using LanternStreet.Game.Street.BlackOut;

namespace LanternStreet.Game.Street.Hud;

/// <summary>
/// The HUD. Along the top are the portrait, the vital stats and the reminders, then the date, then the wallet and its buttons.
/// Along the bottom are the task tracker and the dock; on the street, the next goal can stand above the dock. The gallery
/// pages "hud-full" show it at its fullest.
/// </summary>
public sealed class MainUI : Node
{
    const float ScreenMargin = 18;

    /// <summary>As beside the full dock, so that no button of the tracker stands where the way to work appears later.</summary>
    const float MaxTrackerWidth = 636;

    const float TalentPanelBottom = 140;
    const float NextGoalBottom = 134;

    static readonly SKColor SettingsColor = Colors.Rgb(0x7a72a8);

    readonly GameStage game;
    readonly Node widgets;
    readonly Element dock;
    readonly Element nextGoal;
    readonly Element tracker;
    readonly AttributeBar talents;

    public MainUI(GameStage game)
    {
        this.game = game;
        Width = Stage.Width;
        Height = Stage.Height;
        widgets = AddChild(new Node { Width = Width, Height = Height });
        Add(new BreakdownWatcher(game));
        talents = new AttributeBar(game, TalentPanelBottom);
        widgets.Add(CreatePlayerCorner().Dock(Alignment.Start, Alignment.Start).Margin(ScreenMargin));
        widgets.Add(new DateTimeCard(game).Dock(Alignment.Center, Alignment.Start).Margin(ScreenMargin));
        widgets.Add(CreateWalletRow().Dock(Alignment.End, Alignment.Start).Margin(ScreenMargin));
        tracker = widgets.AddChild(game.Views.CreateTaskTracker().Dock(Alignment.Start, Alignment.End).Margin(ScreenMargin));
        widgets.Add(talents);
        dock = widgets.AddChild(new DarkPlate(game.Views.CreateDock(), padding: 0).Dock(Alignment.End, Alignment.End).Margin(ScreenMargin));
        // In a column, because the line hides itself when there is nothing to say.
        nextGoal = widgets.AddChild(new Column { game.Views.CreateNextGoal() }.Dock(Alignment.End, Alignment.End)
            .Margin(new Padding(0, 0, ScreenMargin, NextGoalBottom)));
    }

    bool IsOnStreet => game.DataManager.senceNow.id == PlaceId.Street;

    protected override void Update(float seconds)
    {
        // The HUD is hidden while a building is open, because a building shows its own readouts.
        widgets.Visible = !game.Popups.Children.Any(layer => layer.Children.Any(popup => popup is VenuePanel));

        // A scene can open in the middle of a frame, before its dock has a width.
        Stage.UpdateLayout();
        nextGoal.MaxWidth = dock.Width;
        tracker.FixedWidth = Math.Min(MaxTrackerWidth, Width - dock.Width - 2 * ScreenMargin - Gap.Tight);
        // Not at home, where the newspaper and the pets' things lie in its place.
        nextGoal.Visible = IsOnStreet && !talents.Visible && game.DataManager.FirstEvening.IsOver;
        if (game.PlayerData.lostPartnerIds.Count > 0) game.Interruptions.Enqueue(nameof(TellOfLostPartner), TellOfLostPartner);
    }

    ConfirmDialog? TellOfLostPartner() => game.DataManager.Closeness.TakeLostPartner() is { } contactId
        ? game.GlobalTip.ShowTipsNoClose(string.Format(game.Text(Txt.PartnerHasLeft), game.DataManager.GetContactNameById(contactId)))
        : null;

    Column CreatePlayerCorner()
    {
        var vitals = new Pressable { Name = "hud.vitals", Pressed = ExplainVitals };
        vitals.Add(new VitalsView(game));
        var plate = new DarkPlate(new Row { vitals, new RemindBtn(game) });
        return new Column(Gap.Tight)
        {
            new Row(Gap.Tight) { new PlayerInfoBtn(game), plate }.AlignChildren(Alignment.Start),
            new IllnessBadge(game).AlignSelf(Alignment.Start),
        };
    }

    Row CreateWalletRow()
    {
        var settings = new DockButton(game, "gear", SettingsColor, MenuTxt.Settings, small: true)
        {
            Name = "hud.settings",
            Pressed = OpenSettings,
        };
        var wallet = new WalletView(game, hasCaptions: true, game.Views.OpenCashPanel, game.Views.OfferMatch3);
        var buttons = new Row(Gap.Inner).Padding((Gap.Tiny, 0)).WithChildren([.. game.Views.CreateWalletButtons(), settings]);
        return new Row(Gap.Tight) { new DarkPlate(wallet), new DarkPlate(buttons) }.AlignChildren(Alignment.Stretch);
    }

    void ExplainVitals() => new PressInfoPanel(game).Open(game);

    void OpenSettings() => new Option(game).Open(game);

    static class Txt
    {
        public const int PartnerHasLeft = 742369;
    }
}
