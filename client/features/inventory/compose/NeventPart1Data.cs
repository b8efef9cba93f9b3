namespace Client.Features;

/// <summary>Shows the trail from a thing down to the part that the player looks at, and the way back up.</summary>
public sealed class NeventPart1Data : NTreeLeaf
{
    [Authored] public NUIWidgetStuff[] m_stuff { get; set; } = [];

    /// <summary>Mark the last step.</summary>
    [Authored] public Node[] m_curIcon { get; set; } = [];
    [Authored] public Node m_returnBtn { get; set; } = null!;

    public void ReturnToUpper()
    {
        if (TreeRoot is { } panel && panel.Trail() is { Count: > 1 } trail)
            panel.Follow(trail[..^1]);
    }

    protected override void OnStart() => TreeRoot?.AddListener("EquipmentReturnToUpper", (_, _) => ReturnToUpper());

    protected override void TreeData(string? eventKey, object? data)
    {
        var trail = data as List<int> ?? [];
        for (int i = 0; i < m_stuff.Length; i++)
        {
            m_stuff[i].SetActive(i < trail.Count);
            m_curIcon[i].SetActive(i == trail.Count - 1);
            if (i < trail.Count)
                m_stuff[i].SetItemId(trail[i], isLittle: false);
        }

        if (trail.Count > 0)
            m_returnBtn.SetActive(trail.Count > 1);
    }
}
