namespace Client.Config;

/// <summary>A hero in battle. What depends on the hero's look has one entry for each of its four looks.</summary>
public sealed partial class NHeroInfo : NActorInfo
{
    private const int Looks = 4;
    private const int FirstClassName = 1000;

    private readonly int[,] _skillIds = new int[(int)ESkillType.Count, Looks];

    [Column] public FP Scale { get; init; } = 1;

    /// <summary>The turns until the active skill is ready, for each quality from 10 on.</summary>
    [Column("ASkillCD")] public FP[] ASkillCDs { get; init; } = [];

    /// <summary>Rows of the skill index, as the table gives them.</summary>
    [Column("ASkillID", Split = ";", Pieces = Pieces.Strict)] public int[] OrigASkillID { get; private set; } = new int[Looks];
    [Column("PSkillID", Split = ";", Pieces = Pieces.Strict)] public int[] OrigPSkillID { get; private set; } = new int[Looks];
    [Column(Split = ";", Pieces = Pieces.Strict)] public int[] FSkillID { get; private set; } = new int[Looks];
    [Column(Split = ";", Pieces = Pieces.Strict)] public int[] JSkillID { get; private set; } = new int[Looks];
    [Column] public int AttackID { get; init; }

    /// <summary>The battle's skills that those rows stand for.</summary>
    public int[] ASkillID { get; } = new int[Looks];
    public int[] PSkillID { get; } = new int[Looks];
    public int[]?[] FSkillIDs { get; } = new int[]?[Looks];
    public int[]?[] JSkillIDs { get; } = new int[]?[Looks];
    public int[]? AttackIDs { get; private set; }

    /// <summary>Its strengths as the player sees them, from 0 to 1.</summary>
    [Column("Damage")] public FP AttrDamage { get; init; }
    [Column("HP")] public FP AttrHP { get; init; }
    [Column("Defence")] public FP AttrDefence { get; init; }
    [Column("Speed")] public FP AttrSpeed { get; init; }
    [Column] public override EClassType ClassType { get; init; } = EClassType.Null;
    public int IntClassType => (int)ClassType;

    [Column] public int AIID { get; init; }
    [Column("IsShowTrack")] public bool ShowTrack { get; init; }
    [Column("IsShowEndPoint")] public bool ShowEndPoint { get; init; }

    /// <summary>For each thing that charges the active skill, the fight skill that does it.</summary>
    [Column("ChangeAngerType")] public Dictionary<int, int> ChangeAngerDict { get; init; } = [];

    [Column] public FP StateFirstAttackSpeed { get; init; }
    [Column] public string Authorization { get; init; } = "";

    /// <summary>Which of its skills the hero has, for <see cref="PreBake"/>.</summary>
    public bool ActiveFSkill { private get; set; }
    public bool ActiveJSkill { private get; set; }
    public bool ActivePSkill { private get; set; }

    /// <summary>Its look, which its record calls avatar.</summary>
    public int ActiveAvater { private get; set; }

    public int IntroduceId => NUtils.NumberOffset(ID, 2) + ID;
    public string ClassName => NManagerLanguage.TextByKeyAndValue(FirstClassName + IntClassType);

    public override void LoadData(NCSVElement element)
    {
        OrigASkillID = Resolve(ESkillType.ASkill, OrigASkillID, (look, skills) => ASkillID[look] = skills[0]);
        OrigPSkillID = Resolve(ESkillType.PSkill, OrigPSkillID, (look, skills) => PSkillID[look] = skills[0]);
        FSkillID = Resolve(ESkillType.FSkill, FSkillID, (look, skills) => FSkillIDs[look] = skills);
        JSkillID = Resolve(ESkillType.JSkill, JSkillID, (look, skills) => JSkillIDs[look] = skills);
        AttackIDs = AttackID == 0 ? null : SkillIDs(AttackID);
    }

    public override PreBakeList PreBake()
    {
        var needs = base.PreBake();
        NGlobal.ASkillInfoList[ASkillID[ActiveAvater]]?.PreBake(needs);
        if (ActivePSkill)
            NGlobal.PSkillInfoList[PSkillID[ActiveAvater]]?.PreBake(needs);

        needs.AddFSkills(AttackIDs);
        if (ActiveJSkill)
            needs.AddFSkills(JSkillIDs[ActiveAvater]);
        if (ActiveFSkill)
            needs.AddFSkills(FSkillIDs[ActiveAvater]);
        return needs;
    }

    /// <summary>The skill index row of a look, 0 for none; -1 stands for the look that the player's hero has.</summary>
    public int SkillIdByType(int skillType, int avatar)
    {
        if (avatar < 0)
            avatar = NGlobal.MActor.CardInfoPackage.GetOwnedCardInfo(NManagerGame.BaseActorId(ID))?.Avatar ?? 0;
        return _skillIds[skillType, LookOf(avatar)];
    }

    /// <summary>The look that a hero's record tells, or the first if heroes have no such look.</summary>
    public static int LookOf(int avatar) => avatar is >= 0 and < Looks ? avatar : 0;

    /// <summary>One id serves all looks, several are one for each.</summary>
    private int[] Resolve(ESkillType type, int[] ids, Action<int, int[]> found)
    {
        if (ids.Length > Looks)
            throw new FormatException($"hero {ID} has more than {Looks} skills of the kind {type}");
        if (ids.Length == 1)
            ids = [.. Enumerable.Repeat(ids[0], Looks)];

        for (var look = 0; look < ids.Length; look++)
        {
            if (ids[look] == 0)
                continue;

            _skillIds[(int)type, look] = ids[look];
            if (SkillIDs(ids[look]) is { } skills)
                found(look, skills);
        }

        return ids;
    }

    private static int[]? SkillIDs(int id)
    {
        var skill = NGlobal.SkillInfoList[id];
        if (skill == null)
            Log.Error($"Can not find {id} in SkillInfoList!");
        return skill?.SkillIDs;
    }
}

public sealed class NHeroInfoList : NData<NHeroInfo>;
