/*
 * Flies a spark along a quadratic curve from start to end, then calls arrived and removes itself.
 * The bend is chosen on entering the stage, because the random numbers come from Stage. From then
 * on the animation moves progress from 0 to 1, and Draw derives head and tail from it.
 */
namespace LanternStreet.Game.MiniGames.Puzzle.Match3;

/// <summary>A spark that carries a move that is left to a piece, in a bend that is different each time.</summary>
sealed class WinTrail : Node
{
    public const float Seconds = .5f;
    const float MaxBend = 190;
    const int TailLength = 9;

    readonly SKPoint start;
    readonly SKPoint end;
    readonly Action arrived;
    SKPoint middle;
    float progress;

    public WinTrail(SKPoint start, SKPoint end, Action arrived)
    {
        this.start = start;
        this.end = end;
        this.arrived = arrived;
        IsScenery = true;
    }

    protected override void OnEnterStage()
    {
        // The curve goes only half as far aside as this control point, so a bend of up to 190
        // moves its middle by at most 95 on each axis.
        middle = new SKPoint((start.X + end.X) / 2 + Bend(), (start.Y + end.Y) / 2 + Bend());
        Animate(Seconds, value =>
        {
            progress = value;
            Redraw();
        }, Ease.InOutSine).Then(() =>
        {
            arrived();
            Remove();
        });

        float Bend() => (2 * Stage.Random.NextSingle() - 1) * MaxBend;
    }

    protected override void Draw(SKCanvas canvas)
    {
        // Runs from the tail to the head, so that the bright head lies on top. The last dot trails
        // by 9 * .022 = .198 and waits at the start until progress has passed that.
        for (var part = TailLength; part >= 0; part--)
        {
            var point = PointAt(Math.Max(0, progress - part * .022f));
            var strength = 1 - (float)part / (TailLength + 1);
            canvas.Dot(point.X, point.Y, 6 + 14 * strength, Colors.Rgb(0xffc94d).Fade(.5f * strength));
            canvas.Dot(point.X, point.Y, 3 + 6 * strength, SKColors.White.Fade(strength));
        }
    }

    SKPoint PointAt(float t)
    {
        var rest = 1 - t;
        return new SKPoint(
            rest * rest * start.X + 2 * rest * t * middle.X + t * t * end.X,
            rest * rest * start.Y + 2 * rest * t * middle.Y + t * t * end.Y);
    }
}
