namespace LanternStreet.Core.Exam;

/// <summary>
/// The rules of the entrance exam: its timer, its answers and its result. Each answer is saved at once, so a player who quits
/// continues with the next question. An instance holds the running timer, so a scene creates its own.
/// </summary>
public sealed partial class TestManager(DataManager life) : ITestRun
{
    public const int MaxScore = 750;
    public const int DurationMinutes = 45;
    public const int ScorePerTalentPoint = 5;

    const int PoorMoneyPerScore = 6;
    const int RichMoneyPerScore = 16;

    /// <summary>The score of each question of the short exam. In the long exam all questions have the same score.</summary>
    static readonly int[] testScores = [50, 60, 70, 80, 85, 75, 85, 75, 80, 90];

    PlayerData Player => life.PlayerData;

    /// <summary>Whether <see cref="Done"/> was called. No answer is accepted after that.</summary>
    public bool IsOver { get; private set; }

    /// <summary>The seconds that are left.</summary>
    public double allTime { get; private set; }

    public int Score => Player.examScore;

    public int FullScore => MaxScore;

    /// <summary>The index of the last question. An exam keeps its questions when the player changes the language.</summary>
    public int topicLimit => Player.testArray.Count - 1;

    /// <summary>Whether the current question has an answer.</summary>
    public bool IsAnswered => Player.examProgress.Count > Player.testNum;

    public bool AreAllAnswered => Player.examProgress.Count > topicLimit;

    /// <summary>The number of questions without an answer.</summary>
    public int QuestionsLeft => Player.testArray.Count - Player.examProgress.Count;

    /// <summary>The score that the questions without an answer can still bring.</summary>
    public int ScoreLeft => Enumerable.Range(Player.examProgress.Count, QuestionsLeft).Sum(GetScore);

    /// <summary>Whether the player chose to skip the exam, or has no questions to answer.</summary>
    public bool IsSkipped => Player.testMode == ExamMode.Skipped || Player.testArray.Count == 0;

    /// <summary>The score for a right answer to a question.</summary>
    public int GetScore(int index) =>
        Player.testArray.Count > testScores.Length ? MaxScore / Player.testArray.Count : testScores[index];

    /// <summary>The talent points that a right answer to a question is worth.</summary>
    public int GetTalentPoints(int index) => GetScore(index) / ScorePerTalentPoint;

    /// <summary>
    /// The start money that a right answer to the current question adds. It is 0 while the score stays too low to exceed the
    /// family's minimum.
    /// </summary>
    public int MoneyForRightAnswer
    {
        get
        {
            var questionScore = GetScore(Player.testNum);
            var scoreBefore = Player.examScore - (GetMark(Player.testNum) == AnswerMark.Right ? questionScore : 0);
            return StartMoneyFor(Player.mode, scoreBefore + questionScore) - StartMoneyFor(Player.mode, scoreBefore);
        }
    }

    /// <summary>The mark of a question, or null if it has no answer yet.</summary>
    public AnswerMark? GetMark(int index) => index < Player.examProgress.Count ? Player.examProgress[index] : null;

    /// <summary>Starts the exam, or continues a saved one at the first question without an answer.</summary>
    public void ReadyExam()
    {
        Player.testNum = Player.examProgress.Count;
        allTime = Player.examTimeLeft > 0 ? Player.examTimeLeft : DurationMinutes * 60;
    }

    /// <summary>Counts the timer down. Returns true once, when it reaches zero.</summary>
    public bool Timer(double seconds)
    {
        if (IsOver || allTime <= 0) return false;
        allTime = Math.Max(0, allTime - seconds);
        return allTime == 0;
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
        if (IsOver || !IsAnswered || Player.examProgress[^1] != AnswerMark.Wrong) return;
        Player.examProgress.RemoveAt(Player.examProgress.Count - 1);
        Save();
    }

    /// <summary>Moves to the next question. Returns false if there is none.</summary>
    public bool GoToNext()
    {
        if (IsOver || Player.testNum >= topicLimit) return false;
        Player.testNum++;
        return true;
    }

    /// <summary>Stops the timer and accepts no more answers. Returns false if the exam was over already.</summary>
    public bool Done()
    {
        if (IsOver) return false;
        IsOver = true;
        Player.examTimeLeft = allTime;
        return true;
    }

    /// <summary>Stops the exam and saves it, to be continued later. Returns false if it was over already.</summary>
    public bool Suspend()
    {
        if (!Done()) return false;
        Save();
        return true;
    }

    void Save()
    {
        Player.examTimeLeft = allTime;
        life.SaveAtStation(AreAllAnswered ? BirthStation.Retake : BirthStation.Exam);
    }
}
