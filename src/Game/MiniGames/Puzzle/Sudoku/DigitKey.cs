using LanternStreet.Core.MiniGames.Sudoku;

namespace LanternStreet.Game.MiniGames.Puzzle.Sudoku;

/// <summary>A button that enters a digit. Dots show how many of the digit are still missing.</summary>
public sealed class DigitKey : Pressable
{
    const float KeyWidth = 126;
    const float KeyHeight = 100;
    const float DigitHeight = 50;
    const float NoteHeight = 30;
    const float DotStep = 11;

    static readonly SKColor InkColor = Colors.Rgb(0x2f59a8);

    readonly int digit;

    /// <summary>The number of cells that still lack the digit.</summary>
    public int Missing { get; set => SetAndRedraw(ref field, value); }

    /// <summary>Whether the button enters a pencil mark.</summary>
    public bool IsNote { get; set => SetAndRedraw(ref field, value); }

    public DigitKey(int digit)
    {
        this.digit = digit;
        Name = $"sudoku.{digit}";
        ClickSound = 0;
        AllowsRapidPresses = true;
        MinWidth = KeyWidth;
        MinHeight = KeyHeight;
        Surface = DrawKey;
    }

    void DrawKey(SKCanvas canvas, Element element)
    {
        var isDone = Missing <= 0;
        canvas.Shadow(2, 4, Width - 4, Height - 6, Corner.Picture, 5, .2f, 3);
        canvas.GradientBox(0, 0, Width, Height, Hovered ? SKColors.White : Colors.Rgb(0xfffaee), Colors.Rgb(0xf4e8cf), Corner.Picture);
        var height = IsNote ? NoteHeight : DigitHeight;
        PencilDigit.Draw(canvas, digit, new SKPoint(Width / 2, Height / 2 - Gap.Tight), height, InkColor.Fade(isDone ? .35f : 1));
        if (isDone) canvas.Icon("check", Width / 2, Height - Gap.Edge + Gap.Tiny, 22, Theme.Good);
        var firstDot = (Width - (Missing - 1) * DotStep) / 2;
        for (var dot = 0; dot < Missing; dot++)
            canvas.Dot(firstDot + dot * DotStep, Height - Gap.Block, 3, Colors.Rgb(0xa8957a));
    }

    /// <summary>Shows the digits that a board still lacks.</summary>
    public void Update(SudokuBoard board)
    {
        Missing = SudokuGrid.Size - board.blocks.Count(block => block.num == digit);
        IsNote = board.PencilOn;
    }
}
