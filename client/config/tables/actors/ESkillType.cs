namespace Client.Config;

public enum ESkillType
{
    FSkill,
    JSkill,
    ASkill,
    PSkill,
    Count,
}
