using LanternStreet.Game.Shell.Menus;
using LanternStreet.Game.Shell.Readouts;
using LanternStreet.Game.Shell.Venues;
using LanternStreet.Game.Street.BlackOut;

namespace LanternStreet.Game.Street.Hud;

/// <summary>
/// The HUD. Along the top are the portrait and vital stats, the date, and the wallet; along the bottom, the task tracker and
/// the dock.
/// </summary>
public sealed class MainUI : Node
{
    const float ScreenMargin = 18;
    const float TalentPanelBottom = 140;
    const float ShadowMargin = 24;

    readonly GameStage game;
    readonly Node widgets;
    readonly Node trackerLayer;
    readonly AttributeBar talents;

    public MainUI(GameStage game)
    {
        this.game = game;
        Width = Stage.Width;
        Height = Stage.Height;
        widgets = AddChild(new Node { Width = Width, Height = Height });
        Add(new BreakdownWatcher(game));
        talents = new AttributeBar(game, TalentPanelBottom).Dock(Alignment.End, Alignment.End);
        widgets.Add(CreatePlayerCorner().Dock(Alignment.Start, Alignment.Start).Margin(ScreenMargin));
        widgets.Add(new DateTimeCard(game).Dock(Alignment.Center, Alignment.Start).Margin(ScreenMargin));
        widgets.Add(CreateWalletRow().Dock(Alignment.End, Alignment.Start).Margin(ScreenMargin));
        trackerLayer = widgets.AddChild(new Node { Width = Width, Height = Height });
        trackerLayer.Add(game.Views.CreateTaskTracker().Dock(Alignment.Start, Alignment.End).Margin(ScreenMargin));
        widgets.Add(talents);
        widgets.Add(game.Views.CreateDock(talents.Toggle).Dock(Alignment.End, Alignment.End).Margin(ScreenMargin));
    }

    protected override void Update(float seconds)
    {
        // The HUD is hidden while a building is open, because a building shows its own readouts.
        widgets.Visible = !game.Popups.Children.Any(layer => layer.Children.Any(popup => popup is VenuePanel));
        trackerLayer.Visible = !talents.IsExplaining;
    }

    Column CreatePlayerCorner()
    {
        var vitals = new Pressable { Name = "hud.vitals", Pressed = ExplainVitals };
        vitals.Add(new VitalsView(game));
        return new Column(Gap.Tight)
        {
            new Row(Gap.Tight) { new PlayerInfoBtn(game), OnDarkPlate(vitals) }.AlignChildren(Alignment.Start),
            new IllnessBadge(game).AlignSelf(Alignment.Start),
        };
    }

    Row CreateWalletRow()
    {
        var settings = new Pressable { Name = "hud.settings", Pressed = OpenSettings, Padding = (Gap.Inner, Gap.Tiny) };
        settings.Add(new Column(Gap.Tiny)
        {
            new Icon("gear", 32, SKColors.White),
            new Label(game.Text(MenuTxt.Settings), TextStyle.Tiny.Strong, SKColors.White).Centered(),
        });
        var wallet = new WalletView(game, hasCaptions: true, game.Views.OpenCashPanel);
        return new Row(Gap.Tight) { OnDarkPlate(wallet), OnDarkPlate(settings) }.AlignChildren(Alignment.Stretch);
    }

    void ExplainVitals() => new PressInfoPanel(game).Open(game);

    void OpenSettings() => new Option(game).Open(game);

    static Row OnDarkPlate(Element content)
    {
        var plate = new Row { content }.WithSurface(Surfaces.Dark, Gap.Tiny + 2);
        plate.BitmapCacheMargin = ShadowMargin;
        return plate;
    }
}
