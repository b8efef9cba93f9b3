using System.Runtime.InteropServices;
using Raylib_cs;

namespace Desktop;

/// <summary>The window, and the frames in it: 30 in a second.</summary>
internal sealed class GameWindow : IDisposable
{
    private const double FrameSeconds = 1 / 30.0;
    private const double PollSeconds = 0.004;

    /// <summary>How high the list of words is that an input method offers at the window's lower edge.</summary>
    private const int WordList = 64;

    private const string Icon = "UITexture/logo.png";

    private readonly Canvas _canvas;
    private readonly WindowInput _input;
    private readonly AwakeScreen _awake = new();
    private readonly PosixSignalRegistration[] _signals;
    private volatile bool _closing;
    private bool _paused;
    private bool _focused = true;

    /// <summary>A .png file that the next picture with all its textures is written to; null once that is done.</summary>
    private string? _shot;

    public GameWindow(string title, (int Width, int Height)? size = null)
    {
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        Raylib.SetConfigFlags(ConfigFlags.ResizableWindow | ConfigFlags.VSyncHint | ConfigFlags.AlwaysRunWindow
            | (CanSmoothEdges ? ConfigFlags.Msaa4xHint : 0));
        DriverTest.Begin();
        Raylib.InitWindow((int)Screen.StandardWidth, (int)Screen.StandardHeight, title);
        DriverTest.End();
        Raylib.SetWindowMinSize(200, 300);
        Raylib.SetExitKey(KeyboardKey.Null);
        if (size is { } wanted)
            Raylib.SetWindowSize(wanted.Width, wanted.Height);
        else
            WindowPlace.Choose();
        ShowIcon();
        _canvas = new();
        _input = new(_canvas);
        Screen.Canvas = _canvas;
        Clipboard.Writer = Raylib.SetClipboardText;
        Screenshot.Taker = TakeShot;
        Fit();
        _signals = [.. new[] { PosixSignal.SIGINT, PosixSignal.SIGTERM, PosixSignal.SIGHUP }.Select(s => PosixSignalRegistration.Create(s, Close))];
    }

    /// <summary>Without a graphics card the processor draws, and few have the strength for smooth edges.</summary>
    private static bool CanSmoothEdges => !OperatingSystem.IsLinux() || Directory.Exists("/dev/dri") || Environment.ProcessorCount >= 8;

    /// <summary>Off while a tour plays.</summary>
    public bool TakesInput { get; set; } = true;

    /// <summary>The last picture lacked nothing.</summary>
    public bool IsSettled { get; private set; }

    /// <summary>Ends when the picture is written.</summary>
    public Task TakeShot(string path)
    {
        _shot = path;
        return Engine.Wait.Until(() => _shot is null);
    }

    /// <summary>Runs frames until the window is closed or the answer is no.</summary>
    public void Run(Loop loop, Func<bool> goOn)
    {
        double last = SteadyClock.Seconds, next = last;
        while (!_closing && !Application.IsOver && goOn())
        {
            double now = SteadyClock.Seconds;
            TellState(loop);
            if (_focused)
                _awake.Keep(now);
            if (!_paused)
            {
                Fit();
                _canvas.StartFrame();
                var picture = _canvas.Window;
                Surround.Draw(Raylib.GetRenderWidth(), picture.Height, picture.X, picture.X + picture.Width);
            }

            loop.Step(now - last);
            IsSettled = _canvas.IsSettled;
            if (_shot != null && IsSettled)
            {
                WindowPicture.Save(_shot);
                _shot = null;
            }

            if (!_paused && _canvas.IsPresentable)
                Raylib.SwapScreenBuffer();

            last = now;
            next = Math.Max(next + FrameSeconds, now);
            Wait(next, loop);
        }

        WindowPlace.Keep();
    }

    public void Dispose()
    {
        foreach (var signal in _signals)
            signal.Dispose();
        _awake.Dispose();
        Raylib.CloseWindow();
    }

    private static void ShowIcon()
    {
        if (Files.Read(Icon) is not { } file)
            return;

        var picture = Raylib.LoadImageFromMemory(".png", file);
        Raylib.ImageResize(ref picture, 128, 128);
        Raylib.ImageFormat(ref picture, PixelFormat.UncompressedR8G8B8A8);
        Raylib.SetWindowIcon(picture);
        Raylib.UnloadImage(picture);
    }

    /// <summary>Asks for input often, so that a quick press isn't missed between two frames.</summary>
    private void Wait(double until, Loop loop)
    {
        do
        {
            if (TakesInput)
                _input.Read();
            else
                Raylib.PollInputEvents();
            // The library forgets it with the next reading.
            if (Raylib.WindowShouldClose())
                _closing = true;

            loop.GoOn();
            double left = until - SteadyClock.Seconds;
            if (left > 0)
                Raylib.WaitTime(Math.Min(left, PollSeconds));
        }
        while (SteadyClock.Seconds < until);
    }

    /// <summary>Ctrl+C, or the end of the session, closes the game as its own button does; asked again, it breaks off.</summary>
    private void Close(PosixSignalContext signal)
    {
        signal.Cancel = !_closing;
        _closing = true;
    }

    private void Fit()
    {
        int width = Raylib.GetRenderWidth(), height = Raylib.GetRenderHeight();
        Screen.Fit(width, height);
        int used = Math.Min(width, (int)MathF.Round(height * Screen.Width / Screen.Height));
        // The field that is being written in must stay in sight above the list of words.
        int lift = _input.IsComposing ? Math.Min(WordList, height / 4) : 0;
        _canvas.Window = new((width - used) / 2, lift, used, height);
    }

    private void TellState(Loop loop)
    {
        if (_paused != Raylib.IsWindowMinimized())
        {
            loop.Pause(_paused = !_paused);
            // The game goes on, but nobody sees it.
            Screen.Canvas = _paused ? null : _canvas;
            Mixer.Mute(_paused);
        }

        if (_focused != Raylib.IsWindowFocused())
            loop.Focus(_focused = !_focused);
    }
}
