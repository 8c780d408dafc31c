using LanternStreet.Core.DevTools;
using LanternStreet.Engine.Figures;
using LanternStreet.Game.Career.Writing;
using LanternStreet.Game.Events;
using LanternStreet.Game.Finance.Invest;
using LanternStreet.Game.Life.Home;
using LanternStreet.Game.MiniGames.Arcade.Bill;
using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Clips;
using LanternStreet.Game.Shell.Looks;
using LanternStreet.Game.Shell.Readouts;
using LanternStreet.Game.Shell.Tips;
using LanternStreet.Game.Shell.Venues;
using LanternStreet.Game.Shopping.Stall;
using LanternStreet.Game.Street.City;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Tests.Events;

public class EventScreenTests
{
    const int MaxKeyPresses = 400;
    const int Friday = 12;
    const int SomebodyKnocks = 90004;
    const int PhoneForClip = 318002;
    const int DadMeasures = 10004; // a row of the table MainEvent

    // Rows of the table StoryEvent.
    const int Fireworks = 82700;
    const int StreetSupper = 82710;

    // Rows of the table WeekTask.
    const int FirstQueue = 20;

    readonly GameStage game = TestGame.Create();

    DataManager Life => game.DataManager;
    PlayerData Player => game.PlayerData;

    public EventScreenTests()
    {
        Player.mode = Mode.平民;
        Player.gameStatus = FirstDayStep.Over;
        Player.seasonTip = int.MaxValue;
        Player.money = 5000;
        Player.rentHome = true;
        Player.payRent = true;
        Player.myHouse.id = HouseId.BoxRoom;
        Player.chair_id = 92;
    }

    [Theory]
    [InlineData("home.exit")]
    [InlineData("home.bed")]
    [InlineData("home.chair")]
    [InlineData("home.letters")]
    [InlineData("home.news")]
    [InlineData("home.books")]
    [InlineData("hud.news")]
    public void A_due_visit_comes_before_an_action_at_home(string control)
    {
        Player.day = 10; // on the first day, some buttons are still missing
        Life.ResetNews();
        Life.buyBookById(game.GameData.AllBooks[0].id);
        game.LoadScene(SceneName.Home);
        MakeVisitDue();
        game.Press(control, thenWait: 5);

        Assert.IsType<EventScreen>(Assert.Single(game.Popups.Children).Children[0]);
        Assert.IsType<HomeScene>(game.Screen.Children[0]);
        Assert.Equal(MainEventId.MonkeyFirstVisit, Life.Events.CurrentPage?.Step.Id);
    }

    [Fact]
    public void The_writing_panel_opens_although_a_visit_is_due()
    {
        Player.day = 10;
        game.LoadScene(SceneName.Home);
        MakeVisitDue();
        game.Press("hud.writing", thenWait: 5);

        Assert.IsType<writingPanel>(game.Popups.Top);
    }

    [Fact]
    public void A_due_visitor_knocks_after_waking()
    {
        MakeVisitDue();
        SetDay(Friday - 1);
        Player.hour = 22;
        game.LoadScene(SceneName.Home);
        game.Press("home.bed");
        game.WaitUntil(() => Life.Events.CurrentPage?.Step.Id == MainEventId.MonkeyFirstVisit, timeout: 30);
    }

