namespace Client.Features;

/// <summary>Counts down to a tab's next free draw, from what the server has said last.</summary>
internal sealed class FreeDraw
{
    private readonly NSyncTimer _timer = new();
    private int _seconds;

    /// <summary>The seconds to the next free draw, as the server has said them.</summary>
    public int Seconds
    {
        get => _seconds;
        set
        {
            _seconds = value;
            _timer.Start();
            NForestRoot.Broadcast("_lottoPoint");
        }
    }

    public NSyncTimer Timer => _timer;

    public int Left => _timer.FullTime(_seconds);
}
