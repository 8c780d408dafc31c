/*
 * Checks what happens when the player rides to a building: what the ride costs, whether the door
 * opens, and which question or refusal appears instead. A test sets the player's state, then calls
 * RideTo, which sets the clock and presses the building's button as the game would. The outcome is
 * read back through IsInside, PopupShows and the toasts, and through the player's coins, energy
 * and time. xUnit builds a new instance for each case, so the game and the door message are not
 * shared between cases. Some rules about hours, locks and entry are also asked directly, without a
 * ride.
 */
using LanternStreet.Game.Shell.Tips;
using LanternStreet.Game.Shell.Venues;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Tests.Street.Map;

/// <summary>Trips to a building: fares, opening hours, locks and refusals.</summary>
public class TripTests
{
    /// <summary>A row of the tables EventControl and StoryEvent.</summary>
    const int KiteDay = 50001;

    /// <summary>
    /// Text id of the toast for a player whose health cannot support the energy that a visit would
    /// take.
    /// </summary>
    const int HealthIsTooLow = 729210;

    readonly GameStage game = TestGame.Create();
    /// <summary>
    /// Set only by the callback that RideTo hands to the button, so null means that no building has
    /// spoken at its door.
    /// </summary>
    string? doorMessage;

    PlayerData Player => game.PlayerData;

    /// <summary>
    /// Gives every case a rested player with ample coins after the tutorial. Without
    /// FirstDayStep.Over the trips would be free and the fares untested.
    /// </summary>
    public TripTests()
    {
        Player.gameStatus = FirstDayStep.Over;
        Player.money = 100;
        Player.energy = 100;
        Player.healthy = 100;
    }

    /// <summary>
    /// The first row pays 2 coins, 1 energy and 30 minutes. In the second, 1 energy is refused
    /// although the ride costs just 1, because the player may not arrive with none. Whoever is
    /// refused or asked keeps coins, energy and time.
    /// </summary>
    [Theory]
    [InlineData(2, 2, FirstDayStep.Over, 0, 1, 30, null)]
    [InlineData(2, 1, FirstDayStep.Over, 2, 1, 0, SharedTxt.TooTired)]
    [InlineData(1, 2, FirstDayStep.Over, 1, 2, 0, SenceBtn.Txt.RideForDiamond)]
    [InlineData(0, 0, FirstDayStep.FindRoom, 0, 0, 0, null)] // trips are free during the tutorial
    public void A_trip_costs_coins_energy_and_time_or_shows_what_is_missing(
        int money, int energy, FirstDayStep step, int moneyAfter, int energyAfter, int minutes, int? question)
    {
        Player.money = money;
        Player.energy = energy;
        Player.gameStatus = step;
        RideTo(PlaceId.Library);
        Assert.Equal((moneyAfter, energyAfter, minutes), ((int)Player.money, Player.energy, Player.minute));
        Assert.Equal(question == null, IsInside);
        if (question != null) Assert.True(PopupShows(question.Value));
    }

    [Fact]
    public void A_ride_that_would_be_in_vain_begins_only_when_the_player_insists()
    {
        // At noon the club is open, but the visit would achieve nothing, so a question comes
        // first. Nothing may be charged until it is answered.
        RideTo(PlaceId.TravelClub);
        Assert.Equal((100, 100, 0), ((int)Player.money, Player.energy, Player.minute));
        game.PressButton(GlobalTip.Txt.Ok);
        Assert.True(IsInside);
    }

    [Fact]
    public void One_question_covers_a_wait_and_a_visit_in_vain()
    {
        // Leaving at 8:20 means arriving at 8:50, before the door opens. The popup names the visit
        // in vain and also carries the wait button, so a single press must lead inside.
        RideTo(PlaceId.TravelClub, 820);
        Assert.True(PopupShows(VisitInVain.Txt.NoTripsYet));
        game.PressButton(GlobalTip.Txt.Wait, thenWait: 0);
        Assert.True(IsInside);
    }

    [Theory]
    [InlineData(20, true)]
    [InlineData(19, false)]
    public void A_festival_begins_when_the_player_comes_out_of_a_building_at_its_hour(int day, bool begins)
    {
        Player.mode = Mode.平民;
        Player.seasonTip = int.MaxValue;
        Player.day = day;
        // The festival is the only event in the list, so no other one can start in its place.
        Player.triggerEventList = [TestGame.Tables.AllEventControls.Find(KiteDay)!];
        game.LoadScene(SceneName.Map);
        game.Advance(1);
        // A ride at 16:40 ends at 17:10. The festival must not start on arrival, hence the check
        // for null before the player leaves.
        RideTo(PlaceId.Library, 1640);
        game.Advance(1);
        Assert.True(IsInside);
        Assert.Null(Player.runningEvent);

        // Leaving the building is what starts the event. The three seconds give the scene time to
        // change before the result is read.
        game.PressKey(Key.Escape, thenWait: 3);

        Assert.Equal(begins ? KiteDay : null, Player.runningEvent?.stepId);
    }

