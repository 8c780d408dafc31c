using LanternStreet.Core.Data.Columns;

namespace LanternStreet.Core.State;

/// <summary>The game company's money in one month.</summary>
public sealed class GameCompanyFundFlu
{
    [Unread] public int year;
    public long gameIncome;
    public long investIncome;
    public long adIncome;
    public long awardIncome;
    public long otherIncome;
    public long investorFunds; // the part of otherIncome that new investors have paid
    public long staffCost;
    public long devCost;
    public long techCost; // research, in saves up to version 1.7.0
    public long adCost;
    public long investCost;
    public long rentCost;
    public long otherCost;
}

/// <summary>The news that runs through the office's ticker.</summary>
public sealed class GameCompanyCurrentNews
{
    public int newsId;
    public bool triggered; // it has run through the office
}

/// <summary>The current effect of advertising.</summary>
public sealed class GameCompanyCurrentAD
{
    public int adId;
    public int bonus;
    public int days;
    [Unread] public int triggers;
}

/// <summary>Something in the office fridge.</summary>
public sealed class GameCompanyProp
{
    public int propId;
    public int amount;
}
