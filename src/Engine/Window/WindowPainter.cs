using SDL;

namespace LanternStreet.Engine.Window;

/// <summary>Paints a stage's frames into a window.</summary>
unsafe abstract class WindowPainter(SDL_Window* window) : IDisposable
{
    public SDL_Window* Window => window;

    /// <summary>The size of the last painted frame, in pixels.</summary>
    public SKSizeI Size { get; protected set; }

    public abstract void Paint(Stage stage, SKSizeI size);

    public virtual void Dispose() { }
}
