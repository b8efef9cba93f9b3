namespace Client.Config;

/// <summary>What every unit of a battle has: its looks, sounds, body and way to move.</summary>
public abstract partial class NActorInfo : NDataElement
{
    /// <summary>Effects by moment: "OnBorn:name;OnLive:name,name".</summary>
    [Column] public string Effect { get; init; } = "";
    [Column("EffectDecorate")] public string Decorate { get; init; } = "";
    [Column("EffectFeature")] public string Feature { get; init; } = "";
    [Column] public string Audio { get; init; } = "";

    [Column] public string UIIcon { get; init; } = "";
    [Column] public string ModelPrefab { get; init; } = "";

    /// <summary>The name under which the table of models has its figure.</summary>
    public string ModelName => ModelPrefab[(ModelPrefab.LastIndexOf('/') + 1)..];

    [Column] public int MoveID { get; init; }
    [Column] public EActorType ActorType { get; init; }
    [Column] public EPhysxType PhysxType { get; init; }
    [Column] public ESizeType SizeType { get; init; } = ESizeType.EST_1;
    [Column("ActorPointIDs")] public int[]? ActorPoints { get; init; }

    /// <summary>Only heroes have a class.</summary>
    public virtual EClassType ClassType { get; init; } = EClassType.Null;

    public virtual string Name => NManagerLanguage.TextByKeyAndValue(NUtils.NumberOffset(ID, 1) + ID);
    public string Introduce => NManagerLanguage.TextByKeyAndValue(NUtils.NumberOffset(ID, 2) + ID);

    /// <summary>Its introduction on a floor of the demon tower.</summary>
    public string IntroduceEx(int curLayer) => NManagerLanguage.TextByKeyAndValue($"PATA_{ID}_{curLayer}");

    /// <summary>What must be loaded for it before a battle.</summary>
    public virtual PreBakeList PreBake()
    {
        var needs = new PreBakeList();
        needs.Add(Effect, Audio);
        return needs;
    }
}
