namespace Client.Config;

/// <summary>A fight skill: whatever a unit, a bolt, a ring or a buff fires in battle.</summary>
public sealed partial class NFSkillInfo : NDataElement
{
    private static readonly TSVector2[] NoDirections = [TSVector2.zero];
    private static readonly FP[] NoDirection = [0, 0];

    [Column] public string Effect { get; init; } = "";
    [Column] public string Audio { get; init; } = "";

    /// <summary>Name or number of an <see cref="EAnimState"/>, empty for none.</summary>
    [Column] public string Anim { get; init; } = "";

    /// <summary>As the follow-up of a bolt or ring: fires again at each contact.</summary>
    [Column] public bool Refresh { get; init; }

    [Column] public bool RootMotion { get; init; }
    [Column("Backward")] public bool RootMotionBackWard { get; init; }
    [Column("ForwardTime")] public FP RootMotionForwardTime { get; init; }
    [Column("BackwardTime")] public FP RootMotionBackwardTime { get; init; }
    [Column] public FP RootMotionDelay { get; init; }
    [Column] public FP RootMotionStay { get; init; }

    /// <summary>The bolts, buffs and rings it sets off: "id:type;id:type".</summary>
    [Column] public string ActionInfo { get; init; } = "";

    [Column] public ESelectMode SelectMode { get; init; }
    [Column] public ESelectGroup SelectGroup { get; init; }
    [Column] public ESelectMask SelectMask { get; init; } = ESelectMask.ESM_ExcludeSelf;
    [Column] public EFaceDirType FaceDirType { get; init; }

    /// <summary>The defending side fires in the opposite direction.</summary>
    [Column] public bool RelativeRotate { get; init; }

    /// <summary>Directions without a target; one of them is drawn.</summary>
    [Column("FSkillDir")] public TSVector2[] FSkillDirs { get; init; } = NoDirections;

    [Column(Pieces = Pieces.Strict)] public FP[] FaceDir { get; init; } = NoDirection;
    [Column] public FP DelayTime { get; init; }
    [Column] public FP Duration { get; init; }

    /// <summary>Buffs on the caster that don't bend the choice of its target.</summary>
    [Column(Pieces = Pieces.Strict)] public EBuffType[] IgnoreBuffTypes { get; init; } = [];

    /// <summary>The actions of a text of the form of <see cref="ActionInfo"/>, with their rows; nothing for an empty one.</summary>
    public static NActionInfo[]? String2ActionInfos(string? value)
    {
        if (string.IsNullOrEmpty(value))
            return null;

        return [.. from item in Pairs(value)
                   let id = CellFormats.ReadInt32(item.Key)
                   let type = CellFormats.ReadMember<EActionType>(item.Value)
                   where id != 0 && type != EActionType.EAT_None
                   select new NActionInfo(id, type)];
    }

    /// <summary>The actions of several fight skills, one after the other.</summary>
    public static NActionInfo[] ID2ActionInfos(IEnumerable<int> ids)
    {
        var actions = new List<NActionInfo>();
        foreach (var id in ids)
        {
            if (NGlobal.FSkillInfoList[id] is { } skill)
                actions.AddRange(String2ActionInfos(skill.ActionInfo) ?? []);
            else
                Log.Error($"Can not find id {id} in FSkillInfoList");
        }

        return [.. actions];
    }
}

public sealed class NFSkillInfoList : NData<NFSkillInfo>;
