using System.Diagnostics;
using SDL;
using static SDL.SDL3;

namespace LanternStreet.Engine.Window;

/// <summary>The title and size with which the window opens, and how it is painted.</summary>
public sealed record WindowSettings(string Title)
{
    public int Width { get; init; } = 1600;
    public int Height { get; init; } = 900;
    public bool IsMaximized { get; init; }
    public PainterKind Painter { get; init; }
}

/// <summary>How the window's frames are painted.</summary>
public enum PainterKind
{
    /// <summary>On the GPU if there is one, otherwise on the CPU.</summary>
    Automatic,

    /// <summary>With OpenGL, even if the driver renders in software.</summary>
    Gpu,
    Cpu,
}

/// <summary>Thrown when the window cannot be opened. The message is meant for the player.</summary>
public sealed class WindowException(string message) : Exception(message);

/// <summary>
/// The operating system's window. It paces the frames, passes input to the stage and shows the stage's frames.
/// </summary>
public sealed unsafe class GameWindow : IDisposable
{
    public const int MinWidth = 640;
    public const int MinHeight = 360;

    /// <summary>Limits the time step, so that the game does not jump ahead after a long pause such as system sleep.</summary>
    const double MaxFrameSeconds = .25;

    /// <summary>A new frame starts only after this fraction of the refresh interval.</summary>
    const double MinFrameFraction = .8;

    /// <summary>While paused, the window returns to its caller this often.</summary>
    const int PausedWaitMilliseconds = 200;

    const int IconSize = 128;

    // Some systems report a minimized window only as hidden or occluded.
    const SDL_WindowFlags InvisibleFlags =
        SDL_WindowFlags.SDL_WINDOW_MINIMIZED | SDL_WindowFlags.SDL_WINDOW_HIDDEN | SDL_WindowFlags.SDL_WINDOW_OCCLUDED;

    readonly Stage stage;
    readonly WindowSettings settings;
    readonly SDL_Window* window;
    readonly WindowPainter painter;
    readonly WindowInput input;
    readonly double refreshInterval;
    long lastFrameTimestamp = Stopwatch.GetTimestamp();
    bool isPaused;

    /// <summary>Raised when the player asks to close the window. The window stays open until it is disposed.</summary>
    public event Action CloseRequested = delegate { };

    /// <summary>Raised with true when the window is minimized and the stage's clock stops, and with false afterwards.</summary>
    public event Action<bool> PausedChanged = delegate { };

    /// <summary>Raised when the X server has ended. The process ends when the event has been handled.</summary>
    public event Action DisplayLost = delegate { };

