/*
 * Plays an endless demonstration on a board that the player cannot turn. Entering the stage runs
 * the Play coroutine, which turns each wrong cell with the hand, waits, then swaps the board for a
 * fresh one built from the same level. The view takes its size from the first board.
 */
namespace LanternStreet.Game.MiniGames.Puzzle.Pipes;

/// <summary>Demonstrates a rule: an animated hand solves a small board in a loop.</summary>
sealed class PipeExampleView : Node
{
    const float HandMoveSeconds = .5f;
    const float PauseBeforeSolving = 1.2f;
    const float PauseAfterTurn = .3f;
    const float PauseAfterSolving = 2.6f;

    readonly GameStage game;
    readonly Level level;
    readonly DemoHandPicture hand = new();
    PipeBoardView boardView;

    public PipeExampleView(GameStage game, Level level, SKSize maxSize)
    {
        this.game = game;
        this.level = level;
        boardView = AddChild(CreateBoard(maxSize));
        Width = boardView.Width;
        Height = boardView.Height;
        Add(hand);
    }

    (float X, float Y) HandRestPosition => (Width - DemoHandPicture.Size, Height - DemoHandPicture.Size);

    protected override void OnEnterStage() => Run(Play());

    PipeBoardView CreateBoard(SKSize maxSize) => new(game, level, maxSize, isInteractive: false);

    IEnumerable<Wait> Play()
    {
        while (true)
        {
            hand.X = HandRestPosition.X;
            hand.Y = HandRestPosition.Y;
            yield return PauseBeforeSolving;
            foreach (var cell in boardView.Cells)
            {
                // A cell may need up to three quarter turns, so it is clicked repeatedly. The
                // board can be solved while a decoy is still wrong, and a solved board accepts no
                // moves, so IsGameOver must end the loop.
                while (!cell.IsInRightRotation && !boardView.IsGameOver)
                {
                    yield return hand.PointTo(boardView.CenterOf(cell), HandMoveSeconds);
                    hand.ShowClick();
                    boardView.TurnCell(cell);
                    yield return PauseAfterTurn;
                }
            }
            yield return hand.MoveTo(HandRestPosition.X, HandRestPosition.Y, HandMoveSeconds, Ease.InOutQuad);
            yield return PauseAfterSolving;
            boardView.Remove();
            boardView = AddChild(CreateBoard(new SKSize(Width, Height)));
            // The new board was added after the hand and would otherwise cover it.
            hand.BringToFront();
        }
    }
}
