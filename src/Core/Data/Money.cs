using LanternStreet.Core.Data.Columns;

namespace LanternStreet.Core.Data;

/// <summary>A personal investment that can be offered to the player.</summary>
public sealed record Invest
{
    public int id;
    public string investName = "", investName_cht = "", investName_eng = "";
    public string content = "", content_cht = "", content_eng = ""; // names no price, because that follows the player's wealth
    [Optional] public string successContent = "", successContent_cht = "", successContent_eng = "";
    [Optional] public string failContent = "", failContent_cht = "", failContent_eng = "";
    [Kind(typeof(InvestSellType))] public int sellType;
    [Range(1, 4)] public int type; // 1 pays every rewardDay days
    [Required, Amount] public int costMoney;
    [Amount, Unused(When = nameof(sellType), IsNot = InvestSellType.Newspaper)] public int costEnergy; // of the visit to it
    public double per; // a payout, as a fraction of the money invested
    [Amount] public int rewardDay;
    [Amount] public int sellDay; // days before it may be sold
    [Picture] public string picture = "news/coins";

    // What the player holds is a MyInvest.
    [Unread] public int startRewardDay, failId, costTime, state, rewardDayTemp, cost;
}

/// <summary>What the player sees and hears on a visit to an investment that the newspaper offers.</summary>
public sealed record InvestVisit
{
    [Row<Invest>] public int id;
    [Required, Person] public string host = ""; // who shows it
    public string hostName = "", hostName_cht = "", hostName_eng = "";
    public string arrival = "", arrival_cht = "", arrival_eng = ""; // what there is to see, as narration
    public string words = "", words_cht = "", words_eng = ""; // what the host says about it
    public string bought = "", bought_cht = "", bought_eng = ""; // what the host says to a player who invests
    public string declined = "", declined_cht = "", declined_eng = ""; // and to one who does not
}

/// <summary>An article of the street's newspaper.</summary>
public sealed record News
{
    public int newsId;
    [Kind(typeof(NewsType))] public int newsType;
    public string newsContent = "", newsContent_cht = "", newsContent_eng = "";
    [Row<Invest>] public int[] InvestIdArray = [];
    [Person] public string buyer = "collector"; // who buys these investments
    [Row<Travel>] public int travelId; // a trip that it invites to; it is printed only once this trip is open
    [Required(When = nameof(newsType), Is = NewsType.Report), Row<StoryEvent>] public int[] storySteps = []; // what a report is about

    // When it can be printed: at any time if they are left out. One with days goes before all others.
    [Range(0, 4)] public int month;
    [Range(1, 28)] public int[] days = [];
    [Range(1, 7)] public int[] weekdays = []; // 1 is Monday

    [Row<Contact>] public int contactId; // who has placed a small ad
    [Picture] public string picture = "news/noticeboard";
    [Range(0, 23)] public int rainHour; // the hour from which it rains on this day; 0 for a dry day
    [Range(0, 24)] public int greyUntilHour; // the hour until which clouds or fog hide the sun on this day
}

/// <summary>A share on the stock market.</summary>
public sealed record Stock
{
    [Range(1, StockId.OwnCompany - 1)] public int id;
    public string name = "", name_cht = "", name_eng = "";
    public string info = "", info_cht = "", info_eng = "";
    [Required, Picture("icon")] public string icon = "";
    [Required, Amount] public int PriceInit, PriceFloor, PriceCap;
    [Required, Amount] public int Holdings; // total number of shares
}
