using System.Diagnostics;
using SDL;
using static SDL.SDL3;

namespace LanternStreet.Engine.Window;

/// <summary>The title, size and mode with which the window opens.</summary>
public sealed record WindowSettings(string Title)
{
    public int Width { get; init; } = 1600;
    public int Height { get; init; } = 900;
    public bool FullScreen { get; init; }

    /// <summary>Paints on the CPU even if a GPU is available.</summary>
    public bool DisableGpu { get; init; }
}

/// <summary>Thrown when the window cannot be opened. The message is meant for the player.</summary>
public sealed class WindowException(string message) : Exception(message);

/// <summary>
/// The operating system's window. It runs the main loop, passes input to the stage and shows the stage's frames.
/// </summary>
public sealed unsafe class GameWindow : IDisposable
{
    /// <summary>Limits the time step, so that the game does not jump ahead after a long pause such as system sleep.</summary>
    const double MaxFrameSeconds = .25;

    /// <summary>A new frame starts only after this fraction of the refresh interval.</summary>
    const double MinFrameFraction = .8;

    readonly Stage stage;
    readonly SDL_Window* window;
    readonly WindowPainter painter;
    readonly WindowInput input;
    readonly double refreshInterval;
    long lastFrameTimestamp = Stopwatch.GetTimestamp();

    public GameWindow(Stage stage, WindowSettings settings)
    {
        this.stage = stage;
        SDL_SetHint(SDL_HINT_FRAMEBUFFER_ACCELERATION, "0"u8);
        // Our text fields draw the input method's composition; the system draws its candidate list.
        SDL_SetHint(SDL_HINT_IME_IMPLEMENTED_UI, "composition"u8);
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO))
            throw new WindowException($"No screen was found, so the game cannot open its window ({SDL_GetError()}).");

        WindowPainter? gpuPainter = settings.DisableGpu ? null : GpuPainter.TryOpen(settings, stage);
        painter = gpuPainter ?? CpuPainter.Open(settings);
        window = painter.Window;
        input = new WindowInput(stage, window);
        stage.Clipboard = new SystemClipboard();
        refreshInterval = 1 / RefreshRate();
        SDL_SetWindowMinimumSize(window, 640, 360);
        if (settings.FullScreen) SDL_SetWindowFullscreen(window, true);
    }

    /// <summary>Runs the main loop until the player closes the window or <paramref name="until"/> returns true.</summary>
    public void Run(Func<bool> until)
    {
        while (!input.CloseRequested && !until())
        {
            RunFrame();
            var remaining = refreshInterval - Stopwatch.GetElapsedTime(lastFrameTimestamp).TotalSeconds;
            // Sleeps until the next frame is due or an input event arrives.
            if (remaining > .001) SDL_WaitEventTimeout(null, (int)(remaining * 1000));
        }
    }

    /// <summary>
    /// Processes input and, if a frame is due, advances the stage by the elapsed time and paints it if it changed.
    /// </summary>
    public void RunFrame()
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
        if (stage.NeedsRedraw || input.NeedsRepaint || size != painter.Size) painter.Paint(stage, size);
        input.NeedsRepaint = false;
    }

    public void Dispose()
    {
        painter.Dispose();
        SDL_DestroyWindow(window);
        SDL_Quit();
    }

    /// <summary>Creates a window of the requested size, scaled down if it does not fit the screen.</summary>
    internal static SDL_Window* Create(WindowSettings settings, SDL_WindowFlags extraFlags = 0)
    {
        SDL_Rect screen;
        var scale = SDL_GetDisplayUsableBounds(SDL_GetPrimaryDisplay(), &screen)
            ? Math.Min(1, Math.Min((float)screen.w / settings.Width, (float)screen.h / settings.Height))
            : 1;
        var flags = SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY | extraFlags;
        return SDL_CreateWindow(settings.Title, (int)(settings.Width * scale), (int)(settings.Height * scale), flags);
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
