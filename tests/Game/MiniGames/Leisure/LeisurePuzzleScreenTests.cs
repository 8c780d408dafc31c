using LanternStreet.Core.MiniGames.Leisure;
using LanternStreet.Game.MiniGames.Leisure;
using LanternStreet.Game.Shell.Clips;
using LanternStreet.Game.Shell.Games;

namespace LanternStreet.Tests.MiniGames.Leisure;

public class LeisurePuzzleScreenTests
{
    const int NextLevel = 14036;

    readonly GameStage game = TestGame.Create();

    PlayerData Player => game.PlayerData;

    [Fact]
    public void Levels_follow_one_another_and_leaving_pays_for_them()
    {
        Player.energy = 50;
        Player.hour = 12;
        Player.weeks = 1;
        var money = Player.money;
        var timesOver = 0;
        var screen = new TestPuzzle(game) { gameOverAction = () => timesOver++ };
        screen.Open();

        screen.Win();
        game.Advance(1);
        game.PressClipButton(thenWait: ZumoVideo.Seconds + 1);
        game.PressButton(NextLevel);
        screen.Win();
        game.PressButton(NextLevel);
        game.Press("game.leave");
        game.Press("game.leave.confirm");

        Assert.Equal([1, 2, 3], screen.Started);
        Assert.Equal((money + 80, 40, 14, 1), (Player.money, Player.energy, Player.hour, timesOver));
    }

    [Fact]
    public void Leaving_before_the_first_move_is_free_and_the_same_level_waits()
    {
        (Player.energy, Player.hour, Player.SudokuLevel) = (50, 12, 3);
        var screen = new TestPuzzle(game) { gameOverAction = () => Assert.Fail("Nothing was played.") };
        screen.Open();
        game.Press("game.leave");
        Assert.Null(screen.Parent);
        Assert.Equal((50, 12, 3), (Player.energy, Player.hour, Player.SudokuLevel));

        screen = new TestPuzzle(game);
        screen.Open();
        screen.Move();
        game.Press("game.leave");
        game.Press("game.leave.confirm");
        Assert.Equal((40, 14, 3), (Player.energy, Player.hour, Player.SudokuLevel));
    }

    [Fact]
    public void A_damaged_level_is_reported_and_skipped_without_an_award()
    {
        Player.SudokuLevel = TestPuzzle.DamagedLevel;
        var screen = new TestPuzzle(game);
        screen.Open();
        game.Advance(1);
        game.PressButton(NextLevel);

        Assert.Equal([TestPuzzle.DamagedLevel + 1], screen.Started);
        Assert.Equal(0, game.DataManager.gameGetMoney);
    }

    sealed class TestPuzzle : LeisurePuzzleScreen
    {
        public const int DamagedLevel = 7;

        public List<int> Started { get; } = [];

        public TestPuzzle(GameStage game) : base(game, SharedTxt.Start, LeisurePuzzle.Sudoku) => ShowsRulesAtFirstPlay = false;

        public void Move() => RecordMove();

        public void Win()
        {
            RecordMove();
            CompleteLevel(delay: .5f);
        }

        protected override void StartLevel(int level)
        {
            if (level == DamagedLevel) throw new FormatException("The level is damaged.");
            Started.Add(level);
        }

        protected override MiniGameHelp CreateHelp() => new(new Node { Width = 400, Height = 300 }, "Win.", "star");
    }
}
