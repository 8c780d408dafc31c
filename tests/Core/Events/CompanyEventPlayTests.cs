using LanternStreet.Tests.Core.Ecommerce;

namespace LanternStreet.Tests.Core.Events;

public class CompanyEventPlayTests
{
    const int AnnualMeetingRule = 53000;

    [Theory]
    [InlineData(true, Presentation.Phone)]
    [InlineData(false, Presentation.FaceToFace)]
    public void The_landlady_collects_the_rent_by_phone_or_at_the_door(bool hasPhone, Presentation presentation)
    {
        var life = OnRentDay();
        if (hasPhone) life.AddProp2(GoodsId.BrickPhone, 1);
        var cash = life.PlayerData.money;
        life.Events.Start(life.Events.FindDue()!);
        Assert.Equal(presentation, life.Events.CurrentPage!.Presentation);

        life.Events.PlayToEnd();
        Assert.Equal((cash - life.Homes.PriceOfCurrentHome, false), (life.PlayerData.money, life.Homes.OwesRent));
        Assert.Null(life.Events.FindDue());
    }

    [Fact]
    public void Unpaid_rent_is_reminded_for_six_days_and_then_costs_the_home()
    {
        var life = OnRentDay();
        var player = life.PlayerData;
        player.money = 0;
        player.pet_dog = new MyPet { id = GoodsId.DumplingTheDog, hp = 20 };
        life.PlayDue();
        for (var day = 0; day <= HomeRules.MaxDaysOverdue; day++)
        {
            Assert.True(life.Sleep.HasBed);
            Assert.Null(life.Entry.RefusalOf(PlaceId.Home));
            Assert.Contains(player.remindList, remind => remind.type == RemindType.Rent);
            life.NextMorning();
        }

        life.Events.Start(life.Events.FindDue()!);
        var report = new EventReport();
        while (life.Events.IsPlaying) report = life.Events.Advance();
        Assert.True(report.LeavesBuilding);
        Assert.Contains(life.GetPropName(GoodsId.DumplingTheDog), Assert.Single(report.Tips));
        Assert.False(life.Sleep.HasBed);
        Assert.NotNull(life.Entry.RefusalOf(PlaceId.Home));
    }

    [Fact]
    public void A_demand_for_the_rent_lapses_when_the_player_buys_a_home()
    {
        var life = OnRentDay();
        life.PlayerData.money = 10_000_000;
        life.Homes.useMoney(life.Homes.NextHome!);
        Assert.Null(life.Events.FindDue());
    }

    [Theory]
    [InlineData(1000, CompanyType.GameCompany)]
    [InlineData(999, CompanyType.None)]
    public void A_company_pays_its_office_rent_or_closes(int funds, int companyAfter)
    {
        var life = InOffice();
        var company = life.PlayerData.gameCompanyBase;
        company.funds = funds;
        company.rentCost = 1000;
        company.payRent = false;
        company.payRentDate = [1, 1];
        life.AddProp2(GoodsId.BrickPhone, 1);
        life.PlayDue();
        Assert.Equal((0, companyAfter), (company.funds, life.PlayerData.myCompanyType));
    }

    [Theory]
    [InlineData(999, 24, true)] // a week before the rent of the next year
    [InlineData(999, 23, false)]
    [InlineData(1000, 24, false)]
    public void The_owner_is_reminded_for_a_week_of_a_rent_that_the_company_cannot_pay(int funds, int day, bool isReminded)
    {
        var life = InOffice();
        life.PlayerData.SetDate(month: 4, day: day - 1, hour: 10);
        var company = life.PlayerData.gameCompanyBase;
        (company.funds, company.rentCost, company.payRentDate) = (funds, 1000, [1, 3]);

        life.ChangeDate(0, 0, 1, 0, 0);

        Assert.Equal(isReminded, life.CurrentReminders.Any(remind => remind.type == RemindType.OfficeRent));
    }

