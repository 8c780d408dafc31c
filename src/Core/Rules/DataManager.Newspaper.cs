namespace LanternStreet.Core.Rules;

public sealed partial class DataManager
{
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
}
