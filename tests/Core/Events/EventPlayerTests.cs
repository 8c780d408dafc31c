using LanternStreet.Core.Save;

namespace LanternStreet.Tests.Core.Events;

public class EventPlayerTests
{
    /// <summary>The head of a story that can wait.</summary>
    const int PennysExtraCoin = 69221;

    const string Lines = """
        {"id":1,"content":"一","nextID":2,"place":"cafe","npcID":2}
        {"id":2,"content":"二","nextID":3,"picture":"goods/coins"}
        {"id":3,"content":"三","place":"none"}
        {"id":4,"nextID":99}
        {"id":5,"nextID":5}
        """;

    [Theory]
    [InlineData("""{"id":2,"mode":1,"dialogueId":1,"nextEventId":[0]}""", "StoryEvent has no row 1")]
    [InlineData("""{"id":1,"mode":1,"dialogueId":1,"nextEventId":[7]}""", "StoryEvent has no row 7")]
    [InlineData("""{"id":1,"mode":1,"dialogueId":9,"nextEventId":[0]}""", "StoryDialogue has no row 9")]
    [InlineData("""{"id":1,"mode":1,"dialogueId":4,"nextEventId":[0]}""", "StoryDialogue has no row 99")]
    [InlineData("""{"id":1,"mode":1,"dialogueId":5,"nextEventId":[0]}""", "never end")]
    [InlineData("""{"id":1,"mode":1,"dialogueId":1,"nextEventId":[1]}""", "leads back")]
    [InlineData("""{"id":1,"mode":1,"dialogueId":1}""", "no following step")]
    [InlineData("""{"id":1,"mode":8,"dialogueId":1,"nextEventId":[0]}""", "no mode 8")]
    [InlineData("""{"id":1,"mode":1,"dialogueId":1,"eventType":1,"nextEventId":[0]}""", "no answers")]
    [InlineData("""{"id":1,"mode":1,"dialogueId":1,"eventType":2,"conditionID":3,"nextEventId":[0,0]}""", "Condition has no")]
    public void A_broken_row_ends_its_event_and_is_reported(string step, string fault)
    {
        var life = CreateLife(step, """{"id":1,"eventHeadID":1,"senceID":[17],"repeatTrigger":1}""");
        var faults = life.Events.Start(life.Events.FindDue()!).Faults;
        for (var line = 0; line < 3; line++) faults.AddRange(life.Events.Advance().Faults);

        Assert.Contains(fault, Assert.Single(faults));
        Assert.False(life.Events.IsPlaying);
        Assert.Null(life.Events.FindDue());
    }

    [Fact]
    public void A_saved_event_whose_row_is_gone_ends_when_it_is_resumed()
    {
        var life = EventLife.Create();
        life.PlayerData.runningEvent = new RunningEvent { kind = EventKind.Main, stepId = 77 };
        Assert.Single(life.Events.Resume().Faults);
        Assert.False(life.Events.IsPlaying);
    }

    [Fact]
    public void A_background_and_a_picture_last_until_a_line_changes_them()
    {
        var life = CreateLife("""{"id":1,"mode":1,"dialogueId":1,"nextEventId":[0],"place":"bar"}""", "");
        life.Events.Start(new EventStart(EventKind.Story, 1));
        List<(string, string, int)> shown = [];
        for (; life.Events.CurrentPage is { } page; life.Events.Advance()) shown.Add((page.Place, page.Picture, page.ContactId));
        Assert.Equal([("cafe", "", 2), ("cafe", "goods/coins", 2), ("", "goods/coins", 2)], shown);
    }

