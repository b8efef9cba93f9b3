namespace Engine;

/// <summary>Components that want one of the frame's calls, in the order in which they joined.</summary>
internal sealed class TickList(Action<Component> tick)
{
    private readonly List<Component?> _items = [];
    private int _gaps;

    public void Add(Component component) => _items.Add(component);

    public void Remove(Component component)
    {
        int at = _items.IndexOf(component);
        if (at < 0)
            return;

        _items[at] = null;
        _gaps++;
    }

    public void Run(Loop loop)
    {
        // Whoever joins now has its first turn in the next run.
        int count = _items.Count;
        for (int i = 0; i < count; i++)
        {
            if (_items[i] is { Gone: false } component)
                loop.Guard(tick, component);
        }

        if (_gaps > 0)
        {
            _items.RemoveAll(static c => c is null);
            _gaps = 0;
        }
    }
}
