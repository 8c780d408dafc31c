using LanternStreet.Core.Data.Columns;

namespace LanternStreet.Core.State;

/// <summary>A personal investment, held or offered.</summary>
public sealed class MyInvest
{
    public int id;
    public int state; // an InvestState
    public int rewardDayTemp; // days until it pays again
    public int cost;
    public int sellDays; // days before it can be sold
}

/// <summary>An angel investment of the player's company.</summary>
public sealed class MyCompanyInvestData
{
    public int id;
    public int status; // an InvestState
    public int daysLimit; // days before it can be sold
}

/// <summary>An attempt to sell an investment in which the lights have been stopped. It is saved, so that loading cannot undo a result.</summary>
public sealed class SaleAttempt
{
    public int investId;
    public bool isOfCompany; // whether the investment is the company's
    public int spinsLeft;
    public SaleOutcome? outcome; // that waits for the player's answer
}

/// <summary>Shares held of one stock.</summary>
public sealed class MyStock
{
    public int id;
    public int holdings;
    public int PriceBuy;
}

/// <summary>A stock on the market.</summary>
public sealed class ListedStock
{
    public int id;
    [Range(0, Total.Max)] public int PriceRealTime;
    public List<int> PriceFluxs = []; // the last five prices, oldest first
    [Range(0, Total.Max)] public int PriceCap;
    [Range(0, Total.Max), AtMost(nameof(PriceCap))] public int PriceFloor;
}

/// <summary>Health insurance.</summary>
public sealed class Insurance
{
    public int days; // days left
    public int amount;
    public int pay;
    public bool triggerDialogue; // a treatment happened while it ran
}
