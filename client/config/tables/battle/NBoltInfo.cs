namespace Client.Config;

/// <summary>A projectile that a fight skill fires.</summary>
public sealed partial class NBoltInfo : NDataElement
{
    /// <summary>Effects by moment: "OnBorn:name;OnLive:name;OnDie:name".</summary>
    [Column] public string Effect { get; set; } = "";
    [Column] public string Audio { get; set; } = "";

    [Column] public EMoveType MoveType { get; set; }
    [Column] public FP Speed { get; set; }
    [Column] public FP Width { get; set; }
    [Column] public int Bundle { get; set; } = 1;

    /// <summary>Number of volleys, spread over <see cref="Duration"/>.</summary>
    [Column] public int Count { get; set; } = 1;
    [Column] public FP DelayTime { get; set; }
    [Column] public FP Duration { get; set; }

    [Column] public FP Rot { get; set; }
    [Column] public FP Angle { get; set; }

    /// <summary>1: each bolt's direction is drawn within <see cref="Angle"/>.</summary>
    [Column] public int IsAngleRandom { get; set; }

    /// <summary>Bolts in a volley.</summary>
    [Column] public int Num { get; set; } = 1;

    /// <summary>What each volley turns further than the one before.</summary>
    [Column] public FP RotAngle { get; set; }

    [Column] public EBoltEndType EndType { get; set; }
    [Column("ActionID")] public int[]? ActionIDs { get; set; }
    [Column("NewActionID")] public int[]? NewActionIDs { get; set; }
    [Column] public FP TimeLimit { get; set; } = -1;
}

public sealed class NBoltInfoList : NData<NBoltInfo>;
