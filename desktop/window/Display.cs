using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>Asks whether a window can open at all; trying without a display would end the program without a word.</summary>
internal static partial class Display
{
    /// <summary>Why no window can open, or null.</summary>
    public static string? Fault()
    {
        if (!OperatingSystem.IsLinux())
            return null;

        try
        {
            nint display = XOpenDisplay(0);
            if (display == 0)
                return "There is no display to open a window on. Start the game from a desktop session.";

            _ = XCloseDisplay(display);
        }
        catch (DllNotFoundException)
        {
            return "The library libX11 is missing, so no window can open.";
        }

        return NativeLibrary.TryLoad("libGL.so.1", out _) ? null : "The library libGL is missing, so nothing can be drawn.";
    }

    [LibraryImport("libX11.so.6")]
    private static partial nint XOpenDisplay(nint name);

    [LibraryImport("libX11.so.6")]
    private static partial int XCloseDisplay(nint display);
}
