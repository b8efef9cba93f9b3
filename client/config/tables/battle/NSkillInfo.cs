namespace Client.Config;

/// <summary>A skill as the player sees it, and the battle's skills it stands for.</summary>
public sealed partial class NSkillInfo : NDataElement
{
    [Column] public string UI { get; init; } = "";
    [Column] public int[] SkillIDs { get; init; } = [];

    /// <summary>The buffs whose values its description shows.</summary>
    [Column] public int[] BuffIDs { get; init; } = [];

    public int NameID => NUtils.NumberOffset(ID, 1) + ID;
    public int IntroduceID => NUtils.NumberOffset(ID, 2) + ID;
    public int SkillAddTextId => NUtils.NumberOffset(ID, 3) + ID;
    public int SkillPropertyTextId => NUtils.NumberOffset(ID, 4) + ID;
}

public sealed class NSkillInfoList : NData<NSkillInfo>;
