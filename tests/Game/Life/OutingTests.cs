using LanternStreet.Game.Career.Work;
using LanternStreet.Game.Life.Bar;
using LanternStreet.Game.Life.Cinema;
using LanternStreet.Game.MiniGames.Arcade.Fizz;
using LanternStreet.Game.Shell.Venues;

namespace LanternStreet.Tests.Life;

/// <summary>The cinema, the café and the bar.</summary>
public class OutingTests
{
    const int PlumFizz = 4001;
    const int PourOver = 5006;
    const int PopcornEngineerJob = 18;

    readonly GameStage game = TestGame.Create();

    DataManager Life => game.DataManager;
    PlayerData Player => game.PlayerData;

    public OutingTests()
    {
        Player.gameStatus = FirstDayStep.Over;
        Player.seasonTip = int.MaxValue;
        Player.money = 300;
        Player.hour = 17;
        Player.energy = 90;
        Player.DrinkPlayed = true;
        foreach (var host in new[] { ContactId.Projectionist, ContactId.CafeOwner, ContactId.Barkeeper })
            Life.changNpcSayHello(host);
    }

    [Fact]
    public void Every_film_can_be_played_to_its_end()
    {
        using var surface = SKSurface.Create(new SKImageInfo(120, 60));
        foreach (var film in Life.Services.At(PlaceId.Cinema))
        {
            var painter = new FilmPainter(FilmScript.Of(film));
            for (var seconds = 0f; seconds <= FilmScript.Seconds; seconds += .5f) painter.Draw(surface.Canvas, seconds);
        }
        Assert.Empty(Art.Errors);
    }

    [Fact]
    public void The_street_music_pauses_for_a_film()
    {
        // The scene below asks for new music when the film takes the life to another hour.
        game.LoadScene(SceneName.Map);
        Enter(PlaceId.Cinema);
        game.Press(game.Front().All<Button>().First(button => button.Name?.StartsWith("service.") == true).Name!);
        game.Advance(2);
        Assert.Equal(0, game.Sound.MusicNumber);

        game.PressKey(Key.Escape);
        Assert.Equal(MusicId.Street, game.Sound.MusicNumber);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_film_counts_at_once_and_can_be_watched_or_skipped(bool isWatched)
    {
        Enter(PlaceId.Cinema);
        var programme = Programme();
        var film = game.GameData.AllServices.Find(programme[2])!;
        game.Press($"menu.{film.id}");
        game.Press($"service.{film.id}");
        Assert.IsType<AuditoriumView>(game.Popups.Top);
        var afterTicket = (300L - film.servicePrice, 17 + film.costTime, 1);
        Assert.Equal(afterTicket, (Player.money, Player.hour, Player.movieTimes));

        if (isWatched) game.Advance(20);
        else game.PressKey(Key.Escape);

        Assert.IsType<CinemaPanel>(game.Popups.Top);
        Assert.Equal(afterTicket, (Player.money, Player.hour, Player.movieTimes));
        Assert.Equal(programme, Programme());

        int[] Programme() =>
        [
            .. game.Front().All<Card>().Where(card => card.Name != null).Select(card => int.Parse(card.Name!.Split('.')[1])),
        ];
    }

    [Fact]
    public void A_drink_at_the_cafe_is_bought_in_one_step()
    {
        Enter(PlaceId.Cafe);
        game.Press($"menu.{PourOver}");
        game.Press($"service.{PourOver}");
        game.Press($"service.{PourOver}");
        Assert.Equal((164, 136, 21), (Player.money, Player.dayCashFlow.coffeeCost, Player.hour));
        Assert.Equal(8, Life.GetNpcById(ContactId.CafeOwner)!.close);
    }

    [Theory]
    [InlineData("fall")]
    [InlineData("leave")]
    [InlineData("quit")]
    public void A_bottle_is_paid_for_once_however_the_game_ends(string ending)
    {
        var fizz = CatchOneBottle();

        if (ending == "fall") game.Press("fizz.done");
        if (ending == "quit") fizz.SettleOnQuit();
        if (ending == "leave")
        {
            game.PressKey(Key.Escape, thenWait: 5);
            Assert.True(fizz.Order.Round.IsRunning);
            game.Press("game.leave.confirm");
        }
        game.Advance(1);

        Assert.IsType<BarPanel>(game.Popups.Top);
        Assert.Equal((288, 12, 19), (Player.money, Player.dayCashFlow.barCost, Player.hour));
    }

    [Fact]
    public void A_player_who_blacks_out_on_the_stool_has_paid()
    {
        game.LoadScene(SceneName.Map);
        Player.energy = 1;
        CatchOneBottle();
        Assert.Equal((288, 12), (Player.money, Player.dayCashFlow.barCost));
        game.WaitUntil(() => game.DarkPanel.isShow);
    }

    [Fact]
    public void The_round_goes_on_after_the_last_bottle_that_the_cash_covers()
    {
        Player.money = 20;
        var fizz = CatchOneBottle();
        game.Advance(.5);
        Assert.True(fizz.Order.Round.IsRunning);
        game.Press("fizz.done");
        Assert.Equal(8, Player.money);
    }

    [Fact]
    public void An_order_and_its_bottles_advance_the_tasks()
    {
        Employ(game.GameData.AllJobs.Find(PopcornEngineerJob)!);
        Player.myWeekTasks = [new MyWeekTask { id = TaskId.Week.DrinkAtBar, inWeek = true, maxValue = 2 }];
        CatchOneBottle();
        Assert.Equal(1, Player.myWeekTasks[0].currValue);
        Assert.Equal(1, Player.job!.JobTaskStates.Single(task => task.id == TaskId.Promotion.Bottles).current);
    }

    [Theory]
    [InlineData(PlaceId.Cinema, 17, "See a film")]
    [InlineData(PlaceId.Bar, 17, "Have a drink")]
    [InlineData(PlaceId.Bank, 9, "Use the bank")]
    public void Staff_can_be_customers_and_go_back_to_work(int placeId, int hour, string button)
    {
        game.SetLanguage(Language.English);
        Player.hour = hour;
        Employ(game.GameData.AllJobs.First(job => job.sceneId == placeId));
        TestGame.RemoveAwardStories(Player);
        game.Doors.Enter(placeId);
        game.PressLabel(button);
        Assert.IsNotType<WorkplacePanel>(Assert.IsAssignableFrom<VenuePanel>(game.Popups.Top));

        game.Press("venue.work");
        Assert.IsType<WorkplacePanel>(game.Popups.Top);

        game.PressLabel(button);
        game.PressKey(Key.Escape);
        Assert.IsType<WorkplacePanel>(game.Popups.Top);
    }

    void Employ(Job job) => Life.Hiring.Employ(job);

    DrinkGame CatchOneBottle()
    {
        Enter(PlaceId.Bar);
        game.Press($"service.{PlumFizz}");
        var fizz = game.Root.All<DrinkGame>().Single();
        game.Press("fizz.grab", thenWait: 0);
        game.PressKey(Key.Right, thenWait: 0);
        game.WaitUntil(() => fizz.Order.Round.IsBottleInReach);
        game.PressKey(Key.Space, thenWait: 0);
        Assert.Equal(1, fizz.Order.Round.Bottles);
        return fizz;
    }

    void Enter(int placeId)
    {
        game.Doors.Enter(placeId, asCustomer: true);
        game.Advance(1.5);
    }
}
