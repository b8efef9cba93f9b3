/*
 * Merges potion requests for the player item that is already held, so that several feedings go out
 * as one request with a total for each hero. Requests for items that give no experience are turned
 * down and go out alone.
 */
using Google.Protobuf;

namespace Client.Net;

/// <summary>Experience potions of one kind, fed to heroes one by one.</summary>
public sealed class NExpUpCache : NNetCacheInterface
{
    protected override bool CacheMessage(IMessage message)
    {
        var use = (UseConsumeItemRequest)message;
        if (!GivesExperience(use.PlayerItemId))
            return false;

        if (m_cache is not UseConsumeItemRequest held)
        {
            // A copy is held, because later merges rewrite its counts and must not change the
            // caller's message.
            m_cache = use.Clone();
            return true;
        }

        if (held.PlayerItemId != use.PlayerItemId)
            return false;

        // Sum builds its result before the held list is cleared. Held 2 for hero 7 and a new 1 for
        // hero 7 become 3; the newest request's heroes come first.
        var counts = Sum(use.ConsumeItemCounts.Concat(held.ConsumeItemCounts).Select(count => (count.PlayerActorId, count.Count)));
        held.ConsumeItemCounts.Clear();
        held.ConsumeItemCounts.AddRange(counts.Select(count => new ConsumeItemCount { PlayerActorId = count.Key, Count = count.Value }));
        return true;
    }

    private static bool GivesExperience(int stack) =>
        NGlobal.MGame.StuffInfoPackage.GetStuffInfo(stack) is { } stuff
        && NGlobal.SysItemInfoList[stuff.ItemId]?.ConsumeType == (int)EConsumeType.ECT_Exp;
}
