namespace LanternStreet.Core.Exam;

/// <summary>
/// A running test: the entrance exam or a test of the college. Its questions, the index of the current one and the time that is
/// left are in <see cref="PlayerData"/>.
/// </summary>
public abstract class TestRun(PlayerData player)
{
    protected PlayerData Player { get; } = player;

    /// <summary>Whether the test has ended. No answer is accepted after that.</summary>
    public abstract bool IsOver { get; }

    /// <summary>The seconds that are left.</summary>
    public double allTime
    {
        get => Player.examTimeLeft;
        protected set => Player.examTimeLeft = value;
    }

    /// <summary>The index of the last question.</summary>
    public int topicLimit => Player.testArray.Count - 1;

    /// <summary>Whether the current question has an answer.</summary>
    public bool IsAnswered => GetMark(Player.testNum) != null;

    public bool AreAllAnswered => GetMark(topicLimit) != null;

    /// <summary>The score so far.</summary>
    public abstract int Score { get; }

    /// <summary>The score if all answers are right.</summary>
    public abstract int FullScore { get; }

    /// <summary>The money that a right answer to the current question brings.</summary>
    public abstract int MoneyForRightAnswer { get; }

    /// <summary>The name of the sponsor's clip that lets the player answer a question again.</summary>
    public abstract ClipReward RetryClip { get; }

    /// <summary>The score for a right answer to a question.</summary>
    public abstract int GetScore(int index);

    /// <summary>The talent points that a right answer to a question is worth.</summary>
    public abstract int GetTalentPoints(int index);

    /// <summary>The mark of a question, or null if it has no answer yet.</summary>
    public abstract AnswerMark? GetMark(int index);

    /// <summary>
    /// Counts the time down, unless the current question has its answer. Returns true once, when the time is up.
    /// </summary>
    public bool Timer(double seconds)
    {
        if (IsOver || IsAnswered || allTime <= 0) return false;
        allTime = Math.Max(0, allTime - seconds);
        return allTime == 0;
    }

    /// <summary>Moves to the next question. Returns false if there is none.</summary>
    public bool GoToNext()
    {
        if (IsOver || Player.testNum >= topicLimit) return false;
        Player.testNum++;
        return true;
    }
}
