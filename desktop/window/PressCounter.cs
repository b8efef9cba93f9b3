using System.Numerics;
using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>
/// Notes each press of the mouse's left button, where it was let go, and each notch of its wheel. The window's library only
/// knows what it finds when asked, so it misses a click that begins and ends while a picture is drawn, which touchpads send,
/// and all but the last notch of a quick wheel. The X server tells of each, but not where it was. A thread asks that at once,
/// as the mouse may be elsewhere when the picture is done.
/// </summary>
internal sealed unsafe partial class PressCounter
{
    private const int AllMasterDevices = 1;
    private const int GenericEvent = 35;
    private const int RawButtonPress = 15;
    private const int RawButtonRelease = 16;
    private const int LeftButton = 1;
    private const int WheelUp = 4;
    private const int WheelDown = 5;

    private readonly Lock _lock = new();
    private readonly nint _display;
    private readonly List<Press> _presses = [];
    private Vector2? _released;
    private int _notches;
    private bool _held;

    private PressCounter(nint display)
    {
        _display = display;
        new Thread(Listen) { IsBackground = true, Name = "Mouse" }.Start();
    }

    /// <summary>What happened since the last question, in any window.</summary>
    public PressCount Take()
    {
        lock (_lock)
        {
            var taken = new PressCount([.. _presses], _released, _notches, _held);
            _presses.Clear();
            (_released, _notches) = (null, 0);
            return taken;
        }
    }

    /// <summary>Null on systems that don't draw windows through X.</summary>
    public static PressCounter? Open()
    {
        nint display = XDisplay.Open();
        if (display == 0)
            return null;

        int major = 2, minor = 2;
        uint events = 1 << RawButtonPress | 1 << RawButtonRelease;
        var mask = new EventMask { Device = AllMasterDevices, Length = sizeof(uint), Bits = &events };
        if (NativeLibrary.TryLoad("libXi.so.6", out _) && XIQueryVersion(display, &major, &minor) == 0
            && XISelectEvents(display, XDisplay.Root(display), &mask, 1) == 0)
            return new(display);

        XDisplay.Close(display);
        return null;
    }

    private void Listen()
    {
        XEvent news;
        while (true)
        {
            _ = XNextEvent(_display, &news);
            if (news.Type != GenericEvent || XGetEventData(_display, &news) == 0)
                continue;

            int button = news.Data->Detail;
            bool pressed = news.Kind == RawButtonPress;
            XFreeEventData(_display, &news);
            var place = button == LeftButton ? XDisplay.Mouse(_display) : default;
            lock (_lock)
                Note(button, pressed, place);
        }
    }

    private void Note(int button, bool pressed, Vector2 place)
    {
        switch (button, pressed)
        {
            case (LeftButton, true): _held = true; _presses.Add(new(place, null)); break;
            case (LeftButton, false):
                _held = false;
                if (_presses is [.., var last])
                    _presses[^1] = last with { To = place };
                else
                    _released = place;
                break;
            case (WheelUp, true): _notches++; break;
            case (WheelDown, true): _notches--; break;
        }
    }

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
        [FieldOffset(36)] public int Kind;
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
