using Raylib_cs;

namespace Desktop;

/// <summary>Tells the engine what mouse, fingers and keyboard do.</summary>
internal sealed class WindowInput(Canvas canvas)
{
    private readonly PressCounter? _counter = PressCounter.Open();
    private readonly WindowMouse _mouse = new(canvas);
    private readonly WindowKeys _keys = new();

    /// <summary>A list of words to choose from lies over the window's lower edge.</summary>
    public bool IsComposing => _keys.IsComposing;

    public void Read()
    {
        // The counter comes first, as the window may hear of a press later than it does.
        var counted = _counter?.Take();
        Raylib.PollInputEvents();
        _mouse.Read(counted);
        _keys.Read();
    }
}
