namespace Client.Features;

/// <summary>Keeps a held button from going on when its hero has just reached the highest level.</summary>
public sealed class NEventAddExpHelp : Component
{
    private bool m_pause;

    [Authored] public NEventHeroAddExp m_heroInfo { get; set; } = null!;
    [Authored] public CallbackList m_startCallback { get; set; } = new();
    [Authored] public CallbackList m_endCallback { get; set; } = new();

    private int Level => NGlobal.MGame.CardInfoPackage.GetOwnedCardInfo(m_heroInfo.ActorId)?.Level ?? 0;

    public void StartAddExp()
    {
        if (m_pause)
            return;

        int before = Level;
        m_startCallback.Run();
        m_pause = Level != before && Level == NGlobal.MGame.CardInfoPackage.CardMaxLevel();
    }

    public void EndAddExp()
    {
        m_pause = false;
        m_endCallback.Run();
    }
}
