/*
 * Fills one skill's picture, text and number when its container calls Event with a hero. The card
 * and the skill row are looked up first, and if either is missing the item keeps what it showed
 * before. The kind of skill is set on the item, not passed in.
 */
namespace Client.Features;

/// <summary>A skill of one of the player's heroes: picture, text and how strong it is now.</summary>
public sealed class NEventSkillItem : Component
{
    private readonly NActorHero _reckoner = new();

    [Authored] public Picture m_skillIcon { get; set; } = null!;
    [Authored] public Label m_skillDesc { get; set; } = null!;
    [Authored] public Label m_hitNumber { get; set; } = null!;
    [Authored] public ESkillType m_skillType { get; set; } = ESkillType.ASkill;

    public ESkillType SkillType => m_skillType;

    public void Event(int heroId)
    {
        if (NGlobal.MGame.CardInfoPackage.GetOwnedCardInfo(heroId) is not { } card
            || NGlobal.SkillInfoList[NGlobal.HeroInfoList[heroId]?.SkillIdByType((int)m_skillType, -1) ?? 0] is not { } skill)
        {
            return;
        }

        NManagerGame.LoadSkillIcon(skill.UI, picture => m_skillIcon.Texture = picture);
        m_skillDesc.Text = NManagerLanguage.TextByKeyAndValue(skill.IntroduceID);
        // Only the first buff decides whether a number is shown: it must strike or heal.
        bool strikes = skill.BuffIDs is [var first, ..] && NGlobal.BuffInfoList[first]?.Type is { } kind && (kind.IsStrike() || kind == EBuffType.EBT_Heal);
        // An empty result, or a first value of 0 or less, clears the label.
        m_hitNumber.Text = strikes && NGlobal.MGame.SkillOutputInt(_reckoner, card, (int)m_skillType) is [> 0 and var strength, ..] ? $"{strength:N0}" : "";
    }
}
