/*
 * Shows a three by three grid of squares above a tray with the numbers 1 to 9. A dropped number is
 * not moved into the square: the drop target copies its Value, and the square draws that figure
 * itself. IsFree checks each drop against the values of all squares, so that no number stands
 * twice. A click on a square throws its number out and sets Value to 0, which frees both the
 * square and the number.
 */
namespace LanternStreet.Game.DevTools;

/// <summary>Nine numbers that are copied when dragged. The grid takes each number once.</summary>
sealed class NumberGridSample : Node
{
    const float CellSize = 130;
    const float ChipSize = 96;
    const float Spacing = 12;

    readonly List<Square> squares = [];

    public NumberGridSample()
    {
        Width = 544;
        Height = 640;
        for (var i = 0; i < 9; i++)
        {
            // Three squares and two gaps take 414 of the 544 units, which leaves a margin of 65 on
            // either side.
            var square = AddChild(new Square { X = 65 + i % 3 * (CellSize + Spacing), Y = i / 3 * (CellSize + Spacing) });
            square.DropTarget = DropTarget.For<Number>(chip => IsFree(square, chip.Value), chip => square.Value = chip.Value);
            squares.Add(square);
            // Centres the two rows of the tray: five chips take 528 units and leave 8 a side, four
            // take 420 and leave 62.
            var indent = i < 5 ? 8 : 62;
            Add(new Number(i + 1) { X = i % 5 * (ChipSize + Spacing) + indent, Y = 440 + i / 5 * (ChipSize + Spacing) });
        }
    }

    /// <summary>
    /// Relies on 0 standing for an empty square, which works because the chips start at 1.
    /// </summary>
    bool IsFree(Square square, int number) => square.Value == 0 && squares.All(other => other.Value != number);

    static void DrawNumber(SKCanvas canvas, Node node, int number, SKColor color)
    {
        var label = Paragraph.Layout(number.ToString(), TextStyle.Figure, Language.English);
        label.Draw(canvas, node.Width / 2, (node.Height - label.Height) / 2, color, Align.Center);
    }

    sealed class Number : Node
    {
        public int Value { get; }

        public Number(int value)
        {
            Value = value;
            Width = ChipSize;
            Height = ChipSize;
            Touchable = true;
            Drag = new Drag { DragsCopy = true };
        }

        protected override void Draw(SKCanvas canvas)
        {
            var color = KitSamples.Hue(Value).ForText();
            canvas.Box(0, 4, Width, Height, color.Darken(.25f), 26);
            canvas.GradientBox(0, 0, Width, Height, color.Lighten(.25f), color, 26);
            DrawNumber(canvas, this, Value, SKColors.White);
        }
    }

    sealed class Square : Node
    {
        public int Value { get; set => SetAndRedraw(ref field, value); }

        public Square()
        {
            Width = CellSize;
            Height = CellSize;
            Touchable = true;
        }

        /// <summary>A click removes the number.</summary>
        protected override void OnClick()
        {
            if (Value == 0) return;
            // Goes to the parent because X and Y are the square's place there. It cannot be
            // touched in flight, and is removed after the throw.
            var number = Parent!.AddChild(new Number(Value) { X = X, Y = Y, Touchable = false });
            number.Throw(new SKPoint(Stage.Random.Next(-300, 300), -700), seconds: 1.5f, spin: 200).Then(number.Remove);
            Value = 0;
        }

        protected override void Draw(SKCanvas canvas)
        {
            canvas.Box(0, 0, Width, Height, Value == 0 ? Theme.Well : SKColors.White, 16);
            canvas.Frame(1, 1, Width - 2, Height - 2, Theme.Line, 15, 2);
            if (Value != 0) DrawNumber(canvas, this, Value, KitSamples.Hue(Value));
        }
    }
}
