namespace Client.Game;

/// <summary>Rules of how heroes grow.</summary>
public sealed partial class NManagerGame
{
    /// <summary>Whether a hero learns a skill with this quality.</summary>
    public bool IsUnLockSkill(int quality) => quality is SkillQuality.FSkill or SkillQuality.JSkill or SkillQuality.PSkill;

    /// <summary>The skill learned last at a quality.</summary>
    public ESkillType CardTopSkill(int quality) => (quality / 10) switch
    {
        2 => ESkillType.FSkill,
        3 => ESkillType.JSkill,
        4 => ESkillType.PSkill,
        _ => ESkillType.ASkill,
    };

    /// <summary>What a hero needs for a number of stars, which the scripts know.</summary>
    public int StarUpStone(int star) => Ask<int>("Game_StarUpStone", star);

    public int StarUpGold(int star) => Ask<int>("Game_StarUpGold", star);

    public int StarByHero(int star) => Ask<int>("Game_StarByHero", star);

    private static T? Ask<T>(string function, params object?[] arguments) =>
        LuaScriptMgr.Instance is { } scripts ? scripts.CallLuaFunction<T>(function, arguments) : default;
}
