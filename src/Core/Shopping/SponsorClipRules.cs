namespace LanternStreet.Core.Shopping;

/// <summary>
/// The sponsors' clips. A new one comes each week for all rewards together, so that watching it is a decision. Nobody who would
/// otherwise be stuck has to wait for it, and a story that offers one does not wait until next week.
/// </summary>
public sealed class SponsorClipRules(DataManager life)
{
    public const int NewClipsPerWeek = 1;

    /// <summary>The first season of a life. Its year needs no clip for a sale: the lesson about investments triples one for free.</summary>
    public const int FirstSeason = DataManager.FirstYear * DataManager.MonthsPerYear + 1;

    PlayerData Player => life.PlayerData;

    int Season => Player.year * DataManager.MonthsPerYear + Player.month;

    int FirstSeasonOfYear => Player.year * DataManager.MonthsPerYear + 1;

    /// <summary>Whether the player lacks the coins or the energy for a ride, also for the one home, and has no diamond to replace them.</summary>
    bool IsStranded => Player.Diamonds <= 0 && (Player.money < TripRules.RidePrice || !life.Trips.HasEnergyToRide);

    /// <summary>When new clips come for a reward.</summary>
    public ClipSupply SupplyOf(string reward) => reward switch
    {
        ClipReward.Revival or ClipReward.ExamAgain or ClipReward.Phone => ClipSupply.Always,
        ClipReward.Diamonds when IsStranded => ClipSupply.Always,
        ClipReward.InvestmentSale or ClipReward.CompanyInvestmentSale => ClipSupply.EachYear,
        _ => ClipSupply.EachWeek,
    };

    /// <summary>The number of clips that the player can still watch for a reward. One that is always there counts as one.</summary>
    public int CountFor(string reward) => SupplyOf(reward) switch
    {
        ClipSupply.EachWeek => Player.clipsLeft,
        ClipSupply.EachYear => Player.saleClipSeason < FirstSeasonOfYear ? 1 : 0,
        _ => 1,
    };

    /// <summary>Chooses a clip that the player has not seen, or the one that was seen the longest time ago.</summary>
    public string Choose(IReadOnlyList<string> clips)
    {
        var unseen = clips.Where(clip => !HasSeen(clip)).ToList();
        return unseen.Count > 0 ? unseen[life.Random.Next(unseen.Count)] : Player.seenClips.First(clips.Contains);
    }

    public bool HasSeen(string clip) => Player.seenClips.Contains(clip);

    /// <summary>Records that the player has watched a clip for a reward.</summary>
    public void Watch(string clip, string reward)
    {
        Player.seenClips.Remove(clip);
        Player.seenClips.Add(clip);
        switch (SupplyOf(reward))
        {
            case ClipSupply.EachWeek:
                Player.clipsLeft = Math.Max(Player.clipsLeft - 1, 0);
                break;
            case ClipSupply.EachYear:
                Player.saleClipSeason = Season;
                break;
        }
    }

    /// <summary>Brings the new clips of a week, or of a life's first day on the street, whatever was watched before.</summary>
    internal void StartWeek() => Player.clipsLeft = NewClipsPerWeek;
}
