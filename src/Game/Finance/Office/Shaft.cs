/*
 * Places a car in a column as high as the floors beside it and animates it from one to another.
 * The constructor sets the car at its first floor, and Ride moves it with a tween that is returned
 * to the caller. The background, rails, rope and floor marks are painted by the shaft itself, with
 * the rope following the car's current height.
 */
namespace LanternStreet.Game.Finance.Office;

/// <summary>The lift: a car on its rope, beside the floors it serves.</summary>
sealed class Shaft : Element
{
    const float Breadth = 92;
    const float CarWidth = 72;
    const float EachFloor = .16f;
    const float Starting = .22f;

    readonly int floors;
    readonly float floorHeight, gap;
    readonly Car car = new();

    /// <param name="floors">How many there are.</param>
    /// <param name="floorHeight">How high each is.</param>
    /// <param name="gap">What lies between them.</param>
    /// <param name="at">Where it stands, counted from the top.</param>
    public Shaft(int floors, float floorHeight, float gap, int at)
    {
        this.floors = floors;
        this.floorHeight = floorHeight;
        this.gap = gap;
        FixedWidth = Breadth;
        // Must use the same floor height and gap as the column of floors beside it, or the stops
        // drift from them. One gap is taken off because none follows the last floor.
        FixedHeight = floors * (floorHeight + gap) - gap;
        car.Width = CarWidth;
        car.Height = floorHeight - Gap.Edge;
        car.X = (Breadth - CarWidth) / 2;
        car.Y = PlaceOf(at);
        Add(car);
    }

    /// <summary>
    /// The top edge of the car at a floor, counted from 0 at the top. Each floor further down adds
    /// one floor height and one gap.
    /// </summary>
    float PlaceOf(int floor) => floor * (floorHeight + gap) + Gap.Inner;

    /// <summary>Goes to a floor.</summary>
    public Tween Ride(int to)
    {
        // The way in floors, from the car's present height. From floor 4 to floor 0 it is 4, which
        // takes .22 + 4 * .16 = .86 seconds; the absolute value makes up and down equal.
        var way = Math.Abs(PlaceOf(to) - car.Y) / (floorHeight + gap);
        return car.MoveTo(car.X, PlaceOf(to), Starting + way * EachFloor, Ease.InOutQuad);
    }

    protected override void Draw(SKCanvas canvas)
    {
        canvas.GradientBox(0, 0, Width, Height, Theme.DarkHighlight, Theme.Dark, Corner.Picture);
        foreach (var x in (float[])[12, Width - 12]) canvas.Line(x, 14, x, Height - 14, SKColors.White.Fade(.14f), 4);
        canvas.Line(Width / 2, 6, Width / 2, car.Y, Colors.Rgb(0xb7aee0), 4);
        // Each mark lies at half the car's height below PlaceOf, which is the middle of a car that
        // stands there.
        for (var floor = 0; floor < floors; floor++)
            canvas.Dot(Width / 2, PlaceOf(floor) + (floorHeight - Gap.Edge) / 2, 7, Theme.Gold.Fade(.7f));
    }

    // The rope is drawn by the shaft.
    protected override void Update(float seconds)
    {
        // Without motions the rope keeps its length, so nothing is redrawn.
        if (car.Motions.Count > 0) Redraw();
    }

    sealed class Car : Node
    {
        protected override void Draw(SKCanvas canvas)
        {
            var w = Width;
            var h = Height;
            canvas.Glow(w / 2, h / 2, w * .6f, h * .55f, 12, Colors.Rgb(0xffe3a0, .5f));
            canvas.GradientBox(0, 0, w, h, Colors.Rgb(0xfff3d0), Colors.Rgb(0xffd98a), 14);
            // The left door starts at 6 and the right one 2 past the middle, each 8 narrower than
            // half the car, which leaves 6 at both sides and 4 between them.
            foreach (var x in (float[])[6, w / 2 + 2]) canvas.GradientBox(x, 18, w / 2 - 8, h - 26, Colors.Rgb(0xdfe6f5), Colors.Rgb(0xaab8d6), 6);
            canvas.Frame(2, 2, w - 4, h - 4, Theme.Gold, 13, 4);
        }
    }
}
