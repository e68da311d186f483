using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Tarnwick.Desktop;

/// <summary>Draws on a window by OpenGL.</summary>
sealed unsafe class GraphicsCard : IDisposable
{
    const int GlRenderer = 0x1F01;
    const uint Rgba8 = 0x8058;

    /// <summary>Of the game's images the card keeps so much. What a window shows at once on a large screen would else be sent anew in each frame.</summary>
    const long LeastKept = 256 << 20, ScreensKept = 16;

    const long UnusedMilliseconds = 1500;

    /// <summary>OpenGL that runs on the processor is slower than drawing there directly.</summary>
    static readonly string[] Emulators = ["llvmpipe", "softpipe", "SwiftShader", "GDI Generic", "Microsoft Basic Render Driver", "Apple Software Renderer"];

    readonly SDL_Window* _window;
    readonly SDL_GLContextState* _context;
    readonly GRContext _skia;
    readonly delegate* unmanaged<uint> _findReset;

    GraphicsCard(SDL_Window* window, SDL_GLContextState* context, GRContext skia)
    {
        _window = window;
        _context = context;
        _skia = skia;
        if (SDL_GL_ExtensionSupported("GL_ARB_robustness")) _findReset = (delegate* unmanaged<uint>)SDL_GL_GetProcAddress("glGetGraphicsResetStatusARB");
    }

    /// <summary>The driver has begun anew: nothing that is drawn arrives any more.</summary>
    public bool IsLost => _findReset != null && _findReset() != 0;

    /// <summary>What the next window is made for.</summary>
    public static void SetAttributes()
    {
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, SDL_GL_CONTEXT_PROFILE_CORE);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, 8);
        // who doesn't ask to hear of a reset is ended by some drivers
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_RESET_NOTIFICATION, (int)SDL_GLContextResetNotification.SDL_GL_CONTEXT_RESET_LOSE_CONTEXT);
    }

    /// <summary>Null where there is none, or where the processor stands in for one.</summary>
    public static GraphicsCard? TryOpen(SDL_Window* window)
    {
        var context = SDL_GL_CreateContext(window);
        if (context == null) return null;
        if (!IsEmulated() && MakeSkia() is { } skia)
        {
            SDL_GL_SetSwapInterval(1);
            return new(window, context, skia);
        }
        SDL_GL_DestroyContext(context);
        return null;
    }

    public SKSurface MakeSurface(int width, int height)
    {
        _skia.SetResourceCacheLimit(Math.Max(LeastKept, ScreensKept * width * height * 4));
        using var target = new GRBackendRenderTarget(width, height, 0, 8, new GRGlFramebufferInfo(0, Rgba8));
        return SKSurface.Create(_skia, target, GRSurfaceOrigin.BottomLeft, SKColorType.Rgba8888);
    }

    public void Show()
    {
        _skia.Flush();
        SDL_GL_SwapWindow(_window);
    }

    public void Tidy() => _skia.PurgeUnusedResources(UnusedMilliseconds);

    public void Dispose()
    {
        // all that it holds goes with the context
        _skia.AbandonContext();
        _skia.Dispose();
        SDL_GL_DestroyContext(_context);
    }

    static bool IsEmulated()
    {
        var getString = (delegate* unmanaged<uint, byte*>)SDL_GL_GetProcAddress("glGetString");
        string name = Marshal.PtrToStringUTF8((nint)getString(GlRenderer)) ?? "";
        return Emulators.Any(name.Contains);
    }

    static GRContext? MakeSkia()
    {
        // under GLX the stubs that stand for EGL names crash Skia's set-up
        using var api = GRGlInterface.CreateOpenGl(static name => name.StartsWith("egl", StringComparison.Ordinal) ? 0 : SDL_GL_GetProcAddress(name));
        return api is null ? null : GRContext.CreateGl(api);
    }
}
