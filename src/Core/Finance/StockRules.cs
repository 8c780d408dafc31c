namespace LanternStreet.Core.Finance;

/// <summary>The stock market: the account, which stocks are listed, and trading in blocks. There are no fees.</summary>
public sealed class StockRules(DataManager life)
{
    public static readonly Refusal TooExpensive = Refusal.Of(Txt.TooExpensive);

    public const int AccountPrice = 10_000;
    public const int SharesPerBlock = 100;

    /// <summary>What a guided task asks for with <see cref="TaskId.Guided.BuyShares"/>.</summary>
    public const int AnyShares = 1;

    const int MarketSize = 10;
    const int MaxOwnCompanyShares = 20_000;
    const double NewsSeconds = 6;

    PlayerData Player => life.PlayerData;

    /// <summary>The value of all shares of the player at today's prices.</summary>
    public long HoldingsValue => Player.myStocks.Sum(shares => (long)shares.holdings * GetStockPriceRealTimeById(shares.id));

    public Stock? GetStockById(int stockId) => life.GameData.AllStocks.Find(stockId);
    public ListedStock? GetListedStockById(int stockId) => Player.ListedStocks.Find(stock => stock.id == stockId);
    public MyStock? GetMyStockById(int stockId) => Player.myStocks.Find(shares => shares.id == stockId);

    /// <summary>The price of one share; 0 if the stock is not listed.</summary>
    public int GetStockPriceRealTimeById(int stockId) => GetListedStockById(stockId)?.PriceRealTime ?? 0;

    public int SharesHeld(int stockId) => GetMyStockById(stockId)?.holdings ?? 0;

    public string GetStockNameById(int stockId) => GetStockById(stockId) is { } row
        ? life.GameData.Pick(row.name, row.name_cht, row.name_eng)
        : stockId == StockId.OwnCompany ? Player.myCompanyName : "";

    public string GetStockInfoById(int stockId) => GetStockById(stockId) is { } row
        ? life.GameData.Pick(row.info, row.info_cht, row.info_eng)
        : stockId == StockId.OwnCompany ? life.GetGameCommonById(GameCommonTxt.OwnStockInfo) : "";

    /// <summary>The most shares of a stock that the player may hold.</summary>
    public int HoldingLimit(int stockId) =>
        stockId == StockId.OwnCompany ? MaxOwnCompanyShares : GetStockById(stockId)?.Holdings ?? 0;

    /// <summary>The latest prices, oldest first. It adds the current one after a fall from the cap.</summary>
    public static IReadOnlyList<int> HistoryOf(ListedStock stock) =>
        stock.PriceFluxs is [.., var last] && last == stock.PriceRealTime
            ? stock.PriceFluxs
            : [.. stock.PriceFluxs, stock.PriceRealTime];

    /// <summary>Whether one move of the price can take a stock off the market.</summary>
    public static bool IsAtRisk(ListedStock stock) =>
        stock.id != StockId.OwnCompany && stock.PriceRealTime - StockPriceRules.MaxPriceStep(stock.PriceRealTime) <= stock.PriceFloor;

    public Refusal? RefusalOfAccount() => Player.money < AccountPrice ? Refusal.NoMoney : null;

    /// <summary>Opens the account, from which on prices move. Returns false if it is refused or already open.</summary>
    public bool StockOpen()
    {
        if (Player.stockAccount || RefusalOfAccount() != null) return false;
        life.Pay(AccountPrice, Booking.SharePurchase);
        Player.stockAccount = true;
        Player.stockFluxTimes = [.. StockPriceRules.StockMoveHours];
        return true;
    }

    /// <summary>Prepares the market for display: drops the stock of a company that has closed, and fills the free places.</summary>
    public void OpenMarket()
    {
        if (Player.myCompanyType != CompanyType.GameCompany) RemoveMyCompanyStock();
        var listedBefore = Player.ListedStocks.Count;
        var candidates = life.GameData.AllStocks
            .Where(row => GetListedStockById(row.id) is null && !Player.myDelistedStockIDS.Contains(row.id))
            .ToArray();
        life.Random.Shuffle(candidates);
        var drawn = candidates.Take(MarketSize - listedBefore);
        Player.ListedStocks.AddRange([.. (listedBefore == 0 ? drawn.OrderBy(row => row.id) : drawn).Select(CreateListing)]);
        if (Player.ListedStocks.Count > listedBefore) life.AutoSave();
    }

