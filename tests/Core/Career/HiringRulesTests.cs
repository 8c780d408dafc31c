/*
 * Checks which jobs the player can get, which offer is best, and what being hired changes. Most
 * tests build a Job in code, set the player's certificates, attributes or credit, and ask
 * life.Hiring for the refusal; Apply and Employ then give the player the job. The job tests
 * without a table row work because the rules read the Job they are handed. Only the test of the
 * best offer needs job tables, and it creates its own life for them.
 */
using static LanternStreet.Tests.Core.TestLife;

namespace LanternStreet.Tests.Core.Career;

/// <summary>The player has 100 of every attribute. Certificate 14 is the university degree.</summary>
public class HiringRulesTests
{
    readonly DataManager life = CreateLifeWith(null, ("Certificate", """
        {"id":7}
        {"id":8}
        {"id":14}
        """), ("Profession", """{"id":3}"""), ("JobTask", """{"id":1,"para1":9,"para2":2}"""));

    PlayerData Player => life.PlayerData;

    public HiringRulesTests()
    {
        // Credit of 100 is above the 60 that the bank demands, so it stands in the way only where
        // a test lowers it.
        Player.credit = 100;
        Player.gameStatus = FirstDayStep.Over;
    }

    [Theory]
    [InlineData("", 0, "0", 0, 0)]
    [InlineData("", 0, "7", 0, HiringRules.Txt.NotQualified)]
    [InlineData("7", 0, "7", 0, 0)]
    [InlineData("7", 0, "7 8", 0, HiringRules.Txt.NotQualified)]
    [InlineData("7 8", 0, "7 8", 3, 0)] // the major counts only if a general degree is the one certificate
    [InlineData("14", 0, "14", 0, 0)]
    [InlineData("14", 0, "14", 3, HiringRules.Txt.NotQualified)] // a degree without the required major
    [InlineData("14", 3, "14", 3, 0)]
    public void A_job_requires_its_certificates_and_major(string held, int major, string required, int requiredMajor, int refusal)
    {
        // A required certificate 0 means none, as the first row shows, and 0 as the major means
        // that the player has none.
        foreach (var certificate in Numbers(held)) life.GetCerById(certificate);
        life.changeProfession(major);

        var job = new Job { skillId = Numbers(required), professionId = requiredMajor };
        Assert.Equal(TestLife.RefusalWith(refusal), life.Hiring.RefusalOf(job));
    }

    [Theory]
    [InlineData(100, 60, 100, JobLine.Bank, 0)]
    [InlineData(101, 60, 100, JobLine.Bank, HiringRules.Txt.NotQualified)]
    [InlineData(100, 59, 100, JobLine.Bank, HiringRules.Txt.CreditTooLow)]
    [InlineData(101, 59, 100, JobLine.Bank, HiringRules.Txt.NotQualified)] // missing attributes are reported first
    [InlineData(100, 60, 10, JobLine.Bank, 0)] // health is not checked
    [InlineData(100, 60, 100, JobLine.Bar, HiringRules.Txt.BarNotHiringYet)]
    public void A_job_requires_attributes_credit_and_an_employer_that_hires(
        int requiredIq, int credit, int health, int line, int refusal)
    {
        Player.credit = credit;
        Player.healthy = health;

        // The leader value of 100 equals the player's, which is enough. The required health of 90
        // must not matter even if the player has 10.
        var job = new Job { jobType = line, iq = requiredIq, leader = 100, healthy = 90 };
        Assert.Equal(TestLife.RefusalWith(refusal), life.Hiring.RefusalOf(job));
    }

