/*
 * Plays the pipe game through its panel on a test stage and checks pay, saved level, hints and
 * callbacks. Open shows the panel for one kind of opener and writes both of its callbacks into one
 * list as text; Solve then turns the cells of the board that BoardView finds. Tests set the
 * player's level and hints before they open the panel, and move time on with Advance so that the
 * result and its buttons can appear.
 */
using LanternStreet.Game.MiniGames;
using LanternStreet.Game.MiniGames.Puzzle.Pipes;
using LanternStreet.Game.Shell.Games;

namespace LanternStreet.Tests.MiniGames.Puzzle.Pipes;

public class PipeOutGameTests
{
    const int HintTextId = 67105;
    const double ClipSeconds = 17;

    readonly GameStage game = TestGame.Create();
    readonly List<string> callbacks = [];

    PlayerData Player => game.PlayerData;

    /// <summary>
    /// University and Event hear of the result through endAction, the others through the exit
    /// action. Both write to the same list, so a list of one entry also proves that the other
    /// callback stayed silent. Work is paid in work value instead of diamonds and points.
    /// </summary>
    [Theory]
    [InlineData(PipeOutType.University, 1, 10, 0, "won 1")]
    [InlineData(PipeOutType.Event, 1, 10, 0, "won 1")]
    [InlineData(PipeOutType.Company, 1, 10, 0, "exit")]
    [InlineData(PipeOutType.Certificate, 1, 10, 0, "exit")]
    [InlineData(PipeOutType.Work, 0, 0, 10, "exit")]
    public void A_solved_level_pays_at_once_and_reports_to_its_opener(
        PipeOutType type, int diamonds, int points, int workValue, string callback)
    {
        Open(type);
        var startDiamonds = Player.Diamonds;
        var startPoints = Player.point;
        Solve();
        // Compared before any time passes, so the pay can't depend on the result screen or its
        // button. The 2 is the level after the first one.
        Assert.Equal((startDiamonds + diamonds, startPoints + points, workValue, 2),
            (Player.Diamonds, Player.point, game.DataManager.workValue, Player.PipeOutLevel));
        game.Advance(8);
        game.PressButton(type switch
        {
            PipeOutType.Certificate => MiniGameScreenTxt.Leave,
            PipeOutType.Work => MiniGamesTxt.EndShift,
            _ => SharedTxt.Claim,
        });
        Assert.Equal([callback], callbacks);
        // Compared again after the button, because claiming must not pay the diamond a second
        // time.
        Assert.Equal(startDiamonds + diamonds, Player.Diamonds);
    }

    [Theory]
    [InlineData(PipeOutType.Event, "won 0")]
    [InlineData(PipeOutType.Company, "exit")]
    public void Leaving_an_unsolved_level_pays_nothing(PipeOutType type, string callback)
    {
        Open(type);
        // The 1 is the level expected afterwards, so the comparison below also shows that leaving
        // doesn't move the player on.
        var before = (Player.Diamonds, Player.point, 1);
        game.PressButton(MiniGameScreenTxt.Leave);
        // Only an event asks for confirmation here; the company's puzzle closes at the first
        // press.
        if (type == PipeOutType.Event) game.Press("game.leave.confirm");
        Assert.Equal([callback], callbacks);
        Assert.Equal(before, (Player.Diamonds, Player.point, Player.PipeOutLevel));
        Assert.Null(game.Popups.Top);
    }

    [Fact]
    public void A_clip_triples_the_reward_only_once()
    {
        Player.weeks = 1;
        Open(PipeOutType.Company);
        var startDiamonds = Player.Diamonds;
        var startPoints = Player.point;
        Solve();
        game.Advance(8);
        var clipButton = game.Root.All<Button>().First(button => button.Text.Contains('3'));
        game.Click(clipButton);
        // The second click comes while the first clip is still to be watched, and must not add
        // another reward.
        game.Click(clipButton);
        game.Advance(ClipSeconds);
        // The start values were read before solving, so these sums include the 1 diamond and 10
        // points paid at once. The clip adds 2 and 20 to them, which makes 3 and 30.
        Assert.Equal((startDiamonds + 3, startPoints + 30), (Player.Diamonds, Player.point));
    }

