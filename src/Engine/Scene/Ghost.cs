namespace LanternStreet.Engine.Scene;

/// <summary>
/// The picture of a node on its way, above everything, while the node itself is already where it belongs.
/// So a move is over before it is shown, and nothing is lost when a panel closes halfway.
/// </summary>
public class Ghost : Node
{
    const float FlightTime = .22f;

    SKMatrix pose;

    /// <summary>The node whose picture this is.</summary>
    public Node Body { get; }

    /// <summary>Where it is seen: from the node's own coordinates to the stage's.</summary>
    protected SKMatrix Pose { get => pose; set => Set(ref pose, value); }

    /// <summary>Takes the node's place in the picture, unless it is a <paramref name="copy"/>.</summary>
    internal Ghost(Node body, bool copy = false)
    {
        // One that is called back halfway turns round where it is.
        Body = body;
        pose = body.Ghost?.pose ?? body.StageMatrix;
        body.Ghost?.Remove();
        if (!copy) body.Ghost = this;
    }

    /// <summary>Flies to where the node is by then, and leaves the rest to it.</summary>
    internal void Land()
    {
        if (!Body.OnStage)
        {
            Remove();
            return;
        }
        var start = pose;
        Animate(FlightTime, at => Pose = Between(start, Body.StageMatrix, at), Ease.OutCubic).Unscaled().Then(Remove);
    }

    protected override void Update(float seconds)
    {
        if (!Body.OnStage) Remove();
    }

    protected override void Draw(SKCanvas canvas)
    {
        canvas.Concat(pose);
        Body.PaintHere(canvas);
    }

    protected override void Gone()
    {
        if (Body.Ghost == this) Body.Ghost = null;
    }

    static SKMatrix Between(SKMatrix from, SKMatrix to, float at) => new(
        float.Lerp(from.ScaleX, to.ScaleX, at), float.Lerp(from.SkewX, to.SkewX, at), float.Lerp(from.TransX, to.TransX, at),
        float.Lerp(from.SkewY, to.SkewY, at), float.Lerp(from.ScaleY, to.ScaleY, at), float.Lerp(from.TransY, to.TransY, at),
        0, 0, 1);
}
