namespace Client.Assets;

/// <summary>
/// Loads assets by their addresses, each once however many ask for it, and gives them back between scenes. Handles aren't
/// counted: one release is enough, whoever else has loaded the same.
/// </summary>
public static partial class AssetManager
{
    private const string KeptFolders = "Model";

    private static readonly HashSet<string> alwaysKeepAssets = [];

    private static Dictionary<string, AssetHandle> loadedOps => Loop.Current.Part<Handles>().Loaded;
    private static Dictionary<string, AssetHandle> pendingOps => Loop.Current.Part<Handles>().Pending;

    /// <summary>The mean of what is being loaded; 1 when there is nothing.</summary>
    public static float PercentComplete => pendingOps.Count == 0 ? 1 : pendingOps.Values.Average(static handle => handle.PercentComplete);

    /// <summary>The handle of an asset; one that failed is tried again.</summary>
    public static AssetHandle LoadAsync(string key)
    {
        if (loadedOps.TryGetValue(key, out var handle) || pendingOps.TryGetValue(key, out handle))
            return handle;

        pendingOps[key] = handle = new(key);
        handle.Completed += done =>
        {
            pendingOps.Remove(key);
            if (done.Result != null)
                loadedOps[key] = done;
            else
                Log.Error($"Load Addressable : {key} failed.");
        };
        return handle;
    }

    /// <summary>Whether an asset is there. If not, it is on its way from now on.</summary>
    public static bool EnsureLoaded(string key)
    {
        if (loadedOps.ContainsKey(key))
            return true;

        LoadAsync(key);
        return false;
    }

    /// <summary>Keeps an asset when others are given back.</summary>
    public static void AlwaysKeep(string key) => alwaysKeepAssets.Add(key);

    public static bool IsAlwaysKeep(string key) => alwaysKeepAssets.Contains(key);

    /// <summary>Gives an asset back, at once or as soon as it has come.</summary>
    public static void ReleaseAsset(string key)
    {
        if (!loadedOps.Remove(key) && pendingOps.TryGetValue(key, out var handle))
            handle.Completed += _ => loadedOps.Remove(key);
    }

    /// <summary>Gives everything back but models and what is always kept.</summary>
    public static void ReleaseAllAssets(bool includeAlwaysKeep)
    {
        foreach (string key in loadedOps.Keys.Where(IsReleased).ToArray())
        {
            loadedOps.Remove(key);
            if (singletonGameObjects.Remove(key, out var single))
                single.Destroy();
        }

        foreach (string key in pendingOps.Keys.Where(IsReleased))
            ReleaseAsset(key);

        bool IsReleased(string key) => includeAlwaysKeep || !IsAlwaysKeep(key) && !key.StartsWith(KeptFolders, StringComparison.Ordinal);
    }

    private sealed class Handles
    {
        public Dictionary<string, AssetHandle> Loaded { get; } = [];
        public Dictionary<string, AssetHandle> Pending { get; } = [];
        public Dictionary<string, Task<object[]>> Preloads { get; } = [];
        public SceneLoad? Scene { get; set; }
    }
}
