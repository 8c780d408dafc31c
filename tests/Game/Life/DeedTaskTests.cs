using Daily = LanternStreet.Core.Ids.TaskId.Daily;
using Guided = LanternStreet.Core.Ids.TaskId.Guided;
using Promotion = LanternStreet.Core.Ids.TaskId.Promotion;
using Week = LanternStreet.Core.Ids.TaskId.Week;

namespace LanternStreet.Tests.Life;

/// <summary>Which deed in town advances which tasks, with the game's own tables.</summary>
public class DeedTaskTests
{
    /// <summary>A deed, all week and promotion tasks that it advances, and its daily task and guided action or 0.</summary>
    sealed record Deed(Action<DataManager> Do, int[] WeekIds, int[] PromotionIds, int DailyId = 0, int GuidedAction = 0);

    static readonly Dictionary<string, Deed> Deeds = new()
    {
        ["film"] = new(life => Serve(life, PlaceId.Cinema), [Week.SeeFilms], [Promotion.Films], Daily.SeeFilm, Guided.SeeFilm),
        ["bar"] = new(life => Serve(life, PlaceId.Bar), [Week.DrinkAtBar], [], Daily.DrinkAtBar, Guided.DrinkAtBar),
        ["cafe"] = new(life => Serve(life, PlaceId.Cafe), [Week.DrinkAtCafe], [], Daily.DrinkAtCafe, Guided.DrinkAtCafe),
        ["dance"] = new(life => Train(life, ServiceId.DanceLesson), [Week.DanceLessons], [Promotion.DanceLessons],
            Daily.DanceLesson),
        ["kung fu"] = new(life => Train(life, ServiceId.KungFuLesson), [Week.KungFuLessons], [Promotion.KungFuLessons],
            Daily.KungFuLesson, Guided.TrainAtGym),
        ["burpees"] = new(life => Train(life, ServiceId.Burpees), [], [Promotion.Burpees]),
        ["library"] = new(life => life.Reading.ReadInLibrary(life.Reading.LibraryBooks.First()),
            [Week.ReadThreeHours, Week.ReadSixHours], [Promotion.ReadingHours]),
        ["book"] = new(life => life.Bookshelf.Buy(life.Bookshelf.BooksForSale.First()), [], [], GuidedAction: Guided.BuyBook),
        ["browsing in the cafe"] = new(life => Browse(life, ComputerPlace.NetCafe), [Week.BrowseAtNetCafe], []),
        ["browsing at home"] = new(life => Browse(life, ComputerPlace.Home), [], []),
        ["computer"] = new(life => life.Purchases.Buy(life.GetGoodsDataById(GoodsId.BeigeComputer)!), [Week.BuyDevice], []),
        ["lottery ticket"] = new(life => life.Lottery.BuyTicket(), [Week.BuyLotteryTicket], [], Daily.BuyLotteryTicket),
        ["stall stock"] = new(BuyStallStock, [Week.BuyStallGoods, Week.BuyManyStallGoods], [],
            GuidedAction: Guided.BuyStallGoods),
        ["stall"] = new(SellAtStall, [Week.OpenStall], [Promotion.StallOpenings], GuidedAction: Guided.OpenStall),
        ["shares"] = new(BuyShares, [Week.BuyShares], [], GuidedAction: Guided.BuyShares),
    };

    public static TheoryData<string> DeedNames => [.. Deeds.Keys];

    [Theory]
    [MemberData(nameof(DeedNames))]
    public void A_deed_advances_its_tasks_and_no_others(string name)
    {
        var deed = Deeds[name];
        var life = TestGame.Create().DataManager;
        var player = life.PlayerData;
        var tables = life.GameData;
        player.gameStatus = FirstDayStep.Over;
        player.money = 100_000;
        player.Diamonds = 1_000;
        life.Hiring.Employ(tables.AllJobs[0]);
        player.job!.JobTaskStates = [.. tables.AllJobTasks.Select(row => new JobTaskState { id = row.id })];
        player.myWeekTasks = [.. tables.AllWeekTasks.Select(row => new MyWeekTask { id = row.id, maxValue = row.limit })];
        player.myTaskDaily = new MyTaskDaily { id = deed.DailyId, status = DailyTaskStatus.Open };
        player.myTaskFollowIndex = tables.AllTaskFollows.ToList().FindIndex(row => row.action == deed.GuidedAction);
        var guidedTask = player.myTaskFollows.ElementAtOrDefault(player.myTaskFollowIndex);
        guidedTask?.status = GuidedTaskStatus.Running;

        deed.Do(life);

        var weekIds = player.myWeekTasks.Where(task => task.currValue > 0).Select(task => task.id);
        var promotionIds = player.job.JobTaskStates.Where(task => task.current > 0).Select(task => task.id);
        Assert.Equal(deed.WeekIds.Order(), weekIds.Order());
        Assert.Equal(deed.PromotionIds, promotionIds);
        Assert.Equal(deed.DailyId != 0, player.myTaskDaily.status == DailyTaskStatus.Done);
        Assert.Equal(deed.GuidedAction != 0, guidedTask?.status == GuidedTaskStatus.Done);
    }

    static void Serve(DataManager life, int placeId) => life.Services.Serve(life.Services.At(placeId).First());

    static void Train(DataManager life, int serviceId) => life.Services.Serve(life.GameData.AllServices.Find(serviceId)!);

    static void Browse(DataManager life, ComputerPlace place) => life.Browsing.Turn(place, BrowsingKind.Web);

    static Shop StallGood(DataManager life) => life.GameData.AllGoods.First(good => good.shopType == GoodsKind.StallStock);

    static void BuyStallStock(DataManager life) =>
        life.StallStock.stallItemBuy(new Dictionary<Shop, int> { [StallGood(life)] = 1 });

    static void SellAtStall(DataManager life)
    {
        life.AddProp(StallGood(life).shopId, 1);
        var session = life.Stall.CreateSession();
        session.clickPend(life.Stall.Goods[0]);
        session.StartSpin();
        session.stopLogic(yellow: 0, blue: 0);
    }

    static void BuyShares(DataManager life)
    {
        life.Stocks.OpenMarket();
        life.Stocks.BuyLogic(life.PlayerData.ListedStocks[0].id, blocks: 1);
    }
}
