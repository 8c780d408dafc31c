using static LanternStreet.Tests.Core.TestLife;

namespace LanternStreet.Tests.Core.Life;

/// <summary>The trips of the travel club and their cards.</summary>
public class TravelRulesTests
{
    const int RandomChoice = 10;
    const int LampDraw = 20;
    const int TwoPartStory = 30;
    const int Meeting = 40;
    const int MeetingTask = 25;

    // The texts that refuse two of its destinations.
    const int OpensInAutumn = 5;
    const int OpensInSummer = 6;

    readonly DataManager life = CreateLifeWith(null,
        ("Travel", """
            {"id":1,"costDays":3,"costMoney":100,"openDate":[1999,3,1],"closedID":5,"triggerEvent":[1,0,0],"healthy":3,"press":-6,"energy":4}
            {"id":2,"costDays":4,"costMoney":100,"openDate":[1999,1,1],"triggerEvent":[0,1,1,1],"randomEventID":[10,20,30]}
            {"id":3,"costDays":2,"costMoney":100,"openDate":[1999,1,1],"triggerEvent":[0,2],"unlockEventID":40,"unlockNpcID":7,"unlockTaskID":25}
            {"id":4,"costDays":2,"costMoney":100,"openDate":[1999,2,1],"closedID":6,"triggerEvent":[0,99]}
            {"id":5,"costDays":2,"costMoney":100,"openDate":[1999,1,1],"triggerEvent":[0,1],"randomEventID":[10,20,30]}
            """),
        ("commonEvent", """
            {"id":10,"eventType":1,"condition":2,"optionID":[1,2,3],"nextEventID":[11,12,13]}
            {"id":20,"eventType":2,"condition":2,"nextEventID":[21,22,23,24,25,26]}
            {"id":30,"nextEventID":[31]}
            {"id":31,"nextEventID":[0],"rewardID":1}
            {"id":40,"eventType":1,"optionID":[1],"nextEventID":[41]}
            {"id":41,"nextEventID":[0],"taskID":25,"rewardID":1}
            """),
        ("Condition", """{"id":2,"type":1,"para1":2}"""),
        ("Reward", """{"id":1,"attr":[0,0,0,0,7]}"""),
        ("Contact", """{"id":7}"""),
        ("NpcRelationBuff", """{"Id":1,"type":1,"values":[0,-1,0,0,0,0,2,5]}"""));

    PlayerData Player => life.PlayerData;
    TravelRules Club => life.TravelClub;
    TravelCardRules Cards => life.TravelCards;

    public TravelRulesTests()
    {
        Player.SetDate(month: 2, day: 1);
        Player.money = 1000;
        Player.hasHome = true;
        life.senceNow = new Sence { id = PlaceId.OnlineShop }; // no illness is drawn there
    }

    [Theory]
    [InlineData(1, 28, 4, 100, OpensInSummer)]
    [InlineData(2, 1, 4, 100, 0)]
    [InlineData(2, 28, 1, 100, OpensInAutumn)]
    [InlineData(3, 1, 1, 100, 0)]
    [InlineData(3, 1, 1, 99, SharedTxt.NoMoney)]
    public void A_trip_is_refused_before_its_season_or_without_the_money(int month, int day, int travelId, int money, int refusal)
    {
        Player.SetDate(month, day, year: 1999);
        Player.money = money;

        Assert.Equal(RefusalWith(refusal), Club.RefusalOfMoney(Row(travelId)));
        Assert.Equal(refusal == 0, Club.useMoney(Row(travelId)) != null);
    }

    [Theory]
    [InlineData(true, false, -58, 12)]
    [InlineData(false, false, -43, 12)] // a day without a home adds 5
    [InlineData(true, true, -61, 27)] // a friends' perk adds 5 energy a day
    public void A_trip_takes_its_days_and_has_the_effect_that_was_announced(bool hasHome, bool hasPerk, int pressure, int energy)
    {
        Player.healthy = 50;
        Player.energy = 40;
        Player.press = 90;
        Player.hasHome = hasHome;
        if (hasPerk) Player.MyNpcRelationBuffs.Add(new MyNpcRelationBuff { Id = 1, status = RelationBuffStatus.Active });
        var announced = Club.EffectOfTrip(Row(1));

        var change = Club.useMoney(Row(1))!.Value;
        while (Club.NextDay() is { } day) change += day;

        Assert.Equal(new StatChange(Health: 9, Pressure: pressure, Energy: energy), announced);
        Assert.Equal(announced, change);
        Assert.Equal((4, 59, 90 + pressure, 40 + energy), (Player.day, Player.healthy, Player.press, Player.energy));
        Assert.Null(Player.journey);
    }

