namespace Client.Features;

/// <summary>One of a hero's skills on its page.</summary>
public sealed class NSkillInfoItem : Component
{
    [Authored] public Picture m_skillTexture { get; set; } = null!;
    [Authored] public Label m_skillName { get; set; } = null!;

    /// <summary>Stands beside the price of the next level.</summary>
    [Authored] public Node m_goldIcon { get; set; } = null!;

    [Authored] public ESkillType m_skillType { get; set; } = ESkillType.ASkill;

    /// <summary>The hero's quality from which it has the skill.</summary>
    [Authored] public ECardQuality m_unlockQuality { get; set; } = ECardQuality.White;

    /// <summary>So many levels don't count for the player.</summary>
    [Authored] public int m_AddLockLevel { get; set; } = 1;

    public OwnedCardInfo CardInfo { get; private set; } = new();

    public ESkillType SkillType => m_skillType;
    public ECardQuality UnlockQuality => m_unlockQuality;
    public bool IsUnlock => CardInfo.Quality >= (int)m_unlockQuality;
    public int SkillLevel => NDataCardPackage.SkillLevelByType(CardInfo, m_skillType);
    public int SkillUILevel => Math.Max(1, SkillLevel - m_AddLockLevel);

    /// <summary>No skill gets ahead of its hero.</summary>
    public bool CanAddSkill => SkillLevel < CardInfo.Level;

    public int SkillId =>
        NGlobal.HeroInfoList[NGlobal.MGame.CardInfoPackage.GetThisActorSkinIdByCardInfo(CardInfo)]?.SkillIdByType((int)m_skillType, -1) ?? 0;

    /// <summary>Lets the panel explain the skill.</summary>
    internal void OnClick() => Node.GetAbove<NTreeRoot>()?.Push("_skillTip", (int)m_skillType);

    public void InitCardInfo(OwnedCardInfo cardInfo)
    {
        CardInfo = cardInfo;
        if (NGlobal.SkillInfoList[SkillId] is not { } skill)
        {
            Log.Error($"skillInfo == null, skillId : {SkillId}");
            return;
        }

        m_skillName.Text = NManagerLanguage.TextByKeyAndValue(skill.NameID);
        NManagerGame.LoadSkillIcon(skill.UI, picture => m_skillTexture.Texture = picture);
    }
}
