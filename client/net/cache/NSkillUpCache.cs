using Google.Protobuf;

namespace Client.Net;

/// <summary>Levels of one hero's skills, bought one by one.</summary>
public sealed class NSkillUpCache : NNetCacheInterface
{
    protected override bool CacheMessage(IMessage message)
    {
        var raise = (SkillUpRequest)message;
        if (m_cache is not SkillUpRequest held)
        {
            m_cache = raise.Clone();
            return true;
        }

        if (held.PlayerActorId != raise.PlayerActorId)
            return false;

        var counts = Sum(held.SkillIndex.Zip(held.Count).Concat(raise.SkillIndex.Zip(raise.Count)));
        held.SkillIndex.Clear();
        held.SkillIndex.AddRange(counts.Keys);
        held.Count.Clear();
        held.Count.AddRange(counts.Values);
        return true;
    }

    /// <summary>Without points nothing can follow, and just below the limit a point that grows back would be lost.</summary>
    protected override void CacheOver()
    {
        if (NGlobal.MGame.IsSkillPointEmpty() || NGlobal.MGame.IsSkillPointSecondMax())
            SendCache();
    }
}
