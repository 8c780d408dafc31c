namespace LanternStreet.Core.MiniGames.Leisure;

/// <summary>The hints that the player owns for a puzzle.</summary>
/// <param name="Field">The field of the saved life that counts them.</param>
/// <param name="Reward">What a clip that gives hints is requested for.</param>
/// <param name="ClipSlot">The slot of that clip.</param>
/// <param name="PerClip">How many hints a clip gives.</param>
public sealed record PuzzleHints(LevelField Field, ClipReward Reward, int ClipSlot, int PerClip)
{
    public static readonly PuzzleHints OneLine = new(player => ref player.OneLineTips, ClipReward.OneLineHints, 5, PerClip: 2);
    public static readonly PuzzleHints Polygons = new(player => ref player.PolyPuzzleTips, ClipReward.PolygonHints, 13, PerClip: 2);
    public static readonly PuzzleHints Pipes = new(player => ref player.PipeOutTips, ClipReward.PipeHints, 14, PerClip: 5);
    public static readonly PuzzleHints Sudoku = new(player => ref player.SudokuTips, ClipReward.SudokuHints, 9, PerClip: 5);

    public int CountOf(PlayerData player) => Field(player);

    /// <summary>Uses up a hint. Returns false if the player has none.</summary>
    public bool TrySpend(PlayerData player)
    {
        if (Field(player) <= 0) return false;
        Field(player)--;
        return true;
    }

    public void AddForClip(PlayerData player) => Field(player) += PerClip;
}
