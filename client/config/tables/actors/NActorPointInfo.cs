namespace Client.Config;

/// <summary>A point fixed to a part of a unit's model, for effects to hang on.</summary>
public sealed partial class NActorPointInfo : NDataElement
{
    [Column] public string ParentName { get; init; } = "";
    [Column] public EActorPoint ActorPoint { get; init; }
    [Column] public TSVector LocalPos { get; init; }

    /// <summary>The rotation as three angles.</summary>
    [Column("LocalRot")] public TSVector LocalQuat { get; init; }
    [Column] public TSVector LocalScale { get; init; } = TSVector.one;
}

public sealed class NActorPointInfoList : NData<NActorPointInfo>;
