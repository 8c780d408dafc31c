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
    readonly Hand hand = new();
    PipeBoard board;

    public PipeExampleView(GameStage game, Level level, SKSize maxSize)
    {
        this.game = game;
        this.level = level;
        board = AddChild(CreateBoard(maxSize));
        Width = board.Width;
        Height = board.Height;
        Add(hand);
    }

    (float X, float Y) HandRestPosition => (Width - Hand.Size, Height - Hand.Size);

    protected override void OnEnterStage() => Run(Play());

    PipeBoard CreateBoard(SKSize maxSize) => new(game, level, maxSize, alone: true);

    IEnumerable<Wait> Play()
    {
        while (true)
        {
            hand.X = HandRestPosition.X;
            hand.Y = HandRestPosition.Y;
            yield return PauseBeforeSolving;
            foreach (var cell in board.Cells)
                while (!cell.IsInRightRotation && !board.IsGameOver)
                {
                    var center = board.MiddleOf(cell);
                    yield return hand.MoveTo(center.X - 12, center.Y - 4, HandMoveSeconds, Ease.InOutQuad);
                    hand.Pop(-.2f, .25f);
                    board.TurnCell(cell);
                    yield return PauseAfterTurn;
                }
            yield return hand.MoveTo(HandRestPosition.X, HandRestPosition.Y, HandMoveSeconds, Ease.InOutQuad);
            yield return PauseAfterSolving;
            board.Remove();
            board = AddChild(CreateBoard(new SKSize(Width, Height)));
            hand.BringToFront();
        }
    }
}
