namespace Client.Config;

/// <summary>A projectile that a fight skill fires.</summary>
public sealed partial class NBoltInfo : NDataElement
{
    /// <summary>Effects by moment: "OnBorn:name;OnLive:name;OnDie:name".</summary>
    [Column] public string Effect { get; init; } = "";
    [Column] public string Audio { get; init; } = "";

    [Column] public EMoveType MoveType { get; init; }
    [Column] public FP Speed { get; init; }
    [Column] public FP Width { get; init; }
    [Column] public int Bundle { get; init; } = 1;

    /// <summary>Number of volleys, spread over <see cref="Duration"/>.</summary>
    [Column] public int Count { get; init; } = 1;
    [Column] public FP DelayTime { get; init; }
    [Column] public FP Duration { get; init; }

    [Column] public FP Rot { get; init; }
    [Column] public FP Angle { get; init; }

    /// <summary>1: each bolt's direction is drawn within <see cref="Angle"/>.</summary>
    [Column] public int IsAngleRandom { get; init; }

    /// <summary>Bolts in a volley.</summary>
    [Column] public int Num { get; init; } = 1;

    /// <summary>What each volley turns further than the one before.</summary>
    [Column] public FP RotAngle { get; init; }

    [Column] public EBoltEndType EndType { get; init; }
    [Column("ActionID")] public int[]? ActionIDs { get; init; }
    [Column("NewActionID")] public int[]? NewActionIDs { get; init; }
    [Column] public FP TimeLimit { get; init; } = -1;
}

public sealed class NBoltInfoList : NData<NBoltInfo>;
