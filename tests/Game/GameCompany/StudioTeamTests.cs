using LanternStreet.Game.DevTools;
using LanternStreet.Game.Events;
using LanternStreet.Game.GameCompany.Team;

namespace LanternStreet.Tests.GameCompany;

public class StudioTeamTests
{
    const int PlaceOrder = 766263;
    const int HearResignation = 769707;
    const int HearSuggestion = 769737;

    readonly GameStage game = TestGame.Create();

    GameCompanyBase Company => game.PlayerData.gameCompanyBase;

    public StudioTeamTests() => SampleStudio.New(game);

    [Fact]
    public void An_employee_is_found_in_the_list_trained_and_given_a_raise()
    {
        EnterOffice();
        var staff = Company.staffs[1];
        var salary = staff.salary;

        game.Press("studio.staff");
        game.Press($"staff.{staff.Id}");
        game.Press("staff.raise");
        game.Press("staff.confirm");
        game.Press("staff.train");
        game.Press("course.10007");
        Assert.Equal(25, game.PlayerData.Diamonds);
        game.Press("course.confirm");

        Assert.Equal((salary * 115 / 100, 10007), (staff.salary, staff.devId));
        Assert.Equal(24, game.PlayerData.Diamonds);
    }

    [Fact]
    public void The_list_leads_to_the_first_course()
    {
        EnterOffice();
        var pupil = game.DataManager.Training.FirstToTrain!;

        game.Press("studio.staff");
        game.Press("staff.first-course");
        game.Press($"course.{game.DataManager.Training.CoursesFor(pupil).First().Row.id}");
        game.Press("course.confirm");

        Assert.True(pupil.devDays > 0);
        Assert.Null(game.DataManager.Training.FirstToTrain);
    }

    [Fact]
    public void An_underpaid_employee_is_content_after_one_question()
    {
        EnterOffice();
        var staff = Company.staffs[0];
        staff.ability = 500;

        new StaffManagePanel(game, staff).Open(game);
        game.Press("staff.raise");
        game.Press("staff.confirm");

        Assert.False(PersonnelRules.IsUnderpaid(staff));
    }

    [Fact]
    public void A_dismissal_names_the_training_that_is_lost()
    {
        EnterOffice();
        var staff = Company.staffs[0];
        (staff.devedIDList, staff.devId, staff.devDays) = ([10001], 10002, 3);

        new StaffManagePanel(game, staff).Open(game);
        game.Press("staff.dismiss");

        Assert.Contains(game.Front().Texts(), text => text.Contains("17,000"));
    }

    [Fact]
    public void Who_wants_to_resign_when_research_is_finished_is_announced()
    {
        EnterOffice();
        Company.staffs[0].bubbleWarnDays = 2;
        Company.gcInDev = new GameCompanyInDev { id = 10002, kind = 1, name = "Farming", days = 1 };
        game.Press("studio.next");
        game.Press("schedule.begin", thenWait: 0);

        game.WaitUntil(() => game.DataManager.Studio.Work == StudioWork.None);
        game.Advance(1);

        Assert.Contains(string.Format(game.Text(HearResignation), game.DataManager.Staff.getStaffName(Company.staffs[0].Id)), game.Toasts());
    }

    [Fact]
    public void A_talk_holds_up_the_week_until_it_is_answered()
    {
        Company.gcInDev = new GameCompanyInDev { id = 10002, kind = 1, name = "Farming", days = 50 };
        Company.staffs[0].bubbleNormalDays = 2;
        EnterOffice();
        game.Press("studio.next");
        game.Press("schedule.begin");

        game.Press($"bubble.{Company.staffs[0].Id}");
        game.Advance(10);
        Assert.Equal(0, Company.gcInDev.degree);
        FinishEvent();

        game.Advance(4);
        Assert.True(Company.gcInDev.degree > 0);
        Assert.Null(StaffTalkRules.BubbleOf(Company.staffs[0]));
    }

