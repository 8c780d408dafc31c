using static LanternStreet.Tests.Core.SmallStreet;

namespace LanternStreet.Tests.Core.Career;

/// <summary>What the boss of the bank has to say.</summary>
public class WorkStoryRulesTests
{
    const int Licence = 51;

    readonly DataManager life = LifeWith(null, ("Job", """
        {"id":1,"jobType":1,"jobLevel":1,"sceneId":14}
        {"id":5,"jobType":1,"jobLevel":5,"sceneId":14}
        {"id":7,"jobType":2,"jobLevel":5,"sceneId":11}
        """),
        ("EventControl", """
            {"id":4,"eventHeadID":40,"senceID":[14],"triggerType":4,"para1":1,"joblevel":4}
            {"id":5,"eventHeadID":50,"senceID":[14],"triggerType":4,"para1":1,"joblevel":5}
            {"id":9,"eventHeadID":90,"senceID":[14],"triggerType":5,"para1":2,"para2":1,"joblevel":1}
            """),
        ("JobAward", """{"id":1,"con1":10}"""),
        ("Certificate", """{"id":51}"""));

    [Theory]
    [InlineData(1, false, false, "")]
    [InlineData(1, false, true, "9")]
    [InlineData(5, false, true, "4 5 9")]
    [InlineData(5, true, false, "5")] // one licence is enough
    [InlineData(7, false, true, "")]
    public void Every_story_has_its_rung_and_is_told_once(int job, bool hasLicence, bool hasAward, string told)
    {
        life.Hiring.Employ(life.GetJobById(job)!);
        if (hasLicence) life.GetCerById(Licence);
        if (hasAward) life.ChangeMyJobAwardStatusById(1, 2);

        var stories = new List<int>();
        while (life.WorkStories.Next() is { } story)
        {
            stories.Add(story.id);
            life.WorkStories.End(story, new StoryEvent());
        }

        Assert.Equal(told, string.Join(' ', stories));
        life.Career.LeaveJob();
        Assert.Equal([4, 5, 9], life.PlayerData.triggerEventList.Select(story => story.id).Order());
    }
}
