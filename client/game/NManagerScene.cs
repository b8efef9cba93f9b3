namespace Client.Game;

/// <summary>
/// Changes the scene and keeps the record that each scene was last opened with.
/// Lobby, battle and remains are loaded by the loading scene, which shows how far they are.
/// </summary>
public sealed class NManagerScene
{
    public const string Loading = "SLoading";
    public const string Lobby = "SLobby";
    public const string Battle = "Level";
    public const string Remains = "SRemains";

    /// <summary>What the records hold: the scene's name, what it opens with, and in the loading scene's the record of the next.</summary>
    public const string SceneName = "sceneName";
    public const string SceneData = "sceneData";
    public const string NextData = "sceneNextData";

    private const string LoadMode = "sceneLoadMode";
    private const string LoadedByCaller = "LoadLevelAsync";

    private readonly Dictionary<string, NIntent> _data = [];
    private NIntent _curdata = new();

    /// <summary>Begins battles in another way, for a player who sees none.</summary>
    public Action<LevelSceneData>? Fight { get; set; }

    /// <summary>A battle is open, or being loaded.</summary>
    public bool LeadsToBattle =>
        (TopSceneName() == Loading ? CurrentSceneData<NIntent>(NextData)?.Value<string>(SceneName) : TopSceneName()) == Battle;

    public void OpenUpdateScene() => OpenScene("SUpdate");

    public void OpenLoginScene()
    {
        OpenScene("SLogin");
        NGlobal.isFirstSendFBInvite = true;
    }

    /// <summary>Loads what the signed-in player has, then lets the player in.</summary>
    public void HandleLogin()
    {
        NViewContainerBase.StartWait();
        NRequest.RequestLoadCacheData(LoginToGameScene);
    }

    /// <summary>Newcomers fight before they see the lobby.</summary>
    public void LoginToGameScene()
    {
        if (NGlobal.MIntro?.CheckDreamIntro() ?? false)
            NEventDreamGameData.StartDreamGame();
        else
            OpenLobbyScene();
    }

    /// <summary>Lets the player try out a hero before having it.</summary>
    public void LoginToHeroDemoScene(int actorId)
    {
        NGlobal.MGame.Testheroid = actorId;
        NEventHeroDemoData.StartHeroDemoGame(actorId);
    }

    public void OpenLobbyScene(object? scenedada = null) => OpenWithLoading(Lobby, scenedada);

    /// <summary>Leads home from a room whose connection is lost. Its battle counts as lost, and most of the hearts for it come back.</summary>
    public void LeaveLostRoom()
    {
        NManagerNet.Instance.Look(NRequest.SyncHeart);
        OpenLobbyScene();
    }

    /// <summary>Starts a battle from its <see cref="LevelSceneData"/>.</summary>
    public void OpenGameScene(object? scenedada)
    {
        if (Fight is { } fight && scenedada is LevelSceneData record)
            fight(record);
        else
            OpenWithLoading(Battle, scenedada);
    }

    public void OpenRemainsScene(object? scenedada = null) => OpenWithLoading(Remains, scenedada);

    public void OpenGuildFight(object? scenedada) => OpenScene("SGuildFight");

    public void OpenScene(string sceneName) => OpenScene(Record(sceneName));

    /// <summary>Remembers the record and loads its scene, unless the caller does that itself.</summary>
    public void OpenScene(NIntent sceneData)
    {
        if (sceneData.Value<string>(SceneName) is not { } name)
            return;

        _data[name] = sceneData;
        _curdata = sceneData;
        if (sceneData.Value<string>(LoadMode) == LoadedByCaller)
            return;

        // The present panels stay in sight until the scene changes, and nobody shall use them or think that nothing happens.
        var views = NViewContainerBase.Instance;
        AssetManager.LoadSceneAsync(name).Completed += _ => views?.Stay();
        views?.Leave();
    }

    public NIntent? CurrentSceneData(string name) => _data.GetValueOrDefault(name);

    /// <summary>A value of the record of the scene opened last.</summary>
    public T? CurrentSceneData<T>(string key) => _curdata.Value<T>(key);

    public T? CurrentSceneData<T>(string name, string key) => CurrentSceneData(name) is { } record ? record.Value<T>(key) : default;

    public string? TopSceneName() => _curdata.Value<string>(SceneName);

    private static NIntent Record(string sceneName) => NIntent.With((SceneName, sceneName));

    private void OpenWithLoading(string sceneName, object? scenedada)
    {
        var target = Record(sceneName);
        target.Push(LoadMode, LoadedByCaller);
        if (scenedada != null)
            target.Push(SceneData, scenedada);

        var loading = Record(Loading);
        loading.Push(NextData, target);
        OpenScene(loading);
    }
}
