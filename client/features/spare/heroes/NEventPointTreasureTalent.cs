/*
 * Checks on start and again whenever a value arrives, whose content is ignored. The two authored
 * flags narrow only the talent check; a treasure that can grow shows the point regardless of them.
 */
namespace Client.Features;

/// <summary>Shows a point while a talent or a treasure can grow.</summary>
public sealed class NEventPointTreasureTalent : NTreeLeaf
{
    [Authored] public Sprite m_pointSprite { get; set; } = null!;
    [Authored] public bool m_attackTalent { get; set; } = true;
    [Authored] public bool m_defenceTalent { get; set; } = true;

    protected override void OnStart() => TreeData(null, null);

    protected override void TreeData(string? eventKey, object? data) =>
        m_pointSprite.Enabled = NEventPointTalent.CanGrow(m_attackTalent, m_defenceTalent) || NEventPointTreasure.CanGrow;
}
