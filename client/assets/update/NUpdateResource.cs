namespace Client.Assets;

/// <summary>The first scene's work: it asks where the servers are, brings the game's data up to date and loads it.</summary>
public sealed class NUpdateResource : Component
{
    private const float NoticeSeconds = 3;
    private const float ServerListSeconds = 10;

    private DUpdateResourceDelegate? m_updateResourceDelegate;

    public static NUpdateResource? Instance { get; private set; }

    /// <summary>Something was downloaded in this run.</summary>
    public bool IsLoadLocalResource { get; private set; }

    /// <summary>There is one listener at a time.</summary>
    public void SetDelegate(DUpdateResourceDelegate? updateResourceDelegate) => m_updateResourceDelegate = updateResourceDelegate;

    public void SetState(EUpdateResourceState state, float value) => m_updateResourceDelegate?.Invoke(state, value);

    protected override void Awake() => Instance = this;

    protected override async void Start()
    {
        NGlobal.HideLaunchScene();
        await NGlobal.MLanguage.Preload();
        try
        {
            if (GameStart.Trial is null)
                await FindServers();
            await LoadLocalResource();
        }
        catch (Exception e) when (e is UpdateException or InvalidDataException)
        {
            Log.Error(e.Message);
            NViewContainerBase.Instance?.CreateError(e.Message, EMessageType.EMT_ONEBTN, TryAgain, TryAgain);
            return;
        }

        if (this.Alive())
            Over();
    }

    private static void TryAgain() => NGlobal.MScene.OpenUpdateScene();

    private static Task<(bool Failed, string Text)> Ask(string url, float seconds)
    {
        var answer = new TaskCompletionSource<(bool, string)>();
        NManagerPlatform.Instance.LoadWWWByTime(url, (failed, text) => answer.SetResult((failed, text)), seconds);
        return answer.Task;
    }

    /// <exception cref="UpdateException"/>
    private async Task FindServers()
    {
        SetState(EUpdateResourceState.LoadServerList, 0);
        var notice = await Ask(NGameConfig.UrgencyNoticeUrl, NoticeSeconds);
        if (notice is (false, { Length: > 0 } text))
            throw new UpdateException(text);

        var (failed, list) = await Ask(NGameConfig.ServerUrl, ServerListSeconds);
        if (!failed && ServerList.Read(list) is { } servers)
        {
            servers.Use();
            return;
        }

        NGameConfig.GFServerlist++;
        throw new UpdateException(NManagerLanguage.TextByKeyAndValue("load_serverlist_error"));
    }

    private async Task LoadLocalResource()
    {
        SetState(EUpdateResourceState.StartLoadLocalResource, 0);
        LuaScriptMgr.Instance?.ClearLuaVM();
        await NLoadResource.LoadAsync(percent => SetState(EUpdateResourceState.LoadLocalResource, percent / 100f));
        NGameConfig.InitLanguageTTF();
    }

    private void Over()
    {
        m_updateResourceDelegate = null;
        if (GameStart.Trial is { } trial)
            trial();
        else
            NGlobal.MScene.OpenLoginScene();
    }
}
