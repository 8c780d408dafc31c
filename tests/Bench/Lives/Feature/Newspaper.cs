/*
 * Carries out the two newspaper deals directly on a life's data. A caller first asks OfferOfToday
 * or WantedToday, which check the hour, the day's flag and the column, and passes the result to
 * Buy or MeetBuyer, which do not check again. Both deals cost energy and four hours.
 */
namespace LanternStreet.Tests.Bench.Lives.Feature;

/// <summary>The offer in the third column of the day's paper, and the buyer whom the first column knows.</summary>
static class Newspaper
{
    const int Offer = 2;
    const int SellingTip = 3;
    const int HoursOfADeal = 4;
    const int LastHour = 21;

    /// <summary>The investment that can be bought today.</summary>
    public static Invest? OfferOfToday(DataManager life)
    {
        // Hour 21 still counts: a deal begun then ends at 21 + 4 = 25, which is 1 o'clock the next
        // day.
        if (life.PlayerData is { newsInvestBuy: true } or { hour: < 7 or > LastHour }) return null;
        if (life.PlayerData.money < life.GetInvestAmount() || Item(life, 2) is not { newsType: Offer } news) return null;
        var row = life.GameData.AllInvests.Find(news.InvestIdArray[0]);
        return row is null || life.checkMyInvest(row.id) ? null : row;
    }

    public static void Buy(DataManager life, Invest row)
    {
        // Read once before paying, so that the sum taken and the sum passed to AddInvest agree.
        var sum = life.GetInvestAmount();
        life.ChangePlayerPro(-sum, 0, energy: -row.costEnergy);
        life.ChangeDate(0, 0, 0, HoursOfADeal, 0);
        life.PlayerData.myNewsInvests.RemoveAll(offer => offer.id == row.id);
        life.PlayerData.myNewsInvests2.RemoveAll(offer => offer.id == row.id);
        life.AddInvest(row.id, sum);
        life.PlayerData.newsInvestBuy = true;
        life.SyncMyWeekTaskById(1, 1);
        life.SyncMyWeekTaskById(8, 1);
    }

    /// <summary>What the role owns of the things that have a buyer today.</summary>
    public static int[] WantedToday(DataManager life) =>
        life.PlayerData is { newsInvestSell: false, hour: >= 7 and <= LastHour } && Item(life, 0) is { newsType: SellingTip } news
            ? [.. news.InvestIdArray.Where(life.checkMyInvest2)]
            : [];

    /// <summary>
    /// The id must be in myInvests, or the wheel is handed null.
    /// </summary>
    public static void MeetBuyer(DataManager life, int invest, Func<int, bool> pays)
    {
        life.ChangePlayerPro(0, 0, energy: -4);
        life.ChangeDate(0, 0, 0, HoursOfADeal, 0);
        life.SyncMyWeekTaskById(2, 1);
        SellingWheel.Turn(life, life.PlayerData.myInvests.Find(mine => mine.id == invest)!, pays);
    }

    /// <summary>
    /// A column past the end of newsIds gives the default id instead of an exception.
    /// </summary>
    static News? Item(DataManager life, int column) => life.GetNewsById(life.PlayerData.newsIds.ElementAtOrDefault(column));
}
