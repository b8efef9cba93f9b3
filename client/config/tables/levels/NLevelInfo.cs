namespace Client.Config;

/// <summary>The scenery of a battle: the tables that place its pieces, and the boxes that they fill.</summary>
public sealed partial class NLevelInfo : NDataElement
{
    [Column] public string NormalStaticName { get; init; } = "";
    [Column] public string BossStaticName { get; init; } = "";
    [Column] public string NormalDynamicName { get; init; } = "";
    [Column] public string BossDynamicName { get; init; } = "";
    [Column] public string PhaseLightmap { get; init; } = "";
    [Column(Required = true)] public TSVector NormalTransCenter { get; init; }
    [Column(Required = true)] public TSVector NormalTransSize { get; init; }
    [Column(Required = true)] public TSVector BossTransCenter { get; init; }
    [Column(Required = true)] public TSVector BossTransSize { get; init; }
    [Column] public string SceneFog { get; init; } = "";
}

public sealed class NLevelInfoList : NData<NLevelInfo>;
