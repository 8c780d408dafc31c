/*
 * Draws the shaft, its rope and one stop mark for each floor, and moves the car as a child
 * element. CarYAt is the only place that turns a floor into a height, so the start position, the
 * ride and the marks agree. RideTo returns the tween, to which a caller can attach what happens on
 * arrival.
 */
namespace LanternStreet.Game.Finance.Office;

/// <summary>The lift beside the floors of the office tower. Floors are counted from the top, from 0.</summary>
sealed class LiftShaftView : Element
{
    const float ShaftWidth = 92;
    const float CarWidth = 72;
    const float SecondsPerFloor = .16f;
    const float MinRideSeconds = .22f;

    readonly int floorCount;
    readonly float floorHeight;
    readonly float gap;
    readonly LiftCar car = new();

    public LiftShaftView(int floorCount, float floorHeight, float gap, int startFloor)
    {
        this.floorCount = floorCount;
        this.floorHeight = floorHeight;
        this.gap = gap;
        FixedWidth = ShaftWidth;
        // The last floor has no gap below it: 5 floors of 168 with a gap of 10 give 5 * 178 - 10 =
        // 880.
        FixedHeight = floorCount * (floorHeight + gap) - gap;
        car.Width = CarWidth;
        car.Height = floorHeight - Gap.Edge;
        car.X = (ShaftWidth - CarWidth) / 2;
        car.Y = CarYAt(startFloor);
        Add(car);
    }

    float CarYAt(int floor) => floor * (floorHeight + gap) + Gap.Inner;

    /// <summary>Moves the car to a floor.</summary>
    public Tween RideTo(int floor)
    {
        // Measured from where the car is now, not from a remembered floor, so it may be a fraction
        // if a ride starts midway. Three floors take .22 + 3 * .16 = .70 seconds, and a ride to
        // the same floor still takes .22.
        var floorsToGo = Math.Abs(CarYAt(floor) - car.Y) / (floorHeight + gap);
        return car.MoveTo(car.X, CarYAt(floor), MinRideSeconds + floorsToGo * SecondsPerFloor, Ease.InOutQuad);
    }

    protected override void Draw(SKCanvas canvas)
    {
        canvas.GradientBox(0, 0, Width, Height, Theme.DarkHighlight, Theme.Dark, Corner.Picture);
        // In a shaft 92 wide the rails run at 12 and 80, just inside the edges of the car, which
        // spans 10 to 82.
        foreach (var railX in (float[])[12, Width - 12]) canvas.Line(railX, 14, railX, Height - 14, SKColors.White.Fade(.14f), 4);
        // The rope ends at the top of the car, so its length changes with every step of the ride.
        canvas.Line(Width / 2, 6, Width / 2, car.Y, Colors.Rgb(0xb7aee0), 4);
        for (var floor = 0; floor < floorCount; floor++)
            canvas.Dot(Width / 2, CarYAt(floor) + (floorHeight - Gap.Edge) / 2, 7, Theme.Gold.Fade(.7f));
    }

    // The shaft draws the rope, so it must be redrawn while the car moves.
    protected override void Update(float seconds)
    {
        if (car.Motions.Count > 0) Redraw();
    }

    sealed class LiftCar : Node
    {
        protected override void Draw(SKCanvas canvas)
        {
            canvas.Glow(Width / 2, Height / 2, Width * .6f, Height * .55f, 12, Colors.Rgb(0xffe3a0, .5f));
            canvas.GradientBox(0, 0, Width, Height, Colors.Rgb(0xfff3d0), Colors.Rgb(0xffd98a), 14);
            // Two doors with a slit between them: at a width of 72 they span 6 to 34 and 38 to 66.
            foreach (var doorX in (float[])[6, Width / 2 + 2])
                canvas.GradientBox(doorX, 18, Width / 2 - 8, Height - 26, Colors.Rgb(0xdfe6f5), Colors.Rgb(0xaab8d6), 6);
            canvas.Frame(2, 2, Width - 4, Height - 4, Theme.Gold, 13, 4);
        }
    }
}
