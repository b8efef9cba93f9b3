namespace Client.Config;

/// <summary>The light maps of a scenery, in the order of their slots.</summary>
public sealed partial class NLightmapInfo : NDataElement
{
    [Column(Pieces = Pieces.Strict)] public string[] LightmapFars { get; init; } = [];
    public string[] SourceLightmapFars { get; set; } = [];
}

public sealed class NLightmapInfoList : NData<NLightmapInfo>
{
    public NLightmapInfoList() => SaveID = false;
}
