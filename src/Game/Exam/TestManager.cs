namespace LanternStreet.Game.Exam;

/// <summary>
/// The rules of the entrance exam. Each answer is saved at once, and so is each step from the last bell to the letter of
/// the university: whoever comes back goes on there, and gets nothing twice.
/// </summary>
public sealed partial class TestManager(DataManager life)
{
    public const int FullMarks = 750;
    const double TimeForAll = 45 * 60;
    // in examProgress
    const int Right = 1;
    const int Wrong = 2;

    /// <summary>What the ten questions of the short exam are worth. The fifteen of the long one are worth the same.</summary>
    static readonly int[] testScores = [50, 60, 70, 80, 85, 75, 85, 75, 80, 90];

    PlayerData Player => life.PlayerData;

    /// <summary>The bell has rung, or the papers were handed in.</summary>
    public bool IsOver { get; private set; }

    /// <summary>The seconds that are left.</summary>
    public double allTime { get; private set; }

    /// <summary>The place of the last question. An exam keeps its questions when the player changes the language.</summary>
    public int topicLimit => Player.testArray.Count - 1;

    /// <summary>The present question was answered, and the player has not gone on yet.</summary>
    public bool IsAnswered => Player.examProgress.Count > Player.testNum;

    /// <summary>Whether the life has an exam to sit. Who skips it is sent a letter all the same.</summary>
    public bool IsSat => Player.testMode > 0 && Player.testArray.Count > 0;

    /// <summary>What a right answer is worth: to the result, to the role, and in the purse.</summary>
    public int GetScore(int index) =>
        Player.testArray.Count > testScores.Length ? FullMarks / Player.testArray.Count : testScores[index];

    public int GetPoint(int index) => GetScore(index) / 5;

    public int GetMoney(int index) => GetScore(index) * CoinsForEach;

    /// <summary>How a question went: right, wrong, or not answered yet.</summary>
    public bool? GetMark(int index) => index < Player.examProgress.Count ? Player.examProgress[index] == Right : null;

    /// <summary>Begins the exam, or goes on after the last question that was marked.</summary>
    public void ReadyExam()
    {
        Player.testNum = Player.examProgress.Count;
        allTime = Player.examTimeLeft > 0 ? Player.examTimeLeft : TimeForAll;
    }

    /// <summary>Time passes. True in the moment when it is up.</summary>
    public bool Timer(double seconds)
    {
        if (IsOver || allTime <= 0) return false;
        allTime = Math.Max(0, allTime - seconds);
        return allTime == 0;
    }

    /// <summary>Marks the present question: a wrong answer scores nothing.</summary>
    public void Mark(int score)
    {
        if (IsOver || IsAnswered) return;
        Player.examScore += score;
        Player.examProgress.Add(score > 0 ? Right : Wrong);
        Keep();
    }

    /// <summary>Takes a wrong answer back, so that the question can be answered again.</summary>
    public void DoAgain()
    {
        if (IsOver || !IsAnswered || Player.examProgress[^1] != Wrong) return;
        Player.examProgress.RemoveAt(Player.examProgress.Count - 1);
        Keep();
    }

    /// <summary>Turns to the next question. False when there is none.</summary>
    public bool GoToNext()
    {
        if (IsOver || Player.testNum >= topicLimit) return false;
        Player.testNum++;
        return true;
    }

    /// <summary>The exam is over, however it ended. True the first time: later bells are not heard.</summary>
    public bool Done() => !IsOver && (IsOver = true);

    /// <summary>Saves the exam as it is, with the time that is left.</summary>
    public void Keep()
    {
        Player.examTimeLeft = allTime;
        life.MoveTo(Player.examProgress.Count > topicLimit ? BirthStation.Retake : BirthStation.Exam);
    }

    int CoinsForEach => Player.mode == Mode.富人 ? 16 : 6;
}
