namespace Client.Scene;

/// <summary>The scene between two others: it loads the one that was asked for and shows how far it is.</summary>
public sealed class NContainerLoading : NViewContainerBase
{
    /// <summary>The lobby goes on with the bar from here. A battle is ready when the picture goes.</summary>
    private const float Share = 0.6f;

    /// <summary>Seconds that the picture stays at least; a shorter one would only flicker.</summary>
    private const float ShownAtLeast = 0.3f;

    /// <summary>Seconds after which it surely shows, so that what the scene before it has drawn can go.</summary>
    private const float ShowsAfter = 0.2f;

    private float _shown;
    private bool _released;
    private BattlePreload? _battle;

    public static new NContainerLoading? Instance => NViewContainerBase.Instance as NContainerLoading;

    public SceneLoad? LoadingOperation { get; private set; }

    /// <summary>Nothing else opens here.</summary>
    protected override void Prepare() => LoadNotices();

    protected override void Start()
    {
        base.Start();
        if (NGlobal.MScene.CurrentSceneData<NIntent>(NManagerScene.Loading, NManagerScene.NextData) is not { } next)
            return;

        string name = next.Value<string>(NManagerScene.SceneName)!;
        OpenLoading(NIntent.With(("LoadingLobby", name == NManagerScene.Lobby), ("LoadingType", NUILoading.NewScene)));

        // The record says that the caller loads the scene, which is this one.
        NGlobal.MScene.OpenScene(next);
        LoadingOperation = AssetManager.LoadSceneAsync(name, activateOnLoad: false);
        if (next.Value(NManagerScene.SceneData) is LevelSceneData record)
            _battle = new(record);
    }

    protected override void Update()
    {
        if (LoadingOperation is not { } load)
            return;

        _shown += Time.Delta;
        if (!_released && _shown > ShowsAfter)
            LoadResource();
        _battle?.Advance();
        load.Hold = _shown < ShownAtLeast || _battle is { IsDone: false };
        m_loading?.m_pSlider.Value = _battle is null
            ? Share * Math.Min(load.Progress, _shown / ShownAtLeast)
            : Math.Min(Math.Min(load.Progress, _battle.Progress), _shown / ShownAtLeast);
    }

    protected override void OnDestroy()
    {
        // The lobby goes on with the picture, a battle doesn't.
        if (_battle != null)
            m_loading?.tipTexture.Texture?.Unload();
        base.OnDestroy();
    }

    /// <summary>Makes room for the next scene.</summary>
    private void LoadResource()
    {
        _released = true;
        NManagerSoundEffect.Instance?.ClearSound();
        AssetManager.ReleaseAllAssets(includeAlwaysKeep: false);
        AssetMemory.Release();
        LuaScriptMgr.Instance?.LuaGC();
    }
}
