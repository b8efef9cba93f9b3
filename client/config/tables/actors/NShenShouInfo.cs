namespace Client.Config;

/// <summary>A guardian beast in battle: it fights beside the heroes and is fed by rage.</summary>
public sealed partial class NShenShouInfo : NActorInfo
{
    [Column("Name")] private string OwnName { get; init; } = "";
    public override string Name => OwnName;
    [Column] public FP Scale { get; init; } = 1;

    /// <summary>Its element, which others are strong or weak against.</summary>
    [Column] public int Attribute { get; init; }

    [Column] public string SpwanType { get; init; } = "";
    [Column(Split = ";", Pieces = Pieces.Strict)] public int[]? RageType { get; init; }

    /// <summary>Waits in groups; cast waits and kinds of display have one entry for each group.</summary>
    [Column(Pieces = Pieces.Strict)] public int[][]? SkillCDs { get; init; }
    [Column(Split = ";", Pieces = Pieces.Strict)] public int[]? SkillCastCDs { get; init; }
    [Column(Split = ";", Pieces = Pieces.Strict)] public int[]? SkillUiTypes { get; init; }

    [Column] public string AttackSkillICon { get; init; } = "";
    [Column] public string ASkill01ICon { get; init; } = "";
    [Column] public string ASkill02ICon { get; init; } = "";

    /// <summary>Height and scale of its model where the team is chosen.</summary>
    [Column("UISelectActorCoordinate/Scale", Split = ";", Pieces = Pieces.Strict)]
    public FP[]? UISelectActorCoordinate { get; init; }

    [Column("AttackSkillID", Pieces = Pieces.Strict)] public int[][]? AttackSkillIDs { get; init; }
    [Column(Split = ";", Pieces = Pieces.Strict)] public int[]? ASkill01ID { get; init; }
    [Column(Pieces = Pieces.Strict)] public int[]? ASkill02ID { get; init; }

    [Column(Pieces = Pieces.Strict)] public int[] AttackSkillBuffID { get; init; } = [];
    [Column(Pieces = Pieces.Strict)] public int[] ASkill01BuffID { get; init; } = [];
    [Column(Pieces = Pieces.Strict)] public int[] ASkill02BuffID { get; init; } = [];

    /// <summary>Text keys of the attack and the two active skills.</summary>
    public int[] SkillNameID => TextKeys(11);
    public int[] SkillIntroduceID => TextKeys(12);
    public int[] SkillAddTextId => TextKeys(13);

    private int[] TextKeys(int first) => [ID * 100 + first, ID * 100 + first + 10, ID * 100 + first + 20];

    public override PreBakeList PreBake()
    {
        var needs = base.PreBake();
        needs.AddFSkills(AttackSkillIDs?.SelectMany(group => group));
        needs.AddFSkills(ASkill01ID);
        needs.AddFSkills(ASkill02ID);
        return needs;
    }
}
