namespace LanternStreet.Engine.Scene;

public partial class Node
{
    /// <summary>Freezing what changes again in the next frame would be for nothing.</summary>
    const int StillFrames = 2;

    SKImage? ice;
    Task<SKImage>? freezing;
    float iceScale;
    int framesStill;

    /// <summary>
    /// Keeps the picture of this node and its children as pixels while none of them changes. For what is dear to draw;
    /// the value is how far it draws beyond its size. The pixels are made beside the game, which never waits for them.
    /// </summary>
    public float? Frozen { get; set => Set(ref field, value); }

    /// <summary>Draws the node itself, below its children, with 0,0 at its upper left corner.</summary>
    protected virtual void Draw(SKCanvas canvas) { }

    /// <summary>Draws what belongs above the children.</summary>
    protected virtual void DrawOver(SKCanvas canvas) { }

    /// <summary>Says that the node looks different now. Every property that shows does it by itself.</summary>
    public void Redraw()
    {
        for (var node = this; node != null; node = node.Parent) node.Thaw();
        stage?.Changed();
    }

    /// <summary>Paints the node and all below it.</summary>
    public void Paint(SKCanvas canvas)
    {
        if (!Visible || Ghost != null || Opacity < .004f || ScaleX == 0 || ScaleY == 0) return;
        canvas.Save();
        canvas.Concat(Matrix);
        PaintHere(canvas);
        canvas.Restore();
    }

    /// <summary>Paints it with its upper left corner at 0,0, wherever it stands.</summary>
    internal void PaintHere(SKCanvas canvas)
    {
        var before = canvas.Save();
        // Pixels fade by themselves; shapes that lie over each other need a layer of their own.
        if (Opacity < 1 && !(Frozen != null && ice != null && iceScale == stage?.PixelScale))
        {
            using var veil = Veil(Opacity);
            canvas.SaveLayer(veil);
        }
        if (Clips && ClipRadius > 0) canvas.ClipRoundRect(new SKRoundRect(Window, ClipRadius), antialias: true);
        else if (Clips) canvas.ClipRect(Window);
        if (Frozen is { } bleed && stage != null) PaintFrozen(canvas, bleed);
        else PaintTree(canvas);
        canvas.RestoreToCount(before);
    }

    /// <summary>A picture of this node alone, as it is now, even if it is hidden. It must be on the stage.</summary>
    public SKImage Photograph(float scale = 1)
    {
        using var recorder = new SKPictureRecorder();
        PaintTree(recorder.BeginRecording(Bounds, useRTree: true));
        using var picture = recorder.EndRecording();
        var size = new SKSizeI((int)MathF.Ceiling(Width * scale), (int)MathF.Ceiling(Height * scale));
        return Bands.Paint(picture, SKMatrix.CreateScale(scale, scale), size);
    }

    public SKRect Bounds => new(0, 0, Width, Height);

    /// <summary>What can be seen of the children of a node that <see cref="Clips"/>.</summary>
    protected virtual SKRect Window => Bounds;

    /// <summary>From this node's own coordinates to its parent's.</summary>
    public SKMatrix Matrix
    {
        get
        {
            var matrix = SKMatrix.CreateTranslation(X + Sway.X, Y + Sway.Y);
            float turn = Turn + Sway.Turn, across = ScaleX * (1 + Sway.Growth), down = ScaleY * (1 + Sway.Growth);
            if (turn == 0 && across == 1 && down == 1) return matrix;
            float px = Pivot.X * Width, py = Pivot.Y * Height;
            return matrix
                .PreConcat(SKMatrix.CreateRotationDegrees(turn, px, py))
                .PreConcat(SKMatrix.CreateScale(across, down, px, py));
        }
    }

    /// <summary>From this node's own coordinates to the stage's.</summary>
    public SKMatrix StageMatrix
    {
        get
        {
            var matrix = Matrix;
            for (var node = Parent; node != null; node = node.Parent) matrix = node.Matrix.PreConcat(matrix);
            return matrix;
        }
    }

    public SKPoint ToStage(SKPoint own) => StageMatrix.MapPoint(own);

    public SKPoint FromStage(SKPoint onStage) =>
        StageMatrix.TryInvert(out var back) ? back.MapPoint(onStage) : new SKPoint(float.NaN, float.NaN);

    /// <summary>Where a finger would touch it, on the stage.</summary>
    public SKPoint StageMiddle => ToStage(new SKPoint(Width / 2, Height / 2));

    /// <summary>The upright rectangle that the node covers on the stage.</summary>
    public SKRect StageBounds => StageMatrix.MapRect(Bounds);

