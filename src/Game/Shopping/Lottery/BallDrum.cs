using LanternStreet.Engine.Physics;

namespace LanternStreet.Game.Shopping.Lottery;

/// <summary>A glass drum with rigid balls in it.</summary>
sealed class BallDrum : Node
{
    const int SideCount = 40;
    const int BallsPerRow = 5;
    const float BallShare = .15f;
    const float GlassThickness = 9;
    const float Bounce = .55f;

    // The speeds of a shake, in drum sizes per second.
    const float MinUpSpeed = 1.2f;
    const float MaxUpSpeed = 2.9f;
    const float MaxSideShare = .8f;

    static readonly SKColor GlassColor = Colors.Rgb(0x8fc8ff);

    readonly List<PhysicsBody> balls = [];

    public BallDrum(float size, IReadOnlyList<int> numbers)
    {
        Width = size;
        Height = size;
        IsScenery = true;
        var world = AddChild(new PhysicsWorld());
        var wall = Collider.Hollow([.. Enumerable.Range(0, SideCount).Select(WallCorner)]);
        world.AddBody(new Node { Width = size, Height = size }, wall, BodyKind.Kinematic);
        var ballSize = size * BallShare;
        foreach (var (index, number) in numbers.Index())
        {
            var (row, column) = Math.DivRem(index, BallsPerRow);
            // Every other row is shifted, so that the balls do not stay in stacks.
            var ball = new LotteryBall(number, ballSize)
            {
                X = size * .1f + (column * 1.04f + row % 2 * .15f) * ballSize,
                Y = size * .66f - row * 1.04f * ballSize,
            };
            var body = world.AddBody(ball, Collider.Circle(ballSize / 2));
            body.Bounce = Bounce;
            balls.Add(body);
        }
    }

    /// <summary>Throws every ball upwards.</summary>
    public void Toss()
    {
        foreach (var ball in balls)
        {
            var up = float.Lerp(MinUpSpeed, MaxUpSpeed, Stage.Random.NextSingle()) * Width;
            var side = float.Lerp(-MaxSideShare, MaxSideShare, Stage.Random.NextSingle()) * up;
            ball.Velocity = new SKPoint(side, -up);
        }
    }

    /// <summary>Removes the ball with this number, if it is still in the drum.</summary>
    public void TakeOut(int number)
    {
        if (balls.Find(ball => ball.Node is LotteryBall drumBall && drumBall.Number == number) is not { } ball) return;
        balls.Remove(ball);
        ball.Node.Remove();
    }

    protected override void Draw(SKCanvas canvas) =>
        canvas.GradientBox(0, 0, Width, Height, GlassColor.Fade(.25f), GlassColor.Fade(.7f), Width / 2, round: true);

    protected override void DrawOver(SKCanvas canvas)
    {
        var radius = Width / 2;
        canvas.DrawCircle(radius, radius, radius - GlassThickness / 2, Ink.Stroke(Colors.Rgb(0xb9d4f5), GlassThickness));
        var shine = SKRect.Inflate(Bounds, -radius * .14f, -radius * .14f);
        canvas.DrawArc(shine, 200, 46, false, Ink.Stroke(SKColors.White.Fade(.6f), radius * .055f));
        canvas.DrawArc(shine, 254, 5, false, Ink.Stroke(SKColors.White.Fade(.6f), radius * .055f));
        canvas.DrawArc(shine, 10, 34, false, Ink.Stroke(SKColors.White.Fade(.22f), radius * .04f));
    }

    SKPoint WallCorner(int side)
    {
        var (sin, cos) = MathF.SinCos(side * MathF.Tau / SideCount);
        var radius = Width / 2 - GlassThickness;
        return new SKPoint(cos * radius, sin * radius);
    }
}
