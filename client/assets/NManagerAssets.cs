namespace Client.Assets;

/// <summary>Assets by their paths, for panels, scripts and whoever else can wait a frame for them, or do without.</summary>
public static partial class NManagerAssets
{
    public const string BundleExtension = ContentPack.BundleEnding;

    /// <summary>An asset of any kind: a picture, a sound, a model, a template, or the bytes of anything else. Null if there is none of that kind.</summary>
    /// <param name="supportMultiLanguages">Takes the present language's own one.</param>
    public static async Task<T?> LoadAsset<T>(string resName, bool supportMultiLanguages = false) where T : class
    {
        string key = GetAddressKey(supportMultiLanguages ? GetLanguagePath(resName) : resName);
        // A picture is read when it is drawn, so it is there at once. Nor can it come late to a cell that shows another by then.
        if ((typeof(T) == typeof(Texture) ? AssetHandle.Picture(key) : await AssetManager.LoadAsync(key).Task) is T asset)
            return asset;

        LogMissing(key);
        return null;
    }

    public static void LoadAsset<T>(string resName, Callback<T?> callBack) where T : class => LoadAsset(resName, supportMultiLanguages: false, callBack);

    public static async void LoadAsset<T>(string resName, bool supportMultiLanguages, Callback<T?> callBack) where T : class =>
        callBack(await LoadAsset<T>(resName, supportMultiLanguages));

    /// <summary>For scripts, which take whatever is there.</summary>
    public static void LoadAsset(string resName, Callback<object?> callBack) => LoadAsset<object>(resName, callBack);

    public static void LoadAsset(string resName, bool supportMultiLanguages, Callback<object?> callBack) => LoadAsset<object>(resName, supportMultiLanguages, callBack);

    /// <summary>Where the present language's own copy of an asset lies.</summary>
    public static string GetLanguagePath(string resName) => $"Language/{NGameConfig.Language}/{resName}";

    /// <summary>The path that all languages' copies of an asset share.</summary>
    internal static string WithoutLanguage(string resName) =>
        resName.Split('/', 3) is ["Language", _, var shared] ? shared : resName;

    /// <summary>The path without its ending, under which an asset is kept.</summary>
    public static string GetAddressKey(string resName) =>
        resName.LastIndexOf('.') is >= 0 and var dot ? resName[..dot] : resName;

    private static void LogMissing(string key) => Log.Error($"[{key}] load error!!!");
}
