using LanternStreet.Core.Save;
using LanternStreet.Game.Companies;
using LanternStreet.Game.DevTools;
using LanternStreet.Game.Shell.Venues;
using LanternStreet.Game.Street.BlackOut;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Tests.Companies;

/// <summary>The way of a company's owner from one working week to the next.</summary>
public class WeekendTests
{
    /// <summary>The rule that offers the second warehouse.</summary>
    const int SecondWarehouseRule = 110000;

    const int AnnualMeetingRule = 53000;
    const int HomeIsLost = 736034;
    const int InstalmentIsMissed = 736035;
    const int CompanyIsInDebt = 736039;

    readonly GameStage game = TestGame.Create(slots: new SaveSlots(Directory.CreateTempSubdirectory("street").FullName, new MemorySettings()));
    int clicks;

    [Theory]
    [InlineData(CompanyType.GameCompany, "studio.next")]
    [InlineData(CompanyType.OnlineShop, "week.home")]
    public void A_weekend_in_bed_takes_five_clicks_and_the_next_one_three(int companyType, string homeButton)
    {
        OpenCompany(companyType);
        game.PlayerData.money = 600_000;
        TakeJobAtBank(); // its pay is small change for this owner
        game.DataManager.changeTimeEvent += () => game.PlayerData.isSick = false; // the way to the hospital has a test of its own
        foreach (var expectedClicks in new[] { 5, 3 })
        {
            WorkWeek();
            clicks = 0;
            Click(homeButton);
            game.WaitUntil(() => game.Root.Find("home.bed") != null);
            while (game.PlayerData.week != 1) Sleep();
            Click("hud.work");
            game.WaitUntil(() => game.Root.All<OfficeScene>().Any() && !game.Curtain.IsDown, timeout: 20);
            Assert.Equal((1, expectedClicks), (game.PlayerData.week, clicks));
        }
    }

    [Fact]
    public void A_click_on_the_room_keeps_an_owner_up_on_a_day_off()
    {
        OpenCompany(CompanyType.GameCompany);
        var player = game.PlayerData;
        (player.sleepsThroughDaysOff, player.healthy) = (true, 10_000); // nobody falls ill
        (player.day, player.week, player.hour) = (5, 5, 22);
        game.LoadScene(SceneName.Home);
        game.Advance(1);
        game.Press("home.bed");
        game.WaitUntil(() => game.Root.Find("home.up") != null, timeout: 30);

        game.Press(game.Popups.Top!);
        game.Advance(10);

        Assert.Equal((WeekdayId.Saturday, SleepRules.WakeUpHour), (player.week, player.hour));
    }

    [Fact]
    public void An_owner_with_a_job_reads_what_pay_a_day_in_bed_costs()
    {
        OpenCompany(CompanyType.GameCompany);
        var player = game.PlayerData;
        (player.day, player.week, player.hour, player.money) = (6, 6, 8, 5000);
        TakeJobAtBank();
        game.LoadScene(SceneName.Home);
        game.Advance(1);

        game.Press("home.bed");
        game.WaitUntil(() => game.Root.Find("home.sleep") != null);

        Assert.Contains(game.Front().Texts(), text => text.Contains($"{game.DataManager.DaysOff.LostPay.Quiet:#,0}"));
    }

    [Fact]
    public void An_event_waits_until_a_week_that_was_paid_for_is_over()
    {
        OpenCompany(CompanyType.OnlineShop);
        Begin("shop.next");
        game.PlayerData.businessCompanyBase.funds = 10_000_000;
        game.PlayerData.waitingBaseEvents.Add(SecondWarehouseRule);

        game.WaitUntil(() => game.DataManager.Events.IsPlaying, timeout: 40);

        Assert.Equal((5, false), (game.PlayerData.week, game.DataManager.WorkWeek.IsRunning));
    }

