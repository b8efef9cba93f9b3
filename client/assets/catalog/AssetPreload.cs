namespace Client.Assets;

/// <summary>Brings the catalogs up to date before the login, and fetches what some labels still lack.</summary>
public static class AssetPreload
{
    private const float ReportSeconds = 0.3f;

    public static IAssetCatalogs Catalogs { get; set; } = new InstalledCatalogs();

    /// <summary>Hears of the next download's size in bytes, how far it is, and its end.</summary>
    public static Callback<long>? startCallback { get; set; }
    public static Callback<long, float>? updateCallback { get; set; }
    public static Callback? completeCallback { get; set; }

    /// <summary>The labels that the game can't do without. Each language has one too.</summary>
    public static IReadOnlyList<string> preloadKeys { get; } =
    [
        "Actor", "Audio", "CubModel", "CubTexture", "Effect", "Game", "GuildBattle", "Lua", "Model", "ModelFBX", "ModelTexture",
        "MovieSamples", "Prop", "SceneAssemble", "Text", "UI", "UIMaterial", "UITexture",
    ];

    private static readonly string[] Kept =
    [
        "UI/Loading/UILoading", "Effect/vfx_u_dianji_01", "UITexture/MapTexture/map01", "UITexture/MapTexture/map02", "UITexture/MapTexture/map03",
        "UI/Lobby/UILobbyPlayer", "UI/Lobby/UILobbyMenu", "UI/Lobby/UILobbyMap", "UI/Lobby/Lua/UILuaChat",
    ];

    private static readonly string[] Preloaded =
        ["Game/AttackRadiusUI", "UI/Lobby/UILobbyPlayer", "UI/Lobby/UILobbyMenu", "UI/Lobby/UILobbyMap", "UI/Lobby/Lua/UILuaChat"];

    /// <summary>Keeps what nearly every scene needs when other assets are given back.</summary>
    public static void AlwaysKeepResources()
    {
        foreach (string asset in Kept)
            AssetManager.AlwaysKeep(asset);
    }

    /// <summary>Gets ready what the player sees first while the player is still at the login, one in a frame.</summary>
    public static async Task PreloadResources()
    {
        foreach (string asset in Preloaded)
            await AssetManager.LoadAsync(asset).Task;
    }

    public static async Task Initialize()
    {
        await Catalogs.Initialize();
        var newer = await Catalogs.CheckForUpdates();
        Log.Info($"need update catalog:{newer.Count}");
        foreach (string catalog in newer)
            Log.Info(catalog);
        if (newer.Count > 0)
            await Catalogs.Update(newer);
    }

    public static async Task Preload(IReadOnlyList<string> keys)
    {
        long total = await Catalogs.DownloadSize(keys);
        startCallback?.Invoke(total);
        if (total > 0)
        {
            var download = Catalogs.Download(keys, out var progress);
            while (!download.IsCompleted)
            {
                updateCallback?.Invoke(total, progress());
                await Wait.Real(ReportSeconds);
            }
        }

        completeCallback?.Invoke();
        (startCallback, updateCallback, completeCallback) = (null, null, null);
    }
}
