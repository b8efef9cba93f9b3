/*
 * Plays the sinking of the tower as a timed routine, started by a tree event. The gears turn
 * first, then the panel springs down, and only then does the shown layer catch up with curLayer
 * and the table hear of it. The moving flag in the tower package and the _towerStands event change
 * together through SetMoving.
 */
using System.Collections;
using System.Numerics;

namespace Client.Features;

/// <summary>Lets the tower sink by a storey, driven by its gears. No touch counts until it stands, and the buttons look like it.</summary>
public sealed class NEventPataAnimal : NTreeLeaf
{
    private const float StoreyHeight = 229;
    private const float Strength = 9;
    private const float GearTime = 1;
    private const float SinkTime = 1;

    [Authored] public NTableView m_tableView { get; set; } = null!;
    [Authored] public ClipPlayer m_gearAnimation { get; set; } = null!;

    private static NDataPataPackage Tower => NGlobal.MGame.PataPackage;

    protected override void TreeData(string? eventKey, object? data) => StartRoutine(WaitingForGear());

    /// <summary>
    /// Clears the flag also when the panel is disabled before the routine reaches its own reset.
    /// </summary>
    protected override void OnDisable() => SetMoving(false);

    private IEnumerator WaitingForGear()
    {
        // Held across the yields, and released when the routine ends or is disposed.
        using var untouched = new TouchLock();
        m_gearAnimation.Play();
        SetMoving(true);
        yield return GearTime;
        var panel = m_tableView.m_scrollView.Node;
        // The goal is relative to where the panel is now: from y 500 it sinks to 271.
        Spring.Begin(panel, (Vector3)panel.LocalPosition - new Vector3(0, StoreyHeight, 0), Strength);
        yield return SinkTime;
        m_gearAnimation.Stop();
        SetMoving(false);
        Tower.SLayer = Tower.curLayer;
        Push("_pataTable", Tower.SLayer);
    }

    private void SetMoving(bool moving)
    {
        Tower.isMoveing = moving;
        Push("_towerStands", !moving);
    }
}
