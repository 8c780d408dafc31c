namespace LanternStreet.Core.Rules;

public sealed partial class DataManager
{
    /// <summary>The role's own company among the stocks.</summary>
    public const int MyCompanyStock = 999;

    void StartStockDay()
    {
        if (!PlayerData.stockAccount) return;
        StockFluxLogic();
        PlayerData.stockFluxTimes = [12, 16];
    }

    /// <summary>Moves every listed price once. A stock that falls to its floor leaves the market.</summary>
    public void StockFluxLogic()
    {
        for (var i = PlayerData.ListedStocks.Count - 1; i >= 0; i--)
        {
            var stock = PlayerData.ListedStocks[i];
            if (stock.PriceRealTime >= stock.PriceCap)
            {
                stock.PriceRealTime = random.Next((int)(stock.PriceRealTime * 0.8f), stock.PriceRealTime);
                continue;
            }
            var step = random.Next(Math.Max((int)(stock.PriceRealTime * 0.2f), 1)) + 1;
            var up = random.Next(2) == 1;
            if (!up && stock.PriceRealTime - step <= stock.PriceFloor && stock.id != MyCompanyStock) Delist(i);
            else SetPrice(stock, stock.PriceRealTime + (up ? step : -step));
        }
    }

    static void SetPrice(ListedStock stock, int price)
    {
        stock.PriceRealTime = Math.Clamp(price, stock.PriceFloor, stock.PriceCap);
        stock.PriceFluxs.Add(stock.PriceRealTime);
        if (stock.PriceFluxs.Count > 5) stock.PriceFluxs.RemoveAt(0);
    }

    // Shares of a delisted stock are lost, and the office building breaks it to their owner.
    void Delist(int place)
    {
        var id = PlayerData.ListedStocks[place].id;
        PlayerData.ListedStocks.RemoveAt(place);
        if (PlayerData.myStocks.RemoveAll(stock => stock.id == id) > 0) PlayerData.myDelistedStockIDS.Add(id);
    }
}
