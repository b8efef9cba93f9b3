namespace Client.Assets;

public static partial class AssetManager
{
    private static Dictionary<string, Task<object[]>> preloadOps => Loop.Current.Part<Handles>().Preloads;

    /// <summary>Loads all assets of a label, which is the folder that they lie in, and holds them until they are given back.</summary>
    public static Task<object[]> Preload(string key)
    {
        if (preloadOps.TryGetValue(key, out var known))
            return known;

        Log.Info($"AssetManager : Preload('{key}')");
        return preloadOps[key] = LoadAll(key);
    }

    public static bool IsPreload(string key) => preloadOps.ContainsKey(key);

    public static void ReleasePreload(string key) => preloadOps.Remove(key);

    public static void ReleasePreloads() => preloadOps.Clear();

    private static async Task<object[]> LoadAll(string label)
    {
        var found = await Task.WhenAll(Files.Source.List(label).Select(static address => new AssetHandle(address).Task));
        return [.. found.OfType<object>()];
    }
}
