namespace LanternStreet.Engine.Scene;

/// <summary>
/// A viewport onto a larger world, with zoom, panning and a follow target. Children are added to <see cref="World"/>.
/// </summary>
public sealed class Camera : Node
{
    const float MinZoom = .01f;

    Motion? panTween;
    SKPoint center;
    (SKPoint Center, SKPoint Pointer) dragStart;

    /// <summary>The parent of all content. Use it to convert stage coordinates or to shake the view.</summary>
    public Node World { get; } = new() { Pivot = default };

    /// <summary>The world position shown at the center of the viewport.</summary>
    public SKPoint Center
    {
        get => WorldBounds is { } bounds ? ClampCenter(bounds) : center;
        set => SetAndApply(ref center, value);
    }

    /// <summary>The scale at which the world is drawn.</summary>
    public float Zoom { get; set => SetAndApply(ref field, Math.Max(MinZoom, value)); } = 1;

    /// <summary>The view never leaves this rectangle of the world. Null means no limit.</summary>
    public SKRect? WorldBounds { get; set => SetAndApply(ref field, value); }

    /// <summary>The node that the camera follows, if any.</summary>
    public Node? FollowTarget { get; set; }

    /// <summary>How fast the camera catches up with its target: 1 is slow, 10 is fast.</summary>
    public float FollowSpeed { get; set; } = 4;

    /// <summary>Whether the player can pan the view by dragging.</summary>
    public bool CanPan
    {
        get;
        set
        {
            field = value;
            Touchable = value;
        }
    }

    public Camera()
    {
        ClipsChildren = true;
        base.Add(World);
    }

    public override void Add(Node? child) => World.Add(child);
    public override void Clear() => World.Clear();

    /// <summary>Tweens the view to a new center and, optionally, a new zoom.</summary>
    public Tween PanTo(SKPoint center, float seconds, float? zoom = null)
    {
        panTween?.Stop();
        (SKPoint Center, float Zoom)? start = null;
        var tween = Animate(seconds, progress =>
        {
            var from = start ??= (Center, Zoom);
            Zoom = float.Lerp(from.Zoom, zoom ?? from.Zoom, progress);
            Center = Lerp(from.Center, center, progress);
        }, Ease.InOutSine);
        panTween = tween;
        return tween;
    }

    /// <summary>Centers and zooms the view so that a rectangle of the world just fits.</summary>
    public void Fit(SKRect area)
    {
        Zoom = Math.Min(Width / area.Width, Height / area.Height);
        Center = new SKPoint(area.MidX, area.MidY);
    }

    protected override void OnEnterStage() => ApplyView();

    protected override void Update(float seconds)
    {
        if (FollowTarget is not { OnStage: true } target) return;
        var focus = World.FromStage(target.StageCenter);
        var fraction = 1 - MathF.Exp(-FollowSpeed * seconds);
        Center = Lerp(Center, focus, fraction);
    }

    protected internal override bool CapturesDrag => CanPan;

    protected internal override void OnPress(Touch touch)
    {
        panTween?.Stop();
        dragStart = (Center, touch.Position);
    }

    protected internal override void OnDrag(Touch touch)
    {
        var offset = touch.Position - dragStart.Pointer;
        Center = new SKPoint(dragStart.Center.X - offset.X / Zoom, dragStart.Center.Y - offset.Y / Zoom);
    }

    void SetAndApply<T>(ref T field, T value)
    {
        field = value;
        ApplyView();
    }

    void ApplyView()
    {
        var focus = Center;
        World.Scale = Zoom;
        World.X = Width / 2 - focus.X * Zoom;
        World.Y = Height / 2 - focus.Y * Zoom;
    }

    SKPoint ClampCenter(SKRect bounds) => new(
        ClampAxis(center.X, bounds.Left, bounds.Right, Width / 2 / Zoom),
        ClampAxis(center.Y, bounds.Top, bounds.Bottom, Height / 2 / Zoom));

    /// <summary>Clamps one coordinate of the center. A world smaller than the viewport is centered.</summary>
    static float ClampAxis(float value, float min, float max, float halfView) =>
        min + halfView > max - halfView ? (min + max) / 2 : Math.Clamp(value, min + halfView, max - halfView);

    static SKPoint Lerp(SKPoint from, SKPoint to, float progress) =>
        new(float.Lerp(from.X, to.X, progress), float.Lerp(from.Y, to.Y, progress));
}
