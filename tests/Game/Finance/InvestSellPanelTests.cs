using LanternStreet.Game.Finance.Invest;

namespace LanternStreet.Tests.Finance;

public class InvestSellPanelTests
{
    const int Kiosk = 10002;
    const int Cost = 4_000;

    readonly GameStage game = TestGame.Create();

    public InvestSellPanelTests()
    {
        game.PlayerData.gameStatus = FirstDayStep.Over;
        game.PlayerData.money = 0;
        game.PlayerData.myInvests.Clear();
        game.DataManager.AddInvest(Kiosk, Cost);
    }

    [Theory]
    [InlineData("invest.sell", "sale.done")]
    [InlineData("invest.spin", "sale.free", "sale.done")]
    public void The_guided_first_sale_brings_three_times_the_cost_without_a_clip(params string[] ways)
    {
        (game.PlayerData.year, game.PlayerData.month, game.PlayerData.day) = (1999, 1, 11);
        game.PlayerData.FirstNewsInvest = 6;
        InvestPanel.showPanel2(game, [Kiosk]);
        foreach (var name in ways) game.Press(name);

        Assert.Equal(3 * Cost, game.PlayerData.money);
        Assert.Equal(0, game.PlayerData.FirstNewsInvest);
        Assert.Empty(game.Popups.Children);
    }

    [Theory]
    [InlineData(0, null, null)]
    [InlineData(4, "Stress −4", "Stress −4")]
    public void An_offer_promises_only_the_stress_that_can_still_go(int aboveMinimum, string? offer, string? result)
    {
        game.SetLanguage(Language.English);
        game.PlayerData.press = game.DataManager.MinPressure + aboveMinimum;
        var sale = game.DataManager.Investments.StartSale(game.PlayerData.myInvests[0], hasTip: true)!;
        var panel = new InvestSellPanel(game, sale);
        panel.Open(game);
        game.Press("sale.start");
        var ring = panel.All<DoubleLampRing>().Single();
        game.WaitUntil(() => ring.CanStop && InvestmentSale.IsOffer(sale.Roulette.OutcomeAt(ring.LitCells.Outer, ring.LitCells.Inner)));
        game.Press("sale.stop");
        Assert.Equal(offer, StressText());

        game.Press("sale.accept");
        Assert.Equal(result, StressText());

        string? StressText() => game.Front().Texts().SingleOrDefault(text => text.StartsWith("Stress"));
    }

    [Fact]
    public void The_lights_that_are_lit_decide_and_the_player_cannot_run_from_it()
    {
        var sale = game.DataManager.Investments.StartSale(game.PlayerData.myInvests[0], hasTip: true)!;
        var panel = new InvestSellPanel(game, sale);
        panel.Open(game);
        game.Press("sale.start");
        var ring = panel.All<DoubleLampRing>().Single();
        game.WaitUntil(() => ring.CanStop);
        var lit = ring.LitCells;
        game.Press("sale.stop");

        Assert.Equal(lit, ring.LitCells);
        Assert.Equal(sale.Roulette.OutcomeAt(lit.Outer, lit.Inner), sale.Pending);
        game.PressKey(Key.Escape);
        Assert.Same(panel, game.Front());
    }

    [Theory]
    [InlineData(Cost, 0, null, false)]
    [InlineData(Cost, 5_000, "−5,000", false)]
    [InlineData(500, 50_000, "−8,000", true)]
    public void Before_a_spin_the_player_sees_the_cash_that_it_can_cost(int cost, int cash, string? worst, bool warns)
    {
        game.SetLanguage(Language.English);
        game.PlayerData.money = cash;
        game.PlayerData.myInvests[0].cost = cost;
        var sale = game.DataManager.Investments.StartSale(game.PlayerData.myInvests[0], hasTip: true)!;
        new InvestSellPanel(game, sale).Open(game);
        var texts = game.Front().Texts().ToList();

        Assert.Equal(worst, texts.LastOrDefault(text => text.StartsWith('−')));
        Assert.Equal(warns, texts.Exists(text => text.StartsWith("On average")));
    }

    [Fact]
    public void Leaving_asks_first_and_locks_the_sell_button_for_today()
    {
        InvestPanel.showPanel2(game, [Kiosk]);
        foreach (var name in new[] { "invest.sell", "sale.leave", "sale.leave.confirm" }) game.Press(name);

        Assert.IsType<InvestPanel>(game.Front());
        Assert.True(((Button)game.Get("invest.sell")).Disabled);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_buyer_who_wants_more_is_left_only_after_a_question(bool hasMore)
    {
        var player = game.PlayerData;
        if (hasMore) game.DataManager.AddInvest(InvestId.NoodleCart, Cost);
        (player.investsForBuyer, player.newsInvestSell) = ([Kiosk, InvestId.NoodleCart], true);
        player.myInvests[0].state = InvestState.SaleGivenUp;
        var panel = InvestPanel.showPanel2(game, player.investsForBuyer);

        game.PressKey(Key.Escape);
        Assert.Equal(hasMore, panel.OnStage);
        if (!hasMore) return;
        game.PressKey(Key.Escape);
        Assert.Same(panel, game.Front());

        game.PressKey(Key.Escape);
        game.Front().All<Button>().Last().Pressed!();
        Assert.Null(game.Popups.Top);
        Assert.Empty(player.investsForBuyer);
    }

    [Theory]
    [InlineData(9, true)]
    [InlineData(20, false)] // the newspaper is gone
    public void A_sale_from_the_list_asks_first_if_the_newspapers_buyer_would_leave(int hour, bool asks)
    {
        const int tapOfTheBar = 20001;
        var player = game.PlayerData;
        var tip = game.GameData.AllNews.First(news => news.newsType == NewsType.SellingTip && news.InvestIdArray.Contains(Kiosk));
        (player.newsIds, player.hour) = ([tip.newsId], hour);
        game.DataManager.AddInvest(tapOfTheBar, Cost);
        player.myInvests[^1].sellDays = 0;
        var panel = new InvestPanel(game);
        panel.Open(game);

        game.Press("invest.sell");
        Assert.IsType(asks ? typeof(ConfirmDialog) : typeof(InvestSellPanel), game.Front());
        if (!asks) return;
        game.PressKey(Key.Escape);
        Assert.Same(panel, game.Front());
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void After_both_spins_leaving_asks_only_while_a_clip_can_bring_an_offer(bool hasClip)
    {
        const int CellWithoutBuyer = 3;
        var player = game.PlayerData;
        if (!hasClip) game.DataManager.SponsorClips.Watch("bank", ClipReward.InvestmentSale);
        var sale = game.DataManager.Investments.StartSale(player.myInvests[0], hasTip: true)!;
        while (sale.Spin(CellWithoutBuyer, blue: 0) != null) sale.Accept();
        new InvestSellPanel(game, sale).Open(game);
        game.DataManager.RefreshVitals();
        var pressure = player.press;

        game.Press("sale.end");

        if (hasClip) game.Press("sale.leave.confirm");
        Assert.Empty(game.Popups.Children);
        Assert.Equal(pressure + sale.PressureOfLeaving, player.press);
    }
}