    [Fact]
    public void A_trip_to_a_company_that_the_player_does_not_own_is_free()
    {
        // The constructor sets no company, so the player arrives as a stranger and must keep
        // coins, energy and time.
        RideTo(PlaceId.GameCompany);
        Assert.Equal((100, 100, 0), ((int)Player.money, Player.energy, Player.minute));
    }

    [Fact]
    public void Somebody_without_a_home_can_sleep_at_a_neighbours()
    {
        (Player.money, Player.energy) = (0, 10);
        // Read before the ride, because sleeping moves the date on.
        var today = game.DataManager.gameDate;
        RideTo(PlaceId.Home, 2100);
        game.PressButton(GlobalTip.Txt.Ok, thenWait: 4);
        Assert.Equal((today + 1, 7), (game.DataManager.gameDate, Player.hour));

        // A rented room is better in every way.
        Assert.InRange(Player.energy, 60, 70);
        // One point of health is lost. The pressure adds up from a base of 5, the surcharge for
        // having no home and the one for overspending, which applies as the player has no coins.
        Assert.Equal((99, 5 + DataManager.PressureWithoutHome + SleepRules.PressureForOverspending), (Player.healthy, Player.press));
    }

    [Fact]
    public void A_player_without_coins_can_ride_for_a_diamond()
    {
        Player.money = 0;
        Player.Diamonds = 1;
        RideTo(PlaceId.Library);
        game.PressButton(GlobalTip.Txt.Ok, thenWait: 0);
        // The diamond replaces only the coins: the ride still takes 1 energy and 30 minutes.
        Assert.Equal((0, 99, 12, 30), (Player.Diamonds, Player.energy, Player.hour, Player.minute));
        Assert.True(IsInside);
    }

    /// <summary>
    /// Times are written as hour * 100 + minute, so 159 is 1:59. An end smaller than the start lies
    /// on the next day. The overnight range is already closed at its end, 200, while the range
    /// within a day is still open at 1700 and closes at 1701.
    /// </summary>
    [Theory]
    [InlineData(1600, 200, 1559, false)]
    [InlineData(1600, 200, 1600, true)]
    [InlineData(1600, 200, 2359, true)]
    [InlineData(1600, 200, 159, true)]
    [InlineData(1600, 200, 200, false)]
    [InlineData(900, 1700, 1700, true)]
    [InlineData(900, 1700, 1701, false)]
    [InlineData(0, 2400, 0, true)]
    public void A_building_keeps_its_hours_also_overnight(int start, int end, int time, bool open)
    {
        Player.hour = time / 100;
        Player.minute = time % 100;
        Assert.Equal(open, OpeningHours.IsOpen(new Sence { senceStartTime = start, senceEndTime = end }, Player));
    }

    /// <summary>
    /// The ride takes 30 minutes, and waiting is free up to the next full hour. From 8:20 the
    /// player arrives at 8:50 and waits 10 free minutes. From 5:40 the arrival is 6:10: 50 minutes
    /// are free, then the hours from 7 to 9 cost 4 energy each, which leaves 99 - 8 = 91.
    /// </summary>
    [Theory]
    [InlineData(820, 0)]
    [InlineData(540, 2)]
    [InlineData(530, 2)] // what is left of the hour is free, even all of it
    public void A_player_who_sets_out_early_waits_exactly_until_the_door_opens(int time, int paidHours)
    {
        RideTo(PlaceId.Bank, time);
        game.PressButton(GlobalTip.Txt.Wait, thenWait: 0);
        // The ride and the wait are applied before the animation starts. A free wait has none.
        Assert.Equal((9, 0, 99 - 4 * paidHours, 98), (Player.hour, Player.minute, Player.energy, (int)Player.money));
        Assert.Equal(paidHours == 0, IsInside);
        // Long enough for the animation of a paid wait to end and open the door.
        game.Advance(6);
        Assert.True(IsInside);
    }