    [Theory]
    [InlineData(StaffTalkKind.Suggestion)]
    [InlineData(StaffTalkKind.Resignation)]
    public void Who_goes_on_hears_first_who_wants_a_word(StaffTalkKind kind)
    {
        var staff = Company.staffs[0];
        Company.myGameProject = new MyGameProject { id = 10001, steps = 4, bugs = 9, paidUntilWeek = game.PlayerData.weeks };
        (staff.bubbleNormalDays, staff.bubbleWarnDays) = kind == StaffTalkKind.Suggestion ? (2, 0) : (0, 2);
        EnterOffice();

        game.Press("studio.next");
        Assert.True(game.DataManager.Events.IsPlaying);
        FinishEvent();

        Assert.Null(StaffTalkRules.BubbleOf(staff));
        Assert.NotNull(game.Popups.Top);
    }

    [Theory]
    [InlineData(StaffTalkKind.Suggestion)]
    [InlineData(StaffTalkKind.Resignation)]
    public void An_idea_is_heard_at_the_door_but_nobody_is_asked_there_about_resigning(StaffTalkKind kind)
    {
        var isIdea = kind == StaffTalkKind.Suggestion;
        foreach (var staff in Company.staffs.Take(2)) (staff.bubbleNormalDays, staff.bubbleWarnDays) = isIdea ? (2, 0) : (0, 2);
        EnterOffice();

        game.Press("studio.home");
        Assert.Equal(isIdea, game.DataManager.Events.IsPlaying);
        for (var talks = 0; isIdea && talks < 2; talks++) FinishEvent();

        game.WaitUntil(() => game.DataManager.senceNow.id != PlaceId.GameCompany);
        Assert.Equal(isIdea, Company.staffs.TrueForAll(staff => StaffTalkRules.BubbleOf(staff) == null));
    }

    [Fact]
    public void An_idea_is_heard_before_the_boss_leaves_for_the_market()
    {
        Company.stationList.Add(Company.staffs[^1].stationId);
        Company.staffs.RemoveAt(Company.staffs.Count - 1);
        Company.staffs[0].bubbleNormalDays = 2;
        EnterOffice();

        game.Press("studio.staff");
        game.Press("staff.market");
        FinishEvent();

        Assert.Null(StaffTalkRules.BubbleOf(Company.staffs[0]));
        game.WaitUntil(() => game.DataManager.senceNow.id != PlaceId.GameCompany);
    }

    [Theory]
    [InlineData(0, true)]
    [InlineData(2, false)]
    public void A_story_after_work_waits_until_somebody_with_an_idea_was_heard(int bubbleDays, bool comes)
    {
        const int OfferOfTwoStars = 32101;
        Company.gcInDev = new GameCompanyInDev { id = 10002, kind = 1, name = "Farming", days = 1 };
        (Company.staffs[0].bubbleNormalDays, Company.isTriggerStaffEvent) = (bubbleDays, true);
        game.PlayerData.gameStatus = FirstDayStep.Over;
        EnterOffice();
        game.Press("studio.next");
        game.Press("schedule.begin", thenWait: 0);
        game.PlayerData.waitingBaseEvents.Add(OfferOfTwoStars);

        game.WaitUntil(() => game.DataManager.Studio.Work == StudioWork.None);
        game.Advance(5);

        Assert.Equal(comes, game.DataManager.Events.IsPlaying);
    }

    [Theory]
    [InlineData(StaffTalkKind.Suggestion, StaffTalkRules.SafeLoyalty, HearSuggestion)]
    [InlineData(StaffTalkKind.Resignation, 30, HearResignation)]
    public void An_employee_who_wants_a_word_is_announced_during_the_week(StaffTalkKind kind, int loyalty, int textId)
    {
        Company.gcInDev = new GameCompanyInDev { id = 10002, kind = 1, name = "Farming", days = 50 };
        foreach (var staff in Company.staffs) staff.loyalty = loyalty;
        EnterOffice();
        game.Press("studio.next");
        game.Press("schedule.begin");

        game.WaitUntil(() => Company.staffs.Exists(staff => StaffTalkRules.BubbleOf(staff) == kind));

        var speaker = Company.staffs.Find(staff => StaffTalkRules.BubbleOf(staff) != null)!;
        Assert.Contains(string.Format(game.Text(textId), game.DataManager.Staff.getStaffName(speaker.Id), StaffTalkRules.DaysOfBubble), game.Toasts());

        // The next day begins later than usual.
        var today = game.PlayerData.week;
        game.Advance(4);
        Assert.Equal(today, game.PlayerData.week);
    }

