namespace Client.Config;

/// <summary>An area that a fight skill lays on the field.</summary>
public sealed partial class NRingInfo : NDataElement
{
    /// <summary>How many rings of each id the battle has created, which numbers their names.</summary>
    public static Dictionary<int, int> IDDict { get; } = [];

    /// <summary>Effects by moment: "OnBorn:name;OnLive:name;OnDie:name".</summary>
    [Column] public string Effect { get; init; } = "";
    [Column] public string Audio { get; init; } = "";
    [Column] public FP DelayTime { get; init; }
    [Column] public FP Duration { get; init; }

    /// <summary>How often it acts each time it fires, spread over <see cref="Duration"/>.</summary>
    [Column] public int Count { get; init; } = 1;

    [Column] public ERingTouchMode RingTouchMode { get; init; }
    [Column] public FP Radius { get; init; }
    [Column(Pieces = Pieces.Strict)] public FP[] Side { get; init; } = [0, 0];
    [Column("ActionID")] public int[]? ActionIDs { get; init; }
    [Column("NewActionID")] public int[]? NewActionIDs { get; init; }
    [Column] public ERingShapeType RingShapeType { get; init; }
    [Column] public int TurnCount { get; init; }

    /// <summary>The unit it summons, 0 for none.</summary>
    [Column] public int SummonActor { get; init; }

    [Column("SelectGroup")] public ESelectGroup ESelectGroup { get; init; } = ESelectGroup.ESG_Diff;

    /// <summary>The class a hero must have to be touched; <c>Null</c> for any.</summary>
    [Column("SelectClassType")] public EClassType ESelectClassTyp { get; init; } = EClassType.Null;

    /// <summary>The way a hero must move to be touched; <c>EMT_None</c> for any.</summary>
    [Column("SelectMoveType")] public EMoveType ESelectMoveType { get; init; }
}

public sealed class NRingInfoList : NData<NRingInfo>;
