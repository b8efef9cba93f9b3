namespace Client.Features;

/// <summary>What a hero does when it is touched, where it stops, and when it is sent with its skill.</summary>
public sealed class NEventSkillContainer2 : Component
{
    [Authored] public NEventSkillItem[] m_skills { get; set; } = [];
    [Authored] public Layout m_grid { get; set; } = null!;

    public void Event(int heroId)
    {
        foreach (var skill in m_skills)
        {
            bool shown = skill.SkillType is ESkillType.FSkill or ESkillType.JSkill or ESkillType.ASkill;
            skill.Node.SetActive(shown);
            if (shown)
                skill.Event(heroId);
        }

        m_grid.Reposition();
    }
}
