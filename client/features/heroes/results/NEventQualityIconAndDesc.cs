namespace Client.Features;

/// <summary>Shows the skill that a hero has learnt with its quality. The value is the hero's id.</summary>
public sealed class NEventQualityIconAndDesc : NTreeLeaf
{
    [Authored] public Picture m_skillIcon { get; set; } = null!;

    /// <summary>The skill's name and what kind it is.</summary>
    [Authored] public Label m_desc { get; set; } = null!;
    [Authored] public Label m_nameType { get; set; } = null!;

    public static string SetSkillTypeString(ESkillType skillType) => skillType switch
    {
        ESkillType.ASkill => NManagerLanguage.TextByKeyAndValue("205"),
        ESkillType.FSkill => NManagerLanguage.TextByKeyAndValue("206"),
        ESkillType.JSkill => NManagerLanguage.TextByKeyAndValue("207"),
        ESkillType.PSkill => NManagerLanguage.TextByKeyAndValue("208"),
        _ => "",
    };

    protected override void TreeData(string? eventKey, object? data)
    {
        var game = NGlobal.MGame;
        if (data.AsInt() is not { } actorId || game.CardInfoPackage.GetOwnedCardInfo(actorId) is not { } card || !game.IsUnLockSkill(card.Quality))
            return;

        var type = game.CardTopSkill(card.Quality);
        int id = NGlobal.HeroInfoList[actorId]?.SkillIdByType((int)type, card.Avatar) ?? 0;
        if (NGlobal.SkillInfoList[id] is not { } skill)
        {
            Log.Error($"skillInfo == null by id : {id}, skillType : {type}");
            return;
        }

        NManagerGame.LoadSkillIcon(skill.UI, picture => m_skillIcon.Texture = picture);
        m_desc.Text = NManagerLanguage.TextByKeyAndValue(skill.NameID);
        m_nameType.Text = SetSkillTypeString(type);
    }
}
