using LanternStreet.Core.MiniGames.Ball;

namespace LanternStreet.Game.MiniGames.Arcade.Ball;

/// <summary>Demonstrates the ball escape: the hand clicks before each obstacle, in a loop.</summary>
sealed class BallExampleView : Node
{
    const float Zoom = .62f;
    const int Columns = 30;
    const int Rows = 8;
    const float SecondsAtGoal = 1;

    readonly BallLevel level = CreateLevel();
    readonly IReadOnlyList<int> jumps;
    readonly ShiftTask? task;
    readonly DemoHandPicture hand = new() { X = 250, Y = 320 };
    BallPlayer ball;

    /// <param name="task">What the game stands for in this shift, or null.</param>
    public BallExampleView(ShiftTask? task)
    {
        this.task = task;
        Width = 560;
        Height = 420;
        ClipsChildren = true;
        ClipRadius = Corner.Picture;
        jumps = BallSolver.Solve(level)!;
    }

    protected override void OnEnterStage() => Start();

    protected override void Draw(SKCanvas canvas) =>
        canvas.GradientBox(0, 0, Width, Height, Colors.Rgb(0x6a5aa0), Colors.Rgb(0xf2b48c));

    void Start()
    {
        Clear();
        ball = new BallPlayer(level);
        var view = AddChild(new BallLevelView(level, ball, Width, Height, Zoom, task));
        Add(hand);
        view.Tick(BallPlayer.StepsPerSecond, () =>
        {
            if (ball.IsOver) return;
            var jumps = this.jumps.Contains(ball.Steps);
            if (jumps) hand.ShowClick();
            view.ShowStep(ball, ball.Step(jumps));
            if (ball.IsOver) After(SecondsAtGoal, Start);
        });
    }

    /// <summary>Two roofs with a gap between them, a box of cacti and the letterbox.</summary>
    static BallLevel CreateLevel()
    {
        const int gapStart = 9;
        const int gapEnd = 12;
        var roofs =
            from x in Enumerable.Range(0, Columns)
            where x is < gapStart or >= gapEnd
            from y in Enumerable.Range(BallLevel.BottomRow, 3)
            select new PlacedTile(x, y, x < gapStart ? BallTiles.FirstRoof : BallTiles.FirstRoof + 1);
        return new BallLevel(Columns, Rows,
        [
            .. roofs,
            Thing(2, BallTile.PlayGenerator),
            Thing(18, BallTile.Spike),
            Thing(25, BallTile.WinFlag),
        ]);

        static PlacedTile Thing(int x, BallTile kind) => new(x, 2, BallTiles.GidOf(kind));
    }
}
