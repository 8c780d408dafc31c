using LanternStreet.Game.Shell.Venues;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Tests.Street.Map;

/// <summary>The way to a building, and who gets in.</summary>
public class TripTests
{
    const int Home = 1;
    const int Library = 5;
    const int NetBar = 8;
    const int Bar = 11;
    const int Agent = 12;
    const int Bank = 14;
    const int GameCompany = 21;
    const int TooTired = 15297;
    const int NoFare = 15366;
    const int NotYet = 11157;
    const int WaitForIt = 11160;
    const int Yes = 18004;

    readonly GameStage game = TestGame.Create();
    string? heard;

    PlayerData Life => game.PlayerData;

    public TripTests()
    {
        Life.gameStatus = 0;
        Life.money = 100;
        Life.energy = 100;
        Life.healthy = 100;
    }

    [Theory]
    [InlineData(2, 2, FirstDayStep.Over, 0, 1, 30, null)]
    [InlineData(2, 1, FirstDayStep.Over, 2, 1, 0, TooTired)]
    [InlineData(1, 2, FirstDayStep.Over, 1, 2, 0, NoFare)]
    [InlineData(0, 0, FirstDayStep.FindRoom, 0, 0, 0, null)] // the first day is free, and nobody is too tired or too poor for it
    public void A_trip_costs_a_little_and_is_offered_to_whoever_cannot_afford_it(
        int money, int energy, FirstDayStep step, int moneyAfter, int energyAfter, int minutes, int? question)
    {
        Life.money = money;
        Life.energy = energy;
        Life.gameStatus = step;
        Go(Library);
        Assert.Equal((moneyAfter, energyAfter, minutes), ((int)Life.money, Life.energy, Life.minute));
        Assert.Equal(question == null, IsInside);
        if (question != null) Assert.True(Asks(question.Value));
    }

    [Fact]
    public void The_way_to_a_door_behind_which_nobody_is_in_yet_is_free()
    {
        Go(NetBar);
        Assert.NotNull(heard);
        Assert.Equal((100, 100, 0), ((int)Life.money, Life.energy, Life.minute));
    }

    [Fact]
    public void Whoever_has_no_fare_rides_for_a_diamond()
    {
        Life.money = 0;
        Life.Diamonds = 1;
        Go(Library);
        game.PressButton(Yes, thenWait: 0);
        Assert.Equal((0, 99, 12, 30), (Life.Diamonds, Life.energy, Life.hour, Life.minute));
        Assert.True(IsInside);
    }

    [Theory]
    [InlineData(Bar, 1559, false)]
    [InlineData(Bar, 1600, true)]
    [InlineData(Bar, 2359, true)]
    [InlineData(Bar, 159, true)]
    [InlineData(Bar, 200, false)]
    [InlineData(Bank, 1700, true)]
    [InlineData(Bank, 1701, false)]
    [InlineData(Home, 0, true)]
    public void A_building_keeps_its_hours_also_overnight(int senceId, int time, bool open)
    {
        Life.hour = time / 100;
        Life.minute = time % 100;
        Assert.Equal(open, OpeningHours.IsOpen(game.GameData.AllSences.Find(senceId)!, Life));
    }

    [Theory]
    [InlineData(820, 0)]
    [InlineData(610, 2)]
    [InlineData(600, 3)]
    public void Whoever_waits_stands_at_the_open_door_on_the_minute(int time, int hours)
    {
        Arrive(Bank, time);
        Assert.True(Asks(NotYet));
        game.PressButton(WaitForIt, thenWait: 0);
        // All has happened before the show begins.
        Assert.Equal((9, 0, 100 - 4 * hours), (Life.hour, Life.minute, Life.energy));
        Assert.False(IsInside);
        game.Advance(6);
        Assert.True(IsInside);
    }

    [Fact]
    public void Whoever_is_led_away_while_waiting_does_not_enter_after_all()
    {
        Arrive(Bank, 820);
        game.PressButton(WaitForIt, thenWait: 0);
        game.Popups.CloseAll();
        game.Advance(6);
        Assert.False(IsInside);
    }

    [Theory]
    [InlineData(559, 100, NotYet)]
    [InlineData(610, 8, TooTired)]
    public void Nobody_is_offered_a_wait_that_is_too_long(int time, int energy, int said)
    {
        Life.energy = energy;
        Arrive(Bank, time);
        Assert.True(Asks(said));
        Assert.DoesNotContain(game.Popups.Top!.Subtree().OfType<Button>(), button => button.Text == game.Text(WaitForIt));
    }

    [Theory]
    [InlineData(6, null)]
    [InlineData(7, 15129)]
    public void A_rented_home_is_lost_after_a_week_without_rent(int delay, int? refusal)
    {
        Life.rentHome = true;
        Life.delayDay = delay;
        Arrive(Home, 1200);
        Assert.Equal(refusal == null ? [] : [game.Text(refusal.Value)], game.Toasts());
    }

    [Theory]
    [InlineData(6, 100, 2, 15252)]
    [InlineData(5, 100, 1, 0)]
    [InlineData(5, 59, 2, 15277)]
    [InlineData(5, 60, 2, null)]
    public void A_company_wants_its_owner_rested_on_a_weekday(int weekday, int energy, int type, int? said)
    {
        Life.week = weekday;
        Life.energy = energy;
        Life.myCompanyType = type;
        Arrive(GameCompany, 1200);
        var words = said == 0 ? game.DataManager.GetGameCommonById(50041) : said is { } id ? game.Text(id) : null;
        Assert.Equal(words == null, IsInside);
        if (words != null) Assert.True(game.Toasts().Contains(words) || Asks(said!.Value));
    }

    [Fact]
    public void On_the_first_day_an_errand_keeps_its_door_open()
    {
        Life.gameStatus = FirstDayStep.FindRoom;
        Arrive(Agent, 2300);
        Assert.True(IsInside);
        Life.gameStatus = FirstDayStep.GoHome;
        Assert.False(OpeningHours.IsOpen(game.GameData.AllSences.Find(Agent)!, Life));
    }

    [Fact]
    public void A_lock_falls_off_once()
    {
        Life.UnlockGym = 0;
        Life.UnlockLibrary = 1;
        Life.UnlockStall = 1;
        Assert.Equal([5], Padlock.CheckUnlock(Life));
        Assert.Empty(Padlock.CheckUnlock(Life));
        Assert.Equal((0, 3, true), (Life.UnlockGym, Life.UnlockLibrary, Padlock.IsLocked(19, Life)));
        Arrive(10, 1200);
        Assert.Equal(game.Text(15121), heard);
    }

    /// <summary>In a room, in another place, or told that nobody is in today.</summary>
    bool IsInside => heard != null || game.Popups.Top is VenuePanel || game.Screen.Children.Count > 0 || game.Curtain.IsDown;

    bool Asks(int text) => game.Popups.Top!.Texts().Any(shown => shown.Contains(game.Text(text)));

    void Go(int senceId)
    {
        Life.hour = 12;
        new SenceBtn(game, senceId, words => heard = words).ShowFunction();
    }

    void Arrive(int senceId, int time)
    {
        Life.hour = time / 100;
        Life.minute = time % 100;
        new SenceBtn(game, senceId, words => heard = words).FunctionLogic();
    }
}
