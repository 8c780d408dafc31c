using System.Globalization;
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

    [Fact]
    public void The_guided_first_sale_brings_three_times_the_cost_without_a_clip()
    {
        (game.PlayerData.year, game.PlayerData.month, game.PlayerData.day) = (1999, 1, 11);
        game.PlayerData.FirstNewsInvest = 6;
        InvestPanel.showPanel2(game, [Kiosk]);
        foreach (var name in new[] { "invest.sell", "sale.free", "sale.accept", "sale.done" }) game.Press(name);

        Assert.Equal(3 * Cost, game.PlayerData.money);
        Assert.Equal(0, game.PlayerData.FirstNewsInvest);
        Assert.Empty(game.Popups.Children);
    }

    [Theory]
    [InlineData(0, "Stress −10 (minimum in your home: 15)", null)]
    [InlineData(4, "Stress −4", "Stress −4")]
    public void An_offer_promises_only_the_stress_that_can_still_go(int aboveMinimum, string offer, string? result)
    {
        game.SetLanguage(Language.English);
        game.PlayerData.press = game.DataManager.MinPressure + aboveMinimum;
        (game.PlayerData.year, game.PlayerData.month, game.PlayerData.day) = (1999, 1, 11); // the triple offer is free
        InvestPanel.showPanel2(game, [Kiosk]);
        foreach (var name in new[] { "invest.sell", "sale.free" }) game.Press(name);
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

    /// <summary>The player can only work it out if both leave out the invested sum, and if no accident costs more than the cash.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(5_000)]
    [InlineData(50_000)]
    public void The_average_of_a_spin_follows_from_the_profits_and_chances_above_it(int cash)
    {
        game.PlayerData.money = cash;
        var sale = game.DataManager.Investments.StartSale(game.PlayerData.myInvests[0], hasTip: true)!;
        new InvestSellPanel(game, sale).Open(game);
        var texts = game.Front().Texts().ToList();

        // The chance stands behind the profit, and the average below the last chance.
        var average = texts.Zip(texts.Skip(1)).Where(pair => pair.Second.EndsWith('%'))
            .Sum(pair => Number(pair.First) * Number(pair.Second.TrimEnd('%')) / 100);
        var shownAverage = texts[texts.FindLastIndex(text => text.EndsWith('%')) + 1];

        Assert.Equal(Math.Abs(average), Number(string.Concat(shownAverage.Where(char.IsAsciiDigit))), tolerance: 10);

        static double Number(string text) => double.Parse(text.Replace('−', '-'), CultureInfo.InvariantCulture);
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
