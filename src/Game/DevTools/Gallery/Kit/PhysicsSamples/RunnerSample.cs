/*
 * Runs a ball back and forth along a course of blocks and coins. The constructor builds the course
 * inside a camera that follows the ball. A PlatformerController moves the ball, and Steer runs
 * before each physics step to jump at blocks and to turn round at the ends. A touch adds a jump of
 * the same height. Coins are sensors on a layer of their own, so they can be collected but don't
 * count as ground.
 */
using LanternStreet.Engine.Physics;

namespace LanternStreet.Game.DevTools;

/// <summary>A ball that rolls and jumps by itself and collects coins, followed by a camera.</summary>
sealed class RunnerSample : Node
{
    /// <summary>
    /// AddBlock sets no layer, so this must match the layer a body has by default. Otherwise
    /// neither the controller nor the ray in Steer would find the blocks.
    /// </summary>
    const int GroundLayer = 1;
    const int CoinLayer = 2;
    const float Length = 3000;
    const float FloorY = 460;
    const float BallSize = 56;
    const float JumpHeight = 190;

    /// <summary>
    /// The left edge of each raised block and its height above the floor.
    /// </summary>
    static readonly (float X, float Height)[] Steps = [(520, 70), (900, 130), (1350, 90), (1700, 160), (2250, 110)];

    readonly PhysicsWorld world = new(gravity: 2600);
    readonly Node ball = new RunnerBall { X = 60, Y = FloorY - BallSize, Width = BallSize, Height = BallSize };
    readonly PlatformerController runner;

    public RunnerSample()
    {
        Width = 540;
        Height = 560;
        Touchable = true;
        AllowsRapidPresses = true;
        var camera = AddChild(new Camera { Width = Width, Height = Height, FollowTarget = ball, FollowSpeed = 6 });
        camera.WorldBounds = new SKRect(0, 0, Length, Height);
        // The world goes inside the camera, so that the blocks, coins and ball scroll together.
        camera.Add(world);
        AddBlock(new GroundBlock { Y = FloorY, Width = Length, Height = 100 });
        foreach (var (x, height) in Steps)
        {
            AddBlock(new GroundBlock { X = x, Y = FloorY - height, Width = 200, Height = height });
            // Three coins hang 120 above the top of each block. For the first block, (520, 70),
            // they are at X 550, 610 and 670 and Y 270.
            for (var i = 0; i < 3; i++) AddCoin(new SKPoint(x + 30 + i * 60, FloorY - height - 120));
        }
        var ballBody = world.AddBody(ball, Collider.Circle(BallSize / 2));
        runner = new PlatformerController(world, ballBody, GroundLayer) { TargetSpeed = 330 };
        runner.Landed = () => ball.Pop(.1f, .2f);
        // Added with += to keep a handler that is already there; a plain assignment would drop it.
        world.BeforeStep += _ => Steer();
    }

    protected override void OnPress(Touch touch) => runner.Jump(JumpHeight);

    protected override void Draw(SKCanvas canvas) =>
        canvas.GradientBox(0, 0, Width, Height, Colors.Rgb(0x4a4488), Colors.Rgb(0xffb088));

    /// <summary>
    /// Kinematic, so the ground neither falls nor gives way under the ball.
    /// </summary>
    void AddBlock(Node block) => world.AddBody(block, kind: BodyKind.Kinematic);

    void AddCoin(SKPoint at)
    {
        var coin = new Coin { X = at.X, Y = at.Y, Width = 40, Height = 40 };
        var body = world.AddBody(coin, Collider.Circle(20), BodyKind.Kinematic);
        // A sensor reports contact without pushing back, so the ball passes through the coin.
        body.IsSensor = true;
        body.Layers = CoinLayer;
        // The sparks start while the coin is still in the scene, so Burst has to come before
        // Remove.
        body.ContactBegan = _ =>
        {
            coin.Burst(ParticleStyle.Sparks, 12);
            coin.Remove();
        };
    }

    /// <summary>Jumps before a step, and turns round at either end of the course.</summary>
    void Steer()
    {
        // The target speed is 330 or -330, so this is 1 to the right and -1 to the left.
        var direction = MathF.Sign(runner.TargetSpeed);
        // The ray starts at the ball's centre and reaches 110 ahead, which is 82 beyond its edge.
        // It looks at the ground layer only, so coins don't set off a jump.
        var middle = new SKPoint(ball.X + BallSize / 2, ball.Y + BallSize / 2);
        // The test of direction keeps the ball from turning again while it is still near the end.
        // At X 2925 it turns left, and in the next step direction is -1, so the speed stays as it
        // is.
        if (ball.X < 20 && direction < 0 || ball.X > Length - 80 && direction > 0) runner.TargetSpeed = -runner.TargetSpeed;
        else if (world.RayCast(middle, middle + new SKSize(direction * 110, 0), GroundLayer) != null) runner.Jump(JumpHeight);
    }

    sealed class GroundBlock : Node
    {
        protected override void Draw(SKCanvas canvas)
        {
            canvas.Box(0, 0, Width, Height, Colors.Rgb(0x5b4a86), 14);
            canvas.Box(0, 0, Width, 18, Colors.Rgb(0x55c79a), 9);
        }
    }

    sealed class Coin : Node
    {
        protected override void Draw(SKCanvas canvas)
        {
            canvas.Translate(Width / 2, Height / 2);
            ParticleShapes.Coin(canvas, Width, Theme.Gold);
        }
    }

    sealed class RunnerBall : Node
    {
        protected override void Draw(SKCanvas canvas)
        {
            canvas.Translate(Width / 2, Height / 2);
            // Turns the ball as if it rolled without slipping: the distance divided by the girth,
            // times 360. With a width of 56, one full turn takes about 176. Going back to the left
            // unwinds it.
            canvas.RotateDegrees(X / (MathF.PI * Width) * 360);
            canvas.Dot(0, 0, Width / 2 - 2, SKColors.White);
            canvas.Icon("smile", 0, 0, Width * 1.18f, Theme.Main);
        }
    }
}
