namespace Client.Assets;

/// <summary>Assets that are needed at once, before or beside what <see cref="AssetManager"/> loads. Nobody keeps them: each call reads its file anew.</summary>
public static partial class NManagerAssets
{
    /// <summary>What was downloaded, or else what came with the game.</summary>
    public static T? LoadLocalAsset<T>(string resName) where T : class =>
        LoadPersistentAsset<T>(GetAddressKey(resName)) ?? LoadStreamingAsset<T>(GetAddressKey(resName));

    public static T? LoadPersistentAsset<T>(string key) where T : class => Make<T>(key, UpdatedFiles.Downloaded(key));

    public static T? LoadStreamingAsset<T>(string key) where T : class => Make<T>(key, UpdatedFiles.ReadInstalled(key));

    private static T? Make<T>(string key, byte[]? file) where T : class
    {
        if (file is null)
            return null;

        object? asset = typeof(T) == typeof(Texture) ? Texture.Read(key, file)
            : typeof(T) == typeof(AudioClip) ? AudioClip.Read(key, file)
            : file;
        return asset == Texture.Missing ? null : asset as T;
    }
}