    [Theory]
    [InlineData(2, 7)] // the home costs 2 health every third night
    [InlineData(0, 7)]
    [InlineData(1, 4, true)]
    public void A_trip_counts_in_the_home_and_an_illness(int nightsAtHome, int health, bool isIll = false)
    {
        life.senceNow = new Sence { id = PlaceId.Street };
        (Player.healthy, Player.energy, Player.press) = (90, 100, 90);
        Player.myHouse = new MyHouse { id = HouseId.BoxRoom, liveDays = nightsAtHome };
        if (isIll) (Player.isSick, Player.sick) = (true, life.GameData.AllSicks.Find(1));
        var announced = Club.EffectOfTrip(Row(1));

        var change = Club.useMoney(Row(1))!.Value;
        while (Club.NextDay() is { } day) change += day;

        Assert.Equal(health, announced.Health);
        Assert.Equal(announced, change);
    }

    [Fact]
    public void A_trip_costs_the_living_costs_of_all_its_nights_with_the_weekly_ones()
    {
        Player.SetDate(month: 2, day: 6);
        Player.money = 5000;
        Player.hasGymCard = true;
        var announced = life.LivingCosts.CostsIn(hours: 3 * DataManager.HoursPerDay);

        Club.useMoney(Row(1));
        while (Club.NextDay() != null) { }

        var paid = 5000 - Row(1).costMoney - Player.money;
        Assert.Equal((paid, paid), announced);
    }

    [Fact]
    public void A_day_reports_only_what_a_rested_player_gains()
    {
        Player.healthy = DataManager.MaxHealth;
        Player.energy = life.MaxEnergy;
        Club.useMoney(Row(1));

        Assert.Equal(0, Club.NextDay()!.Value.Energy);
    }

    [Fact]
    public void Energy_that_healing_has_left_above_the_maximum_is_no_price_of_a_trip()
    {
        Player.healthy = DataManager.MaxHealth;
        Player.energy = life.MaxEnergy + 3;

        Assert.Equal(0, Club.EffectOfTrip(Row(2)).Energy);
    }

    [Fact]
    public void A_trip_promises_only_what_still_fits_under_the_limits()
    {
        Player.healthy = DataManager.MaxHealth - 2;
        Player.energy = 40;
        Player.press = life.MinPressure + 5;
        var announced = Club.EffectOfTrip(Row(1));

        var change = Club.useMoney(Row(1))!.Value;
        while (Club.NextDay() is { } day) change += day;

        Assert.Equal(new StatChange(Health: 2, Pressure: -5, Energy: 12), announced);
        Assert.Equal(announced, change);
    }

    [Theory]
    [InlineData(true, 0, 0)]
    [InlineData(false, 1, 100)]
    public void A_trip_costs_either_a_ticket_or_money_and_only_once(bool usesTicket, int ticketsLeft, int booked)
    {
        life.AddProp2(GoodsId.TravelTicket, 1);

        if (usesTicket) Club.useTicket(Row(1));
        else Club.useMoney(Row(1));

        Assert.Null(Club.useMoney(Row(1)) ?? Club.useTicket(Row(1)));
        Assert.Equal((ticketsLeft, booked, 1), (Club.Tickets, Player.moneyFluList.Sum(week => week.travelCost), Club.Day));
    }

    [Fact]
    public void A_card_holds_up_the_trip_and_does_not_come_twice()
    {
        Club.useMoney(Row(2));
        while (Club.NextDay() != null)
        {
            Assert.Null(Club.NextDay());
            if (Club.IsLastDay) break;
            Cards.closeCardUI();
        }

        Assert.Equal([RandomChoice, LampDraw, TwoPartStory], Player.journey!.dealtCards.Order());
    }

