namespace LanternStreet.Core.Finance;

/// <summary>
/// Draws the articles of the daily newspaper. It has three: a headline or a selling tip, the weather, and a small ad or an
/// investment offer.
/// </summary>
public sealed class NewspaperArticleRules(DataManager life)
{
    public const int Price = 2;

    /// <summary>Nobody who reads no newspaper for longer is waited for. The ticker would repeat the same report for the rest of the life.</summary>
    const int MostDaysWithoutNews = DataManager.DaysPerMonth;

    const int Winter = 4;

    // The days of the first month on which the newspaper teaches buying and selling.
    const int FirstOfferDay = 10;
    const int FirstSellingTipDay = 11;
    const int SecondOfferDay = 12;
    const int SecondSellingTipDay = 13;

    /// <summary>The first day of a season and its festival, which the whole street spends outside.</summary>
    static readonly int[] DaysOutside = [1, 20];

    static readonly int[] OfferWeekdays = [1, 3, 5];
    static readonly int[] SellingTipWeekdays = [2, 4, 6];

    PlayerData Player => life.PlayerData;

    /// <summary>The headline of the first day's newspaper, which is about the player.</summary>
    public News? Arrival => life.GameData.AllNews.FirstOrDefault(news => news.newsType == NewsType.Arrival);

    /// <summary>Pays for a newspaper and draws its three articles.</summary>
    internal void ResetNews()
    {
        Player.NewsInvest = NewsTipState.None;
        life.Pay(Price, Booking.Newspaper);
        if (Player.newsType3Ids.Count == 0) QueueSellingTips();

        var first = DrawFirstArticle();
        var second = DrawNews(NewsType.Weather, FitsDay);
        var third = DrawThirdArticle();
        Player.newsIds = [first?.newsId ?? 0, second?.newsId ?? 0, third?.newsId ?? 0];
        if (first is { newsType: NewsType.SellingTip }) AnnounceSellingTip(first);
        life.Shell.Refresh();
    }

    internal void StartDay()
    {
        Player.newsInvestSell = false;
        Player.newsInvestBuy = false;
        CheckNewsPaper();
        ReturnUnreadReports();
        ResetNews();
    }

    /// <summary>Lets the next newspaper print what the last one has reported in vain, such as while the player was on a trip or in the office.</summary>
    void ReturnUnreadReports()
    {
        if (Player.daysWithoutNews is > 0 and <= MostDaysWithoutNews)
            Player.reportsToPrint.InsertRange(0, Player.newsIds.Where(id => life.GetNewsById(id) is { newsType: NewsType.Report }));
        Player.daysWithoutNews++;
    }

    /// <summary>Starts the list of investments that the newspaper can offer again.</summary>
    internal void RefillOffers()
    {
        foreach (var row in life.GameData.AllInvests)
        {
            if (row.sellType == InvestSellType.Newspaper) Player.myNewsInvests.Add(InvestmentRules.CreateInvest(row));
        }
    }

    /// <summary>Lets the next newspaper report a step of a story, if there is an article on it.</summary>
    public void NoteStoryStep(int stepId)
    {
        if (life.GameData.AllNews.FirstOrDefault(news => news.storySteps.Contains(stepId)) is { } report)
            Player.reportsToPrint.Add(report.newsId);
    }

    /// <summary>Starts the lesson of the day. One that the player has not followed yesterday ends.</summary>
    void CheckNewsPaper() => Player.FirstNewsInvest = life.DayOfFirstMonth switch
    {
        FirstOfferDay => NewsLessonStep.OpenForOffer,
        FirstSellingTipDay => NewsLessonStep.OpenForSellingTip,
        _ => NewsLessonStep.None,
    };

    News? DrawFirstArticle() => life.DayOfFirstMonth switch
    {
        _ when Player.gameStatus == FirstDayStep.PostAndPaper => Arrival,
        FirstSellingTipDay => TakeSellingTipFor(InvestId.NoodleCart),
        SecondSellingTipDay => TakeSellingTipFor(InvestId.RainyDayKiosk),
        _ when SellingTipWeekdays.Contains(Player.week) => TakeNextSellingTip(),
        _ => DrawReportOr(NewsType.Headline),
    };

    News? DrawThirdArticle()
    {
        if (Player.myNewsInvests.Count + Player.myNewsInvests2.Count == 0)
        {
            RefillOffers();
            return DrawOffer() ?? DrawReportOr(NewsType.SmallAd);
        }
        var offer = life.DayOfFirstMonth switch
        {
            FirstOfferDay => DrawOfferOf([InvestId.NoodleCart]),
            SecondOfferDay => DrawOfferOf([InvestId.RainyDayKiosk]),
            _ when OfferWeekdays.Contains(Player.week) => DrawOffer(),
            _ => null,
        };
        if (offer is null) return DrawReportOr(NewsType.SmallAd);
        Player.NewsInvest = NewsTipState.Unread;
        return offer;
    }

