namespace Client.Features;

/// <summary>Marks a skill that the hero has learnt and the player hasn't looked at.</summary>
public sealed class NEventSkillNewtag : NTreeLeaf
{
    [Authored] public Widget m_tag { get; set; } = null!;
    [Authored] public NSkillInfoItem m_skillInfo { get; set; } = null!;

    /// <summary>Another key that lets it look again.</summary>
    [Authored] public string m_eventKey2 { get; set; } = "";

    protected override void OnStart()
    {
        if (m_eventKey2.Length > 0)
            TreeRoot?.AddListener(m_eventKey2, TreeData);
    }

    protected override void TreeData(string? eventKey, object? data) =>
        m_tag.Enabled = m_skillInfo.SkillUILevel == 1 && NGlobal.MGame.CardInfoPackage.SkillTagNew(m_skillInfo.CardInfo.ActorId, m_skillInfo.SkillType);
}
