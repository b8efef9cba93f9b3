namespace Client.Config;

/// <summary>A piece of scenery: which asset stands where, and how it is lit and coloured.</summary>
public sealed partial class NTransformInfo : NDataElement
{
    [Column] public string TemplateID { get; init; } = "";

    /// <summary>The place as "x,y,z", the rotation as "x,y,z,w".</summary>
    [Column] public string Pos { get; init; } = "";
    [Column] public string Quat { get; init; } = "";
    [Column] public string Scale { get; init; } = "";

    [Column] public int LightmapIndex { get; init; }
    [Column] public string LightmapTilingOffset { get; init; } = "";
    [Column] public string UV2 { get; init; } = "";
    [Column] public ETransType TransType { get; init; }

    /// <summary>Red, green, blue and alpha by material.</summary>
    [Column("Color", Pieces = Pieces.Strict)] public Dictionary<string, FP[]>? Colors { get; init; }
}

public sealed class NTransformInfoList : NData<NTransformInfo>
{
    public NTransformInfoList() => SaveID = false;
}
