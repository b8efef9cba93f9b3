namespace Client.Assets;

/// <summary>A computer gets all assets with the program. What has changed since comes as bundles.</summary>
internal sealed class InstalledCatalogs : IAssetCatalogs
{
    public Task Initialize() => Task.CompletedTask;

    public Task<IReadOnlyList<string>> CheckForUpdates() => Task.FromResult<IReadOnlyList<string>>([]);

    public Task Update(IReadOnlyList<string> catalogs) => Task.CompletedTask;

    public Task<long> DownloadSize(IReadOnlyList<string> keys) => Task.FromResult(0L);

    public Task Download(IReadOnlyList<string> keys, out Func<float> progress)
    {
        progress = static () => 1;
        return Task.CompletedTask;
    }
}
