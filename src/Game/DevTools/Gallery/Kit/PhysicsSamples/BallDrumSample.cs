/*
 * Keeps fifteen numbered balls inside a hollow ring that stands still. The constructor sets up the
 * world, the glass and the balls, and Shake later throws all the balls at once. The glass node has
 * only a collider; this class paints the drum's back in Draw and its rim in DrawOver.
 */
using LanternStreet.Engine.Physics;

namespace LanternStreet.Game.DevTools;

/// <summary>Fifteen numbered balls in a glass drum.</summary>
sealed class BallDrumSample : Node
{
    const int BallCount = 15;
    const int SideCount = 40;
    const float Size = 520;
    const float BallSize = 76;

    readonly List<PhysicsBody> balls = [];

    public BallDrumSample()
    {
        Width = Size;
        Height = Size;
        var world = AddChild(new PhysicsWorld());
        var glass = new Node { Width = Size, Height = Size };
        // A kinematic body isn't moved by gravity or by the balls, so the drum holds its place.
        // Its wall is a polygon of 40 sides, close to a circle.
        world.AddBody(glass, Collider.Hollow([.. Enumerable.Range(0, SideCount).Select(Corner)]), BodyKind.Kinematic);
        for (var i = 0; i < BallCount; i++)
        {
            // Starts the balls in rows of four, 88 apart. That is more than their size of 76, so
            // none overlap. The last, i = 14, is in column 2 and row 3, at X 266 and Y 344.
            var ball = new NumberedBall(i + 1) { X = 90 + i % 4 * 88, Y = 80 + i / 4 * 88, Width = BallSize, Height = BallSize };
            var body = world.AddBody(ball, Collider.Circle(BallSize / 2));
            body.Bounce = .5f;
            balls.Add(body);
        }
    }

    public void Shake()
    {
        // Replaces each ball's velocity. Y grows downwards, so the minus sign throws the balls up.
        foreach (var ball in balls) ball.Velocity = new SKPoint(Stage.Random.Next(-900, 900), -Stage.Random.Next(700, 1700));
        this.Tremble(8);
    }

    protected override void Draw(SKCanvas canvas)
    {
        canvas.Dot(Size / 2, Size / 2, Size / 2, Colors.Rgb(0xdfe9fb));
        canvas.Glow(Size * .36f, Size * .26f, 90, 60, 30, SKColors.White);
    }

    protected override void DrawOver(SKCanvas canvas) =>
        canvas.Frame(4, 4, Size - 8, Size - 8, Colors.Rgb(0x8fa8da), Size / 2, 8);

    /// <summary>
    /// Corners lie round (0, 0) at a radius of 252, which is 8 inside the drum's edge. They are 9
    /// degrees apart, so side 10 is at the bottom, (0, 252).
    /// </summary>
    static SKPoint Corner(int side)
    {
        var (sin, cos) = MathF.SinCos(side * MathF.Tau / SideCount);
        return new SKPoint(cos * (Size / 2 - 8), sin * (Size / 2 - 8));
    }

    sealed class NumberedBall(int number) : Node
    {
        protected override void Draw(SKCanvas canvas)
        {
            // Numbers start at 1, so ball 1 has the second hue and ball 8 the first.
            var color = KitSamples.Hue(number);
            canvas.Dot(Width / 2, Height / 2, Width / 2, color.Darken(.2f));
            canvas.Dot(Width / 2, Height / 2, Width / 2 - 3, color);
            canvas.Dot(Width / 2, Height / 2, Width * .3f, SKColors.White);
            var label = Paragraph.Layout(number.ToString(), TextStyle.Lead, Language.English);
            // Align.Center deals with the width only, so the height is centred by hand.
            label.Draw(canvas, Width / 2, (Height - label.Height) / 2, Theme.Text, Align.Center);
        }
    }
}
