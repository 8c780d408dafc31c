using LanternStreet.Game.Shopping.Stall;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Game.DevTools;

/// <summary>The night stall: its setup and its selling screen.</summary>
sealed class StallPages : IGalleryPageSet
{
    const int RainCell = 6;
    const int SellAllCell = 9;
    const int SellOutCell = 8;
    const decimal HighPrice = StallRing.HighestFastPrice;

    public IEnumerable<GalleryPage> Pages =>
    [
        new("stall-few-goods", RideWithFewGoods),
        new("stall-empty", game => Setup(game, kindsOwned: 0)),
        new("stall-setup", game => Setup(game, kindsOwned: 8)),
        new("stall-costs", WithAllCosts),
        new("stall-lowest-price", game => Setup(game, kindsOwned: 3, StallRules.LowestPriceTimes)),
        new("stall-ready", game => Selling(game, _ => { })),
        new("stall-running", game => Selling(game, RunLights)),
        new("stall-rules", game => Selling(game, screen => screen.ShowRules())),
        new("stall-sold", game => Selling(game, screen => PlayRound(screen, SellAllCell))),
        new("stall-rain", game => Selling(game, screen => PlayRound(screen, RainCell))),
        new("stall-rainy-day", RainyDay),
        new("stall-summary", Summary),
    ];

    static MapScene Setup(GameStage game, int kindsOwned, decimal priceTimes = HighPrice)
    {
        StockUp(game, kindsOwned);
        var panel = new StallPanel(game);
        PickGoods(game, panel.Session, kinds: 3, priceTimes);
        panel.Open();
        return new MapScene(game);
    }

    /// <summary>For a barkeeper under stress, a round also costs pay, and the first one is a relief.</summary>
    static MapScene WithAllCosts(GameStage game)
    {
        game.DataManager.Hiring.Employ(game.GameData.AllJobs.Last(job => job.jobType == JobLine.Bar));
        game.PlayerData.press = 60;
        return Setup(game, kindsOwned: 8);
    }

    static MapScene RideWithFewGoods(GameStage game)
    {
        StockUp(game, kinds: 3);
        game.PlayerData.UnlockStall = UnlockState.FirstVisit;
        var street = new MapScene(game);
        street.After(.1f, new SenceBtn(game, PlaceId.NightStall, _ => { }).ShowFunction);
        return street;
    }

    static MapScene Selling(GameStage game, Action<StallGame> play)
    {
        StockUp(game, StallSession.SlotCount);
        game.PlayerData.hour = 19;
        var session = game.DataManager.Stall.CreateSession();
        PickGoods(game, session, StallSession.SlotCount, HighPrice);
        var screen = new StallGame(game, session) { ShowsRulesAtFirstPlay = false };
        screen.Open();
        play(screen);
        return new MapScene(game);
    }

    static MapScene RainyDay(GameStage game)
    {
        SampleScenes.AnnounceRain(game);
        return Selling(game, _ => { });
    }

    static MapScene Summary(GameStage game)
    {
        StockUp(game, StallSession.SlotCount);
        var session = game.DataManager.Stall.CreateSession();
        PickGoods(game, session, StallSession.SlotCount, HighPrice);
        foreach (var cell in (int[])[SellOutCell, RainCell])
        {
            session.StartSpin();
            session.stopLogic(cell, blue: 0);
        }
        session.delAllLogic();
        var screen = new StallGame(game, session) { ShowsRulesAtFirstPlay = false };
        screen.Open();
        screen.AskToLeave();
        return new MapScene(game);
    }

    /// <summary>Skips ahead until the lights can be stopped.</summary>
    static void RunLights(StallGame screen)
    {
        screen.OnClickStartFun();
        screen.TimeScale = 20;
        screen.After(2, () => screen.TimeScale = 1);
    }

    static void PlayRound(StallGame screen, int yellow)
    {
        screen.OnClickStartFun();
        // Skips ahead until the customers leave, and until the purse's change has left the overlay.
        var overlay = screen.Stage.Overlay;
        screen.TimeScale = 20;
        overlay.TimeScale = 80;
        screen.After(2, () => screen.StopAt(yellow, StallRing.SellAllPairs.GetValueOrDefault(yellow)));
        screen.After(3, () => screen.TimeScale = 1);
        screen.After(3.4f, () => overlay.TimeScale = 1);
    }

    static void StockUp(GameStage game, int kinds)
    {
        var player = game.PlayerData;
        player.money = 1860;
        game.DataManager.OpenCashFlow();
        player.hour = 17;
        var goods = game.GameData.AllGoods.Where(good => good.shopType == GoodsKind.StallStock).Reverse().Take(kinds);
        player.propList = [.. goods.Select((good, index) => new Prop { propId = good.shopId, propHeld = 4 - index % 3 })];
    }

    static void PickGoods(GameStage game, StallSession session, int kinds, decimal priceTimes)
    {
        foreach (var good in game.DataManager.Stall.Goods.Take(kinds)) session.clickPend(good);
        if (session.onSaleList.Count > 0) session.ChangePrice(priceTimes);
    }
}