    [Theory]
    [InlineData(Mode.平民, 0)]
    [InlineData(Mode.平民, 4)]
    [InlineData(Mode.富人, 0)]
    public void With_the_cart_the_stalls_door_asks_for_stock_and_then_opens(Mode birth, int greetedNeighbours)
    {
        Player.mode = birth;
        foreach (var npc in Player.npcs.Take(greetedNeighbours)) npc.sayHello = true;
        Begin(birth == Mode.平民 ? MainEventId.DadFirstVisit : MainEventId.FatherFirstVisit, day: 14);
        Player.hour = 16;
        game.LoadScene(SceneName.Map);
        game.Press<BuildingView>(building => building.Spot.Id == PlaceId.NightStall, thenWait: 3);
        Assert.Contains(game.Text(BuildingLockRules.Txt.StallNeedsStock), game.Screen.Texts());

        var stock = game.GameData.AllGoods.First(good => good.shopType == GoodsKind.StallStock);
        Assert.True(Life.StallStock.stallItemBuy(new Dictionary<Shop, int> { [stock] = StallRules.PiecesForGoodEvening }));
        Assert.DoesNotContain(Player.remindList, remind => remind.type == RemindType.Story);
        game.Press<BuildingView>(building => building.Spot.Id == PlaceId.NightStall);
        game.WaitUntil(() => game.Popups.All<StallPanel>().Any());
    }

    [Fact]
    public void An_offer_that_was_accepted_by_quitting_is_reported_once()
    {
        game.LoadScene(SceneName.Map);
        Life.AddInvest(game.GameData.AllInvests[0].id, 1000);
        var sale = new PersonalSale(Life, Player.myInvests[0]);
        new InvestSellPanel(game, sale).Open(game);
        sale.OfferTriple();
        game.SaveProgress();

        game.LoadScene(SceneName.Map);
        game.WaitUntil(() => game.Front().Texts().Contains($"+{Player.money - 5000:#,0}"));
        game.PressButton(SharedTxt.Continue);
        game.LoadScene(SceneName.Map);
        game.Advance(2);
        Assert.Null(game.Popups.Top);
    }

    [Fact]
    public void An_offer_is_locked_above_the_cash_and_bought_at_an_amount_within_it()
    {
        Player.money = 1000;
        MakeVisitDue();
        game.LoadScene(SceneName.Home);
        ReadOn();
        var buy = ((AnswerPrompt)Life.Events.CurrentPage!.Prompt!).TextIds[0];
        var buyButton = game.Front().All<Button>().Single(button => button.Text == game.Text(buy));

        game.Press(game.Get("event.amount").All<Slider>().Single());
        Assert.InRange(((AmountField)game.Get("event.amount")).Value, 1001, 5000);
        Assert.True(buyButton is { Disabled: true, RefusalText: not "" });

        game.Press(game.Get("event.amount").All<TextField>().Single());
        foreach (var digit in "1000") ((ITextTarget)game.Focus!).Type($"{digit}");
        game.PressButton(buy);
        Assert.Equal((0, 1000), (Player.money, Assert.Single(Player.myInvests).cost));
    }

    [Fact]
    public void The_arrow_keys_lead_from_the_answer_that_invests_to_its_amount_and_back()
    {
        MakeVisitDue();
        game.LoadScene(SceneName.Home);
        ReadOn();
        var buy = ((AnswerPrompt)Life.Events.CurrentPage!.Prompt!).TextIds[0];
        var buyButton = game.Front().All<Button>().Single(button => button.Text == game.Text(buy));

        game.PressKey(Key.Tab);
        Assert.Same(buyButton, game.Focus);
        game.PressKey(Key.Down);
        Assert.IsType<Slider>(game.Focus);
        game.PressKey(Key.Up);
        Assert.Same(buyButton, game.Focus);
    }

    [Fact]
    public void An_investment_in_a_friend_starts_at_the_lowest_amount()
    {
        Player.money = 9_000;
        MakeVisitDue();
        game.LoadScene(SceneName.Home);
        ReadOn();

        Assert.Equal(500, ((AmountField)game.Get("event.amount")).Value);
    }

    [Theory]
    [InlineData("1234", 1200)]
    [InlineData("20", 500)]
    [InlineData("9999", 5000)]
    public void The_button_of_an_offer_names_what_will_be_paid(string typed, int price)
    {
        MakeVisitDue();
        game.LoadScene(SceneName.Home);
        ReadOn();
        var buy = ((AnswerPrompt)Life.Events.CurrentPage!.Prompt!).TextIds[0];

        game.Press(game.Get("event.amount").All<TextField>().Single());
        foreach (var digit in typed) ((ITextTarget)game.Focus!).Type($"{digit}");
        game.Advance(1);
        Assert.Equal($"−{price:#,0}", game.Front().All<Button>().Single(button => button.Text == game.Text(buy)).Price);

        game.PressButton(buy);
        Assert.Equal(price, Assert.Single(Player.myInvests).cost);
    }

