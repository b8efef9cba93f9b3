namespace Client.Config;

/// <summary>A model by its name: the asset, and the shaders and textures of each of its parts.</summary>
public sealed partial class NModelInfo : NDataElement
{
    [Column] public string FBX { get; init; } = "";
    [Column("Shaders", Pieces = Pieces.Strict, Required = true)] public Dictionary<string, string[]> ShaderDict { get; init; } = [];
    [Column("Textures", Pieces = Pieces.Strict, Required = true)] public Dictionary<string, string[]> TexDict { get; init; } = [];
}

public sealed class NModelInfoList : NData<NModelInfo>
{
    public NModelInfoList() => SaveID = false;
}
