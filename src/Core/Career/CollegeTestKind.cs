namespace LanternStreet.Core.Career;

/// <summary>One of the college's two tests.</summary>
/// <param name="Subjects">The values of <see cref="Item.itemRangeType"/>, one for each question, in order.</param>
/// <param name="Minutes">The time limit, in real minutes.</param>
/// <param name="ScorePerQuestion">The score for a right answer.</param>
/// <param name="PointsForPassing">The free points for passing.</param>
/// <param name="PointsForHandingIn">The free points for finishing in time, passed or not.</param>
/// <param name="PointsPerQuestion">The free points for each question's worth of score, when finished in time.</param>
public sealed record CollegeTestKind(
    string[] Subjects, int Minutes, int ScorePerQuestion, int PointsForPassing, int PointsForHandingIn, int PointsPerQuestion)
{
    public const int PassScore = 60;

    static readonly CollegeTestKind CertificateTest = new(
        ["拼图题1"],
        Minutes: 5, ScorePerQuestion: 60, PointsForPassing: 50, PointsForHandingIn: 20, PointsPerQuestion: 0);

    static readonly CollegeTestKind UniversityTest = new(
        ["常识题", "英语题", "拼图题1", "猜成语", "诗词题", "观察力", "躲炸弹", "数学题", "逻辑题", "速算"],
        Minutes: 30, ScorePerQuestion: 10, PointsForPassing: 0, PointsForHandingIn: 0, PointsPerQuestion: 3);

    public int FullScore => Subjects.Length * ScorePerQuestion;

    /// <summary>The free points if all answers are right.</summary>
    public int FullPoints => PointsForPassing + PointsForFinishing(FullScore);

    /// <summary>The test that ends a course: the university test for an adult course, else the certificate test.</summary>
    public static CollegeTestKind Of(Certificate course) => course.professionId == 0 ? CertificateTest : UniversityTest;

    /// <summary>The free points for finishing in time with a score.</summary>
    public int PointsForFinishing(int score) => PointsForHandingIn + score / ScorePerQuestion * PointsPerQuestion;
}
