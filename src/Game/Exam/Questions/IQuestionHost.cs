namespace LanternStreet.Game.Exam.Questions;

/// <summary>A screen that shows question pages and receives their results: the entrance exam or a college test.</summary>
public interface IQuestionHost
{
    /// <summary>The points for a right answer to the question at an index.</summary>
    int GetScore(int index);

    /// <summary>Reports an answered choice or fill-in question, with the right answer and the points earned.</summary>
    void NextButton(QuestionPage page, string anwser, int score);

    /// <summary>Records the current mini-game as won, while its page still shows the end of the game and the result.</summary>
    void RecordWin();

    /// <summary>Reports a finished mini-game, after the player has closed its result dialog.</summary>
    void OtherGameNext(QuestionPage page, int score);

    /// <summary>Ends the test.</summary>
    void Done();
}
