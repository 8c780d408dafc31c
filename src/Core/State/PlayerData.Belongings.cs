using LanternStreet.Core.Data.Columns;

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
    [Range(0, Total.Max)] public int unseenTicketPrize; // in coins, of a ticket whose draw is being shown
    public int unseenDrawPrize; // the row of ShopLottery that the lights of the prize draw are running to
    public List<int> goodsInRain = []; // of the stall, one id for each piece, until the player has saved them or given them up
    public int buyBook;

    public List<MyWeekTask> myWeekTasks = [];
    public List<MyTaskFollow> myTaskFollows = [];
    public int myTaskFollowIndex;
    public MyTaskDaily myTaskDaily = new();

    // Signing in follows the real calendar.
    public int SignDays;
    public string SignStartTime = "";
    public string SignDayList = "";

    // Sponsors' clips and daily gifts.
    public List<string> seenClips = []; // the latest last
    public List<RewardDay> rewardDays = []; // when each limited reward was last taken
}
