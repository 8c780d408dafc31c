using LanternStreet.Game.Shopping.Stall;
using LanternStreet.Game.Street.City;

namespace LanternStreet.Tests.Shopping;

/// <summary>The night stall's rules and screens, with the real tables.</summary>
public sealed class StallTests
{
    // Goods that cost 15 and 32 in the shop.
    const int Charm = 82;
    const int Scarf = 87;

    const int Cash = 1000;
    const int RainCell = 6;

    readonly GameStage game = TestGame.Create();

    DataManager Life => game.DataManager;
    PlayerData Player => game.PlayerData;

    public StallTests()
    {
        Player.gameStatus = FirstDayStep.Over;
        Player.seasonTip = int.MaxValue;
        Player.money = Cash;
        Player.hour = 18;
        Player.minute = 0;
        Player.energy = 80;
        Player.press = 30;
        Life.AddProp(Charm, 1);
        Life.AddProp(Scarf, 3);
    }

    [Theory]
    [InlineData(2, 0, StallOutcome.OnePiece, 22, 3)] // 22.5 rounds to the even number
    [InlineData(4, 0, StallOutcome.OnePiece, 48, 3)]
    [InlineData(12, 0, StallOutcome.NoSale, 0, 4)] // an empty slot
    [InlineData(2, 15, StallOutcome.Everything, 166, 0)]
    [InlineData(19, 1, StallOutcome.Everything, 166, 0)]
    [InlineData(19, 2, StallOutcome.NoSale, 0, 4)]
    [InlineData(16, 0, StallOutcome.Rain, 0, 4)]
    public void A_stop_is_charged_paid_and_booked_once(int yellow, int blue, StallOutcome outcome, int coins, int piecesLeft)
    {
        var session = OpenWithAllGoods(1.5m);

        Assert.Equal(outcome, PlayRound(session, yellow, blue).Outcome);
        Assert.Null(session.stopLogic(yellow, blue));

        Assert.Equal((Cash + coins, coins, coins), (Player.money, Player.moneyFluList[^1].stall, Player.dayCashFlow.stall));
        Assert.Equal((piecesLeft, 20, 70), (Life.getInventoryNums(), Player.hour, Player.energy));
    }

    [Fact]
    public void A_sold_out_good_makes_room_and_the_market_closes_at_ten()
    {
        var session = OpenWithAllGoods(1.5m);

        Assert.Equal(Charm, PlayRound(session, 2).Sales.Single().GoodsId);
        Assert.Equal(new StallSale(Scarf, Slot: 0, Pieces: 3, Coins: 144), PlayRound(session, 8).Sales.Single());

        Assert.Equal(Refusal.Of(StallSession.Txt.ClosingTime), session.RefusalOfSpin());
        Assert.False(session.StartSpin());
    }

    [Fact]
    public void An_opening_counts_once_and_only_when_a_round_is_played()
    {
        var task = new MyWeekTask { id = TaskId.Week.OpenStall, maxValue = 2 };
        Player.myWeekTasks.Add(task);
        OpenWithAllGoods(1.5m).StartSpin();
        Assert.Equal((30, true), (Player.press, Player.SetStall));

        var session = OpenWithAllGoods(1.5m);
        PlayRound(session, 3);
        PlayRound(session, 3);
        Assert.Equal((25, false), (Player.press, Life.CheckMyWeekTaskFinished(task.id)));

        Player.hour = 16;
        PlayRound(OpenWithAllGoods(1.5m), 3);
        Assert.True(Life.CheckMyWeekTaskFinished(task.id));
    }

    [Fact]
    public void A_stall_opens_at_the_price_of_the_shop_and_returns_to_it_when_it_is_emptied()
    {
        var session = OpenWithAllGoods(9);
        Assert.Equal((3, 2 * (15 + 3 * 32)), (session.priceTimes, session.StockProfit));
        foreach (var good in session.onSaleList.ToArray()) session.delRightData(good.propId);
        session.clickPend(Life.Stall.Goods[0]);
        Assert.Equal((1, 0), (session.priceTimes, session.StockProfit));
    }

