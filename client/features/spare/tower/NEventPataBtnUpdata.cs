namespace Client.Features;

/// <summary>Holds the buttons of a page of the tower, which work by themselves.</summary>
public sealed class NEventPataBtnUpdata : NTreeLeaf
{
    [Authored(Optional = true)] public Node? m_getAwardsBtn { get; set; }
    [Authored(Optional = true)] public Node? m_getZoneAwardsBtn { get; set; }
    [Authored(Optional = true)] public Node? m_startFight { get; set; }
    [Authored(Optional = true)] public Label? m_fightLevelNum { get; set; }
}
