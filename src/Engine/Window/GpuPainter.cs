using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace LanternStreet.Engine.Window;

/// <summary>Paints on the GPU through OpenGL.</summary>
sealed unsafe class GpuPainter : WindowPainter
{
    const uint GL_RENDERER = 0x1F01;
    const uint GL_RGBA8 = 0x8058;
    const int StencilBits = 8;

    // OpenGL drivers that render in software. Our CPU painter is faster than they are.
    static readonly string[] SoftwareRenderers = ["llvmpipe", "softpipe", "swrast", "SwiftShader", "GDI Generic"];

    readonly SDL_GLContextState* gl;
    readonly GRContext gpu;
    GRBackendRenderTarget? target;
    SKSurface? surface;

    /// <summary>Opens a window with OpenGL. Returns null if there is none, or if it is software and was not asked for.</summary>
    public static GpuPainter? TryOpen(WindowSettings settings, Stage stage)
    {
        var allowsSoftware = settings.Painter == PainterKind.Gpu;
        // Without a GPU device, probing would load a software driver, which costs 50 MB and a tenth of a second.
        if (!allowsSoftware && OperatingSystem.IsLinux() && !Directory.Exists("/dev/dri")) return null;
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, StencilBits);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 2);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, (int)SDL_GL_CONTEXT_PROFILE_CORE);
        var window = GameWindow.Create(settings, SDL_WindowFlags.SDL_WINDOW_OPENGL);
        if (window == null) return null;
        var gl = SDL_GL_CreateContext(window);
        var isUsable = gl != null && (allowsSoftware || IsHardwareRenderer());
        if (isUsable && CreateSkiaContext() is { } gpu) return new GpuPainter(window, gl, gpu, stage);

        if (gl != null) SDL_GL_DestroyContext(gl);
        SDL_DestroyWindow(window);
        return null;
    }

    GpuPainter(SDL_Window* window, SDL_GLContextState* gl, GRContext gpu, Stage stage) : base(window)
    {
        this.gl = gl;
        this.gpu = gpu;
        SDL_GL_SetSwapInterval(1);
        stage.Rasterize = (picture, size) =>
        {
            var info = new SKImageInfo(size.Width, size.Height, SKColorType.Rgba8888, SKAlphaType.Premul);
            using var surface = SKSurface.Create(gpu, true, info);
            surface.Canvas.Clear(SKColors.Transparent);
            surface.Canvas.DrawPicture(picture);
            picture.Dispose();
            return Task.FromResult(surface.Snapshot());
        };
    }

    public override void Paint(Stage stage, SKSizeI size)
    {
        if (size != Size) Resize(size);
        stage.Paint(surface!.Canvas, size);
        gpu.Flush();
        SDL_GL_SwapWindow(Window);
    }

    public override void Dispose()
    {
        surface?.Dispose();
        target?.Dispose();
        // Nodes still hold GPU images. Their finalizers must not call OpenGL after the context is gone.
        gpu.AbandonContext(releaseResources: true);
        gpu.Dispose();
        SDL_GL_DestroyContext(gl);
        base.Dispose();
    }

    void Resize(SKSizeI size)
    {
        surface?.Dispose();
        target?.Dispose();
        var framebuffer = new GRGlFramebufferInfo(0, GL_RGBA8);
        target = new GRBackendRenderTarget(size.Width, size.Height, 0, StencilBits, framebuffer);
        surface = SKSurface.Create(gpu, target, GRSurfaceOrigin.BottomLeft, SKColorType.Rgba8888);
        Size = size;
    }

    static bool IsHardwareRenderer()
    {
        var getString = (delegate* unmanaged<uint, byte*>)SDL_GL_GetProcAddress("glGetString");
        var renderer = Marshal.PtrToStringUTF8((nint)getString(GL_RENDERER)) ?? "";
        return !SoftwareRenderers.Any(renderer.Contains);
    }

    static GRContext? CreateSkiaContext()
    {
        // GLX returns stubs for egl* functions. They are hidden from Skia, which would otherwise call them.
        var api = GRGlInterface.Create(name => name.StartsWith("egl") ? 0 : SDL_GL_GetProcAddress(name));
        return api == null ? null : GRContext.CreateGl(api);
    }
}
