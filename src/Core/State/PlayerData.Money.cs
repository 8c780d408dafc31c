using LanternStreet.Core.Data.Columns;

namespace LanternStreet.Core.State;

public partial class PlayerData
{
    public long money; // cash, 0 to 10^16
    public int Diamonds = 10;
    public int diamondsForRichCards; // that the wheel has taken for the cards this life has won
    [Range(0, 1000)] public double payRatio = 1; // salary factor, see ShiftPay

    public bool getBankAccount;
    public long bankAccount;
    [Range(0, DataManager.MaxCredit)] public int credit = 100;
    public int bankLoan;
    [Range(0, 100)] public int bankLoanTurn; // instalments left
    public int bankLoanEachTurn;
    public int bankLoanDelayTimes; // instalments overdue
    public bool isPayBankLoan; // this week's instalment is paid
    public Insurance? myInsurance;

    public bool stockAccount;
    public List<int> stockFluxTimes = []; // hours at which prices still move today
    public List<MyStock> myStocks = [];
    public List<int> myDelistedStockIDS = []; // held when they were delisted, and the player has not been told yet
    public List<ListedStock> ListedStocks = [];
    [Unread] public List<Stock> openStocks = [];

    public List<MyInvest> myInvests = [];
    public SaleAttempt? saleAttempt; // null unless one has begun
    public List<MyInvest> myNewsInvests = []; // offers that the newspaper can print
    public List<MyInvest> myNewsInvests2 = []; // used when the first list is empty
    public bool isSellInvest;
    public int FirstNewsInvest; // step of the guide to the first investment

    public List<int> newsIds = []; // the three items of today's newspaper
    public List<int> newsType3Ids = []; // selling tips still to come, shuffled
    public List<int> recentNewsIds = []; // all but selling tips, the latest last
    public List<int> reportsToPrint = []; // articles on what the player has done, for the next newspapers
    public int daysWithoutNews; // since the player has read a newspaper
    public bool newsInvestSell; // today's selling tip is used
    public bool newsInvestBuy; // today's offer is bought
    public int visitedOffer; // the investment to which the newspaper has led the player, who has yet to decide
    public List<int> investsForBuyer = []; // that the newspaper's buyer wants, as long as the player is there
    public int NewsInvest; // 1: today's newspaper has an offer or a selling tip

    public List<MoneyFlu> moneyFluList = []; // at most four weeks, the last one running
    public MoneyFlu dayCashFlow = new();
    public MoneyFlu previousDayCashFlow = new();
}
