namespace Client.Ui;

/// <summary>The pages of a notice. The panel pushes how many there are.</summary>
public sealed class NEventSpringPanelEx : SpringPages
{
    [Authored] public string InitCount { get; set; } = "init_count";

    /// <summary>Shows the text of a page; asked by its operation ChangeIndex.</summary>
    [Authored] public Node noticeUpdate { get; set; } = null!;

    public int Count
    {
        get;
        private set => field = Math.Min(value, PosList.Length);
    }

    protected override int PageCount => Count;

    protected override void PageChanged(int index) => noticeUpdate.Send("ChangeIndex", index);

    protected override void OnStart()
    {
        base.OnStart();
        if (InitCount.Length > 0)
            TreeRoot?.AddListener(InitCount, TreeData);
    }

    protected override void TreeData(string? eventKey, object? data)
    {
        if (eventKey == InitCount)
            Count = data.AsInt() ?? 0;
        else
            base.TreeData(eventKey, data);
    }
}
