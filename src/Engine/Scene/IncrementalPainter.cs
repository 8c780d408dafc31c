namespace LanternStreet.Engine.Scene;

/// <summary>Paints a stage's frames into a pixel buffer that keeps its content, and repaints only what has changed.</summary>
public sealed class IncrementalPainter
{
    readonly Stage stage;
    readonly DamageTracker tracker = new();
    (SKImageInfo Info, nint Pixels) lastBuffer;

    public IncrementalPainter(Stage stage)
    {
        this.stage = stage;
        stage.Damage = tracker;
    }

    /// <summary>Paints the next frame on all cores and returns the rectangles that were painted.</summary>
    public IReadOnlyList<SKRectI> Paint(SKImageInfo info, nint pixels, int rowBytes)
    {
        if (lastBuffer != (info, pixels)) tracker.DamageAll();
        lastBuffer = (info, pixels);

        stage.UpdateLayout();
        using var recorder = new SKPictureRecorder();
        var canvas = recorder.BeginRecording(info.Rect, useRTree: true);
        tracker.BeginFrame(canvas);
        stage.Paint(canvas, info.Size);
        var damage = tracker.EndFrame();
        using var picture = recorder.EndRecording();
        return ParallelRenderer.Paint(picture, SKMatrix.Identity, info, pixels, rowBytes, damage);
    }
}
