using System.Numerics;

namespace Client.Assets;

/// <summary>The one door through which the game gets its templates and other assets by their paths.</summary>
public static partial class NManagerAssets
{
    /// <summary>Hands over a picture, or nothing if there is none.</summary>
    public static void LoadAsset(string resName, Callback<Texture?> callBack) => LoadAsset(resName, supportMultiLanguages: false, callBack);

    /// <param name="supportMultiLanguages">Takes the present language's own picture.</param>
    public static void LoadAsset(string resName, bool supportMultiLanguages, Callback<Texture?> callBack)
    {
        var address = GetAddressKey(supportMultiLanguages ? GetLanguagePath(resName) : resName);
        var texture = Texture.Load(address);
        callBack(texture == Texture.Missing ? null : texture);
    }

    /// <summary>An asset of any kind: a picture, a sound, a model, a template, or the bytes of anything else. Null if there is none of that kind.</summary>
    public static async Task<T?> LoadAsset<T>(string resName, bool supportMultiLanguages = false) where T : class
    {
        string key = GetAddressKey(supportMultiLanguages ? GetLanguagePath(resName) : resName);
        if (await AssetManager.LoadAsync(key).Task is T asset)
            return asset;

        Log.Error($"[{key}] load error!!!");
        return null;
    }

    public static async void LoadAsset<T>(string resName, Callback<T?> callBack) where T : class => callBack(await LoadAsset<T>(resName));

    /// <summary>A new instance of a template at the top of the current scene; null when there is none.</summary>
    public static Task<Node?> CreatObject(string resName)
    {
        var made = Templates.Create(GetAddressKey(resName));
        if (made is null)
            Log.Error($"[{GetAddressKey(resName)}] load error!!!");
        return Task.FromResult(made);
    }

    /// <summary>The component that a new instance is wanted for; null, and nothing made, when there is none.</summary>
    public static async Task<T?> CreatObject<T>(string resName) where T : Component
    {
        if (await CreatObject(resName) is not { } made)
            return null;
        if (made.Get<T>() is { } component)
            return component;

        Log.Error($"[{GetAddressKey(resName)}] load error!!!");
        made.Destroy();
        return null;
    }

    public static async void CreatObject(string resName, Callback<Node?> callBack) => callBack(await CreatObject(resName));

    public static async void CreatObject(string resName, Vector3 position, Quaternion rotation, Callback<Node?> callBack)
    {
        var made = await CreatObject(resName);
        if (made != null)
            (made.Position, made.Rotation) = (position, rotation);
        callBack(made);
    }

    /// <summary>Where the present language's own copy of an asset lies.</summary>
    public static string GetLanguagePath(string resName) => $"Language/{NGameConfig.Language}/{resName}";

    /// <summary>The path without its ending, under which an asset is kept.</summary>
    public static string GetAddressKey(string resName) =>
        resName.LastIndexOf('.') is >= 0 and var dot ? resName[..dot] : resName;
}
