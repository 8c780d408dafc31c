/*
 * Checks the ring game and the rules around it. ZeroGameManager is driven by Step until currentID
 * equals choosenID, and Touch then scores a hit; a wrong touch or a missed colour ends the run.
 * ZeroGameRules pays for the hits, keeps the best run and refuses a restart. Fixed seeds and a
 * fixed step make the runs repeatable.
 */
using LanternStreet.Core.MiniGames.Reflex;
using static LanternStreet.Tests.Core.TestLife;

namespace LanternStreet.Tests.Core.MiniGames.Reflex;

public class ReflexTests
{
    /// <summary>
    /// Small enough that a run does not jump over the chosen colour between two checks.
    /// </summary>
    const float Step = 1 / 120f;

    [Fact]
    public void A_hit_scores_speeds_the_ring_up_turns_it_around_and_asks_for_another_colour()
    {
        var run = new ZeroGameManager(new Random(1));
        for (var hits = 1; hits <= 20; hits++)
        {
            // The next colour must differ from the current one, or a second touch on the spot
            // would score again.
            Assert.NotEqual(run.currentID, run.choosenID);
            while (run.currentID != run.choosenID) run.Step(Step);

            Assert.True(run.Touch());

            // The speed grows by 7 with each hit, to 290 after 20, and the direction is -1 after
            // odd hits and 1 after even ones.
            Assert.Equal((hits, 150 + 7 * hits, hits % 2 == 0 ? 1 : -1), (run.CountDown, run.speed, run.direction));
        }
    }

    [Fact]
    public void A_wrong_click_ends_the_run()
    {
        // Right after a hit the ring is not yet on the new colour, so the next touch is a wrong
        // one.
        var run = RunWith(hits: 1);
        Assert.False(run.Touch());
        Assert.True(run.IsOver);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void A_missed_colour_ends_the_run(int hits)
    {
        var run = RunWith(hits);
        while (run.currentID != run.choosenID) run.Step(Step);
        // Reaching the chosen colour is harmless. The run ends when the ring leaves it untouched.
        Assert.False(run.IsOver);
        while (run.currentID == run.choosenID) run.Step(Step);
        Assert.Equal((true, hits), (run.IsOver, run.CountDown));
    }

    [Fact]
    public void A_double_click_at_the_start_does_not_end_the_run()
    {
        var run = new ZeroGameManager(new Random(1));
        run.Step(Step);

        // Before the first hit a wrong touch is refused without ending the run, unlike after it.
        Assert.False(run.Touch());

        Assert.False(run.IsOver);
    }

    [Fact]
    public void A_run_pays_no_more_than_the_same_hours_of_an_entry_job()
    {
        const int PayOfTwoHours = 90;
        // Sorted results of 200 seeded runs: index 10 marks the weakest twentieth and index 100
        // the median, whose award must lie between 45 and 90.
        int[] hits = [.. Enumerable.Range(0, 200).Select(seed => new ReflexBot().Play(new Random(seed))).Order()];

        Assert.InRange(hits[hits.Length / 20], 1, 5);
        Assert.InRange(ZeroGameRules.AwardFor(hits[hits.Length / 2]).Money, PayOfTwoHours / 2, PayOfTwoHours);
    }

    /// <summary>
    /// The first row just meets all three limits, and 0 means no refusal. Each other row moves one
    /// value over its limit.
    /// </summary>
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

    static ZeroGameManager RunWith(int hits)
    {
        var run = new ZeroGameManager(new Random(1));
        // Touches only when the colours match, so every touch is a hit. It returns directly after
        // the last one, before the ring has moved on.
        while (run.CountDown < hits)
        {
            while (run.currentID != run.choosenID) run.Step(Step);
            run.Touch();
        }
        return run;
    }
}
