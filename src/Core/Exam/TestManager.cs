namespace LanternStreet.Core.Exam;

/// <summary>
/// The rules of the entrance exam: its answers and its result. Each answer is saved at once, so a player who quits continues with
/// the next question.
/// </summary>
public sealed partial class TestManager(DataManager life) : TestRun(life.PlayerData)
{
    public const int MaxScore = 750;
    public const int ScorePerTalentPoint = 5;

    const int DurationMinutes = 45;
    const int PoorMoneyPerScore = 6;
    const int RichMoneyPerScore = 16;

    /// <summary>The score of each question of the short exam. In the long exam all questions have the same score.</summary>
    static readonly int[] testScores = [50, 60, 70, 80, 85, 75, 85, 75, 80, 90];

    bool isOver;

    /// <summary>Whether <see cref="Done"/> was called.</summary>
    public override bool IsOver => isOver;

    public override int Score => Player.examScore;

    public override int FullScore => MaxScore;

    public override ClipReward RetryClip => ClipReward.ExamAgain;

    /// <summary>
    /// Whether the current question has a wrong answer that can be taken back. A failed game is retried before it counts as
    /// answered.
    /// </summary>
    public bool CanDoAgain => GetMark(Player.testNum) == AnswerMark.Wrong
        && Player.testArray[Player.testNum].itemType is QuestionType.Choice or QuestionType.FillIn;

    /// <summary>The number of questions without an answer.</summary>
    public int QuestionsLeft => Player.testArray.Count - Player.examProgress.Count;

    /// <summary>The score that the questions without an answer can still bring.</summary>
    public int ScoreLeft => Enumerable.Range(Player.examProgress.Count, QuestionsLeft).Sum(GetScore);

    /// <summary>Whether the player chose to skip the exam, or has no questions to answer.</summary>
    public bool IsSkipped => Player.testMode == ExamMode.Skipped || Player.testArray.Count == 0;

    public override int GetScore(int index) =>
        Player.testArray.Count > testScores.Length ? MaxScore / Player.testArray.Count : testScores[index];

    public override int GetTalentPoints(int index) => GetScore(index) / ScorePerTalentPoint;

    /// <summary>
    /// The start money that a right answer to the current question adds. It is 0 while the score stays too low to exceed the
    /// family's minimum.
    /// </summary>
    public override int MoneyForRightAnswer
    {
        get
        {
            var questionScore = GetScore(Player.testNum);
            var scoreBefore = Player.examScore - (GetMark(Player.testNum) == AnswerMark.Right ? questionScore : 0);
            return StartMoneyFor(Player.mode, scoreBefore + questionScore) - StartMoneyFor(Player.mode, scoreBefore);
        }
    }

    public override AnswerMark? GetMark(int index) => index < Player.examProgress.Count ? Player.examProgress[index] : null;

    /// <summary>
    /// Starts the exam, or continues a saved one at the first question without an answer, or at a wrong answer that can still be
    /// taken back.
    /// </summary>
    public void ReadyExam()
    {
        if (!CanDoAgain) Player.testNum = Player.examProgress.Count;
        if (allTime <= 0) allTime = DurationMinutes * 60;
    }

    /// <summary>Records the answer to the current question and saves. A score of 0 means a wrong answer.</summary>
    public void RecordAnswer(int score)
    {
        if (IsOver || IsAnswered) return;
        Player.examScore += score;
        Player.examProgress.Add(score > 0 ? AnswerMark.Right : AnswerMark.Wrong);
        Save();
    }

    /// <summary>Takes a wrong answer back, so that the question can be answered again.</summary>
    public void DoAgain()
    {
        if (IsOver || !CanDoAgain) return;
        Player.examProgress.RemoveAt(Player.examProgress.Count - 1);
        Save();
    }

    /// <summary>Stops the timer and accepts no more answers. Returns false if the exam was over already.</summary>
    public bool Done()
    {
        if (IsOver) return false;
        isOver = true;
        return true;
    }

    /// <summary>Stops the exam and saves it, to be continued later. Returns false if it was over already.</summary>
    public bool Suspend()
    {
        if (!Done()) return false;
        Save();
        return true;
    }

    void Save() => life.SaveAtStation(AreAllAnswered && !CanDoAgain ? BirthStation.Retake : BirthStation.Exam);
}