    [Fact]
    public void Drinks_are_ordered_by_phone_and_given_at_the_desk()
    {
        EnterOffice();
        Company.staffs[0].hp = 30;

        game.Press("studio.fridge");
        game.Press("fridge.order", thenWait: 3);
        while (game.Root.Find("fridge.amount") == null) game.PressKey(Key.Enter);
        game.PressButton(PlaceOrder);
        FinishEvent();
        Assert.Equal(5, game.DataManager.Fridge.GetPropAmount());

        game.Press($"desk.{Company.staffs[0].Id}");
        game.Press("staff.drink");
        Assert.Equal((70, 4), (Company.staffs[0].hp, game.DataManager.Fridge.GetPropAmount()));
    }

    [Fact]
    public void Whoever_has_moved_to_the_drinks_gives_one_with_every_Enter()
    {
        Company.props.Add(new GameCompanyProp { propId = GoodsId.EnergyDrink, amount = 5 });
        Company.staffs[0].hp = 5;
        new StaffDeskPanel(game, Company.staffs[0]).Open(game);
        game.Advance(1);
        while (game.Focus?.Name != "staff.drink") game.PressKey(Key.Tab, thenWait: 0);

        foreach (var wait in new[] { 1, .1, .1 }) game.PressKey(Key.Enter, wait); // of a double press, only the first counts

        Assert.Equal(3, game.DataManager.Fridge.GetPropAmount());
    }

    [Fact]
    public void The_way_to_work_ends_at_the_applicants_while_a_company_needs_them()
    {
        Company.staffs.Clear();
        game.PlayerData.gameStatus = FirstDayStep.Over;
        game.LoadScene(SceneName.Map);
        game.Advance(1);

        game.Doors.Enter(PlaceId.JobMarket, asCustomer: false);
        game.Advance(2);

        game.Press("hire.10007");
        Assert.Equal(10007, Company.staffs.Single().Id);
    }

    [Fact]
    public void A_missing_person_is_hired_at_the_market()
    {
        game.DataManager.Personnel.Dismiss(Company.staffs[2]);
        game.PlayerData.gameStatus = FirstDayStep.Over;
        game.LoadScene(SceneName.Map);
        game.Advance(1);
        game.Doors.Enter(PlaceId.JobMarket);
        game.Advance(1);

        game.Press("market.recruit");
        game.Press("hire.10007");

        Assert.Equal((10007, 2), (Company.staffs[^1].Id, Company.staffs[^1].stationId));
        Assert.True(game.DataManager.Studio.CheckStaffJob());

        // Nobody else has moved to where the player has just clicked.
        Assert.True(((Button)game.Get("hire.10007")).Disabled);
    }

    [Theory]
    [InlineData(5, true)]
    [InlineData(6, false)]
    public void The_desks_are_empty_on_a_day_off(int weekday, bool isWorkingDay)
    {
        game.PlayerData.week = weekday;
        EnterOffice();

        var staff = Company.staffs[0].Id;
        Assert.Equal((isWorkingDay, isWorkingDay), (game.Root.Find($"desk.{staff}") != null, game.Root.Find($"gauge.{staff}") != null));
    }

    [Fact]
    public void A_story_that_cheers_the_team_up_says_so()
    {
        const int DrawTheStreet = 40005;
        const int TeamMood = 769855;
        EnterOffice();
        foreach (var staff in Company.staffs) staff.mp = 50;

        game.Events.Start(new EventStart(EventKind.Company, DrawTheStreet));
        FinishEvent();

        Assert.Contains(game.Toasts(), toast => toast.Contains($"{game.Text(TeamMood)} +20"));
    }

    void EnterOffice()
    {
        game.LoadScene(SceneName.GameCompany);
        game.Advance(1);
    }

    /// <summary>Reads on and gives the first answers until the event is over.</summary>
    void FinishEvent()
    {
        game.Advance(2);
        for (var clicks = 0; game.Popups.Top is EventScreen && clicks < 60; clicks++) game.ReadOn();
        Assert.False(game.DataManager.Events.IsPlaying);
    }
}
