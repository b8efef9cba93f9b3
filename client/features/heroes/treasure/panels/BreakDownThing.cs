namespace Client.Features;

/// <summary>A thing in the bag that can be broken down. A touch picks one more of it, and goes on while it is held, soon by tens. The minus takes one back.</summary>
public sealed class BreakDownThing : Component
{
    private const int Ten = 10;

    private StuffInfo? _stack;

    [Authored] public NUIWidgetStuff stuff { get; set; } = null!;
    [Authored] public Node chosen { get; set; } = null!;
    [Authored] public Node less { get; set; } = null!;

    /// <summary>Called when one was picked.</summary>
    public Action<BreakDownThing>? Picked { get; set; }

    /// <summary>Called when the choice has changed.</summary>
    public Action? Changed { get; set; }

    public int ItemId => _stack?.ItemId ?? 0;

    private static NDataStuffPackage Bag => NGlobal.MGame.StuffInfoPackage;

    public void Show(StuffInfo? stack)
    {
        _stack = stack;
        Node.SetActive(stack != null);
        if (stack is null)
            return;

        int count = Bag.GetCountByItemId(stack.ItemId);
        stuff.SetItemId(stack.ItemId, isLittle: false);
        stuff.m_pCount.Text = count > 0 ? $"{count} / {stack.Count}" : stack.Count.AsText();
        chosen.SetActive(count > 0);
        less.SetActive(count > 0);
    }

    public void Less() => Pick(more: false);

    protected override void Awake() =>
        stuff.m_pOnClick = _ => Pick(more: true, Pointer.Holds(stuff.Node) && Bag.GetCountByItemId(ItemId) >= Ten ? Ten : 1);

    private void Pick(bool more, int pieces = 1)
    {
        if (_stack is not { } stack)
            return;

        int count = Bag.GetCountByItemId(stack.ItemId);
        pieces = Math.Min(pieces, more ? stack.Count - count : count);
        if (pieces <= 0)
            return;

        for (int piece = 0; piece < pieces; piece++)
            Bag.AddByItemId(stack.ItemId, more);
        if (more)
            Picked?.Invoke(this);
        Changed?.Invoke();
    }
}
