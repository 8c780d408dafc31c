namespace LanternStreet.Engine.Scene;

public partial class Node
{
    /// <summary>A node is cached only after this many unchanged frames, so that animated nodes are not cached in vain.</summary>
    const int FramesBeforeCaching = 2;
    const int MaxFramesBeforeFade = 40;
    const float MinPaintedOpacity = .004f;

    /// <summary>A node that is enlarged by less than this keeps a bitmap of its normal size.</summary>
    const float MinCachedZoom = 1.03f;

    /// <summary>An enlarged node's bitmap grows only up to this many pixels.</summary>
    const float MaxZoomedCachePixels = 12e6f;

    NodeBitmap? cachedBitmap;
    Task<NodeBitmap>? pendingBitmap;
    float cacheScale;
    float cachedZoom;
    float pendingZoom;
    float lastZoom;
    int unchangedFrames;

    /// <summary>
    /// When not null, the node and its children are cached as a bitmap for as long as none of them changes. The value is how
    /// far they draw outside the node's bounds. Use it for nodes that are expensive to draw. The game never waits for the
    /// bitmap: it draws the node normally until the bitmap is ready. An enlarged node gets a larger bitmap, so it stays sharp.
    /// </summary>
    public float? BitmapCacheMargin { get; set => SetAndRedraw(ref field, value); }

    /// <summary>
    /// Marks text in this subtree as part of a picture, such as the spine of a book. The audit does not ask that it is readable.
    /// </summary>
    public bool IsScenery { get; set; }

    /// <summary>Set it on a popup that paints every pixel of the stage. What lies behind it is then not painted.</summary>
    public bool CoversStage { get; init; }

    /// <summary>Whether an ancestor paints this node itself, in front of other nodes, so that the parent must not.</summary>
    protected virtual bool IsPaintedByAncestor => false;

    /// <summary>Draws the node behind its children. The origin is its top-left corner.</summary>
    protected virtual void Draw(SKCanvas canvas) { }

    /// <summary>
    /// The areas that <see cref="Draw"/> paints, for a node without children that paints many small shapes far apart. Only they
    /// are repainted when it changes. Of other nodes, the rectangle around all that they paint is repainted.
    /// </summary>
    protected internal virtual IEnumerable<SKRect>? DrawnAreas => null;

    /// <summary>Draws in front of the children.</summary>
    protected virtual void DrawOver(SKCanvas canvas) { }

    /// <summary>
    /// Requests a new frame and drops the bitmap caches of this node and its ancestors. Visual properties call it themselves.
    /// </summary>
    public void Redraw()
    {
        DropCache();
        RedrawInParent();
    }

    /// <summary>Like <see cref="Redraw"/>, but keeps this node's own bitmap cache.</summary>
    void RedrawInParent()
    {
        for (var node = Parent; node != null; node = node.Parent) node.DropCache();
        stage?.RequestRedraw();
        stage?.Damage?.NodeChanged(this);
    }

    /// <summary>Paints the node and its descendants on a canvas that is in the parent's coordinates.</summary>
    public void Paint(SKCanvas canvas)
    {
        if (!Visible || Ghost != null || Opacity < MinPaintedOpacity || ScaleX == 0 || ScaleY == 0) return;
        canvas.Save();
        canvas.Concat(Matrix);
        if (stage?.Damage?.TryPaint(this, canvas) != true) PaintLocal(canvas);
        canvas.Restore();
    }

    /// <summary>Paints the node and its descendants without applying the node's own transform.</summary>
    internal void PaintLocal(SKCanvas canvas)
    {
        var saveCount = canvas.Save();
        var cacheMargin = stage != null && TextCapture.Current == null ? BitmapCacheMargin : null;
        if (cacheMargin != null) UpdateCache();
        // A cached bitmap is drawn with the opacity directly. Overlapping shapes need a layer to fade as one.
        var drawsFromCache = cacheMargin != null && cachedBitmap != null;
        if (Opacity < 1 && !drawsFromCache)
        {
            using var opacityPaint = CreateOpacityPaint(Opacity);
            canvas.SaveLayer(opacityPaint);
        }
        if (ClipsChildren && ClipRadius > 0) canvas.ClipRoundRect(new SKRoundRect(ClipBounds, ClipRadius), antialias: true);
        else if (ClipsChildren) canvas.ClipBox(ClipBounds);
        if (cacheMargin is { } margin) PaintCached(canvas, margin);
        else PaintTree(canvas);
        canvas.RestoreToCount(saveCount);
    }

