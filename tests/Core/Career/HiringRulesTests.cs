using static LanternStreet.Tests.Core.SmallStreet;

namespace LanternStreet.Tests.Core.Career;

/// <summary>Who gets which job. The role has 100 of every attribute.</summary>
public class HiringRulesTests
{
    const int Unfit = 82102;
    const int Busy = 82003;
    const int InDebt = 82004;
    const int TooEarly = 16001;

    readonly DataManager life = LifeWith(null, ("Certificate", """
        {"id":7}
        {"id":8}
        {"id":14}
        """), ("Profession", """{"id":3}"""), ("JobTask", """{"id":1,"para1":9,"para2":2}"""));

    PlayerData Player => life.PlayerData;

    public HiringRulesTests()
    {
        Player.credit = 100;
        Player.gameStatus = 0;
    }

    [Theory]
    [InlineData("", 0, "0", 0, 0)]
    [InlineData("", 0, "7", 0, Unfit)]
    [InlineData("7", 0, "7", 0, 0)]
    [InlineData("7", 0, "7 8", 0, Unfit)]
    [InlineData("7 8", 0, "7 8", 3, 0)] // beside two certificates a major is only a wish
    [InlineData("14", 0, "14", 0, 0)]
    [InlineData("14", 0, "14", 3, Unfit)] // a degree, but in something else
    [InlineData("14", 3, "14", 3, 0)]
    public void Papers_are_looked_at(string held, int major, string asked, int askedMajor, int refusal)
    {
        foreach (var certificate in Numbers(held)) life.GetCerById(certificate);
        life.changeProfession(major);

        Assert.Equal(refusal, life.Hiring.RefusalOf(new Job { skillId = Numbers(asked), professionId = askedMajor }));
    }

    [Theory]
    [InlineData(100, 60, 100, 1, 0)]
    [InlineData(101, 60, 100, 1, Unfit)]
    [InlineData(100, 59, 100, 1, InDebt)]
    [InlineData(101, 59, 100, 1, Unfit)] // what can be learned is said first
    [InlineData(100, 60, 10, 1, 0)] // nobody asks how one feels
    [InlineData(100, 60, 100, 2, TooEarly)]
    public void So_are_talent_credit_and_the_day(int askedIq, int credit, int health, int line, int refusal)
    {
        Player.credit = credit;
        Player.healthy = health;

        Assert.Equal(refusal, life.Hiring.RefusalOf(new Job { jobType = line, iq = askedIq, leader = 100, healthy = 90 }));
    }

    [Fact]
    public void Whoever_is_hired_starts_today_and_stays_until_they_resign()
    {
        var job = new Job { id = 4, jobLevel = 1, upTaskIds = [1] };
        Player.gameStatus = FirstDayStep.FindWork;

        Assert.True(life.Hiring.Apply(job));

        Assert.Equal((true, 1, 1, FirstDayStep.LeaveMarket), (Player.isEmployee, Player.dayWork, Player.TopJobLevel, Player.gameStatus));
        Assert.Equal([(1, 0)], Player.job!.JobTaskStates.Select(task => (task.id, task.current)));
        Assert.Contains(Player.remindList, remind => remind.type == RemindType.Work);
        Assert.False(life.Hiring.Apply(job with { id = 5 }));
        Assert.Equal((Busy, 4), (life.Hiring.RefusalOf(job), Player.job.id));
    }

    [Fact]
    public void Work_well_done_stays_out_of_the_table()
    {
        var job = new Job { limitValue = 100 };
        life.Hiring.Employ(job);

        life.ChangeJobValue(30);
        life.Hiring.Employ(job);

        Assert.Equal((0, 0), (job.value, Player.job!.value));
    }

    static int[] Numbers(string list) => [.. list.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(int.Parse)];
}
