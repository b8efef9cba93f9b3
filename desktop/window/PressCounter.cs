using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>
/// Counts how often the mouse's buttons go down and the wheel turns. The window's library only knows what it finds when asked,
/// so it misses a click that begins and ends while a picture is drawn, which touchpads send, and all but the last notch of a
/// quick wheel. The X server tells of each.
/// </summary>
internal sealed unsafe partial class PressCounter : IDisposable
{
    private const int AllMasterDevices = 1;
    private const int GenericEvent = 35;
    private const int RawButtonPress = 15;
    private const int LeftButton = 1;
    private const int RightButton = 3;
    private const int WheelUp = 4;
    private const int WheelDown = 5;

    private readonly nint _display;

    private PressCounter(nint display) => _display = display;

    /// <summary>What happened since the last question, in any window.</summary>
    public PressCount Take()
    {
        int presses = 0, rights = 0, notches = 0;
        XEvent news;
        while (XPending(_display) > 0)
        {
            _ = XNextEvent(_display, &news);
            if (news.Type != GenericEvent || XGetEventData(_display, &news) == 0)
                continue;

            switch (news.Data->Detail)
            {
                case LeftButton: presses++; break;
                case RightButton: rights++; break;
                case WheelUp: notches++; break;
                case WheelDown: notches--; break;
            }

            XFreeEventData(_display, &news);
        }

        return new(presses, rights, notches);
    }

    public void Dispose() => XDisplay.Close(_display);

    /// <summary>Null on systems that don't draw windows through X.</summary>
    public static PressCounter? Open()
    {
        nint display = XDisplay.Open();
        if (display == 0)
            return null;

        int major = 2, minor = 2;
        uint events = 1 << RawButtonPress;
        var mask = new EventMask { Device = AllMasterDevices, Length = sizeof(uint), Bits = &events };
        if (NativeLibrary.TryLoad("libXi.so.6", out _) && XIQueryVersion(display, &major, &minor) == 0
            && XISelectEvents(display, XDisplay.Root(display), &mask, 1) == 0)
            return new(display);

        XDisplay.Close(display);
        return null;
    }

    [LibraryImport("libX11.so.6")]
    private static partial int XPending(nint display);

    [LibraryImport("libX11.so.6")]
    private static partial int XNextEvent(nint display, XEvent* news);

    [LibraryImport("libX11.so.6")]
    private static partial int XGetEventData(nint display, XEvent* news);

    [LibraryImport("libX11.so.6")]
    private static partial void XFreeEventData(nint display, XEvent* news);

    [LibraryImport("libXi.so.6")]
    private static partial int XIQueryVersion(nint display, int* major, int* minor);

    [LibraryImport("libXi.so.6")]
    private static partial int XISelectEvents(nint display, nint window, EventMask* masks, int count);

    [StructLayout(System.Runtime.InteropServices.LayoutKind.Explicit, Size = 192)]
    private struct XEvent
    {
        [FieldOffset(0)] public int Type;
        [FieldOffset(48)] public RawEvent* Data;
    }

    [StructLayout(System.Runtime.InteropServices.LayoutKind.Explicit)]
    private struct RawEvent
    {
        [FieldOffset(56)] public int Detail;
    }

    private struct EventMask
    {
        public int Device;
        public int Length;
        public uint* Bits;
    }
}