    [Theory]
    [InlineData(199_999, 0, true)]
    [InlineData(200_000, 0, false)]
    [InlineData(0, -3_000_000, false)] // the owner covers a part of last year's loss
    [InlineData(-1, -3_000_000, true)] // but comes too late for a company in debt
    public void The_street_says_whether_the_studio_closes_on_the_day_of_the_annual_meeting(long funds, long lastProfit, bool closes)
    {
        var life = InOffice();
        var company = life.PlayerData.gameCompanyBase;
        life.GoTo(PlaceId.Street);
        (company.funds, company.agedInfo, life.PlayerData.waitingBaseEvents) = (funds, [0, 0, lastProfit, 0, 0], [AnnualMeetingRule]);
        Assert.Equal(closes, life.AnnualMeeting.ClosesOnArrival);

        life.GoTo(PlaceId.GameCompany);
        life.Studio.BeginVisit().Arrive();
        if (life.Studio.IsOpen) life.PlayDue();
        Assert.Equal(closes, !life.Studio.IsOpen);
    }

    [Fact]
    public void The_tax_waits_neither_for_a_quiet_day_nor_for_other_events()
    {
        var life = InOffice();
        life.PlayerData.lastEventHour = int.MaxValue;
        life.PlayerData.waitingBaseEvents = [BaseEventId.FirstAssistantJoins, BaseEventId.YearlyTax];

        Assert.Equal(BaseEventId.YearlyTax, life.Events.FindDue()!.StepId);
    }

    [Fact]
    public void An_owner_who_was_away_for_years_pays_the_tax_of_the_last_one_and_holds_one_meeting()
    {
        const long Profit = 1_000_000;
        var life = InOffice();
        var company = life.PlayerData.gameCompanyBase;
        (company.funds, company.years) = (10 * Profit, 1);
        life.GoTo(PlaceId.Street);
        for (var season = 0; season < 2 * DataManager.MonthsPerYear + 1; season++)
        {
            life.ChangeDate(0, 1, 0, 0, 0);
            company.FundFlus[0].gameIncome = Profit;
        }

        life.GoTo(PlaceId.GameCompany);
        life.Studio.BeginVisit().Arrive();
        var (funds, due) = (company.funds, life.AnnualMeeting.DueOnArrival);
        var steps = life.PlayDue();

        Assert.Equal([BaseEventId.YearlyTax, BaseEventId.AnnualMeeting], steps.Intersect([BaseEventId.YearlyTax, BaseEventId.AnnualMeeting]));
        Assert.Equal(funds - due, company.funds);
    }

    [Fact]
    public void An_annual_meeting_that_nobody_has_held_makes_room_for_the_next_one_at_New_Year()
    {
        var life = InOffice();
        life.PlayerData.waitingBaseEvents = [AnnualMeetingRule];
        life.PlayerData.SetDate(month: 4, day: 27, hour: 10);
        life.ChangeDate(0, 0, 1, 0, 0);
        Assert.True(life.AnnualMeeting.IsDue);

        life.ChangeDate(0, 0, 1, 0, 0);
        Assert.False(life.AnnualMeeting.IsDue);
    }

    [Fact]
    public void A_yearly_story_that_has_waited_for_years_is_told_as_often()
    {
        const int Fountain = 51001;
        var life = InOffice();
        life.PlayerData.waitingBaseEvents = [Fountain, Fountain];
        life.CompanyEventQueue.RemoveWaitingBaseEvent(Fountain);
        Assert.Equal([Fountain], life.PlayerData.waitingBaseEvents);
    }

    [Theory]
    [InlineData(BaseEventId.YearlyTax)]
    [InlineData(AnnualMeetingRule)]
    public void What_has_become_too_expensive_during_a_visit_closes_the_studio_only_at_the_next_one(int rule)
    {
        var life = InOffice();
        life.Studio.BeginVisit().Arrive();
        var company = life.PlayerData.gameCompanyBase;
        (company.funds, company.agedInfo, life.PlayerData.waitingBaseEvents) = (199_999, [0, 0, 0, 200_000, 0], [rule]);
        Assert.Null(life.Events.FindDue());

        life.Studio.BeginVisit().Arrive();
        life.PlayDue();
        Assert.False(life.Studio.IsOpen);
    }

    [Fact]
    public void A_queued_event_waits_for_its_scene_and_a_call_for_a_phone()
    {
        const int Call = 40001;
        var life = InOffice();
        life.PlayerData.waitingBaseEvents = [Call, BaseEventId.FirstAssistantJoins];
        life.GoTo(PlaceId.Street);
        Assert.Null(life.Events.FindDue());

        life.GoTo(PlaceId.GameCompany);
        Assert.Equal([BaseEventId.FirstAssistantJoins], life.PlayDue());
        Assert.Equal(1, life.PlayerData.gameCompanyBase.AssistantStatus);

        // The next day stays free of events that can wait.
        life.AddProp2(GoodsId.BrickPhone, 1);
        Assert.Null(life.Events.FindDue());
        life.NextMorning();
        Assert.Null(life.Events.FindDue());
        life.NextMorning();
        Assert.Equal([Call], life.PlayDue());
    }

