namespace LanternStreet.Core.Street;

/// <summary>Announces each of the four seasons once, in order. A missed season waits for the next year.</summary>
public sealed class SeasonTipRules(DataManager life)
{
    const int SeasonCount = 4;

    PlayerData Player => life.PlayerData;

    public bool IsFirstYear => Player.year == DataManager.FirstYear;

    /// <summary>Marks the current season as announced. Returns false if no announcement is due.</summary>
    public bool TryAnnounce()
    {
        if (Player.seasonTip > SeasonCount || Player.seasonTip != Player.month) return false;
        Player.seasonTip++;
        return true;
    }
}
