namespace Client.Config;

/// <summary>
/// A hero's skills by their letters: F is set off by a friend's touch, J by coming to rest, A by the player, and P always counts.
/// All are made of fight skills, which are called FSkills as well wherever no hero is meant.
/// </summary>
public enum ESkillType
{
    FSkill,
    JSkill,
    ASkill,
    PSkill,
    Count,
}