    [Fact]
    public void The_childhood_friend_is_in_the_contacts_book_after_his_first_visit()
    {
        var friend = Life.GetNpcById(ContactId.Hopper)!;
        Assert.DoesNotContain(friend, Life.ContactBook.Listed);
        MakeVisitDue();
        game.LoadScene(SceneName.Home);
        ReadOn();
        Assert.Contains(friend, Life.ContactBook.Listed);
    }

    [Theory]
    [InlineData(400006, "home.computer")] // the aunt's present
    [InlineData(900013, "clock")] // the insurer's
    public void What_a_visitor_brings_stands_in_the_room_when_the_visit_ends(int mainEventId, string name)
    {
        game.LoadScene(SceneName.Home);
        game.Events.Start(new EventStart(EventKind.Main, mainEventId));
        ReadOn();
        game.WaitUntil(() => game.Screen.Find(name) != null);

        // It would otherwise be pointed out as new on the next visit.
        Assert.DoesNotContain(game.PlayerData.propList2, piece => piece.isNew);
    }

    [Fact]
    public void What_a_story_hangs_on_the_wall_is_there_when_it_ends()
    {
        game.LoadScene(SceneName.Home);
        var room = game.Screen.All<SceneryPicture>().First();
        game.Events.Start(new EventStart(EventKind.Story, StoryEventId.WindowIsHung));
        ReadOn();
        Assert.NotSame(room, game.Screen.All<SceneryPicture>().First());
    }

    [Theory]
    [InlineData("event.forward", 1)]
    [InlineData("event.forward", 2)]
    [InlineData(null, 1)] // Escape, which asks first
    public void Fast_forward_leads_to_the_next_decision_and_leaves_the_line_before_it(string? button, int presses)
    {
        MakeVisitDue();
        game.LoadScene(SceneName.Home);
        WaitForLine();
        for (; presses > 0; presses--)
        {
            if (button == null) game.PressKey(Key.Escape, thenWait: .6);
            game.Press(button ?? "scene.skip", thenWait: .6);
        }

        game.WaitUntil(() => Life.Events.CurrentPage is { Prompt: AnswerPrompt });
        game.Advance(5);
        Assert.IsType<AnswerPrompt>(Life.Events.CurrentPage?.Prompt);
        Assert.Contains(Life.Events.CurrentPage.LineBeforePrompt!.Text, game.Front().Texts());
        Assert.Empty(Player.myInvests);
    }

    [Fact]
    public void Fast_forward_leads_through_a_gift_to_the_end()
    {
        game.LoadScene(SceneName.Map);
        game.Events.Start(new EventStart(EventKind.Story, StoryEventId.EndlessNoodle));
        ReadOn();
        game.PressButton(((AnswerPrompt)Life.Events.CurrentPage!.Prompt!).TextIds[0]);
        game.Press("event.forward", thenWait: 0);
        game.WaitUntil(() => game.Popups.Top is GetRewardPanel, timeout: 20);
        game.PressKey(Key.Space);
        game.WaitUntil(() => game.Popups.Top == null);
    }

    [Fact]
    public void An_answer_that_takes_time_from_the_shift_names_the_lost_pay()
    {
        const int tortoiseCrossing = 69201;
        Life.Hiring.Employ(game.GameData.AllJobs[0]);
        Player.hour = Player.job!.StartWorkHour;
        game.LoadScene(SceneName.Map);
        game.Events.Start(new EventStart(EventKind.Story, tortoiseCrossing));
        ReadOn();

        Assert.Contains(DurationText.LostPayChips(game, Life.Work.PayLostIn(hours: 1)).Single().Texts().Single(), game.Front().Texts());
    }

