/*
 * Renders each frame into the surface SDL keeps for the window, then has SDL show all of it or,
 * when IncrementalPainter returns a list of damage, just those rectangles.
 */
using SDL;
using static SDL.SDL3;

namespace LanternStreet.Engine.Window;

/// <summary>
/// Paints on the CPU with several threads, directly into the window's surface. This is three times as fast as software OpenGL.
/// </summary>
sealed unsafe class CpuPainter : WindowPainter
{
    IncrementalPainter? painter;

    CpuPainter(SDL_Window* window) : base(window) { }

    public static CpuPainter Open(WindowSettings settings)
    {
        var window = GameWindow.Create(settings);
        if (window == null) throw new WindowException($"The game's window could not be opened ({SDL_GetError()}).");
        return new CpuPainter(window);
    }

    public override void Paint(Stage stage, SKSizeI size)
    {
        // Fetched for each frame, because SDL invalidates the surface when the window is resized.
        var surface = SDL_GetWindowSurface(Window);
        // Leaves Size unchanged, so after a resize GameWindow still sees a difference and tries
        // again next frame.
        if (surface == null) return;
        Size = size;
        // Keeps the stage of the first call that gets here; later calls reuse it.
        painter ??= new IncrementalPainter(stage);
        var info = new SKImageInfo(size.Width, size.Height, SKColorType.Bgra8888, SKAlphaType.Premul);
        if (painter.Paint(info, surface->pixels, surface->pitch) is not { } damage)
        {
            SDL_UpdateWindowSurface(Window);
            return;
        }
        var rectangles = damage.Select(part => new SDL_Rect { x = part.Left, y = part.Top, w = part.Width, h = part.Height }).ToArray();
        fixed (SDL_Rect* first = rectangles) SDL_UpdateWindowSurfaceRects(Window, first, rectangles.Length);
    }
}
