using LanternStreet.Core.MiniGames.Match3;

namespace LanternStreet.Game.MiniGames.Puzzle.Match3;

/// <summary>Demonstrates the rules: a hand makes four in a row, and then swaps the striped piece into another match.</summary>
sealed class Match3ExampleView : Node
{
    const float HandSeconds = .6f;
    const float PauseSeconds = 1;
    const float ViewWidth = 480;
    const float ViewHeight = 400;

    static readonly string[] Level =
    [
        "moves 9", "colours 5", "field", "target score 9999",
        "layer", ".....", ".....", ".....", ".....",
    ];

    readonly DemoHandPicture hand = new();

    public Match3ExampleView()
    {
        Width = ViewWidth;
        Height = ViewHeight;
        ClipsChildren = true;
        ClipRadius = Corner.Picture;
        Add(hand);
    }

    protected override void OnEnterStage() => Run(Play());

    IEnumerable<Wait> Play()
    {
        var data = LevelReader.Parse("example", Level, 1);
        var sprites = new Match3Sprites(Stage);
        while (true)
        {
            // The same seed every time, so that the same moves are shown.
            var level = new LevelManager(data, new Random(3));
            var view = AddChild(new Match3FieldView(sprites, level.Field, isInteractive: false));
            view.Pivot = default;
            view.Scale = Math.Min((Width - 40) / view.Width, (Height - 40) / view.Height);
            view.X = (Width - view.Width * view.Scale) / 2;
            view.Y = (Height - view.Height * view.Scale) / 2;
            hand.BringToFront();
            hand.X = Width - DemoHandPicture.Size;
            hand.Y = Height - DemoHandPicture.Size;
            for (var moves = 0; moves < 3 && level.FindMove() is { } move; moves++)
            {
                yield return PauseSeconds;
                yield return hand.PointTo(PointIn(view, move.First), HandSeconds);
                hand.ShowClick();
                hand.PointTo(PointIn(view, move.Second), HandSeconds / 2);
                var turn = level.Swap(move)!;
                yield return view.Run(view.PlaySwap(move, isRefused: false));
                yield return view.Run(view.Play(turn, 0, turn.Passes.Count));
                view.Refresh();
            }
            yield return PauseSeconds;
            view.Remove();
        }
    }

    static SKPoint PointIn(Match3FieldView view, Square square)
    {
        var center = view.CenterOf(square);
        return new SKPoint(view.X + center.X * view.Scale, view.Y + center.Y * view.Scale);
    }

    protected override void Draw(SKCanvas canvas) =>
        canvas.GradientBox(0, 0, Width, Height, Colors.Rgb(0x1f2358), Colors.Rgb(0x3b3475));
}
