/*
 * Runs a physics world inside a stage whose time moves only when a test advances it, then checks
 * positions, contact callbacks and queries. The constructor puts the shared world on the screen,
 * so that advancing the stage also steps the simulation. Tests add bodies through the two helpers,
 * set callbacks before time passes, and read the nodes that the bodies move. xUnit creates a new
 * instance for each test, so no body survives into the next one.
 */
using LanternStreet.Engine.Physics;

namespace LanternStreet.Tests.Physics;

public class PhysicsTests
{
    readonly Stage stage = new(seed: 1);
    /// <summary>
    /// With Y growing downwards, a free fall covers 500 * t² units in t seconds; the expected
    /// distances in the tests follow from this.
    /// </summary>
    readonly PhysicsWorld world = new(gravity: 1000);

    public PhysicsTests() => stage.Screen.Add(world);

    static Node Box(float x, float y, float width = 50, float height = 50) =>
        new() { X = x, Y = y, Width = width, Height = height };

    /// <summary>
    /// A kinematic body is not pulled down by gravity, so it can serve as ground. Its top edge is
    /// at y, so a box 50 high comes to rest near y - 50.
    /// </summary>
    PhysicsBody Floor(float y = 500) => world.AddBody(Box(0, y, 1000, 50), kind: BodyKind.Kinematic);

    [Fact]
    public void The_simulation_does_not_depend_on_the_frame_rate()
    {
        var positions = new List<SKPoint>();
        foreach (var frames in new[] { 30, 60, 144 })
        {
            // These locals hide the fields, so each frame rate starts from an identical, untouched
            // world.
            var stage = new Stage(seed: 1);
            var world = stage.Screen.AddChild(new PhysicsWorld());
            world.AddBody(Box(0, 500, 1000, 50), kind: BodyKind.Kinematic);
            var ball = Box(100, 0);
            world.AddBody(ball, Collider.Circle(25)).Velocity = new SKPoint(300, 0);
            // Each run lasts two seconds, split into 60, 120 or 288 frames.
            for (var i = 0; i < 2 * frames; i++) stage.Advance(1.0 / frames);
            positions.Add(new SKPoint(ball.X, ball.Y));
        }
        // The comparison has no tolerance: a simulation step that depended on the frame length
        // would give slightly different positions and fail.
        Assert.Equal(positions[0], positions[1]);
        Assert.Equal(positions[0], positions[2]);
    }

    [Fact]
    public void A_falling_body_rests_on_the_floor_and_both_report_the_contact()
    {
        var floor = Floor();
        var crate = world.AddBody(Box(100, 0));
        var touches = new List<PhysicsBody>();
        // Each callback receives the other body, so the shared list holds the floor as reported by
        // the crate and the crate as reported by the floor.
        crate.ContactBegan = touches.Add;
        floor.ContactBegan = touches.Add;
        stage.Advance(.5);
        Assert.Equal(125, crate.Node.Y, 5f);     // half a second of falling
        stage.Advance(3);
        // The crate's lower edge ends at about 499, within a unit of the floor's top at 500, and
        // it must not have tipped over.
        Assert.Equal((449, 0), (MathF.Round(crate.Node.Y), MathF.Round(crate.Node.Rotation)));
        // Distinct tolerates a contact that begins more than once, and sorting false before true
        // puts the floor first, whichever callback ran first.
        Assert.Equal([floor, crate], touches.Distinct().OrderBy(body => body == crate));
        Assert.Equal([floor], crate.Contacts);
    }

