namespace LanternStreet.Engine.Scene;

/// <summary>The image of a node that the player is dragging. It follows the pointer and highlights drop targets.</summary>
public sealed class DragGhost : NodeGhost
{
    const float DefaultLiftScale = 1.05f;
    const float LiftSeconds = .12f;
    const float ShadowMargin = 60;
    const string LiftTweenName = "Lifted";
    static readonly SKPaint ShadowPaint = new()
    {
        ImageFilter = SKImageFilter.CreateDropShadow(0, 12, 9, 9, Colors.Rgb(0x140e32, .4f)),
    };

    readonly Drag options;
    readonly SKMatrix startMatrix;
    readonly SKPoint grabPoint;
    readonly List<Node> highlightedTargets = [];
    Node? hoveredTarget;
    float liftScale = 1;

    /// <summary>The pointer position in stage coordinates.</summary>
    public SKPoint Pointer { get; private set; }

    internal DragGhost(Node source, Drag options, SKPoint grabPoint) : base(source, options.DragsCopy)
    {
        this.options = options;
        startMatrix = Transform;
        this.grabPoint = grabPoint;
        Pointer = grabPoint;
    }

    /// <summary>The position of the image's top-left corner in the local coordinates of a node.</summary>
    public SKPoint PositionIn(Node target) => target.FromStage(Transform.MapPoint(default(SKPoint)));

    internal void MoveTo(SKPoint pointer)
    {
        Pointer = pointer;
        FollowPointer();
        var target = Stage.Root.HitTest(pointer, CanDropOn);
        if (target != hoveredTarget) SetHoveredTarget(target);
        target?.DropTarget!.Hovered?.Invoke(this);
    }

    internal void Drop()
    {
        var target = hoveredTarget;
        ClearHighlights();
        target?.DropTarget!.Dropped(this);
        if (target == null && options.StaysWhereDropped && Source.Parent is { } parent) Source.PlaceAfterDrop(PositionIn(parent));
        options.Ended?.Invoke(target != null);
        // A callback may have closed the panel or replaced this ghost.
        if (!OnStage) return;
        Stage.UpdateLayout();
        // An accepted copy disappears: the target shows the result itself.
        if (options.DragsCopy && target != null) Remove();
        else FlyToSource();
    }

    protected override void OnEnterStage()
    {
        foreach (var target in Stage.Root.Subtree())
        {
            if (target.DropTarget is not { HasFrame: true } || !CanDropOn(target)) continue;
            highlightedTargets.Add(target);
            target.DropHighlight = DropHighlight.Available;
        }
        var finalScale = options.Scale / Source.Scale ?? DefaultLiftScale;
        Animate(LiftSeconds, progress =>
        {
            liftScale = float.Lerp(1, finalScale, progress);
            FollowPointer();
        }).Named(LiftTweenName).Unscaled();
        options.Started?.Invoke();
    }

    protected override void Draw(SKCanvas canvas)
    {
        // Without bounds, the shadow filter would process the whole canvas.
        canvas.SaveLayer(SKRect.Inflate(Transform.MapRect(Source.Bounds), ShadowMargin, ShadowMargin), ShadowPaint);
        base.Draw(canvas);
        canvas.Restore();
    }

    protected override void OnExitStage()
    {
        ClearHighlights();
        base.OnExitStage();
    }

    bool CanDropOn(Node target) =>
        target.DropTarget is { } drop
        && !target.IsInSubtreeOf(Source)
        && target.IsInSubtreeOf(Stage.InputRoot)
        && drop.Accepts(this);

    void SetHoveredTarget(Node? target)
    {
        hoveredTarget?.DropTarget?.Hovered?.Invoke(null);
        if (hoveredTarget is { DropHighlight: DropHighlight.Hovered }) hoveredTarget.DropHighlight = DropHighlight.Available;
        hoveredTarget = target;
        if (hoveredTarget?.DropTarget is { HasFrame: true }) hoveredTarget.DropHighlight = DropHighlight.Hovered;
    }

    void ClearHighlights()
    {
        StopMotions(LiftTweenName);
        SetHoveredTarget(null);
        foreach (var target in highlightedTargets) target.DropHighlight = DropHighlight.None;
        highlightedTargets.Clear();
    }

    /// <summary>Positions the image so that the grabbed point stays under the pointer.</summary>
    void FollowPointer()
    {
        var translation = SKMatrix.CreateTranslation(Pointer.X - grabPoint.X, Pointer.Y - grabPoint.Y);
        var scale = SKMatrix.CreateScale(liftScale, liftScale, grabPoint.X, grabPoint.Y);
        Transform = translation.PreConcat(scale).PreConcat(startMatrix);
    }
}
