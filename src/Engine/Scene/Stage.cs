using LanternStreet.Engine.Interface;
using LanternStreet.Engine.Sound;

namespace LanternStreet.Engine.Scene;

/// <summary>Something whose parts have to find their places after a change.</summary>
interface ISettles
{
    void Settle();
}

/// <summary>
/// The game without a window: a canvas of 1920 × 1080, its layers, its input, and a clock that moves only when told.
/// A test, a benchmark and the window drive the same stage.
/// </summary>
public partial class Stage
{
    public const float Width = 1920;
    public const float Height = 1080;

    /// <summary>Longer frames are played as several steps, so that nothing jumps through a wall after a hitch.</summary>
    const float LongestStep = 1 / 30f;

    readonly HashSet<ISettles> unsettled = [];
    readonly Tooltip tooltip = new();
    Mixer? sound;

    public Node Root { get; } = Layer("stage");

    /// <summary>The layers, from the back to the front.</summary>
    public Node Screen { get; } = Layer("screen");
    public PopupStack Popups { get; } = new() { Width = Width, Height = Height, Name = "popups" };
    public Node Notices { get; } = Layer("notices");

    /// <summary>What is on its way from one place to another: a card in the player's hand, coins for the purse.</summary>
    public Node Air { get; } = Layer("air");
    public Curtain Curtain { get; } = new() { Width = Width, Height = Height, Name = "curtain" };

    /// <summary>What is heard. It keeps the stage's time, whether or not there is a loudspeaker.</summary>
    public Mixer Sound => sound ??= new Mixer(SoundFolder.Shared);

    /// <summary>Seconds since the stage began, at its own pace.</summary>
    public double Time { get; private set; }

    /// <summary>Dice for what only looks random: leaves, passers-by. The rules have their own.</summary>
    public Random Dice { get; }

    public Clipboard Clipboard { get; set; } = new();

    /// <summary>Whether anything looks different since the last picture.</summary>
    public bool NeedsPicture { get; private set; } = true;

    /// <summary>Whether anybody looks. In a test mostly nobody does, and nothing has to be painted ahead.</summary>
    internal bool IsWatched { get; private set; }

    /// <summary>Pixels of the window for each unit of the canvas.</summary>
    public float PixelScale { get; private set; } = 1;

    /// <summary>Turns what a frozen node draws into pixels, in memory or on the graphics card.</summary>
    public Func<SKPicture, SKMatrix, SKSizeI, Task<SKImage>> Freeze { get; set; } =
        (picture, view, size) => Task.Run(() =>
        {
            using (picture) return Bands.Paint(picture, view, size);
        });

    public Language Language
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            foreach (var node in Root.Tree().ToList())
            {
                node.Redraw();
                node.OnLanguage();
            }
        }
    } = Language.Simplified;

    public Stage(int seed = 1)
    {
        Dice = new Random(seed);
        Root.Enter(this);
        foreach (var layer in new[] { Screen, Popups, Notices, tooltip, Air, Curtain }) Root.Add(layer);
    }

    /// <summary>Has a node put its parts in order before anybody sees or touches them.</summary>
    internal void SettleLater(ISettles node) => unsettled.Add(node);

    /// <summary>Puts everything in its place now. The clock, the painter and the pointer do it by themselves.</summary>
    public void Settle()
    {
        // Putting one in order may unsettle another: a list that got narrower grows longer. Ten rounds are a mistake in a panel.
        for (var round = 0; unsettled.Count > 0 && round < 10; round++)
        {
            var now = unsettled.ToArray();
            unsettled.Clear();
            foreach (var node in now) node.Settle();
        }
    }

    /// <summary>Moves the clock, and with it everything on the stage.</summary>
    public void Advance(double seconds)
    {
        var steps = (int)Math.Ceiling(seconds / LongestStep - 1e-6);
        for (var i = 0; i < steps; i++)
        {
            var step = seconds / steps;
            Time += step;
            Settle();
            Root.Live((float)step, (float)step);
        }
        sound?.Advance(seconds);
        Settle();
        KeepFocus();
        PointerStays();
    }

    /// <summary>Draws the stage as large as it fits, in the middle.</summary>
    public void Paint(SKCanvas canvas, SKSizeI size)
    {
        Settle();
        NeedsPicture = false;
        IsWatched = true;
        var view = View(size);
        PixelScale = view.ScaleX;
        canvas.Save();
        if (view.TransX > 0 || view.TransY > 0) canvas.Clear(SKColors.Black);
        canvas.Concat(view);
        canvas.ClipRect(Root.Bounds);
        Root.Paint(canvas);
        canvas.Restore();
    }

    /// <summary>The next picture as a recording: making it is quick, painting it can be shared by all cores.</summary>
    public SKPicture Record(SKSizeI size)
    {
        using var recorder = new SKPictureRecorder();
        Paint(recorder.BeginRecording(new SKRect(0, 0, size.Width, size.Height), useRTree: true), size);
        return recorder.EndRecording();
    }

    /// <summary>A picture of the stage as it is now, for tests and albums.</summary>
    public SKImage Photograph(SKSizeI? size = null)
    {
        var wanted = size ?? new SKSizeI((int)Width, (int)Height);
        using var picture = Record(wanted);
        return Bands.Paint(picture, SKMatrix.Identity, wanted);
    }

    /// <summary>From the canvas to the pixels of a window of this size.</summary>
    public static SKMatrix View(SKSizeI size)
    {
        var scale = Math.Min(size.Width / Width, size.Height / Height);
        var left = MathF.Round((size.Width - Width * scale) / 2);
        var top = MathF.Round((size.Height - Height * scale) / 2);
        return SKMatrix.CreateScaleTranslation(scale, scale, left, top);
    }

    internal void Changed() => NeedsPicture = true;

    static Node Layer(string name) => new() { Width = Width, Height = Height, Name = name };
}
