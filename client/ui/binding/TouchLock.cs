namespace Client.Ui;

/// <summary>
/// Keeps touches off until it is disposed of; they come back with the end of the last one. Use it within a routine, which ends with its
/// node, so that nothing that goes wrong or comes between can leave the player without touches.
/// </summary>
public sealed class TouchLock : IDisposable
{
    private bool _ended;

    public TouchLock()
    {
        Loop.Current.Part<All>().Count++;
        NGlobal.MGame.MaskTouchEvent(false);
    }

    public void Dispose()
    {
        if (_ended)
            return;

        _ended = true;
        if (--Loop.Current.Part<All>().Count == 0)
            NGlobal.MGame.MaskTouchEvent(true);
    }

    private sealed class All
    {
        public int Count { get; set; }
    }
}
