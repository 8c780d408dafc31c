namespace LanternStreet.Core.State;

public partial class PlayerData
{
    public List<MyShop> shopGoods = []; // what the shop has today
    public List<Prop> propList = []; // the backpack, limited in size
    public List<Prop> propList2 = []; // furniture, pets, tickets: owned without limit
    public int InventoryLevel = 1;
    public bool hasGameCard;
    public bool hasGymCard;
    public bool BuyLottery;
    public int lotteries; // a purchase adds one, a draw takes three
    public int ShopLottery;
    public int buyBook;

    public List<MyWeekTask> myWeekTasks = [];
    public List<MyTaskFollow> myTaskFollows = [];
    public int myTaskFollowIndex;
    public MyTaskDaily myTaskDaily = new();

    // Signing in follows the real calendar.
    public int SignDays;
    public string SignStartTime = "";
    public string SignDayList = "";

    // Sponsors' clips.
    public int clipsLeft = Shopping.SponsorClipRules.NewClipsPerWeek; // of this week
    public int saleClipSeason = Shopping.SponsorClipRules.FirstSeason; // in which one last tripled a sale, counted from the year 0
    public List<string> seenClips = []; // the latest last
}
