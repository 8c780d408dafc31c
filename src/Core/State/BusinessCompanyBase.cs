using LanternStreet.Core.Data.Columns;

namespace LanternStreet.Core.State;

/// <summary>The online shop.</summary>
public sealed class BusinessCompanyBase
{
    public long funds;
    public long lastFunds; // at the last week's report
    public int fans;
    public long LastDailyOrderCompleted;
    public int[] ExpressPrices = [15, 12, 10, 8, 6, 4]; // a parcel at express level 0 to 5
    public int[] ExpressOrders = [100, 500, 1000, 5000, 10000]; // orders a day at which levels 1 to 5 begin
    public int officeLevel = 1;
    public bool RecruitTip; // the player cannot leave before hiring somebody
    public int schedule; // 0 five working days, 1 six, 2 seven
    public ShopWeekState weekState;
    [Unread] public int years = 1;
    public int Servers;
    public bool warnTip; // warned of the servers' load this week
    public int weeks;
    public List<BusinessComplain> complains = [];
    public List<BusinessComplain> complainBarrages = []; // the first five of the last working day, which cross the room
    public int stores = 2000; // storage capacity
    public int[] Develops = new int[4]; // versions started, building days left, days of complaints left, 1 when finished
    public int FinancingProgress;
    public int[] FinancingDailyOrders = [0, 400, 2000, 20000];
    public int FinancingProLevel;
    public bool hasInvestorOffer; // a round is won, and the player has not answered yet
    public int visitedRound; // the latest financing round whose investor waited when the player looked
    public int ADType; // 0 none
    public int ADEffectDays;
    public long DailyVisitors;
    public long DailyOrders;
    public long TopDailyOrders;
    public long weekSaleFlow;
    public long lastWeekSaleFlow;
    public long weekOrderCompleted;
    public long weekExpressCost; // 0 until the week is over
    public long weekRent; // paid since the last week's report
    public int lastWeekStores;
    public long lastWeekExpressCost;
    public int lastWeekFans;
    public bool payRent;
    public int rentCost;
    public int[] payRentDate = new int[2]; // month, day

    // Days left of the bonuses from the boss's attributes.
    public int OrderDays;
    public int ComplainDays;
    public int CostOrderDays;

    public List<int> stationList = [0, 1, 2, 3, 4, 5, 6, 7]; // free desks
    public List<CompanyShareHolding> shareHoldings = [];
    public List<BusinessCompanyFundFlu> FundFlus = []; // this year's months
    public List<BusinessCompanyFundFlu> agedFundFlus = []; // last year's
    public List<BusinessCompanyStaff> staffs = [];
    public List<BusinessCompanyGoods> goods = [];
    public List<MyCompanyInvestData> MyCompanyInvests = [];
    public BusinessCompanyMonthly monthly = new();
    public BusinessCompanyMonthly weekly = new(); // since the last week's report
    public bool initFans;
    public int nextOverloadWeek; // the first of PlayerData.weeks in which an overloaded shop asks for servers again
    public int nextParcelWeek; // the first of PlayerData.weeks in which there are parcels to unpack
}
