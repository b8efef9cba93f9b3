/*
 * Fills a hero panel from the hero's number: the header parts first, then one icon for each entry
 * of Skills. SetActor hands quality and avatar on to SetSkillIcon, which swaps -1 for the player's
 * own values before it picks picture and greyness.
 */
namespace Client.Ui;

/// <summary>Tells of a hero: class, strengths and skills.</summary>
public sealed class NPlayerInfoGroup : Component
{
    /// <summary>Stands for what the player's own hero has.</summary>
    private const int Own = -1;

    /// <summary>
    /// The order decides which entry of skillIcons shows which skill, so that array needs at least
    /// four entries.
    /// </summary>
    private static readonly ESkillType[] Skills = [ESkillType.ASkill, ESkillType.FSkill, ESkillType.JSkill, ESkillType.PSkill];

    [Authored] public NEventHeroProperty heroProperty { get; set; } = null!;
    [Authored] public NActorIcon actorIcon { get; set; } = null!;
    [Authored] public Label name { get; set; } = null!;
    [Authored] public Sprite cardType { get; set; } = null!;
    [Authored] public NEventShader[] skillIcons { get; set; } = [];

    public void SetActor(int actorid, int Quality, int avatarvalue)
    {
        heroProperty.Event(actorid);
        actorIcon.SetActorInfo(actorid);
        name.Text = NManagerLanguage.TextByKeyAndValue(actorid + NUtils.NumberOffset(actorid, 1));
        cardType.SpriteName = NManagerGame.GetActorMoveType(actorid);
        for (int i = 0; i < Skills.Length; i++)
            SetSkillIcon(i, actorid, Skills[i], Quality, avatarvalue);
    }

    /// <summary>Grey as long as the hero hasn't learnt it.</summary>
    public void SetSkillIcon(int index, int actorid, ESkillType type, int Quality, int avatarvalue)
    {
        var cards = NGlobal.MGame.CardInfoPackage;
        var owned = cards.GetOwnedCardInfo(actorid);
        // With -1 for a hero who isn't owned, quality stays -1 while the avatar becomes 0; other
        // values are kept as given.
        if (Quality == Own)
            Quality = owned?.Quality ?? Own;
        if (avatarvalue == Own)
            avatarvalue = owned?.Avatar ?? 0;

        var icon = skillIcons[index];
        // A hero without a table row gives skill 0. If the skill has no row, the icon keeps its
        // earlier picture.
        int skill = NGlobal.HeroInfoList[actorid]?.SkillIdByType((int)type, avatarvalue) ?? 0;
        if (NGlobal.SkillInfoList[skill] is { } row)
            NManagerGame.LoadSkillIcon(row.UI, picture => icon.m_texture.Texture = picture);
        icon.IsGray = !cards.SkillUnlockByQuality(Quality, type);
    }
}
