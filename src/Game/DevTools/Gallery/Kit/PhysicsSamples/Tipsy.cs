/*
 * Stands a guest on a hinge under weak gravity and lets it topple. Nudge changes the spin of its
 * body, and the Stepping handler puts the guest nearly upright again once it leans too far. Guest
 * only animates and draws; the leaning comes from physics.
 */
using LanternStreet.Engine.Physics;

namespace LanternStreet.Game.DevTools;

/// <summary>Somebody who stands on one point and has to be kept upright.</summary>
sealed class Tipsy : Node
{
    const float Fallen = 38;
    const float Kick = 55;

    /// <summary>
    /// The pivot at the bottom middle falls on (270, 540), the centre of the shadow.
    /// </summary>
    readonly Guest guest = new() { X = 170, Y = 60, Width = 200, Height = 480, Pivot = new SKPoint(.5f, 1) };
    readonly PhysicsBody body;

    public Tipsy()
    {
        Width = 540;
        Height = 560;
        var world = Put(new PhysicsWorld(gravity: 300));
        body = world.Embody(guest);
        body.Hinge();
        // A small lean to begin with, so that gravity has something to pull on.
        guest.Turn = 4;
        world.Stepping = _ =>
        {
            if (MathF.Abs(guest.Turn) < Fallen) return;
            // Comes back leaning the other way: 39 becomes -4.
            guest.Turn = MathF.Sign(guest.Turn) * -4;
            body.Spin = 0;
        };
    }

    /// <summary>
    /// Way gives the side by its sign, and repeated nudges add up.
    /// </summary>
    public void Nudge(int way) => body.Spin += way * Kick;

    protected override void Draw(SKCanvas canvas)
    {
        canvas.DrawOval(270, 540, 150, 16, Ink.Fill(Colors.Rgb(0x1a1238, .14f)));
    }

    sealed class Guest : Node
    {
        readonly Figure figure = new(Wardrobe.Shared.Who("player-m"));

        protected override void Update(float seconds)
        {
            figure.Advance(seconds);
            Redraw();
        }

        protected override void Draw(SKCanvas canvas)
        {
            canvas.Translate(Width / 2, Height);
            canvas.Scale(.9f);
            figure.Draw(canvas);
        }
    }
}
