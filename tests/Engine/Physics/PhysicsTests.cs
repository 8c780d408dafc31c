using LanternStreet.Engine.Physics;

namespace LanternStreet.Tests.Physics;

public class PhysicsTests
{
    readonly Stage stage = new();
    readonly PhysicsWorld world = new(gravity: 1000);

    public PhysicsTests() => stage.Screen.Add(world);

    static Node Box(float x, float y, float width = 50, float height = 50) =>
        new() { X = x, Y = y, Width = width, Height = height };

    PhysicsBody Floor(float y = 500) => world.Embody(Box(0, y, 1000, 50), kind: BodyKind.Held);

    [Fact]
    public void The_simulation_does_not_depend_on_the_frame_rate()
    {
        var positions = new List<SKPoint>();
        foreach (var frames in new[] { 30, 60, 144 })
        {
            var stage = new Stage();
            var world = stage.Screen.Put(new PhysicsWorld());
            world.Embody(Box(0, 500, 1000, 50), kind: BodyKind.Held);
            var ball = Box(100, 0);
            world.Embody(ball, Form.Circle(25)).Speed = new SKPoint(300, 0);
            for (var i = 0; i < 2 * frames; i++) stage.Advance(1.0 / frames);
            positions.Add(new SKPoint(ball.X, ball.Y));
        }
        Assert.Equal(positions[0], positions[1]);
        Assert.Equal(positions[0], positions[2]);
    }

    [Fact]
    public void A_falling_body_rests_on_the_floor_and_both_report_the_contact()
    {
        var floor = Floor();
        var crate = world.Embody(Box(100, 0));
        var touches = new List<PhysicsBody>();
        crate.Touched = touches.Add;
        floor.Touched = touches.Add;
        stage.Advance(.5);
        Assert.Equal(125, crate.Node.Y, 5f);     // half a second of falling
        stage.Advance(3);
        Assert.Equal((449, 0), (MathF.Round(crate.Node.Y), MathF.Round(crate.Node.Turn)));
        Assert.Equal([floor, crate], touches.Distinct().OrderBy(body => body == crate));
        Assert.Equal([floor], crate.Contacts);
    }

    [Fact]
    public void A_sensor_reports_passing_bodies_and_a_callback_may_remove_them()
    {
        var log = new List<string>();
        var goal = world.Embody(Box(0, 200, 400, 40), kind: BodyKind.Held);
        goal.Airy = true;
        goal.Touched = body => log.Add($"{body.Node.Name} in");
        goal.ContactEnded = body => log.Add($"{body.Node.Name} out");
        var ball = new Node { Name = "ball", Width = 20, Height = 20 };
        var coin = new Node { Name = "coin", X = 200, Y = -300, Width = 20, Height = 20 };
        world.Embody(ball, Form.Circle(10));
        world.Embody(coin, Form.Circle(10)).Touched = _ => coin.Remove();
        stage.Advance(3);
        Assert.Equal(["ball in", "ball out", "coin in", "coin out"], log);
        Assert.Equal(2, world.Bodies.Count);
    }

    [Fact]
    public void A_kinematic_body_follows_the_parent_of_its_node()
    {
        var arm = world.Put(new Node { Width = 100, Height = 20 });
        var glove = arm.Put(Box(80, 0, 20, 20));
        var head = world.Put(Box(300, 0, 40, 40));
        var hits = 0;
        world.Embody(head, kind: BodyKind.Held).Airy = true;
        var fist = world.Embody(glove, kind: BodyKind.Held);
        fist.Airy = true;
        fist.Touched = _ => hits++;
        stage.Advance(.2);
        Assert.Equal(0, hits);
        arm.MoveTo(220, 0, .1f).Repeat(4).Swing();
        stage.Advance(1);
        Assert.Equal(2, hits);
    }

    [Fact]
    public void A_kinematic_body_carries_others_and_a_body_can_change_its_kind()
    {
        var lift = Floor();
        var crate = world.Embody(Box(100, 440));
        stage.Advance(1);
        lift.Node.MoveTo(0, 300, 2, Ease.Linear);
        stage.Advance(3);
        Assert.Equal(250, crate.Node.Y, 2f);

        crate.Kind = BodyKind.Held;
        lift.Node.Remove();
        stage.Advance(1);
        Assert.Equal(250, crate.Node.Y, 2f);
        crate.Kind = BodyKind.Dynamic;
        stage.Advance(1);
        Assert.True(crate.Node.Y > 600);
    }

