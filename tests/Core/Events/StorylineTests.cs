namespace LanternStreet.Tests.Core.Events;

public class StorylineTests
{
    const int Decline = 1;

    /// <summary>The week tasks for the first four visits, and for the stories of the kite and the noodle.</summary>
    static readonly int[] StoryTasks = [64, 65, 66, 67, 11, 13];

    [Theory]
    [InlineData(Mode.平民)]
    [InlineData(Mode.富人)]
    public void The_first_four_weeks_finish_their_story_tasks_and_bring_a_cart_and_a_phone(Mode birth)
    {
        var life = EventLife.Create(birth);
        life.InitMyWeekTask();
        HashSet<int> finished = [];
        while (life.PlayerData.weeks < 4)
        {
            life.PlayDue(Decline);
            life.GoTo(PlaceId.Street);
            life.PlayDue(Decline);
            finished.UnionWith(StoryTasks.Where(life.CheckMyWeekTaskFinished));
            life.GoTo(PlaceId.Home);
            life.NextMorning();
        }
        Assert.Equal(StoryTasks.Order(), finished.Order());
        Assert.True(life.StallStock.IsUnlocked);
        Assert.True(life.checkPhone());
    }

    [Theory]
    [InlineData(Mode.平民, new[] { 11018, 300015, 500031, 700016, 800013, 900020 })]
    [InlineData(Mode.富人, new[] { 200009, 400025, 600031, 700016, 800013, 900020 })]
    public void Every_storyline_plays_its_last_scene_once_in_two_years(Mode birth, int[] lastScenes)
    {
        const int Days = 2 * 4 * 28;
        var life = EventLife.Create(birth);
        life.PlayerData.money = 1_000_000;
        List<int> steps = [];
        for (var day = 0; day < Days; day++)
        {
            while (life.Events.FindDue(EventKind.Main) is { } due)
            {
                life.Events.Start(due);
                steps.AddRange(life.Events.PlayToEnd(Decline));
            }
            life.PlayerData.payRent = true;
            life.NextMorning();
        }
        Assert.Equal(lastScenes, steps.Where(lastScenes.Contains).Order());
    }

    [Theory]
    [InlineData(Mode.平民, true)]
    [InlineData(Mode.富人, true)]
    [InlineData(Mode.平民, false)]
    public void On_Saturday_the_player_is_told_to_stay_at_home_only_if_somebody_can_come(Mode birth, bool hasVisits)
    {
        var life = EventLife.Create(birth);
        var player = life.PlayerData;
        if (!hasVisits) player.mainEvent.Clear();
        player.SetDate(month: 1, day: 13, hour: 11, year: 1999);

        life.ChangeDate(0, 0, 0, 1, 0);
        Assert.Equal(hasVisits, player.remindList.Exists(remind => remind.type == RemindType.FirstMonth));

        life.NextMorning();
        Assert.Equal(hasVisits, life.Events.FindDue(EventKind.Main) != null);
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(2, 1)]
    public void A_call_leads_on_only_if_its_type_says_so(int eventType, int followUps)
    {
        var life = TestLife.CreateLifeWith(null,
            ("MainEvent", $$"""
                {"id":1,"eventType":{{eventType}},"dialogueType":1,"dialogueId":[1],"nextEvent_Normal":[2]}
                {"id":2,"dialogueId":[1],"remainingDays":1}
                """),
            ("CommentDialogue", """{"id":1}"""));
        life.Events.Start(new EventStart(EventKind.Main, 1));
        life.Events.PlayToEnd();
        Assert.Equal(followUps, life.PlayerData.setMainEvent.Count);
    }

    [Theory]
    [InlineData(false, 700016)]
    [InlineData(true, 700017)]
    public void Granny_Plum_lives_above_tenants_and_elsewhere_for_owners(bool ownsHome, int lastScene)
    {
        const int LostGlasses = 700013;
        var life = EventLife.Create();
        life.PlayerData.hasHome = ownsHome;

        life.Events.Start(new EventStart(EventKind.Main, LostGlasses));

        Assert.Equal(lastScene, life.Events.PlayToEnd()[^1]);
    }