    [Theory]
    [InlineData("\"time\":[8,12]", 12, true)]
    [InlineData("\"time\":[8,12]", 13, false)]
    [InlineData("\"playerMode\":1", 9, false)]
    [InlineData("\"days\":[2,3],\"month\":2", 9, true)]
    [InlineData("\"days\":[4]", 9, false)]
    [InlineData("\"triggerType\":1,\"para1\":5", 9, false)]
    [InlineData("\"triggerType\":7", 9, true)]
    [InlineData("\"triggerType\":4", 9, false)]
    [InlineData("\"clickNpc\":9", 9, true)]
    [InlineData("\"triggerType\":2,\"para1\":0,\"para2\":30,\"clickNpc\":9", 9, false)]
    public void A_story_is_due_when_its_trigger_fits(string columns, int hour, bool isDue)
    {
        var life = CreateLife("""{"id":1,"mode":1}""", $$"""{"id":1,"eventHeadID":1,"senceID":[17],{{columns}}}""");
        life.PlayerData.SetDate(month: 2, day: 3, hour, minute: 59);
        Assert.Equal(isDue, life.Events.FindDue() != null);
    }

    [Fact]
    public void A_story_that_can_wait_lets_the_landlady_come_first_and_leaves_the_next_ways_free()
    {
        var life = EventLife.Create();
        life.GoTo(PlaceId.Street);
        life.PlayerData.SetDate(month: 2, day: 22, year: 1999);
        life.PlayerData.triggerEventList = [.. EventLife.Tables.AllEventControls.Where(row => row.id == PennysExtraCoin)];
        life.PlayerData.waitingBaseEvents.Add(BaseEventControlId.HomeRent);

        Assert.Equal(BaseEventId.HomeRentDue, life.Events.FindDue()?.StepId);
        life.Events.Start(life.Events.FindDue()!);
        life.Events.PlayToEnd();
        Assert.Null(life.Events.FindDue());

        life.PlayerData.day += 2;
        Assert.Equal(PennysExtraCoin, life.Events.FindDue()?.StepId);
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(1, 1)]
    public void The_landlady_leaves_a_warning_if_the_day_does_not_earn_its_rent(int missing, int tips)
    {
        var life = EventLife.Create();
        life.PlayerData.dayCashFlow.income = life.Homes.PriceOfCurrentHome + life.LivingCosts.CostsAtMidnight().Min - missing;
        life.Events.Start(new EventStart(EventKind.Company, BaseEventId.HomeRentDue));

        var shown = 0;
        while (life.Events.CurrentPage != null) shown += life.Events.Proceed().Tips.Count;
        Assert.Equal((true, tips), (life.PlayerData.payRent, shown));
    }

    [Fact]
    public void The_first_weeks_bring_at_most_one_story_on_the_way_to_work()
    {
        var life = EventLife.Create();
        life.PlayerData.triggerEventList = [.. EventLife.Tables.AllEventControls];
        life.AddProp2(GoodsId.BrickPhone, 1);
        for (; life.PlayerData.month == 1; life.ChangeDate(0, 0, 1, 0, 0))
        {
            if (life.PlayerData.week >= 6) continue;
            var stories = PlayAll(PlaceId.Home) + PlayAll(PlaceId.Street);
            Assert.True(stories <= 1, $"{stories} stories on day {life.PlayerData.day}");
        }

        int PlayAll(int placeId)
        {
            var stories = 0;
            life.GoTo(placeId);
            for (; life.PlayerData.hour < 9 && life.Events.FindDue() is { } due; stories++)
            {
                life.Events.Start(due);
                life.Events.PlayToEnd();
            }
            return stories;
        }
    }

    [Fact]
    public void Orders_and_calls_of_the_company_do_not_use_up_the_story_of_the_day()
    {
        var life = EventLife.Create();
        life.GoTo(PlaceId.Street);
        life.PlayerData.SetDate(month: 2, day: 22, year: 1999);
        life.PlayerData.triggerEventList = [.. EventLife.Tables.AllEventControls.Where(row => row.id == PennysExtraCoin)];

        life.Events.Start(BaseEventController.triggerExpressEvent());
        life.Events.PlayToEnd();
        life.Events.Start(life.StaffTalks.FindCall(StaffTalkKind.FridgeOrder)!);
        life.Events.ReadOn();
        life.Events.CancelOrder();

        Assert.Equal(PennysExtraCoin, life.Events.FindDue()?.StepId);
    }

