namespace LanternStreet.Engine.Scene;

/// <summary>A sheet to draw on with the pointer. Each stroke is a child: <see cref="Node.Clear"/> wipes the sheet.</summary>
public sealed class SketchPad : Node
{
    const float ShortestStep = 3;
    const float PenSize = 44;

    Line? stroke;
    SKPoint? pen;

    public SKColor Color { get; set; } = SKColors.White;
    public float Thickness { get; set; } = 6;

    public SketchPad() => Touchable = Clips = true;

    /// <summary>Takes the last stroke back.</summary>
    public void Undo() => Children.LastOrDefault()?.Remove();

    /// <summary>The pen stands on the paper where the pointer is.</summary>
    protected override void Update(float seconds)
    {
        var point = FromStage(Stage.Pointer);
        Set(ref pen, Bounds.Contains(point) ? point : null);
    }

    protected override void DrawOver(SKCanvas canvas)
    {
        if (pen is { } tip) canvas.Icon("pen", tip.X + PenSize * .38f, tip.Y - PenSize * .38f, PenSize, Color);
    }

    protected internal override bool KeepsDrag => true;

    protected internal override void OnPress(Touch touch) =>
        stroke = Put(new Line(touch.At) { Color = Color, Thickness = Thickness, Soft = true });

    protected internal override void OnDrag(Touch touch)
    {
        if (stroke != null && SKPoint.Distance(stroke.Points[^1], touch.At) >= ShortestStep) stroke.GoTo(touch.At);
    }
}
