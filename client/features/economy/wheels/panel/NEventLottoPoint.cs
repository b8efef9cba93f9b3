using System.Collections;

namespace Client.Features;

/// <summary>A red point for as long as any free draw waits.</summary>
public sealed class NEventLottoPoint : NTreeLeaf
{
    [Authored] public Sprite m_point { get; set; } = null!;

    protected override void TreeData(string? eventKey, object? data)
    {
        StopRoutines();
        StartRoutine(Watch());
    }

    private IEnumerator Watch()
    {
        while (true)
        {
            var package = NGlobal.MGame.LottoPackage;
            bool free = package.IsExistsFree();
            m_point.Node.SetActive(free);
            if (free)
                yield break;

            int next = Math.Min(
                Math.Min(package.SyncGoldTimestamp, package.SyncRmbTimestamp),
                Math.Min(package.SyncWeaponTimestamp, package.SyncTreasureTimestamp));
            // A tab without a free draw today says a time that is over; looking once a second is enough then.
            yield return (float)Math.Max(1, next);
        }
    }
}