    [Fact]
    public void A_hinged_body_rotates_around_its_pivot()
    {
        var figure = new Node { X = 200, Y = 200, Width = 60, Height = 200, Pivot = new SKPoint(.5f, 1) };
        var body = world.Embody(figure);
        body.Hinge();
        body.AngularAcceleration = 20;
        stage.Advance(.5);
        Assert.InRange(figure.Turn, 1, 20);
        body.AngularAcceleration = 0;
        stage.Advance(1.5);
        Assert.True(figure.Turn > 30);
        Assert.Equal((200, 200), (MathF.Round(figure.X), MathF.Round(figure.Y)));
    }

    [Fact]
    public void Fast_bodies_stay_inside_a_hollow_collider()
    {
        var corners = from side in Enumerable.Range(0, 24)
                      let direction = MathF.SinCos(side * MathF.Tau / 24)
                      select new SKPoint(200 * direction.Cos, 200 * direction.Sin);
        var drum = Box(0, 0, 400, 400);
        world.Embody(drum, Form.Wall([.. corners]), BodyKind.Held);
        var positions = Enumerable.Range(0, 15).Select(i => Box(110 + i % 5 * 40, 100 + i / 5 * 50, 36, 36));
        var balls = positions.Select(place => world.Embody(place, Form.Circle(18))).ToList();
        for (var shake = 0; shake < 20; shake++)
        {
            foreach (var ball in balls) ball.Speed = new SKPoint(stage.Dice.Next(-900, 900), -stage.Dice.Next(600, 1500));
            stage.Advance(.2);
        }
        Assert.All(balls, ball => Assert.True(SKPoint.Distance(new(ball.Node.X + 18, ball.Node.Y + 18), new(200, 200)) < 190));
    }

    [Fact]
    public void Queries_respect_shapes_and_layers()
    {
        const int Wall = 1;
        const int Coin = 2;
        var wall = world.Embody(Box(200, 0, 20, 400), kind: BodyKind.Held);
        var coin = world.Embody(Box(100, 100, 40, 40), Form.Circle(20), BodyKind.Held);
        SKPoint[] corners = [new(0, 0), new(100, 0), new(100, 20), new(20, 20), new(20, 100), new(0, 100)];
        var hook = world.Embody(new Polygon(corners) { X = 400 }, kind: BodyKind.Held);
        coin.Layers = Coin;

        Assert.Equal(coin, world.Look(new(0, 120), new(500, 120))?.Body);
        var behind = world.Look(new(0, 120), new(500, 120), Wall)!.Value;
        Assert.Equal((wall, 200), (behind.Body, MathF.Round(behind.Point.X)));
        Assert.Null(world.Look(new(0, 120), new(90, 120)));

        Assert.Equal([coin], world.BodiesInRect(new SKRect(0, 0, 110, 120)));
        Assert.Empty(world.BodiesInRect(new SKRect(0, 0, 104, 104)));    // inside the coin's bounds, but outside its circle
        Assert.Equal([wall], world.BodiesInCircle(new(180, 120), 45, Wall));
        Assert.Equal((hook, null), (world.BodyAt(new(405, 80)), world.BodyAt(new(460, 60))));
    }

    [Fact]
    public void A_platformer_body_jumps_only_from_the_ground()
    {
        Floor();
        var body = world.Embody(Box(100, 400), Form.Circle(25));
        var runner = new Runner(world, body) { Pace = 200 };
        var landings = 0;
        runner.Landed = () => landings++;
        Assert.False(runner.Jump(100));
        stage.Advance(1);
        Assert.Equal((true, 1), (runner.OnGround, landings));
        Assert.Equal(200, body.Speed.X, 2f);

        Assert.True(runner.Jump(100));
        Assert.False(runner.Jump(100));
        var highest = 450f;
        for (var i = 0; i < 60; i++)
        {
            stage.Advance(1 / 60.0);
            highest = Math.Min(highest, body.Node.Y);
        }
        Assert.Equal(350, highest, 5f);
        Assert.Equal((true, 2), (runner.OnGround, landings));
    }
}
