namespace Client.Features;

/// <summary>Shows the pictures of a hero's skills, in the order in which the page of a hero tells of them.</summary>
public sealed class NEventSkillIconName : NTreeLeaf
{
    [Authored] public Picture[] skillIcon { get; set; } = [];

    protected override void TreeData(string? eventKey, object? data)
    {
        if (NGlobal.HeroInfoList[data.AsInt() ?? 0] is not { } hero)
            return;

        foreach (var (picture, type) in skillIcon.Zip([ESkillType.ASkill, ESkillType.FSkill, ESkillType.JSkill, ESkillType.PSkill]))
        {
            if (NGlobal.SkillInfoList[hero.SkillIdByType((int)type, -1)] is { } skill)
                NManagerGame.LoadSkillIcon(skill.UI, texture => picture.Texture = texture);
        }
    }
}
