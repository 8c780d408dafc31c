/*
 * Plays the solution of an example level in an endless loop, beside its swatch. Each round builds
 * a fresh board, gets the presses from PatternSolver, and for each one moves the hand, shows a
 * click and presses the roller.
 */
using LanternStreet.Core.MiniGames.Pattern;

namespace LanternStreet.Game.MiniGames.Puzzle.Pattern;

/// <summary>Demonstrates the colour pattern puzzle: an animated hand dyes the cloth beside its pattern.</summary>
sealed class PatternExampleView : Node
{
    const float Size = 440;
    const float BoardScale = .56f;
    const float SwatchSize = 100;
    const float HandMoveSeconds = .6f;
    const float PauseAfterPress = .9f;
    const float PauseAtEnd = 1.6f;

    readonly PatternLevel level;
    readonly DemoHandPicture hand = new();

    public PatternExampleView(PatternLevel level)
    {
        this.level = level;
        Width = Size + SwatchSize + Gap.Edge;
        Height = Size;
    }

    protected override void OnEnterStage() => Run(Play());

    IEnumerable<Wait> Play()
    {
        while (true)
        {
            // Removes the dyed board and also the hand, which is why the hand is added again
            // below, on top of the new board.
            Clear();
            Add(new PatternSwatch(level, SwatchSize) { Y = (Size - SwatchSize) / 2 });
            // Laid out at 440 / .56, about 786, and then scaled down to 440. The pivot at the
            // corner keeps X valid as the left edge.
            var board = AddChild(new PatternBoardView(level, new SKSize(Size / BoardScale, Size / BoardScale))
            {
                IsInteractive = false,
                Pivot = default,
                Scale = BoardScale,
                X = SwatchSize + Gap.Edge,
            });
            Add(hand);
            // The example level must have a solution, as null is not handled here.
            foreach (var press in PatternSolver.Solve(level)!)
            {
                var center = board.CenterOf(press);
                yield return hand.PointTo(new SKPoint(board.X + center.X * BoardScale, center.Y * BoardScale), HandMoveSeconds);
                hand.ShowClick();
                board.Press(press);
                // Longer than the .6 seconds of a whole roll, so the roller is home before its
                // centre is read again.
                yield return PauseAfterPress;
            }
            yield return PauseAtEnd;
        }
    }
}