    [Fact]
    public void Staying_well_under_insurance_brings_an_alarm_clock_and_later_a_drink()
    {
        const int NothingToClaim = 900013;
        var life = EventLife.Create();
        for (var i = 0; i < 2; i++)
        {
            life.Events.Start(new EventStart(EventKind.Main, NothingToClaim));
            life.Events.PlayToEnd();
        }
        Assert.Equal((1, true), (life.getProp2NumById(GoodsId.AlarmClock), life.checkPropById(GoodsId.EnergyDrink)));
    }

    [Theory]
    [InlineData(12, 6, null)]
    [InlineData(12, 7, MainEventId.MonkeyFirstVisit)]
    [InlineData(12, 13, MainEventId.MonkeyFirstVisit)]
    [InlineData(12, 14, null)]
    [InlineData(19, 9, null)] // the one Friday without a visit
    [InlineData(14, 9, MainEventId.DadFirstVisit)]
    [InlineData(11, 9, null)] // a day of calls, without a phone
    public void A_storyline_begins_on_its_morning(int day, int hour, int? head)
    {
        var life = EventLife.Create();
        life.PlayerData.SetDate(month: 1, day, hour, year: 1999);
        life.PlayerData.isTriggerMainEvent = true;
        Assert.Equal(head, life.Events.FindDue()?.StepId);
    }

    [Fact]
    public void A_follow_up_counts_its_days_on_a_copy_and_keeps_other_visits_away()
    {
        var life = EventLife.Create();
        while (life.PlayerData.day < 14) life.NextMorning();
        life.PlayDue();
        var followUp = Assert.Single(life.PlayerData.setMainEvent);
        while (life.PlayerData.day < 21) life.NextMorning();

        var steps = life.PlayDue();
        Assert.Equal(followUp.id, steps[0]);
        Assert.DoesNotContain(MainEventId.DadSecondVisit, steps);
        Assert.True(EventLife.Tables.AllMainEvents.Find(followUp.id)!.remainingDays > 0);
    }

    [Fact]
    public void An_answer_comes_before_the_next_visitor()
    {
        const int GrannyPlumCalls = 700010;
        const int PartnerForBakery = 800007;
        const int ReplyToRefusal = 800009;
        var life = Start(PartnerForBakery);
        life.PlayerData.setMainEvent.Add(EventLife.Tables.AllMainEvents.Find(GrannyPlumCalls)! with { remainingDays = 0 });

        var steps = life.Events.PlayToEnd(Decline);

        Assert.Equal([PartnerForBakery, ReplyToRefusal], steps.Take(2));
    }

    [Theory]
    [InlineData(1999, false)]
    [InlineData(2000, true)]
    public void A_caller_with_an_investment_waits_until_the_player_can_pay_for_it(int cash, bool calls)
    {
        const int PartnerForBakery = 800007;
        var life = EventLife.Create();
        life.PlayerData.money = cash;
        life.PlayerData.setMainEvent.Add(EventLife.Tables.AllMainEvents.Find(PartnerForBakery)! with { remainingDays = 0 });

        Assert.Equal(calls, life.Events.FindDue(EventKind.Main) != null);
    }

    [Theory]
    [InlineData(1299, 1250, false, 1200)]
    [InlineData(8000, 9000, false, 5000)]
    [InlineData(1199, 1200, false, 0)]
    [InlineData(5000, 1200, true, 0)]
    public void An_investment_is_bought_once_and_only_with_the_cash(int cash, int amount, bool isHeld, int price)
    {
        var life = Start(MainEventId.MonkeyFirstVisit);
        life.PlayerData.money = cash;
        life.Events.ReadOn();
        var offer = ((AnswerPrompt)life.Events.CurrentPage!.Prompt!).Offer!;
        if (isHeld) life.AddInvest(offer.InvestId, 500);

        Assert.Equal(price == 0, life.Events.RefusalOfAnswer(0, amount) != null);
        life.Events.Answer(0, amount);
        Assert.Equal((cash - price, price), (life.PlayerData.money, life.PlayerData.dayCashFlow.investCost));
        Assert.Equal(price == 0, life.Events.CurrentPage?.Step.Id == MainEventId.MonkeyFirstVisit);
    }

