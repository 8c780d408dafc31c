namespace LanternStreet.Engine.Scene;

/// <summary>Finds the parts of a frame that differ from the frame before, so that a painter can skip the rest.</summary>
/// <remarks>
/// Nodes may draw outside their bounds, so the tracker measures what they really draw: it records a node that has changed
/// into a picture of its own, and goes on measuring it for a while. When a node changes that was not being measured, its old
/// pixels could be anywhere, and the whole frame counts as damaged.
/// </remarks>
sealed class DamageTracker
{
    /// <summary>A node is measured for this many frames after its last change.</summary>
    const int WatchedFrames = 90;

    /// <summary>A node that paints more shapes than this is repainted as one rectangle, because each rectangle takes time too.</summary>
    const int MaxAreas = 200;

    /// <summary>Covers antialiasing, and bitmaps that are moved to whole pixels.</summary>
    const float Margin = 2;

    sealed class WatchedNode
    {
        /// <summary>Where the node was drawn in the frame before, or null if it was not measured then.</summary>
        public IReadOnlyList<SKRect>? OldAreas { get; set; }
        public List<SKRect> NewAreas { get; set; } = [];
        public long ChangedInFrame { get; set; }
    }

    readonly Dictionary<Node, WatchedNode> watched = [];
    long frame;
    bool isAllDamaged = true;

    /// <summary>The canvas that the frame, or the node being measured, is recorded on. Null between frames.</summary>
    SKCanvas? recordingCanvas;

    public void NodeChanged(Node node)
    {
        if (!watched.TryGetValue(node, out var entry)) watched[node] = entry = new WatchedNode();
        // A change that a node makes while it is painted shows in the next frame.
        entry.ChangedInFrame = recordingCanvas == null ? frame : frame + 1;
    }

    public void DamageAll() => isAllDamaged = true;

    public void BeginFrame(SKCanvas canvas) => recordingCanvas = canvas;

    /// <summary>Paints a node and measures it, if it is being watched. Returns false otherwise.</summary>
    public bool TryPaint(Node node, SKCanvas canvas)
    {
        if (canvas != recordingCanvas || !watched.TryGetValue(node, out var entry)) return false;
        if (node.DrawnAreas?.Take(MaxAreas + 1).ToList() is { Count: <= MaxAreas } areas)
        {
            entry.NewAreas.AddRange(areas.Select(canvas.TotalMatrix.MapRect));
            return false;
        }
        using var recorder = new SKPictureRecorder();
        // With an R-tree, the picture's cull rectangle shrinks to what was drawn.
        recordingCanvas = recorder.BeginRecording(canvas.DeviceClipBounds, useRTree: true);
        recordingCanvas.SetMatrix(canvas.TotalMatrix);
        node.PaintLocal(recordingCanvas);
        recordingCanvas = canvas;
        using var picture = recorder.EndRecording();
        entry.NewAreas.Add(picture.CullRect);
        canvas.ResetMatrix();
        canvas.DrawPicture(picture);
        return true;
    }

    /// <summary>Returns the damaged rectangles in pixels, or null if the whole frame must be painted.</summary>
    public List<SKRectI>? EndFrame()
    {
        var damage = new List<SKRectI>();
        foreach (var (node, entry) in watched)
        {
            var hasChanged = entry.ChangedInFrame >= frame;
            if (hasChanged)
            {
                isAllDamaged |= entry.OldAreas == null;
                foreach (var area in entry.OldAreas ?? []) AddDamage(damage, area);
                foreach (var area in entry.NewAreas) AddDamage(damage, area);
            }
            // An unchanged node that was not painted may be inside a cached bitmap, where it cannot be measured.
            var isMeasurable = hasChanged || entry.NewAreas.Count > 0;
            if (!isMeasurable || frame - entry.ChangedInFrame > WatchedFrames) watched.Remove(node);
            entry.OldAreas = entry.NewAreas;
            entry.NewAreas = [];
        }
        var result = isAllDamaged ? null : damage;
        isAllDamaged = false;
        recordingCanvas = null;
        frame++;
        return result;
    }

    static void AddDamage(List<SKRectI> damage, SKRect area)
    {
        if (area is { Width: > 0, Height: > 0 }) damage.Add(SKRectI.Ceiling(SKRect.Inflate(area, Margin, Margin), outwards: true));
    }
}
