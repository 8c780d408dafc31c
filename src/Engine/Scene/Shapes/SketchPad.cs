namespace LanternStreet.Engine.Scene;

/// <summary>
/// An area to draw on with the pointer. Each stroke is a child, so <see cref="Node.Clear"/> erases the drawing.
/// </summary>
public sealed class SketchPad : Node
{
    const float MinPointDistance = 3;
    const float PenSize = 44;

    /// <summary>The distance from the center of the pen icon to its tip, along each axis.</summary>
    const float PenTipOffset = PenSize * .38f;

    Polyline? stroke;
    SKPoint? penPosition;

    public SKColor Color { get; set; } = SKColors.White;
    public float Thickness { get; set; } = 6;

    public SketchPad()
    {
        ClipsChildren = true;
        Touchable = true;
    }

    /// <summary>Removes the last stroke.</summary>
    public void Undo() => Children.LastOrDefault()?.Remove();

    /// <summary>Moves the pen icon to the pointer.</summary>
    protected override void Update(float seconds)
    {
        var point = FromStage(Stage.Pointer);
        SetAndRedraw(ref penPosition, Bounds.Contains(point) ? point : null);
    }

    protected override void DrawOver(SKCanvas canvas)
    {
        if (penPosition is { } tip) canvas.Icon("pen", tip.X + PenTipOffset, tip.Y - PenTipOffset, PenSize, Color);
    }

    protected internal override bool CapturesDrag => true;

    protected internal override void OnPress(Touch touch) =>
        stroke = AddChild(new Polyline(touch.Position) { Color = Color, Thickness = Thickness, Smooth = true });

    protected internal override void OnDrag(Touch touch)
    {
        if (stroke == null) return;
        if (SKPoint.Distance(stroke.Points[^1], touch.Position) >= MinPointDistance) stroke.AddPoint(touch.Position);
    }
}
