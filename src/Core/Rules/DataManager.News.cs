namespace LanternStreet.Core.Rules;

// The daily newspaper. It has three articles: a headline or a selling tip, the weather, and a small ad or an investment offer.
public sealed partial class DataManager
{
    public const int NewspaperPrice = 2;

    // The days of the first month on which the newspaper teaches buying and selling.
    internal const int FirstOfferDay = 10;
    const int FirstSellingTipDay = 11;
    const int SecondOfferDay = 12;
    const int SecondSellingTipDay = 13;

    static readonly int[] OfferWeekdays = [1, 3, 5];
    static readonly int[] SellingTipWeekdays = [2, 4, 6];

    public News? GetNewsById(int id) => GameData.AllNews.Find(id);

    /// <summary>Pays for a newspaper and draws its three articles.</summary>
    public void ResetNews()
    {
        PlayerData.NewsInvest = NewsTipState.None;
        Pay(NewspaperPrice, Booking.Newspaper);
        if (PlayerData.newsType3Ids.Count == 0) QueueSellingTips();

        var first = DrawFirstArticle();
        var second = DrawNews(NewsType.Weather);
        var third = DrawThirdArticle();
        PlayerData.newsIds = [first?.newsId ?? 0, second?.newsId ?? 0, third?.newsId ?? 0];
        shell.Refresh();
    }

    void StartNewsDay()
    {
        PlayerData.newsInvestSell = false;
        PlayerData.newsInvestBuy = false;
        CheckNewsPaper();
        ResetNews();
    }

    /// <summary>Starts the lesson of the day. One that the player has not followed yesterday ends.</summary>
    void CheckNewsPaper() => PlayerData.FirstNewsInvest = DayOfFirstMonth switch
    {
        FirstOfferDay => NewsLessonStep.OpenForOffer,
        FirstSellingTipDay => NewsLessonStep.OpenForSellingTip,
        _ => NewsLessonStep.None,
    };

    News? DrawFirstArticle() => DayOfFirstMonth switch
    {
        FirstSellingTipDay => TakeSellingTipFor(InvestId.NoodleCart),
        SecondSellingTipDay => TakeSellingTipFor(InvestId.RainyDayKiosk),
        _ when SellingTipWeekdays.Contains(PlayerData.week) => TakeNextSellingTip(),
        _ => DrawNews(NewsType.Headline),
    };

    News? DrawThirdArticle()
    {
        if (PlayerData.myNewsInvests.Count + PlayerData.myNewsInvests2.Count == 0)
        {
            RefillOffers();
            return DrawOffer() ?? DrawNews(NewsType.SmallAd);
        }
        var offer = DayOfFirstMonth switch
        {
            FirstOfferDay => FindOffer(InvestId.NoodleCart),
            SecondOfferDay => FindOffer(InvestId.RainyDayKiosk),
            _ when OfferWeekdays.Contains(PlayerData.week) => DrawOffer(),
            _ => null,
        };
        if (offer is null) return DrawNews(NewsType.SmallAd);
        PlayerData.NewsInvest = NewsTipState.Unread;
        return offer;
    }

    /// <summary>Draws an article of a <see cref="NewsType"/>.</summary>
    News? DrawNews(int type)
    {
        var ids = GameData.AllNews.Where(news => news.newsType == type).Select(news => news.newsId).ToArray();
        return ids.Length == 0 ? null : GetNewsById(random.DrawInTurn(ids, PlayerData.recentNewsIds));
    }

    void QueueSellingTips()
    {
        foreach (var news in GameData.AllNews)
        {
            if (news.newsType == NewsType.SellingTip) PlayerData.newsType3Ids.Add(news.newsId);
        }
        Shuffle(PlayerData.newsType3Ids);
    }

    News? TakeNextSellingTip()
    {
        if (PlayerData.newsType3Ids is not [var newsId, ..]) return null;
        PlayerData.newsType3Ids.RemoveAt(0);
        AnnounceSellingTip();
        return GetNewsById(newsId);
    }

    /// <summary>Returns the table's first selling tip for an investment, and removes the last such tip from the queue.</summary>
    News? TakeSellingTipFor(int investId)
    {
        var queue = PlayerData.newsType3Ids;
        var index = queue.FindLastIndex(newsId => GetNewsById(newsId) is { } news && NamesInvestment(news));
        if (index >= 0) queue.RemoveAt(index);
        AnnounceSellingTip();
        return GameData.AllNews.FirstOrDefault(news => news.newsType == NewsType.SellingTip && NamesInvestment(news));

        bool NamesInvestment(News news) => news.InvestIdArray.Contains(investId);
    }

    void AnnounceSellingTip()
    {
        ResetSellinvestRemind();
        PlayerData.NewsInvest = NewsTipState.Unread;
    }

    internal void RefillOffers()
    {
        foreach (var row in GameData.AllInvests)
        {
            if (row.sellType == InvestSellType.Newspaper) PlayerData.myNewsInvests.Add(CreateInvest(row));
        }
    }

    /// <summary>Draws an offer that the player does not own, or null. Declined ones come after all the others.</summary>
    News? DrawOffer()
    {
        var offers = PlayerData.myNewsInvests.FindAll(IsOpen);
        if (offers.Count == 0) offers = PlayerData.myNewsInvests2.FindAll(IsOpen);
        return offers.Count == 0 ? null : FindOffer(offers[random.Next(offers.Count)].id);

        bool IsOpen(MyInvest offer) => !checkMyInvest(offer.id);
    }

    News? FindOffer(int investId)
    {
        foreach (var news in GameData.AllNews)
        {
            if (news is { newsType: NewsType.InvestOffer, InvestIdArray: [var offeredId, ..] } && offeredId == investId)
                return news;
        }
        return null;
    }
}
