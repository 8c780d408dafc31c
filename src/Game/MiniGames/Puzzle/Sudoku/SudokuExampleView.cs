/*
 * Plays a looping sudoku demonstration on a scaled-down board view. Each round builds a new board
 * from the solution string with a few cells left empty, then moves the hand to each of them,
 * selects it and asks the board for a hint. The hand is only a picture: the board is changed
 * directly, and the view is refreshed after each change.
 */
using LanternStreet.Core.MiniGames.Sudoku;

namespace LanternStreet.Game.MiniGames.Puzzle.Sudoku;

/// <summary>Demonstrates the sudoku: an animated hand fills the last cells of a board in a loop.</summary>
sealed class SudokuExampleView : Node
{
    const float BoardScale = .56f;
    const float HandMoveSeconds = .5f;
    const float PauseAfterClick = .3f;
    const float PauseAtEnd = 1.2f;

    const string Solution = "534678912672195348198342567859761423426853791713924856961537284287419635345286179";

    /// <summary>The cells that the hand fills: one that ends a row, one that ends a column, and one that ends a box.</summary>
    static readonly int[] EmptyCells = [13, 29, 60];

    readonly DemoHandPicture hand = new();

    public SudokuExampleView()
    {
        Width = SudokuBoardView.BoardSize * BoardScale + 2 * Gap.Block;
        Height = Width;
        ClipsChildren = true;
        IsScenery = true;
    }

    protected override void OnEnterStage() => Run(Play());

    protected override void Draw(SKCanvas canvas) => canvas.Box(0, 0, Width, Height, Colors.Rgb(0xfbf3e0), Corner.Card);

    IEnumerable<Wait> Play()
    {
        while (true)
        {
            var board = new SudokuBoard(CreateLevel());
            var view = new SudokuBoardView(board) { X = Gap.Block, Y = Gap.Block, Pivot = default, Scale = BoardScale };
            Clear();
            Add(view);
            // Clear took the hand out as well, so it is added again, after the view, to lie above
            // it.
            Add(hand);
            foreach (var cell in EmptyCells)
            {
                var center = view.CenterOf(cell);
                // CenterOf gives unscaled board coordinates. Cell 13 has its centre at 414, 138,
                // which becomes about 232, 77 before the view's offset is added.
                yield return hand.PointTo(new SKPoint(view.X + center.X * BoardScale, view.Y + center.Y * BoardScale), HandMoveSeconds);
                hand.ShowClick();
                board.Select(cell);
                view.UpdateAllBlockUI();
                yield return PauseAfterClick;
                board.GetHint();
                view.UpdateAllBlockUI();
                yield return PauseAfterClick;
            }
            yield return PauseAtEnd;
        }
    }

    static DataGame CreateLevel() => new() { blocks = [.. Solution.Select(CreateBlock)] };

    /// <summary>
    /// For cell 13 the character is 9, so the block starts with num 0, can be edited and keeps 9 in
    /// andNum.
    /// </summary>
    static DataBlock CreateBlock(char digit, int cell)
    {
        var isEmpty = EmptyCells.Contains(cell);
        return new DataBlock { num = isEmpty ? 0 : digit - '0', canEdit = isEmpty, andNum = digit - '0' };
    }
}
