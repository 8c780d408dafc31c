using LanternStreet.Core.MiniGames.Sudoku;

namespace LanternStreet.Game.MiniGames.Puzzle.Sudoku;

/// <summary>How a cell is marked.</summary>
enum CellMark
{
    None,

    /// <summary>In the row, column or box of the selected cell.</summary>
    InLine,

    /// <summary>Holds the same digit as the selected cell.</summary>
    SameDigit,
    Selected,
}

/// <summary>A cell of the sudoku: a printed digit, one in pencil, or the pencil marks.</summary>
sealed class SudokuCellView : Node
{
    public const float Size = 92;

    const float DigitHeight = 56;
    const float MarkHeight = 21;
    const float MarkStep = 28;
    const float WriteSeconds = .22f;

    static readonly SKPoint Center = new(Size / 2, Size / 2);
    static readonly TextStyle Printed = new(60, Bold: true, Serif: true, Leading: 1);
    static readonly SKColor PrintColor = Colors.Rgb(0x3a3029);
    static readonly SKColor PencilColor = Colors.Rgb(0x2f59a8);
    static readonly SKColor MarkColor = Colors.Rgb(0x5c6485);
    static readonly SKColor WrongColor = Colors.Rgb(0xc7304e);
    static readonly SKColor MarkerColor = Colors.Rgb(0xffd84d);

    readonly Block block;
    int shownDigit;
    int shownMarks;
    float progress = 1;

    public CellMark Mark { get; set => SetAndRedraw(ref field, value); }

    /// <summary>Whether the digit repeats in its row, column or box.</summary>
    public bool IsWrong { get; set => SetAndRedraw(ref field, value); }

    /// <summary>The light that runs over a solved board, from 0 to 1.</summary>
    public float Shine { get; set => SetAndRedraw(ref field, value); }

    /// <summary>The point of the pencil, in this node's coordinates.</summary>
    public SKPoint PencilTip { get; private set; }

    public SudokuCellView(Block block)
    {
        this.block = block;
        Width = Size;
        Height = Size;
        X = SudokuGrid.ColumnOf(block.Index) * Size;
        Y = SudokuGrid.RowOf(block.Index) * Size;
        shownDigit = block.num;
        shownMarks = block.Marks;
    }

    /// <summary>Shows the block's current digit and marks. Returns the animation of a digit that is being written, or null.</summary>
    public Motion? ShowBlock()
    {
        if (shownDigit == block.num && shownMarks == block.Marks) return null;
        var isWritten = block.num != 0 && block.num != shownDigit;
        shownDigit = block.num;
        shownMarks = block.Marks;
        StopMotions(nameof(ShowBlock));
        progress = 1;
        Redraw();
        if (!isWritten) return null;
        return Animate(WriteSeconds, value =>
        {
            progress = value;
            Redraw();
        }, Ease.Linear).Named(nameof(ShowBlock));
    }

    protected override void Draw(SKCanvas canvas)
    {
        DrawBackground(canvas);
        if (Shine > 0) canvas.Box(0, 0, Size, Size, MarkerColor.Fade(Shine * .8f));
        if (shownDigit == 0) DrawMarks(canvas);
        else if (block.canEdit)
            PencilTip = PencilDigit.Draw(canvas, shownDigit, Center, DigitHeight, IsWrong ? WrongColor : PencilColor, progress);
        else DrawPrinted(canvas);
        if (IsWrong) DrawWrongLine(canvas);
    }

    void DrawBackground(SKCanvas canvas)
    {
        var color = Mark switch
        {
            CellMark.Selected => MarkerColor.Fade(.85f),
            CellMark.SameDigit => MarkerColor.Fade(.5f),
            CellMark.InLine => MarkerColor.Fade(.17f),
            _ => SKColors.Transparent,
        };
        if (IsWrong && Mark != CellMark.Selected) color = WrongColor.Fade(.16f);
        canvas.Box(0, 0, Size, Size, color);
        if (Mark == CellMark.Selected) canvas.Frame(4, 4, Size - 8, Size - 8, Colors.Rgb(0xb97a00), 4, 3);
    }

    void DrawPrinted(SKCanvas canvas)
    {
        var text = Paragraph.Layout($"{shownDigit}", Printed, Stage.Language);
        text.Draw(canvas, Size / 2, (Size - text.Height) / 2, PrintColor, Align.Center);
    }

    void DrawMarks(SKCanvas canvas)
    {
        for (var digit = 1; digit <= SudokuGrid.Size; digit++)
        {
            if ((shownMarks & SudokuGrid.SetOf(digit)) == 0) continue;
            var offset = new SKSize(((digit - 1) % 3 - 1) * MarkStep, ((digit - 1) / 3 - 1) * MarkStep);
            PencilDigit.Draw(canvas, digit, Center + offset, MarkHeight, MarkColor);
        }
    }

    /// <summary>A wavy red line under the digit, as a teacher draws it.</summary>
    static void DrawWrongLine(SKCanvas canvas)
    {
        const float Left = 22;
        const float Y = Size - 11;
        const float Wave = 12;
        using var builder = new SKPathBuilder();
        builder.MoveTo(Left, Y);
        for (var wave = 0; wave < 4; wave++)
        {
            var x = Left + wave * Wave;
            var height = wave % 2 == 0 ? -7 : 7;
            builder.QuadTo(x + Wave / 2, Y + height, x + Wave, Y);
        }
        using var path = builder.Detach();
        canvas.DrawPath(path, Ink.Stroke(WrongColor, 3));
    }
}
