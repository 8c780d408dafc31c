using LanternStreet.Game.Shell.Games;

namespace LanternStreet.Tests.Shell.Games;

public sealed class MiniGameScreenTests
{
    readonly GameStage game = TestGame.Create();

    [Fact]
    public void The_rules_open_at_the_first_play_only_and_hold_the_game()
    {
        var first = Open(showsRules: true);
        game.Advance(2);
        Assert.IsType<RulesCard>(game.Popups.Top);
        Assert.InRange(first.Steps, 0, 3);
        game.Press("rules.close");
        first.Close();

        var second = Open(showsRules: true);
        game.Advance(1);
        Assert.Same(second, game.Popups.Top);
    }

    [Fact]
    public void Earlier_messages_wait_until_the_game_is_over()
    {
        game.GlobalTip.showTips("Wages are paid", 2);
        var screen = Open();
        game.Advance(10);
        var message = game.Notices.Children.OfType<Toast>().Single();
        Assert.False(message.Visible);

        screen.Close();
        game.Advance(1);
        Assert.True(message is { OnStage: true, Visible: true });
        game.Advance(3);
        Assert.False(message.OnStage);
    }

    [Theory]
    [InlineData(30)]
    [InlineData(144)]
    public void Steps_do_not_depend_on_the_frame_rate(int framesPerSecond)
    {
        var screen = Open();
        for (var frame = 0; frame < 2 * framesPerSecond; frame++) game.Advance(1.0 / framesPerSecond);
        Assert.Equal(2 * CountingGame.StepsPerSecond, screen.Steps);
    }

    [Fact]
    public void Escape_and_a_lost_window_focus_hold_the_game_until_the_player_goes_on()
    {
        var screen = Open();
        foreach (var interrupt in new Action[] { () => game.PressKey(Key.Escape, 0), game.NotifyWindowFocusLost })
        {
            interrupt();
            game.NotifyWindowFocusLost();
            game.Advance(.1);
            var heldAt = screen.Steps;
            game.Advance(3);
            Assert.Equal(heldAt, screen.Steps);

            game.PressKey(Key.Escape);
            Assert.Same(screen, game.Popups.Top);
            Assert.True(screen.Steps > heldAt);
        }
        Assert.Equal(0, screen.TimesSettled);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Leaving_or_quitting_settles_once(bool quits)
    {
        var screen = Open();
        game.Press("game.leave");
        Assert.Contains(CountingGame.Warning, game.Front().Texts());
        if (quits) game.SaveProgress();
        else game.Press("game.leave.confirm");
        screen.Close();

        Assert.Equal(1, screen.TimesSettled);
        Assert.Null(game.Popups.Top);
    }

    CountingGame Open(bool showsRules = false)
    {
        var screen = new CountingGame(game) { ShowsRulesAtFirstPlay = showsRules };
        screen.Open();
        return screen;
    }

    sealed class CountingGame : MiniGameScreen
    {
        public const int StepsPerSecond = 50;
        public const string Warning = "The stake is lost.";

        public int Steps { get; private set; }
        public int TimesSettled { get; private set; }

        protected override string LeaveWarning => Warning;

        public CountingGame(GameStage game) : base(game, SharedTxt.Start) => StartSteps(StepsPerSecond, () => Steps++);

        protected override MiniGameHelp CreateHelp() => new(new Node { Width = 400, Height = 300 }, "Wait.", "clock");

        protected override void Settle() => TimesSettled++;
    }
}
