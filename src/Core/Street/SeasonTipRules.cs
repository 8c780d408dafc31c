namespace LanternStreet.Core.Street;

/// <summary>Announces each of the four seasons once, in order. A missed season waits for the next year.</summary>
public sealed class SeasonTipRules(DataManager life)
{
    const int SeasonCount = 4;

    PlayerData Player => life.PlayerData;

    public bool IsFirstYear => Player.year == DataManager.FirstYear;

    /// <summary>Whether the current season is still to be announced.</summary>
    public bool IsDue => Player.seasonTip <= SeasonCount && Player.seasonTip == Player.month;

    /// <summary>Marks the season that is due as announced.</summary>
    public void MarkAnnounced() => Player.seasonTip++;
}
