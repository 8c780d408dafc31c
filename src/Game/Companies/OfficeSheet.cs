using LanternStreet.Game.Companies.Tasks;
using LanternStreet.Game.Shell.Readouts;
using LanternStreet.Game.Street.Hud;

namespace LanternStreet.Game.Companies;

/// <summary>
/// The base of the panels in a company's office. It takes the left half, so that the room stays visible, and shows the company's
/// funds. A subclass provides the contents in <see cref="Fill"/>, and calls <see cref="Refresh"/> after each action.
/// </summary>
public abstract class OfficeSheet : Sheet
{
    const float SheetWidth = 1080;

    static readonly SKColor FundsColor = Colors.Rgb(0xffc94d);
    static readonly SKColor DiamondColor = Colors.Rgb(0x9fb0ff);

    readonly Label titleLabel;
    readonly RoundButton backButton;
    readonly StatPill funds;
    readonly StatPill diamonds = new("gem", DiamondColor);

    /// <summary>Whether the sheet is only as high as its contents. By default it fills the height of the screen.</summary>
    protected bool FitsContents
    {
        init => Dock = (Alignment.Start, value ? Alignment.Center : Alignment.Stretch);
    }

    protected GameStage Game { get; }
    protected DataManager Life => Game.DataManager;

    /// <summary>
    /// Leads from a page of the sheet, such as a list to choose from, back to the one before. Null on the first page. Escape does
    /// the same.
    /// </summary>
    protected Action? GoBack
    {
        get;
        set
        {
            field = value;
            backButton.Visible = value != null;
        }
    }

    protected string Title
    {
        get => titleLabel.Text;
        set => titleLabel.Text = value;
    }

    /// <summary>Leads home from a step that waits for the player. Null if the sheet offers no way out.</summary>
    public Action? GoHome { get; init; }

    protected OfficeSheet(GameStage game, string icon, SKColor color, string title)
    {
        Game = game;
        FixedWidth = SheetWidth;
        KeepsTop = true;
        BackdropDimming = .3f;
        Dock = (Alignment.Start, Alignment.Stretch);
        Margin = new Padding(Gap.Edge, Gap.Edge, 0, Gap.Edge);
        titleLabel = new Label(title, TextStyle.Title, SKColors.White).ShrinkToFit();
        backButton = new RoundButton("left", () => GoBack?.Invoke()) { Name = "sheet.back", Visible = false };
        funds = new StatPill("bank", FundsColor) { Format = amount => WalletView.FormatMoney(game, amount) };
        funds.Show(Life.CompanyAccount.Funds);
        diamonds.Show(game.PlayerData.Diamonds);
        AddSection(new Row(Gap.Block)
        {
            backButton,
            new IconTile(icon, 56, SKColors.White.Fade(.24f), round: true),
            titleLabel.Grow(),
            funds,
            diamonds,
            AsCloseButton(new RoundButton("close") { Name = "leave" }),
        }.WithSurface(Surfaces.Header(color), (Gap.Edge, 0)).FixedHeight(104));
        AddSection(Body);
    }

    public override void Open(Stage stage)
    {
        Refresh();
        base.Open(stage);
    }

    /// <summary>Rebuilds the contents.</summary>
    public void Refresh()
    {
        Body.Clear();
        foreach (var element in Fill()) Body.Add(element);
    }

    /// <summary>A button for <see cref="GoHome"/> with what the way costs, or null.</summary>
    protected Row? HomeButton() => GoHome == null ? null : new Row(Gap.Tight)
    {
        new Button(Game.Text(SharedTxt.GoHome))
        {
            Name = "sheet.home",
            Icon = "home",
            Kind = ButtonKind.Secondary,
            IsCostly = true,
            Pressed = () =>
            {
                Close();
                GoHome();
            },
        },
        new FareView(Game, PlaceId.Home),
    };

    /// <summary>Leads to the rewards of finished tasks if the company could close because of these costs. Null if there are none.</summary>
    protected Button? WayToRewards(long costs) => Life.CompanyAccount.MissingFor(costs) > 0
        ? CompanyTaskPanel.ClaimButtons(Game, closed: Refresh).FirstOrDefault()?.AlignSelf(Alignment.Center)
        : null;

    /// <summary>Creates the contents from top to bottom, on every refresh. Null elements are skipped.</summary>
    protected abstract IEnumerable<Element?> Fill();

    protected override void Update(float seconds)
    {
        funds.ShowIfChanged(Life.CompanyAccount.Funds);
        diamonds.ShowIfChanged(Game.PlayerData.Diamonds);
    }

    protected override bool OnKey(KeyPress key)
    {
        if (key.Key != Key.Escape || GoBack == null) return base.OnKey(key);
        GoBack();
        return true;
    }
}