    [Fact]
    public void A_course_counts_the_lesson_and_continues_at_level_150_after_the_last_level()
    {
        Player.PipeOutLevel = 250;
        Player.cer = new Certificate();
        Open(PipeOutType.Certificate);
        Solve();
        game.Advance(10);
        game.PressButton(MiniGamesTxt.NextLevel);
        // Level 250 is followed by 150 and not by 251. The certificate was new, so its 1 is the
        // lesson just solved.
        Assert.Equal((150, 1), (Player.PipeOutLevel, Player.cer.levels));
        Assert.False(BoardView.IsGameOver);
    }

    [Fact]
    public void Hints_are_used_up_and_a_clip_adds_five()
    {
        Player.PipeOutTips = 1;
        Player.PipeOutLevel = 60;
        Open(PipeOutType.Event);
        game.PressButton(HintTextId);
        Assert.Equal(0, Player.PipeOutTips);
        // The first press took the only hint. With none left, this one leads to the offer of a
        // clip, and 0 + 5 makes the 5 below.
        game.PressButton(HintTextId);
        game.PressClipButton();
        game.Advance(ClipSeconds);
        Assert.Equal(5, Player.PipeOutTips);
    }

    [Fact]
    public void A_hint_that_solves_the_level_is_spent_before_the_win_is_reported()
    {
        Player.PipeOutTips = 2;
        // Stays null until the win is reported, so a win that is never reported fails the test
        // too.
        int? hintsAtWin = null;
        new PipeOutPanel(game).LoadGame(PipeOutType.Event).Won = () => hintsAtWin = Player.PipeOutTips;
        // This cell is left wrong while all others that count are put right, so the one hint has
        // to solve the level.
        var lastCell = BoardView.Cells.Last(cell => !cell.Redundant && !cell.IsInRightRotation);
        foreach (var cell in BoardView.Cells.Where(cell => !cell.Redundant && cell != lastCell))
            while (!cell.IsInRightRotation) BoardView.TurnCell(cell);

        game.PressButton(HintTextId);

        // One of two hints is gone by the time Won runs. A 2 would mean that the win was reported
        // before the hint was taken.
        Assert.Equal(1, hintsAtWin);
    }

    [Fact]
    public void The_keyboard_alone_turns_a_cell_and_undoes_the_turn()
    {
        Open(PipeOutType.Event);
        var cell = BoardView.Cells[1];
        var before = cell.RotationValue;
        // Two presses of Right reach the cell at index 1, not 2: the first one only brings the
        // selection onto the board.
        foreach (var key in new[] { Key.Right, Key.Right, Key.Enter }) game.PressKey(key, thenWait: 0);
        Assert.NotEqual(before, cell.RotationValue);
        game.PressKey(Key.Z, thenWait: 0);
        Assert.Equal(before, cell.RotationValue);
    }

    /// <summary>The played board, not the small example beside it.</summary>
    PipeBoardView BoardView => game.Root.All<PipeBoardView>().First(board => board.Cells.Count > 3);

    /// <summary>
    /// A certificate that the test has already set is kept. The end action is attached after
    /// loading, so it has to be in place before anything is solved.
    /// </summary>
    void Open(PipeOutType type)
    {
        if (type == PipeOutType.Certificate) Player.cer ??= new Certificate();
        var puzzle = new PipeOutPanel(game).LoadGame(type, () => callbacks.Add("exit"));
        puzzle.endAction = won => callbacks.Add($"won {won}");
        game.Advance(.1);
    }

    void Solve()
    {
        // Turning stops as soon as the game is over, even if a cell is not yet in its listed
        // rotation.
        foreach (var cell in BoardView.Cells.Where(cell => !cell.Redundant))
            while (!cell.IsInRightRotation && !BoardView.IsGameOver) BoardView.TurnCell(cell);
    }
}
