/*
 * Checks when a player is ready for promotion: performance in the job must be high enough and the
 * job's tasks must be done. Employ gives the player a job and sets up its tasks, the tests then
 * change the player or count work, and UpdateProgress brings each task up to date and returns the
 * progress. Awards have a state of their own, which feeds one kind of task. The jobs, tasks,
 * award, certificate and major come from the tables in the field life, built anew for each case.
 */
using static LanternStreet.Tests.Core.TestLife;

namespace LanternStreet.Tests.Core.Rules;

public class PromotionTaskTests
{
    // Rows of the tables below.
    const int JobWithTasks = 1;
    /// <summary>
    /// Its upTaskIds hold just a 0, which stands for no task.
    /// </summary>
    const int JobWithoutTasks = 2;
    const int JobWithAward = 7;
    const int CertificateTask = 1001;
    const int CountedTask = 10002;
    /// <summary>
    /// No job lists this task, so the test that needs it adds it by hand.
    /// </summary>
    const int TodaysTask = 10001;
    const int Award = 1;
    const int RequiredCertificate = 40;
    const int RequiredMajor = 6;

    /// <summary>
    /// para1 is the kind of a task and para2 its goal or the id it asks for. limitValue is the
    /// highest performance in a job, and con1 the number of shifts an award needs.
    /// </summary>
    readonly DataManager life = CreateLifeWith(null,
        ("Job", """
            {"id":1,"jobType":1,"jobLevel":1,"limitValue":1000,"upTaskIds":[1001,30200,10002]}
            {"id":2,"jobType":1,"jobLevel":2,"limitValue":999,"upTaskIds":[0]}
            {"id":7,"jobType":2,"jobLevel":1,"limitValue":100,"upTaskIds":[8001,2001]}
            """),
        ("JobTask", $$"""
            {"id":1001,"para1":{{JobTaskKind.HoldCertificate}},"para2":40}
            {"id":30200,"para1":{{JobTaskKind.ReachLeader}},"para2":200}
            {"id":10002,"para1":9,"para2":2}
            {"id":10001,"para1":9,"para2":2,"isForOneDay":true}
            {"id":8001,"para1":{{JobTaskKind.HoldAward}},"para2":1,"para3":40}
            {"id":2001,"para1":{{JobTaskKind.HoldMajor}},"para2":6}
            """),
        ("JobAward", """{"id":1,"con1":2}"""),
        ("Certificate", """{"id":40}"""),
        ("Profession", """{"id":6}"""));

    [Fact]
    public void A_promotion_needs_the_performance_and_every_task()
    {
        Employ(JobWithTasks);
        // 800 is exactly 80 % of 1000, so performance suffices and only the tasks hold the
        // promotion back.
        life.ChangeJobValue(800);
        Assert.Equal([0, 100, 0], UpdateProgress()); // leadership is at 100 from the start
        Assert.False(life.CheckJobUp());

        life.GetCerById(RequiredCertificate);
        life.ChangePlayerPro(0, 0, leader: 500);
        for (var hour = 0; hour < 3; hour++) life.SyncJobTask(CountedTask, 0);

        // Progress stops at the goal: leadership is well above 200 and three hours were counted,
        // but 200 and 2 are reported.
        Assert.Equal([1, 200, 2], UpdateProgress());
        Assert.True(life.CheckJobUp());
        // 799 is one short of the 80 %, so finished tasks alone are not enough.
        life.ChangeJobValue(-1);
        Assert.False(life.CheckJobUp());
    }

    [Theory]
    [InlineData(798, false)]
    [InlineData(799, true)] // 80 % of 999, rounded down
    public void A_job_without_tasks_asks_for_performance_alone(int performance, bool isPromoted)
    {
        Employ(JobWithoutTasks);

        life.ChangeJobValue(performance);

        Assert.Equal(isPromoted, life.CheckJobUp());
    }

