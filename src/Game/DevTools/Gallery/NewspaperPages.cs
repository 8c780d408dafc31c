using LanternStreet.Game.Finance.Newspaper;
using LanternStreet.Game.Life.Home;

namespace LanternStreet.Game.DevTools;

/// <summary>The newspaper at home, its kinds of article, and the visits that its tips lead to.</summary>
sealed class NewspaperPages : IGalleryPageSet
{
    // Rows of the table News: the three columns.
    static readonly int[] Plain = [4015, 5008, 17];
    static readonly int[] ReportOnPlayer = [3101, 5011, 8011];
    static readonly int[] FirstDay = [7001, 5008, 14];
    static readonly int[] Offer = [4002, 5001, 2001];
    static readonly int[] BothTips = [3101, 5011, 2008];

    const int FirstSellingTip = 3001;
    const int NumberOfOffers = 30;
    const float FastForward = 8;

    public IEnumerable<GalleryPage> Pages =>
    [
        .. SampleScenes.Homes.Select(home =>
            new GalleryPage($"news-home-{home}", game => Home(game, Offer, home))),
        new("news-plain", game => Home(game, Plain), Paper),
        new("news-report", game => Home(game, ReportOnPlayer), Paper),
        new("news-first-day", game => Home(game, FirstDay), Paper),
        new("news-offer", game => Home(game, Offer), Paper),
        new("news-unaffordable", game => Home(game, BothTips, cash: 120), Paper),
        new("news-selling", game => Home(game, BothTips, invests: true), Paper),
        new("news-selling-many", OwningAllWanted, Paper),
        new("news-before-work", BeforeWork, Paper),
        new("news-lesson-buying", game => Lesson(game, day: 10), Paper),
        new("news-lesson-decision", LessonDecision),
        new("news-lesson-selling", game => Lesson(game, day: 11), Paper),
        .. Enumerable.Range(InvestId.NoodleCart, NumberOfOffers).Select(id =>
            new GalleryPage($"news-visit-{id}", game => Visit(game, id, clicks: id % 2))),
        new("news-visit-rainy-evening", game => Visit(game, InvestId.RainyDayKiosk, clicks: 1, hour: 18, rains: true)),
        new("news-decision", game => Visit(game, InvestId.NoodleCart, clicks: 2)),
        new("news-invested", game => Visit(game, InvestId.NoodleCart, clicks: 2, answer: "news.invest")),
        new("news-declined-night", game => Visit(game, InvestId.RainyDayKiosk, clicks: 2, answer: "news.decline", hour: 21)),
        new("news-too-poor", game => Visit(game, InvestId.RainyDayKiosk, clicks: 2, cash: 120)),
        new("news-buyer", game => Pressing("news.sell", Home(game, BothTips, invests: true), game), Paper),
        new("news-buyer-list", game => AtBuyer(game, sells: false)),
        new("news-buyer-sale", game => AtBuyer(game, sells: true)),
        new("news-nothing-to-sell", game => Home(game, BothTips), Paper),
        new("news-in-vain-for-task", HomeWithTask, Paper),
        new("news-in-vain", game => Pressing("news.sell", HomeWithTask(game), game), Paper),
    ];

    static ShowNewspaper Paper(GameStage game) => new(game);

    /// <summary>The longest list of names that a selling tip can show.</summary>
    static HomeScene OwningAllWanted(GameStage game)
    {
        var tip = game.GameData.AllNews.MaxBy(article => article.InvestIdArray.Length)!;
        foreach (var investId in tip.InvestIdArray) game.DataManager.AddInvest(investId, 0);
        WorkAtBank(game);
        return Home(game, [tip.newsId, .. BothTips[1..]]);
    }

    /// <summary>A day on which a task asks the player to go to a buyer, with nothing to sell.</summary>
    static HomeScene HomeWithTask(GameStage game)
    {
        game.PlayerData.myWeekTasks = [new MyWeekTask { id = TaskId.Week.SellInvestment, maxValue = 1 }];
        return Home(game, BothTips);
    }

    /// <summary>A day on which both tips would make the player late for work.</summary>
    static HomeScene BeforeWork(GameStage game)
    {
        WorkAtBank(game);
        return Home(game, BothTips, cash: 42_000, invests: true);
    }

    /// <summary>A morning of the first week on which the newspaper teaches how to invest.</summary>
    static HomeScene Lesson(GameStage game, int day)
    {
        game.PlayerData.day = day;
        game.DataManager.Hiring.Employ(game.GameData.AllJobs[0]);
        return Home(game, [FirstSellingTip, Offer[1], Offer[2]], invests: day == 11);
    }

    static InvestVisitScene LessonDecision(GameStage game)
    {
        (game.PlayerData.day, game.PlayerData.FirstNewsInvest) = (10, NewsLessonStep.Decide);
        return Visit(game, InvestId.NoodleCart, clicks: 2);
    }

    static void WorkAtBank(GameStage game) =>
        game.DataManager.Hiring.Employ(game.GameData.AllJobs.Last(job => job.jobType == JobLine.Bank));

    /// <summary>The visit to an investment, after some clicks and an answer.</summary>
    static InvestVisitScene Visit(
        GameStage game, int investId, int clicks, string answer = "", int hour = 11, int cash = 4200, bool rains = false)
    {
        var player = game.PlayerData;
        var weather = rains ? game.GameData.AllNews.First(news => news.rainHour > 0 && news.rainHour <= hour).newsId : Plain[1];
        player.newsIds = [Plain[0], weather, game.GameData.AllNews.First(IsOffer).newsId];
        player.hour = hour;
        player.money = cash;
        var scene = new InvestVisitScene(game, game.GameData.AllInvests.Find(investId)!);
        scene.TimeScale = FastForward;
        scene.Run(Click());
        return scene;

        bool IsOffer(News news) => news is { newsType: NewsType.InvestOffer, InvestIdArray: [var id, ..] } && id == investId;

        IEnumerable<Wait> Click()
        {
            for (var i = 0; i < clicks; i++)
            {
                yield return Wait.Until(() => scene.Talk.NextRequested != null);
                scene.Talk.NextRequested!();
            }
            if (answer != "") ((Button)game.Popups.Find(answer)!).Pressed!();
            yield return 2.5f;
            scene.TimeScale = 1;
        }
    }

    /// <summary>The list of what the buyer wants, or the sale of the first investment in it.</summary>
    static BuyerVisitScene AtBuyer(GameStage game, bool sells)
    {
        Home(game, BothTips, invests: true);
        var wanted = game.DataManager.Newspaper.VisitBuyer();
        var scene = new BuyerVisitScene(game, wanted);
        scene.Run(Click());
        return scene;

        IEnumerable<Wait> Click()
        {
            yield return Wait.Until(() => scene.Talk.NextRequested != null);
            scene.Talk.NextRequested!();
            if (sells) ((Button)game.Popups.Find("invest.sell")!).Pressed!();
        }
    }

    static HomeScene Pressing(string buttonName, HomeScene home, GameStage game)
    {
        home.After(.1f, () => (game.Popups.Find(buttonName) as Button)?.Pressed?.Invoke());
        return home;
    }

    static HomeScene Home(GameStage game, int[] articles, int home = HouseId.BoxRoom, int cash = 4200, bool invests = false)
    {
        var player = game.PlayerData;
        player.myHouse.id = home;
        player.hour = 9;
        player.money = cash;
        player.newsIds = [.. articles];
        player.NewsInvest = articles == Plain ? NewsTipState.None : NewsTipState.Unread;
        if (invests) game.DataManager.AddInvest(InvestId.NoodleCart, 0);
        return new HomeScene(game);
    }
}
