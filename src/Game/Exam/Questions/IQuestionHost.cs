namespace LanternStreet.Game.Exam.Questions;

/// <summary>Whoever asks questions: the entrance exam, and the tests of the college.</summary>
public interface IQuestionHost
{
    /// <summary>What a right answer to a question is worth.</summary>
    int GetScore(int index);

    /// <summary>A question was answered in words or figures. The host says whether that was right, and what is.</summary>
    void NextButton(QuestionPage page, string anwser, int score);

    /// <summary>A game was played, its result was seen, and the player goes on.</summary>
    void OtherGameNext(QuestionPage page, int score);

    /// <summary>Whether the player can stop here and have what there is counted.</summary>
    bool CanHandIn { get; }

    void Done();
}
