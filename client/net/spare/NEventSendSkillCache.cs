namespace Client.Net;

/// <summary>Sends the requests that are held back when its panel closes or turns to another hero, whose id it is told.</summary>
public sealed class NEventSendSkillCache : NTreeLeaf
{
    private int m_lastActorId;
    private bool m_init;

    protected override void OnStart() => m_init = true;

    protected override void TreeData(string? eventKey, object? data)
    {
        int actorId = data.AsInt() ?? 0;
        if (actorId != m_lastActorId)
            NGlobal.MNetCache.SendCache();
        m_lastActorId = actorId;
    }

    protected override void OnDisable()
    {
        if (m_init)
            NGlobal.MNetCache.SendCache();
    }
}
