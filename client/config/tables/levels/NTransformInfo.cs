namespace Client.Config;

/// <summary>A piece of scenery: which asset stands where, and how it is lit and coloured.</summary>
public sealed partial class NTransformInfo : NDataElement
{
    [Column] public string TemplateID { get; set; } = "";

    /// <summary>The place as "x,y,z", the rotation as "x,y,z,w".</summary>
    [Column] public string Pos { get; set; } = "";
    [Column] public string Quat { get; set; } = "";
    [Column] public string Scale { get; set; } = "";

    [Column] public int LightmapIndex { get; set; }
    [Column] public string LightmapTilingOffset { get; set; } = "";
    [Column] public string UV2 { get; set; } = "";
    [Column] public ETransType TransType { get; set; }

    /// <summary>Red, green, blue and alpha by material.</summary>
    [Column("Color", Pieces = Pieces.Strict)] public Dictionary<string, FP[]>? Colors { get; set; }
}

public sealed class NTransformInfoList : NData<NTransformInfo>
{
    public NTransformInfoList() => SaveID = false;
}