    /// <summary>
    /// Each time is 30 minutes before closing. A wait of 0 means that the player gets in on
    /// arrival; any other answer, null included, counts as staying outside.
    /// </summary>
    [Theory]
    [InlineData(PlaceId.Bank, 1630, true)]
    [InlineData(PlaceId.Library, 2130, true)]
    [InlineData(PlaceId.NetCafe, 2230, false)]
    [InlineData(PlaceId.NightStall, 2130, false)]
    [InlineData(PlaceId.GameCompany, 1730, false)]
    public void Who_arrives_in_the_closing_minute_gets_in_where_something_can_still_be_done(int placeId, int time, bool getsIn)
    {
        (Player.hour, Player.minute) = (time / 100, time % 100);
        Assert.Equal(getsIn, OpeningHours.GetWaitTime(game.GameData.AllSences.Find(placeId)!, Player, travelMinutes: 30) == 0);
    }

    [Fact]
    public void An_interrupted_wait_does_not_enter()
    {
        RideTo(PlaceId.Bank, 540);
        game.PressButton(GlobalTip.Txt.Wait, thenWait: 0);
        // Closing the popups during a paid wait cancels the entry that would follow it. The six
        // seconds are the same that let an undisturbed wait get in.
        game.Popups.CloseAll();
        game.Advance(6);
        Assert.False(IsInside);
    }

    /// <summary>
    /// Each row lies just past a limit. At 5:29 the arrival is 5:59, a minute before the earliest
    /// one that is offered a wait. With 9 energy the ride leaves 8, which two paid hours would use
    /// up. At 16:31 the arrival is 17:01, a minute after closing.
    /// </summary>
    [Theory]
    [InlineData(529, 100, SenceBtn.Txt.NotOpenYet)]
    [InlineData(540, 9, SharedTxt.TooTired)]
    [InlineData(1631, 100, SenceBtn.Txt.ClosesBeforeArrival)]
    public void A_ride_to_a_door_that_stays_closed_is_neither_offered_nor_charged(int time, int energy, int textId)
    {
        Player.energy = energy;
        RideTo(PlaceId.Bank, time);
        Assert.True(PopupShows(textId));
        Assert.DoesNotContain(game.Popups.Top!.Subtree().OfType<Button>(),
            button => button.Text == game.Text(GlobalTip.Txt.Wait));
        Assert.Equal((100, energy, time), ((int)Player.money, Player.energy, Player.hour * 100 + Player.minute));
    }

    [Theory]
    [InlineData(6, null)]
    [InlineData(7, EntryRules.Txt.RentOverdue)]
    public void A_rented_home_is_lost_after_a_week_without_rent(int delay, int? refusal)
    {
        Player.rentHome = true;
        Player.delayDay = delay;
        RideTo(PlaceId.Home);
        // No toast at all is expected after 6 days; the seventh day brings the refusal.
        Assert.Equal(refusal == null ? [] : [game.Text(refusal.Value)], game.Toasts());
    }

    /// <summary>
    /// A textId of null means that the player gets in, and 0 that the message comes from the common
    /// table instead of the texts. The online shop gets the same answer on day 6 as on day 5, so
    /// ownership is judged before the weekend.
    /// </summary>
    [Theory]
    [InlineData(6, 100, CompanyType.GameCompany, EntryRules.Txt.ClosedAtWeekends)]
    [InlineData(5, 100, CompanyType.OnlineShop, 0)]
    [InlineData(6, 100, CompanyType.OnlineShop, 0)]
    [InlineData(5, 60, CompanyType.GameCompany, SenceBtn.Txt.TooTiredForCompany)]
    [InlineData(5, 61, CompanyType.GameCompany, null)] // 60 are left after the ride
    public void A_company_admits_only_its_owner_on_a_weekday_with_enough_energy(int weekday, int energy, int type, int? textId)
    {
        Player.week = weekday;
        Player.energy = energy;
        Player.myCompanyType = type;
        RideTo(PlaceId.GameCompany);
        var message = textId == 0
            ? game.DataManager.GetGameCommonById(EntryRules.GameCommonTxt.NoGameCompany)
            : textId is { } id ? game.Text(id) : null;
        Assert.Equal(message == null, IsInside);
        // A refusal may come as a toast or as a popup, and either is accepted.
        if (message != null) Assert.True(game.Toasts().Contains(message) || PopupShows(textId!.Value));
    }

    [Theory]
    [InlineData(40, EntryRules.Txt.TooWeak)]
    [InlineData(41, null)]
    public void No_refill_is_sold_for_a_company_day_to_a_player_too_weak_for_it(int health, int? refusal)
    {
        (Player.healthy, Player.myCompanyType) = (health, CompanyType.GameCompany);
        // The rule is asked directly, because a refusal must be known before a refill is offered
        // for sale.
        Assert.Equal(refusal is { } id ? Refusal.Of(id) : null, game.DataManager.Entry.RefusalOf(PlaceId.GameCompany));
    }

