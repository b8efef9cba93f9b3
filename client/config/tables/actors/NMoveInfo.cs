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

    /// <summary>The part of its speed that each enemy takes whom it hits. Walls take nothing.</summary>
    [Column] public FP RatioSpeedFallOff { get; init; }

    /// <summary>Contacts at more than this part of the first speed are shown at speeds of their own. Where the unit goes stays the same.</summary>
    [Column] public FP RatioSpeedThreshold { get; init; }

    /// <summary>How far before a bounce off a monster that begins, and the speed.</summary>
    [Column] public FP StiffRadius { get; init; }
    [Column] public FP StiffBounceSpeed { get; init; }

    /// <summary>The speed of the way through somebody.</summary>
    [Column] public FP StiffIntersectSpeed { get; init; }

    /// <summary>How the ground slows it: by so many times its present speed in a second.</summary>
    [Column] public FP Friction { get; init; }

    /// <summary>How the player reads the way to move; one that has no name is a dash.</summary>
    public string MoveTypeName => NManagerLanguage.TextByKeyAndValue(
        MoveType is EMoveType.EMT_Intersect or EMoveType.EMT_Bounce or EMoveType.EMT_Stick ? FirstMoveName + (int)MoveType : NoName);
}

public sealed class NMoveInfoList : NData<NMoveInfo>;