    [Theory]
    [InlineData(15, 60, "0", true)]
    [InlineData(14, 60, "0", false)] // 10 passion and 5 IQ are missing
    [InlineData(15, 59, "0", false)]
    [InlineData(15, 60, "7", false)]
    public void Free_points_help_only_if_nothing_else_is_missing(int points, int credit, string certificates, bool isEnough)
    {
        Player.credit = credit;
        life.changePlayerPoint(points);

        // The player lacks 10 passion and 5 IQ, so 15 points are just enough. The 50 leader points
        // to spare do not make up for a missing point.
        var job = new Job { jobType = JobLine.Logistics, passion = 110, iq = 105, leader = 50, skillId = Numbers(certificates) };
        Assert.Equal(isEnough, life.Hiring.WouldHireAfterSpendingPoints(job));
    }

    [Theory]
    [InlineData(140, 110, 100, 2)]
    [InlineData(110, 140, 100, 1)]
    [InlineData(120, 120, 100, 1)] // both fit as well, so the order of the table decides
    [InlineData(100, 140, 99, 2)] // the bank would not hire the player
    public void The_best_offer_is_the_one_whose_promotion_is_nearest(int passion, int iq, int social, int best)
    {
        // This life hides the field, because the offers need their own tables. Job 1 is promoted
        // at 200 IQ and job 2 at 200 passion: with 140 passion and 110 IQ, 60 are missing for job
        // 2 but 90 for job 1, so job 2 wins.
        var life = CreateLifeWith(null,
            ("Job", $$"""
                {"id":1,"jobType":{{JobLine.Bank}},"jobLevel":1,"social":100,"upTaskIds":[1]}
                {"id":2,"jobType":{{JobLine.Cinema}},"jobLevel":1,"upTaskIds":[2]}
                {"id":3,"jobType":{{JobLine.Cinema}},"jobLevel":2}
                """),
            ("JobTask", $$"""
                {"id":1,"para1":{{JobTaskKind.ReachIq}},"para2":200}
                {"id":2,"para1":{{JobTaskKind.ReachPassion}},"para2":200}
                """));
        // The constructor gave credit only to the life in the field, so this one needs its own.
        life.PlayerData.credit = 100;
        (life.PlayerData.passion, life.PlayerData.iq, life.PlayerData.social) = (passion, iq, social);

        Assert.Equal(best, life.Hiring.BestOffer?.id);
    }

    [Fact]
    public void A_hired_player_can_work_today_and_cannot_take_a_second_job()
    {
        var job = new Job { id = 4, jobLevel = 1, upTaskIds = [1] };
        // Being hired must move the first day on from this step to LeaveMarket.
        Player.gameStatus = FirstDayStep.FindWork;

        Assert.True(life.Hiring.Apply(job));

        Assert.Equal(
            (true, WorkRules.ShiftOpen, 1, FirstDayStep.LeaveMarket),
            (Player.isEmployee, Player.dayWork, Player.TopJobLevel, Player.gameStatus));
        // The job's promotion task is copied to the player's job with no progress yet.
        Assert.Equal([(1, 0)], Player.job!.JobTaskStates.Select(task => (task.id, task.current)));
        Assert.Contains(Player.remindList, remind => remind.type == RemindType.Work);
        // The copy differs only in its id, so the id 4 checked below shows that the first job was
        // kept.
        Assert.False(life.Hiring.Apply(job with { id = 5 }));
        Assert.Equal((HiringRules.AlreadyEmployed, 4), (life.Hiring.RefusalOf(job), Player.job.id));
    }

    [Fact]
    public void Job_performance_does_not_change_the_table_row()
    {
        var job = new Job { limitValue = 100 };
        life.Hiring.Employ(job);

        life.ChangeJobValue(30);
        // If the player's job were the table row itself, the 30 points would show in the row and
        // survive the second hiring. Both values must be 0.
        life.Hiring.Employ(job);

        Assert.Equal((0, 0), (job.value, Player.job!.value));
    }

    /// <summary>
    /// An empty string gives an empty array, which is not the same as "0": that gives an array with
    /// the single entry 0.
    /// </summary>
    static int[] Numbers(string list) => [.. list.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(int.Parse)];
}
