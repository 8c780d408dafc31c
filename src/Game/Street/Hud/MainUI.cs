using LanternStreet.Game.Shell.Menus;
using LanternStreet.Game.Shell.Readouts;
using LanternStreet.Game.Shell.Venues;
using LanternStreet.Game.Street.BlackOut;

namespace LanternStreet.Game.Street.Hud;

/// <summary>
/// The state of the role at a glance: who and how well at the left, when in the middle, how rich at the right, and below
/// what there is to do. The street is the star: it takes no more than the upper edge and a dock.
/// </summary>
public sealed class MainUI : Node
{
    const int Settings = 11021;
    const float Edge = 18;
    const float AboveDock = 106;
    const float Shadow = 24;

    readonly GameStage game;
    readonly Node all;

    public MainUI(GameStage game)
    {
        this.game = game;
        Width = Stage.Width;
        Height = Stage.Height;
        all = AddChild(new Node { Width = Width, Height = Height });
        Add(new BreakdownWatcher(game));
        var talents = all.AddChild(new TalentPanel(game, AboveDock));
        all.Add(Me().Dock(Alignment.Start, Alignment.Start).Margin(Edge));
        all.Add(new DateTimeCard(game).Dock(Alignment.Center, Alignment.Start).Margin(Edge));
        all.Add(Belongings().Dock(Alignment.End, Alignment.Start).Margin(Edge));
        all.Add(game.Views.CreateTaskTracker().Dock(Alignment.Start, Alignment.End).Margin(Edge));
        all.Add(game.Views.CreateDock(talents.Toggle).Dock(Alignment.Center, Alignment.End).Margin(Edge));
    }

    // Inside a building the room has the whole screen, and shows what matters there.
    protected override void Update(float seconds) =>
        all.Visible = !game.Popups.Children.Any(veil => veil.Children.Any(open => open is VenuePanel));

    Row Me() => new(Gap.Tight)
    {
        new PlayerInfoBtn(game),
        Plate(new Vitals(game)),
    };

    Row Belongings() => new(Gap.Tight)
    {
        Plate(new Wallet(game)),
        Plate(new RoundButton("gear", () => new Option(game).Open(game), 44) { TooltipText = game.Text(Settings) }),
    };

    static Row Plate(Element content)
    {
        var plate = new Row { content }.WithSurface(Surfaces.Dark, Gap.Tiny + 2);
        plate.BitmapCacheMargin = Shadow;
        return plate;
    }
}
