namespace LanternStreet.Core.Rules;

// Investments, the newspaper that offers them, and stock prices.
public sealed partial class DataManager
{
    /// <summary>Gives the role an investment, once. An amount above 0 is what it was bought for.</summary>
    public void AddInvest(int investId, int m)
    {
        if (checkMyInvest(investId) || GameData.AllInvests.Find(investId) is not { } row) return;
        var invest = NewInvest(row);
        if (m > 0) invest.cost = m;
        PlayerData.myInvests.Add(invest);
        AddInvestEvent();
    }

    /// <summary>Takes an investment away.</summary>
    public void RemoveInvestById(int investId)
    {
        var place = PlayerData.myInvests.FindLastIndex(invest => invest.id == investId);
        if (place >= 0) PlayerData.myInvests.RemoveAt(place);
    }

    /// <summary>Whether the role owns it.</summary>
    public bool checkMyInvest(int investId) => PlayerData.myInvests.Exists(invest => invest.id == investId);

    /// <summary>Whether the role owns it and could sell it today.</summary>
    public bool checkMyInvest2(int investId) => PlayerData.myInvests.Exists(invest => invest.id == investId && invest.state == 0);

    /// <summary>A copy, for the other list of offers.</summary>
    public MyInvest InitInvest(MyInvest mi) =>
        new() { id = mi.id, state = mi.state, rewardDayTemp = mi.rewardDayTemp, cost = mi.cost, sellDays = mi.sellDays };

    public News? GetNewsById(int id) => GameData.AllNews.Find(id);

    /// <summary>What the newspaper suggests to invest: most of what the role has, in a round sum.</summary>
    public int GetInvestAmount()
    {
        var most = (long)(0.8f * MathF.Round(PlayerData.money + PlayerData.bankAccount));
        return (int)(most switch
        {
            < 500 => 500,
            < 1_000 => most / 100 * 100,
            < 10_000 => most / 1_000 * 1_000,
            < 50_000 => most / 10_000 * 10_000,
            _ => 50_000,
        });
    }

    // Kinds of news. A selling tip and an offer name the investments they speak of.
    const int StreetNews = 1;
    const int InvestOffer = 2;
    const int SellingTip = 3;
    const int Headline = 4;
    const int SmallAd = 5;

    const int NewspaperPrice = 2;
    const int FirstInvest = 10001;
    const int SecondInvest = 10002;

    /// <summary>Brings today's newspaper: three items, one of them at times an investment to buy or to sell.</summary>
    public void ResetNews()
    {
        PlayerData.NewsInvest = 0;
        ChangePlayerPro(-NewspaperPrice);
        if (PlayerData.newsType3Ids.Count == 0) QueueSellingTips();
        PlayerData.newsIds = [FirstNews()?.newsId ?? 0, RandomNews(SmallAd)?.newsId ?? 0, ThirdNews()?.newsId ?? 0];
        shell.Refresh();
    }

    void QueueSellingTips()
    {
        foreach (var news in GameData.AllNews)
        {
            if (news.newsType == SellingTip) PlayerData.newsType3Ids.Add(news.newsId);
        }
        Shuffle(PlayerData.newsType3Ids);
    }

    News? FirstNews() => (FirstMonthDay, PlayerData.week) switch
    {
        (11, _) => SellingTipFor(FirstInvest),
        (13, _) => SellingTipFor(SecondInvest),
        (_, 2 or 4 or 6) => NextSellingTip(),
        _ => RandomNews(Headline),
    };

    News? SellingTipFor(int invest)
    {
        var queue = PlayerData.newsType3Ids;
        var place = queue.FindLastIndex(id => GameData.AllNews.Find(id) is { } news && SpeaksOf(invest, news));
        if (place >= 0) queue.RemoveAt(place);
        return Announced(GameData.AllNews.FirstOrDefault(news => news.newsType == SellingTip && SpeaksOf(invest, news)));
    }

    static bool SpeaksOf(int invest, News news) => news.InvestIdArray.Contains(invest);

    News? NextSellingTip()
    {
        if (PlayerData.newsType3Ids is not [var id, ..]) return null;
        PlayerData.newsType3Ids.RemoveAt(0);
        return Announced(GameData.AllNews.Find(id));
    }

    News? Announced(News? tip)
    {
        ResetSellinvestRemind();
        PlayerData.NewsInvest = 1;
        return tip;
    }

    News? ThirdNews()
    {
        if (PlayerData.myNewsInvests.Count + PlayerData.myNewsInvests2.Count == 0)
        {
            OfferAllInvests();
            return RandomOffer();
        }
        var offer = (FirstMonthDay, PlayerData.week) switch
        {
            (10, _) => OfferOf(FirstInvest),
            (12, _) => OfferOf(SecondInvest),
            (_, 1 or 3 or 5) => RandomOffer(),
            _ => null,
        };
        if (offer is null) return RandomNews(StreetNews);
        PlayerData.NewsInvest = 1;
        return offer;
    }

    void OfferAllInvests()
    {
        foreach (var row in GameData.AllInvests)
        {
            if (row.sellType == 0) PlayerData.myNewsInvests.Add(NewInvest(row));
        }
    }

    static MyInvest NewInvest(Invest row) =>
        new() { id = row.id, cost = row.costMoney, sellDays = row.sellDay, rewardDayTemp = row.rewardDay };

    News? RandomOffer()
    {
        var offers = PlayerData.myNewsInvests.Count > 0 ? PlayerData.myNewsInvests : PlayerData.myNewsInvests2;
        return offers.Count == 0 ? null : OfferOf(offers[random.Next(offers.Count)].id);
    }

    News? OfferOf(int invest)
    {
        foreach (var news in GameData.AllNews)
        {
            if (news.newsType == InvestOffer && news.InvestIdArray is [var first, ..] && first == invest) return news;
        }
        return null;
    }

    // Every row of the kind is as likely as the others, without gathering them first.
    News? RandomNews(int type)
    {
        News? drawn = null;
        var seen = 0;
        foreach (var news in GameData.AllNews)
        {
            if (news.newsType == type && random.Next(++seen) == 0) drawn = news;
        }
        return drawn;
    }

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
