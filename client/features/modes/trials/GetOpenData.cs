namespace Client.Features;

/// <summary>Tells when a trial opens, and what it gives then.</summary>
public sealed class GetOpenData : NTreeLeaf
{
    [Authored] public Label m_titleLabel { get; set; } = null!;
    [Authored] public Label m_dateLabel { get; set; } = null!;
    [Authored] public NUIWidgetStuff[] m_stuffInfos { get; set; } = [];

    public void SetOpenData(string key, int cnid, List<int> stuffId)
    {
        m_titleLabel.Text = NManagerLanguage.TextByKeyAndValue(key);
        m_dateLabel.Text = NManagerLanguage.TextByKeyAndValue(cnid);
        for (int i = 0; i < m_stuffInfos.Length; i++)
        {
            m_stuffInfos[i].Node.SetActive(i < stuffId.Count);
            if (i < stuffId.Count)
                m_stuffInfos[i].SetItemId(stuffId[i], 0);
        }
    }

    public void Close() => Node.SetActive(false);

    protected override void TreeData(string? eventKey, object? data)
    {
        if (data is NIntent trial)
            SetOpenData(trial.Value<string>("_KeyNumber") ?? "", trial.Value<int>("_cdCn1"), trial.Value<List<int>>("_ListStuffId") ?? []);
    }
}