    public GameWindow(Stage stage, WindowSettings settings)
    {
        this.stage = stage;
        this.settings = settings;
        SDL_SetHint(SDL_HINT_FRAMEBUFFER_ACCELERATION, "0"u8);
        SDL_SetHint(SDL_HINT_NO_SIGNAL_HANDLERS, "1"u8);
        // Without this folder there is no Wayland, and its library would print an error when it is tried.
        if (OperatingSystem.IsLinux() && Environment.GetEnvironmentVariable("XDG_RUNTIME_DIR") == null)
            SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "x11"u8);
        // Otherwise one click on the close button would send two close requests.
        SDL_SetHint(SDL_HINT_QUIT_ON_LAST_WINDOW_CLOSE, "0"u8);
        // Our text fields draw the input method's composition; the system draws its candidate list.
        SDL_SetHint(SDL_HINT_IME_IMPLEMENTED_UI, "composition"u8);
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO))
            throw new WindowException($"No screen was found, so the game cannot open its window ({SDL_GetError()}).");

        painter = OpenPainter(settings, stage);
        window = painter.Window;
        // Before the window is seen: this also sets the size again, which would undo a change by the player.
        SDL_SetWindowMinimumSize(window, MinWidth, MinHeight);
        SDL_ShowWindow(window);
        input = new WindowInput(stage, window, () => CloseRequested());
        stage.Clipboard = new SystemClipboard();
        refreshInterval = 1 / RefreshRate();
        if (stage.IsFullScreen) SetFullScreen();
        stage.FullScreenChanged += SetFullScreen;
        XConnection.WhenLost(() => DisplayLost());
    }

    /// <summary>The window as it stands now, for the next start. The size does not change while it is maximized or fills the screen.</summary>
    public WindowSettings CurrentSettings
    {
        get
        {
            // The last change of the size may not have been read yet.
            SDL_PumpEvents();
            var flags = SDL_GetWindowFlags(window);
            var isMaximized = (flags & SDL_WindowFlags.SDL_WINDOW_MAXIMIZED) != 0;
            int width, height;
            if (isMaximized || (flags & SDL_WindowFlags.SDL_WINDOW_FULLSCREEN) != 0 || !SDL_GetWindowSize(window, &width, &height))
                return settings with { IsMaximized = isMaximized };
            return settings with { Width = width, Height = height, IsMaximized = false };
        }
    }

    /// <summary>
    /// One pass of the main loop: runs a frame, then sleeps until the next one is due or an input event arrives. While the
    /// window cannot be seen, it only processes events.
    /// </summary>
    public void RunFrameAndWait()
    {
        UpdatePause();
        if (isPaused)
        {
            SDL_WaitEventTimeout(null, PausedWaitMilliseconds);
            input.PollEvents();
            return;
        }
        RunFrameIfDue();
        var remaining = refreshInterval - Stopwatch.GetElapsedTime(lastFrameTimestamp).TotalSeconds;
        if (remaining > .001) SDL_WaitEventTimeout(null, (int)(remaining * 1000));
    }

    /// <summary>
    /// Processes input and, if a frame is due, advances the stage by the elapsed time and paints it if it changed.
    /// </summary>
    void RunFrameIfDue()
    {
        var seconds = Math.Min(MaxFrameSeconds, Stopwatch.GetElapsedTime(lastFrameTimestamp).TotalSeconds);
        if (seconds < refreshInterval * MinFrameFraction)
        {
            input.PollEvents();
            return;
        }
        lastFrameTimestamp = Stopwatch.GetTimestamp();
        RunFrame(seconds);
    }

    /// <summary>Runs one frame with a given time step. Benchmarks call this directly.</summary>
    public void RunFrame(double seconds)
    {
        input.PollEvents();
        stage.Advance(seconds);
        var size = PixelSize();
        // Other windows may have erased parts that the stage did not change.
        if (input.NeedsRepaint) stage.Damage?.DamageAll();
        if (stage.NeedsRedraw || input.NeedsRepaint || size != painter.Size) painter.Paint(stage, size);
        input.NeedsRepaint = false;
    }

    /// <summary>Shows one of the game's pictures as the icon of the window.</summary>
    public void SetIcon(string artPath)
    {
        var format = new SKImageInfo(IconSize, IconSize, SKColorType.Rgba8888, SKAlphaType.Premul);
        using var surface = SKSurface.Create(format);
        surface.Canvas.DrawArt(artPath, SKRect.Create(IconSize, IconSize));
        using var image = surface.Snapshot();
        using var pixels = new SKBitmap(format.WithAlphaType(SKAlphaType.Unpremul));
        image.ReadPixels(pixels.Info, pixels.GetPixels());
        var icon = SDL_CreateSurfaceFrom(
            IconSize, IconSize, SDL_PIXELFORMAT_RGBA32, pixels.GetPixels(), pixels.RowBytes);
        SDL_SetWindowIcon(window, icon);
        SDL_DestroySurface(icon);
    }

    /// <summary>Restores the window if it is minimized, and raises it above other windows.</summary>
    public void BringToFront()
    {
        // Only then, because restoring would also shrink a maximized window.
        if ((SDL_GetWindowFlags(window) & SDL_WindowFlags.SDL_WINDOW_MINIMIZED) != 0) SDL_RestoreWindow(window);
        SDL_RaiseWindow(window);
    }

    void SetFullScreen() => SDL_SetWindowFullscreen(window, stage.IsFullScreen);

    public void Dispose()
    {
        stage.FullScreenChanged -= SetFullScreen;
        painter.Dispose();
        SDL_DestroyWindow(window);
        SDL_Quit();
    }

    /// <summary>Creates a hidden window of the requested size, scaled down if it does not fit the screen.</summary>
    internal static SDL_Window* Create(WindowSettings settings, SDL_WindowFlags extraFlags = 0)
    {
        SDL_Rect screen;
        var scale = SDL_GetDisplayUsableBounds(SDL_GetPrimaryDisplay(), &screen)
            ? Math.Min(1, Math.Min((float)screen.w / settings.Width, (float)screen.h / settings.Height))
            : 1;
        var flags = SDL_WindowFlags.SDL_WINDOW_HIDDEN | SDL_WindowFlags.SDL_WINDOW_RESIZABLE |
            SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY | extraFlags;
        if (settings.IsMaximized) flags |= SDL_WindowFlags.SDL_WINDOW_MAXIMIZED;
        return SDL_CreateWindow(settings.Title, (int)(settings.Width * scale), (int)(settings.Height * scale), flags);
    }

    static WindowPainter OpenPainter(WindowSettings settings, Stage stage)
    {
        if (settings.Painter != PainterKind.Cpu && GpuPainter.TryOpen(settings, stage) is { } gpuPainter) return gpuPainter;
        if (settings.Painter == PainterKind.Gpu) throw new WindowException($"OpenGL 3.2 is not available ({SDL_GetError()}).");
        return CpuPainter.Open(settings);
    }

    void UpdatePause()
    {
        var isInvisible = (SDL_GetWindowFlags(window) & InvisibleFlags) != 0;
        if (isInvisible == isPaused) return;
        isPaused = isInvisible;
        lastFrameTimestamp = Stopwatch.GetTimestamp();
        PausedChanged(isPaused);
    }

    SKSizeI PixelSize()
    {
        int width, height;
        SDL_GetWindowSizeInPixels(window, &width, &height);
        return new SKSizeI(width, height);
    }

    double RefreshRate()
    {
        var mode = SDL_GetCurrentDisplayMode(SDL_GetDisplayForWindow(window));
        return mode != null && mode->refresh_rate >= 30 ? mode->refresh_rate : 60;
    }
}
