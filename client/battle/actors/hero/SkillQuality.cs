namespace Client.Battle;

/// <summary>The qualities at which a hero's further skills open.</summary>
public static class SkillQuality
{
    public const int FSkill = (int)ECardQuality.Green;
    public const int JSkill = (int)ECardQuality.Blue;
    public const int PSkill = (int)ECardQuality.Purple;
}