    [Fact]
    public void The_offer_of_a_larger_office_comes_before_other_visitors()
    {
        const int Visitor = 140100;
        var life = TestShop.Create(funds: 10_000_000);
        life.PlayerData.waitingBaseEvents = [Visitor, BaseEventId.OfferOfSecondWarehouse];

        Assert.Equal(BaseEventId.OfferOfSecondWarehouse, life.Events.FindDue()!.StepId);
    }

    [Fact]
    public void The_listing_can_be_put_off_and_takes_a_week()
    {
        const int NextWeek = 1;
        var life = InOffice();
        var player = life.PlayerData;
        player.gameCompanyBase.funds = 150_000_000;
        player.waitingBaseEvents = [BaseEventControlId.Listing];

        var firstVisit = life.PlayDue(NextWeek);
        Assert.Contains(BaseEventId.ListingPostponed, firstVisit);
        Assert.Equal((9, false), (player.day, player.gameCompanyBase.Listing));
        for (var day = 10; day < 16; day++)
        {
            life.NextMorning();
            Assert.Null(life.Events.FindDue());
        }

        life.NextMorning();
        Assert.Empty(life.PlayDue().Intersect(firstVisit)); // the second visit does not repeat the first one
        Assert.Equal((23, true), (player.day, player.gameCompanyBase.Listing));
        Assert.DoesNotContain(BaseEventControlId.Listing, player.waitingBaseEvents);
    }

    [Fact]
    public void An_office_move_is_booked_once()
    {
        var life = InOffice();
        var level = life.PlayerData.gameCompanyBase.officeLevel;
        life.Events.Start(new EventStart(EventKind.Company, 30001));
        life.Events.PlayToEnd();
        Assert.Equal(level + 1, life.PlayerData.gameCompanyBase.officeLevel);
    }

    [Fact]
    public void The_offer_of_an_office_is_made_once_when_the_funds_pass_both_its_thresholds()
    {
        var life = InOffice();
        life.CompanyAccount.RefreshFunds(3_500_000);
        for (var day = 0; day < 7; day++)
        {
            life.PlayDue();
            life.ChangeDate(0, 0, 1, 0, 0);
        }
        Assert.Equal(2, life.PlayerData.gameCompanyBase.officeLevel);
    }

    [Fact]
    public void The_landlady_asks_for_the_rent_in_other_words_each_time()
    {
        var life = OnRentDay();
        HashSet<string> words = [];
        const int Calls = 5;
        for (var call = 0; call < Calls; call++)
        {
            life.Events.Start(life.Events.FindDue()!);
            words.Add(life.Events.CurrentPage!.Line.Text);
            life.Events.PlayToEnd();
            for (var day = 0; day < HomeRules.RentPeriodDays; day++) life.NextMorning();
        }
        Assert.Equal(Calls, words.Count);
    }

    static DataManager OnRentDay()
    {
        var life = EventLife.Create();
        life.PlayerData.startMainEvent = false;
        life.PlayerData.triggerEventList.Clear();
        life.PlayerData.SetDate(month: 2, day: 7, year: 1999);
        life.NextMorning();
        return life;
    }

    [Theory]
    [InlineData(AssistantState.FirstWorks, ContactId.FirstAssistant)]
    [InlineData(AssistantState.SecondWorks, ContactId.Guide)]
    public void The_assistant_who_works_now_announces_tax_day(int status, int speaker)
    {
        var life = InOffice();
        life.PlayerData.gameCompanyBase.AssistantStatus = status;

        life.Events.Start(new EventStart(EventKind.Company, BaseEventId.YearlyTax));

        Assert.All(life.Events.CurrentPage!.Step.Lines, line => Assert.Equal(speaker, line.ContactId));
    }

    static DataManager InOffice()
    {
        var life = EventLife.Create();
        life.PlayerData.myCompanyType = CompanyType.GameCompany;
        life.PlayerData.gameCompanyBase.funds = 1_000_000;
        life.PlayerData.gameCompanyBase.payRent = true;
        life.GoTo(PlaceId.GameCompany);
        return life;
    }
}