    [Theory]
    [InlineData(CompanyType.GameCompany, "studio.next")]
    [InlineData(CompanyType.OnlineShop, "shop.next")]
    public void A_life_that_is_closed_in_a_working_week_goes_on_in_the_office(int companyType, string mainButton)
    {
        OpenCompany(companyType);
        var (life, player) = (game.DataManager, game.PlayerData);
        life.saveNum = 1;
        Begin(mainButton);
        game.WaitUntil(() => player.week == 3, timeout: 20);
        Assert.True(game.SaveProgress());
        var (hour, energy, mood) = (player.hour, player.energy, player.gameCompanyBase.staffs.Sum(staff => staff.mp));

        life.LoadByJson(1);
        game.LoadingPanel.CheckToSence();
        game.WaitUntil(() => !game.Curtain.IsDown, timeout: 20);

        Assert.Equal(CompanyType.PlaceOf(companyType), life.senceNow.id);
        Assert.Equal((3, hour, energy), (player.week, player.hour, player.energy));
        Assert.Equal(mood, player.gameCompanyBase.staffs.Sum(staff => staff.mp));
        game.WaitUntil(() => player.week == 5, timeout: 20);
    }

    [Fact]
    public void A_life_that_is_closed_in_the_office_after_the_week_goes_on_there_and_can_go_out()
    {
        OpenCompany(CompanyType.GameCompany);
        var life = game.DataManager;
        life.saveNum = 1;
        Begin("studio.next");
        game.WaitUntil(() => life.Studio.Visit.Next == StudioStep.WeekOver, timeout: 60);
        Assert.True(game.SaveProgress());

        life.LoadByJson(1);
        game.LoadingPanel.CheckToSence();
        game.WaitUntil(() => !game.Curtain.IsDown, timeout: 20);

        Assert.Equal((PlaceId.GameCompany, StudioStep.WeekOver), (life.senceNow.id, life.Studio.Visit.Next));
        Click("studio.next");
        game.WaitUntil(() => life.senceNow.id != PlaceId.GameCompany, timeout: 20);
    }

    [Theory]
    [InlineData(1, PlaceId.GameCompany, "我的公司")]
    [InlineData(6, PlaceId.Bank, "海豚银行")]
    public void The_work_button_names_the_company_while_it_is_open_and_then_the_job(int weekday, int placeId, string placeName)
    {
        OpenCompany(CompanyType.GameCompany);
        var (life, player) = (game.DataManager, game.PlayerData);
        life.Hiring.Employ(game.GameData.AllJobs.First(job => job.sceneId == PlaceId.Bank));
        (player.week, player.hour) = (weekday, 9);
        game.LoadScene(SceneName.Map);
        game.Advance(2);
        Assert.Contains(placeName, ((Button)game.Get("hud.work")).Text);

        Click("hud.work");

        game.WaitUntil(() => game.Root.All<OfficeScene>().Any() || game.Root.All<VenuePanel>().Any(), timeout: 20);
        Assert.Equal(placeId, game.Root.All<VenuePanel>().FirstOrDefault()?.Sence.id ?? life.senceNow.id);
    }

    [Theory]
    [InlineData(1, 9, 5)]
    [InlineData(5, 9, 1)]
    [InlineData(1, 20, 4)] // after today's shift
    public void A_working_week_names_the_pay_of_each_shift_that_it_takes(int weekday, int hour, int shifts)
    {
        OpenCompany(CompanyType.GameCompany);
        (game.PlayerData.week, game.PlayerData.hour, game.PlayerData.money) = (weekday, hour, 5000);
        var pay = TakeJobAtBank().money;

        Click("studio.next");

        Assert.Contains(game.Front().Texts(), text => text.Contains($"{shifts * pay:N0}"));
    }

    [Theory]
    [InlineData(0, 1, false, false)]
    [InlineData(0, 2, true, false)]   // the agent is closed when the week ends
    [InlineData(2, 0, true, true)]    // and so is the bank
    public void A_working_week_names_the_home_and_the_credit_that_it_takes(int schedule, int daysOverdue, bool takesHome, bool takesCredit)
    {
        OpenCompany(CompanyType.GameCompany);
        var (life, player) = (game.DataManager, game.PlayerData);
        (player.hasHome, player.payRent, player.delayDay) = (false, false, daysOverdue);
        (player.bankLoan, player.bankLoanTurn, player.leader) = (10_000, 8, 1000);
        Click("studio.next");
        game.Press(game.Root.All<Options>().Single()[schedule]);
        // Those of the other schedules keep their place.
        var shown = game.Front().AllVisible<Label>().Where(label => label.Parent!.Opacity > 0);
        var (warnings, credit) = (shown.Select(label => label.Text).ToList(), player.credit);

        life.Studio.Visit.ChooseSchedule(WorkSchedule.Find(schedule));
        while (life.Studio.Visit.WorkDay() != null) { }
        life.ChangeDate(0, 0, 0, life.Sleep.HoursToMorning, 0);

        Assert.Equal((takesHome, takesCredit), (player.myHouse.id == 0, player.credit < credit));
        Assert.Equal((takesHome, takesCredit), (warnings.Contains(game.Text(HomeIsLost)), warnings.Contains(game.Text(InstalmentIsMissed))));
    }

