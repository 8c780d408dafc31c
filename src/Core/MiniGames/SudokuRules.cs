using LanternStreet.Core.MiniGames.Leisure;
using LanternStreet.Core.MiniGames.Sudoku;

namespace LanternStreet.Core.MiniGames;

/// <summary>The hints of the sudoku, and its first visit.</summary>
public sealed class SudokuRules(DataManager life)
{
    const int MaxPlays = 999_999_999;

    static PuzzleHints Hints => PuzzleHints.Sudoku;

    PlayerData Player => life.PlayerData;

    /// <summary>Whether the player has never opened the game in this life.</summary>
    public bool IsFirstVisit => Player.SudokuPlays == 0;

    public void RecordVisit() => Player.SudokuPlays = Math.Min(Player.SudokuPlays + 1, MaxPlays);

    /// <summary>Spends a hint on the selected cell. Returns false and spends nothing if it would change nothing.</summary>
    public bool GetHint(SudokuBoard board) => Hints.CountOf(Player) > 0 && board.GetHint() && Hints.TrySpend(Player);
}
