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

    /// <summary>Paints the next frame. Returns the rectangles that were painted, or null for the whole frame.</summary>
    public IReadOnlyCollection<SKRectI>? Paint(SKImageInfo info, nint pixels, int rowBytes)
    {
        if (lastBuffer != (info, pixels)) tracker.DamageAll();
        lastBuffer = (info, pixels);

        stage.UpdateLayout();
        using var recorder = new SKPictureRecorder();
        var canvas = recorder.BeginRecording(info.Rect, useRTree: true);
        tracker.BeginFrame(canvas);
        stage.Paint(canvas, info.Size);
        // Particles and people can leave the window.
        var damage = tracker.EndFrame()?.Select(part => SKRectI.Intersect(part, info.Rect)).Where(part => !part.IsEmpty).ToList();
        using var picture = recorder.EndRecording();
        ParallelRenderer.PaintFrame(picture, info, pixels, rowBytes, damage);
        return damage;
    }
}
