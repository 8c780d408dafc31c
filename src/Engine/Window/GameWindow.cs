using System.Diagnostics;
using SDL;
using static SDL.SDL3;

namespace LanternStreet.Engine.Window;

/// <summary>How a window opens.</summary>
public sealed record WindowSettings(string Title)
{
    public int Width { get; init; } = 1600;
    public int Height { get; init; } = 900;
    public bool FullScreen { get; init; }

    /// <summary>Paints with the processor even where a graphics card answers.</summary>
    public bool NoGraphicsCard { get; init; }
}

/// <summary>A sentence for the player about why there is no window.</summary>
public sealed class WindowException(string message) : Exception(message);

/// <summary>The only place that knows an operating system: events in, pixels out.</summary>
public sealed unsafe class GameWindow : IDisposable
{
    /// <summary>After a longer pause, such as a laptop's sleep, the game goes on where it was.</summary>
    const double LongestFrame = .25;

    readonly Stage stage;
    readonly SDL_Window* window;
    readonly Painter painter;
    readonly WindowInput input;
    readonly double frameTime;
    long lastFrame = Stopwatch.GetTimestamp();

    public GameWindow(Stage stage, WindowSettings settings)
    {
        this.stage = stage;
        SDL_SetHint(SDL_HINT_FRAMEBUFFER_ACCELERATION, "0"u8);
        // The text that an input method composes is drawn by our own fields; its list of candidates is the system's.
        SDL_SetHint(SDL_HINT_IME_IMPLEMENTED_UI, "composition"u8);
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO))
            throw new WindowException($"No screen was found, so the game cannot open its window ({SDL_GetError()}).");

        Painter? card = settings.NoGraphicsCard ? null : CardPainter.TryOpen(settings, stage);
        painter = card ?? CorePainter.Open(settings);
        window = painter.Window;
        input = new WindowInput(stage, window);
        stage.Clipboard = new SystemClipboard();
        frameTime = 1 / RefreshRate();
        SDL_SetWindowMinimumSize(window, 640, 360);
        if (settings.FullScreen) SDL_SetWindowFullscreen(window, true);
    }

    /// <summary>Plays until the player closes the window or <paramref name="until"/> holds.</summary>
    public void Run(Func<bool> until)
    {
        while (!input.Closed && !until())
        {
            Frame();
            var rest = frameTime - Stopwatch.GetElapsedTime(lastFrame).TotalSeconds;
            // Waits for the next frame, or for the player, whoever comes first.
            if (rest > .001) SDL_WaitEventTimeout(null, (int)(rest * 1000));
        }
    }

    /// <summary>Takes what the player did, moves the clock by the time that has passed, and draws if anything changed.</summary>
    public void Frame()
    {
        var seconds = Math.Min(LongestFrame, Stopwatch.GetElapsedTime(lastFrame).TotalSeconds);
        if (seconds < frameTime * .8)
        {
            input.Take();
            return;
        }
        lastFrame = Stopwatch.GetTimestamp();
        Frame(seconds);
    }

    /// <summary>One frame that lasts as long as is said: for measuring.</summary>
    public void Frame(double seconds)
    {
        input.Take();
        stage.Advance(seconds);
        var size = PixelSize();
        if (stage.NeedsPicture || input.PictureLost || size != painter.Size) painter.Paint(stage, size);
        input.PictureLost = false;
    }

    public void Dispose()
    {
        painter.Dispose();
        SDL_DestroyWindow(window);
        SDL_Quit();
    }

    /// <summary>Opens a window as large as wanted, or as the screen allows.</summary>
    internal static SDL_Window* Create(WindowSettings settings, SDL_WindowFlags more = 0)
    {
        SDL_Rect screen;
        var fits = SDL_GetDisplayUsableBounds(SDL_GetPrimaryDisplay(), &screen)
            ? Math.Min(1, Math.Min((float)screen.w / settings.Width, (float)screen.h / settings.Height))
            : 1;
        return SDL_CreateWindow(settings.Title, (int)(settings.Width * fits), (int)(settings.Height * fits),
            SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY | more);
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
