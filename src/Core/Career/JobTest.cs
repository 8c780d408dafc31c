namespace LanternStreet.Core.Career;

/// <summary>
/// One run of the test that ends the running course instead of its lessons. Passing grants the course's award; failing ends
/// the course without a refund. Its start and its result are saved, but no answer, so a test that is interrupted can be taken again.
/// </summary>
public sealed class JobTest : TestRun
{
    readonly DataManager life;
    readonly Certificate course;
    readonly AnswerMark?[] questionStatus;

    public CollegeTestKind Kind { get; }

    /// <summary>Null while the test runs. No answer is accepted once it is set.</summary>
    public JobTestResult? Result { get; private set; }

    public override bool IsOver => Result != null;

    public override int Score => questionStatus.Count(mark => mark == AnswerMark.Right) * Kind.ScorePerQuestion;

    public override int FullScore => Kind.FullScore;

    public override int MoneyForRightAnswer => 0;

    public override ClipReward RetryClip => ClipReward.JobTestAgain;

    /// <summary>Whether handing in now would pass.</summary>
    public bool WouldPass => Score + life.NpcBuffChangeCerScore() >= CollegeTestKind.PassScore;

    /// <summary>Draws the questions and starts the test of the running course.</summary>
    public JobTest(DataManager life) : base(life.PlayerData)
    {
        this.life = life;
        course = Player.cer ?? throw new InvalidOperationException("A test needs a running course.");
        Kind = CollegeTestKind.Of(course);
        questionStatus = new AnswerMark?[Kind.Subjects.Length];
        allTime = TimeSpan.FromMinutes(Kind.Minutes).TotalSeconds;
        life.ExamChoice.DrawQuestions(Kind.Subjects);
        life.AutoSave();
    }

    public override int GetScore(int index) => Kind.ScorePerQuestion;

    public override int GetTalentPoints(int index) => Kind.FullPoints / questionStatus.Length;

    public override AnswerMark? GetMark(int index) => questionStatus[index];

    public void RecordAnswer(bool isRight)
    {
        if (!IsOver && !IsAnswered) questionStatus[Player.testNum] = isRight ? AnswerMark.Right : AnswerMark.Wrong;
    }

    /// <summary>Takes a wrong answer back, so that the question can be answered again.</summary>
    public void DoAgain()
    {
        if (!IsOver && GetMark(Player.testNum) == AnswerMark.Wrong) questionStatus[Player.testNum] = null;
    }

    /// <summary>Ends the test, handed in or out of time. Further calls return the same result and grant nothing.</summary>
    public JobTestResult End() => Result ??= EndTest(isTimeUp: allTime <= 0);

    JobTestResult EndTest(bool isTimeUp)
    {
        var bonus = isTimeUp ? 0 : life.NpcBuffChangeCerScore();
        var score = Score + bonus;
        var isPassed = score >= CollegeTestKind.PassScore;
        var points = isTimeUp ? 0 : Kind.PointsForFinishing(score);
        if (isPassed) points += Kind.PointsForPassing;

        Player.isStudent = false;
        Player.cer = null;
        var award = isPassed ? life.Courses.Grant(course) : null;
        life.changePlayerPoint(points);
        life.AutoSave();
        return new JobTestResult(score, bonus, points, award, isTimeUp);
    }
}
