using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using static SDL.SDL3;

namespace LanternStreet.Engine.Window;

/// <summary>Reports that the X server has ended. Its library then ends the process too, as soon as the report has been handled.</summary>
static unsafe class XConnection
{
    static Action report = delegate { };
    static int windowThread;

    /// <summary>Calls an action when the connection of this thread's window breaks. Does nothing on other window systems.</summary>
    public static void WhenLost(Action action)
    {
        if (SDL_GetCurrentVideoDriver() != "x11") return;
        report = action;
        windowThread = Environment.CurrentManagedThreadId;
        SetErrorHandler(&OnError);
    }

    // Only the window's thread is between two steps of the game when it calls the library.
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static int OnError(nint display)
    {
        if (Environment.CurrentManagedThreadId == windowThread) report();
        return 0;
    }

    [DllImport("libX11.so.6", EntryPoint = "XSetIOErrorHandler")]
    static extern nint SetErrorHandler(delegate* unmanaged[Cdecl]<nint, int> handler);
}