    [Fact]
    public void Later_trips_deal_the_cards_that_are_still_unknown()
    {
        var dealt = new List<int>();
        for (var trip = 0; trip < 3; trip++)
        {
            Club.useMoney(Row(5));
            Club.NextDay();
            dealt.AddRange(Player.journey!.dealtCards);
            Cards.closeCardUI();
            Club.NextDay();
        }

        Assert.Equal([RandomChoice, LampDraw, TwoPartStory], dealt.Order());
    }

    [Theory]
    [InlineData(0, new[] { 11, 12 })]
    [InlineData(1, new[] { 13 })]
    [InlineData(2, new[] { 13 })]
    public void Only_the_first_option_has_random_outcomes(int option, int[] outcomes) =>
        Assert.Equal(outcomes, Outcomes(RandomChoice, 40, () => Cards.Choose(option)).Distinct().Order());

    [Fact]
    public void A_story_goes_on_to_its_end_and_pays_once()
    {
        var iq = Player.iq;
        Deal(TwoPartStory);

        Cards.btnLogic(0);
        Assert.Equal((true, iq), (Cards.HasCard, Player.iq));
        Cards.btnLogic(0);
        Cards.btnLogic(0);

        Assert.Equal((false, iq + 7), (Cards.HasCard, Player.iq));
    }

    [Fact]
    public void A_card_without_a_row_can_be_closed()
    {
        Club.useMoney(Row(4));
        Club.NextDay();
        Assert.Equal((true, null), (Cards.HasCard, Cards.Event));

        Cards.btnLogic(0);

        Assert.False(Cards.HasCard);
    }

    [Theory]
    [InlineData(true, false, true)]
    [InlineData(true, true, true)]
    [InlineData(false, false, false)]
    public void The_angler_is_met_while_the_task_asks_for_him(bool hasTask, bool isKnown, bool meets)
    {
        if (hasTask) Player.myWeekTasks.Add(new MyWeekTask { id = MeetingTask, maxValue = 1 });
        if (isKnown) life.changNpcSayHello(ContactId.Angler);
        Club.useMoney(Row(TravelId.MistIsland));

        Club.NextDay();
        Assert.Equal(meets ? (Meeting, ContactId.Angler) : (null, 0), (Cards.Event?.id, Club.ContactOnCard));
        Cards.Choose(0);
        Cards.btnLogic(0);

        Assert.Equal(meets, life.CheckMyWeekTaskFinished(MeetingTask));
        Assert.Equal(meets || isKnown, life.getNpcHelloStatus(ContactId.Angler));
    }

    [Theory]
    [InlineData(4, 4)]
    [InlineData(5, 0)]
    [InlineData(12, 7)]
    public void A_card_has_one_draw_for_five_diamonds(int diamonds, int left)
    {
        Player.Diamonds = diamonds;
        Deal(LampDraw);

        Cards.DrawLamp();
        Cards.DrawLamp();

        Assert.Equal((left, diamonds == left), (Player.Diamonds, Cards.Event?.id == LampDraw));
    }

    [Fact]
    public void The_branches_of_the_draw_are_as_likely_as_their_lamps()
    {
        const int Draws = 5000;
        Player.Diamonds = Draws * TravelCardRules.DrawPrice;

        var counts = Outcomes(LampDraw, Draws, () => Cards.DrawLamp()).CountBy(id => id).OrderBy(count => count.Key);

        Assert.Equal([4, 1, 2, 1, 1, 1], counts.Select(count => (int)Math.Round(10.0 * count.Value / Draws)));
    }

    Travel Row(int id) => life.GameData.AllTravels.Find(id)!;

    void Deal(int eventId) => Player.journey = new Journey { travelId = 2, days = 2, dealtCards = [eventId], eventId = eventId };

    /// <summary>Deals a card several times, and returns the event that an action leads to each time.</summary>
    IEnumerable<int> Outcomes(int eventId, int times, Action action)
    {
        for (var i = 0; i < times; i++)
        {
            Deal(eventId);
            action();
            yield return Player.journey!.eventId;
        }
    }
}
