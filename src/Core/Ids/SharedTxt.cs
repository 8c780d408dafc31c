namespace LanternStreet.Core.Ids;

/// <summary>
/// Ids of the texts that several features show. A text that only one class needs stands in a class <c>Txt</c> nested in it.
/// </summary>
public static class SharedTxt
{
    // Refusals.
    public const int ListSeparator = 710500;
    public const int NoDiamonds = 14196;
    public const int WayToDiamonds = 710126;
    public const int EmptyPurse = 15020;
    public const int NoMoney = 15025;
    public const int BagFull = 15035;
    public const int TooTired = 15297;
    public const int CoinsMissing = 68352;
    public const int StillMissing = 68367;
    public const int ClosingTime = 82002;

    /// <summary>Warns that an action uses up the energy.</summary>
    public const int LastEnergy = 735038;

    /// <summary>Warns that a payment makes the day end with more outlay than income. {0} is the pressure which that adds.</summary>
    public const int TipsDay = 714102;

    // Work.
    public const int Work = 11108;
    public const int CanBePromoted = 15322;
    public const int YouWorkHere = 68133;

    // Claiming a reward.
    public const int Claim = 14122;
    public const int ComeBackTomorrow = 15315;

    // Names of things that several screens show.
    public const int Newspaper = 11115;
    public const int Investments = 18005;
    public const int Invested = 15017;
    public const int Funds = 765000;
    public const int Fans = 765001;

    // Saving.
    public const int SaveFailed = 15007;

    // Names of rewards.
    public const int Money = 81011;
    public const int TalentPoints = 81014;
    public const int None = 11077;

    /// <summary>From spring to winter.</summary>
    public static readonly TextRange SeasonNames = new(11151, 4);

    // The five attributes.
    public const int Leader = 81003;
    public const int Passion = 81004;
    public const int Foresight = 81005;
    public const int Iq = 81006;
    public const int Social = 81007;

    // The vital stats.
    public const int Health = 81008;
    public const int Pressure = 81009;
    public const int Energy = 81010;
    public const int AtMaximum = 710120; // {0} is a gain that the value's limit prevents
    public const int AtMinimum = 710121; // {0} is an effect on stress that cannot fall any more
    public const int PressureIsLowest = 714373;

    // Relationships.
    public const int Closeness = 11311;

    // Button captions.
    public const int Continue = 14040;
    public const int Skip = 14131;
    public const int Use = 11457;
    public const int Start = 14184;

    /// <summary>The answer that changes nothing, where the question is whether to give something up.</summary>
    public const int KeepIt = 714312;

    public const int NotNow = 14200;
    public const int Buy = 18226;
    public const int Spin = 67501;
    public const int TryAgain = 101001;
    public const int ClickToContinue = 710102;
    public const int OpenBag = 710123;
    public const int GoHome = 69682;
    public const int GoOut = 11214;
    public const int Sell = 15010;

    // Time.
    public const int DaysLeft = 11076;

    // Labels in games and their results.
    public const int Diamonds = 14091;
    public const int Solved = 100006;
}
