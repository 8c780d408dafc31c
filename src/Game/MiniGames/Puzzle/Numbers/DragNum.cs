/*
 * A chip with a digit for the box of NumBoardScreen. The static DrawChip paints a chip into given
 * bounds and needs no node, while Draw adds what belongs to the box: the dots and the gold frame
 * under the pointer. The chip knows nothing of the board: a click hands its digit to Pressed, and
 * the screen sets Missing.
 */
namespace LanternStreet.Game.MiniGames.Puzzle.Numbers;

/// <summary>A wooden chip of the box. Dragging it takes a copy, and a click puts it into the selected cell.</summary>
public sealed class DragNum : Node
{
    const float DotStep = 10;

    static readonly TextStyle DigitStyle = new(54, Bold: true, Serif: true, Leading: 1);
    static readonly SKColor MapleColor = Colors.Rgb(0xf3d6a0);
    static readonly SKColor WalnutColor = Colors.Rgb(0x8a5a3c);

    bool isHovered;

    public int Digit { get; }

    /// <summary>The number of cells that still lack the digit. Dots at the foot of the chip count them.</summary>
    public int Missing { get; set => SetAndRedraw(ref field, value); }

    public Action<int>? Pressed { get; init; }

    public DragNum(int digit, float size)
    {
        Digit = digit;
        Name = $"numbers.{digit}";
        Width = size;
        Height = size;
        Touchable = true;
        Drag = new Drag { DragsCopy = true };
    }

    /// <summary>Draws a chip. A given one is dark.</summary>
    public static void DrawChip(SKCanvas canvas, SKRect bounds, int digit, bool isGiven, Language language)
    {
        var color = isGiven ? WalnutColor : MapleColor;
        // The width serves as height too, so the bounds should be square.
        var side = bounds.Width;
        // This darker box shows as the thickness of the chip. It ends 3 below the bounds and the
        // face ends 3 above their foot, which leaves a strip of 6.
        canvas.Box(bounds.Left, bounds.Top + 3, side, side, color.Darken(.4f), Corner.Chip);
        canvas.GradientBox(bounds.Left, bounds.Top, side, side - 3, color.Lighten(.14f), color, Corner.Chip);
        for (var grain = 0; grain < 3; grain++)
        {
            // The digit shifts the grain, so chips differ but each looks the same at every redraw:
            // digit 3 has its lines at .24, .49 and .74 of the side, digit 5 at .30, .55 and .80.
            var y = bounds.Top + side * (.24f + grain * .25f + digit % 3 * .03f);
            canvas.Line(bounds.Left + side * .1f, y, bounds.Right - side * .1f, y + side * .03f, color.Darken(.2f).Fade(.35f), 2);
        }
        var text = Paragraph.Layout($"{digit}", DigitStyle, language);
        var top = bounds.MidY - text.Height / 2 - 1;
        // A pale copy just below the dark digit makes it look carved. It must be drawn first, or
        // it would cover the digit.
        if (!isGiven) text.Draw(canvas, bounds.MidX, top + 1.5f, SKColors.White.Fade(.6f), Align.Center);
        text.Draw(canvas, bounds.MidX, top, isGiven ? Colors.Rgb(0xfff3dc) : Colors.Rgb(0x54301c), Align.Center);
    }

    protected override void OnHover(bool over) => SetAndRedraw(ref isHovered, over);

    protected override void OnClick() => Pressed?.Invoke(Digit);

    protected override void Draw(SKCanvas canvas)
    {
        DrawChip(canvas, Bounds, Digit, isGiven: false, Stage.Language);
        // Centres the row: at a width of 104, 4 missing cells give dots at 37, 47, 57 and 67. With
        // zero or less the loop draws nothing, which also covers a digit that stands on the board
        // too often.
        var firstDot = (Width - (Missing - 1) * DotStep) / 2;
        for (var dot = 0; dot < Missing; dot++) canvas.Dot(firstDot + dot * DotStep, Height - DotStep - 4, 3, Colors.Rgb(0x9c6a3c));
        if (isHovered) canvas.Frame(1, 1, Width - 2, Height - 2, Theme.Gold, Corner.Chip, 3);
    }
}
