namespace LanternStreet.Core.Shopping;

/// <summary>
/// The sponsors' clips. One for help is always there: in a game, in a test, or for somebody who would otherwise be stuck. Each
/// reward of money, points or diamonds has a clip of its own every week, and a tripled sale has one every season.
/// </summary>
public sealed class SponsorClipRules(DataManager life)
{
    PlayerData Player => life.PlayerData;

    /// <summary>Whether the player lacks the coins or the energy for a ride, also for the one home, and has no diamond to replace them.</summary>
    bool IsStranded => Player.Diamonds <= 0 && (Player.money < TripRules.RidePrice || !life.Trips.HasEnergyToRide);

    /// <summary>How often new clips come for a reward now.</summary>
    public ClipSupply SupplyOf(ClipReward reward) =>
        reward == ClipReward.Diamonds && IsStranded ? ClipSupply.Always : reward.Supply;

    /// <summary>Whether the player can watch a clip for a reward now.</summary>
    public bool IsLeft(ClipReward reward)
    {
        var days = SupplyOf(reward) switch
        {
            ClipSupply.EachWeek => DataManager.DaysPerWeek,
            ClipSupply.EachSeason => DataManager.DaysPerMonth,
            _ => 0,
        };
        return days == 0 || LastDayOf(reward) / days != life.Today / days;
    }

    /// <summary>Chooses a clip that the player has not seen, or the one that was seen the longest time ago.</summary>
    public string Choose(IReadOnlyList<string> clips)
    {
        var unseen = clips.Where(clip => !HasSeen(clip)).ToList();
        return unseen.Count > 0 ? unseen[life.Random.Next(unseen.Count)] : Player.seenClips.First(clips.Contains);
    }

    public bool HasSeen(string clip) => Player.seenClips.Contains(clip);

    /// <summary>Records that the player has watched a clip for a reward.</summary>
    public void Watch(string clip, ClipReward reward)
    {
        Player.seenClips.Remove(clip);
        Player.seenClips.Add(clip);
        if (SupplyOf(reward) != ClipSupply.Always) NoteDayOf(reward);
    }

    /// <summary>The day of the game on which a limited reward was last taken, or null.</summary>
    internal int? LastDayOf(ClipReward reward) => Player.rewardDays.Find(entry => entry.reward == reward.Name)?.day;

    /// <summary>Notes that a limited reward is taken today.</summary>
    internal void NoteDayOf(ClipReward reward)
    {
        Player.rewardDays.RemoveAll(entry => entry.reward == reward.Name);
        Player.rewardDays.Add(new RewardDay { reward = reward.Name, day = life.Today });
    }
}
