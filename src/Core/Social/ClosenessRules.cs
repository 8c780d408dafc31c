namespace LanternStreet.Core.Social;

/// <summary>Closeness to contacts. It fills one heart after the other; <see cref="Npc.Level"/> counts the full ones.</summary>
public sealed class ClosenessRules(DataManager life)
{
    public const int MaxHearts = 6;

    const int BonusPerJobLevel = 5;

    /// <summary>A partner leaves after this many days without a present, a treat or a date.</summary>
    public const int DaysUntilBreakUp = 28;

    /// <summary>With this many days left or fewer, the player is warned.</summary>
    const int WarningDays = 12;

    /// <summary>With this closeness or less to the next heart, one meeting may well fill it.</summary>
    const int NearlyFull = 20;

    PlayerData Player => life.PlayerData;

    /// <summary>The closeness that the level of the current job adds to every gain.</summary>
    internal int JobBonus => Player is { isEmployee: true, job: { } job } ? (job.jobLevel - 1) * BonusPerJobLevel : 0;

    /// <summary>The closeness that <see cref="checkLock"/> would add for a value that is not negative.</summary>
    public int GainOf(Npc npc, int value) => npc.Level >= MaxHearts ? 0 : value + JobBonus;

    /// <summary>The part of <see cref="GainOf"/> that fills the next heart. The rest is lost.</summary>
    public int GainWithoutLossOf(Npc npc, int value) =>
        HeartSize(npc) > 0 ? Math.Min(GainOf(npc, value), MissingForHeart(npc)) : GainOf(npc, value);

    /// <summary>Adds closeness, plus a bonus for the player's job level. Returns null if all hearts are full.</summary>
    public CloseChange? checkLock(Npc npc, int value, CloseSource source)
    {
        if (npc.Level >= MaxHearts) return null;
        var heartsBefore = npc.Level;
        var closeBefore = npc.close;
        var missing = MissingForHeart(npc);
        var bonus = JobBonus;
        npc.close = Math.Max(0, closeBefore + value + bonus);
        var gained = npc.close - closeBefore - bonus;
        life.addNpcClose(npc, 0);
        var isNewHeart = npc.Level > heartsBefore;
        return new CloseChange(source, gained, bonus, isNewHeart, isNewHeart ? gained + bonus - missing : 0);
    }

    /// <summary>Whether services bring no closeness until the player is promoted: at two or three hearts, the job level must be as high.</summary>
    public bool AwaitsPromotion(Npc npc) => npc.Level is 2 or 3 && Player.TopJobLevel < npc.Level;

    /// <summary>The closeness that a service brings.</summary>
    public int ByService(Npc npc, int value) => AwaitsPromotion(npc) ? 0 : value;

    /// <summary>Adds the closeness of a service to its host. Returns null if the host cannot come closer.</summary>
    public CloseChange? ServedBy(int npcId, int value, CloseSource source)
    {
        if (!life.NpcActions.CanBefriend(npcId) || life.GetNpcById(npcId) is not { } host) return null;
        return checkLock(host, ByService(host, value), source);
    }

    /// <summary>The closeness that fills a contact's next heart; 0 if all are full.</summary>
    public int HeartSize(Npc npc) => life.GetContactById(npc.id)?.closeLevel.ElementAtOrDefault(npc.Level) ?? 0;

    /// <summary>The closeness that is still missing for the next heart; 0 if all are full.</summary>
    public int MissingForHeart(Npc npc) => Math.Max(0, HeartSize(npc) - npc.close);

    /// <summary>Whether so little is missing for the next heart that a large gain is partly lost: the one after it begins empty.</summary>
    public bool IsHeartNearlyFull(Npc npc) => MissingForHeart(npc) is > 0 and <= NearlyFull and var missing && npc.close > missing;

    /// <summary>The number of full hearts plus the filled share of the next one.</summary>
    public float HeartsOf(Npc npc) =>
        HeartSize(npc) is > 0 and var size ? npc.Level + Math.Clamp((float)npc.close / size, 0, .99f) : npc.Level;

    /// <summary>The days that are left to give a partner some attention.</summary>
    public static int DaysUntilPartnerLeaves(Npc partner) => DaysUntilBreakUp - partner.gfDays;

    /// <summary>Whether a partner will soon leave.</summary>
    public static bool IsNeglected(Npc npc) => IsLostIn(npc, WarningDays);

    /// <summary>Whether a contact is a partner who leaves after so many more days without attention.</summary>
    public static bool IsLostIn(Npc npc, int days) =>
        npc.gfState == RomanceState.Together && DaysUntilPartnerLeaves(npc) <= days;

    /// <summary>Returns the id of a partner who has left and of whom the player has not been told, and forgets it. Null if there is none.</summary>
    public int? TakeLostPartner()
    {
        if (Player.lostPartnerIds is not [var contactId, ..]) return null;
        Player.lostPartnerIds.RemoveAt(0);
        return contactId;
    }

    /// <summary>
    /// Daily: counts a partner's days without attention, and reminds the player of the last ones. One who leaves also withdraws any pledge.
    /// </summary>
    internal void CountRomanceDay()
    {
        foreach (var npc in Player.npcs)
        {
            if (npc.gfState != RomanceState.Together) continue;
            npc.gfDays++;
            if (npc.gfDays < DaysUntilBreakUp) continue;
            npc.gfState = RomanceState.Parted;
            npc.toRaise = PledgeState.Declined;
            npc.Shares = 0;
            Player.lostPartnerIds.Add(npc.id);
        }
        if (Player.npcs.Exists(IsNeglected)) life.ReplaceReminder(RemindType.Partner, Txt.WantsAttention);
    }

    static class Txt
    {
        public const int WantsAttention = 742368;
    }
}
