using LanternStreet.Core.MiniGames.Sudoku;

namespace LanternStreet.Core.MiniGames;

/// <summary>The hints of the sudoku, and its first visit.</summary>
public sealed class SudokuRules(DataManager life)
{
    public const int HintsPerClip = 5;

    const int MaxPlays = 999_999_999;

    PlayerData Player => life.PlayerData;

    /// <summary>Whether the player has never opened the game in this life.</summary>
    public bool IsFirstVisit => Player.SudokuPlays == 0;

    public int Hints => Player.SudokuTips;

    public void RecordVisit() => Player.SudokuPlays = Math.Min(Player.SudokuPlays + 1, MaxPlays);

    /// <summary>Spends a hint on the selected cell. Returns false and spends nothing if it would change nothing.</summary>
    public bool GetHint(SudokuBoard board)
    {
        if (Hints <= 0 || !board.GetHint()) return false;
        Player.SudokuTips--;
        return true;
    }

    public void AddHintsForClip() => Player.SudokuTips += HintsPerClip;
}
