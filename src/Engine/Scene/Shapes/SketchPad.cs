using SkiaSharp;

namespace LanternStreet.Engine.Scene;

/// <summary>A sheet to draw on with the pointer. Each stroke is a child: <see cref="Node.Clear"/> wipes the sheet.</summary>
public sealed class SketchPad : Node
{
    const float ShortestStep = 3;

    Line? stroke;

    public SKColor Color { get; set; } = SKColors.White;
    public float Thickness { get; set; } = 6;

    public SketchPad() => Touchable = Clips = true;

    /// <summary>Takes the last stroke back.</summary>
    public void Undo() => Children.LastOrDefault()?.Remove();

    protected internal override bool KeepsDrag => true;

    protected internal override void OnPress(Touch touch) =>
        stroke = Put(new Line(touch.At) { Color = Color, Thickness = Thickness, Soft = true });

    protected internal override void OnDrag(Touch touch)
    {
        if (stroke != null && SKPoint.Distance(stroke.Points[^1], touch.At) >= ShortestStep) stroke.GoTo(touch.At);
    }
}
