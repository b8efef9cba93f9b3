namespace Client.Lua;

/// <summary>Tells its script which of its nodes was clicked, by the name or by the place counted from 0.</summary>
public sealed class NLuaAutoMultiClickEvent : NLuaWidgetBase
{
    [Authored] public bool m_useEventName { get; set; }
    [Authored(Optional = true)] public NTreeRoot? m_treeRoot { get; set; }

    public void Push(string eventKey, object? data)
    {
        if (m_treeRoot is { } tree)
            tree.Push(eventKey, data);
        else
            Log.Warning("TreeRoot == null");
    }

    protected override void Awake()
    {
        base.Awake();
        for (int i = 0; i < GameObjects.Length; i++)
        {
            int index = i;
            if (GameObjects[i].Get<Button>() is { } button)
                button.Click.Add(() => Report(index));
            else
                EventListener.Get(GameObjects[i]).Click += _ => Report(index);
        }
    }

    private void Report(int index) => Event(m_useEventName ? GameObjects[index].Name : index);
}
