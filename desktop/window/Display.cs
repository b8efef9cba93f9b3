using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>Asks whether a window can open at all; trying without a display would end the program without a word.</summary>
internal static class Display
{
    /// <summary>Why no window can open, or null.</summary>
    public static string? Fault()
    {
        if (!OperatingSystem.IsLinux())
            return null;

        if (!XDisplay.HasLibrary)
            return "The library libX11 is missing, so no window can open.";

        nint display = XDisplay.Open();
        if (display == 0)
            return "There is no display to open a window on. Start the game from a desktop session.";

        XDisplay.Close(display);
        return NativeLibrary.TryLoad("libGL.so.1", out _) ? null : "The library libGL is missing, so nothing can be drawn.";
    }
}
