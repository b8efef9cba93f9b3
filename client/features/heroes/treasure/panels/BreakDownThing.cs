namespace Client.Features;

/// <summary>A thing in the bag that can be broken down. A touch picks one more of it, the minus takes one back.</summary>
public sealed class BreakDownThing : Component
{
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

    protected override void Awake() => stuff.m_pOnClick = _ => Pick(more: true);

    private void Pick(bool more)
    {
        if (_stack is not { } stack || Bag.GetCountByItemId(stack.ItemId) is var count && (more ? count >= stack.Count : count <= 0))
            return;

        Bag.AddByItemId(stack.ItemId, more);
        if (more)
            Picked?.Invoke(this);
        Changed?.Invoke();
    }
}
