using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>A connection of our own to the X server, for what the window's library doesn't do.</summary>
internal static partial class XDisplay
{
    /// <summary>0 on systems that don't draw windows through X.</summary>
    public static nint Open() => OperatingSystem.IsLinux() && NativeLibrary.TryLoad("libX11.so.6", out _) ? XOpenDisplay(0) : 0;

    public static void Close(nint display) => _ = XCloseDisplay(display);

    /// <summary>The part of the screens that no taskbar covers: left, top, width and height; null if the desktop doesn't tell.</summary>
    public static unsafe (int X, int Y, int Width, int Height)? FreeArea()
    {
        nint display = Open();
        if (display == 0)
            return null;

        (int, int, int, int)? area = null;
        // Without a desktop nobody has made that name, and asking by none would end the program.
        if (XInternAtom(display, "_NET_WORKAREA", onlyKnown: 1) is var name and not 0)
        {
            _ = XGetWindowProperty(display, XDefaultRootWindow(display), name, 0, 4, 0, 0, out _, out _, out nint count, out _, out nint* found);
            if (count == 4)
                area = ((int)found[0], (int)found[1], (int)found[2], (int)found[3]);
            if (found != null)
                _ = XFree(found);
        }

        Close(display);
        return area;
    }

    [LibraryImport("libX11.so.6")]
    private static partial nint XDefaultRootWindow(nint display);

    [LibraryImport("libX11.so.6", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint XInternAtom(nint display, string name, int onlyKnown);

    [LibraryImport("libX11.so.6")]
    private static unsafe partial int XGetWindowProperty(nint display, nint window, nint name, nint from, nint length, int delete, nint wanted, out nint type, out int format, out nint count, out nint left, out nint* data);

    [LibraryImport("libX11.so.6")]
    private static unsafe partial int XFree(void* data);

    [LibraryImport("libX11.so.6")]
    private static partial nint XOpenDisplay(nint name);

    [LibraryImport("libX11.so.6")]
    private static partial int XCloseDisplay(nint display);
}
