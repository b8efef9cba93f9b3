namespace Client.Assets;

/// <summary>For scripts that keep records of their own downloads.</summary>
public sealed class NDownloadInfoList : NData<NDownloadInfo>
{
    public NDownloadInfoList() => SaveID = false;
}
