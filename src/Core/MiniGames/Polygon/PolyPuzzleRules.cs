namespace LanternStreet.Core.MiniGames.Polygon;

/// <summary>Counts the player's visits to the polygon puzzle, whose rules are shown at the first.</summary>
public sealed class PolyPuzzleRules(DataManager life)
{
    const int MaxPlays = 999_999_999;

    PlayerData Player => life.PlayerData;

    public bool IsFirstVisit => Player.PolyPuzzlePlays <= 1;

    public void RecordVisit() => Player.PolyPuzzlePlays = Math.Min(Player.PolyPuzzlePlays + 1, MaxPlays);
}
