using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>The part of all screens together that no taskbar covers, in pixels from the upper left.</summary>
internal readonly partial record struct FreeArea(int Left, int Top, int Right, int Bottom)
{
    private const int Numbers = 4;

    /// <summary>Null if the desktop doesn't tell.</summary>
    public static unsafe FreeArea? Find()
    {
        nint display = XDisplay.Open();
        if (display == 0)
            return null;

        FreeArea? area = null;
        // Without a desktop nobody has made that name, and asking by none would end the program.
        if (XInternAtom(display, "_NET_WORKAREA", onlyKnown: 1) is var name and not 0)
        {
            _ = XGetWindowProperty(
                display, XDisplay.Root(display), name, from: 0, length: Numbers, delete: 0, wanted: 0, out _, out _, out nint count, out _, out nint* found);
            if (count == Numbers)
                area = new((int)found[0], (int)found[1], (int)(found[0] + found[2]), (int)(found[1] + found[3]));
            if (found != null)
                _ = XFree(found);
        }

        XDisplay.Close(display);
        return area;
    }

    [LibraryImport("libX11.so.6", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint XInternAtom(nint display, string name, int onlyKnown);

    [LibraryImport("libX11.so.6")]
    private static unsafe partial int XGetWindowProperty(
        nint display, nint window, nint name, nint from, nint length, int delete, nint wanted, out nint type, out int format, out nint count, out nint left, out nint* data);

    [LibraryImport("libX11.so.6")]
    private static unsafe partial int XFree(void* data);
}