    [Fact]
    public void A_sensor_reports_passing_bodies_and_a_callback_may_remove_them()
    {
        var log = new List<string>();
        var goal = world.AddBody(Box(0, 200, 400, 40), kind: BodyKind.Kinematic);
        goal.IsSensor = true;
        goal.ContactBegan = body => log.Add($"{body.Node.Name} in");
        goal.ContactEnded = body => log.Add($"{body.Node.Name} out");
        var ball = new Node { Name = "ball", Width = 20, Height = 20 };
        // The coin starts 300 units higher than the ball. The ball needs about .6 seconds to reach
        // the sensor and has left it by .7, while the coin arrives after almost a second, so the
        // log order is fixed.
        var coin = new Node { Name = "coin", X = 200, Y = -300, Width = 20, Height = 20 };
        world.AddBody(ball, Collider.Circle(10));
        // The coin leaves the tree inside its own contact callback. The sensor must still get both
        // the begin and the end of that contact.
        world.AddBody(coin, Collider.Circle(10)).ContactBegan = _ => coin.Remove();
        stage.Advance(3);
        Assert.Equal(["ball in", "ball out", "coin in", "coin out"], log);
        // Only the goal and the ball remain, because removing the coin's node also takes its body
        // out of the world.
        Assert.Equal(2, world.Bodies.Count);
    }

    [Fact]
    public void A_kinematic_body_follows_the_parent_of_its_node()
    {
        // The arm has no body of its own. Only its motion carries the glove, so the fist's
        // position must be taken through the parent and not from the glove's unchanged local X.
        var arm = world.AddChild(new Node { Width = 100, Height = 20 });
        var glove = arm.AddChild(Box(80, 0, 20, 20));
        var head = world.AddChild(Box(300, 0, 40, 40));
        var hits = 0;
        world.AddBody(head, kind: BodyKind.Kinematic).IsSensor = true;
        var fist = world.AddBody(glove, kind: BodyKind.Kinematic);
        fist.IsSensor = true;
        fist.ContactBegan = _ => hits++;
        stage.Advance(.2);
        Assert.Equal(0, hits);
        // Four runs go out, back, out and back. At the far end the glove spans 300 to 320 and
        // overlaps the head, which starts at 300, so there are two separate hits.
        arm.MoveTo(220, 0, .1f).Repeat(4).Yoyo();
        stage.Advance(1);
        Assert.Equal(2, hits);
    }

    [Fact]
    public void A_kinematic_body_carries_others_and_a_body_can_change_its_kind()
    {
        var lift = Floor();
        var crate = world.AddBody(Box(100, 440));
        stage.Advance(1);
        // The lift rises 200 units in two seconds with the crate on top; the third second lets it
        // settle at 300 - 50 = 250.
        lift.Node.MoveTo(0, 300, 2, Ease.Linear);
        stage.Advance(3);
        Assert.Equal(250, crate.Node.Y, 2f);

        // The kind changes before the lift goes, so the crate hangs in the air without support.
        // Once dynamic again it falls about 500 units in a second, well past 600.
        crate.Kind = BodyKind.Kinematic;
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
        // The pivot is the middle of the lower edge, so the figure stands upright on its hinge
        // with its weight above it.
        var figure = new Node { X = 200, Y = 200, Width = 60, Height = 200, Pivot = new SKPoint(.5f, 1) };
        var body = world.AddBody(figure);
        body.AddHinge();
        body.AngularAcceleration = 20;
        stage.Advance(.5);
        Assert.InRange(figure.Rotation, 1, 20);
        // Without the push, gravity alone must tip the figure further. X and Y stay at 200 because
        // it turns around the pivot and does not move away.
        body.AngularAcceleration = 0;
        stage.Advance(1.5);
        Assert.True(figure.Rotation > 30);
        Assert.Equal((200, 200), (MathF.Round(figure.X), MathF.Round(figure.Y)));
    }

