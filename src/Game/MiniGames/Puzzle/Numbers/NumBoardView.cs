using LanternStreet.Core.MiniGames.Numbers;
using LanternStreet.Core.MiniGames.Sudoku;
using LanternStreet.Game.MiniGames.Puzzle.Sudoku;

namespace LanternStreet.Game.MiniGames.Puzzle.Numbers;

/// <summary>Shows a <see cref="NumSingle"/> as a wooden board with chips, and passes the player's moves to it.</summary>
public sealed class NumBoardView : Node
{
    const float Rim = 28;
    const float BoxLine = 6;
    const float WaveStepSeconds = .05f;
    const float GridSize = SudokuGrid.Size * NumCell.Size;

    public const float BoardSize = GridSize + 2 * Rim;

    readonly NumSingle board;
    readonly NumCell[] cells;
    int selectedCell = -1;

    /// <summary>Called when the player has put a chip on the board or taken one away.</summary>
    public Action? Changed { get; init; }

    public NumBoardView(NumSingle board)
    {
        this.board = board;
        Width = BoardSize;
        Height = BoardSize;
        var grid = AddChild(new Node { X = Rim, Y = Rim });
        cells = [.. Enumerable.Range(0, SudokuGrid.CellCount).Select(cell =>
            grid.AddChild(new NumCell(board, cell, Put) { Name = $"numbers.cell{cell}", Pressed = SelectOrTake }))];
        ShowDigits();
        // So that the first digit can be typed at once.
        Select(Enumerable.Range(0, SudokuGrid.CellCount).FirstOrDefault(cell => board[cell] == 0, -1));
    }

    /// <summary>Puts a digit into the selected cell, or empties it with 0.</summary>
    public void PutIntoSelected(int digit)
    {
        if (selectedCell >= 0) Put(selectedCell, digit);
    }

    public void Select(int cell)
    {
        selectedCell = cell;
        MarkCells();
    }

    /// <summary>Shows the digits as they are on the board.</summary>
    public void ShowDigits()
    {
        foreach (var cell in cells) cell.ShowDigit();
        MarkCells();
    }

    /// <summary>Lets the chips jump in a wave from the top left corner.</summary>
    public void PlaySolvedAnimation()
    {
        selectedCell = -1;
        MarkCells();
        foreach (var (index, cell) in cells.Index())
        {
            var distance = SudokuGrid.RowOf(index) + SudokuGrid.ColumnOf(index);
            cell.After(distance * WaveStepSeconds, () => cell.Pop(.2f, .35f));
        }
        this.Burst(ParticleStyle.Confetti, 90);
    }

    /// <summary>Handles a digit, an arrow or the key that empties a cell. Returns false for any other key.</summary>
    public bool HandleKey(Key key)
    {
        if (SudokuKeys.DigitOf(key) is not 0 and var digit) PutIntoSelected(digit);
        else if (key is Key.Backspace or Key.Delete) PutIntoSelected(0);
        else if (Stage.Focus == null && SudokuKeys.CellTowards(selectedCell, key) is { } cell) Select(cell);
        else return false;
        return true;
    }

    protected override void Draw(SKCanvas canvas)
    {
        canvas.Shadow(0, 0, Width, Height, Corner.Card, 22, .5f, 16);
        canvas.Box(0, 4, Width, Height, Colors.Rgb(0x5a3424), Corner.Card);
        canvas.GradientBox(0, 0, Width, Height - 4, Colors.Rgb(0xc08a5a), Colors.Rgb(0xa87045), Corner.Card);
        canvas.Box(Rim - 6, Rim - 6, GridSize + 12, GridSize + 12, Colors.Rgb(0x8f5f41), Corner.Chip + 4);
        for (var line = 1; line < 3; line++)
        {
            var position = Rim + line * GridSize / 3;
            canvas.Line(position, Rim, position, Rim + GridSize, Colors.Rgb(0xe0b283), BoxLine);
            canvas.Line(Rim, position, Rim + GridSize, position, Colors.Rgb(0xe0b283), BoxLine);
        }
    }

    /// <summary>A click on a chip that is selected already takes it off the board.</summary>
    void SelectOrTake(int cell)
    {
        if (cell == selectedCell) Put(cell, 0);
        else Select(cell);
    }

    void Put(int cell, int digit)
    {
        if (!board.Put(cell, digit)) return;
        Stage.Sound.Play(digit == 0 ? Sfx.Drop : Sfx.BlockPlace);
        ShowDigits();
        Changed?.Invoke();
    }

    void MarkCells()
    {
        foreach (var (index, cell) in cells.Index()) cell.Mark = MarkOf(index);
    }

    CellMark MarkOf(int cell)
    {
        if (selectedCell < 0) return CellMark.None;
        if (cell == selectedCell) return CellMark.Selected;
        if (board[cell] != 0 && board[cell] == board[selectedCell]) return CellMark.SameDigit;
        return SudokuGrid.Peers[selectedCell].Contains(cell) ? CellMark.InLine : CellMark.None;
    }
}
