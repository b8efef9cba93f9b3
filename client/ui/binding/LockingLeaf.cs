namespace Client.Ui;

/// <summary>Base of leaves during whose work nothing may be touched. Hiding one ends its work.</summary>
public abstract class LockingLeaf : NTreeLeaf
{
    private readonly TouchLock _touches = new();

    protected override void OnDisable() => _touches.Free();

    protected void LockTouches() => _touches.Lock();

    protected void UnlockTouches() => _touches.Unlock();
}
