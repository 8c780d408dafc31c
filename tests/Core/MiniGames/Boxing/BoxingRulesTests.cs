/*
 * Checks what boxing costs and gives outside the ring: the entrance, the conditions for a bout,
 * and the booking of a win or a loss. Two opponents are defined in JSON, a weak one for up to 60
 * points and a very strong one from 61 points on. A bout begins with EnterLogic, is stepped until
 * its match is over, and is then booked by Settle and, if wanted, raised by Double. The order
 * matters, because Settle books nothing while the match still runs.
 */
using LanternStreet.Core.MiniGames.Boxing;
using static LanternStreet.Tests.Core.TestLife;

namespace LanternStreet.Tests.Core.MiniGames.Boxing;

public class BoxingRulesTests
{
    /// <summary>
    /// These are text ids from the table below: belowID of the second boxer and higherID of the
    /// first.
    /// </summary>
    const int TooWeak = 101;
    const int TooStrong = 102;
    const int Closed = 15155;

    /// <summary>
    /// xUnit creates the class anew for each test case, so no case sees the coins or points of
    /// another.
    /// </summary>
    readonly DataManager life = CreateLifeWith(null, ("Boxer", """
        {"id":1,"hp":10,"power":1,"punchRate":1,"speed":1,"reach":[2,2],"pointRange":[0,60],"higherID":102,"costTime":2,"awardMoney":100,"awardPoint":25,"costMoney":50,"costPoint":10,"winAttrs":[1,2,3],"loseAttrs":[1,0,0]}
        {"id":2,"hp":10000,"power":1000,"punchRate":3,"speed":35,"reach":[2.5,2.5],"pointRange":[61],"belowID":101,"costTime":2,"costMoney":200,"costPoint":10,"winAttrs":[0,0,0],"loseAttrs":[1,0,0]}
        """));

    PlayerData Player => life.PlayerData;
    BoxingRules Rules => life.Boxing;

    public BoxingRulesTests()
    {
        Player.hour = 10;
        Player.money = 1000;
        // Two diamonds are just the price of one bout.
        Player.Diamonds = 2;
        life.OpenCashFlow();
    }

    [Theory]
    [InlineData(5, 50, 2, Closed)]
    [InlineData(6, 50, 2, 0)]
    [InlineData(15, 49, 2, SharedTxt.NoMoney)]
    [InlineData(15, 50, 1, SharedTxt.NoDiamonds)]
    [InlineData(16, 50, 2, Closed)]
    public void The_way_in_costs_coins_only_if_it_is_not_refused(int hour, int money, int diamonds, int refusal)
    {
        (Player.hour, Player.money, Player.Diamonds) = (hour, money, diamonds);

        // The entrance is open from 6 to 15 o'clock. It also asks for the two diamonds of a bout,
        // although only coins are paid here.
        Assert.Equal(RefusalWith(refusal), Rules.RefusalOfEntrance());
        // Called even after a refusal, to show that it then takes nothing.
        Rules.PayEntrance();
        Assert.Equal(refusal == 0 ? money - BoxingRules.EntrancePrice : money, Player.money);
    }

    [Theory]
    [InlineData(1, 0, 2, 0)]
    [InlineData(1, 60, 2, 0)]
    [InlineData(1, 61, 2, TooStrong)]
    [InlineData(2, 60, 2, TooWeak)]
    [InlineData(2, 61, 2, 0)]
    [InlineData(2, 9999, 2, 0)]
    [InlineData(1, 0, 1, SharedTxt.NoDiamonds)]
    public void A_bout_costs_diamonds_only_if_it_is_not_refused(int opponent, int points, int diamonds, int refusal)
    {
        (Player.boxingPoints, Player.Diamonds) = (points, diamonds);
        var boxer = Rules.Opponents[opponent - 1];

        Assert.Equal(RefusalWith(refusal), Rules.RefusalOfBout(boxer));
        // A refused bout is null, and the diamonds stay: a player with one diamond keeps it.
        Assert.Equal(refusal == 0, Rules.EnterLogic(boxer) != null);
        Assert.Equal(refusal == 0 ? 0 : diamonds, Player.Diamonds);
    }

    [Fact]
    public void A_win_is_booked_once_and_doubled_once()
    {
        Player.healthy = 100;
        (Player.foresight, Player.passion, Player.iq) = (0, 0, 0);
        var bout = Rules.EnterLogic(Rules.Opponents[0])!;
        // The match has not been boxed yet, so this call must change nothing and must not use up
        // the real booking that follows.
        Rules.Settle(bout);
        Assert.Equal((1000, 0), (Player.money, Player.boxingWins));

        var bot = new BoxingBot(bout.Match, reactionSeconds: .2f, new Random(1));
        while (!bout.Match.IsOver) bout.Match.Step(bot.Act());
        for (var time = 0; time < 2; time++) Rules.Settle(bout);
        // The win brings 100 coins and 25 points, and the bout takes two hours, from 10 to 12.
        Assert.Equal((1100, 1, 25, 12), (Player.money, Player.boxingWins, Player.boxingPoints, Player.hour));
        Assert.Equal((1, 2, 3), (Player.foresight, Player.passion, Player.iq));

        for (var time = 0; time < 2; time++) Rules.Double(bout);
        // Doubling pays the coins and the attributes a second time, but not the points.
        Assert.Equal((1200, 25), (Player.money, Player.boxingPoints));
        Assert.Equal((2, 4, 6), (Player.foresight, Player.passion, Player.iq));
    }

    [Fact]
    public void A_loss_takes_no_more_coins_and_points_than_the_player_has()
    {
        (Player.boxingPoints, Player.money) = (61, 150);
        var bout = Rules.EnterLogic(Rules.Opponents[1])!;
        while (!bout.Match.IsOver) bout.Match.Step(default);
        // The player needed 61 points to enter. Now he has fewer than the 10 that a loss costs, so
        // the result must stop at 0.
        Player.boxingPoints = 4;
        Rules.Settle(bout);
        Rules.Double(bout);

        Assert.Equal((0, 0, 0), (Player.money, Player.boxingPoints, Player.boxingWins));
        // The loss costs 200 coins, but only the 150 that were there are booked, and all of them
        // as gym cost.
        Assert.Equal((150, 0), (Player.dayCashFlow.gymCost, Player.dayCashFlow.mishapCost));
    }

    [Fact]
    public void Kung_fu_lessons_make_the_player_stronger()
    {
        Player.healthy = 80;
        Player.learnkongfu = 10;
        // The templates are compared by value, so settings that are not named here must have their
        // defaults as well.
        Assert.Equal(new FighterTemplate(Health: 130, PunchPower: 15), FighterTemplate.Of(Player));
    }
}
