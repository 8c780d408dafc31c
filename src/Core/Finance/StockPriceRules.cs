namespace LanternStreet.Core.Finance;

/// <summary>How the prices of the listed stocks move: when a day begins, and at certain hours.</summary>
public sealed class StockPriceRules(DataManager life)
{
    // A stock's price moves by this share at most. At its cap it always falls, to this share at least.
    const float MaxPriceStepShare = 0.2f;
    const float MinShareAfterCap = 0.8f;

    const int PriceHistoryLength = 5;

    /// <summary>The hours at which stock prices move, besides the beginning of the day.</summary>
    internal static readonly int[] StockMoveHours = [12, 16];

    PlayerData Player => life.PlayerData;

    internal void StartDay()
    {
        if (!Player.stockAccount) return;
        StockFluxLogic();
        Player.stockFluxTimes = [.. StockMoveHours];
    }

    /// <summary>Moves the stock prices if a move is still due in the current hour. Returns whether they have moved.</summary>
    internal bool ReadyStockFluxLogic()
    {
        if (!Player.stockAccount || !Player.stockFluxTimes.Remove(Player.hour)) return false;
        StockFluxLogic();
        return true;
    }

    /// <summary>Moves the price of every listed stock once. A stock that falls to its floor is delisted.</summary>
    public void StockFluxLogic()
    {
        // Backwards, because a stock may be removed.
        for (var index = Player.ListedStocks.Count - 1; index >= 0; index--) MovePrice(Player.ListedStocks[index]);
    }

    internal static int MaxPriceStep(int price) => Math.Max((int)(price * MaxPriceStepShare), 1);

    static void SetPrice(ListedStock stock, int price)
    {
        stock.PriceRealTime = Math.Clamp(price, stock.PriceFloor, stock.PriceCap);
        stock.PriceFluxs.Add(stock.PriceRealTime);
        if (stock.PriceFluxs.Count > PriceHistoryLength) stock.PriceFluxs.RemoveAt(0);
    }

    void MovePrice(ListedStock stock)
    {
        var price = stock.PriceRealTime;
        if (price >= stock.PriceCap)
        {
            stock.PriceRealTime = life.Random.Next((int)(price * MinShareAfterCap), price);
            return;
        }
        var step = life.Random.Next(MaxPriceStep(price)) + 1;
        var rises = life.Random.Next(2) == 1;
        var newPrice = rises ? price + step : price - step;
        if (!rises && newPrice <= stock.PriceFloor && stock.id != StockId.OwnCompany) Delist(stock);
        else SetPrice(stock, newPrice);
    }

    /// <summary>Takes a stock off the market. The player hears at once of lost shares, and again on the next look at the market.</summary>
    void Delist(ListedStock stock)
    {
        Player.ListedStocks.Remove(stock);
        if (life.Stocks.LoseShares(stock.id)) Player.myDelistedStockIDS.Add(stock.id);
    }
}
