using LanternStreet.Game.Finance.Estate;

namespace LanternStreet.Tests.Finance;

public class AgentPanelTests
{
    readonly GameStage game = TestGame.Create();

    [Theory]
    [InlineData(3000, 800)]
    [InlineData(90, 0)] // the agent accepts whatever cash there is
    public void The_first_room_is_rented_with_any_amount_of_cash(long money, long moneyLeft)
    {
        game.PlayerData.money = money;
        new AgentPanel(game).Open();
        game.Advance(1);

        game.Press("agent.rent");

        var player = game.PlayerData;
        Assert.Equal((FirstDayStep.GoHome, HouseId.BoxRoom), (player.gameStatus, player.myHouse.id));
        Assert.Equal((moneyLeft, true), (player.money, player.payRent));
        Assert.Equal([LetterId.FromEstateAgent], player.getLetters.Select(letter => letter.id));
        Assert.Equal(money - moneyLeft, player.moneyFluList[^1].rent);
        Assert.Null(game.Root.Find("agent.rent"));
    }

    [Fact]
    public void A_visit_finishes_the_guided_task_to_look_at_homes()
    {
        var player = game.PlayerData;
        player.gameStatus = FirstDayStep.Over;
        var task = game.GameData.AllTaskFollows.First(row => row.action == TaskId.Guided.LookAtHomes);
        player.myTaskFollows = [new MyTaskFollow { id = task.id }];
        game.DataManager.StartMyTaskFollow();

        new AgentPanel(game).Open();
        game.Advance(1);

        Assert.Equal(GuidedTaskStatus.Done, player.myTaskFollows[0].status);
    }

    [Fact]
    public void A_home_is_bought_only_after_the_confirmation()
    {
        game.PlayerData.gameStatus = FirstDayStep.Over;
        game.PlayerData.money = 91_500;
        new AgentPanel(game).Open();
        game.Advance(1);

        game.Press(game.Front().All<HomeCard>().ElementAt(1));
        game.PressButton(SharedTxt.Buy);
        Assert.False(game.PlayerData.hasHome);
        game.PressButton(AgentPanel.Txt.Pay);

        var player = game.PlayerData;
        Assert.Equal((true, HouseId.RoomWithYard, 500L), (player.hasHome, player.myHouse.id, player.money));
    }

    [Theory]
    [InlineData(HouseId.RoomWithYard, 2, "211,000", true)] // 283,000 less 72,000 for the old home
    [InlineData(HouseId.RoomWithYard, 3, null, false)] // homes are bought in order
    [InlineData(HouseId.Lighthouse, 3, null, false)] // the old home is worth more than this one
    public void The_button_has_a_price_only_if_the_home_can_be_bought_and_a_trade_in_is_named(
        int home, int card, string? price, bool namesTradeIn)
    {
        var player = game.PlayerData;
        (player.gameStatus, player.hasHome, player.myHouse.id) = (FirstDayStep.Over, true, home);
        new AgentPanel(game).Open();
        game.Advance(1);

        game.Press(game.Front().All<HomeCard>().ElementAt(card));

        Assert.Equal(price, ((Button)game.Get("agent.deal")).Price);
        var tradeIn = string.Format(game.Text(AgentPanel.Txt.LessTradeIn), 72_000);
        Assert.Equal(namesTradeIn, game.Front().Texts().Any(text => text.Contains(tradeIn)));
    }
}
