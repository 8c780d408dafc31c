/*
 * Checks how the ball rolls, jumps, dies and reaches the goal, step by step and without any
 * drawing. Small levels are written as rows of signs, which Start turns into placed tiles and a
 * BallPlayer. Run then steps that player to the end and joins the events of all steps, while tests
 * about exact timing call Step themselves. One more test loads the real level files and replays
 * the jumps that BallSolver finds for them.
 */
using LanternStreet.Core.MiniGames.Ball;

namespace LanternStreet.Tests.Core.MiniGames.Ball;

/// <summary>Lets the ball run through small levels, which are drawn with a sign for each tile.</summary>
public class BallPlayerTests
{
    /// <summary>
    /// The position of a sign is its tile number, so '=' stands for 5 and the order must not
    /// change. The '#' is the exception: Start gives it BallTiles.FirstRoof instead.
    /// </summary>
    const string Signs = ".SF^v=~><#";

    [Theory]
    [InlineData("S........F", BallLoss.None)]
    [InlineData("S....#...F", BallLoss.Wall)]
    [InlineData("S....^...F", BallLoss.Spike)]
    [InlineData("S....~...F", BallLoss.None)] // steam only hides the ball
    [InlineData("F..S...<..", BallLoss.None)] // the ball turns back
    [InlineData("S.........", BallLoss.PastGoal)]
    [InlineData("S.........", BallLoss.Fall, "####......")]
    [InlineData("S.........", BallLoss.Fall, "####..####")] // it touches the far side of the gap on its way down
    public void The_ball_runs_until_something_ends_the_run(string row, BallLoss loss, string roof = "##########")
    {
        var (ball, events) = Run(row, roof);
        // IsAtGoal must be true exactly when there is no loss, so a run that merely stops at the
        // step limit fails here.
        Assert.Equal((loss, loss == BallLoss.None), (ball.Loss, ball.IsAtGoal));
        Assert.True(events.HasFlag(loss == BallLoss.None ? BallEvents.Cleared : BallEvents.Died));
    }

    [Fact]
    public void A_jump_leads_over_a_gap_and_onto_a_higher_roof()
    {
        string[] level = ["..........", ".........F", "S.....####", "####..####"];

        Assert.True(Run(level, jumpAt: 3).Ball.IsAtGoal);
        // The gap begins at column 4, so a ball that waits for column 9 meets it without having
        // jumped.
        Assert.True(Run(level, jumpAt: 9).Ball.IsDead);
    }

    [Fact]
    public void A_jump_that_is_pressed_too_early_or_too_late_by_a_moment_still_counts()
    {
        var ball = Start("S.....F", "###....");
        while (ball.X < 2.5f) ball.Step(false);
        // The roof ends at 2.5, half a tile after the centre of column 2. One more step takes the
        // ball off the ground, and a press must still make it jump.
        ball.Step(false);
        Assert.False(ball.IsOnGround);
        Assert.Equal(BallEvents.Jumped, ball.Step(true));

        ball = Start("S..............F", "################");
        ball.Step(false);
        // This jump only brings the ball into the air. The loop below presses again on the way
        // down, below 1.2, and the condition on Steps keeps the rise from counting as such a
        // press.
        ball.Step(true);
        var events = BallEvents.None;
        while (ball.Y > .4f || !events.HasFlag(BallEvents.Landed)) events = ball.Step(ball.Y < 1.2f && ball.Steps > 20);
        // Nothing is pressed in this step, so the jump can only come from the press before the
        // landing.
        Assert.Equal(BallEvents.Jumped, ball.Step(false));
    }

    [Fact]
    public void A_red_platform_is_gone_half_a_second_after_the_first_touch()
    {
        // The ball crosses the platform, turns, and finds a hole.
        var (ball, events) = Run("F....S.........<..", "#######===########");
        Assert.True(events.HasFlag(BallEvents.PlatformTouched));
        Assert.True(ball.IsDead);
        // The platform covers columns 7 to 9, so the ball died at the hole and not somewhere else
        // on its way back to the goal in column 0.
        Assert.InRange(ball.X, 6, 10);
    }

    [Fact]
    public void Steam_hides_the_ball_once_until_it_is_visible_again()
    {
        var ball = Start("S..~~~~..........~....F", new string('#', 23));
        var hidden = new List<int>();
        while (!ball.IsOver)
        {
            if (ball.Step(false).HasFlag(BallEvents.Hidden)) hidden.Add(ball.Steps);
        }
        // The four steam tiles in columns 3 to 6 count as one hiding, and the single one in column
        // 17 as the second.
        Assert.Equal(2, hidden.Count);
        Assert.True(hidden[1] - hidden[0] >= BallPlayer.StepsOfFading);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    [InlineData(5)]
    [InlineData(6)]
    [InlineData(7)]
    [InlineData(8)]
    [InlineData(9)]
    [InlineData(10)]
    [InlineData(50)]
    [InlineData(100)]
    public void A_level_can_be_cleared_with_a_tenth_of_a_second_of_slack_for_each_jump(int number)
    {
        var level = LevelLoader.Load(Path.Combine(ContentFixture.Folder, LevelLoader.Folder), number);

        var jumps = BallSolver.Solve(level)!;

        Assert.NotEmpty(jumps);
        // The solver names a jump by the number of steps done before it, so Steps is read before
        // Step raises it.
        var ball = new BallPlayer(level);
        while (!ball.IsOver) ball.Step(jumps.Contains(ball.Steps));
        Assert.True(ball.IsAtGoal);
    }

    static (BallPlayer Ball, BallEvents Events) Run(params string[] rows) => Run(rows, jumpAt: float.MaxValue);

    /// <summary>Runs until the end, and jumps once at a place. Returns all that has happened.</summary>
    static (BallPlayer Ball, BallEvents Events) Run(string[] rows, float jumpAt)
    {
        var ball = Start(rows);
        // The press is repeated from jumpAt on until a jump has happened, and never after that.
        // The limit of 1000 steps ends the loop even if the ball never does.
        var events = BallEvents.None;
        while (!ball.IsOver && ball.Steps < 1000) events |= ball.Step(ball.X >= jumpAt && !events.HasFlag(BallEvents.Jumped));
        return (ball, events);
    }

    static BallPlayer Start(params string[] rows)
    {
        // The last row lies at BallLevel.BottomRow and each row above it one higher. Dots make no
        // tile.
        var tiles =
            from row in rows.Index()
            from column in row.Item.Index()
            where column.Item != '.'
            let gid = column.Item == '#' ? BallTiles.FirstRoof : Signs.IndexOf(column.Item)
            select new PlacedTile(column.Index, BallLevel.BottomRow + rows.Length - 1 - row.Index, gid);
        return new BallPlayer(new BallLevel(rows[0].Length, rows.Length, [.. tiles]));
    }
}