    void PaintTree(SKCanvas canvas)
    {
        // Whatever it does to the canvas is not for the children.
        var before = canvas.Save();
        Draw(canvas);
        canvas.RestoreToCount(before);
        foreach (var child in Snapshot()) child.Paint(canvas);
        DrawOver(canvas);
        if (Welcome != Welcome.None) PaintWelcome(canvas);
    }

    /// <summary>
    /// Has all that is kept as pixels here and below painted beside the game, before it is seen. The motion ends when that is
    /// done, or when the player has waited for as many frames as they should.
    /// </summary>
    public Motion Prepare(int longestWait = 12)
    {
        return Run(Steps()).Unscaled();

        IEnumerable<Wait> Steps()
        {
            // By then everything has found its place.
            yield return Wait.Frame;
            if (!Stage.IsWatched) yield break;
            var still = Still().ToArray();
            foreach (var node in still) node.FreezeAhead();
            for (var frames = 0; frames < longestWait && !Array.TrueForAll(still, node => node.IsIce); frames++)
                yield return Wait.Frame;
        }
    }

    IEnumerable<Node> Still()
    {
        if (Frozen == null) return Snapshot().Where(child => child.Visible).SelectMany(child => child.Still());
        return StageBounds.IntersectsWith(Stage.Root.Bounds) ? [this] : [];
    }

    void FreezeAhead()
    {
        if (Frozen is { } bleed && ice == null && freezing == null) Freeze(SKRect.Inflate(Bounds, bleed, bleed));
    }

    bool IsIce => ice != null || freezing is { IsCompletedSuccessfully: true };

    void PaintFrozen(SKCanvas canvas, float bleed)
    {
        var box = SKRect.Inflate(Bounds, bleed, bleed);
        if (canvas.QuickReject(box)) return;
        if ((ice != null || freezing != null) && iceScale != Stage.PixelScale) Thaw();
        if (freezing is { IsCompletedSuccessfully: true })
        {
            ice = freezing.Result;
            freezing = null;
        }
        if (ice != null)
        {
            ShowPixels(canvas, ice, iceScale, bleed, Opacity);
            return;
        }
        PaintTree(canvas);
        if (freezing != null) return;
        if (framesStill++ >= StillFrames) Freeze(box);
        // Even where nothing moves: the next frame that has to be drawn will then be a quick one.
        else Stage.Changed();
    }

    void Freeze(SKRect box)
    {
        iceScale = Stage.PixelScale;
        using var recorder = new SKPictureRecorder();
        PaintTree(recorder.BeginRecording(box, useRTree: true));
        var picture = recorder.EndRecording();
        var view = SKMatrix.CreateScaleTranslation(iceScale, iceScale, -box.Left * iceScale, -box.Top * iceScale);
        var size = new SKSizeI((int)MathF.Ceiling(box.Width * iceScale), (int)MathF.Ceiling(box.Height * iceScale));
        freezing = Stage.Freeze(picture, view, size);
    }

    /// <summary>Draws pixels made for this scale. Where nothing turns or stretches them they are copied one to one.</summary>
    protected static void ShowPixels(SKCanvas canvas, SKImage pixels, float scale, float bleed = 0, float opacity = 1)
    {
        using var veil = opacity < 1 ? Veil(opacity) : null;
        var total = canvas.TotalMatrix;
        var sameSize = MathF.Abs(total.ScaleX - scale) < 1e-4f && MathF.Abs(total.ScaleY - scale) < 1e-4f;
        var upright = sameSize && total is { SkewX: 0, SkewY: 0 };
        if (upright)
        {
            var corner = total.MapPoint(new SKPoint(-bleed, -bleed));
            canvas.SetMatrix(SKMatrix.CreateTranslation(MathF.Round(corner.X), MathF.Round(corner.Y)));
            canvas.DrawImage(pixels, 0, 0, new SKSamplingOptions(SKFilterMode.Nearest), veil);
            return;
        }
        var box = SKRect.Create(-bleed, -bleed, pixels.Width / scale, pixels.Height / scale);
        canvas.DrawImage(pixels, box, new SKSamplingOptions(SKFilterMode.Linear), veil);
    }

    static SKPaint Veil(float opacity) => new() { Color = SKColors.White.WithAlpha((byte)(opacity * 255)) };

    void Thaw()
    {
        framesStill = 0;
        ice?.Dispose();
        ice = null;
        freezing?.ContinueWith(late => late.Result.Dispose(), TaskContinuationOptions.OnlyOnRanToCompletion);
        freezing = null;
    }
}
