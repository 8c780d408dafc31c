using LanternStreet.Game.Exam.Dressing;
using LanternStreet.Game.Shell.Readouts;
using LanternStreet.Game.Street.Hud;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Game.Shopping.CoinShop;

/// <summary>
/// The sponsors' corner behind the HUD's cash. Its tabs are the offers, the car showroom and the dressing room. Nothing is sold here, so
/// it leads to the shop that does sell.
/// </summary>
public sealed class CoinShopPanel : HeaderSheet
{
    const int OffersTab = 0;
    const int CarsTab = 1;
    const int OutfitsTab = 2;
    const float SheetWidth = 1560;
    const float PageHeight = 750;

    readonly GameStage game;
    readonly Tabs tabs;
    readonly ZStack page = new() { FixedHeight = PageHeight };
    int shownTab;

    public CoinShopPanel(GameStage game) : base(null, game.Text(Txt.Title), game.Text(Txt.NothingSold), Colors.Rgb(0xe0803a))
    {
        this.game = game;
        FixedWidth = SheetWidth;
        ShowPurse(WayToShop(), new WalletView(game));
        tabs = new Tabs(game.Text(Txt.Offers), game.Text(Txt.Cars), game.Text(Txt.Outfits)) { Changed = OpenTab };
        Add(tabs);
        Add(page);
        ShowShopPanel();
    }

    public void ShowShopPanel() => ShowPage(OffersTab, new BuyCoinPanel(game));

    public void ShowCarPanel() => ShowPage(CarsTab, new BuyCarPanel(game));

    /// <summary>Opens the dressing room above the shop. The shop stays on its page.</summary>
    public void ShowRoleSkinPanel()
    {
        tabs.SelectedIndex = shownTab;
        new RoleSkinPanel(game).Open();
    }

    /// <summary>Hidden while the player would not get into the shop.</summary>
    Row WayToShop()
    {
        var way = new Row(Gap.Tight)
        {
            new FareView(game, PlaceId.Shop, isOnDark: true)
                .WithSurface(Surfaces.Dark, (Gap.Tight, Gap.Tiny)),
            new Button(game.Text(Txt.GoShopping), small: true)
            {
                Name = "sponsors.shop",
                Kind = ButtonKind.Secondary,
                Icon = "bag",
                IsCostly = true,
                Pressed = () =>
                {
                    Close();
                    MapNavigation.GoTo(game, PlaceId.Shop);
                },
            },
        };
        way.Visible = game.DataManager.Trips.WouldGetIn(PlaceId.Shop);
        return way;
    }

    void OpenTab(int tab)
    {
        if (tab == OutfitsTab) ShowRoleSkinPanel();
        else if (tab == CarsTab) ShowCarPanel();
        else ShowShopPanel();
    }

    void ShowPage(int tab, Element content)
    {
        shownTab = tab;
        tabs.SelectedIndex = tab;
        page.Clear();
        page.Add(content.AlignSelf(Alignment.Stretch));
    }

    public static class Txt
    {
        public const int Outfits = 14073;
        public const int Offers = 14078;
        public const int Cars = 14092;
        public const int Title = 747020;
        public const int NothingSold = 747063;
        public const int GoShopping = 747064;
    }
}
