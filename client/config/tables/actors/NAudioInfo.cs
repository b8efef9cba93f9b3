/*
 * Holds how each sound is played; as no column is Required, an empty cell leaves the initial
 * value, such as volume 1 or priority 128.
 */
namespace Client.Config;

/// <summary>How a sound of this name is played.</summary>
public sealed partial class NAudioInfo : NDataElement
{
    [Column] public FP Volume { get; init; } = 1;
    [Column] public int Priority { get; init; } = 128;
    [Column] public EAudioType AudioType { get; init; }
    [Column] public EUIAuidoType UIAudioType { get; init; }
}

public sealed class NAudioInfoList : NData<NAudioInfo>
{
    public NAudioInfoList() => SaveID = false;
}
