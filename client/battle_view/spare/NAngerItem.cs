using System.Numerics;

namespace Client.BattleView;

/// <summary>A spark that a scene keeps for a hero's charge. Battles make theirs from an effect.</summary>
public sealed class NAngerItem : NDropItem
{
    /// <summary>The place above a hero to which it flies.</summary>
    [Authored] public Vector3 m_vPosBias { get; set; } = new(0, 1, 0);
}
