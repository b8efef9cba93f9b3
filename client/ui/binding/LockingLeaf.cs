namespace Client.Ui;

/// <summary>Base of leaves during whose work nothing may be touched. Touches come back when the last of them has ended or is hidden.</summary>
public abstract class LockingLeaf : NTreeLeaf
{
    private int _locks;

    protected override void OnDisable()
    {
        while (_locks > 0)
            Unlock();
    }

    protected void Lock()
    {
        _locks++;
        Loop.Current.Part<Locks>().Count++;
        NGlobal.MGame.MaskTouchEvent(false);
    }

    protected void Unlock()
    {
        // It was hidden meanwhile.
        if (_locks == 0)
            return;

        _locks--;
        if (--Loop.Current.Part<Locks>().Count == 0)
            NGlobal.MGame.MaskTouchEvent(true);
    }

    private sealed class Locks
    {
        public int Count { get; set; }
    }
}
