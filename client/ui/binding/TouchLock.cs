namespace Client.Ui;

/// <summary>Keeps touches off while somebody is at work. They come back when the last of all locks has ended.</summary>
public sealed class TouchLock
{
    private int _count;

    public void Lock()
    {
        _count++;
        Loop.Current.Part<All>().Count++;
        NGlobal.MGame.MaskTouchEvent(false);
    }

    public void Unlock()
    {
        // It was freed meanwhile.
        if (_count == 0)
            return;

        _count--;
        if (--Loop.Current.Part<All>().Count == 0)
            NGlobal.MGame.MaskTouchEvent(true);
    }

    /// <summary>Gives up everything that is still locked; for work that was broken off.</summary>
    public void Free()
    {
        while (_count > 0)
            Unlock();
    }

    private sealed class All
    {
        public int Count { get; set; }
    }
}
