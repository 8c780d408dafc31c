using LanternStreet.Game.Finance.Stocks;
using LanternStreet.Game.Life.NetCafe;
using LanternStreet.Game.MiniGames.Arcade.Bird;
using LanternStreet.Game.MiniGames.Puzzle.Sokoban;

namespace LanternStreet.Tests.Life;

/// <summary>The internet café and the computer at home, driven by clicks.</summary>
public class ComputerTests
{
    const int BonusOfThirdLevel = 10;

    readonly GameStage game = TestGame.Create();

    PlayerData Player => game.PlayerData;

    public ComputerTests()
    {
        Player.gameStatus = FirstDayStep.Over;
        Player.seasonTip = int.MaxValue;
        Player.money = 100;
        Player.energy = 80;
        Player.hasHome = true;
        Player.myHouse.id = HouseId.BoxRoom;
        game.DataManager.changNpcSayHello(ContactId.NetCafeOwner);
    }

    [Fact]
    public void Browsing_ends_at_closing_time_and_the_cafe_closes_after_the_bedtime_tip()
    {
        EnterCafe(hour: 21);
        game.Press("computer.web");
        game.WaitUntil(() => Player.hour == 23);
        game.Advance(10);
        Assert.Equal((80, 23), ((int)Player.money, Player.hour));
        Assert.Equal(2, game.DataManager.GetNpcById(ContactId.NetCafeOwner)!.close);

        game.Press<Button>(_ => true);
        game.WaitUntil(() => game.Popups.Top == null);
        Assert.False(game.DataManager.inNetBar);
    }

    [Fact]
    public void Browsing_stops_by_itself_before_it_costs_pay_and_goes_on_if_the_player_wants_to()
    {
        var cinema = game.GameData.AllJobs.First(job => job.jobType == JobLine.Cinema); // from 12:00
        game.DataManager.Hiring.Employ(cinema);
        Player.week = WeekdayId.Monday;
        EnterCafe(hour: 10);
        Player.minute = 30;
        game.Press("computer.web");
        game.Advance(20);
        Assert.Equal((11, 30), (Player.hour, Player.minute));

        game.Press("computer.web");
        game.Advance(9);
        Assert.Equal(13, Player.hour);
    }

    [Fact]
    public void An_hour_waits_under_a_dialog_and_costs_nothing_if_it_is_stopped()
    {
        EnterCafe(hour: 12);
        game.Press("computer.social");
        var dialog = new ConfirmDialog("info", Theme.Info, "?", "", new Button("OK"));
        dialog.Open(game);
        game.Advance(10);
        dialog.Close();
        game.Press("browser.stop", thenWait: 10);

        Assert.Equal((100, 12), ((int)Player.money, Player.hour));
        Assert.NotNull(game.Root.Find("computer.web"));
    }

    [Fact]
    public void The_list_of_programs_stays_where_it_is_when_something_changes()
    {
        EnterCafe(hour: 12);
        game.Popups.All<ScrollArea>().Single().ScrollTo(200, atOnce: true);

        game.DataManager.ChangePlayerPro(0, 0, energy: -60);
        game.Shell.Refresh();
        game.Advance(.1);

        Assert.Equal(200, game.Popups.All<ScrollArea>().Single().Offset);
    }

    [Fact]
    public void The_bird_game_is_played_and_leads_back_to_the_cafe()
    {
        game.Settings.Set($"RulesSeen.{nameof(FBirdGame)}", 1);
        EnterCafe(hour: 12);
        game.Press("computer.bird");
        game.PressButton(SharedTxt.Start);
        game.PressKey(Key.Space);
        game.Press("sparrow.end");

        Assert.Equal((50, 15), (Player.energy, Player.hour));
        Assert.IsType<NetBarPanel>(game.Popups.Top);
    }

    [Theory]
    [InlineData("computer.boxes", 3 + BonusOfThirdLevel)]
    [InlineData("computer.sudoku", 0)]
    public void A_visit_to_a_puzzle_takes_time_and_energy_and_some_please_the_owner(string card, int closeness)
    {
        game.Settings.Set($"RulesSeen.{nameof(SokobanGame)}", 1);
        Player.SudokuPlays = 1;
        Player.isEmployee = true;
        Player.job = new Job { jobLevel = 3 };
        EnterCafe(hour: 12);
        game.Press(card);
        foreach (var key in new[] { Key.W, Key.A, Key.S, Key.D, Key.One }) game.PressKey(key);
        game.Press("game.leave");
        game.Press("game.leave.confirm");

        Assert.Equal((70, 14), (Player.energy, Player.hour));
        Assert.Equal(closeness, game.DataManager.GetNpcById(ContactId.NetCafeOwner)!.close);
    }

    [Fact]
    public void A_game_that_is_only_looked_at_is_free_and_counts_for_no_task()
    {
        Player.ZeroGamePlayed = true;
        var row = game.GameData.AllTaskFollows.First(task => task.action == TaskId.Guided.PlayColourReflex);
        var guidedTask = Player.myTaskFollows.Find(task => task.id == row.id)!;
        Player.myTaskFollowIndex = Player.myTaskFollows.IndexOf(guidedTask);
        guidedTask.status = GuidedTaskStatus.Running;
        Player.myTaskDaily = new MyTaskDaily { id = TaskId.Daily.PlayColourReflex };
        EnterCafe(hour: 12);
        OpenColourReflex();
        game.Press("game.leave");
        Assert.Equal((12, DailyTaskStatus.Open), (Player.hour, Player.myTaskDaily.status));
        Assert.Equal(GuidedTaskStatus.Running, guidedTask.status);

        OpenColourReflex();
        game.PressKey(Key.Space, thenWait: .1);
        game.Press("game.leave");
        game.Press("game.leave.confirm");
        Assert.Equal((14, DailyTaskStatus.Done), (Player.hour, Player.myTaskDaily.status));
        Assert.Equal(GuidedTaskStatus.Done, guidedTask.status);
    }

    [Fact]
    public void The_best_computer_opens_the_stock_list_and_browses_at_night()
    {
        game.DataManager.AddProp2(GoodsId.TowerComputer, 1);
        game.DataManager.AddProp2(GoodsId.BeigeComputer, 1);
        Player.hour = 3;
        game.LoadScene(SceneName.Home);
        game.Press("home.computer");
        game.Press("computer.stocks");
        Assert.Single(game.Front().All<StockPanel>());
        game.PressKey(Key.Escape);
        Assert.Contains(game.DataManager.GetPropName(GoodsId.TowerComputer), game.Front().Texts());

        game.Press("computer.web");
        game.WaitUntil(() => Player.hour == 5);
        game.Press("computer.close", thenWait: 10);
        Assert.Equal((80, 5), ((int)Player.money, Player.hour));
    }

    /// <summary>Its card is the last one, below the others.</summary>
    void OpenColourReflex()
    {
        game.Front().All<ScrollArea>().First().ScrollTo(float.MaxValue, atOnce: true);
        game.Press("computer.reflex");
    }

    void EnterCafe(int hour)
    {
        Player.hour = hour;
        game.LoadScene(SceneName.Map);
        game.Doors.Enter(PlaceId.NetCafe);
        game.Advance(1);
    }
}
