namespace LanternStreet.Core.MiniGames.Leisure;

/// <summary>The hints that the player owns for a puzzle.</summary>
/// <param name="Field">The field of the saved life that counts them.</param>
/// <param name="Reward">What a clip that gives hints is requested for.</param>
/// <param name="PerClip">How many hints a clip gives.</param>
public sealed record PuzzleHints(LevelField Field, ClipReward Reward, int PerClip)
{
    public static readonly PuzzleHints OneLine = new(player => ref player.OneLineTips, ClipReward.OneLineHints, PerClip: 2);
    public static readonly PuzzleHints Polygons = new(player => ref player.PolyPuzzleTips, ClipReward.PolygonHints, PerClip: 2);
    public static readonly PuzzleHints Pipes = new(player => ref player.PipeOutTips, ClipReward.PipeHints, PerClip: 5);
    public static readonly PuzzleHints Sudoku = new(player => ref player.SudokuTips, ClipReward.SudokuHints, PerClip: 5);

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