    /// <summary>
    /// Health 45 is above the limit of 40 for a company day, so the refusal comes from the long
    /// wait after a departure at 4:00. No popup may remain, since a refill offered there would be
    /// sold in vain.
    /// </summary>
    [Fact]
    public void No_refill_is_sold_for_a_wait_at_the_company_that_takes_more_energy_than_the_player_can_have()
    {
        (Player.week, Player.healthy, Player.energy, Player.myCompanyType) = (5, 45, 30, CompanyType.GameCompany);
        RideTo(PlaceId.GameCompany, 400);
        Assert.Equal([game.Text(HealthIsTooLow)], game.Toasts());
        Assert.Null(game.Popups.Top);
    }

    [Fact]
    public void A_tired_player_who_refills_the_energy_goes_on_into_the_company()
    {
        (Player.week, Player.energy, Player.Diamonds, Player.myCompanyType) = (5, 20, 1, CompanyType.GameCompany);
        RideTo(PlaceId.GameCompany);
        // The refill must resume the interrupted entry, without a second press on the building.
        game.PressButton(GlobalTip.Txt.Refill, thenWait: 0);
        Assert.True(IsInside);
        Assert.Equal(0, Player.Diamonds);
    }

    [Fact]
    public void A_building_that_the_tutorial_needs_is_open_at_any_hour()
    {
        Player.gameStatus = FirstDayStep.FindRoom;
        RideTo(PlaceId.EstateAgent, 2300);
        Assert.True(IsInside);
        // The exception belongs to one step of the tutorial. The clock still shows 23:00, as
        // tutorial trips take no time, so the next step finds the door closed.
        Player.gameStatus = FirstDayStep.GoHome;
        Assert.False(OpeningHours.IsOpen(game.GameData.AllSences.Find(PlaceId.EstateAgent)!, Player));
    }

    [Theory]
    [InlineData(1840, false)] // closes before the player would arrive
    [InlineData(1200, true)]
    public void A_story_does_not_hold_up_a_player_who_would_not_get_in(int time, bool isTold)
    {
        // The copy made by the with expression moves the story to the street without changing the
        // row in the game's tables.
        Player.triggerEventList = [game.GameData.AllEventControls.Find(112)! with { senceID = [PlaceId.Street], triggerType = StoryTrigger.Nothing }];
        game.DataManager.senceNow = game.GameData.AllSences.Find(PlaceId.Street)!;
        RideTo(PlaceId.JobMarket, time);
        game.Advance(1);
        Assert.Equal(isTold, game.DataManager.Events.IsPlaying);
        Assert.Equal(!isTold, PopupShows(SenceBtn.Txt.ClosesBeforeArrival));
    }

    [Fact]
    public void An_unlocked_building_is_announced_once()
    {
        var locks = game.DataManager.BuildingLocks;
        Player.UnlockGym = UnlockState.Locked;
        Player.UnlockLibrary = UnlockState.JustUnlocked;
        Player.UnlockStall = UnlockState.JustUnlocked;
        // Only the library is reported, although the stall is marked as just unlocked too.
        // Reporting turns JustUnlocked into Open, so the second call returns nothing, while the
        // stall stays locked.
        Assert.Equal([PlaceId.Library], locks.CheckUnlock());
        Assert.Empty(locks.CheckUnlock());
        Assert.Equal((UnlockState.Locked, UnlockState.Open), (Player.UnlockGym, Player.UnlockLibrary));
        Assert.True(locks.IsLocked(PlaceId.NightStall));
        RideTo(PlaceId.Gym);
        // The door message is compared itself, because IsInside is also true when a building
        // merely shows one.
        Assert.Equal(game.Text(BuildingLockRules.Txt.GymLocked), doorMessage);
    }

    /// <summary>Whether the entry succeeded: a panel or scene opened, or the building showed its door message.</summary>
    bool IsInside =>
        doorMessage != null || game.Popups.Top is VenuePanel || game.Screen.Children.Count > 0 || game.Curtain.IsDown;

    /// <summary>
    /// Shown texts have their placeholders filled in, so only the part before the first brace can
    /// be compared.
    /// </summary>
    bool PopupShows(int text) => game.Popups.Top!.Texts().Any(shown => shown.Contains(game.Text(text).Split('{')[0]));

    /// <summary>
    /// Takes the time as hour * 100 + minute and leaves at noon by default. The game is not
    /// advanced here, so tests that depend on an animation or a story do that themselves.
    /// </summary>
    void RideTo(int placeId, int time = 1200)
    {
        Player.hour = time / 100;
        Player.minute = time % 100;
        new SenceBtn(game, placeId, message => doorMessage = message).ShowFunction();
    }
}
