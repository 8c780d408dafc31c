namespace LanternStreet.Core.Exam;

/// <summary>
/// What the exam hall shows of a running test: the entrance exam or a test of the college. The questions are in
/// <see cref="PlayerData.testArray"/>, and the index of the current one is <see cref="PlayerData.testNum"/>.
/// </summary>
public interface ITestRun
{
    /// <summary>The score so far.</summary>
    int Score { get; }

    /// <summary>The score if all answers are right.</summary>
    int FullScore { get; }

    /// <summary>The money that a right answer to the current question brings.</summary>
    int MoneyForRightAnswer { get; }

    /// <summary>The score for a right answer to a question.</summary>
    int GetScore(int index);

    /// <summary>The talent points that a right answer to a question is worth.</summary>
    int GetTalentPoints(int index);

    /// <summary>The mark of a question, or null if it has no answer yet.</summary>
    AnswerMark? GetMark(int index);
}
