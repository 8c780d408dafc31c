using LanternStreet.Core.MiniGames.Numbers;
using LanternStreet.Core.MiniGames.Sudoku;
using LanternStreet.Game.MiniGames.Puzzle.Sudoku;

namespace LanternStreet.Game.MiniGames.Puzzle.Numbers;

/// <summary>A cell of the wooden board. A chip can be dropped on it.</summary>
sealed class NumCell : Node
{
    public const float Size = 92;

    const float Inset = 5;

    readonly NumSingle board;
    readonly int cell;
    int shownDigit;

    public Action<int>? Pressed { get; init; }

    public CellMark Mark { get; set => SetAndRedraw(ref field, value); }

    /// <summary>Whether a chip is held over the cell.</summary>
    public bool IsTarget { get; private set => SetAndRedraw(ref field, value); }

    public NumCell(NumSingle board, int cell, Action<int, int> dropped)
    {
        this.board = board;
        this.cell = cell;
        shownDigit = board[cell];
        Width = Size;
        Height = Size;
        X = SudokuGrid.ColumnOf(cell) * Size;
        Y = SudokuGrid.RowOf(cell) * Size;
        Touchable = true;
        AllowsRapidPresses = true;
        var target = DropTarget.For<DragNum>(_ => !board.IsGiven(cell), chip => dropped(cell, chip.Digit));
        DropTarget = target with { Hovered = dragged => IsTarget = dragged != null };
    }

    /// <summary>Shows the current digit. A new chip bounces into place.</summary>
    public void ShowDigit()
    {
        if (shownDigit == board[cell]) return;
        shownDigit = board[cell];
        Redraw();
        if (shownDigit != 0) this.Pop(.14f, .25f);
    }

    protected override void OnPress(Touch touch) => Pressed?.Invoke(cell);

    protected override void Draw(SKCanvas canvas)
    {
        const float Side = Size - 2 * Inset;
        if (shownDigit == 0)
        {
            canvas.Box(Inset, Inset, Side, Side, Colors.Rgb(0x6e4630), Corner.Chip);
            canvas.Box(Inset, Inset + 4, Side, Side - 4, Colors.Rgb(0x7d5138), Corner.Chip);
        }
        else DragNum.DrawChip(canvas, SKRect.Create(Inset, Inset, Side, Side), shownDigit, board.IsGiven(cell), Stage.Language);
        if (Mark == CellMark.InLine) canvas.Box(Inset, Inset, Side, Side, Colors.Rgb(0xffe6b8, .16f), Corner.Chip);
        if (Mark == CellMark.SameDigit) canvas.Frame(Inset, Inset, Side, Side, Colors.Rgb(0xffe6b8), Corner.Chip, 3);
        if (Mark == CellMark.Selected || IsTarget) canvas.Frame(Inset - 1, Inset - 1, Side + 2, Side + 2, Theme.Gold, Corner.Chip + 1, 5);
    }
}
