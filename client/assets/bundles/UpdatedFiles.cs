namespace Client.Assets;

/// <summary>The files that came with the game, and before them those that were downloaded since.</summary>
public sealed class UpdatedFiles(IFiles installed) : IFiles
{
    public Stream? Open(string address) =>
        Downloaded(NManagerAssets.GetAddressKey(address)) is { } bytes ? new MemoryStream(bytes) : installed.Open(address);

    private static byte[]? Downloaded(string key) =>
        NGlobal.RunBundle && NGlobal.BundleInfoList?.FindBundle(key) is { } bundle ? BundleFolder.Read(bundle) : null;
}
