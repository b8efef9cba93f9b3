using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>A connection of our own to the X server, for what the window's library doesn't do.</summary>
internal static partial class XDisplay
{
    private const string Library = "libX11.so.6";

    /// <summary>In milliseconds. The game's own thread notices it with its next picture, and then has a second to send what is left.</summary>
    private const int LongestEnd = 2000;

    private static readonly Lock Leaving = new();
    private static Action? _send;
    private static int _sender;

    public static bool HasLibrary => OperatingSystem.IsLinux() && NativeLibrary.TryLoad(Library, out _);

    /// <summary>0 on systems that don't draw windows through X.</summary>
    public static nint Open() => HasLibrary ? XOpenDisplay(0) : 0;

    public static void Close(nint display) => _ = XCloseDisplay(display);

    /// <summary>A logout often ends the X server first. The library then ends the program at once, which would lose what is only saved or sent at its end.</summary>
    /// <param name="send">Runs in the caller's thread.</param>
    public static unsafe void SaveWhenGone(Action send)
    {
        (_send, _sender) = (send, Environment.CurrentManagedThreadId);
        if (HasLibrary)
            _ = XSetIOErrorHandler(&Save);
    }

    /// <summary>The window behind all others.</summary>
    public static nint Root(nint display) => XDefaultRootWindow(display);

    /// <summary>Where the mouse is at this moment, in pixels of the whole screen.</summary>
    public static unsafe Vector2 Mouse(nint display)
    {
        nint root, child;
        int x, y, inX, inY;
        uint held;
        _ = XQueryPointer(display, Root(display), &root, &child, &x, &y, &inX, &inY, &held);
        return new(x, y);
    }

    /// <summary>Several threads may notice it. Whoever is first mustn't be cut short by the others.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static int Save(nint display)
    {
        lock (Leaving)
            Preferences.Save();
        if (Environment.CurrentManagedThreadId == _sender)
            _send!();
        else
            Thread.Sleep(LongestEnd);
        return 0;
    }

    [LibraryImport(Library)]
    private static unsafe partial nint XSetIOErrorHandler(delegate* unmanaged[Cdecl]<nint, int> handler);

    [LibraryImport(Library)]
    private static partial nint XOpenDisplay(nint name);

    [LibraryImport(Library)]
    private static partial int XCloseDisplay(nint display);

    [LibraryImport(Library)]
    private static partial nint XDefaultRootWindow(nint display);

    [LibraryImport(Library)]
    private static unsafe partial int XQueryPointer(
        nint display, nint window, nint* root, nint* child, int* rootX, int* rootY, int* x, int* y, uint* mask);
}
