/*
 * Draws a sudoku board from one cell view per block, with grid lines and a single shared pencil on
 * top. The view keeps no copy of the selection and does not watch the board: whoever changes the
 * board must call UpdateAllBlockUI afterwards. A click changes nothing here either; it only passes
 * a cell index to BlockClicked.
 */
using LanternStreet.Core.MiniGames.Sudoku;

namespace LanternStreet.Game.MiniGames.Puzzle.Sudoku;

/// <summary>Shows a <see cref="SudokuBoard"/> as a printed grid that is filled in by pencil. A click selects a cell.</summary>
public sealed class SudokuBoardView : Node
{
    public const float BoardSize = SudokuGrid.Size * SudokuCellView.Size;

    const float ThinLine = 2;
    const float ThickLine = 5;
    const float ShineStepSeconds = .045f;
    const float ShineSeconds = .5f;

    static readonly SKColor LineColor = Colors.Rgb(0x6b5a46);

    readonly SudokuBoard board;
    readonly SudokuCellView[] cells;
    readonly PencilView pencil = new();

    /// <summary>Called with the index of a cell that the player clicks.</summary>
    public Action<int>? BlockClicked { get; init; }

    public SudokuBoardView(SudokuBoard board)
    {
        this.board = board;
        Width = BoardSize;
        Height = BoardSize;
        Touchable = true;
        AllowsRapidPresses = true;
        // Clicks and marks use the position in board.blocks, but a cell places itself by its
        // block's Index, so both orders must agree. The lines and the pencil are added later to
        // lie above the cells.
        cells = [.. board.blocks.Select(block => AddChild(new SudokuCellView(block)))];
        Add(new GridLines { Width = BoardSize, Height = BoardSize });
        Add(pencil);
        UpdateAllBlockUI();
    }

    /// <summary>Shows the current digits and marks the cells that belong to the selected one.</summary>
    public void UpdateAllBlockUI()
    {
        foreach (var (index, cell) in cells.Index())
        {
            cell.Mark = MarkOf(index);
            cell.IsWrong = board.IsWoungInput(board.blocks[index]);
            // ShowBlock returns a motion only for a new digit other than 0, so erasing or changing
            // pencil marks does not bring out the pencil. If several digits change in one call,
            // the pencil follows the last.
            if (cell.ShowBlock() is { } writing) pencil.Follow(cell, writing);
        }
    }

    public SKPoint CenterOf(int index) => new(cells[index].X + SudokuCellView.Size / 2, cells[index].Y + SudokuCellView.Size / 2);

    /// <summary>Runs a light over the board from the top left corner.</summary>
    public void PlaySolvedAnimation()
    {
        foreach (var (index, cell) in cells.Index())
        {
            // Cells on the same diagonal light up together. Row 2, column 3 has distance 5 and
            // starts after .225 seconds; the sine takes the light up and back down.
            var distance = SudokuGrid.RowOf(index) + SudokuGrid.ColumnOf(index);
            cell.Mark = CellMark.None;
            cell.Animate(ShineSeconds, progress => cell.Shine = MathF.Sin(progress * MathF.PI), Ease.Linear)
                .Delay(distance * ShineStepSeconds);
        }
    }

    protected override void OnPress(Touch touch)
    {
        // Clamping keeps a touch on the far edge in the last column or row. A touch at 200, 100
        // gives column 2, row 1 and thus index 11.
        var column = Math.Clamp((int)(touch.X / SudokuCellView.Size), 0, SudokuGrid.Size - 1);
        var row = Math.Clamp((int)(touch.Y / SudokuCellView.Size), 0, SudokuGrid.Size - 1);
        BlockClicked?.Invoke(row * SudokuGrid.Size + column);
    }

    CellMark MarkOf(int index)
    {
        var selected = board.CurrentSelectedIndex;
        if (selected < 0) return CellMark.None;
        if (index == selected) return CellMark.Selected;
        var digit = board.blocks[index].num;
        // The test for 0 keeps empty cells from matching an empty selected cell. This check comes
        // before the one for peers, so an equal digit in the same row shows as SameDigit.
        if (digit != 0 && digit == board.blocks[selected].num) return CellMark.SameDigit;
        return SudokuGrid.Peers[selected].Contains(index) ? CellMark.InLine : CellMark.None;
    }

    sealed class GridLines : Node
    {
        protected override void Draw(SKCanvas canvas)
        {
            for (var line = 0; line <= SudokuGrid.Size; line++)
            {
                var thickness = line % 3 == 0 ? ThickLine : ThinLine;
                var position = line * SudokuCellView.Size;
                canvas.Line(position, 0, position, BoardSize, LineColor, thickness);
                canvas.Line(0, position, BoardSize, position, LineColor, thickness);
            }
        }
    }
}
