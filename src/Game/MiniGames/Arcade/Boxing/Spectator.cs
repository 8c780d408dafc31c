/*
 * Wraps a BoxerFigure that is posed once in the constructor and never moves in the ring. The node
 * is a box cut around it on the stage, and Update lifts that whole box for a hop. Rhythm, from 0
 * to 1, sets when the person joins in, how fast the hops are and how high the hands are held.
 */
using System.Numerics;

namespace LanternStreet.Game.MiniGames.Arcade.Boxing;

/// <summary>A person in the audience, who hops when the bout is exciting.</summary>
sealed class Spectator : Node
{
    const float HalfWidth = 1.7f;
    const float HeadHeight = 2.2f;
    const float Top = 4.6f;
    const float HopHeight = 26;
    const float Patience = .7f;

    readonly BoxerFigure figure;
    readonly SKPoint corner;
    readonly float rhythm;
    float time;

    /// <summary>From 0 to 1.</summary>
    public float Excitement { get; set; }

    public Spectator(Person person, Vector2 place, Vector2 forward, float rhythm)
    {
        this.rhythm = rhythm;
        time = rhythm * 3;
        figure = new BoxerFigure(new BoxerLook(person, isBoxing: false));
        figure.Place(place, forward);
        // The right hand as the person sees it: facing the camera, (0, -1), it is (-1, 0), the
        // left of the screen.
        var right = new Vector2(forward.Y, -forward.X);
        var height = rhythm > .5f ? 2.7f : 1.7f;
        figure.Gloves = (
            new Vector3(place - right * .85f + forward * .5f, height),
            new Vector3(place + right * .85f + forward * .5f, height));
        figure.GloveScale = (.52f, .52f);
        figure.Expression = BoxerExpression.Calm;

        var size = RingCamera.Scale(new Vector3(place, HeadHeight));
        corner = new SKPoint(RingCamera.Project(place, HeadHeight).X - HalfWidth * size, RingCamera.Project(place, Top).Y);
        Width = 2 * HalfWidth * size;
        Height = RingCamera.Project(place).Y + .5f * size - corner.Y;
        X = corner.X;
        Y = corner.Y;
        BitmapCacheMargin = 0;
    }

    protected override void Update(float seconds)
    {
        // Some are carried away sooner than others.
        var strength = Math.Max(Excitement - Patience * rhythm, 0);
        time += seconds * (5 + 4 * rhythm);
        // The absolute value keeps every hop above the seat. At excitement .5, rhythm .2 gives
        // strength .36 and hops of about 9 pixels, while rhythm .8 gives 0 and sits still.
        Y = corner.Y - strength * HopHeight * MathF.Abs(MathF.Sin(time));
    }

    protected override void Draw(SKCanvas canvas)
    {
        // The figure draws in stage coordinates, so the fixed corner is taken off. Using Y instead
        // would cancel the hop.
        canvas.Translate(-corner.X, -corner.Y);
        figure.Draw(canvas);
    }
}
