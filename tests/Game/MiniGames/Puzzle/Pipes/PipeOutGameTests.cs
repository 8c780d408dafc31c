using LanternStreet.Game.MiniGames.Puzzle.Pipes;

namespace LanternStreet.Tests.MiniGames.Puzzle.Pipes;

public class PipeOutGameTests
{
    const int Leave = 14193;
    const int Claim = 14122;
    const int Next = 14036;
    const int Hint = 67105;
    const int Watch = 67110;
    const double TimeToWatch = 17;

    readonly GameStage stage = TestGame.Create();
    readonly List<string> heard = [];

    [Theory]
    [InlineData(PipeOutType.University, 1, 10, 0, "won 1")]
    [InlineData(PipeOutType.Event, 1, 10, 0, "won 1")]
    [InlineData(PipeOutType.Company, 1, 10, 0, "exit")]
    [InlineData(PipeOutType.Certificate, 1, 10, 0, "exit")]
    [InlineData(PipeOutType.Work, 0, 0, 10, "exit")]
    public void A_solved_level_pays_at_once_and_its_opener_hears_of_it(
        PipeOutType type, int diamonds, int points, int work, string end)
    {
        Open(type);
        var gems = stage.PlayerData.Diamonds;
        var free = stage.PlayerData.point;
        Solve();
        Assert.Equal((gems + diamonds, free + points, work, 2),
            (stage.PlayerData.Diamonds, stage.PlayerData.point, stage.DataManager.workValue, stage.PlayerData.PipeOutLevel));
        stage.Advance(8);
        stage.PressButton(type is PipeOutType.Certificate or PipeOutType.Work ? Leave : Claim);
        Assert.Equal([end], heard);
        Assert.Equal(gems + diamonds, stage.PlayerData.Diamonds);
    }

    [Theory]
    [InlineData(PipeOutType.Event, "won 0")]
    [InlineData(PipeOutType.Company, "exit")]
    public void Whoever_leaves_early_gets_nothing(PipeOutType type, string end)
    {
        Open(type);
        var before = (stage.PlayerData.Diamonds, stage.PlayerData.point, 1);
        stage.PressButton(Leave);
        Assert.Equal([end], heard);
        Assert.Equal(before, (stage.PlayerData.Diamonds, stage.PlayerData.point, stage.PlayerData.PipeOutLevel));
        Assert.Null(stage.Popups.Top);
    }

    [Fact]
    public void A_clip_makes_the_reward_three_times_as_large_but_only_once()
    {
        Open(PipeOutType.Company);
        var gems = stage.PlayerData.Diamonds;
        var free = stage.PlayerData.point;
        Solve();
        stage.Advance(8);
        var clip = stage.Root.Subtree().OfType<Button>().First(button => button.Text.Contains('3'));
        stage.Click(clip);
        stage.Click(clip);
        stage.Advance(TimeToWatch);
        Assert.Equal((gems + 3, free + 30), (stage.PlayerData.Diamonds, stage.PlayerData.point));
    }

    [Fact]
    public void A_lesson_goes_on_with_the_next_level_and_after_the_last_one_with_the_hundred_and_fiftieth()
    {
        stage.PlayerData.PipeOutLevel = 250;
        stage.PlayerData.cer = new Certificate();
        Open(PipeOutType.Certificate);
        Solve();
        stage.Advance(10);
        stage.PressButton(Next);
        Assert.Equal((150, 1), (stage.PlayerData.PipeOutLevel, stage.PlayerData.cer.levels));
        Assert.False(Board.IsGameOver);
    }

    [Fact]
    public void Hints_are_used_up_and_a_clip_brings_five()
    {
        stage.PlayerData.PipeOutTips = 1;
        stage.PlayerData.PipeOutLevel = 60;
        Open(PipeOutType.Event);
        stage.PressButton(Hint);
        Assert.Equal(0, stage.PlayerData.PipeOutTips);
        stage.PressButton(Hint);
        stage.PressButton(Watch);
        stage.Advance(TimeToWatch);
        Assert.Equal(5, stage.PlayerData.PipeOutTips);
    }

    [Fact]
    public void The_keyboard_alone_turns_a_cell_and_takes_it_back()
    {
        Open(PipeOutType.Event);
        var cell = Board.Cells[1];
        var before = cell.RotationValue;
        foreach (var key in new[] { Key.Right, Key.Right, Key.Enter }) stage.KeyPressed(new KeyPress(key));
        Assert.NotEqual(before, cell.RotationValue);
        stage.KeyPressed(new KeyPress(Key.Z));
        Assert.Equal(before, cell.RotationValue);
    }

    PipeBoard Board => stage.Root.Subtree().OfType<PipeBoard>().First(board => board.Cells.Count > 3);

    void Open(PipeOutType type)
    {
        if (type == PipeOutType.Certificate) stage.PlayerData.cer ??= new Certificate();
        new PipeOutPanel(stage).LoadGame(type, () => heard.Add("exit")).endAction = won => heard.Add($"won {won}");
        stage.Advance(.1);
    }

    void Solve()
    {
        foreach (var cell in Board.Cells.Where(cell => !cell.Redundant))
            while (!cell.IsInRightRotation && !Board.IsGameOver) Board.TurnCell(cell);
    }
}
