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
    const float TalentPanelBottom = 106;
    const float ShadowMargin = 24;

    readonly GameStage game;
    readonly Node widgets;

    public MainUI(GameStage game)
    {
        this.game = game;
        Width = Stage.Width;
        Height = Stage.Height;
        widgets = AddChild(new Node { Width = Width, Height = Height });
        Add(new BreakdownWatcher(game));
        var talents = widgets.AddChild(new AttributeBar(game, TalentPanelBottom));
        widgets.Add(CreatePlayerRow().Dock(Alignment.Start, Alignment.Start).Margin(ScreenMargin));
        widgets.Add(new DateTimeCard(game).Dock(Alignment.Center, Alignment.Start).Margin(ScreenMargin));
        widgets.Add(CreateWalletRow().Dock(Alignment.End, Alignment.Start).Margin(ScreenMargin));
        widgets.Add(game.Views.CreateTaskTracker().Dock(Alignment.Start, Alignment.End).Margin(ScreenMargin));
        widgets.Add(game.Views.CreateDock(talents.Toggle).Dock(Alignment.Center, Alignment.End).Margin(ScreenMargin));
    }

    // The HUD is hidden while a building is open, because a building shows its own readouts.
    protected override void Update(float seconds) =>
        widgets.Visible = !game.Popups.Children.Any(layer => layer.Children.Any(popup => popup is VenuePanel));

    Row CreatePlayerRow() => new(Gap.Tight)
    {
        new PlayerInfoBtn(game),
        OnDarkPlate(new VitalsView(game)),
    };

    Row CreateWalletRow() => new(Gap.Tight)
    {
        OnDarkPlate(new WalletView(game)),
        OnDarkPlate(new RoundButton("gear", OpenSettings, 44) { TooltipText = game.Text(MenuTxt.Settings) }),
    };

    void OpenSettings() => new Option(game).Open(game);

    static Row OnDarkPlate(Element content)
    {
        var plate = new Row { content }.WithSurface(Surfaces.Dark, Gap.Tiny + 2);
        plate.BitmapCacheMargin = ShadowMargin;
        return plate;
    }
}
