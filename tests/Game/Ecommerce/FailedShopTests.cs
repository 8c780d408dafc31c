using LanternStreet.Core.Save;
using LanternStreet.Game.App;
using LanternStreet.Game.DevTools;
using LanternStreet.Game.Shell.Menus;

namespace LanternStreet.Tests.Ecommerce;

/// <summary>A life goes on from the same point after its online shop has failed, however the player leaves the game.</summary>
public sealed class FailedShopTests : IDisposable
{
    const int Monday = 22;
    const int Friday = 26;
    const int Funds = 1_780_000;

    readonly string folder = Directory.CreateTempSubdirectory("lantern").FullName;
    readonly GameStage game;

    public FailedShopTests()
    {
        game = TestGame.Create(slots: NewSlots());
        game.DataManager.saveNum = 1;
        SampleShop.New(game);
        SampleShop.AddGoods(game, kinds: 1);
        game.PlayerData.gameStatus = FirstDayStep.Over;
        game.PlayerData.triggerEventList.Clear(); // the stories have tests of their own
        SetTime(Monday - 1, weekday: 7, hour: 23);
        game.LoadScene(SceneName.Map);
        game.DataManager.ChangeDate(0, 0, 0, 9, 0);

        game.DataManager.OnlineShop.BeginVisit();
        game.LoadScene(SceneName.OnlineShop);
        game.Advance(1);
    }

    /// <summary>What the player sees when leaving the game: its end, or the notice before it.</summary>
    public enum Failure { MonthsReport, Bankruptcy, BankruptcyNotice }

    /// <summary>A crash stands for everything that ends the program at once.</summary>
    public enum Exit { Title, Window, Signal, Crash }

