namespace Client.Features;

/// <summary>The skills of the hero that the panel was opened for.</summary>
public sealed class NEventSkillContainer : NTreeLeaf
{
    private static readonly ESkillType[] Order = [ESkillType.ASkill, ESkillType.FSkill, ESkillType.JSkill, ESkillType.PSkill];

    private OwnedCardInfo? m_lastInitCardInfo;

    [Authored] public NSkillInfoItem[] m_skillItems { get; set; } = [];

    /// <summary>The button of the first skill that can be raised.</summary>
    /// <param name="skillType">-1 for any kind.</param>
    public Node? SkillObjectByType(int skillType) => Order
        .SelectMany(type => m_skillItems.Where(item => item.SkillType == type))
        .FirstOrDefault(item => (skillType == -1 || (int)item.SkillType == skillType) && item is { IsUnlock: true, CanAddSkill: true })
        ?.Node.GetBelow<Button>()?.Node;

    protected override void TreeData(string? eventKey, object? data)
    {
        if (!Node.ActiveInHierarchy || ValueOfPanelData<OwnedCardInfo>("CardInfoData") is not { } card || ReferenceEquals(card, m_lastInitCardInfo))
            return;

        m_lastInitCardInfo = card;
        foreach (var item in m_skillItems)
            item.InitCardInfo(card);
        Push("_skillSwitch");
        Push("_skillUpdate");
    }
}
