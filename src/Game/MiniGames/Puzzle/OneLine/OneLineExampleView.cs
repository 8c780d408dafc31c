using LanternStreet.Core.MiniGames.OneLine;

namespace LanternStreet.Game.MiniGames.Puzzle.OneLine;

/// <summary>Demonstrates the one-line puzzle: an animated hand draws a level again and again.</summary>
sealed class OneLineExampleView : Node
{
    const float Size = 440;
    const float BoardScale = .5f;
    const float HandMoveSeconds = .45f;
    const float PauseAtStart = .6f;
    const float PauseAtEnd = 1.8f;

    readonly OneLineLevel level;
    readonly DemoHandPicture hand = new();

    public OneLineExampleView(OneLineLevel level)
    {
        this.level = level;
        Width = Size;
        Height = Size;
        ClipsChildren = true;
    }

    protected override void OnEnterStage() => Run(Play());

    protected override void Draw(SKCanvas canvas) =>
        canvas.GradientBox(0, 0, Width, Height, Colors.Rgb(0x1f1a49), Colors.Rgb(0x4a3b7c), Corner.Card);

    IEnumerable<Wait> Play()
    {
        while (true)
        {
            Clear();
            var board = AddChild(new OneLineBoardView(level, ThemeO.Themes[0], new SKSize(Size / BoardScale, Size / BoardScale))
            {
                IsInteractive = false,
                Touchable = false,
                Pivot = default,
                Scale = BoardScale,
            });
            Add(hand);
            var first = level.Solution[0].From;
            yield return hand.PointTo(PointOf(first), HandMoveSeconds);
            board.StartAt(first);
            yield return PauseAtStart;
            foreach (var step in level.Solution)
            {
                yield return hand.PointTo(PointOf(step.To), HandMoveSeconds);
                board.TryDrawTo(step.To);
            }
            yield return PauseAtEnd;

            SKPoint PointOf(int dot) => new(board.PositionOf(dot).X * BoardScale, board.PositionOf(dot).Y * BoardScale);
        }
    }
}
