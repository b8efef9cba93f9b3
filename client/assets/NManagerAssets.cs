namespace Client.Assets;

/// <summary>The one door through which the game gets its templates and other assets by their paths.</summary>
public static class NManagerAssets
{
    /// <summary>A new instance of a template at the top of the current scene; null when there is none.</summary>
    public static Task<Node?> CreatObject(string resName)
    {
        var made = Templates.Create(GetAddressKey(resName));
        if (made is null)
            Log.Error($"[{GetAddressKey(resName)}] load error!!!");
        return Task.FromResult(made);
    }

    /// <summary>The path without its ending, under which an asset is kept.</summary>
    public static string GetAddressKey(string resName) =>
        resName.LastIndexOf('.') is >= 0 and var dot ? resName[..dot] : resName;
}