    [Fact]
    public void Performance_stays_in_its_range_and_needs_a_job()
    {
        // Without a job this changes nothing, and the queries after it answer false or 0 instead
        // of failing, although the task has a row.
        life.ChangeJobValue(50);
        Assert.Equal((false, false, 0), (life.CheckJobUp(), life.CheckWorkLevel(0), life.GetJobTaskLimit(CertificateTask)));

        Employ(JobWithTasks);
        // Performance is held between 0 and the job's limitValue of 1000.
        life.ChangeJobValue(2000);
        Assert.Equal(1000, life.PlayerData.job!.value);
        life.ChangeJobValue(-3000);
        Assert.Equal(0, life.PlayerData.job.value);
    }

    [Fact]
    public void An_award_counts_shifts_from_the_day_it_is_announced()
    {
        Employ(JobWithAward);
        life.GetCerById(RequiredCertificate);
        life.changeProfession(RequiredMajor);
        // The award has not been announced, so this shift is lost.
        life.AddMyJobAwardValueById();
        life.ChangeMyJobAwardStatusById(Award, JobAwardStatus.Collecting);
        life.AddMyJobAwardValueById();
        // One shift of two is not enough, so the award task is still at 0, while the major is
        // already held.
        Assert.Equal([0, 1], UpdateProgress());

        life.AddMyJobAwardValueById();
        // The third shift since the announcement no longer counts, because the award is reached at
        // 2.
        life.AddMyJobAwardValueById();
        Assert.Equal((JobAwardStatus.Reached, 2), AwardState);
        Assert.Equal([1, 1], UpdateProgress());

        life.ResetMyJobAward();
        Assert.Equal((JobAwardStatus.NotAnnounced, 0), AwardState);
    }

    [Fact]
    public void A_new_job_starts_its_tasks_again_and_does_not_change_the_table_row()
    {
        Employ(JobWithTasks);
        life.SyncJobTask(CountedTask, 0);

        Employ(JobWithTasks);

        // Leadership shows 0 and not 100, because a new task state stays empty until CheckUpTask
        // has run.
        Assert.Equal([0, 0, 0], life.PlayerData.job!.JobTaskStates.Select(task => task.current));
        Assert.Empty(life.GetJobById(JobWithTasks)!.JobTaskStates);
    }

    [Fact]
    public void Only_a_task_for_one_day_starts_again_overnight()
    {
        Employ(JobWithTasks);
        life.PlayerData.job!.JobTaskStates = [new JobTaskState { id = CountedTask }, new JobTaskState { id = TodaysTask }];
        foreach (var task in new[] { CountedTask, TodaysTask }) life.SyncJobTask(task, 0);

        // One day passes. Only the task marked isForOneDay loses its count.
        life.ChangeDate(0, 0, 1, 0, 0);

        Assert.Equal([1, 0], life.PlayerData.job.JobTaskStates.Select(task => task.current));
    }

    /// <summary>
    /// Jobs 1 and 2 share jobType 1, and 2 has the higher jobLevel. Job 7 is alone in its line and
    /// is therefore its top at level 1.
    /// </summary>
    [Theory]
    [InlineData(JobWithTasks, false)]
    [InlineData(JobWithoutTasks, true)]
    [InlineData(JobWithAward, true)]
    public void The_last_job_of_each_line_is_its_top(int job, bool isTop) =>
        Assert.Equal(isTop, life.CheckTopWork(life.GetJobById(job)!));

    (int Status, int Shifts) AwardState => (life.GetMyJobAwardStatusById(Award), life.GetMyJobAwardValueById(Award));

    void Employ(int job)
    {
        // The player gets a copy of the row, as performance and tasks are written to the job and
        // must not reach the table.
        life.PlayerData.job = life.GetJobById(job)! with { };
        // This fills JobTaskStates from upTaskIds with progress 0, so it has to follow the
        // assignment of the job.
        life.InitUpJobTask();
    }

    int[] UpdateProgress()
    {
        // Tasks that depend on what the player has, such as a certificate or leadership, are
        // measured here; without this step their progress would be out of date.
        foreach (var task in life.PlayerData.job!.JobTaskStates) life.CheckUpTask(task.id);
        return [.. life.PlayerData.job.JobTaskStates.Select(task => task.current)];
    }
}
