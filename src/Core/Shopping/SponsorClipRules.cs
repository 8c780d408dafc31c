namespace LanternStreet.Core.Shopping;

/// <summary>
/// The sponsors' clips. One for help is always there: in a game, in a test, or for somebody who would otherwise be stuck. From the second
/// week of a life on, one clip a week brings money, points or diamonds, whatever it is watched for. A tripled sale has one every season.
/// </summary>
public sealed class SponsorClipRules(DataManager life)
{
    /// <summary>The name under which a saved life notes when the last clip of a week was watched.</summary>
    const string ClipOfWeek = "AD_Week";

    PlayerData Player => life.PlayerData;

    /// <summary>Whether the player lacks the coins or the energy for a ride, also for the one home, and has no diamond to replace them.</summary>
    bool IsStranded => Player.Diamonds <= 0 && (Player.money < TripRules.RidePrice || !life.Trips.HasEnergyToRide);

    /// <summary>How often new clips come for a reward now.</summary>
    public ClipSupply SupplyOf(ClipReward reward) =>
        reward == ClipReward.Diamonds && IsStranded ? ClipSupply.Always : reward.Supply;

    /// <summary>Whether the player can watch a clip for a reward now.</summary>
    public bool IsLeft(ClipReward reward) => SupplyOf(reward) switch
    {
        ClipSupply.EachWeek => Player.weeks > 0 && LastDayOf(ClipOfWeek) / DataManager.DaysPerWeek != life.Today / DataManager.DaysPerWeek,
        ClipSupply.EachSeason => LastDayOf(reward.Name) / DataManager.DaysPerMonth != life.Today / DataManager.DaysPerMonth,
        _ => true,
    };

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
        if (SupplyOf(reward) == ClipSupply.EachWeek) NoteDayOf(ClipOfWeek);
        else if (SupplyOf(reward) == ClipSupply.EachSeason) NoteDayOf(reward.Name);
    }

    /// <summary>The day of the game that was last noted under a name, or null.</summary>
    internal int? LastDayOf(string name) => Player.rewardDays.Find(entry => entry.reward == name)?.day;

    /// <summary>Notes today under a name.</summary>
    internal void NoteDayOf(string name)
    {
        Player.rewardDays.RemoveAll(entry => entry.reward == name);
        Player.rewardDays.Add(new RewardDay { reward = name, day = life.Today });
    }
}
