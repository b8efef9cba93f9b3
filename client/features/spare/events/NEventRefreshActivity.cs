namespace Client.Features;

/// <summary>Opens the first of the player's events as soon as they are known.</summary>
public sealed class NEventRefreshActivity : NTreeLeaf
{
    private List<PlayerEvent> m_playerEvents = [];

    protected override void TreeData(string? eventKey, object? data) => NGlobal.MGame.ActivityPackage.LoadData(Refresh);

    private void Refresh()
    {
        m_playerEvents = NGlobal.MGame.ActivityPackage.GetData() as List<PlayerEvent> ?? [];
        if (!this.Alive() || m_playerEvents.Count == 0)
            return;

        Push("_TemplateIdData", m_playerEvents[0].Type);
        Push("_activityBtnTabel", m_playerEvents[0].Type);
    }
}
