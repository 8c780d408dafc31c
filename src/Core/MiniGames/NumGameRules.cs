using LanternStreet.Core.MiniGames.Numbers;

namespace LanternStreet.Core.MiniGames;

/// <summary>The number puzzle of the computer at home. It pays nothing, and every check takes time and energy.</summary>
public sealed class NumGameRules(DataManager life)
{
    public const int Hours = 3;
    public const int EnergyCost = 30;

    /// <summary>Draws a puzzle from the question bank.</summary>
    public NumSingle CreateBoard()
    {
        Item[] questions = [.. life.GameData.AllItems.Where(item => item.itemType == QuestionType.Numbers)];
        return new NumSingle(questions[life.Random.Next(questions.Length)]);
    }

    /// <summary>The id of the text that says why the board cannot be judged yet, or 0.</summary>
    public static int RefusalOfCheck(NumSingle board) => board.IsFull ? 0 : Txt.FillFirst;

    /// <summary>Judges the board. Returns whether it is solved.</summary>
    public bool CheckGameResult(NumSingle board)
    {
        TakeTime();
        return board.FinishNumSingle();
    }

    /// <summary>Fills the board with its solution, after a sponsor's clip.</summary>
    public void GameWin(NumSingle board)
    {
        board.FillIn();
        TakeTime();
    }

    void TakeTime()
    {
        life.ChangePlayerPro(0, healthy: 0, energy: -EnergyCost);
        life.ChangeDate(0, 0, 0, Hours, 0);
    }

    static class Txt
    {
        public const int FillFirst = 777034;
    }
}