    [Theory]
    [InlineData(false, 0)]
    [InlineData(true, 5000)]
    public void The_insurance_pays_ten_times_its_premium_after_a_treatment(bool wasTreated, int payout)
    {
        var life = Start(MainEventId.InsuranceOffer);
        var player = life.PlayerData;
        player.SetDate(month: 2, day: 4);
        life.Events.PlayToEnd(amount: 500);
        Assert.True(player is { money: 4500, myInsurance: { days: 14, amount: 500, pay: 5000 } });

        player.myInsurance!.triggerDialogue = wasTreated;
        while (player.day < 18) life.NextMorning();
        player.waitingBaseEvents.Clear();
        var cash = player.money;
        life.PlayDue();
        Assert.Equal((cash + payout, false), (player.money, player.myInsurance.triggerDialogue));
    }

    [Theory]
    [InlineData(0, true)]
    [InlineData(1, true)] // after a Thursday at the company
    [InlineData(4, false)]
    [InlineData(7, true)]
    public void A_claim_is_paid_from_the_day_that_the_hospital_names_until_sunday_and_again_a_week_later(int daysLate, bool isPaid)
    {
        var life = Start(MainEventId.InsuranceOffer);
        var player = life.PlayerData;
        player.SetDate(month: 2, day: 4);
        life.Events.PlayToEnd(amount: 500);
        player.myInsurance!.triggerDialogue = true;
        for (var days = player.myInsurance.days + daysLate; days > 0; days--) life.NextMorning();

        Assert.Equal(isPaid, player.setMainEvent[0].id == life.Events.FindDue(EventKind.Main)?.StepId);
        Assert.True(player.myInsurance is { triggerDialogue: true, pay: 5000 });
    }

    [Fact]
    public void Fathers_envelope_grows_with_the_neighbours_and_does_not_lock_an_open_stall()
    {
        var life = EventLife.Create(Mode.富人);
        foreach (var npc in life.PlayerData.npcs.Take(4)) npc.sayHello = true;
        life.PlayerData.UnlockStall = UnlockState.FirstVisit;
        life.Events.Start(new EventStart(EventKind.Main, MainEventId.FatherEnvelope));
        life.Events.PlayToEnd();

        var envelope = EventLife.Tables.AllMainEvents.Find(MainEventId.FatherEnvelope)!.envelopeAmount[0];
        Assert.Equal((5000 + envelope + 1000, UnlockState.FirstVisit), (life.PlayerData.money, life.PlayerData.UnlockStall));
    }

    [Theory]
    [InlineData(149_999, 20)]
    [InlineData(150_000, 10)]
    public void A_task_is_tested_when_its_step_begins(int cash, int followUp)
    {
        var life = CreateLifeWithSteps("""
            {"id":1,"dialogueId":[1],"triggerEventTask":3,"eventTaskNext":[10,20]}
            {"id":10}
            {"id":20}
            """);
        life.PlayerData.money = cash;
        life.Events.Start(new EventStart(EventKind.Main, 1));
        life.Events.Advance();
        Assert.Equal(followUp, Assert.Single(life.PlayerData.setMainEvent).id);
    }

    [Fact]
    public void The_phone_stall_without_options_ends_the_life()
    {
        var life = CreateLifeWithSteps($$"""{"id":{{MainEventId.PhoneStall}},"dialogueId":[1]}""");
        life.Events.Start(new EventStart(EventKind.Main, MainEventId.PhoneStall));
        Assert.NotNull(life.Events.Advance().BadEndingText);
        Assert.True(life.Progress.HasEnded);
    }

    static DataManager Start(int id)
    {
        var life = EventLife.Create();
        life.Events.Start(new EventStart(EventKind.Main, id));
        return life;
    }

    static DataManager CreateLifeWithSteps(string steps) => TestLife.CreateLifeWith(
        null, ("MainEvent", steps), ("CommentDialogue", """{"id":1,"changePro":[500,0,0,0,0,0,0,0,0]}"""));
}