    [Theory]
    [InlineData(1, RomanceState.None, 0)]
    [InlineData(4, RomanceState.None, 1)]
    [InlineData(5, RomanceState.Married, 1)]
    [InlineData(5, RomanceState.Parted, 0)]
    public void Stories_of_friends_come_in_the_order_of_their_hearts(int hearts, int romance, int storyId)
    {
        var life = CreateLife("", """
            {"id":1,"eventHeadID":1,"senceID":[17],"triggerType":3,"para1":1,"para2":2}
            {"id":2,"eventHeadID":2,"senceID":[17],"triggerType":3,"para1":1,"para2":5}
            """);
        var friend = life.GetNpcById(1)!;
        (friend.Level, friend.gfState) = (hearts, romance);
        Assert.Equal(storyId, life.Events.FindDue()?.StepId ?? 0);
    }

    [Fact]
    public void An_investor_waits_for_a_click_and_leaves_after_the_story()
    {
        var life = EventLife.Create();
        life.GoTo(PlaceId.Street);
        life.PlayerData.myWeekTasks.Add(new MyWeekTask { id = TaskId.Week.MeetTeaLady, maxValue = 1 });
        Assert.Null(life.Events.FindDue());

        var (contactId, story) = Assert.Single(life.StoryEvents.WaitingContacts);
        life.Events.Start(story);
        life.Events.PlayToEnd(branch: 1);

        Assert.True(life.GetNpcRaiseStatusById(contactId));
        Assert.True(life.CheckMyWeekTaskFinished(TaskId.Week.MeetTeaLady));
        Assert.Empty(life.StoryEvents.WaitingContacts);
    }

    [Theory]
    [InlineData(StoryEventId.HouseTicket, 0, 1)]
    [InlineData(StoryEventId.HouseTicket, 2, 2)]
    [InlineData(StoryEventId.Kite, 0, 0)]
    public void Only_its_own_story_offers_the_house_ticket_and_only_once(int storyId, int before, int after)
    {
        var life = EventLife.Create();
        life.PlayerData.AgentHouseTicket = before;
        life.Events.Start(new EventStart(EventKind.Story, storyId));
        Assert.Equal(after, life.PlayerData.AgentHouseTicket);
    }

    [Fact]
    public void A_gift_is_not_lost_to_a_full_backpack()
    {
        var life = EventLife.Create();
        life.AddProp(GoodsId.Apple, life.getInventoryMax());
        life.Events.Start(new EventStart(EventKind.Story, StoryEventId.EndlessNoodle));
        life.Events.PlayToEnd();
        Assert.True(life.checkPropById(GoodsId.BeefNoodles));
    }

    [Fact]
    public void A_night_that_passes_in_an_event_is_saved_after_the_event_has_moved_on()
    {
        var folder = Directory.CreateTempSubdirectory();
        var slots = new SaveSlots(folder.FullName, new MemorySettings());
        var life = EventLife.Create(slots: slots);
        life.saveNum = 1;
        life.PlayerData.SetDate(month: 1, day: 20, hour: 23);
        life.Events.Start(new EventStart(EventKind.Story, EventLife.Tables.AllEventControls.Find(50001)!.eventHeadID));
        life.Events.PlayToEnd();

        var saved = slots.Read(1);
        folder.Delete(recursive: true);
        Assert.True(saved is { day: 21, runningEvent: null });
    }

    [Theory]
    [InlineData("HELLO! RENT!", SpeechGestures.Shout)]
    [InlineData("DID YOU EAT. GRANNY PLUM", SpeechGestures.Speak)]
    [InlineData("(whispering) Well done!", SpeechGestures.Whisper)]
    [InlineData("… Sings what?", SpeechGestures.Ask)]
    [InlineData("… Grown up, then.", SpeechGestures.Hesitate)]
    public void A_line_without_a_gesture_gets_one_from_its_text(string english, string gesture) =>
        Assert.Equal(gesture, SpeechGestures.For(english));

    static DataManager CreateLife(string steps, string triggers)
    {
        var life = TestLife.CreateLifeWith(null, ("StoryEvent", steps), ("StoryDialogue", Lines), ("EventControl", triggers));
        life.PlayerData.gameStatus = FirstDayStep.Over;
        life.PlayerData.mode = Mode.平民;
        return life;
    }
}
