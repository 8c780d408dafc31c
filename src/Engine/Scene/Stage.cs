using LanternStreet.Engine.Interface;
using LanternStreet.Engine.Sound;

namespace LanternStreet.Engine.Scene;

/// <summary>A node whose layout is recomputed later, once for any number of changes.</summary>
interface IDeferredLayout
{
    void UpdateLayout();
}

/// <summary>
/// The game without a window: a 1920 × 1080 canvas, its layers, its input, and a clock that moves only in
/// <see cref="Advance"/>. Tests, benchmarks and the window drive the same stage.
/// </summary>
public partial class Stage
{
    public const float Width = 1920;
    public const float Height = 1080;

    /// <summary>The icon of the player's own money.</summary>
    public const string OwnPurseIcon = "coin";

    /// <summary>Longer frames are split into several steps, so that a slow frame does not make objects skip collisions.</summary>
    const float MaxStepSeconds = 1 / 30f;

    /// <summary>Limits the layout loop. Only a faulty panel needs this many passes.</summary>
    const int MaxLayoutPasses = 10;

    readonly HashSet<IDeferredLayout> pendingLayouts = [];
    readonly Tooltip tooltip = new();
    readonly NextFocusMark nextFocusMark = new();
    Mixer? sound;

    public Node Root { get; } = CreateLayer("stage");

    /// <summary>The back layer, which holds the current scene. The other layers follow from back to front.</summary>
    public Node Screen { get; } = CreateLayer("screen");
    public PopupStack Popups { get; } = new() { Width = Width, Height = Height, Name = "popups" };
    public Node Notices { get; } = CreateLayer("notices");

    /// <summary>The icon of the money that pays the prices on buttons in the current scene.</summary>
    public string PurseIcon { get; set; } = OwnPurseIcon;

    /// <summary>Where toasts appear while no sheet is open: its left edge, top and width. Null for the top of the middle.</summary>
    public SKRect? ToastArea { get; set; }

    /// <summary>As <see cref="ToastArea"/>, while a sheet is open at the left. Null for the top of the room beside it.</summary>
    public SKRect? ToastAreaBesideSheet { get; set; }

    /// <summary>The layer for things that move over the whole interface, such as dragged nodes and particles.</summary>
    public Node Overlay { get; } = CreateLayer("air");
    public Curtain Curtain { get; } = new() { Width = Width, Height = Height, Name = "curtain" };

    /// <summary>The audio mixer. It advances with the stage's clock, with or without an audio device.</summary>
    public Mixer Sound => sound ??= new Mixer(SoundFolder.Shared);

    /// <summary>The total number of seconds that the stage has been advanced.</summary>
    public double Time { get; private set; }

    /// <summary>The random generator for visual effects. Game rules use their own.</summary>
    public Random Random { get; }

    public Clipboard Clipboard { get; set; } = new();

