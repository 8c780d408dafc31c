/*
 * Plays a pipe level by itself in an endless loop. Once the node is entered, a coroutine leads the
 * hand from cell to cell and turns each until it lies right, then swaps the solved board for a new
 * one built from the same level. Hand and board are siblings, so the order in which they are added
 * matters.
 */
namespace LanternStreet.Game.MiniGames.Puzzle.Pipes;

/// <summary>A small board that a hand solves again and again: what is seen needs no explanation.</summary>
sealed class Example : Node
{
    const float TimeToReach = .5f;
    const float TimeToLook = 1.2f;
    const float TimeToEnjoy = 2.6f;

    readonly GameStage game;
    readonly Level level;
    readonly Hand hand = new();
    PipeBoard board;

    public Example(GameStage game, Level level, SKSize room)
    {
        this.game = game;
        this.level = level;
        board = Put(Board(room));
        Width = board.Width;
        Height = board.Height;
        Add(hand);
    }

    (float X, float Y) HandRests => (Width - Hand.Size, Height - Hand.Size);

    protected override void Entered() => Run(Play());

    PipeBoard Board(SKSize room) => new(game, level, room, alone: true);

    IEnumerable<Wait> Play()
    {
        while (true)
        {
            (hand.X, hand.Y) = HandRests;
            yield return TimeToLook;
            // Cells that already lie right are passed over, and as soon as the board is solved the
            // rest stay as they are.
            foreach (var cell in board.Cells)
                while (!cell.IsInRightRotation && !board.IsGameOver)
                {
                    var place = board.MiddleOf(cell);
                    yield return hand.MoveTo(place.X - 12, place.Y - 4, TimeToReach, Ease.InOutQuad);
                    hand.Pop(-.2f, .25f);
                    board.TurnCell(cell);
                    yield return .3f;
                }
            yield return hand.MoveTo(HandRests.X, HandRests.Y, TimeToReach, Ease.InOutQuad);
            yield return TimeToEnjoy;
            board.Remove();
            board = Put(Board(new SKSize(Width, Height)));
            // The new board was added after the hand and would otherwise cover it.
            hand.BringToFront();
        }
    }
}