    [Fact]
    public void An_answer_ends_an_event_at_once_after_fast_forward()
    {
        new CheatRules(Life).GiveGameCompany(officeLevel: 1);
        game.LoadScene(SceneName.Map);
        game.Events.Start(Life.StaffTalks.FindCall(StaffTalkKind.FridgeOrder)!);
        WaitForLine();
        game.Press("event.forward", thenWait: 0);
        game.WaitUntil(() => Life.Events.CurrentPage is { Prompt: OrderPrompt });
        game.PressButton(SharedTxt.NotNow);
        game.WaitUntil(() => game.Popups.Top is not EventScreen);
    }

    [Fact]
    public void The_way_to_work_goes_on_after_a_story_in_the_street()
    {
        Life.Hiring.Employ(game.GameData.AllJobs[0]);
        Player.triggerEventList.RemoveAll(trigger => trigger.senceID.Contains(Player.job!.sceneId));
        Player.myWeekTasks.Add(new MyWeekTask { id = FirstQueue, maxValue = 1 });
        Life.Trips.SetDestination(Player.job!.sceneId);
        game.LoadScene(SceneName.Map);
        ReadOn();
        game.PressButton(((AnswerPrompt)Life.Events.CurrentPage!.Prompt!).TextIds[1]);
        ReadOn();

        Assert.True(Life.CheckMyWeekTaskFinished(FirstQueue));
        game.WaitUntil(() => game.Popups.Top is VenuePanel);
    }

    [Theory]
    [InlineData(false)] // the visit interrupts the trip
    [InlineData(true)] // it began before the click
    public void A_trip_goes_on_after_a_visit(bool hasBegun)
    {
        if (hasBegun) MakeVisitDue();
        game.LoadScene(SceneName.Home);
        if (hasBegun) game.WaitUntil(() => Life.Events.IsPlaying);
        else MakeVisitDue();
        MapNavigation.GoTo(game, PlaceId.Gym);
        ReadOn();
        game.PressButton(((AnswerPrompt)Life.Events.CurrentPage!.Prompt!).TextIds[1]);
        ReadOn();
        game.WaitUntil(() => game.Screen.Children[0] is MapScene);
    }

