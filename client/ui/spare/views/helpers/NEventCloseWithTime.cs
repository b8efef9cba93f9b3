namespace Client.Ui;

/// <summary>Leads back unless the panel forbids it: a bag under the main key forbids it, a value under the other key allows it.</summary>
public sealed class NEventCloseWithTime : NTreeLeafData
{
    private bool m_isCanClose;

    [Authored] public string m_eventOver { get; set; } = "";

    protected override void OnStart()
    {
        if (m_eventOver.Length > 0)
            TreeRoot?.AddListener(m_eventOver, Allow);
    }

    protected override void TreeData(string? eventKey, NIntent? data) => m_isCanClose = false;

    internal void OnClick()
    {
        if (m_isCanClose)
            Views.Back();
    }

    private void Allow(string eventKey, object? data) => m_isCanClose = true;
}
