using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>A connection of our own to the X server, for what the window's library doesn't do.</summary>
internal static partial class XDisplay
{
    /// <summary>0 on systems that don't draw windows through X.</summary>
    public static nint Open() => OperatingSystem.IsLinux() && NativeLibrary.TryLoad("libX11.so.6", out _) ? XOpenDisplay(0) : 0;

    public static void Close(nint display) => _ = XCloseDisplay(display);

    [LibraryImport("libX11.so.6")]
    private static partial nint XOpenDisplay(nint name);

    [LibraryImport("libX11.so.6")]
    private static partial int XCloseDisplay(nint display);
}
