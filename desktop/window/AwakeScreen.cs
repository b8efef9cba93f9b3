using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>Keeps the screen lit while the player only watches, such as a battle that fights by itself.</summary>
internal sealed partial class AwakeScreen : IDisposable
{
    /// <summary>Shorter than any screen's patience.</summary>
    private const double PauseSeconds = 30;

    private readonly nint _display = XDisplay.Open();
    private double _next;

    /// <summary>To be called with every frame that somebody may be looking at.</summary>
    public void Keep(double now)
    {
        if (_display == 0 || now < _next)
            return;

        _next = now + PauseSeconds;
        _ = XResetScreenSaver(_display);
        _ = XFlush(_display);
    }

    public void Dispose()
    {
        if (_display != 0)
            XDisplay.Close(_display);
    }

    [LibraryImport("libX11.so.6")]
    private static partial int XResetScreenSaver(nint display);

    [LibraryImport("libX11.so.6")]
    private static partial int XFlush(nint display);
}