    [Fact]
    public void Nobody_on_the_way_home_is_asked_after_a_story_whether_to_go_home()
    {
        game.LoadScene(SceneName.Map);
        game.Advance(1);
        Player.myWeekTasks.Add(new MyWeekTask { id = FirstQueue, maxValue = 1 });
        new SenceBtn(game, PlaceId.Home, _ => { }).ShowFunction();
        Life.Shell.OfferWayHome("Go home to bed?");
        ReadOn();
        game.PressButton(((AnswerPrompt)Life.Events.CurrentPage!.Prompt!).TextIds[1]);
        ReadOn();
        game.WaitUntil(() => game.Popups.Top is ConfirmDialog || game.Screen.Children[0] is HomeScene);
        Assert.IsType<HomeScene>(game.Screen.Children[0]);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)] // out of a building
    public void The_way_home_goes_on_after_two_calls(bool isInside)
    {
        Life.AddProp2(GoodsId.BrickPhone, 1);
        game.LoadScene(SceneName.Map);
        game.Advance(1);
        if (isInside) game.Doors.Enter(PlaceId.Shop);
        Player.waitingBaseEvents.Add(BaseEventControlId.HomeRent);
        var friend = Life.GetNpcById(ContactId.Librarian)!;
        friend.loanStatus = FriendLoanStatus.CallDue;
        Life.Shell.ShowPhonePanel([friend]);
        MapNavigation.GoTo(game, PlaceId.Home);
        for (var presses = 0; game.Screen.Children[0] is not HomeScene; presses++)
        {
            Assert.True(presses < MaxKeyPresses, game.Describe());
            if (game.Root.Find("call.decline") == null) game.PressKey(Key.Space, thenWait: .5);
            else game.Press("call.decline");
        }
    }

    [Fact]
    public void A_building_opens_after_the_story_that_its_click_has_begun()
    {
        game.LoadScene(SceneName.Map);
        game.Advance(1);
        Player.myWeekTasks.Add(new MyWeekTask { id = FirstQueue, maxValue = 1 });
        game.Press<BuildingView>(building => building.Spot.Id == PlaceId.Shop);
        ReadOn();
        game.PressButton(((AnswerPrompt)Life.Events.CurrentPage!.Prompt!).TextIds[1]);
        ReadOn();
        game.WaitUntil(() => game.Popups.Top is VenuePanel);
    }

    [Fact]
    public void A_call_that_was_quit_resumes_at_its_line_and_takes_the_rent_once()
    {
        Life.AddProp2(GoodsId.BrickPhone, 1);
        Player.waitingBaseEvents.Add(BaseEventControlId.HomeRent);
        game.LoadScene(SceneName.Home);
        WaitForLine();
        game.PressKey(Key.Enter);
        var line = Life.Events.CurrentPage!.Line;

        game.LoadScene(SceneName.Map);
        WaitForLine();
        Assert.Contains(line.Text, game.Front().Texts());
        ReadOn();
        Assert.Equal((5000 - Life.Homes.PriceOfCurrentHome, true), (Player.money, Player.payRent));
    }

    [Fact]
    public void An_evicted_player_is_taken_to_the_street()
    {
        Player.payRent = false;
        Player.delayDay = HomeRules.MaxDaysOverdue;
        game.LoadScene(SceneName.Home);
        Life.Sleep.SleepAtHome();
        game.Press("home.bed");
        ReadOn();
        game.WaitUntil(() => game.Screen.Children[0] is MapScene);
    }

    [Theory]
    [InlineData(MainEventId.DadFirstVisit, true)]
    [InlineData(MainEventId.PhoneStall, false)] // in the street
    public void Only_a_visitor_at_the_door_knocks(int mainEventId, bool knocks)
    {
        SetDay(7);
        game.LoadScene(SceneName.Home);
        game.Events.Start(new EventStart(EventKind.Main, mainEventId));
        game.Advance(.3);
        Assert.Equal(knocks, game.Notices.All<Toast>().Any(toast => toast.Texts().Contains(game.Text(SomebodyKnocks))));
    }

    [Fact]
    public void The_phone_for_a_clip_needs_the_whole_clip()
    {
        Begin(MainEventId.PhoneStall, day: 28);
        game.PressButton(PhoneForClip);
        game.Popups.Close(game.Popups.Top!);
        game.Advance(1);
        Assert.Equal(MainEventId.PhoneStall, Life.Events.CurrentPage?.Step.Id);

        game.PressButton(PhoneForClip, thenWait: ZumoVideo.Seconds + 1);
        if (game.Popups.Top is ClipPlayer clip) game.Popups.Close(clip);
        ReadOn();
        Assert.Equal(1, Life.getProp2NumById(GoodsId.BrickPhone));
    }

    [Fact]
    public void A_company_needs_a_valid_name()
    {
        Begin(game.GameData.AllMainEvents.First(row => row.eventType == 5).id, Friday);
        var field = (TextField)game.Get("event.name");
        field.Text = "A!";
        game.Press("event.name.ok");
        Assert.True(Life.Events.IsPlaying);

        field.Text = "Ducks";
        game.Press("event.name.ok");
        Assert.Equal(("Ducks", false), (Player.myCompanyName, Life.Events.IsPlaying));
    }

    [Fact]
    public void The_result_of_the_bill_game_chooses_the_next_step()
    {
        var lunch = game.GameData.AllMainEvents.First(row => row.functionID == 3);
        Begin(lunch.id, day: 21);
        game.PressKey(Key.Space);
        var contest = game.Popups.All<PayBillGame>().Single();
        game.Popups.Close(contest);
        contest.SuccessAction!();
        WaitForLine();
        Assert.Equal(lunch.nextEvent_Normal[1], Life.Events.CurrentPage?.Step.Id);
    }

    [Fact]
    public void Leaving_a_storys_game_takes_its_first_branch()
    {
        game.LoadScene(SceneName.Map);
        game.Events.Start(new EventStart(EventKind.Story, StoryEventId.Kite));
        ReadOn();
        var branches = game.GameData.AllStoryEvents.Find(Life.Events.CurrentPage!.Step.Id)!.nextEventId;
        game.PressKey(Key.Space);
        game.Press("rules.close");
        game.Press("game.leave");
        if (game.Root.Find("game.leave.confirm") != null) game.Press("game.leave.confirm");

        WaitForLine();
        Assert.Equal(branches[0], Life.Events.CurrentPage?.Step.Id);
    }

    [Fact]
    public void Dads_pencil_leaves_his_ear_when_he_takes_it()
    {
        SetDay(7);
        game.LoadScene(SceneName.Home);
        game.Events.Start(new EventStart(EventKind.Main, DadMeasures));
        WaitForLine();
        var figures = new List<Figure>();
        while (Life.Events.CurrentPage is { Step.Id: DadMeasures })
        {
            figures.Add(game.Popups.All<PersonView>().Select(view => view.Figure).Single(figure => figure.Person.Name == "Dad"));
            game.PressKey(Key.Enter, thenWait: 1);
        }

        // He comes on again only when his look changes.
        var looks = figures.Distinct().Select(figure => figure.Person.Extras.Contains("ear-pencil"));
        Assert.Equal([true, false], looks);
    }

    [Theory]
    [InlineData(Fireworks)]
    [InlineData(StreetSupper)]
    public void When_the_whole_street_comes_together_the_partner_is_there_once(int stepId)
    {
        var partner = Life.GetNpcById(ContactId.NetCafeOwner)!;
        partner.gfState = RomanceState.Together;
        game.LoadScene(SceneName.Home);
        game.Events.Start(new EventStart(EventKind.Story, stepId));
        WaitForLine();

        var name = ContactAppearance.Of(partner.id).Name;
        Assert.Single(game.Popups.All<PersonView>(), view => view.Figure.Person.Name == name);
    }

    [Fact]
    public void A_click_on_an_investor_begins_the_story()
    {
        Player.myWeekTasks.Add(new MyWeekTask { id = TaskId.Week.MeetAngler, maxValue = 1 });
        game.LoadScene(SceneName.Map);
        game.Press($"street.contact.{ContactId.Angler}");
        WaitForLine();
        Assert.Equal(StoryEventId.Angler, Life.Events.CurrentPage?.Step.Id);
    }

    void MakeVisitDue()
    {
        SetDay(Friday);
        Player.startMainEvent = true;
        Player.isTriggerMainEvent = true;
    }

    void SetDay(int day)
    {
        Player.day = day;
        Player.week = (day - 1) % 7 + 1;
    }

    void Begin(int mainEventId, int day)
    {
        SetDay(day);
        Player.startMainEvent = true;
        game.LoadScene(SceneName.Home);
        game.Events.Start(new EventStart(EventKind.Main, mainEventId));
        ReadOn();
    }

    void WaitForLine() => game.WaitUntil(() => game.Popups.Top is EventScreen { AwaitsInput: true });

    /// <summary>Presses Space until the event has closed, or until the line of a prompt has been typed out.</summary>
    void ReadOn()
    {
        WaitForLine();
        for (var presses = 0; Life.Events.CurrentPage is { Prompt: null } || game.Popups.Top is GetRewardPanel; presses++)
        {
            Assert.True(presses < MaxKeyPresses, game.Describe());
            game.PressKey(Key.Space, thenWait: .1);
        }
        game.Advance(8);
    }
}