    [Fact]
    public void Fast_bodies_stay_inside_a_hollow_collider()
    {
        // A ring of 24 corners with radius 200 around the origin. The final check measures from
        // (200, 200), the centre of the drum's node.
        var corners = from side in Enumerable.Range(0, 24)
                      let direction = MathF.SinCos(side * MathF.Tau / 24)
                      select new SKPoint(200 * direction.Cos, 200 * direction.Sin);
        var drum = Box(0, 0, 400, 400);
        world.AddBody(drum, Collider.Hollow([.. corners]), BodyKind.Kinematic);
        // Three rows of five balls, 40 apart across and 50 down, so the 36-unit balls do not
        // overlap at the start. The query is lazy, and ToList below creates each box once.
        var positions = Enumerable.Range(0, 15).Select(i => Box(110 + i % 5 * 40, 100 + i / 5 * 50, 36, 36));
        var balls = positions.Select(place => world.AddBody(place, Collider.Circle(18))).ToList();
        for (var shake = 0; shake < 20; shake++)
        {
            // At 1500 units per second a ball could travel 300 units before the next shake, far
            // enough to leave the drum if the wall missed it. The seeded random source makes the
            // shakes repeatable.
            foreach (var ball in balls) ball.Velocity = new SKPoint(stage.Random.Next(-900, 900), -stage.Random.Next(600, 1500));
            stage.Advance(.2);
        }
        // Adding the radius of 18 turns the corner into the ball's centre. A ball touching the
        // wall has its centre about 182 from the middle, so 190 allows a slight overlap.
        Assert.All(balls, ball => Assert.True(SKPoint.Distance(new(ball.Node.X + 18, ball.Node.Y + 18), new(200, 200)) < 190));
    }

    [Fact]
    public void Queries_respect_shapes_and_layers()
    {
        const int Wall = 1;
        const int Coin = 2;
        var wall = world.AddBody(Box(200, 0, 20, 400), kind: BodyKind.Kinematic);
        var coin = world.AddBody(Box(100, 100, 40, 40), Collider.Circle(20), BodyKind.Kinematic);
        // An L shape with two arms 20 wide. Its empty part lies inside its bounds, which tells a
        // test of the shape from a test of the box.
        SKPoint[] corners = [new(0, 0), new(100, 0), new(100, 20), new(20, 20), new(20, 100), new(0, 100)];
        var hook = world.AddBody(new Polygon(corners) { X = 400 }, kind: BodyKind.Kinematic);
        coin.Layers = Coin;

        // The ray meets the coin at X = 100 first. Limited to the wall's layer it passes the coin
        // and hits the wall at 200, although the wall never had its layers set.
        Assert.Equal(coin, world.RayCast(new(0, 120), new(500, 120))?.Body);
        var behind = world.RayCast(new(0, 120), new(500, 120), Wall)!.Value;
        Assert.Equal((wall, 200), (behind.Body, MathF.Round(behind.Point.X)));
        Assert.Null(world.RayCast(new(0, 120), new(90, 120)));

        Assert.Equal([coin], world.BodiesInRect(new SKRect(0, 0, 110, 120)));
        Assert.Empty(world.BodiesInRect(new SKRect(0, 0, 104, 104)));    // inside the coin's bounds, but outside its circle
        // The coin is only 40 away from this circle's centre, so without the layer filter it would
        // be found as well.
        Assert.Equal([wall], world.BodiesInCircle(new(180, 120), 45, Wall));
        // In the hook's own coordinates the points are (5, 80), inside the left arm, and (60, 60),
        // inside the gap.
        Assert.Equal((hook, null), (world.BodyAt(new(405, 80)), world.BodyAt(new(460, 60))));
    }

    [Fact]
    public void A_platformer_body_jumps_only_from_the_ground()
    {
        Floor();
        var body = world.AddBody(Box(100, 400), Collider.Circle(25));
        var runner = new PlatformerController(world, body) { TargetSpeed = 200 };
        var landings = 0;
        runner.Landed = () => landings++;
        // The body is still 50 units above the floor, so the jump is refused.
        Assert.False(runner.Jump(100));
        stage.Advance(1);
        Assert.Equal((true, 1), (runner.OnGround, landings));
        Assert.Equal(200, body.Velocity.X, 2f);

        Assert.True(runner.Jump(100));
        // No frame has passed since the first jump, so the controller itself must stop counting
        // the body as grounded.
        Assert.False(runner.Jump(100));
        var highest = 450f;
        for (var i = 0; i < 60; i++)
        {
            stage.Advance(1 / 60.0);
            // Up is the smaller Y. A jump of 100 from 450 peaks at 350 and takes about .9 seconds
            // in all, so the body lands again within these 60 frames.
            highest = Math.Min(highest, body.Node.Y);
        }
        Assert.Equal(350, highest, 5f);
        Assert.Equal((true, 2), (runner.OnGround, landings));
    }
}
