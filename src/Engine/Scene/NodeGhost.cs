namespace LanternStreet.Engine.Scene;

/// <summary>
/// An image of a node, drawn in the overlay while the node itself is already at its destination. The move is complete before it
/// is animated, so nothing is lost when a panel closes halfway.
/// </summary>
public class NodeGhost : Node
{
    const float FlightSeconds = .22f;

    SKMatrix transform;

    /// <summary>The node that this ghost shows.</summary>
    public Node Source { get; }

    /// <summary>The transform from the source's local coordinates to stage coordinates.</summary>
    protected SKMatrix Transform { get => transform; set => SetAndRedraw(ref transform, value); }

    /// <summary>Creates a ghost. The source is not drawn while it exists, unless it is a <paramref name="copy"/>.</summary>
    internal NodeGhost(Node source, bool copy = false)
    {
        Source = source;
        // If the source already has a ghost, this one continues from that ghost's position.
        transform = source.Ghost?.transform ?? source.StageMatrix;
        source.Ghost?.Remove();
        if (!copy) source.Ghost = this;
    }

    /// <summary>Tweens to the source's position, then removes the ghost so that the source is drawn again.</summary>
    internal void FlyToSource()
    {
        if (!Source.OnStage)
        {
            Remove();
            return;
        }
        var start = transform;
        Animate(FlightSeconds, progress => Transform = Lerp(start, Source.StageMatrix, progress), Ease.OutCubic)
            .Unscaled()
            .Then(Remove);
    }

    protected override void Update(float seconds)
    {
        if (!Source.OnStage) Remove();
    }

    protected override void Draw(SKCanvas canvas)
    {
        canvas.Concat(transform);
        Source.PaintLocal(canvas);
    }

    protected override void OnExitStage()
    {
        if (Source.Ghost == this) Source.Ghost = null;
    }

    static SKMatrix Lerp(SKMatrix from, SKMatrix to, float t) => new(
        float.Lerp(from.ScaleX, to.ScaleX, t), float.Lerp(from.SkewX, to.SkewX, t), float.Lerp(from.TransX, to.TransX, t),
        float.Lerp(from.SkewY, to.SkewY, t), float.Lerp(from.ScaleY, to.ScaleY, t), float.Lerp(from.TransY, to.TransY, t),
        0, 0, 1);
}
