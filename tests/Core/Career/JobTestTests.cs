/*
 * Checks how a test of the college is scored, what it pays and how it ends the course. Answer
 * enrols the player, which takes the fee, then creates a JobTest on the same life and answers some
 * questions rightly. End settles the result: it pays points, grants what was passed and clears the
 * current course, so that another test needs another enrolment. Marks decide whether the player
 * passes, while points are the reward.
 */
namespace LanternStreet.Tests.Core.Career;

/// <summary>The college's tests.</summary>
public class JobTestTests
{
    const int BankCourse = 1;
    const int AdultCourse = 16;
    const int AdultMajor = 2;

    /// <summary>It is listed with the adult courses, but grants a certificate.</summary>
    const int FirstAidCourse = 50;

    const int BuffOfTenMarks = 2;

    /// <summary>
    /// The question table gets one row for each subject of the adult test, so these are taken from
    /// the code under test.
    /// </summary>
    static readonly string[] Subjects = CollegeTestKind.Of(new Certificate { professionId = AdultMajor }).Subjects;

    readonly DataManager life = TestLife.CreateLifeWith(null,
        ("Certificate", """
            {"id":1,"jobType":1,"costMoney":400}
            {"id":16,"jobType":9,"professionId":2}
            {"id":50,"jobType":9}
            """),
        ("Profession", """{"id":2}"""),
        ("University", """{"id":7}"""),
        ("Item", string.Join('\n', Subjects.Select(QuestionRow))));

    PlayerData Player => life.PlayerData;

    public JobTestTests() => Player.money = 2000;

    /// <summary>
    /// Adult courses pass at 60 marks, 10 for each right answer, and pay 3 points for each 10. Five
    /// answers and the buff make 50 + 10 = 60, so 18 points. When the time is up no points are
    /// paid, but six right answers still pass.
    /// </summary>
    [Theory]
    [InlineData(BankCourse, 1, false, false, true, 70)]
    [InlineData(BankCourse, 0, true, false, false, 20)]
    [InlineData(BankCourse, 0, false, true, false, 0)]
    [InlineData(FirstAidCourse, 1, false, false, true, 70)]
    [InlineData(AdultCourse, 6, false, false, true, 18)]
    [InlineData(AdultCourse, 5, false, false, false, 15)]
    [InlineData(AdultCourse, 5, true, false, true, 18)]
    [InlineData(AdultCourse, 5, true, true, false, 0)] // no bonus when the time is up
    [InlineData(AdultCourse, 6, false, true, true, 0)]
    public void A_test_ends_the_course_once(int courseId, int rightAnswers, bool hasBuff, bool isTimeUp, bool passes, int points)
    {
        var buff = new MyNpcRelationBuff { Id = BuffOfTenMarks, status = RelationBuffStatus.Active };
        Player.MyNpcRelationBuffs = hasBuff ? [buff] : [];
        // The points start at 0, so the final balance is what the test paid.
        Player.point = 0;
        Player.isStudent = true;
        var test = Answer(courseId, rightAnswers);

        if (isTimeUp) Assert.True(test.Timer(test.allTime));
        var result = test.End();

        // An ended test ignores the timer and returns the same result, so it cannot pay or grant
        // twice.
        Assert.False(test.Timer(9999));
        Assert.Same(result, test.End());
        Assert.Equal((passes, points), (life.Courses.HasFinished(life.GameData.AllCertificates.Find(courseId)!), Player.point));
        Assert.Equal((null, false), (Player.cer, Player.isStudent));
        // Only the adult course with a major makes a graduate; the first aid course is listed with
        // it but grants neither major nor university.
        var isGraduate = passes && courseId == AdultCourse;
        Assert.Equal((isGraduate, isGraduate), (life.checkProfessionById(AdultMajor), Player.universities.Count == 1));
    }

    [Fact]
    public void Each_test_of_a_course_costs_the_fee_again_and_pays_its_points_again()
    {
        // Each call enrols again for 400, so the money falls from 2000 to 1600, 1200 and 800.
        Assert.Equal((20, 1600), (Answer(BankCourse, 0).End().Points, Player.money));
        Assert.Equal((20, 1200), (Answer(BankCourse, 0).End().Points, Player.money));
        Assert.Equal((70, 800), (Answer(BankCourse, 1).End().Points, Player.money));
    }

    [Fact]
    public void Only_a_retry_changes_a_wrong_answer()
    {
        var test = Answer(AdultCourse, 0);
        test.RecordAnswer(isRight: false);
        // The question already has its mark, so this right answer must not count. DoAgain clears
        // the way for a new one.
        test.RecordAnswer(isRight: true);
        Assert.Equal(0, test.Score);

        test.DoAgain();
        test.RecordAnswer(isRight: true);
        Assert.Equal((10, AnswerMark.Right), (test.Score, test.GetMark(0)));
    }

    static string QuestionRow(string subject, int index) => $$"""{"itemId":{{index + 1}},"itemRangeType":"{{subject}}"}""";

    JobTest Answer(int courseId, int rightAnswers)
    {
        // The course has to be running before the test is created, because JobTest is handed only
        // the life.
        Assert.True(life.Courses.Enrol(life.GameData.AllCertificates.Find(courseId)!));
        var test = new JobTest(life);
        for (var answered = 0; answered < rightAnswers; answered++)
        {
            test.RecordAnswer(isRight: true);
            test.GoToNext();
        }
        return test;
    }
}