    /// <summary>Whether the window fills the screen. Both the game and the window can change it.</summary>
    public bool IsFullScreen
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            FullScreenChanged();
        }
    }

    public event Action FullScreenChanged = delegate { };

    /// <summary>Whether anything has changed since the last painted frame.</summary>
    public bool NeedsRedraw { get; private set; } = true;

    /// <summary>Whether the stage was ever painted. Most tests never paint, so they need not build bitmap caches.</summary>
    internal bool HasBeenPainted { get; private set; }

    /// <summary>Is told which nodes change, if an <see cref="IncrementalPainter"/> paints this stage.</summary>
    internal DamageTracker? Damage { get; set; }

    /// <summary>Window pixels per canvas unit.</summary>
    public float PixelScale { get; private set; } = 1;

    /// <summary>
    /// Renders a recording to a bitmap for a node's cache, and disposes the recording. The default runs on a background thread;
    /// the GPU painter replaces it.
    /// </summary>
    public Func<SKPicture, SKSizeI, Task<SKImage>> Rasterize { get; set; } =
        (picture, size) => Task.Run(() =>
        {
            using (picture) return ParallelRenderer.Paint(picture, SKMatrix.Identity, size);
        });

    public Language Language
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            foreach (var node in Root.Subtree().ToList())
            {
                node.Redraw();
                node.OnLanguageChanged();
            }
        }
    } = Language.Simplified;

    public Stage(int seed)
    {
        Random = new Random(seed);
        Root.EnterStage(this);
        foreach (var layer in new[] { Screen, Popups, Notices, nextFocusMark, tooltip, Overlay, Curtain }) Root.Add(layer);
    }

    /// <summary>Schedules a node's layout to be updated before the next input, time step or frame.</summary>
    internal void RequestLayout(IDeferredLayout node) => pendingLayouts.Add(node);

    /// <summary>Runs all pending layout now. Advancing, painting and input call this themselves.</summary>
    public void UpdateLayout()
    {
        // One layout can invalidate another: a list that got narrower becomes taller.
        for (var pass = 0; pendingLayouts.Count > 0 && pass < MaxLayoutPasses; pass++)
        {
            var nodes = pendingLayouts.ToArray();
            pendingLayouts.Clear();
            foreach (var node in nodes) node.UpdateLayout();
        }
    }

    /// <summary>Advances the clock and updates all nodes.</summary>
    public void Advance(double seconds)
    {
        var steps = (int)Math.Ceiling(seconds / MaxStepSeconds - 1e-6);
        for (var i = 0; i < steps; i++)
        {
            var step = seconds / steps;
            Time += step;
            UpdateLayout();
            if (i > 0) UpdateFocus();
            Root.UpdateSubtree((float)step, (float)step);
        }
        sound?.Advance(seconds);
        UpdateLayout();
        UpdateFocus();
        pressGuard.SceneChanged(FindTarget(pointer), Time);
        UpdateHover();
    }

    /// <summary>Paints the stage, scaled to fit the given size and centered.</summary>
    public void Paint(SKCanvas canvas, SKSizeI size)
    {
        UpdateLayout();
        NeedsRedraw = false;
        HasBeenPainted = true;
        var view = ViewMatrix(size);
        PixelScale = view.ScaleX;
        canvas.Save();
        canvas.Clear(SKColors.Black);
        canvas.Concat(view);
        canvas.ClipRect(Root.Bounds);
        var cover = Popups.FindCover();
        if (cover == null) Root.Paint(canvas);
        else PaintFrom(cover, canvas);
        canvas.Restore();
    }

    /// <summary>Records the next frame. Recording is fast, and the result can be painted by several threads.</summary>
    public SKPicture Record(SKSizeI size)
    {
        using var recorder = new SKPictureRecorder();
        Paint(recorder.BeginRecording(new SKRect(0, 0, size.Width, size.Height), useRTree: true), size);
        return recorder.EndRecording();
    }

    /// <summary>Renders the current frame to an image.</summary>
    public SKImage Screenshot(SKSizeI? size = null)
    {
        var imageSize = size ?? new SKSizeI((int)Width, (int)Height);
        using var picture = Record(imageSize);
        return ParallelRenderer.Paint(picture, SKMatrix.Identity, imageSize);
    }

    /// <summary>The transform from stage coordinates to the pixels of a window of this size.</summary>
    public static SKMatrix ViewMatrix(SKSizeI size)
    {
        var scale = Math.Min(size.Width / Width, size.Height / Height);
        var left = MathF.Round((size.Width - Width * scale) / 2);
        var top = MathF.Round((size.Height - Height * scale) / 2);
        return SKMatrix.CreateScaleTranslation(scale, scale, left, top);
    }

    internal void RequestRedraw() => NeedsRedraw = true;

    /// <summary>Paints a popup and everything in front of it.</summary>
    void PaintFrom(Node popup, SKCanvas canvas)
    {
        var laterPopups = Popups.Children.SkipWhile(backdrop => backdrop != popup.Parent).Skip(1);
        var laterLayers = Root.Children.SkipWhile(layer => layer != Popups).Skip(1);
        popup.Paint(canvas);
        foreach (var node in laterPopups.Concat(laterLayers)) node.Paint(canvas);
    }

    static Node CreateLayer(string name) => new() { Width = Width, Height = Height, Name = name };
}
