using LanternStreet.Engine.Physics;

namespace LanternStreet.Game.Shopping.Lottery;

/// <summary>A glass drum with rigid balls in it.</summary>
sealed class BallDrum : Node
{
    const int SideCount = 40;

    /// <summary>How much of the drum the balls fill. More would leave them no room to fly about.</summary>
    const float FilledShare = .48f;

    const float GlassThickness = 9;
    const float Bounce = .55f;

    // The speeds of a shake, in drum sizes per second.
    const float MinUpSpeed = 1.2f;
    const float MaxUpSpeed = 2.9f;
    const float MaxSideShare = .8f;

    static readonly SKColor GlassColor = Colors.Rgb(0x8fc8ff);

    readonly List<PhysicsBody> balls = [];

    /// <param name="ballCount">The balls are numbered from 1.</param>
    public BallDrum(float size, int ballCount)
    {
        Width = size;
        Height = size;
        IsScenery = true;
        var world = AddChild(new PhysicsWorld());
        var wall = Collider.Hollow([.. Enumerable.Range(0, SideCount).Select(WallCorner)]);
        world.AddBody(new Node { Width = size, Height = size }, wall, BodyKind.Kinematic);
        var ballSize = size * MathF.Sqrt(FilledShare / ballCount);
        foreach (var (index, place) in PlacesFromBottom(size, ballSize).Take(ballCount).Index())
        {
            var ball = new LotteryBall(index + 1, ballSize) { X = place.X - ballSize / 2, Y = place.Y - ballSize / 2 };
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

    /// <summary>The centres of balls that lie in the drum in rows, each as wide as the glass allows.</summary>
    static IEnumerable<SKPoint> PlacesFromBottom(float size, float ballSize)
    {
        var step = ballSize * 1.04f;
        var reach = size / 2 - GlassThickness - step / 2;
        for (var y = reach - 1; y > -reach; y -= step)
        {
            var count = 1 + (int)(2 * MathF.Sqrt(reach * reach - y * y) / step);
            for (var column = 0; column < count; column++)
                yield return new SKPoint(size / 2 + (column - (count - 1) / 2f) * step, size / 2 + y);
        }
    }

    SKPoint WallCorner(int side)
    {
        var (sin, cos) = MathF.SinCos(side * MathF.Tau / SideCount);
        var radius = Width / 2 - GlassThickness;
        return new SKPoint(cos * radius, sin * radius);
    }
}