    BusinessCompanyBase Shop => game.PlayerData.businessCompanyBase;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Theory]
    [InlineData(Failure.MonthsReport, Exit.Title)]
    [InlineData(Failure.MonthsReport, Exit.Window)]
    [InlineData(Failure.MonthsReport, Exit.Signal)]
    [InlineData(Failure.MonthsReport, Exit.Crash)]
    [InlineData(Failure.Bankruptcy, Exit.Title)]
    [InlineData(Failure.Bankruptcy, Exit.Window)]
    [InlineData(Failure.Bankruptcy, Exit.Signal)]
    [InlineData(Failure.Bankruptcy, Exit.Crash)]
    [InlineData(Failure.BankruptcyNotice, Exit.Window)]
    [InlineData(Failure.BankruptcyNotice, Exit.Signal)]
    [InlineData(Failure.BankruptcyNotice, Exit.Crash)]
    public void Every_exit_leads_back_to_a_monday_on_the_street(Failure failure, Exit exit)
    {
        EndWeek();
        if (failure == Failure.MonthsReport)
        {
            Shop.funds = 1000;
            game.Press("office.exit");
            game.Press("month.leave");
        }
        else
        {
            game.DataManager.CompanyAccount.PayOther(Shop.funds);
            game.Advance(1);
            if (failure == Failure.Bankruptcy) game.Press<Button>(button => button.Kind == ButtonKind.Main);
        }
        game.Advance(2);

        Leave(exit);

        var next = Continue();
        var player = next.PlayerData;
        Assert.Equal((PlaceId.Street, Monday, Funds), (next.DataManager.senceNow.id, player.day, player.businessCompanyBase.funds));
        Assert.True(next.DataManager.OnlineShop.IsOpen);
    }

    [Theory]
    [InlineData(Exit.Window)]
    [InlineData(Exit.Signal)]
    [InlineData(Exit.Crash)]
    public void The_report_of_a_lost_month_cannot_be_escaped(Exit exit)
    {
        Shop.weekState = ShopWeekState.ReportDue;
        Shop.funds = 1000;
        SetTime(Friday, weekday: 5, hour: 18);
        game.DataManager.SaveByJson(SaveLabel.Date); // the last day's automatic save
        game.DataManager.OnlineShop.Visit.EndWeek();
        game.Press("office.exit");
        Assert.NotNull(game.Root.Find("month.leave"));

        Leave(exit);

        var next = Continue();
        if (exit == Exit.Crash) next.Press("week.close");
        Assert.Equal(ShopStep.WeekOver, next.DataManager.OnlineShop.Visit.Next);
        next.Press("office.exit");
        Assert.Equal(ButtonKind.Danger, ((Button)next.Get("month.leave")).Kind);
    }

    [Fact]
    public void The_report_of_a_lost_month_leads_to_what_can_still_save_the_shop()
    {
        EndWeek();
        Shop.funds = 1000;
        game.PlayerData.myCompanyTasks[0].status = CompanyTaskStatus.GoalMet;
        game.Press("office.exit");

        Assert.NotNull(game.Root.Find("month.investor"));
        game.Press("month.tasks");

        Assert.Single(game.Root.All<LanternStreet.Game.Companies.Tasks.CompanyTaskPanel>());
    }

    [Fact]
    public void A_shop_that_fails_in_the_week_of_its_founding_goes_back_to_its_first_visit()
    {
        game.LoadScene(SceneName.Map);
        Shop.initFans = false;
        game.DataManager.ChangeDate(0, 0, 2, 0, 0);
        game.LoadScene(SceneName.OnlineShop);
        game.DataManager.ChangeDate(0, 0, 1, 0, 0);

        game.DataManager.CompanyAccount.PayOther(Shop.funds);

        Assert.Equal(Monday + 2, Continue().PlayerData.day);
    }

    [Fact]
    public void Later_saves_of_the_monday_do_not_keep_what_was_spent_before_them()
    {
        game.DataManager.LoadByJson(1);
        Shop.funds = 10;
        game.LoadScene(SceneName.Map);
        game.DataManager.Trips.Ride();
        game.PlayerData.stockAccount = true;
        game.PlayerData.stockFluxTimes = [game.PlayerData.hour + 1];
        game.DataManager.ChangeDate(0, 0, 0, 1, 0); // brings new share prices
        game.LoadScene(SceneName.OnlineShop);

        game.DataManager.CompanyAccount.PayOther(Shop.funds);

        Assert.Equal(Funds, Continue().PlayerData.businessCompanyBase.funds);
    }

    [Fact]
    public void A_shop_that_lost_its_funds_while_its_owner_was_away_goes_back_to_the_monday_before()
    {
        game.LoadScene(SceneName.Map);
        Shop.funds = -1;
        SetTime(Monday + 6, weekday: 7, hour: 23);
        game.DataManager.ChangeDate(0, 0, 0, 9, 0);

        game.DataManager.OnlineShop.BeginVisit();
        game.LoadScene(SceneName.OnlineShop);
        game.Advance(2);

        var player = Continue().PlayerData;
        Assert.Equal((Monday, Funds), (player.day, player.businessCompanyBase.funds));
    }

    [Fact]
    public void The_diamonds_for_a_rich_card_do_not_come_back_because_the_card_stays()
    {
        game.PlayerData.Diamonds = 20;
        game.DataManager.SaveByJson(SaveLabel.Date);
        game.DataManager.Slots!.WriteCheckpoint(slot: 1, game.PlayerData);
        var wheel = new RichCardWheel(game.DataManager, new MemorySettings());
        while (!wheel.IsWon) wheel.Spin();
        var diamonds = game.PlayerData.Diamonds;
        game.PlayerData.Diamonds -= 1; // for something that belongs to the life

        game.DataManager.CompanyAccount.PayOther(Shop.funds);

        Assert.Equal(diamonds, Continue().PlayerData.Diamonds);
    }

    [Fact]
    public void A_life_of_an_older_version_goes_on_from_its_last_save_on_the_street()
    {
        File.Delete(Path.Combine(folder, "dat1.mon"));
        Shop.weekState = ShopWeekState.ReportDue;
        SetTime(Friday, weekday: 5, hour: 18);
        game.DataManager.SaveByJson(SaveLabel.Date);

        game.DataManager.CompanyAccount.PayOther(Shop.funds);

        var next = Continue();
        Assert.Equal((PlaceId.Street, Friday, Funds), (next.DataManager.senceNow.id, next.PlayerData.day, next.PlayerData.businessCompanyBase.funds));
    }

    void EndWeek()
    {
        Shop.weekState = ShopWeekState.ReportDue;
        SetTime(Friday, weekday: 5, hour: 18);
        game.DataManager.OnlineShop.Visit.EndWeek();
        game.DataManager.SaveByJson(SaveLabel.Date);
        game.Advance(.5);
    }

    void SetTime(int day, int weekday, int hour) =>
        (game.PlayerData.day, game.PlayerData.week, game.PlayerData.hour) = (day, weekday, hour);

    void Leave(Exit exit)
    {
        var handler = new ExitHandler(game);
        if (exit == Exit.Title) game.PressButton(MenuTxt.BackToTitle, thenWait: 5);
        if (exit is Exit.Window or Exit.Title) handler.RequestClose();
        if (exit != Exit.Crash) handler.SaveAtEnd();
    }

    /// <summary>Starts the game again and continues the life.</summary>
    GameStage Continue()
    {
        var next = TestGame.Create(slots: NewSlots());
        next.LoadScene(SceneName.Title);
        LoadPanel.Continue(next);
        next.Advance(6);
        return next;
    }

    SaveSlots NewSlots() => new(folder, new MemorySettings());
}
