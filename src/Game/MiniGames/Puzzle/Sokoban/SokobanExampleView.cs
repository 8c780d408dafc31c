/*
 * Plays a looping demonstration of box pushing. When the view enters the stage, Play builds a
 * fresh board and a non-interactive view, feeds it the fixed list of moves at a steady pace, runs
 * the solved animation and begins again.
 */
using LanternStreet.Core.MiniGames.Sokoban;

namespace LanternStreet.Game.MiniGames.Puzzle.Sokoban;

/// <summary>Demonstrates the box pushing: the courier solves a small level in a loop.</summary>
sealed class SokobanExampleView : Node
{
    const float StepPause = .32f;
    const float PauseAtEnd = 1.4f;

    static readonly SokobanMap map = SokobanMap.Parse("example", """
        1,1,1,1,1,1
        1,0,0,0,0,1
        1,2,3,0,0,1
        1,0,0,0,5,1
        1,1,1,1,1,1
        """);

    /// <summary>
    /// The moves fit the map above and Play never checks the result, so a change to either needs
    /// the other checked.
    /// </summary>
    static readonly Direction[] Solution = [Direction.RIGHT, Direction.RIGHT, Direction.UP, Direction.RIGHT, Direction.DOWN];

    public SokobanExampleView()
    {
        Width = 560;
        Height = 480;
        ClipsChildren = true;
    }

    protected override void OnEnterStage() => Run(Play());

    protected override void Draw(SKCanvas canvas) => canvas.Box(0, 0, Width, Height, Colors.Rgb(0x6d7f9e), Corner.Card);

    IEnumerable<Wait> Play()
    {
        while (true)
        {
            // The parsed map is shared by all rounds; the new board is what puts everything back
            // at the start.
            var view = new SokobanBoardView(map, new SokobanBoard(map), new SKSize(Width - Gap.Wide, Height - Gap.Huge))
            {
                IsInteractive = false,
            };
            view.X = (Width - view.Width) / 2;
            view.Y = (Height - view.Height) / 2 + Gap.Block;
            Clear();
            Add(view);
            yield return PauseAtEnd;
            foreach (var direction in Solution)
            {
                view.Move(direction);
                yield return StepPause;
            }
            view.PlaySolvedAnimation();
            yield return PauseAtEnd;
        }
    }
}
