/*
 * Lets the player fill nine squares with the numbers 1 to 9, none of them twice. The constructor
 * lays out squares and chips and gives each square a DropPlace that asks IsFree first and then
 * stores the chip's Value. The state of the puzzle is just the Value of each square, with 0 for
 * empty; the chips keep no trace of where they were used. OnClick puts a square back to 0, so its
 * number can be placed again.
 */
namespace LanternStreet.Game.DevTools;

/// <summary>Nine numbers that can be used as often as one likes. Each may stand once in the square.</summary>
sealed class Numbers : Node
{
    const float Cell = 130;
    const float Chip = 96;
    const float Between = 12;

    readonly List<Square> squares = [];

    public Numbers()
    {
        Width = 544;
        Height = 640;
        for (var i = 0; i < 9; i++)
        {
            var square = Put(new Square { X = 65 + i % 3 * (Cell + Between), Y = i / 3 * (Cell + Between) });
            square.DropPlace = DropPlace.For<Number>(chip => IsFree(square, chip.Value), chip => square.Value = chip.Value);
            squares.Add(square);
            // Five chips in the first row, four in the second. The indents centre them in 544
            // units: (544 - 528) / 2 is 8 and (544 - 420) / 2 is 62.
            Add(new Number(i + 1) { X = i % 5 * (Chip + Between) + (i < 5 ? 8 : 62), Y = 440 + i / 5 * (Chip + Between) });
        }
    }

    /// <summary>
    /// Looks through the whole list, since a number used in one square must be refused by the other
    /// eight.
    /// </summary>
    bool IsFree(Square square, int number) => square.Value == 0 && squares.All(other => other.Value != number);

    static void Write(SKCanvas canvas, Node on, int number, SKColor color)
    {
        var words = Paragraph.Lay(number.ToString(), TextStyle.Figure, Language.English);
        words.Draw(canvas, on.Width / 2, (on.Height - words.Height) / 2, color, Align.Center);
    }

    sealed class Number : Node
    {
        public int Value { get; }

        public Number(int value)
        {
            Value = value;
            Width = Chip;
            Height = Chip;
            Touchable = true;
            Drag = new Drag { Copies = true };
        }

        protected override void Draw(SKCanvas canvas)
        {
            var color = Samples.Hue(Value);
            canvas.Box(0, 4, Width, Height, color.Dark(.25f), 26);
            canvas.Grad(0, 0, Width, Height, color.Light(.25f), color, 26);
            Write(canvas, this, Value, SKColors.White);
        }
    }

    sealed class Square : Node
    {
        public int Value { get; set => Set(ref field, value); }

        public Square()
        {
            Width = Cell;
            Height = Cell;
            Touchable = true;
        }

        /// <summary>A touch throws the number out again.</summary>
        protected override void OnClick()
        {
            if (Value == 0) return;
            // A loose chip takes the place of the figure during the throw, so the square itself
            // can be emptied at once. On the right of each equals sign, X and Y are the square's
            // own.
            var number = Parent!.Put(new Number(Value) { X = X, Y = Y, Touchable = false });
            number.Throw(new SKPoint(Stage.Dice.Next(-300, 300), -700), seconds: 1.5f, spin: 200).Then(number.Remove);
            Value = 0;
        }

        protected override void Draw(SKCanvas canvas)
        {
            canvas.Box(0, 0, Width, Height, Value == 0 ? Role.Well : SKColors.White, 16);
            canvas.Frame(1, 1, Width - 2, Height - 2, Role.Line, 15, 2);
            if (Value != 0) Write(canvas, this, Value, Samples.Hue(Value));
        }
    }
}
