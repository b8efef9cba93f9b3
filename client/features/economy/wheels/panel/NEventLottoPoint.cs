/*
 * Shows the point once a free draw exists and sleeps until the nearest one otherwise. The watch
 * ends as soon as the point is on, so only another TreeData, which restarts it, can hide the point
 * again.
 */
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
            // Waits of 300, 40, 90 and 120 give 40.
            yield return next > 0 ? (float)next : null;
        }
    }
}
