using LanternStreet.Game.Finance.Invest;
using LanternStreet.Game.Shopping;
using LanternStreet.Game.Shopping.Lottery;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Game.DevTools;

/// <summary>The sale of an investment and the shop's two lotteries.</summary>
sealed class LuckPages : IGalleryPageSet
{
    const int SampleInvestment = 10002;

    /// <summary>An investment that can only be sold once.</summary>
    const int InvestmentWithOneSale = 20001;

    const int SampleCost = 20_000;
    const int SmallCost = 2_000;

    public IEnumerable<GalleryPage> Pages =>
    [
        new("sale-list", Street, SaleList),
        new("sale", Street, game => new InvestSellPanel(game, StartSale(game))),
        new("sale-small", Street, game => new InvestSellPanel(game, StartSale(game, SmallCost))),
        new("sale-last-spin", Street, LastSpin),
        new("sale-free", FirstSaleStreet, SaleList),
        new("sale-free-sold", FirstSaleStreet, game =>
        {
            var panel = new InvestSellPanel(game, StartSale(game));
            panel.After(0, panel.TakeFreeOffer);
            return panel;
        }),
        new("sale-free-wheel", FirstSaleStreet, game => new InvestSellPanel(game, StartSale(game))),
        new("sale-offer", Street, game => SaleAfter(game, SaleOutcome.DoubleOffer)),
        new("sale-sold", Street, Sold),
        new("sale-loss", Street, game => SaleAfter(game, SaleOutcome.LargeLoss)),
        new("sale-spins-used", Street, game =>
        {
            game.DataManager.SponsorClips.Watch("bank", ClipReward.InvestmentSale);
            return new InvestSellPanel(game, SaleWithoutSpins(game));
        }),
        new("sale-leave-clip", Street, game =>
        {
            var panel = new InvestSellPanel(game, SaleWithoutSpins(game));
            panel.After(0, () => ((Button)panel.Find("sale.end")!).Pressed!());
            return panel;
        }),
        new("sale-ruin", Street, game => SaleAfter(game, SaleOutcome.Ruin)),
        new("sale-ruin-last", Street, game =>
        {
            game.DataManager.SponsorClips.Watch("bank", ClipReward.InvestmentSale);
            return SaleAfter(game, SaleOutcome.Ruin, spinsBefore: 1);
        }),
        new("lottery-tab", game => LotteryTab(game, tickets: 1)),
        new("lottery-tab-ready", game => LotteryTab(game, tickets: 4)),
        new("lottery-ticket", game => Machine(game, showsAll: false)),
        new("lottery-ticket-won", game => Machine(game, showsAll: true)),
    ];

    static MapScene Street(GameStage game)
    {
        var player = game.PlayerData;
        player.money = 12_860;
        player.Diamonds = 45;
        return new MapScene(game);
    }

    /// <summary>The street on the day of the guided first sale.</summary>
    static MapScene FirstSaleStreet(GameStage game)
    {
        (game.PlayerData.year, game.PlayerData.month, game.PlayerData.day) = (1999, 1, 11);
        return Street(game);
    }

    static InvestPanel SaleList(GameStage game)
    {
        game.DataManager.AddInvest(SampleInvestment, SampleCost);
        return new InvestPanel(game, [SampleInvestment]);
    }

    static PersonalSale StartSale(GameStage game, int cost = SampleCost, int investment = SampleInvestment)
    {
        game.DataManager.AddInvest(investment, cost);
        return game.DataManager.Investments.StartSale(game.PlayerData.myInvests[^1], hasTip: true)!;
    }

    static InvestSellPanel LastSpin(GameStage game)
    {
        var sale = StartSale(game, SmallCost, InvestmentWithOneSale);
        FindNoBuyer(sale);
        return new InvestSellPanel(game, sale);
    }

    /// <summary>A sale in which neither spin has found a buyer.</summary>
    static PersonalSale SaleWithoutSpins(GameStage game)
    {
        var sale = StartSale(game);
        while (sale.CanSpin) FindNoBuyer(sale);
        return sale;
    }

    static void FindNoBuyer(PersonalSale sale)
    {
        sale.Spin(CellOf(sale, SaleOutcome.NoBuyer), blue: 0);
        sale.Accept();
    }

    static int CellOf(PersonalSale sale, SaleOutcome outcome) =>
        sale.Roulette.YellowCells.Index().First(cell => cell.Item == outcome).Index;

    /// <summary>Shows a sale whose lights were stopped on the first cell with an outcome, after spins that found no buyer.</summary>
    static InvestSellPanel SaleAfter(GameStage game, SaleOutcome outcome, int spinsBefore = 0)
    {
        var sale = StartSale(game);
        for (var spin = 0; spin < spinsBefore; spin++) FindNoBuyer(sale);
        var panel = new InvestSellPanel(game, sale);
        panel.After(0, () => panel.StopAt(CellOf(sale, outcome), blue: 0));
        return panel;
    }

    static InvestSellPanel Sold(GameStage game)
    {
        var panel = SaleAfter(game, SaleOutcome.DoubleOffer);
        panel.After(.6f, () => (panel.Find("sale.accept") as Button)?.Pressed!());
        return panel;
    }

    static MapScene LotteryTab(GameStage game, int tickets)
    {
        var street = Street(game);
        game.PlayerData.lotteries = tickets;
        var shop = new ShopPanel(game);
        shop.Open();
        shop.ChangeList(ShopPanel.LotteryTab);
        return street;
    }

    static MapScene Machine(GameStage game, bool showsAll)
    {
        var street = Street(game);
        var panel = new lotteryPanel(game, WinningTicket(game.DataManager)) { ShowsRulesAtFirstPlay = false };
        panel.Open();
        if (showsAll) panel.After(0, () => ((Button)panel.Find("lottery.skip")!).Pressed!());
        return street;
    }

    static LotteryTicket WinningTicket(DataManager life)
    {
        var good = life.Lottery.TicketGood;
        while (true)
        {
            life.PlayerData.lotteries = 1;
            life.PlayerData.money += good.shopPrice;
            life.ChangeGoodsAmountById(good.shopId, 1);
            if (life.Lottery.BuyTicket() is { Matches: 2 } ticket) return ticket;
        }
    }
}
