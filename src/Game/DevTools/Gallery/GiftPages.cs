using System.Globalization;
using LanternStreet.Game.Finance.Estate;
using LanternStreet.Game.Shopping.CoinShop;
using LanternStreet.Game.Shopping.SignIn;
using LanternStreet.Game.Shopping.Wheels;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Game.DevTools;

/// <summary>The daily gift, the prize wheels and the coin shop.</summary>
sealed class GiftPages : IGalleryPageSet
{
    public IEnumerable<GalleryPage> Pages =>
    [
        new("gift-sign-in", SampleScenes.City, game => SignIn(game, daysAgo: 3, claimedDays: "01", weeks: 1)),
        new("gift-sign-in-claimed", SampleScenes.City, game => SignIn(game, daysAgo: 5, claimedDays: "01345")),
        new("gift-rich-card", SampleScenes.City, game => new RichCardPanel(game)),
        new("gift-house-ticket", SampleScenes.Room("estate"), game => new HouseTicketPanel(game)),
        new("gift-agent", AgentWithWheel),
        new("gift-offers", SampleScenes.City, game => Offers(game, weeks: 1)),
        new("gift-offers-first-week", SampleScenes.City, game => Offers(game, weeks: 0)),
        new("gift-cars", SampleScenes.City, Showroom),
    ];

    static CoinShopPanel Offers(GameStage game, int weeks)
    {
        game.PlayerData.weeks = weeks;
        return new CoinShopPanel(game);
    }

    static SignPanel SignIn(GameStage game, int daysAgo, string claimedDays, int weeks = 0)
    {
        game.PlayerData.weeks = weeks;
        var start = game.DataManager.Clock.GetLocalNow().AddDays(-daysAgo);
        game.PlayerData.SignStartTime = start.ToString("s", CultureInfo.InvariantCulture);
        game.PlayerData.SignDayList = claimedDays;
        game.PlayerData.SignDays = claimedDays.Length;
        return new SignPanel(game);
    }

    static Node AgentWithWheel(GameStage game)
    {
        game.PlayerData.AgentHouseTicket = HouseTicketWheel.Offered;
        var street = new MapScene(game);
        street.After(0, () => new AgentPanel(game).Open());
        return street;
    }

    static CoinShopPanel Showroom(GameStage game)
    {
        var shop = new CoinShopPanel(game);
        shop.ShowCarPanel();
        return shop;
    }
}
