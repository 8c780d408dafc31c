namespace LanternStreet.Tests.Core.Career;

public class CourseRulesTests
{
    const int Running = 14226;
    const int Held = 15109;
    const int AnotherFirst = 15110;
    const int SameMajor = 15112;
    const int NoMoney = 15025;

    readonly DataManager life = SmallStreet.LifeWith(null,
        ("Certificate", """
            {"id":1,"jobType":1,"costMoney":400,"cerId":13}
            {"id":2,"jobType":1,"costMoney":500,"cerId":1}
            {"id":13}
            {"id":14}
            {"id":15,"jobType":9,"costMoney":900,"cerId":13}
            {"id":16,"jobType":9,"costMoney":900}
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
            """),
        ("Job", """
            {"id":1,"jobType":1,"skillId":[13],"upTaskIds":[1005,1001]}
            {"id":2,"jobType":1,"skillId":[0],"upTaskIds":[0]}
            {"id":3,"jobType":2,"skillId":[1],"upTaskIds":[1005]}
            {"id":4,"jobType":2,"skillId":[0],"upTaskIds":[0]}
            """));

    Certificate Course(int id) => life.GameData.AllCertificates.Find(id)!;

    [Theory]
    [InlineData(1, 400, "13", "", 0)]
    [InlineData(1, 399, "13", "", NoMoney)]
    [InlineData(1, 999, "", "", AnotherFirst)]
    [InlineData(1, 999, "15", "", 0)] // a paper of the adult university is as good as a school's
    [InlineData(1, 0, "13 1", "", Held)]
    [InlineData(2, 999, "13", "", AnotherFirst)]
    [InlineData(16, 999, "", "2", SameMajor)]
    [InlineData(20, 999, "14", "1", 0)] // a degree and its major
    [InlineData(20, 999, "", "1", AnotherFirst)]
    [InlineData(20, 999, "14", "2", AnotherFirst)]
    public void A_course_asks_for_its_fee_and_for_what_comes_before_it(
        int course, int money, string papers, string majors, int refusal)
    {
        foreach (var id in Numbers(papers)) life.GetCerById(id);
        foreach (var id in Numbers(majors)) life.PlayerData.professions.Add(new Profession { id = id });
        life.PlayerData.money = money;

        Assert.Equal(refusal, life.Courses.RefusalOf(Course(course)));
        Assert.Equal(refusal == 0, life.Courses.Enrol(Course(course)));
        Assert.Equal(refusal == 0 ? money - Course(course).costMoney : money, life.PlayerData.money);
    }

    [Fact]
    public void A_course_is_paid_once_and_ends_after_three_lessons()
    {
        life.GetCerById(13);
        life.PlayerData.money = 2000;
        Assert.True(life.Courses.Enrol(Course(1)));
        Assert.True(life.Courses.Enrol(Course(1)));
        Assert.Equal((1600, 400), (life.PlayerData.money, life.PlayerData.dayCashFlow.studyCost));
        Assert.Equal(Running, life.Courses.RefusalOf(Course(16)));

        life.PlayerData.cer!.levels = 2;
        Assert.Null(life.Courses.CheckGetCer());
        life.PlayerData.cer!.levels = 3;

        Assert.Equal(1, life.Courses.CheckGetCer()!.Course.id);
        Assert.Null(life.Courses.CheckGetCer());
        Assert.True(life.CheckCerById(1));
        Assert.Equal(0, Course(1).levels); // the next life begins with the first lesson
    }

    [Fact]
    public void The_adult_university_gives_a_major_and_a_place_and_no_paper()
    {
        life.PlayerData.money = 900;
        life.Courses.Enrol(Course(16));
        life.PlayerData.cer!.levels = 3;

        Assert.Equal(7, life.Courses.CheckGetCer()!.University!.id);

        Assert.True(life.checkProfessionById(2));
        Assert.False(life.CheckCerById(16));
        Assert.Equal(SameMajor, life.Courses.RefusalOf(Course(16)));
    }

    [Fact]
    public void A_certificate_opens_jobs_that_ask_for_it_and_the_rung_above_those_who_do() =>
        Assert.Equal([2, 3], life.Courses.JobsOpenedBy(Course(1)).Select(job => job.id));

    static IEnumerable<int> Numbers(string list) => list.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(int.Parse);
}
