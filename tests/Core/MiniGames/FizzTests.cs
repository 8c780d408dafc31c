/*
 * Checks the fizz game from the balance of a single round to the bill, the closeness and the rank
 * after it. A FizzRound holds only the play: it is stepped, pushed and grabbed, and knows nothing
 * of money. A FizzOrder joins a round to a drink, and life.Fizz applies the effects of each bottle
 * on Grab and the money, time and rank on Settle. PlayUntil lets a FizzBot play either of them,
 * depending on the grab action it is given.
 */
using static LanternStreet.Tests.Core.TestLife;

namespace LanternStreet.Tests.Core.MiniGames;

/// <summary>The fizz game: its difficulty, and what an order costs and gives.</summary>
public class FizzTests(ITestOutputHelper output)
{
    const int TiringDrink = 4001;
    const int RefreshingDrink = 4003;

    /// <summary>
    /// The first drink takes energy and stress with each bottle, while the second has no such
    /// effects. The contact is the barkeeper, whose closeness grows with the orders.
    /// </summary>
    readonly DataManager life = CreateLifeWith(null,
        ("Services", """
            {"id":4001,"serviceType":11,"servicePrice":12,"costTime":2,"press":-3,"energy":-1}
            {"id":4003,"serviceType":11,"servicePrice":12,"costTime":2}
            """),
        ("Contact", """{"id":24,"behavorID1":[1],"closeLevel":[20,70,160,300]}"""));

    PlayerData Player => life.PlayerData;

    [Theory]
    [InlineData(.5f, 10, 49)]
    [InlineData(.25f, 50, 149)]
    [InlineData(.2f, 150, 200)]
    public void Slow_good_and_excellent_players_reach_the_ranks_from_the_second_to_the_last(float reaction, int min, int max)
    {
        int[] bottles = [.. Enumerable.Range(0, 100).Select(BottlesOf).Order()];

        output.WriteLine($"{bottles[0]} to {bottles[^1]} bottles, median {bottles[50]}");
        // The results are sorted, so index 50 is the median. The limits are those at which the
        // rank ranges change in the last test, so a slow player typically reaches the second range
        // and an excellent one the last.
        Assert.InRange(bottles[50], min, max);

        int BottlesOf(int seed)
        {
            // There is no order here, so neither money nor energy can end the round early.
            var round = new FizzRound(new Random(seed));
            PlayUntil(round, () => round.Grab(), () => false, reaction);
            return round.Bottles;
        }
    }

    [Fact]
    public void Nothing_moves_before_the_first_grab_and_a_player_who_does_nothing_falls()
    {
        var round = new FizzRound(new Random(1));
        // The push comes before the first grab and must have no effect on the lean.
        round.Push(1);
        round.Step();
        Assert.Equal((0, 0), (round.Seconds, round.LeanSpeed));

        round.Grab();
        while (round.IsRunning) round.Step();
        Assert.InRange(round.Seconds, 7, 9);
        // The grab that starts the round is already counted as an attempt.
        Assert.Equal((0, 1, 0), (round.Bottles, round.Attempts, round.Accuracy));
    }

    [Fact]
    public void A_bottle_is_caught_only_inside_the_frame_and_only_once()
    {
        var round = new FizzRound(new Random(1));
        round.Grab();
        while (round.Phase != FizzPhase.BottleSliding) round.Step();
        Assert.False(round.Grab());

        while (round.BottleX < FizzRound.CatchStart) round.Step();
        // The first grab takes the bottle, and the second finds nothing left to take.
        Assert.Equal((true, false), (round.Grab(), round.Grab()));
        // One bottle in four grabs makes 25 percent: the starting grab, the early one and the
        // repeated one count too.
        Assert.Equal(25, round.Accuracy);
    }

    [Theory]
    [InlineData(100, 0, 0, 1)]
    [InlineData(100, 3, 36, 2)] // the third bottle comes after five seconds
    public void The_bottles_are_charged_and_booked_once(int money, int bottles, int paid, int closeness)
    {
        var order = Order(money, energy: 50);
        PlayUntil(order.Round, () => life.Fizz.Grab(order), () => order.Round.Bottles == bottles);
        // Energy goes with each bottle, but the money stays untouched until the order is settled.
        Assert.Equal((money, 50 - bottles), (Player.money, Player.energy));

        life.Fizz.Settle(order);
        life.Fizz.Settle(order);

        // Three bottles at 12 make 36, although Settle is called twice. The two hours from 18 to
        // 20 pass even without a bottle.
        Assert.Equal((paid, money - paid, paid, 20), (order.Bill, Player.money, Player.dayCashFlow.barCost, Player.hour));
        Assert.Equal(closeness, life.GetNpcById(ContactId.Barkeeper)!.close);
    }

