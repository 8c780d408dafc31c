namespace LanternStreet.Core.Career;

/// <summary>
/// One run of the test that ends the running course instead of its lessons. Passing grants the course's award; failing ends
/// the course without a refund. Only the result is saved, so a test that is interrupted can be taken again.
/// </summary>
public sealed class JobTest : ITestRun
{
    readonly DataManager life;
    readonly Certificate course;
    readonly AnswerMark?[] questionStatus;

    public CollegeTestKind Kind { get; }

    /// <summary>The seconds that are left.</summary>
    public double allTime { get; private set; }

    /// <summary>Null while the test runs. No answer is accepted once it is set.</summary>
    public JobTestResult? Result { get; private set; }

    public int Score => questionStatus.Count(mark => mark == AnswerMark.Right) * Kind.ScorePerQuestion;

    public int FullScore => Kind.FullScore;

    public int MoneyForRightAnswer => 0;

    /// <summary>Whether the current question can be answered.</summary>
    public bool AwaitsAnswer => Result == null && GetMark(Player.testNum) == null;

    /// <summary>Whether handing in now would pass.</summary>
    public bool WouldPass => Score + life.NpcBuffChangeCerScore() >= CollegeTestKind.PassScore;

    PlayerData Player => life.PlayerData;

    /// <summary>Draws the questions and starts the test of the running course.</summary>
    public JobTest(DataManager life)
    {
        this.life = life;
        course = Player.cer ?? throw new InvalidOperationException("A test needs a running course.");
        Kind = CollegeTestKind.Of(course);
        questionStatus = new AnswerMark?[Kind.Subjects.Length];
        allTime = TimeSpan.FromMinutes(Kind.Minutes).TotalSeconds;
        life.ExamChoice.DrawQuestions(Kind.Subjects);
    }

    public int GetScore(int index) => Kind.ScorePerQuestion;

    public int GetTalentPoints(int index) => Kind.FullPoints / questionStatus.Length;

    public AnswerMark? GetMark(int index) => questionStatus[index];

    /// <summary>Counts the timer down. Returns true once, when it reaches zero and ends the test.</summary>
    public bool Timer(double seconds)
    {
        if (Result != null) return false;
        allTime = Math.Max(0, allTime - seconds);
        if (allTime > 0) return false;
        Result = EndTest(isTimeUp: true);
        return true;
    }

    public void RecordAnswer(bool isRight)
    {
        if (AwaitsAnswer) questionStatus[Player.testNum] = isRight ? AnswerMark.Right : AnswerMark.Wrong;
    }

    /// <summary>Takes a wrong answer back, so that the question can be answered again.</summary>
    public void DoAgain()
    {
        if (Result == null && GetMark(Player.testNum) == AnswerMark.Wrong) questionStatus[Player.testNum] = null;
    }

    /// <summary>Moves to the next question. Returns false if there is none.</summary>
    public bool GoToNext()
    {
        if (Result != null || Player.testNum + 1 >= questionStatus.Length) return false;
        Player.testNum++;
        return true;
    }

    /// <summary>Hands the test in. Further calls return the same result and grant nothing.</summary>
    public JobTestResult End() => Result ??= EndTest(isTimeUp: false);

    JobTestResult EndTest(bool isTimeUp)
    {
        var bonus = isTimeUp ? 0 : life.NpcBuffChangeCerScore();
        var score = Score + bonus;
        var isPassed = score >= CollegeTestKind.PassScore;
        var points = isTimeUp ? 0 : Kind.PointsForFinishing(score);
        if (isPassed) points += Kind.PointsForPassing;
        // Only the first failure of a course pays. Otherwise failing on purpose would buy any number of points in no time.
        else if (Player.failedCourses.Contains(course.id)) points = 0;
        else Player.failedCourses.Add(course.id);

        Player.isStudent = false;
        Player.cer = null;
        var award = isPassed ? life.Courses.Grant(course) : null;
        life.changePlayerPoint(points);
        return new JobTestResult(score, bonus, points, award, isTimeUp);
    }
}
