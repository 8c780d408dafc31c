using LanternStreet.Game.DevTools;
using LanternStreet.Game.GameCompany;
using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Tests.GameCompany;

public class StudioSceneTests
{
    const int NextWeek = 765004;

    readonly GameStage game = TestGame.Create();

    GameCompanyBase Company => game.PlayerData.gameCompanyBase;
    StudioScene CurrentScene => game.Root.All<StudioScene>().Single();

    public StudioSceneTests()
    {
        SampleStudio.New(game);
        Company.gcInDev = new GameCompanyInDev { id = 10002, kind = 1, name = "Farming", days = 50 };
        game.LoadScene(SceneName.GameCompany);
        game.Advance(1);
    }

    [Fact]
    public void A_week_is_worked_day_by_day_and_waits_while_a_panel_is_open()
    {
        game.Press("studio.next");
        game.Press("schedule.begin");
        game.Press("office.settings");
        game.Advance(10);
        Assert.Equal(0, Company.gcInDev.degree);

        game.PressKey(Key.Escape);
        game.Advance(20);

        Assert.Equal(8, Company.gcInDev.degree);
        Assert.Equal((5, 18), (game.PlayerData.week, game.PlayerData.hour));
        Assert.Equal(StudioStep.WeekOver, game.DataManager.Studio.Visit.Next);
    }

    [Fact]
    public void A_dividend_of_the_last_night_comes_before_the_last_day()
    {
        const int dividend = 1000;
        var player = game.PlayerData;
        player.myInvests.Add(new MyInvest { id = InvestId.NoodleCart, cost = 20 * dividend, rewardDayTemp = 5 - player.week });
        game.Press("studio.next");
        game.Press("schedule.begin");
        game.WaitUntil(() => (player.week, player.hour) == (4, 18), timeout: 30); // somebody can ask for a word
        game.Advance(2.5f);
        var cash = player.money;
        Assert.Contains($"{cash + dividend:#,0}", game.Root.All<Label>().Select(label => label.Text));

        game.WaitUntil(() => player.week == 5);
        Assert.Equal((dividend, 0), (player.previousDayCashFlow.investBonus, player.dayCashFlow.investBonus));
        Assert.InRange(player.money, cash, cash + dividend);
    }

    [Fact]
    public void The_offer_of_the_next_week_names_the_salaries_that_would_close_the_company()
    {
        const int salariesClose = 736037;
        (game.PlayerData.day, game.PlayerData.week, game.PlayerData.hour) = (DataManager.DaysPerMonth, WeekdayId.Sunday, WorkSchedule.SevenDays.EndHour);
        (Company.funds, Company.visitWeek) = (5000, StudioWeekState.Offered);
        game.Advance(3);

        Assert.Equal(StudioStep.OfferNextWeek, game.DataManager.Studio.Visit.Next);
        Assert.Contains(string.Format(game.Text(salariesClose), game.DataManager.Personnel.MonthlyPay, 5000), game.Front().Texts());
    }

    [Fact]
    public void A_week_of_one_day_names_its_missed_shift_if_a_whole_week_of_them_matters()
    {
        var life = game.DataManager;
        life.Hiring.Employ(game.GameData.AllJobs[0]);
        game.PlayerData.money = life.Work.PayLostInDays(2).Won * 100;

        Assert.Single(AbsenceLosses.LabelsOfWeek(game, DataManager.HoursPerDay));
        game.PlayerData.money *= 10;
        Assert.Empty(AbsenceLosses.LabelsOfWeek(game, DataManager.HoursPerDay));
    }

    [Fact]
    public void A_next_week_that_is_paid_for_begins_with_its_hours()
    {
        OfferNextWeek();

        game.PressButton(NextWeek, thenWait: 2);

        Assert.NotNull(game.Front().Find("schedule.begin"));
    }

    [Fact]
    public void The_game_show_is_held_though_the_owner_has_not_left_the_office_since_autumn()
    {
        Company.gameShowProcess = GameShowProcess.Accepted;
        OfferNextWeek();
        game.PressButton(NextWeek, thenWait: 2);
        game.Press("schedule.begin");

        var show = game.DataManager.StaffTalks.FindCall(StaffTalkKind.ShowBegins)!;
        game.WaitUntil(() => game.PlayerData.runningEvent?.stepId == show.StepId, timeout: 60);

        Assert.Equal(4, game.PlayerData.month);
    }

    /// <summary>Ends autumn with a week of seven days.</summary>
    void OfferNextWeek()
    {
        (game.PlayerData.day, game.PlayerData.week, game.PlayerData.hour) = (DataManager.DaysPerMonth, WeekdayId.Sunday, WorkSchedule.SevenDays.EndHour);
        Company.visitWeek = StudioWeekState.Offered;
        game.Advance(3);
    }

    [Fact]
    public void Somebody_who_joins_in_a_scene_sits_at_a_desk_when_it_ends()
    {
        const int newColleagueJoins = 32002;
        game.Events.Start(new EventStart(EventKind.Company, newColleagueJoins));
        game.Advance(4);
        while (game.DataManager.Events.IsPlaying) game.PressKey(Key.Enter);
        game.Advance(2);

        Assert.NotNull(game.Root.Find($"desk.{Company.staffs[^1].Id}"));
        Assert.Equal(5, Company.staffs.Count);
    }

    [Fact]
    public void A_change_of_language_does_not_begin_the_visit_again()
    {
        game.Press("studio.next");
        game.Press("schedule.begin");
        game.Advance(20);

        game.SetLanguage(Language.English);
        game.Advance(1);

        Assert.Equal(StudioStep.WeekOver, game.DataManager.Studio.Visit.Next);
    }

    [Fact]
    public void The_visit_goes_on_in_the_new_office_after_a_move()
    {
        var (firstOffice, visit) = (CurrentScene, game.DataManager.Studio.Visit);
        Company.officeLevel++;
        game.Advance(4);

        Assert.NotSame(firstOffice, CurrentScene);
        Assert.Same(visit, game.DataManager.Studio.Visit);
    }

    [Fact]
    public void Quick_changes_of_the_wallet_are_added_up_beside_it()
    {
        game.DataManager.ChangePlayerPro(1000, 0);
        game.Advance(4);
        foreach (var change in new[] { -10, -2, -181, 600, 500 })
        {
            game.DataManager.ChangePlayerPro(change, 0);
            game.Advance(.1);
        }

        Assert.Equal(["+907"], game.Root.All<Label>().Select(label => label.Text).Where(text => text is ['+' or '−', _, ..]));
    }

    [Fact]
    public void A_bankrupt_company_closes_and_the_player_goes_back_to_the_street()
    {
        game.DataManager.StudioAccount.Pay(1_000_000, month => ref month.otherCost);
        game.Advance(6);
        game.PressKey(Key.Enter);
        game.Advance(6);

        Assert.Equal(CompanyType.None, game.PlayerData.myCompanyType);
        Assert.Equal(PlaceId.Street, game.DataManager.senceNow.id);
    }
}
