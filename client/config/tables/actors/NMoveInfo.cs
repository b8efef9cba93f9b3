namespace Client.Config;

/// <summary>How a unit moves over the field.</summary>
public sealed partial class NMoveInfo : NDataElement
{
    private const int FirstMoveName = 2600;
    private const int NoName = 1;

    [Column] public EMoveType MoveType { get; init; }
    [Column] public FP Speed { get; init; }
    [Column] public FP Radius { get; init; }

    /// <summary>Side lengths of a body that is a rectangle.</summary>
    [Column] public TSVector2 Side { get; init; }

    [Column] public FP RatioSpeedFallOff { get; init; }
    [Column] public FP RatioSpeedThreshold { get; init; }
    [Column] public FP StiffRadius { get; init; }
    [Column] public FP StiffBounceSpeed { get; init; }
    [Column] public FP StiffIntersectSpeed { get; init; }
    [Column] public FP Friction { get; init; }

    /// <summary>How the player reads the way to move; one that has no name is a dash.</summary>
    public string MoveTypeName => NManagerLanguage.TextByKeyAndValue(
        MoveType is EMoveType.EMT_Intersect or EMoveType.EMT_Bounce or EMoveType.EMT_Stick ? FirstMoveName + (int)MoveType : NoName);
}

public sealed class NMoveInfoList : NData<NMoveInfo>;
