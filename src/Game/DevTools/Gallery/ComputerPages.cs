using LanternStreet.Game.Life.Home;
using LanternStreet.Game.Life.NetCafe;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Game.DevTools;

/// <summary>The internet café and the computer at home.</summary>
sealed class ComputerPages : IGalleryPageSet
{
    public IEnumerable<GalleryPage> Pages =>
    [
        new("netcafe", game => Cafe(game, hour: 17)),
        new("netcafe-last-game", game => Cafe(game, hour: 21)),
        new("netcafe-late", game => Cafe(game, hour: 22)),
        new("netcafe-web", game => Cafe(game, hour: 17, BrowsingKind.Web)),
        new("netcafe-forum", game => Cafe(game, hour: 20, BrowsingKind.Social)),
        new("computer-beige", game => Home(game, GoodsId.BeigeComputer, house: 1)),
        new("computer-quiet", game => Home(game, GoodsId.QuietComputer, house: 2)),
        new("computer-tower", game => Home(game, GoodsId.TowerComputer, house: 4)),
        new("computer-web", game => Home(game, GoodsId.BeigeComputer, house: 3, BrowsingKind.Web)),
        new("computer-forum", game => Home(game, GoodsId.TowerComputer, house: 5, BrowsingKind.Social)),
    ];

    static MapScene Cafe(GameStage game, int hour, BrowsingKind? browsing = null)
    {
        Prepare(game.PlayerData, hour);
        game.DataManager.changNpcSayHello(ContactId.NetCafeOwner);
        var street = new MapScene(game);
        var panel = new NetBarPanel(game);
        panel.Open();
        if (browsing is { } kind) panel.showGifPanel(kind);
        return street;
    }

    static HomeScene Home(GameStage game, int computerId, int house, BrowsingKind? browsing = null)
    {
        Prepare(game.PlayerData, hour: 20);
        game.PlayerData.myHouse.id = house;
        game.PlayerData.hasHome = true;
        game.DataManager.AddProp2(computerId, 1);
        var home = new HomeScene(game);
        home.After(.1f, () =>
        {
            home.OpenComputer();
            if (browsing is { } kind && game.Popups.Top is ComputerPanel panel) panel.webBtnLogic(kind);
        });
        return home;
    }

    static void Prepare(PlayerData player, int hour)
    {
        player.money = 800;
        player.energy = 70;
        player.hour = hour;
    }
}
