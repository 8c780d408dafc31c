namespace LanternStreet.Engine.Scene;

/// <summary>
/// A drawing that changes many times a second. It is painted in the background, so that no frame waits for it, and the last
/// picture that is ready is shown meanwhile.
/// </summary>
/// <param name="node">The node that shows it.</param>
/// <param name="frame">The part of the drawing that is shown, in the node's coordinates.</param>
/// <param name="draw">Draws its current state in the node's coordinates.</param>
public sealed class MovingBitmap(Node node, SKRect frame, Action<SKCanvas> draw)
{
    /// <summary>A picture is not enlarged or reduced by more than this share, because it would be blurred.</summary>
    const float MaxZoom = .1f;

    NodeBitmap? shown;
    Task<NodeBitmap>? pending;
    bool wasDrawn;

    /// <summary>Whether a picture is ready to be drawn.</summary>
    public bool IsReady => shown != null;

    /// <summary>Whether a picture is being painted. No other can be started meanwhile.</summary>
    public bool IsPainting => pending != null;

    /// <summary>Starts to paint the current state, unless nobody has seen the drawing since the last start.</summary>
    public void Start()
    {
        if (IsPainting || !wasDrawn) return;
        wasDrawn = false;
        var stage = node.Stage;
        var matrix = SKMatrix.CreateScale(stage.PixelScale, stage.PixelScale).PreConcat(node.StageMatrix);
        var origin = new SKPoint(matrix.TransX - MathF.Floor(matrix.TransX), matrix.TransY - MathF.Floor(matrix.TransY));
        pending = NodeBitmap.Paint(stage, frame, ScaleOf(matrix), draw, origin);
    }

    /// <summary>Shows the picture that was started last, if it is ready. Returns whether it is.</summary>
    public bool TakeOver()
    {
        if (pending?.IsReady() != true) return false;
        shown?.Dispose();
        shown = pending.Result;
        pending = null;
        return true;
    }

    /// <summary>Draws the picture, or the current state itself if there is no picture of about this size.</summary>
    public void Draw(SKCanvas canvas)
    {
        wasDrawn = true;
        var scale = ScaleOf(canvas.TotalMatrix);
        if (shown != null && MathF.Abs(shown.Scale - scale) <= MaxZoom * scale) shown.Draw(canvas);
        else draw(canvas);
    }

    /// <summary>Forgets all pictures. Another can be started at once.</summary>
    public void Clear()
    {
        shown?.Dispose();
        shown = null;
        NodeBitmap.Discard(pending);
        pending = null;
    }

    static float ScaleOf(SKMatrix matrix) => MathF.Sqrt(matrix.ScaleX * matrix.ScaleX + matrix.SkewY * matrix.SkewY);
}
