namespace LanternStreet.Engine.Scene;

/// <summary>
/// A drawing that changes many times a second. It is painted in the background, so that no frame waits for it, and the last
/// picture that is ready is shown meanwhile.
/// </summary>
/// <param name="node">The node that draws it.</param>
/// <param name="frame">The part of the drawing that is shown, in the node's coordinates.</param>
public sealed class MovingBitmap(Node node, SKRect frame)
{
    NodeBitmap? shown;
    Task<NodeBitmap>? pending;

    /// <summary>Whether a picture is ready to be drawn.</summary>
    public bool IsReady => shown != null;

    /// <summary>Whether a picture is being painted. No other can be started meanwhile.</summary>
    public bool IsPainting => pending != null;

    /// <summary>Starts to paint what <paramref name="draw"/> draws in the node's coordinates.</summary>
    public void Start(Action<SKCanvas> draw)
    {
        var stage = node.Stage;
        var matrix = SKMatrix.CreateScale(stage.PixelScale, stage.PixelScale).PreConcat(node.StageMatrix);
        var scale = MathF.Sqrt(matrix.ScaleX * matrix.ScaleX + matrix.SkewY * matrix.SkewY);
        var origin = new SKPoint(matrix.TransX - MathF.Floor(matrix.TransX), matrix.TransY - MathF.Floor(matrix.TransY));
        pending = NodeBitmap.Paint(stage, frame, scale, draw, origin);
    }

    /// <summary>Shows the picture that was started last, if it is ready. Returns whether it is.</summary>
    public bool TakeOver()
    {
        if (pending is not { IsCompletedSuccessfully: true }) return false;
        shown?.Dispose();
        shown = pending.Result;
        pending = null;
        return true;
    }

    public void Draw(SKCanvas canvas) => shown?.Draw(canvas);

    /// <summary>Forgets all pictures. Another can be started at once.</summary>
    public void Clear()
    {
        shown?.Dispose();
        shown = null;
        pending?.ContinueWith(task => task.Result.Dispose(), TaskContinuationOptions.OnlyOnRanToCompletion);
        pending = null;
    }
}
