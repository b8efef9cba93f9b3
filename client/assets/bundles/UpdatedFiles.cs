namespace Client.Assets;

/// <summary>The files that came with the game, and before them those that were downloaded since.</summary>
public sealed class UpdatedFiles(IFiles installed) : IFiles
{
    private readonly IFiles _installed = installed;

    public Stream? Open(string address) =>
        Downloaded(NManagerAssets.GetAddressKey(address)) is { } bytes ? new MemoryStream(bytes) : _installed.Open(address);

    public IEnumerable<string> List(string folder)
    {
        var downloaded = NGlobal.RunBundle && NGlobal.BundleInfoList is { } bundles ? bundles.ElementList.Select(static bundle => bundle.FileName) : [];
        return _installed.List(folder).Union(downloaded.Where(name => name.StartsWith(folder + "/", StringComparison.Ordinal)));
    }

    /// <summary>A file as it came with the game, whatever was downloaded since.</summary>
    internal static byte[]? ReadInstalled(string key)
    {
        using var file = Files.Source is UpdatedFiles updated ? updated._installed.Open(key) : Files.Open(key);
        return file is null ? null : Files.ReadAll(file);
    }

    internal static byte[]? Downloaded(string key) =>
        NGlobal.RunBundle && NGlobal.BundleInfoList?.FindBundle(key) is { } bundle ? BundleFolder.Read(bundle) : null;
}
