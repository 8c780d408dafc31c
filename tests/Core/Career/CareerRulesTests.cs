/*
 * Checks what a promotion, a purchase of performance and a departure do to the player's job,
 * shift, money and top level. Each test gets a new life, and the constructor employs the player in
 * job 1 before the test runs. The tests then set performance, money or diamonds and call
 * life.Career, which changes the shared PlayerData.
 */
namespace LanternStreet.Tests.Core.Career;

/// <summary>Promotion and resignation in a career line of two jobs. The player has the first.</summary>
public class CareerRulesTests
{
    readonly DataManager life = TestLife.CreateLifeWith(null,
        ("Job", """
            {"id":1,"jobType":1,"jobLevel":1,"limitValue":100,"upTaskIds":[0],"dailyCost":100}
            {"id":2,"jobType":1,"jobLevel":2,"limitValue":7,"upTaskIds":[5]}
            """),
        ("JobTask", """{"id":5,"para1":3,"para2":500}"""));

    PlayerData Player => life.PlayerData;

    public CareerRulesTests() => life.Hiring.Employ(life.GetJobById(1)!);

    [Theory]
    [InlineData(79, CareerRules.Txt.PerformanceTooLow, 1)]
    [InlineData(80, 0, 2)]
    public void Enough_performance_promotes_and_allows_another_shift_today(int performance, int refusal, int job)
    {
        // The shift is settled first, so that ShiftOpen after the promotion can only come from the
        // promotion itself.
        life.Work.SettleShift(8, 0, default, WorkRules.NoGame);
        life.ChangeJobValue(performance);

        // The tuple is evaluated from left to right, so the refusal is read before Promote changes
        // the job.
        Assert.Equal((TestLife.RefusalWith(refusal), refusal == 0), (life.Career.RefusalOfPromotion(), life.Career.Promote()));

        Assert.Equal((job, refusal == 0 ? WorkRules.ShiftOpen : WorkRules.ShiftDone), (Player.job!.id, Player.dayWork));
    }

    [Theory]
    [InlineData(1, 95, 5, true, 100, 0)]
    [InlineData(1, 10, 4, false, 10, 4)]
    [InlineData(1, 100, 5, false, 100, 5)] // the performance is at its maximum
    [InlineData(2, 0, 5, true, 1, 0)]
    public void Performance_can_be_bought_for_diamonds_up_to_its_maximum(
        int job, int performance, int diamonds, bool bought, int performanceAfter, int diamondsAfter)
    {
        // Five diamonds raise 95 only to the limit of 100. In job 2, whose limit is 7, they still
        // add 1.
        life.Hiring.Employ(life.GetJobById(job)!);
        life.ChangeJobValue(performance);
        Player.Diamonds = diamonds;

        Assert.Equal(bought, life.Career.BuyPerformance());

        Assert.Equal((performanceAfter, diamondsAfter), (Player.job!.value, Player.Diamonds));
    }

    [Fact]
    public void A_job_that_was_left_no_longer_counts_for_living_costs_or_conditions()
    {
        Player.money = 1000;

        life.Career.LeaveJob();
        life.ChangeDate(0, 0, 1, 0, 0);

        // The job's daily cost of 100 would leave at most 900, so the lower bound of 950 proves
        // that it was not charged.
        Assert.InRange(Player.money, 950, 1000);
        Assert.False(life.CheckWorkLevel(1));
    }

    [Fact]
    public void About_one_resignation_in_ten_is_refused()
    {
        var refusals = 0;
        for (var i = 0; i < 1000; i++)
        {
            // A successful resignation ends the job, so each round has to employ the player again.
            life.Hiring.Employ(life.GetJobById(1)!);
            if (life.Career.Resign()) Assert.False(Player.isEmployee);
            else refusals++;
        }

        Assert.InRange(refusals, 60, 140);
        Assert.Equal(1, Player.TopJobLevel);
    }
}
