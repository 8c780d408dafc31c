namespace LanternStreet.Core.Data;

/// <summary>A personal investment that can be offered to the player.</summary>
public sealed record Invest
{
    public int id;
    public string investName = "", investName_cht = "", investName_eng = "";
    public string content = "", content_cht = "", content_eng = "";
    public string successContent = "", successContent_cht = "", successContent_eng = "";
    public string failContent = "", failContent_cht = "", failContent_eng = "";
    public int sellType; // an InvestSellType
    public int type; // 1 pays every rewardDay days
    public int costMoney;
    public int costEnergy;
    public double per; // a payout, as a fraction of the money invested
    public int rewardDay;
    public int sellDay; // days before it may be sold
    public string picture = "news/coins"; // a path in art

    // Columns that no rule reads: what the player holds is a MyInvest.
    public int startRewardDay;
    public int failId;
    public int costTime;
    public int state;
    public int rewardDayTemp;
    public int cost;
}

/// <summary>An article of the street's newspaper.</summary>
public sealed record News
{
    public int newsId;
    public int newsType;
    public string newsContent = "", newsContent_cht = "", newsContent_eng = "";
    public int[] InvestIdArray = []; // the Invest it is about
    public string picture = "news/noticeboard"; // a path in art
    public int rainHour; // the hour from which it rains on this day; 0 for a dry day
}

/// <summary>A share on the stock market; id 999 is kept for the player's own company.</summary>
public sealed record Stock
{
    public int id;
    public string name = "", name_cht = "", name_eng = "";
    public string info = "", info_cht = "", info_eng = "";
    public string icon = "";
    public int PriceInit;
    public int PriceFloor;
    public int PriceCap;
    public int Holdings; // total number of shares
}
