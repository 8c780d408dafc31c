/*
 * Trades investments by what the newspaper prints: column 2 can carry an offer to buy, and column
 * 0 a tip that names investments with a buyer. The two queries check the hour, the news and a flag
 * for each direction. Buy and MeetBuyer then act on a result of these queries without checking
 * again. Buy sets the flag that ends further offers, while the sale itself is left to
 * InvestmentSeller.
 */
namespace LanternStreet.Tests.Bench.Lives.StandIns;

/// <summary>Stands in for trading investments through the newspaper. Delete it when the game has these rules.</summary>
static class NewspaperStandIn
{
    const int HoursOfADeal = 4;
    const int LastHour = 21;

    /// <summary>The investment that can be bought today.</summary>
    public static Invest? OfferOfToday(DataManager life)
    {
        // Deals can start from 7 up to and including 21.
        if (life.PlayerData is { newsInvestBuy: true } or { hour: < 7 or > LastHour }) return null;
        if (life.PlayerData.money < life.GetInvestAmount()) return null;
        if (NewsInColumn(life, 2) is not { newsType: NewsType.InvestOffer } news) return null;
        var row = life.GameData.AllInvests.Find(news.InvestIdArray[0]);
        return row is null || life.checkMyInvest(row.id) ? null : row;
    }

    public static void Buy(DataManager life, Invest row)
    {
        // The amount is read before the payment, so that the sum charged is also the sum recorded
        // for the investment.
        var sum = life.GetInvestAmount();
        life.ChangePlayerPro(-sum, 0, energy: -row.costEnergy);
        life.ChangeDate(0, 0, 0, HoursOfADeal, 0);
        life.PlayerData.myNewsInvests.RemoveAll(offer => offer.id == row.id);
        life.PlayerData.myNewsInvests2.RemoveAll(offer => offer.id == row.id);
        life.AddInvest(row.id, sum);
        life.PlayerData.newsInvestBuy = true;
        life.SyncMyWeekTaskById(TaskId.Week.InvestFromNewspaper, 1);
        life.SyncMyWeekTaskById(TaskId.Week.BuyInvestment, 1);
    }

    /// <summary>The player's investments that have a buyer today.</summary>
    public static int[] WantedToday(DataManager life) =>
        life.PlayerData is { newsInvestSell: false, hour: >= 7 and <= LastHour }
        && NewsInColumn(life, 0) is { newsType: NewsType.SellingTip } news
            ? [.. news.InvestIdArray.Where(life.checkMyInvest2)]
            : [];

    public static void MeetBuyer(DataManager life, int invest, Func<int, bool> pays)
    {
        life.ChangePlayerPro(0, 0, energy: -4);
        life.ChangeDate(0, 0, 0, HoursOfADeal, 0);
        life.SyncMyWeekTaskById(TaskId.Week.SellInvestment, 1);
        InvestmentSeller.Sell(life, invest, pays);
    }

    /// <summary>
    /// A column beyond the end of newsIds asks for the default id instead of throwing.
    /// </summary>
    static News? NewsInColumn(DataManager life, int column) =>
        life.GetNewsById(life.PlayerData.newsIds.ElementAtOrDefault(column));
}
