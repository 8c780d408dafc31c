using LanternStreet.Tests.Core.Events;

namespace LanternStreet.Tests.Core.GameCompany;

public class StaffTalkTests
{
    const int Guess = 3002;

    readonly DataManager life = TestStudio.Create();

    GameCompanyBase Company => life.PlayerData.gameCompanyBase;

    [Theory]
    [InlineData(PlaceId.GameCompany, 1, false)]
    [InlineData(PlaceId.GameCompany, StaffRules.StarRank, true)]
    [InlineData(PlaceId.Home, 1, true)]
    public void Nobody_resigns_unheard_while_the_boss_is_away(int place, int rank, bool stays)
    {
        var staff = life.FirstStaff();
        (staff.bubbleWarnDays, staff.isTriggerEvent, staff.rank) = (2, true, rank);
        life.GoTo(place);

        life.PassDays(2);

        Assert.Equal(stays, Company.staffs.Contains(staff));
        Assert.Equal((null, false), (StaffTalkRules.BubbleOf(staff), staff.isTriggerEvent));
        Assert.Equal(place == PlaceId.GameCompany && stays ? 2 : 0, staff.leaveDays);
        if (!stays) Assert.Equal([0, 4, 5, 6, 7], Company.stationList);
    }

    [Fact]
    public void Somebody_who_is_not_heard_before_a_search_for_bugs_is_gone_after_it()
    {
        var staff = life.FirstStaff();
        staff.bubbleWarnDays = 2;
        Company.myGameProject = new MyGameProject { id = 1, steps = 4, bugs = 9 };

        Assert.True(life.BugFixes.BeginSearch());

        Assert.DoesNotContain(staff, Company.staffs);
    }

    [Fact]
    public void A_resignation_ends_as_the_lots_say()
    {
        var results = new HashSet<(int Answer, int Step)>();
        for (var answer = 0; answer < 3; answer++)
        {
            for (var round = 0; round < 60; round++)
            {
                life.PlayerData.runningEvent = new RunningEvent { kind = EventKind.Staff, stepId = Guess, answer = answer };
                life.Events.Advance();
                results.Add((answer, life.PlayerData.runningEvent.stepId));
            }
        }
        Assert.Equal(3 * 5, results.Count);
    }

    [Fact]
    public void Every_suggestion_is_heard_once_before_one_repeats()
    {
        var staff = life.FirstStaff();
        var count = life.GameData.AllGCEvent.Count(row => row is { mode: (int)StaffTalkKind.Suggestion, head: 1 });
        var heard = new List<int>();
        for (var talk = 0; talk <= count; talk++)
        {
            staff.bubbleNormalDays = 2;
            var start = life.StaffTalks.FindTalk(staff)!;
            heard.Add(start.StepId);
            life.Events.Start(start);
            Assert.Null(StaffTalkRules.BubbleOf(staff));
            life.Events.PlayToEnd();
        }
        Assert.Equal(count, heard.Take(count).Distinct().Count());
    }

    [Theory]
    [InlineData(PlaceId.GameCompany, true)]
    [InlineData(PlaceId.Home, false)]
    public void Somebody_with_an_idea_waits_while_the_boss_is_in_the_office(int placeId, bool waits)
    {
        var staff = life.FirstStaff();
        staff.bubbleNormalDays = StaffTalkRules.DaysOfBubble;
        life.GoTo(placeId);
        life.ChangeDate(0, 0, StaffTalkRules.DaysOfBubble + 1, 0, 0);
        Assert.Equal(waits, StaffTalkRules.BubbleOf(staff) != null);
    }

    [Theory]
    [InlineData(3, 10, 60, 50, 80, 8000)] // loyalty
    [InlineData(4, -200, 50, 0, 80, 8000)] // everybody's mood
    [InlineData(5, 50, 50, 50, 100, 8000)] // everybody's health
    [InlineData(6, 10, 60, 50, 80, 8800)] // a raise
    public void A_talk_changes_what_its_last_row_says(int effect, int value, int loyalty, int mood, int health, int salary)
    {
        var life = TestLife.CreateLifeWith(null,
            ("GameCompanyEvent", $$"""{"id":1,"mode":2,"head":1,"dialogueId":1,"nextEventId":[0],"effect":{{effect}},"effectValue":{{value}}}"""),
            ("GameCompanyEventDialogue", """{"id":1,"content":"x"}"""));
        var staff = new GameCompanyStaff { Id = 7, loyalty = 50, mp = 50, hp = 80, salary = 8000 };
        life.PlayerData.gameCompanyBase.staffs = [staff];

        life.Events.Start(new EventStart(EventKind.Staff, 1, TriggerId: 7));
        life.Events.Advance();

        Assert.Equal((loyalty, mood, health, salary), (staff.loyalty, staff.mp, staff.hp, staff.salary));
    }

    [Fact]
    public void A_call_for_drinks_can_end_without_an_order()
    {
        life.Events.Start(life.StaffTalks.FindCall(StaffTalkKind.FridgeOrder)!);
        life.Events.ReadOn();

        life.Events.CancelOrder();

        Assert.Equal((false, 0, 1_000_000), (life.Events.IsPlaying, life.Fridge.GetPropAmount(), Company.funds));
    }

    [Theory]
    [InlineData(3, 5, 8)]
    [InlineData(3, 34, 3)]
    [InlineData(33, 3, 36)]
    [InlineData(33, 4, 33)]
    public void An_order_fits_into_the_fridge(int drinks, int amount, int expected)
    {
        Company.props = [new GameCompanyProp { propId = GoodsId.EnergyDrink, amount = drinks }];
        life.Events.Start(life.StaffTalks.FindCall(StaffTalkKind.FridgeOrder)!);
        life.Events.ReadOn();

        life.Events.Order(amount);
        if (drinks != expected) Assert.Contains($"{100 * amount}", life.Events.CurrentPage!.Line.Text);
        life.Events.ReadOn();

        Assert.Equal(expected, life.Fridge.GetPropAmount());
        Assert.Equal(1_000_000 - 100 * (expected - drinks), Company.funds);
        Assert.Equal(100 * (expected - drinks), Company.FundFlus.Sum(month => month.otherCost));
    }
}
