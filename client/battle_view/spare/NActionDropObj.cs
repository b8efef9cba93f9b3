/*
 * Plays clips by name for a scene, and carries places, speeds and a value that are set there.
 */
using System.Numerics;

namespace Client.BattleView;

/// <summary>Something in a scene whose clips can be played by name.</summary>
public sealed class NActionDropObj : Component
{
    [Authored] public Vector3 initDir { get; set; }
    [Authored] public Vector3 initPos { get; set; }
    [Authored] public Vector3 targetPos { get; set; }
    [Authored] public float moveSpeed { get; set; } = 1;
    [Authored] public float moveToTargetSpeed { get; set; } = 1;
    [Authored] public float nextTime { get; set; }
    [Authored] public int objValue { get; set; }

    /// <summary>
    /// Without a ClipPlayer the call does nothing, so an object may do without one.
    /// </summary>
    public void Play(string aniName) => Get<ClipPlayer>()?.Play(aniName);
}
