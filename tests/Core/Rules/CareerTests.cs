/*
 * Checks promotion, job tasks and job awards on small tables written here. Employ gives the player
 * a job and sets up its tasks, which certificates, abilities, shifts and awards then advance.
 * CheckJobUp asks for 80 % of the job's limitValue and for all tasks to be done. Progress
 * refreshes the tasks before it reads them, so the tests compare current numbers.
 */
using static LanternStreet.Tests.Core.SmallStreet;

namespace LanternStreet.Tests.Core.Rules;

public class CareerTests
{
    /// <summary>
    /// xUnit creates the class anew for each test, so no test sees the job or progress of another.
    /// Jobs 1 and 2 are two levels of one line, and job 7 is alone in its own.
    /// </summary>
    readonly DataManager life = LifeWith(null,
        ("Job", """
            {"id":1,"jobType":1,"jobLevel":1,"limitValue":1000,"upTaskIds":[1001,30200,10002]}
            {"id":2,"jobType":1,"jobLevel":2,"limitValue":999,"upTaskIds":[0]}
            {"id":7,"jobType":2,"jobLevel":1,"limitValue":100,"upTaskIds":[8001,2001]}
            """),
        ("JobTask", """
            {"id":1001,"para1":1,"para2":40}
            {"id":30200,"para1":3,"para2":200}
            {"id":10002,"para1":9,"para2":2}
            {"id":8001,"para1":8,"para2":1,"para3":40}
            {"id":2001,"para1":2,"para2":6}
            """),
        ("JobAward", """{"id":1,"con1":2}"""),
        ("Certificate", """{"id":40}"""),
        ("Profession", """{"id":6}"""));

    [Fact]
    public void Who_works_well_and_does_every_task_is_promoted()
    {
        Employ(1);
        // 800 is exactly 80 % of 1000, so the refusal below is due to the open tasks.
        life.ChangeJobValue(800);
        Assert.Equal([0, 100, 0], Progress()); // leadership is at 100 from the start
        Assert.False(life.CheckJobUp());

        life.GetCerById(40);
        // Both this and the third shift go beyond what the tasks ask, and progress stops at their
        // targets of 200 and 2.
        life.ChangePlayerPro(0, 0, leader: 500);
        for (var hour = 0; hour < 3; hour++) life.SyncJobTask(10002, 0);

        Assert.Equal([1, 200, 2], Progress());
        Assert.True(life.CheckJobUp());
        // One point less gives 799 of the 800 needed, and finished tasks do not make up for it.
        life.ChangeJobValue(-1);
        Assert.False(life.CheckJobUp());
    }

    /// <summary>
    /// Job 2 lists only the task id 0, which stands for no task. 80 % of 999 is 799.2, so 799 is
    /// enough and 798 is not.
    /// </summary>
    [Theory]
    [InlineData(798, false)]
    [InlineData(799, true)] // 80 % of 999, the rest of a point is given
    public void A_job_without_tasks_asks_for_performance_alone(int performance, bool isPromoted)
    {
        Employ(2);

        life.ChangeJobValue(performance);

        Assert.Equal(isPromoted, life.CheckJobUp());
    }

    [Fact]
    public void Performance_stays_in_its_range_and_belongs_to_a_job()
    {
        // Without a job the change has no effect, and the questions answer false or 0 instead of
        // failing.
        life.ChangeJobValue(50);
        Assert.Equal((false, false, 0), (life.CheckJobUp(), life.CheckWorkLevel(0), life.GetJobTaskLimit(1001)));

        Employ(1);
        // The value is held between 0 and the job's limitValue of 1000.
        life.ChangeJobValue(2000);
        Assert.Equal(1000, life.PlayerData.job!.value);
        life.ChangeJobValue(-3000);
        Assert.Equal(0, life.PlayerData.job.value);
    }

    [Fact]
    public void An_award_counts_shifts_from_the_day_it_is_announced()
    {
        Employ(7);
        life.GetCerById(40);
        life.changeProfession(6);
        // The award has not been announced yet, so this shift does not count. Status 1 below
        // starts the count.
        life.AddMyJobAwardValueById();
        life.ChangeMyJobAwardStatusById(1, 1);
        life.AddMyJobAwardValueById();
        Assert.Equal([0, 1], Progress());

        life.AddMyJobAwardValueById();
        // The award asks for two shifts in con1. The count stops there although a third was
        // worked, and the status becomes 2.
        life.AddMyJobAwardValueById();
        Assert.Equal((2, 2), (life.GetMyJobAwardStatusById(1), life.GetMyJobAwardValueById(1)));
        Assert.Equal([1, 1], Progress());

        life.ResetMyJobAward();
        Assert.Equal((0, 0), (life.GetMyJobAwardStatusById(1), life.GetMyJobAwardValueById(1)));
    }

    [Fact]
    public void A_new_job_starts_its_tasks_again_and_leaves_the_table_alone()
    {
        Employ(1);
        life.SyncJobTask(10002, 0);

        Employ(1);

        // Read directly and not through Progress, which would refresh the tasks and fill in the
        // leadership the player already has.
        Assert.Equal([0, 0, 0], life.PlayerData.job!.JobTaskStates.Select(task => task.current));
        Assert.Empty(life.GetJobById(1)!.JobTaskStates);
    }

    /// <summary>
    /// Job 1 has job 2 above it. Job 7 is at level 1 but has no higher job in its line.
    /// </summary>
    [Theory]
    [InlineData(1, false)]
    [InlineData(2, true)]
    [InlineData(7, true)]
    public void Every_line_of_jobs_has_a_top(int job, bool isTop) =>
        Assert.Equal(isTop, life.CheckTopWork(life.GetJobById(job)!));

    void Employ(int job)
    {
        // The player gets a copy, because the tasks set up next belong to this employment and must
        // not end up in the shared table.
        life.PlayerData.job = life.GetJobById(job)! with { };
        life.InitUpJobTask();
    }

    int[] Progress()
    {
        // Tasks met by the player's state, such as a certificate, are brought up to date only by
        // this check.
        foreach (var task in life.PlayerData.job!.JobTaskStates) life.CheckUpTask(task.id);
        return [.. life.PlayerData.job.JobTaskStates.Select(task => task.current)];
    }
}
