using LanternStreet.Core.MiniGames.Numbers;
using LanternStreet.Core.MiniGames.Sudoku;

namespace LanternStreet.Core.MiniGames;

/// <summary>
/// The number puzzle of the computer at home. It pays nothing, and every check takes time and energy. A board that is left keeps
/// its digits.
/// </summary>
public sealed class NumGameRules(DataManager life)
{
    public const int Hours = 3;
    public const int EnergyCost = 30;

    PlayerData Player => life.PlayerData;

    Item[] Questions => [.. life.GameData.AllItems.Where(item => item.itemType == QuestionType.Numbers)];

    /// <summary>Draws a puzzle from the question bank.</summary>
    public NumSingle CreateBoard() => new(DrawQuestion());

    /// <summary>Returns the board as the player has left it, or a new puzzle if there is none that is unsolved.</summary>
    public NumSingle ResumeBoard()
    {
        var question = Array.Find(Questions, item => item.itemId == Player.NumGameItem);
        if (question == null)
        {
            question = DrawQuestion();
            Player.NumGameItem = question.itemId;
            Player.NumGameDigits = new int[SudokuGrid.CellCount];
        }
        return new NumSingle(question, Player.NumGameDigits);
    }

    /// <summary>Why the board cannot be judged yet, or null.</summary>
    public static Refusal? RefusalOfCheck(NumSingle board) => board.IsFull ? null : Refusal.Of(Txt.FillFirst);

    /// <summary>Judges the board. Returns whether it is solved.</summary>
    public bool CheckGameResult(NumSingle board)
    {
        var isSolved = board.FinishNumSingle();
        if (isSolved) Player.NumGameItem = 0;
        TakeTime();
        return isSolved;
    }

    /// <summary>Fills the board with its solution, after a sponsor's clip.</summary>
    public void GameWin(NumSingle board)
    {
        board.FillIn();
        Player.NumGameItem = 0;
        TakeTime();
    }

    Item DrawQuestion()
    {
        var questions = Questions;
        return questions[life.Random.Next(questions.Length)];
    }

    void TakeTime()
    {
        life.ChangePlayerPro(new StatChange(Energy: -EnergyCost));
        life.ChangeDate(0, 0, 0, Hours, 0);
    }

    static class Txt
    {
        public const int FillFirst = 777034;
    }
}