    [Fact]
    public void The_way_to_the_annual_meeting_names_the_pay_of_the_missed_shift()
    {
        OpenCompany(CompanyType.GameCompany);
        (game.PlayerData.week, game.PlayerData.hour) = (1, 8);
        game.PlayerData.waitingBaseEvents.Add(AnnualMeetingRule);
        var pay = TakeJobAtBank().money;

        game.LoadScene(SceneName.Map);
        game.Advance(2);

        Assert.Contains($"{pay:N0}", ((Button)game.Get("hud.work")).TooltipText);
        Assert.Contains(game.Get("hud.work").Parent!.Texts(), text => text.Contains($"{pay:N0}"));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void An_owner_who_is_too_ill_for_the_company_is_led_to_the_hospital(bool hasJob)
    {
        OpenCompany(CompanyType.OnlineShop);
        if (hasJob) game.DataManager.Hiring.Employ(game.GameData.AllJobs[0]);
        (game.PlayerData.isSick, game.PlayerData.sick, game.PlayerData.hour) = (true, game.GameData.AllSicks[0], 10);
        game.LoadScene(SceneName.Map);
        game.Advance(2);

        Click("hud.doctor");

        game.WaitUntil(() => game.Root.All<VenuePanel>().Any(venue => venue.Sence.id == PlaceId.Hospital), timeout: 20);
    }

    void OpenCompany(int companyType)
    {
        var (life, player) = (game.DataManager, game.PlayerData);
        if (companyType == CompanyType.OnlineShop)
        {
            SampleShop.New(game);
            SampleShop.AddGoods(game, kinds: 2);
            player.businessCompanyBase.TopDailyOrders = int.MaxValue; // no new goods interrupt
        }
        else
        {
            SampleStudio.New(game);
            player.gameCompanyBase.gcInDev = new GameCompanyInDev { id = 10002, kind = 1, name = "Farming", days = 50 };
        }
        (player.UnlockGameCompany, player.UnlockBusinessCompany) = (UnlockState.Open, UnlockState.Open);
        player.gameStatus = FirstDayStep.Over;
        player.money = 50_000;
        life.OpenCashFlow();
        life.Homes.dealRent(life.GameData.AllHouses[0]);
        player.hasHome = true; // no landlady interrupts
        life.Birth.MoveToStreet(1);
        player.week = 1;
        player.triggerEventList.Clear(); // the stories have tests of their own
        game.LoadScene(companyType == CompanyType.OnlineShop ? SceneName.OnlineShop : SceneName.GameCompany);
        game.Advance(2);
    }

    Job TakeJobAtBank()
    {
        game.DataManager.Hiring.Employ(game.GameData.AllJobs.First(job => job.sceneId == PlaceId.Bank));
        return game.PlayerData.job!;
    }

    [Theory]
    [InlineData(CompanyType.GameCompany, "hud.work")]
    [InlineData(CompanyType.GameCompany, null)]
    [InlineData(CompanyType.OnlineShop, "hud.work")]
    [InlineData(CompanyType.OnlineShop, null)]
    public void Who_would_lose_an_indebted_company_by_going_in_is_asked_first(int companyType, string? dockButton)
    {
        OpenCompany(companyType);
        var (life, player) = (game.DataManager, game.PlayerData);
        player.gameCompanyBase.funds = player.businessCompanyBase.funds = -1;
        life.senceNow = game.GameData.AllSences.Find(PlaceId.Street)!;
        game.LoadScene(SceneName.Map);
        game.Advance(2);

        if (dockButton != null) game.Click(game.Get(dockButton));
        else new SenceBtn(game, CompanyType.PlaceOf(companyType), _ => { }).ShowFunction();
        game.Advance(3);

        Assert.Equal(companyType, player.myCompanyType);
        var warning = companyType == CompanyType.OnlineShop ? life.ShopReports.SalaryWarning : string.Format(game.Text(CompanyIsInDebt), 1);
        Assert.Contains(game.Popups.Top!.Subtree().OfType<Label>(), label => label.Text.Contains(warning));
    }

    [Theory]
    [InlineData(CompanyType.GameCompany, CompanyTaskId.FirstOfGameCompany)]
    [InlineData(CompanyType.OnlineShop, 20001)]
    public void Rewards_that_were_not_claimed_can_save_an_indebted_company_from_the_street(int companyType, int task)
    {
        OpenCompany(companyType);
        game.DataManager.InitCompanyTask();
        game.PlayerData.gameCompanyBase.funds = game.PlayerData.businessCompanyBase.funds = -400;
        game.DataManager.senceNow = game.GameData.AllSences.Find(PlaceId.Street)!;
        game.LoadScene(SceneName.Map);
        game.Advance(2);

        MapNavigation.GoTo(game, CompanyType.PlaceOf(companyType));
        game.Press("tasks.claim");
        game.Press($"task.{task}");
        for (var i = 0; i < 4 && !game.Toasts().Any(); i++) game.PressKey(Key.Enter);
        game.Press("leave");

        MapNavigation.GoTo(game, CompanyType.PlaceOf(companyType));
        game.WaitUntil(() => game.Root.All<OfficeScene>().Any() && !game.Curtain.IsDown, timeout: 20);
        Assert.Equal(companyType, game.PlayerData.myCompanyType);
    }

    [Fact]
    public void Who_decides_at_home_against_the_end_of_the_studio_stays_there()
    {
        OpenCompany(CompanyType.GameCompany);
        game.PlayerData.gameCompanyBase.funds = -1;
        game.LoadScene(SceneName.Home);
        game.Advance(2);

        game.Click(game.Get("hud.work"));
        game.Advance(1);
        Assert.Contains(string.Format(game.Text(CompanyIsInDebt), 1), game.Popups.Top!.Texts().First());
        game.PressKey(Key.Escape);
        game.Advance(3);
        Assert.Equal(PlaceId.Home, game.DataManager.senceNow.id);

        game.Click(game.Get("hud.work"));
        game.Advance(1);
        game.Press(game.Front().AllVisible<Button>().Last());
        game.Advance(5);
        Assert.False(game.DataManager.Studio.IsOpen);
    }

    [Fact]
    public void A_rent_that_is_paid_on_the_way_comes_before_the_question_about_the_end_of_the_studio()
    {
        OpenCompany(CompanyType.GameCompany);
        game.DataManager.senceNow = game.GameData.AllSences.Find(PlaceId.Street)!;
        game.LoadScene(SceneName.Map);
        game.Advance(2);
        game.DataManager.AddProp2(GoodsId.BrickPhone, 1);
        var company = game.PlayerData.gameCompanyBase;
        (company.funds, company.rentCost, company.payRent, company.payRentDate) = (150_000, 120_000, false, [1, 1]);
        company.agedInfo[3] = 100_000; // the tax
        game.PlayerData.waitingBaseEvents = [BaseEventId.YearlyTax];
        Assert.False(game.DataManager.AnnualMeeting.ClosesOnArrival);

        MapNavigation.GoTo(game, PlaceId.GameCompany);
        game.WaitUntil(() => game.DataManager.Events.IsPlaying);
        while (game.DataManager.Events.IsPlaying) game.ReadOn();
        game.Advance(3);

        Assert.True(game.DataManager.Studio.IsOpen);
        Assert.Contains(game.Front().Texts(), text => text.Contains("30,000"));
    }

    [Fact]
    public void An_owner_who_has_agreed_to_the_end_of_the_studio_is_not_asked_again_after_a_refill()
    {
        OpenCompany(CompanyType.GameCompany);
        game.PlayerData.gameCompanyBase.funds = -1;
        game.PlayerData.energy = 10;
        game.DataManager.senceNow = game.GameData.AllSences.Find(PlaceId.Street)!;
        game.LoadScene(SceneName.Map);
        game.Advance(2);

        new SenceBtn(game, PlaceId.GameCompany, _ => { }).ShowFunction();
        game.Press(game.Front().AllVisible<Button>().Last());
        game.Press(game.Front().AllVisible<Button>().Last());

        Assert.Null(game.Popups.Top);
    }

    [Theory]
    [InlineData(BaseEventId.YearlyTax, false)]
    [InlineData(BaseEventId.YearlyTax, true)]
    [InlineData(AnnualMeetingRule, false)]
    [InlineData(AnnualMeetingRule, true)]
    public void A_studio_that_an_event_closes_shows_its_closing_page(int rule, bool onTheWayOut)
    {
        OpenCompany(CompanyType.GameCompany);
        var (company, queue) = (game.PlayerData.gameCompanyBase, game.PlayerData.waitingBaseEvents = [rule]);
        (company.funds, company.agedInfo) = (199_999, [0, 0, 0, 200_000, 0]);
        game.DataManager.Studio.BeginVisit();
        if (onTheWayOut) queue.Clear();
        game.LoadScene(SceneName.GameCompany);
        game.Advance(2);
        if (onTheWayOut)
        {
            queue.Add(rule);
            game.Press("office.exit");
        }

        game.WaitUntil(() => game.DataManager.Events.IsPlaying);
        for (var line = 0; line < 100 && !game.DarkPanel.isShow; line++) game.ReadOn();

        game.WaitUntil(() => game.Root.Texts().Any(text => text.Contains(game.Text(DarkPanel.Txt.CanFoundAgain))));
    }

    [Fact]
    public void One_arrival_brings_one_offer_of_a_start_up()
    {
        OpenCompany(CompanyType.OnlineShop);
        game.PlayerData.businessCompanyBase.funds = 5_000_000;
        game.PlayerData.waitingBaseEvents.Clear();
        game.PlayerData.triggeredBaseEventControlID = [115001];
        game.DataManager.CompanyAccount.EarnOther(20_000_000); // as much as the second financing round
        game.PlayerData.waitingBaseEvents.RemoveAll(rule => rule is < 115001 or > 115051);
        (game.PlayerData.lastEventHour, game.PlayerData.eventHours) = (0, []);
        game.LoadScene(SceneName.OnlineShop);
        game.Advance(3);
        var played = new HashSet<int>();
        for (var i = 0; i < 300; i++)
        {
            if (game.PlayerData.runningEvent is { } run) played.Add(run.triggerId);
            if (game.DataManager.Events.CurrentPage is { Prompt: LanternStreet.Core.Events.AnswerPrompt prompt }
                && game.Root.All<Button>().FirstOrDefault(button => button.Text == game.Text(prompt.TextIds[^1])) is { } no) no.Pressed!();
            else if (game.DataManager.Events.IsPlaying) game.PressKey(Key.Enter);
            game.Advance(.25);
        }
        Assert.Single(played);
    }

    void Begin(string mainButton)
    {
        game.PlayerData.gameCompanyBase.isTriggerStaffEvent = true; // nobody has an idea
        Click(mainButton);
        Click("schedule.begin");
    }

    void WorkWeek()
    {
        var isShop = game.PlayerData.myCompanyType == CompanyType.OnlineShop;
        Begin(isShop ? "shop.next" : "studio.next");
        game.WaitUntil(() => isShop ? game.Root.Find("week.home") != null : game.DataManager.Studio.Visit.IsOver, timeout: 40);
    }

    void Sleep()
    {
        var today = game.PlayerData.day;
        Click("home.bed");
        game.Advance(3);
        if (game.Root.Find("home.sleep") != null) Click("home.sleep");
        game.WaitUntil(() => game.PlayerData.day != today && game.Popups.Top == null && !game.DataManager.Sleep.SleepsOn, timeout: 40);
    }

    void Click(string name)
    {
        game.Press(name);
        clicks++;
    }
}