    /// <summary>Renders the node and its descendants to an image, even if the node is hidden. It must be on a stage.</summary>
    public SKImage RenderToImage(float scale = 1)
    {
        using var recorder = new SKPictureRecorder();
        PaintTree(recorder.BeginRecording(Bounds, useRTree: true));
        using var picture = recorder.EndRecording();
        var size = PixelSize(Bounds.Size, scale);
        return ParallelRenderer.Paint(picture, SKMatrix.CreateScale(scale, scale), size);
    }

    /// <summary>The node's rectangle in its local coordinates.</summary>
    public SKRect Bounds => new(0, 0, Width, Height);

    /// <summary>The clip rectangle that is used when <see cref="ClipsChildren"/> is set.</summary>
    protected virtual SKRect ClipBounds => Bounds;

    /// <summary>The transform from local coordinates to the parent's coordinates.</summary>
    public SKMatrix Matrix
    {
        get
        {
            var matrix = SKMatrix.CreateTranslation(X + VisualOffset.X, Y + VisualOffset.Y);
            var rotation = Rotation + VisualOffset.Rotation;
            var scaleX = ScaleX * (1 + VisualOffset.ExtraScale);
            var scaleY = ScaleY * (1 + VisualOffset.ExtraScale);
            if (rotation == 0 && scaleX == 1 && scaleY == 1) return matrix;
            var pivotX = Pivot.X * Width;
            var pivotY = Pivot.Y * Height;
            return matrix
                .PreConcat(SKMatrix.CreateRotationDegrees(rotation, pivotX, pivotY))
                .PreConcat(SKMatrix.CreateScale(scaleX, scaleY, pivotX, pivotY));
        }
    }

    /// <summary>The transform from local coordinates to stage coordinates.</summary>
    public SKMatrix StageMatrix
    {
        get
        {
            var matrix = Matrix;
            for (var node = Parent; node != null; node = node.Parent) matrix = node.Matrix.PreConcat(matrix);
            return matrix;
        }
    }

    /// <summary>Converts a point from local to stage coordinates.</summary>
    public SKPoint ToStage(SKPoint localPoint) => StageMatrix.MapPoint(localPoint);

    /// <summary>Converts a point from stage to local coordinates. The result is NaN if the node is scaled to zero.</summary>
    public SKPoint FromStage(SKPoint stagePoint) =>
        StageMatrix.TryInvert(out var inverse) ? inverse.MapPoint(stagePoint) : new SKPoint(float.NaN, float.NaN);

    /// <summary>The node's center in stage coordinates.</summary>
    public SKPoint StageCenter => ToStage(new SKPoint(Width / 2, Height / 2));

    /// <summary>The node's axis-aligned bounding box in stage coordinates.</summary>
    public SKRect StageBounds => StageMatrix.MapRect(Bounds);

    void PaintTree(SKCanvas canvas)
    {
        // Transforms and clips set by Draw must not affect the children.
        var saveCount = canvas.Save();
        TextCapture.Current?.Owner = this;
        Draw(canvas);
        canvas.RestoreToCount(saveCount);
        foreach (var child in ChildSnapshot())
            if (!child.IsPaintedByAncestor) child.Paint(canvas);
        TextCapture.Current?.Owner = this;
        DrawOver(canvas);
        if (DropHighlight != DropHighlight.None) PaintDropHighlight(canvas);
    }

    /// <summary>
    /// Builds the bitmap caches of this subtree before it is shown. The motion ends when they are ready, or after
    /// <paramref name="maxFrames"/> frames.
    /// </summary>
    public Motion PrepareCaches(int maxFrames = 12)
    {
        return Run(Steps()).Unscaled();

        IEnumerable<Wait> Steps()
        {
            // Layout is complete after one frame.
            yield return Wait.Frame;
            if (!Stage.HasBeenPainted) yield break;
            var cachedNodes = FindCachedNodes().ToArray();
            foreach (var node in cachedNodes) node.StartCachingIfNeeded();
            for (var frames = 0; frames < maxFrames; frames++)
            {
                if (Array.TrueForAll(cachedNodes, node => node.IsCacheReady)) break;
                yield return Wait.Frame;
            }
        }
    }

