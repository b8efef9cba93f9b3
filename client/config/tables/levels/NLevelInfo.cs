namespace Client.Config;

/// <summary>The scenery of a battle: the tables that place its pieces, and the boxes that they fill.</summary>
public sealed partial class NLevelInfo : NDataElement
{
    [Column] public string NormalStaticName { get; set; } = "";
    [Column] public string BossStaticName { get; set; } = "";
    [Column] public string NormalDynamicName { get; set; } = "";
    [Column] public string BossDynamicName { get; set; } = "";
    [Column] public string PhaseLightmap { get; set; } = "";
    [Column(Required = true)] public TSVector NormalTransCenter { get; set; }
    [Column(Required = true)] public TSVector NormalTransSize { get; set; }
    [Column(Required = true)] public TSVector BossTransCenter { get; set; }
    [Column(Required = true)] public TSVector BossTransSize { get; set; }
    [Column] public string SceneFog { get; set; } = "";
}

public sealed class NLevelInfoList : NData<NLevelInfo>;
