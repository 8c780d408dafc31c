/*
 * Checks which stories a job has to tell, in what order, and which reward a job level can promise.
 * `NextDue` proposes a story from job level, career line, awards and certificates, and `EndPart`
 * takes it out of the due ones, so the test alternates the two until nothing is left. Leaving the
 * job makes the stories available again.
 */
using static LanternStreet.Tests.Core.TestLife;

namespace LanternStreet.Tests.Core.Career;

/// <summary>The bank's stories: 4 and 5 belong to those job levels, 9 to an award. Job 7 is in another career line.</summary>
public class WorkStoryRulesTests
{
    readonly DataManager life = CreateLifeWith(null, ("Job", """
        {"id":1,"jobType":1,"jobLevel":1,"sceneId":14}
        {"id":5,"jobType":1,"jobLevel":5,"sceneId":14}
        {"id":7,"jobType":2,"jobLevel":5,"sceneId":11}
        """),
        ("EventControl", """
            {"id":4,"eventHeadID":40,"senceID":[14],"triggerType":4,"para1":1,"joblevel":4}
            {"id":5,"eventHeadID":50,"senceID":[14],"triggerType":4,"para1":1,"joblevel":5}
            {"id":9,"eventHeadID":90,"senceID":[14],"triggerType":5,"para1":2,"para2":1,"joblevel":1}
            """),
        ("StoryEvent", """{"id":50,"rewardID":6}"""),
        ("Reward", """{"id":6,"cerId":51}"""),
        ("JobAward", """{"id":1,"con1":10}"""),
        ("Certificate", """{"id":51}"""));

    /// <summary>
    /// At level 5 the story of level 4 is due as well, but comes last, after the promotion and the
    /// award. Job 7 has the same level in another line, and so not even the reached award brings it
    /// a story.
    /// </summary>
    [Theory]
    [InlineData(1, false, false, "")]
    [InlineData(1, false, true, "9")]
    [InlineData(5, false, true, "5 9 4")] // first the reward that the promotion named, then the award
    [InlineData(5, true, false, "5")] // story 4 would only grant the licence again
    [InlineData(7, false, true, "")]
    public void Each_due_story_is_told_once_in_a_job(int job, bool hasLicence, bool hasAward, string told)
    {
        life.Hiring.Employ(life.GetJobById(job)!);
        // `GetCerById` is called for its effect here: it gives the player the licence.
        if (hasLicence) life.GetCerById(CertificateId.GameCompanyLicence);
        if (hasAward) life.ChangeMyJobAwardStatusById(1, JobAwardStatus.Reached);

        var stories = new List<int>();
        // The loop ends only when nothing is due, so each story has to be ended before the next
        // one is asked for.
        while (life.WorkStories.NextDue() is { } story)
        {
            stories.Add(story.id);
            life.WorkStories.EndPart(story, new StoryEvent());
        }

        Assert.Equal(told, string.Join(' ', stories));
        life.Career.LeaveJob();
        Assert.Equal([4, 5, 9], life.PlayerData.triggerEventList.Select(story => story.id).Order());
    }

    /// <summary>
    /// The reward is found through the story: level 5 leads to story 5, its head 50 to that story
    /// event, and this to reward 6. Without a story for the line and level the answer is 0.
    /// </summary>
    [Theory]
    [InlineData(JobLine.Bank, 5, 6)]
    [InlineData(JobLine.Bank, 3, 0)]
    [InlineData(JobLine.Bar, 5, 0)]
    public void A_level_promises_only_the_reward_of_its_story(int jobType, int level, int reward) =>
        Assert.Equal(reward, life.WorkStories.RewardOfLevel(jobType, level));
}