    /// <summary>Hides the node until its bitmap caches are ready, then fades it in. For large pictures.</summary>
    public Motion FadeInWhenCached(float seconds)
    {
        Opacity = 0;
        return Run(Steps());

        IEnumerable<Wait> Steps()
        {
            yield return PrepareCaches(MaxFramesBeforeFade);
            yield return FadeTo(1, seconds, Ease.Linear);
        }
    }

    /// <summary>The outermost cached nodes of this subtree that are on screen.</summary>
    IEnumerable<Node> FindCachedNodes()
    {
        if (BitmapCacheMargin == null)
            return ChildSnapshot().Where(child => child.Visible).SelectMany(child => child.FindCachedNodes());
        return StageBounds.IntersectsWith(Stage.Root.Bounds) ? [this] : [];
    }

    void StartCachingIfNeeded()
    {
        if (BitmapCacheMargin is not { } margin || cachedBitmap != null || pendingBitmap != null) return;
        StartCaching(SKRect.Inflate(Bounds, margin, margin));
    }

    bool IsCacheReady => cachedBitmap != null || pendingBitmap?.IsReady() == true;

    /// <summary>Drops a bitmap that was made for another window size, and takes over one that has become ready.</summary>
    void UpdateCache()
    {
        if ((cachedBitmap != null || pendingBitmap != null) && cacheScale != Stage.PixelScale) DropCache();
        if (pendingBitmap?.IsReady() == true)
        {
            cachedBitmap?.Dispose();
            cachedBitmap = pendingBitmap.Result;
            cachedZoom = pendingZoom;
            // The bitmap lies on whole pixels, so it can differ slightly from what was drawn without it.
            Stage.Damage?.DamageAll();
            pendingBitmap = null;
        }
    }

    void PaintCached(SKCanvas canvas, float margin)
    {
        var bounds = SKRect.Inflate(Bounds, margin, margin);
        if (canvas.QuickReject(bounds)) return;
        if (cachedBitmap != null)
        {
            cachedBitmap.Draw(canvas, Opacity);
            RecacheIfZoomed(bounds);
            return;
        }
        PaintTree(canvas);
        if (pendingBitmap != null) return;
        if (unchangedFrames++ >= FramesBeforeCaching) StartCaching(bounds);
        // Requests frames until the cache is started, even if nothing moves, so that the next real frame is fast.
        else Stage.RequestRedraw();
    }

    /// <summary>Renders the bitmap again once the node rests at another size. The old one is shown meanwhile.</summary>
    void RecacheIfZoomed(SKRect bounds)
    {
        var zoom = CacheZoom(bounds);
        if (zoom == cachedZoom) return;
        Stage.RequestRedraw();
        unchangedFrames = zoom == lastZoom ? unchangedFrames + 1 : 0;
        lastZoom = zoom;
        if (pendingBitmap != null || unchangedFrames < FramesBeforeCaching) return;

        // The bitmaps of descendants have the old size too.
        foreach (var descendant in Subtree().Where(node => node != this)) descendant.DropCache();
        StartCaching(bounds);
    }

    /// <summary>How many times larger than the node's own size its bitmap must be to look sharp.</summary>
    float CacheZoom(SKRect bounds)
    {
        var zoom = 1f;
        for (var node = this; node != null; node = node.Parent) zoom *= Math.Max(Math.Abs(node.ScaleX), Math.Abs(node.ScaleY));
        if (zoom < MinCachedZoom) return 1;
        var maxZoom = MathF.Sqrt(MaxZoomedCachePixels / (bounds.Width * bounds.Height)) / Stage.PixelScale;
        return Math.Max(1, Math.Min(zoom, maxZoom));
    }

    void StartCaching(SKRect bounds)
    {
        cacheScale = Stage.PixelScale;
        pendingZoom = CacheZoom(bounds);
        pendingBitmap = NodeBitmap.Paint(Stage, bounds, cacheScale * pendingZoom, PaintTree);
    }

    static SKSizeI PixelSize(SKSize size, float scale) =>
        new((int)MathF.Ceiling(size.Width * scale), (int)MathF.Ceiling(size.Height * scale));

    static SKPaint CreateOpacityPaint(float opacity) => new() { Color = SKColors.White.WithAlpha((byte)(opacity * 255)) };

    void DropCache()
    {
        unchangedFrames = 0;
        cachedBitmap?.Dispose();
        cachedBitmap = null;
        NodeBitmap.Discard(pendingBitmap);
        pendingBitmap = null;
    }
}
