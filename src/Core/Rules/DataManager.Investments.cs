namespace LanternStreet.Core.Rules;

// Personal investments and stock prices.
public sealed partial class DataManager
{
    // The amount that the newspaper suggests to invest.
    const float SuggestedShareOfWealth = 0.8f;
    const int MinSuggestedAmount = 500;
    const int MaxSuggestedAmount = 50_000;

    // A stock's price moves by this share at most. At its cap it always falls, to this share at least.
    const float MaxPriceStepShare = 0.2f;
    const float MinShareAfterCap = 0.8f;

    const int PriceHistoryLength = 5;

    /// <summary>The hours at which stock prices move, besides the beginning of the day.</summary>
    internal static readonly int[] StockMoveHours = [12, 16];

    /// <summary>Gives the player an investment, unless the player has it.</summary>
    /// <param name="investId">The row of the table Invest.</param>
    /// <param name="cost">The amount invested; 0 for the amount in the table. The caller pays it.</param>
    public void AddInvest(int investId, int cost)
    {
        if (checkMyInvest(investId) || GameData.AllInvests.Find(investId) is not { } row) return;
        var invest = CreateInvest(row);
        if (cost > 0) invest.cost = cost;
        PlayerData.myInvests.Add(invest);
        AddInvestEvent();
    }

    /// <summary>Removes an investment without paying for it.</summary>
    public void RemoveInvestById(int investId)
    {
        var index = PlayerData.myInvests.FindLastIndex(invest => invest.id == investId);
        if (index >= 0) PlayerData.myInvests.RemoveAt(index);
    }

    /// <summary>Whether the player owns an investment.</summary>
    public bool checkMyInvest(int investId) => PlayerData.myInvests.Exists(invest => invest.id == investId);

    /// <summary>Whether the player owns an investment and can try to sell it today.</summary>
    public bool checkMyInvest2(int investId) =>
        PlayerData.myInvests.Exists(invest => invest.id == investId && invest.state == InvestState.Held);

    /// <summary>The amount that the newspaper suggests to invest: a share of cash and savings, cut to its first digit.</summary>
    public int GetInvestAmount()
    {
        var amount = (long)(SuggestedShareOfWealth * MathF.Round(PlayerData.money + PlayerData.bankAccount));
        return (int)(amount switch
        {
            < MinSuggestedAmount => MinSuggestedAmount,
            < 1_000 => amount / 100 * 100,
            < 10_000 => amount / 1_000 * 1_000,
            < MaxSuggestedAmount => amount / 10_000 * 10_000,
            _ => MaxSuggestedAmount,
        });
    }

    /// <summary>Moves the price of every listed stock once. A stock that falls to its floor is delisted.</summary>
    public void StockFluxLogic()
    {
        // Backwards, because a stock may be removed.
        for (var index = PlayerData.ListedStocks.Count - 1; index >= 0; index--) MovePrice(PlayerData.ListedStocks[index]);
    }

    internal static int MaxPriceStep(int price) => Math.Max((int)(price * MaxPriceStepShare), 1);

    static MyInvest CreateInvest(Invest row) =>
        new() { id = row.id, cost = row.costMoney, sellDays = row.sellDay, rewardDayTemp = row.rewardDay };

    static void SetPrice(ListedStock stock, int price)
    {
        stock.PriceRealTime = Math.Clamp(price, stock.PriceFloor, stock.PriceCap);
        stock.PriceFluxs.Add(stock.PriceRealTime);
        if (stock.PriceFluxs.Count > PriceHistoryLength) stock.PriceFluxs.RemoveAt(0);
    }

    /// <summary>Daily: allows a new try to sell, and advances the investments that are held.</summary>
    void UpdateInvestments()
    {
        foreach (var invest in PlayerData.myInvests)
        {
            var sellType = Investments.RowOf(invest).sellType;
            var canTryAgain = invest.state == InvestState.SaleGivenUp
                || (invest.state == InvestState.SaleFailed && sellType == InvestSellType.Newspaper);
            if (canTryAgain) invest.state = InvestState.Held;
            if (invest.state == InvestState.Held) AdvanceInvestment(invest);
        }
    }

    /// <summary>Counts down the days to an investment's sale and to its next payout, and pays that when it is due.</summary>
    void AdvanceInvestment(MyInvest invest)
    {
        if (invest.sellDays > 0) invest.sellDays--;
        if (Investments.DividendOf(invest) is not { } payout) return;
        invest.rewardDayTemp--;
        if (invest.rewardDayTemp > 0) return;

        invest.rewardDayTemp = Investments.RowOf(invest).rewardDay;
        Earn(payout, Booking.InvestmentPayout);
    }

    void StartStockDay()
    {
        if (!PlayerData.stockAccount) return;
        StockFluxLogic();
        PlayerData.stockFluxTimes = [.. StockMoveHours];
    }

    /// <summary>Moves the stock prices if a move is still due in the current hour.</summary>
    void ReadyStockFluxLogic()
    {
        if (PlayerData.stockAccount && PlayerData.stockFluxTimes.Remove(PlayerData.hour)) StockFluxLogic();
    }

    void MovePrice(ListedStock stock)
    {
        var price = stock.PriceRealTime;
        if (price >= stock.PriceCap)
        {
            stock.PriceRealTime = random.Next((int)(price * MinShareAfterCap), price);
            return;
        }
        var step = random.Next(MaxPriceStep(price)) + 1;
        var rises = random.Next(2) == 1;
        var newPrice = rises ? price + step : price - step;
        if (!rises && newPrice <= stock.PriceFloor && stock.id != StockId.OwnCompany) Delist(stock);
        else SetPrice(stock, newPrice);
    }

    /// <summary>Takes a stock off the market. The player's shares are lost, which is noted for a later message.</summary>
    void Delist(ListedStock stock)
    {
        PlayerData.ListedStocks.Remove(stock);
        var wasHeld = PlayerData.myStocks.RemoveAll(shares => shares.id == stock.id) > 0;
        if (wasHeld) PlayerData.myDelistedStockIDS.Add(stock.id);
    }
}