    [Fact]
    public void An_order_counts_for_the_tasks_before_the_first_bottle()
    {
        Player.myTaskDaily = new MyTaskDaily { id = TaskId.Daily.DrinkAtBar };
        Order(money: 100, energy: 50);
        // The round has not even been started, so placing the order alone must complete the task.
        Assert.Equal(DailyTaskStatus.Done, Player.myTaskDaily.status);
    }

    [Theory]
    [InlineData(50, 3, false)]
    [InlineData(3, 3, true)] // the player collapses
    public void The_cash_does_not_end_the_round_and_pays_what_it_can(int energy, int bottles, bool isOver)
    {
        var order = Order(money: 20, energy);
        PlayUntil(order.Round, () => life.Fizz.Grab(order), () => order.Round.Bottles == bottles);
        // Three bottles cost 36, more than the 20 coins, and the round goes on. With 3 energy the
        // third bottle uses up the last of it and ends the round.
        Assert.Equal((bottles, isOver), (order.Round.Bottles, !order.Round.IsRunning));

        var result = life.Fizz.Settle(order);
        // The bill keeps the full price, while only the 20 coins that the player has are paid and
        // booked.
        Assert.Equal((36, 20, 0, 20), (order.Bill, result.Paid, Player.money, Player.dayCashFlow.barCost));
    }

    [Fact]
    public void Bottles_that_cannot_lower_the_stress_are_counted()
    {
        Player.press = life.MinPressure + 4;
        var order = Order(money: 1000, energy: 50);
        PlayUntil(order.Round, () => life.Fizz.Grab(order), () => order.Round.Bottles == 5);
        // There are 4 points of stress to lose and a bottle takes 3. The first lowers it by 3 and
        // the second by the last 1, so the other three bring no relief.
        Assert.Equal((-4, 3), (order.Effect.Pressure, order.BottlesWithoutRelief));
    }

    [Theory]
    [InlineData(9, 1, 39)]
    [InlineData(10, 40, 59)]
    [InlineData(49, 40, 59)]
    [InlineData(50, 60, 89)]
    [InlineData(150, 90, 99)]
    public void The_rank_is_drawn_from_the_range_of_the_bottles(int bottles, int min, int max)
    {
        var ranks = Enumerable.Range(0, 300).Select(_ => RankAfterBottles()).ToList();
        // Both ends of the range must be drawn, not merely kept, which is why there are 300 draws.
        Assert.Equal((min, max), (ranks.Min(), ranks.Max()));

        int RankAfterBottles()
        {
            // This drink takes no energy. With the tiring one, 50 energy would not last for 150
            // bottles.
            var order = Order(money: 1000, energy: 50, RefreshingDrink);
            order.Round.Grab();
            while (order.Round.Bottles < bottles)
            {
                // Grabbing only within reach and pushing against the lean keeps the round upright
                // for as long as needed, without the reaction time of a bot.
                if (order.Round.IsBottleInReach) order.Round.Grab();
                if (Math.Abs(order.Round.Lean) > 1) order.Round.Push(-Math.Sign(order.Round.Lean));
                order.Round.Step();
            }
            return life.Fizz.Settle(order).Rank;
        }
    }

    static void PlayUntil(FizzRound round, Action grab, Func<bool> isDone, float reaction = .25f)
    {
        // The bot also makes the grab that starts the round. The condition is checked before each
        // step, so a goal of no bottles returns at once.
        var bot = new FizzBot(round, grab, reaction);
        while (round.Phase != FizzPhase.Fallen && !isDone())
        {
            bot.Act();
            round.Step();
        }
    }

    FizzOrder Order(int money, int energy, int drink = TiringDrink)
    {
        // This overwrites the player's hour, money and energy, so a test has to set anything else
        // it needs apart from them.
        Player.hour = 18;
        Player.money = money;
        Player.energy = energy;
        return life.Fizz.Order(life.GameData.AllServices.Find(drink)!);
    }
}