    [Fact]
    public void The_player_picks_goods_stops_the_lights_and_packs_up()
    {
        game.LoadScene(SceneName.Map);
        game.Doors.Enter(PlaceId.NightStall);
        Assert.Contains(game.Text(StallSession.Txt.NothingPicked), game.Front().Texts());

        game.Press($"stall.good.{Scarf}");
        game.Press("stall.price");
        game.Press("stall.open");
        game.Press("rules.close");
        var ring = Assert.IsType<StallGame>(game.Front()).Ring;
        game.PressKey(Key.Space); // starts nothing, because a round costs an hour
        game.Press("stall.start");
        game.WaitUntil(() => ring.CanStop);
        while (ring.LitCells.Outer != 8) game.Advance(.01);
        game.PressKey(Key.Space);
        game.Press("stall.finish");
        Assert.Contains($"+{3 * (64 - 32)}", game.Front().Texts());
        game.Press("stall.done");

        Assert.Equal((Cash + 3 * 64, 1), (Player.money, Life.getInventoryNums()));
        Assert.Null(game.Popups.Top);
    }

    [Theory]
    [InlineData(StallRules.PiecesForGoodEvening - 1, false)]
    [InlineData(StallRules.PiecesForGoodEvening, true)]
    public void A_ride_with_only_a_few_pieces_of_each_good_is_asked_about(int scarves, bool ridesAtOnce)
    {
        Player.UnlockStall = UnlockState.FirstVisit;
        Life.AddProp(Scarf, scarves - 3);
        game.LoadScene(SceneName.Map);
        game.Press<BuildingView>(building => building.Spot.Id == PlaceId.NightStall, thenWait: 6);
        Assert.Equal(ridesAtOnce, game.Popups.All<StallPanel>().Any());
    }

    [Fact]
    public void Packing_up_before_the_first_round_leads_back_to_the_setup()
    {
        var panel = new StallPanel(game);
        panel.Open();
        panel.TogglePick(Life.Stall.Goods[0]);
        game.Press("stall.open");
        game.Press("rules.close");
        game.Press("stall.start");
        game.Press("game.leave");

        Assert.Same(panel, game.Front());
        Assert.Single(panel.Session.onSaleList);
        Assert.True(panel.Session.StartSpin());
    }

    [Theory]
    [InlineData("clip", 4)]
    [InlineData("discard", 1)]
    [InlineData("quit", 1)]
    public void Only_a_clip_saves_the_goods_on_the_stall_from_rain(string choice, int piecesLeft)
    {
        var session = OpenWithAllGoods(1.5m);
        session.SetPieces(session.onSaleList[1], 2);
        var screen = new StallGame(game, session) { ShowsRulesAtFirstPlay = false };
        screen.Open();
        game.Press("stall.start");
        screen.StopAt(RainCell, 0);

        if (choice == "clip")
        {
            game.PressClipButton();
            game.WaitUntil(() => !session.IsRaining, timeout: 30);
        }
        if (choice == "discard") game.Press("stall.discard");
        screen.SettleOnQuit();

        Assert.Equal((piecesLeft, Cash), (Life.getInventoryNums(), Player.money));
        Assert.Equal(choice == "clip" ? 0 : -(15 + 2 * 32), session.Profit);
    }

    [Fact]
    public void Whoever_sells_to_the_last_of_the_energy_packs_up_before_falling_asleep()
    {
        Player.rentHome = true;
        Player.energy = StallSession.EnergyPerRound;
        game.LoadScene(SceneName.Map);
        var screen = new StallGame(game, OpenWithAllGoods(1.5m)) { ShowsRulesAtFirstPlay = false };
        screen.Open();
        game.Press("stall.start");
        screen.StopAt(RainCell, 0);
        game.Advance(3);
        Assert.Same(screen, game.Front());

        game.Press("stall.discard");
        game.Press("stall.finish");
        game.Press("stall.done", thenWait: 0);
        game.WaitUntil(() => Player.hour == SleepRules.WakeUpHour);

        Assert.False(Life.Stall.CreateSession().IsRaining);
    }

    StallSession OpenWithAllGoods(decimal priceTimes)
    {
        var session = Life.Stall.CreateSession();
        foreach (var good in Life.Stall.Goods) session.clickPend(good);
        session.ChangePrice(priceTimes);
        return session;
    }

    static StallResult PlayRound(StallSession session, int yellow, int blue = 0)
    {
        Assert.True(session.StartSpin());
        return session.stopLogic(yellow, blue)!;
    }
}
