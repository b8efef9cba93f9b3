namespace Client.Assets;

/// <summary>Knows by catalogs which assets belong to a label, and fetches those that aren't on this machine.</summary>
public interface IAssetCatalogs
{
    Task Initialize();

    /// <summary>The ids of catalogs that there is a newer version of.</summary>
    Task<IReadOnlyList<string>> CheckForUpdates();

    Task Update(IReadOnlyList<string> catalogs);

    /// <summary>Bytes that are missing for any of the labels.</summary>
    Task<long> DownloadSize(IReadOnlyList<string> keys);

    /// <summary>Fetches them, and tells how far it is whenever it is asked.</summary>
    Task Download(IReadOnlyList<string> keys, out Func<float> progress);
}
