namespace LanternStreet.Core.MiniGames.Leisure;

/// <summary>The hints that the player owns for a leisure puzzle.</summary>
/// <param name="Field">The field of the saved life that counts them.</param>
/// <param name="ClipName">The name under which a clip that gives hints is requested.</param>
/// <param name="ClipSlot">The slot of that clip.</param>
public sealed record PuzzleHints(LevelField Field, string ClipName, int ClipSlot)
{
    public const int HintsPerClip = 2;

    public static readonly PuzzleHints OneLine = new(player => ref player.OneLineTips, "AD_OneLineTip", 5);
    public static readonly PuzzleHints Polygons = new(player => ref player.PolyPuzzleTips, "AD_PolyPuzzleTip", 13);

    public int CountOf(PlayerData player) => Field(player);

    /// <summary>Uses up a hint. Returns false if the player has none.</summary>
    public bool TrySpend(PlayerData player)
    {
        if (Field(player) <= 0) return false;
        Field(player)--;
        return true;
    }

    public void AddForClip(PlayerData player) => Field(player) += HintsPerClip;
}
