namespace LanternStreet.Core.Shopping;

/// <summary>What a day of the sign-in calendar pays: diamonds or free points.</summary>
public readonly record struct SignInReward(int Diamonds = 0, int Points = 0);

/// <summary>Diamonds that are paid once in a life, with the sign-in of this number.</summary>
public readonly record struct SignInBonus(int SignIns, int Diamonds);

public enum SignInDayState
{
    Waiting,
    Claimable,
    Claimed,
    Missed,
}

/// <summary>
/// The daily gift. It follows the real calendar: a cycle starts when its first day is claimed and lasts seven days, whether
/// they are claimed or not. Days are counted from 0.
/// </summary>
public sealed class SignInRules(DataManager life)
{
    /// <summary>The factor on a day's reward after a sponsor clip. It does not apply to a bonus.</summary>
    public const int TimesAfterClip = 3;

    public static readonly IReadOnlyList<SignInReward> Rewards =
    [
        new(Diamonds: 2), new(Points: 5), new(Diamonds: 2), new(Points: 5), new(Diamonds: 3), new(Points: 10), new(Diamonds: 5),
    ];

    public static readonly IReadOnlyList<SignInBonus> Bonuses = [new(SignIns: 2, Diamonds: 5), new(SignIns: 4, Diamonds: 10)];

    PlayerData Player => life.PlayerData;

    int DaysSinceStart => life.GetIntervalDays(Player.SignStartTime);

    /// <summary>A cycle also ends if the machine's date was set back to before its start, on the next day of the game.</summary>
    bool IsCycleRunning => Player.SignStartTime != "" && DaysSinceStart < Rewards.Count
        && (DaysSinceStart >= 0 || !life.DailyGifts.HasComeAgain(ClipReward.SignIn, Player.SignStartTime));

    /// <summary>Today's day of the cycle. It is negative if the machine's date was just set back to before the start.</summary>
    public int Today => IsCycleRunning ? DaysSinceStart : 0;

    public SignInDayState StateOf(int day)
    {
        if (IsCycleRunning && Player.SignDayList.Contains(DigitOf(day))) return SignInDayState.Claimed;
        if (day == Today) return SignInDayState.Claimable;
        return day < Today ? SignInDayState.Missed : SignInDayState.Waiting;
    }

    /// <summary>Why nothing can be claimed now, or null.</summary>
    public Refusal? RefusalOfClaim() =>
        Today < 0 || StateOf(Today) == SignInDayState.Claimed ? Refusal.Of(SharedTxt.ComeBackTomorrow) : null;

    /// <summary>Pays today's reward and any bonus, and saves the life. Returns false if the claim is refused.</summary>
    public bool Claim(int times = 1)
    {
        if (RefusalOfClaim() != null) return false;
        var isNewCycle = !IsCycleRunning;
        var time = life.DailyGifts.Take(ClipReward.SignIn);
        if (isNewCycle) (Player.SignStartTime, Player.SignDayList) = (time, "");
        var day = Today;
        Player.SignDayList += DigitOf(day);
        Player.SignDays++;

        var bonus = Bonuses.FirstOrDefault(candidate => candidate.SignIns == Player.SignDays);
        life.changePlayerPoint(Rewards[day].Points * times);
        life.changeDiamonds(Rewards[day].Diamonds * times + bonus.Diamonds);
        life.AutoSave();
        return true;
    }

    static char DigitOf(int day) => (char)('0' + day);
}
