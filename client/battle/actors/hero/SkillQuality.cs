namespace Client.Battle;

/// <summary>The qualities at which a hero's further skills open.</summary>
public static class SkillQuality
{
    public const int FSkill = 20;
    public const int JSkill = 30;
    public const int PSkill = 40;
}
