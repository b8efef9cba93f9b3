namespace Client.Assets;

/// <summary>The version of something that was downloaded.</summary>
public sealed partial class NDownloadInfo : NDataElement
{
    [Column] public string Version { get; init; } = "";
}
