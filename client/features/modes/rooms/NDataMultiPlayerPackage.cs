namespace Client.Features;

/// <summary>What rooms of all kinds remember: who has lost the connection before the battle began. It treats them as gone.</summary>
public abstract class NDataMultiPlayerPackage : NDataPackage
{
    private readonly List<string> m_closeCacheInfos = [];

    /// <summary>Names such as "1$1001".</summary>
    public List<string> GetCloseCacheInfo() => m_closeCacheInfos;

    public virtual void ResetData() { }

    protected void AddClosePlayer(long playerId, int zoneId) => m_closeCacheInfos.Add(NMultiPlayer.NameOf(zoneId, playerId));
}
