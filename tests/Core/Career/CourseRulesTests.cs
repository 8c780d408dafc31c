/*
 * Checks who may enrol in a course, what it costs, what finishing it grants and which jobs it
 * opens. A course goes through life.Courses in a fixed order: RefusalOf tells what is in the way,
 * Enrol takes the fee and makes the course the player's current one, and CheckGetCer finishes it
 * once its lessons are done. The lessons are not played here: the tests set the levels of the
 * player's course directly. The small tables link the courses to each other and to two job lines.
 */
namespace LanternStreet.Tests.Core.Career;

/// <summary>
/// Certificate 13 is the school certificate, 14 the university degree; the adult courses 15 and 16 grant the majors 1 and 2.
/// </summary>
public class CourseRulesTests
{
    /// <summary>
    /// The cerId of a course is the certificate it requires: course 2 needs 1, and course 20 needs
    /// 15. Each line's first job names the tasks for promotion to its second: job 1 asks for
    /// certificate 1, job 3 for major 1.
    /// </summary>
    readonly DataManager life = TestLife.CreateLifeWith(null,
        ("Certificate", """
            {"id":1,"jobType":1,"costMoney":400,"cerId":13}
            {"id":2,"jobType":1,"costMoney":500,"cerId":1}
            {"id":13}
            {"id":14}
            {"id":15,"professionId":1,"jobType":9,"costMoney":900,"cerId":13}
            {"id":16,"professionId":2,"jobType":9,"costMoney":900}
            {"id":20,"jobType":9,"costMoney":100,"cerId":15}
            """),
        ("Profession", """
            {"id":1}
            {"id":2}
            """),
        ("University", """{"id":7}"""),
        ("JobTask", """
            {"id":1001,"para1":1,"para2":1}
            {"id":1005,"para1":5,"para2":1}
            {"id":2001,"para1":2,"para2":1}
            """),
        ("Job", """
            {"id":1,"jobType":1,"jobLevel":1,"skillId":[13],"upTaskIds":[1005,1001]}
            {"id":2,"jobType":1,"jobLevel":2,"skillId":[0],"upTaskIds":[0]}
            {"id":3,"jobType":2,"jobLevel":1,"skillId":[1],"upTaskIds":[1005,2001]}
            {"id":4,"jobType":2,"jobLevel":2,"skillId":[0],"upTaskIds":[0]}
            """));

    Certificate Course(int id) => life.GameData.AllCertificates.Find(id)!;

    [Theory]
    [InlineData(1, 400, "13", "", 0)]
    [InlineData(1, 399, "13", "", SharedTxt.NoMoney)]
    [InlineData(1, 999, "", "", CourseRules.Txt.NeedsEarlierCertificate)]
    [InlineData(1, 999, "15", "", 0)] // an adult course's certificate replaces the school certificate
    [InlineData(1, 0, "13 1", "", CourseRules.Txt.HasCertificate)]
    [InlineData(2, 999, "13", "", CourseRules.Txt.NeedsEarlierCertificate)]
    [InlineData(16, 999, "", "2", CourseRules.Txt.HasMajor)]
    [InlineData(20, 999, "14", "1", 0)] // a degree with the same major replaces the adult course
    [InlineData(20, 999, "", "1", CourseRules.Txt.NeedsEarlierCertificate)]
    [InlineData(20, 999, "14", "2", CourseRules.Txt.NeedsEarlierCertificate)]
    public void A_course_requires_its_fee_and_its_prerequisite(
        int course, int money, string certificates, string majors, int refusal)
    {
        foreach (var id in Numbers(certificates)) life.GetCerById(id);
        foreach (var id in Numbers(majors)) life.PlayerData.professions.Add(new Profession { id = id });
        life.PlayerData.money = money;

        // The refusal is read before Enrol, because a successful enrolment changes what RefusalOf
        // answers.
        Assert.Equal(TestLife.RefusalWith(refusal), life.Courses.RefusalOf(Course(course)));
        Assert.Equal(refusal == 0, life.Courses.Enrol(Course(course)));
        // A refused enrolment must leave the money as it was.
        Assert.Equal(refusal == 0 ? money - Course(course).costMoney : money, life.PlayerData.money);
    }

    [Fact]
    public void A_course_is_paid_once_and_ends_after_three_lessons()
    {
        life.GetCerById(CertificateId.School);
        life.PlayerData.money = 2000;
        Assert.True(life.Courses.Enrol(Course(1)));
        // Enrolling again in the running course succeeds without a second fee: 2000 - 400 leaves
        // 1600.
        Assert.True(life.Courses.Enrol(Course(1)));
        Assert.Equal((1600, 400), (life.PlayerData.money, life.PlayerData.dayCashFlow.studyCost));
        // Course 16 has no prerequisite and 1600 covers its fee of 900, so only the running course
        // can be the reason.
        Assert.Equal(Refusal.Of(CourseRules.Txt.StillStudying), life.Courses.RefusalOf(Course(16)));

        life.PlayerData.cer!.levels = 2;
        Assert.Null(life.Courses.CheckGetCer());
        life.PlayerData.cer!.levels = 3;

        Assert.Equal(1, life.Courses.CheckGetCer()!.Course.id);
        // The first call has ended the course, so a second one must not grant it again.
        Assert.Null(life.Courses.CheckGetCer());
        Assert.True(life.CheckCerById(1));
        Assert.Equal(0, Course(1).levels); // the table row is unchanged
    }

    [Fact]
    public void An_adult_course_grants_a_major_and_a_university_but_no_certificate()
    {
        life.PlayerData.money = 900;
        life.Courses.Enrol(Course(16));
        life.PlayerData.cer!.levels = 3;

        // The table holds a single university, so the expected id does not depend on how one is
        // chosen.
        Assert.Equal(7, life.Courses.CheckGetCer()!.University!.id);

        Assert.True(life.checkProfessionById(2));
        Assert.False(life.CheckCerById(16));
        Assert.Equal(Refusal.Of(CourseRules.Txt.HasMajor), life.Courses.RefusalOf(Course(16)));
    }

    /// <summary>
    /// Course 1 opens job 3, which requires its certificate for hiring, and job 2, because the
    /// promotion from job 1 asks for it. Course 15 opens only job 4, through the promotion from job
    /// 3.
    /// </summary>
    [Theory]
    [InlineData(1, "2 3")]
    [InlineData(15, "4")] // the promotion asks for the course's major
    public void A_course_opens_the_jobs_that_require_it_for_hiring_or_promotion(int course, string jobs) =>
        Assert.Equal(Numbers(jobs), life.Courses.JobsOpenedBy(Course(course)).Select(job => job.id));

    /// <summary>
    /// Empty entries are removed, so an empty list gives no numbers instead of an exception from
    /// int.Parse.
    /// </summary>
    static IEnumerable<int> Numbers(string list) => list.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(int.Parse);
}
