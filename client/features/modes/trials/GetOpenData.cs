/*
 * Fills the notice for a trial that is closed today from the intent that UITrialPanel pushes, and
 * passes the ids of its things on under another key.
 */
namespace Client.Features;

/// <summary>Tells when a trial opens, and what it gives then.</summary>
public sealed class GetOpenData : NTreeLeaf
{
    [Authored] public Label m_titleLabel { get; set; } = null!;
    [Authored] public Label m_dateLabel { get; set; } = null!;

    public void SetOpenData(string key, int cnid, List<int> stuffId)
    {
        m_titleLabel.Text = NManagerLanguage.TextByKeyAndValue(key);
        m_dateLabel.Text = NManagerLanguage.TextByKeyAndValue(cnid);
        Push("_listItemId", stuffId);
    }

    public void Close() => Node.SetActive(false);

    protected override void TreeData(string? eventKey, object? data)
    {
        // Other data is ignored. A missing title becomes an empty key, and a missing list an empty
        // one.
        if (data is NIntent trial)
            SetOpenData(trial.Value<string>("_KeyNumber") ?? "", trial.Value<int>("_cdCn1"), trial.Value<List<int>>("_ListStuffId") ?? []);
    }
}