    /// <summary>
    /// Whether a forecast fits the stories of the day: it never rains in winter, the sky is clear on the days that the street spends
    /// outside, and no umbrellas are offered in the rain.
    /// </summary>
    bool FitsDay(News weather) =>
        (weather.rainHour == 0 || Player.month != Winter)
        && (weather is { rainHour: 0, greyUntilHour: 0 } || !DaysOutside.Contains(Player.day))
        && (IsFairMorning(weather) || !life.MainEvents.NeedsFairMorning);

    /// <summary>Whether the sky is blue at all hours at which a storyline can be told.</summary>
    static bool IsFairMorning(News weather) =>
        weather is { greyUntilHour: 0, rainHour: 0 or > MainEventController.LastHour };

    /// <summary>Draws an article of a <see cref="NewsType"/>. One for this very day goes first.</summary>
    News? DrawNews(int type, Func<News, bool>? isAllowed = null)
    {
        var articles = life.GameData.AllNews
            .Where(news => news.newsType == type && FitsDate(news) && InvitesToOpenTrip(news) && isAllowed?.Invoke(news) != false)
            .ToArray();
        var ofToday = Array.FindAll(articles, news => news.days.Length > 0);
        var ids = (ofToday.Length > 0 ? ofToday : articles).Select(news => news.newsId).ToArray();
        return ids.Length == 0 ? null : life.GetNewsById(life.Random.DrawInTurn(ids, Player.recentNewsIds));
    }

    bool FitsDate(News news) =>
        (news.month == 0 || news.month == Player.month)
        && (news.days.Length == 0 || news.days.Contains(Player.day))
        && (news.weekdays.Length == 0 || news.weekdays.Contains(Player.week));

    /// <summary>Takes the oldest report that has not been printed yet. If there is none, draws an article of a <see cref="NewsType"/>.</summary>
    News? DrawReportOr(int type)
    {
        if (Player.reportsToPrint is not [var newsId, ..]) return DrawNews(type);
        Player.reportsToPrint.RemoveAt(0);
        return life.GetNewsById(newsId) ?? DrawNews(type);
    }

    /// <summary>False only for an article about a trip that is not open yet.</summary>
    bool InvitesToOpenTrip(News news) =>
        life.GameData.AllTravels.Find(news.travelId) is not { } travel || life.TravelClub.RefusalOfDestination(travel) == null;

    void QueueSellingTips()
    {
        foreach (var news in life.GameData.AllNews)
        {
            if (news.newsType == NewsType.SellingTip) Player.newsType3Ids.Add(news.newsId);
        }
        life.Shuffle(Player.newsType3Ids);
    }

    News? TakeNextSellingTip()
    {
        if (Player.newsType3Ids is not [var newsId, ..]) return null;
        Player.newsType3Ids.RemoveAt(0);
        return life.GetNewsById(newsId);
    }

    /// <summary>Returns the table's first selling tip for an investment, and removes it from the queue.</summary>
    News? TakeSellingTipFor(int investId)
    {
        var tip = life.GameData.AllNews.FirstOrDefault(news =>
            news.newsType == NewsType.SellingTip && news.InvestIdArray.Contains(investId));
        if (tip != null) Player.newsType3Ids.Remove(tip.newsId);
        return tip;
    }

    /// <summary>Marks the paper as unread, and reminds a player of it who owns what the buyer wants.</summary>
    void AnnounceSellingTip(News tip)
    {
        // The first newspaper can be read only after the first day's tour.
        if (!life.FirstDay.IsRunning && tip.InvestIdArray.Any(life.checkMyInvest)) life.ResetSellinvestRemind();
        Player.NewsInvest = NewsTipState.Unread;
    }

    /// <summary>Draws an offer that the player does not own, or null. The offers take turns, and declined ones come last.</summary>
    News? DrawOffer()
    {
        var offers = Player.myNewsInvests.FindAll(IsOpen);
        if (offers.Count == 0) offers = Player.myNewsInvests2.FindAll(IsOpen);
        return DrawOfferOf(offers.Select(offer => offer.id));

        bool IsOpen(MyInvest offer) => !life.checkMyInvest(offer.id);
    }

    /// <summary>Draws the article that offers one of these investments, or null if there is none.</summary>
    News? DrawOfferOf(IEnumerable<int> investIds)
    {
        var newsIds = investIds.Select(FindOffer).OfType<News>().Select(news => news.newsId).ToArray();
        return newsIds.Length == 0 ? null : life.GetNewsById(life.Random.DrawInTurn(newsIds, Player.recentNewsIds));
    }

    News? FindOffer(int investId) => life.GameData.AllNews.FirstOrDefault(news =>
        news is { newsType: NewsType.InvestOffer, InvestIdArray: [var offeredId, ..] } && offeredId == investId);
}
