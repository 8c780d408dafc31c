using LanternStreet.Game.Finance.Stocks;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Game.DevTools;

/// <summary>The stock exchange: opening an account, the market, and one stock.</summary>
sealed class StockPages : IGalleryPageSet
{
    public IEnumerable<GalleryPage> Pages =>
    [
        new("exchange-account", game => Exchange(game, trades: false)),
        new("exchange-market", game => Exchange(game, trades: true)),
        new("exchange-stock", game => Street(game, trades: true),
            game => new StockInfoPanel(game, game.PlayerData.myStocks[0].id)),
        new("exchange-own-company", game => Street(game, trades: true), OwnCompany),
        new("exchange-without-account", WithoutAccount),
    ];

    static MapScene Exchange(GameStage game, bool trades)
    {
        var street = Street(game, trades);
        new ExchangePanel(game).Open();
        return street;
    }

    static StockInfoPanel OwnCompany(GameStage game)
    {
        SampleStudio.Mature(game).Listing = true;
        game.PlayerData.ListedStocks.Add(new ListedStock
        {
            id = StockId.OwnCompany,
            PriceRealTime = 4,
            PriceFluxs = [1, 2, 3, 4],
            PriceFloor = ListingRules.MinPrice,
            PriceCap = ListingRules.MaxPrice,
        });
        return new StockInfoPanel(game, StockId.OwnCompany);
    }

    static MapScene WithoutAccount(GameStage game)
    {
        var street = Street(game, trades: false);
        StockPanel.OpenAsSheet(game);
        return street;
    }

    static MapScene Street(GameStage game, bool trades)
    {
        var life = game.DataManager;
        game.PlayerData.money = 86_000;
        if (trades)
        {
            life.Stocks.StockOpen();
            life.Stocks.OpenMarket();
            life.Stocks.BuyLogic(game.PlayerData.ListedStocks[1].id, blocks: 3);
            for (var move = 0; move < 4; move++) life.StockPrices.StockFluxLogic();
        }
        return new MapScene(game);
    }
}
