using LanternStreet.Core.MiniGames.Reflex;
using static LanternStreet.Tests.Core.TestLife;

namespace LanternStreet.Tests.Core.MiniGames.Reflex;

public class ReflexTests
{
    const float Step = 1 / 120f;

    [Fact]
    public void A_hit_scores_speeds_the_ring_up_turns_it_around_and_asks_for_another_colour()
    {
        var run = new ZeroGameManager(new Random(1));
        for (var hits = 1; hits <= 20; hits++)
        {
            Assert.NotEqual(run.currentID, run.choosenID);
            while (run.currentID != run.choosenID) run.Step(Step);

            Assert.True(run.Touch());

            Assert.Equal((hits, 150 + 7 * hits, hits % 2 == 0 ? 1 : -1), (run.CountDown, run.speed, run.direction));
        }
    }

    [Fact]
    public void A_wrong_click_ends_the_run_and_so_does_a_missed_colour_after_the_first_hit()
    {
        var clicked = new ZeroGameManager(new Random(1));
        while (clicked.currentID != clicked.choosenID) clicked.Step(Step);
        Assert.True(clicked.Touch());
        Assert.False(clicked.Touch());
        Assert.True(clicked.IsOver);

        var missed = new ZeroGameManager(new Random(1));
        Turn(missed);
        Assert.False(missed.IsOver);
        while (missed.currentID != missed.choosenID) missed.Step(Step);
        Assert.True(missed.Touch());
        Turn(missed);
        Assert.True(missed.IsOver);
        Assert.Equal(1, missed.CountDown);

        static void Turn(ZeroGameManager run)
        {
            for (var second = 0f; second < 2.5f; second += Step) run.Step(Step);
        }
    }

    [Fact]
    public void A_double_click_at_the_start_does_not_end_the_run()
    {
        var run = new ZeroGameManager(new Random(1));
        run.Step(Step);

        Assert.False(run.Touch());

        Assert.False(run.IsOver);
    }

    [Fact]
    public void A_run_pays_no_more_than_the_same_hours_of_an_entry_job()
    {
        const int PayOfTwoHours = 90;
        int[] hits = [.. Enumerable.Range(0, 200).Select(seed => new ReflexBot().Play(new Random(seed))).Order()];

        Assert.InRange(hits[hits.Length / 20], 1, 5);
        Assert.InRange(ZeroGameRules.AwardFor(hits[hits.Length / 2]).Money, PayOfTwoHours / 2, PayOfTwoHours);
    }

    [Theory]
    [InlineData(21, 30, 10, 0)]
    [InlineData(22, 30, 10, SharedTxt.ClosingTime)]
    [InlineData(12, 29, 10, SharedTxt.NoMoney)]
    [InlineData(12, 30, 9, SharedTxt.TooTired)]
    public void Another_run_needs_time_money_and_energy(int hour, int money, int energy, int refusal)
    {
        var life = CreateLifeWith(null);
        (life.PlayerData.hour, life.PlayerData.money, life.PlayerData.energy) = (hour, money, energy);

        Assert.Equal(RefusalWith(refusal), new ZeroGameRules(life, new MemorySettings()).RefusalOfRestart());
    }

    [Fact]
    public void Only_a_better_run_replaces_the_best()
    {
        var rules = new ZeroGameRules(CreateLifeWith(null), new MemorySettings());

        foreach (var hits in (int[])[5, 12, 7]) rules.FinishRun(hits);

        Assert.Equal(12, rules.Best);
    }
}
