using LanternStreet.Game.Finance.Invest;

namespace LanternStreet.Tests.Finance;

public class InvestSellPanelTests
{
    const int Kiosk = 10002;
    const int SoldFromList = 20001;
    const int Cost = 4_000;

    /// <summary>An outer cell that brings a triple offer, wherever the inner light is.</summary>
    const int TripleOffer = 8;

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
        foreach (var name in new[] { "sale.free", "sale.accept", "sale.done" }) game.Press(name);

        Assert.Equal(3 * Cost, game.PlayerData.money);
        Assert.Equal(0, game.PlayerData.FirstNewsInvest);
        Assert.Empty(game.Popups.Children);
    }

    [Fact]
    public void A_sale_from_the_list_takes_a_stop_and_an_answer()
    {
        game.PlayerData.myInvests[0].id = SoldFromList;
        new InvestPanel(game).Open(game);
        game.Press("invest.sell");
        var panel = game.Popups.All<InvestSellPanel>().Single();
        panel.StopAt(TripleOffer, 0);
        game.Advance(1);
        game.Press("sale.accept");
        game.Advance(4);

        Assert.Empty(game.Popups.Children);
        Assert.Equal(3 * Cost, game.PlayerData.money);
    }

    [Fact]
    public void The_lights_that_are_lit_decide_and_the_player_cannot_run_from_it()
    {
        var sale = game.DataManager.Investments.StartSale(game.PlayerData.myInvests[0], hasTip: true)!;
        var panel = new InvestSellPanel(game, sale);
        panel.Open(game);
        var ring = panel.All<DoubleLampRing>().Single();
        game.WaitUntil(() => ring.CanStop);
        var lit = ring.LitCells;
        game.Press("sale.stop");

        Assert.Equal(lit, ring.LitCells);
        Assert.Equal(sale.Roulette.OutcomeAt(lit.Outer, lit.Inner), sale.Pending);
        game.PressKey(Key.Escape);
        Assert.Same(panel, game.Front());
    }

    [Fact]
    public void Leaving_asks_first_and_locks_the_sell_button_for_today()
    {
        InvestPanel.showPanel2(game, [Kiosk]);
        foreach (var name in new[] { "sale.leave", "sale.leave.confirm" }) game.Press(name);

        Assert.IsType<InvestPanel>(game.Front());
        Assert.True(((Button)game.Get("invest.sell")).Disabled);
    }
}
