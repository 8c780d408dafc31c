using static LanternStreet.Tests.Core.TestLife;

namespace LanternStreet.Tests.Core.MiniGames;

/// <summary>The fizz game: its difficulty, and what an order costs and gives.</summary>
public class FizzTests(ITestOutputHelper output)
{
    readonly DataManager life = CreateLifeWith(null,
        ("Services", """{"id":4001,"serviceType":11,"servicePrice":12,"costTime":2,"press":-3,"energy":-1}"""),
        ("Contact", """{"id":24,"behavorID1":[1],"closeLevel":[20,70,160,300]}"""));

    PlayerData Player => life.PlayerData;

    [Fact]
    public void A_bot_with_a_reaction_of_250_ms_lasts_15_to_40_seconds()
    {
        var rounds = Enumerable.Range(0, 200).Select(seed => new FizzRound(new Random(seed))).ToList();
        foreach (var round in rounds) PlayUntil(round, () => round.Grab(), () => false);

        var seconds = rounds.Select(round => round.Seconds).Order().ToList();
        var bottles = rounds.Average(round => round.Bottles);
        output.WriteLine($"{seconds[0]:0.0} to {seconds[^1]:0.0} s, median {seconds[100]:0.0} s, {bottles:0.0} bottles");
        Assert.All(seconds, value => Assert.InRange(value, 15, 40));
    }

    [Fact]
    public void Nothing_moves_before_the_first_grab_and_a_player_who_does_nothing_falls()
    {
        var round = new FizzRound(new Random(1));
        round.Push(1);
        round.Step();
        Assert.Equal((0, 0), (round.Seconds, round.LeanSpeed));

        round.Grab();
        while (round.IsRunning) round.Step();
        Assert.InRange(round.Seconds, 4, 5);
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
        Assert.Equal((true, false), (round.Grab(), round.Grab()));
        Assert.Equal(25, round.Accuracy);
    }

    [Theory]
    [InlineData(100, 0, 0, 1)]
    [InlineData(100, 3, 36, 2)] // the third bottle comes after five seconds
    public void The_bottles_are_charged_and_booked_once(int money, int bottles, int paid, int closeness)
    {
        var order = Order(money, energy: 50);
        PlayUntil(order.Round, () => life.Fizz.Grab(order), () => order.Round.Bottles == bottles);
        Assert.Equal((money, 50 - bottles), (Player.money, Player.energy));

        life.Fizz.Settle(order);
        life.Fizz.Settle(order);

        Assert.Equal((paid, money - paid, paid, 20), (order.Bill, Player.money, Player.dayCashFlow.barCost, Player.hour));
        Assert.Equal(closeness, life.GetNpcById(ContactId.Barkeeper)!.close);
    }

    [Fact]
    public void An_order_counts_for_the_tasks_before_the_first_bottle()
    {
        Player.myTaskDaily = new MyTaskDaily { id = TaskId.Daily.DrinkAtBar };
        Order(money: 100, energy: 50);
        Assert.Equal(DailyTaskStatus.Done, Player.myTaskDaily.status);
    }

    [Theory]
    [InlineData(50, 3, false)]
    [InlineData(3, 3, true)] // the player collapses
    public void The_cash_does_not_end_the_round_and_pays_what_it_can(int energy, int bottles, bool isOver)
    {
        var order = Order(money: 20, energy);
        PlayUntil(order.Round, () => life.Fizz.Grab(order), () => order.Round.Bottles == bottles);
        Assert.Equal((bottles, isOver), (order.Round.Bottles, !order.Round.IsRunning));

        var result = life.Fizz.Settle(order);
        Assert.Equal((36, 20, 0, 20), (order.Bill, result.Paid, Player.money, Player.dayCashFlow.barCost));
    }

    [Fact]
    public void Bottles_that_cannot_lower_the_stress_are_counted()
    {
        Player.press = life.MinPressure + 4;
        var order = Order(money: 1000, energy: 50);
        PlayUntil(order.Round, () => life.Fizz.Grab(order), () => order.Round.Bottles == 5);
        Assert.Equal((-4, 3), (order.Effect.Pressure, order.BottlesWithoutRelief));
    }

    [Theory]
    [InlineData(9, 1, 39)]
    [InlineData(10, 40, 59)]
    public void The_rank_is_drawn_from_the_range_of_the_bottles(int bottles, int min, int max)
    {
        var ranks = Enumerable.Range(0, 300).Select(_ => RankAfterBottles()).ToList();
        Assert.Equal((min, max), (ranks.Min(), ranks.Max()));

        int RankAfterBottles()
        {
            var order = Order(money: 1000, energy: 50);
            order.Round.Grab();
            while (order.Round.Bottles < bottles)
            {
                if (order.Round.IsBottleInReach) order.Round.Grab();
                if (Math.Abs(order.Round.Lean) > 1) order.Round.Push(-Math.Sign(order.Round.Lean));
                order.Round.Step();
            }
            return life.Fizz.Settle(order).Rank;
        }
    }

    static void PlayUntil(FizzRound round, Action grab, Func<bool> isDone)
    {
        var bot = new FizzBot(round, grab);
        while (round.Phase != FizzPhase.Fallen && !isDone())
        {
            bot.Act();
            round.Step();
        }
    }

    FizzOrder Order(int money, int energy)
    {
        Player.hour = 18;
        Player.money = money;
        Player.energy = energy;
        return life.Fizz.Order(life.GameData.AllServices[0]);
    }
}
