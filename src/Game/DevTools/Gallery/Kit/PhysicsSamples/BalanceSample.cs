/*
 * Balances a figure on a hinge at its feet, in a physics world of its own. Gravity tips it over,
 * and Nudge adds spin from outside. Before each step a handler checks the angle and stands a
 * fallen figure up again, so the sample goes on without end.
 */
using LanternStreet.Engine.Physics;

namespace LanternStreet.Game.DevTools;

/// <summary>A figure on a hinge that tips over unless it is nudged upright.</summary>
sealed class BalanceSample : Node
{
    const float FallenAngle = 38;
    const float NudgeSpin = 55;

    /// <summary>
    /// The pivot is the middle of the bottom edge, at 170 + 100 = 270 and 60 + 480 = 540, which is
    /// also the centre of the shadow.
    /// </summary>
    readonly FigureNode figureNode = new() { X = 170, Y = 60, Width = 200, Height = 480, Pivot = new SKPoint(.5f, 1) };
    readonly PhysicsBody body;

    public BalanceSample()
    {
        Width = 540;
        Height = 560;
        var world = AddChild(new PhysicsWorld(gravity: 300));
        body = world.AddBody(figureNode);
        body.AddHinge();
        // Starts slightly tilted, since gravity has no leverage on a figure that stands exactly
        // upright.
        figureNode.Rotation = 4;
        world.BeforeStep = _ =>
        {
            if (MathF.Abs(figureNode.Rotation) < FallenAngle) return;
            // A fall to 40 restarts at -4, so the next fall tends to the other side.
            figureNode.Rotation = MathF.Sign(figureNode.Rotation) * -4;
            // Without this the speed of the fall would carry on after the reset.
            body.AngularVelocity = 0;
        };
    }

    /// <summary>
    /// Adds to the present spin: a nudge against a fast fall only slows it.
    /// </summary>
    public void Nudge(int direction) => body.AngularVelocity += direction * NudgeSpin;

    protected override void Draw(SKCanvas canvas)
    {
        canvas.DrawOval(270, 540, 150, 16, Ink.Fill(Colors.Rgb(0x1a1238, .14f)));
    }

    sealed class FigureNode : Node
    {
        readonly Figure figure = new(Wardrobe.Shared.GetPerson("player-m"));

        protected override void Update(float seconds)
        {
            figure.Advance(seconds);
            Redraw();
        }

        protected override void Draw(SKCanvas canvas)
        {
            // Moves the origin to the pivot, so the figure is scaled about that point.
            canvas.Translate(Width / 2, Height);
            canvas.Scale(.9f);
            figure.Draw(canvas);
        }
    }
}
