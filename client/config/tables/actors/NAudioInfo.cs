namespace Client.Config;

/// <summary>How a sound of this name is played.</summary>
public sealed partial class NAudioInfo : NDataElement
{
    [Column] public FP Volume { get; set; } = 1;
    [Column] public int Priority { get; set; } = 128;
    [Column] public EAudioType AudioType { get; set; }
    [Column] public EUIAuidoType UIAudioType { get; set; }
}

public sealed class NAudioInfoList : NData<NAudioInfo>
{
    public NAudioInfoList() => SaveID = false;
}
