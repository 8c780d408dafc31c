using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace LanternStreet.Engine.Window;

/// <summary>Paints with the graphics card, through OpenGL.</summary>
sealed unsafe class CardPainter : Painter
{
    const uint GL_RENDERER = 0x1F01;
    const uint GL_RGBA8 = 0x8058;

    // Drivers that only pretend: the processor's own painter is faster.
    static readonly string[] Pretenders = ["llvmpipe", "softpipe", "swrast", "SwiftShader", "GDI Generic"];

    readonly SDL_GLContextState* gl;
    readonly GRContext card;
    GRBackendRenderTarget? target;
    SKSurface? surface;

    /// <summary>A window on a real graphics card, or null where there is none.</summary>
    public static CardPainter? TryOpen(WindowSettings settings, Stage stage)
    {
        // Asking costs 50 megabytes and a tenth of a second where the answer comes from a driver that only pretends.
        if (OperatingSystem.IsLinux() && !Directory.Exists("/dev/dri")) return null;
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, 8);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 2);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, (int)SDL_GL_CONTEXT_PROFILE_CORE);
        var window = GameWindow.Create(settings, SDL_WindowFlags.SDL_WINDOW_OPENGL);
        if (window == null) return null;
        var gl = SDL_GL_CreateContext(window);
        if (gl != null && IsReal() && Connect() is { } card) return new CardPainter(window, gl, card, stage);

        if (gl != null) SDL_GL_DestroyContext(gl);
        SDL_DestroyWindow(window);
        return null;
    }

    CardPainter(SDL_Window* window, SDL_GLContextState* gl, GRContext card, Stage stage) : base(window)
    {
        this.gl = gl;
        this.card = card;
        SDL_GL_SetSwapInterval(1);
        stage.Freeze = (picture, view, size) =>
        {
            using var surface = SKSurface.Create(card, true, new SKImageInfo(size.Width, size.Height, SKColorType.Rgba8888, SKAlphaType.Premul));
            surface.Canvas.Clear(SKColors.Transparent);
            surface.Canvas.Concat(view);
            surface.Canvas.DrawPicture(picture);
            picture.Dispose();
            return Task.FromResult(surface.Snapshot());
        };
    }

    public override void Paint(Stage stage, SKSizeI size)
    {
        if (size != Size) Resize(size);
        stage.Paint(surface!.Canvas, size);
        card.Flush();
        SDL_GL_SwapWindow(Window);
    }

    public override void Dispose()
    {
        surface?.Dispose();
        target?.Dispose();
        card.Dispose();
        SDL_GL_DestroyContext(gl);
        base.Dispose();
    }

    void Resize(SKSizeI size)
    {
        surface?.Dispose();
        target?.Dispose();
        target = new GRBackendRenderTarget(size.Width, size.Height, 0, 8, new GRGlFramebufferInfo(0, GL_RGBA8));
        surface = SKSurface.Create(card, target, GRSurfaceOrigin.BottomLeft, SKColorType.Rgba8888);
        Size = size;
    }

    static bool IsReal()
    {
        var getString = (delegate* unmanaged<uint, byte*>)SDL_GL_GetProcAddress("glGetString");
        var renderer = Marshal.PtrToStringUTF8((nint)getString(GL_RENDERER)) ?? "";
        return !Pretenders.Any(renderer.Contains);
    }

    // GLX hands out egl* functions that do nothing, and Skia would call them: they are hidden from it.
    static GRContext? Connect() =>
        GRGlInterface.Create(name => name.StartsWith("egl") ? 0 : SDL_GL_GetProcAddress(name)) is { } api ? GRContext.CreateGl(api) : null;
}