    /// <summary>Notes that the player has been told which shares were lost. These stocks can then be listed again.</summary>
    public void MyStockClean() => Player.myDelistedStockIDS.Clear();

    /// <summary>The most blocks that the holding limit allows. Cash is not checked.</summary>
    public int BlocksBelowLimit(int stockId) =>
        GetListedStockById(stockId) is null ? 0 : Math.Max(HoldingLimit(stockId) - SharesHeld(stockId), 0) / SharesPerBlock;

    /// <summary>The most blocks that both the holding limit and the cash allow.</summary>
    public int BlocksAffordable(int stockId) =>
        (int)Math.Min(BlocksBelowLimit(stockId), Player.money / Math.Max(PriceOf(stockId, blocks: 1), 1));

    public int BlocksHeld(int stockId) => SharesHeld(stockId) / SharesPerBlock;

    public int PriceOf(int stockId, int blocks) => GetStockPriceRealTimeById(stockId) * blocks * SharesPerBlock;

    /// <summary>The reason why these blocks cannot be bought, or null.</summary>
    public Refusal? RefusalOfBuying(int stockId, int blocks)
    {
        if (blocks > BlocksBelowLimit(stockId)) return Refusal.Of(Txt.AtHoldingLimit).With($"{HoldingLimit(stockId):#,0}");
        return PriceOf(stockId, blocks) > Player.money ? TooExpensive : null;
    }

    public bool BuyLogic(int stockId, int blocks)
    {
        if (blocks <= 0 || RefusalOfBuying(stockId, blocks) != null) return false;
        var price = GetStockPriceRealTimeById(stockId);
        if (GetMyStockById(stockId) is not { } shares)
        {
            shares = new MyStock { id = stockId, PriceBuy = price };
            Player.myStocks.Add(shares);
        }
        shares.holdings += blocks * SharesPerBlock;

        // The plain mean, whatever the quantities.
        shares.PriceBuy = (shares.PriceBuy + price) / 2;
        life.Pay(PriceOf(stockId, blocks), Booking.SharePurchase);
        life.SyncMyWeekTaskById(TaskId.Week.BuyShares, 1);
        life.DoneMyTaskFollow_Repeat(TaskId.Guided.BuyShares, AnyShares);
        return true;
    }

    public bool SellLogic(int stockId, int blocks)
    {
        if (blocks <= 0 || blocks > BlocksHeld(stockId) || GetMyStockById(stockId) is not { } shares) return false;
        shares.holdings -= blocks * SharesPerBlock;
        if (shares.holdings == 0) Player.myStocks.Remove(shares);
        life.Earn(PriceOf(stockId, blocks), Booking.Stocks);
        return true;
    }

    static ListedStock CreateListing(Stock row) => new()
    {
        id = row.id,
        PriceRealTime = row.PriceInit,
        PriceFluxs = [row.PriceInit],
        PriceCap = row.PriceCap,
        PriceFloor = row.PriceFloor,
    };

    /// <summary>Puts the player's company on the market.</summary>
    internal void ListOwnCompany(int price, int floor, int cap)
    {
        RemoveMyCompanyStock();
        Player.ListedStocks.Add(new ListedStock
        {
            id = StockId.OwnCompany,
            PriceRealTime = price,
            PriceFluxs = [price],
            PriceFloor = floor,
            PriceCap = cap,
        });
    }

    /// <summary>Takes the stock of the player's former company off the market. Its shares are worth nothing then.</summary>
    internal void RemoveMyCompanyStock()
    {
        Player.ListedStocks.RemoveAll(stock => stock.id == StockId.OwnCompany);
        LoseShares(StockId.OwnCompany);
    }

    /// <summary>Removes the player's shares of a stock that has left the market, and says so. Returns false without such shares.</summary>
    internal bool LoseShares(int stockId)
    {
        if (GetMyStockById(stockId) is not { } shares) return false;
        Player.myStocks.Remove(shares);
        var text = life.GetCommonContentById(stockId == StockId.OwnCompany ? Txt.OwnSharesAreLost : Txt.SharesAreLost);
        life.Shell.showTips(string.Format(text, shares.holdings, GetStockNameById(stockId)), NewsSeconds);
        return true;
    }

    static class Txt
    {
        public const int TooExpensive = 15032;
        public const int AtHoldingLimit = 15220;
        public const int SharesAreLost = 754250;
        public const int OwnSharesAreLost = 754251;
    }

    static class GameCommonTxt
    {
        public const int OwnStockInfo = 43274;
    }
}
