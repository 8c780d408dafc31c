using LanternStreet.Core.MiniGames.Match3;
using LanternStreet.Game.MiniGames;
using LanternStreet.Game.MiniGames.Puzzle.Match3;
using LanternStreet.Game.Shell.Clips;
using LanternStreet.Game.Shell.Games;
using Match3Move = LanternStreet.Core.MiniGames.Match3.Move;

namespace LanternStreet.Tests.MiniGames.Puzzle.Match3;

public sealed class Match3GameTests : IDisposable
{
    const double ClipSeconds = ZumoVideo.Seconds + 2;
    const double LongestTurn = 20;
    const int Celebration = 776019;
    const int CelebrationWithoutMoves = 776059;
    const int StartAgain = 777502;
    const int GiveUp = 776017;

    readonly GameStage game = TestGame.Create();
    readonly string folder = Directory.CreateTempSubdirectory().FullName;

    PlayerData Player => game.PlayerData;

    public Match3GameTests()
    {
        Player.gameStatus = FirstDayStep.Over;
        Player.seasonTip = int.MaxValue;
        Player.Diamonds = 20;
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void The_diamonds_of_the_street_lead_to_a_level_and_a_drag_makes_a_move()
    {
        game.LoadScene(SceneName.Map);
        game.Advance(1);
        game.Press("hud.diamonds");
        game.Press<Button>(button => button.Kind == ButtonKind.Main);
        game.Press("rules.close");
        game.Press("match3.start");
        var screen = Assert.IsType<Match3Game>(game.Popups.Top);
        var level = screen.Level!;
        var moves = level.Limit;

        Drag(screen, level.FindMove()!.Value);

        Assert.Equal(moves - 1, level.Limit);
    }

    [Fact]
    public void The_guided_task_leads_to_the_game()
    {
        var life = game.DataManager;
        life.StartMyTaskFollow();
        while (life.TaskRewards.GuidedTask!.Value.Row.action != TaskId.Guided.WinMatch3) life.RefuseMyTaskFollow();
        game.LoadScene(SceneName.Map);
        game.Advance(1);
        game.Press("follow.go");
        game.Press<Button>(button => button.Kind == ButtonKind.Main);

        Assert.Contains(game.Popups.All<Match3Game>(), screen => screen.Level != null);
    }

    [Fact]
    public void A_win_is_paid_once_even_if_the_player_quits_before_or_after_the_celebration()
    {
        foreach (var seconds in new[] { 0, LongestTurn })
        {
            (Player.Diamonds, Player.Match3Level, Player.point) = (20, 1, 0);
            var screen = Open(moves: 1, buns: 3);
            Drag(screen, screen.Level!.FindMove()!.Value);
            Assert.Equal((20, 1), (Player.Diamonds, Player.Match3Level));
            game.Advance(seconds);
            game.SaveProgress();
            game.Advance(LongestTurn);
            Assert.Equal((25, 2, screen.Level.Score / 200), (Player.Diamonds, Player.Match3Level, Player.point));
            Assert.Null(game.Popups.Top);
        }
    }

    [Fact]
    public void Another_try_of_a_lost_level_is_the_same_game()
    {
        Player.myWeekTasks = [new MyWeekTask { id = TaskId.Week.PlayMatch3, maxValue = 5 }];
        var screen = Open(moves: 1, buns: 999);
        for (var tries = 0; tries < 2; tries++)
        {
            if (tries > 0) game.PressButton(SharedTxt.TryAgain);
            Drag(screen, screen.Level!.FindMove()!.Value);
            game.Advance(LongestTurn);
            game.PressButton(GiveUp);
            game.Advance(1);
        }
        Assert.Equal(0, Player.myWeekTasks[0].currValue);
        game.SaveProgress();
        Assert.Equal(1, Player.myWeekTasks[0].currValue);
    }

    [Fact]
    public void A_clip_triples_a_win_and_the_next_level_follows()
    {
        Player.weeks = 1;
        var screen = Open(moves: 1, buns: 3);
        Drag(screen, screen.Level!.FindMove()!.Value);
        game.WaitUntil(() => game.Popups.Top is MiniGameResultPanel, LongestTurn);
        var points = Player.point;
        game.PressClipButton(ClipSeconds);
        Assert.Equal((35, 3 * points), (Player.Diamonds, Player.point));

        // There is no file of level 2. The screen says so, and offers the level after it.
        game.PressButton(MiniGamesTxt.NextLevel);
        Assert.Contains(game.Front().Texts(), text => text.Contains("2.txt", StringComparison.Ordinal));
        game.Press("match3.skip");
        Assert.Equal(3, Player.Match3Level);
    }

    [Fact]
    public void A_click_skips_the_celebration_of_a_win()
    {
        var screen = Open(moves: 30, buns: 3);
        Drag(screen, screen.Level!.FindMove()!.Value);
        game.WaitUntil(() => game.Front().Texts().Contains(game.Text(Celebration)));
        game.Click(new SKPoint(Stage.Width / 2, Stage.Height / 2));
        game.Advance(.5);

        Assert.IsType<MiniGameResultPanel>(game.Popups.Top);
    }

    /// <summary>The time runs out while the second move is still playing.</summary>
    [Fact]
    public void A_level_that_goes_on_after_its_targets_is_won_and_paid_once_when_its_time_is_up()
    {
        File.WriteAllLines(Path.Combine(folder, "1.txt"), ["seconds 10", "playon", .. Level(moves: 9, buns: 3).Skip(1)]);
        var screen = Open();
        Drag(screen, screen.Level!.FindMove()!.Value);
        game.WaitUntil(() => screen.Level.Limit == 1);
        Assert.Equal((true, 20), (screen.Level.IsPlayingOn, Player.Diamonds));

        game.Advance(.8);
        Drag(screen, screen.Level.FindMove()!.Value);
        game.WaitUntil(() => screen.Level.GameStatus == GameState.Win, 1);
        Assert.DoesNotContain(game.Text(CelebrationWithoutMoves), game.Front().Texts());
        game.WaitUntil(() => game.Front().Texts().Contains(game.Text(CelebrationWithoutMoves)), LongestTurn);
        game.WaitUntil(() => game.Popups.Top is MiniGameResultPanel, LongestTurn);
        Assert.Equal((25, 2), (Player.Diamonds, Player.Match3Level));
    }

    [Fact]
    public void A_level_without_moves_can_be_continued_for_diamonds_at_a_rising_price()
    {
        var screen = Open(moves: 1, buns: 999);
        foreach (var diamondsLeft in new[] { 15, 5 })
        {
            while (screen.Level!.Limit > 0)
            {
                Drag(screen, screen.Level.FindMove()!.Value);
                game.Advance(LongestTurn);
            }
            game.Press("match3.continue");
            Assert.Equal((diamondsLeft, LevelManager.MovesOfBoost), (Player.Diamonds, screen.Level.Limit));
        }
    }

    [Fact]
    public void A_press_skips_the_slide_past_the_fields_and_the_first_can_be_played()
    {
        File.WriteAllLines(Path.Combine(folder, "1.txt"), [.. Level(moves: 9, buns: 3), "", .. Level(9, 3).SkipWhile(line => line != "field")]);
        var screen = Open();
        game.Click(new SKPoint(Stage.Width / 2, Stage.Height / 2));
        Drag(screen, screen.Level!.FindMove()!.Value);
        game.Advance(LongestTurn);

        Assert.Equal((8, 1), (screen.Level.Limit, screen.Level.CurrentSubLevel));
    }

    [Fact]
    public void Starting_again_asks_first_and_puts_an_aimed_helper_back()
    {
        Player.Match3_Bombs = 1;
        var screen = Open(moves: 9, buns: 999);
        Drag(screen, screen.Level!.FindMove()!.Value);
        game.Advance(LongestTurn);
        game.Press("boost.Bomb");
        game.PressButton(StartAgain);
        Assert.Equal(8, screen.Level.Limit);

        game.Press<Button>(button => button.Kind == ButtonKind.Main);
        Assert.Equal(9, screen.Level.Limit);
        Drag(screen, screen.Level.FindMove()!.Value);
        Assert.Equal((8, 1), (screen.Level.Limit, Player.Match3_Bombs));
    }

    /// <summary>The screen ends a turn with every piece where the rules have it, through teleports and when the tray moves up.</summary>
    [Theory]
    [InlineData(35)]
    [InlineData(36)]
    [InlineData(40)]
    public void The_pieces_end_where_the_rules_have_them(int level)
    {
        Player.Match3Level = level;
        var screen = new Match3Game(game) { ShowsRulesAtFirstPlay = false, ShowsStartCard = false };
        screen.Open();
        game.Advance(.1);
        for (var moves = 0; moves < 6 && screen.Level!.GameStatus == GameState.Playing; moves++)
        {
            Drag(screen, screen.Level.FindMove()!.Value);
            game.Advance(LongestTurn);
            var view = screen.All<Match3FieldView>().Single();
            if (screen.Level.GameStatus == GameState.Playing)
                Assert.All(screen.Level.Field.Squares.Where(square => square.Item != null), square => Assert.True(view.Shows(square), $"{square}"));
        }
    }

    [Theory]
    [InlineData(true, 1)]
    [InlineData(false, 0)]
    public void Leaving_a_level_that_was_begun_counts_as_a_lost_game(bool hasMoved, int games)
    {
        Player.myWeekTasks = [new MyWeekTask { id = TaskId.Week.PlayMatch3, maxValue = 1 }];
        var screen = Open(moves: 9, buns: 999);
        if (hasMoved) Drag(screen, screen.Level!.FindMove()!.Value);
        screen.Close();

        Assert.Equal((games, 1, 20), (Player.myWeekTasks[0].currValue, Player.Match3Level, Player.Diamonds));
    }

    [Fact]
    public void A_mallet_is_spent_when_it_hits_and_not_when_it_is_put_back()
    {
        Player.Match3_Bombs = 1;
        var screen = Open(moves: 9, buns: 999);
        game.Press("boost.Bomb");
        game.Press("boost.Bomb");
        Assert.Equal(1, Player.Match3_Bombs);

        game.Press("boost.Bomb");
        game.Click(CenterOf(screen, screen.Level!.Field.GetSquare(0, 0)!));
        game.Advance(LongestTurn);
        Assert.Equal((0, 9), (Player.Match3_Bombs, screen.Level.Limit));
    }

    Match3Game Open(int moves, int buns)
    {
        File.WriteAllLines(Path.Combine(folder, "1.txt"), Level(moves, buns));
        return Open();
    }

    static string[] Level(int moves, int buns) =>
    [
        $"moves {moves}", "colours 5", "field", $"target bun {buns}",
        "layer", "......", "......", "......", "......", "......", "",
        "pieces", "......", "......", "00.0..", "..0...", "......",
    ];

    Match3Game Open()
    {
        var screen = new Match3Game(game, folder) { ShowsRulesAtFirstPlay = false, ShowsStartCard = false };
        screen.Open();
        game.Advance(.1);
        return screen;
    }

    void Drag(Match3Game screen, Match3Move move)
    {
        game.PointerPressed(CenterOf(screen, move.First));
        game.PointerMoved(CenterOf(screen, move.Second));
        game.PointerReleased(CenterOf(screen, move.Second));
    }

    static SKPoint CenterOf(Match3Game screen, Square square)
    {
        var view = screen.All<Match3FieldView>().Last();
        return view.ToStage(view.CenterOf(square));
    }
}
