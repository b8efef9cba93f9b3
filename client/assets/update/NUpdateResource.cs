/*
 * Runs the update as one sequence in Start, where each step is awaited before the next. Online, it
 * checks the urgent notice and loads the catalogs, then puts up the login background, reads the
 * server list and downloads missing resources; offline, only the background and the local loading
 * remain. Steps report through SetState to the one registered listener and stop the sequence by
 * throwing, which Start turns into a message box that reopens the scene. When all has gone well,
 * Over leads on to the login or to a trial.
 */
using System.Globalization;

namespace Client.Assets;

/// <summary>
/// What the scene before the login does: it asks where the servers are, brings the game's data up to date and loads it. Whatever goes wrong
/// is said to the player, who can let it begin again; what was downloaded until then stays.
/// </summary>
public sealed partial class NUpdateResource : Component
{
    /// <summary>Lets the player see that the bar is full.</summary>
    private const float FullSeconds = 0.5f;

    /// <summary>
    /// Null until somebody registers and again after Over; states reported meanwhile are dropped.
    /// </summary>
    private DUpdateResourceDelegate? m_updateResourceDelegate;

    public static NUpdateResource? Instance { get; private set; }

    /// <summary>Something was downloaded in this run.</summary>
    public bool IsLoadLocalResource { get; private set; }

    /// <summary>There is one listener at a time.</summary>
    public void SetDelegate(DUpdateResourceDelegate? updateResourceDelegate) => m_updateResourceDelegate = updateResourceDelegate;

    public void SetState(EUpdateResourceState state, float value) => m_updateResourceDelegate?.Invoke(state, value);

    /// <summary>
    /// Listeners such as NUIDownload find this component through Instance in their own Awake, so it
    /// can't wait until Start.
    /// </summary>
    protected override void Awake() => Instance = this;

    protected override async void Start()
    {
        NGlobal.HideLaunchScene();
        await NGlobal.MLanguage.Preload();
        try
        {
            if (GameStart.IsOnline)
            {
                await LoadUrgencyNotice();
                await LoadCatalogs();
            }

            // The message views are registered here, before the server list is read, because
            // LoadServerList may have to open UINoticeUpdate.
            await NContainerUpdate.Instance!.RegisterView();
            if (GameStart.IsOnline)
            {
                // Returning here skips Over, so the player stays in this scene with the notice.
                if (await LoadServerList())
                    return;
                await LoadResourceServer();
            }

            await LoadLocalResource();
        }
        catch (Exception e) when (e is UpdateException or InvalidDataException or HttpRequestException or IOException)
        {
            // An UpdateException brings its own title, the other kinds get ETM_Error. Both
            // callbacks of the box are TryAgain, so either one starts the scene again.
            Log.Error(e.Message);
            NViewContainerBase.Instance?._message?.CreateMessageBox(
                e.Message, EMessageType.EMT_ONEBTN, (e as UpdateException)?.Title ?? ETitleMode.ETM_Error, TryAgain, TryAgain);
            return;
        }

        // The component may have ended during the awaits, and must not open another scene then.
        if (this.Alive())
            Over();
    }

    private static void TryAgain() => NGlobal.MScene.OpenUpdateScene();

    private async Task LoadCatalogs()
    {
        // Reported before the first await, so that the small bar already moves while Initialize
        // runs.
        SetState(EUpdateResourceState.CatalogUpdates, 0);
        await AssetPreload.Initialize();
        // Both callbacks must be in place before Preload starts, or its first reports would be
        // lost.
        AssetPreload.startCallback = total => SetState(EUpdateResourceState.StartDownloadResource, total);
        AssetPreload.updateCallback = (_, share) => SetState(EUpdateResourceState.DownloadResource, share);
        await AssetPreload.Preload([.. AssetPreload.preloadKeys, $"Language{NGameConfig.Language}"]);
    }

    private async Task LoadResourceServer()
    {
        SetState(EUpdateResourceState.LoadResourceList, 0);
        // Turns the callback of CheckDown into something that can be awaited. A negative count
        // means that the check failed, zero that nothing has to be fetched.
        var check = new TaskCompletionSource<(int Count, long Bytes)>();
        NGlobal.MDownload2!.CheckDown((count, bytes) => check.SetResult((count, bytes)), NManagerDownload2.EDownloadType.CommonResource);
        var (count, bytes) = await check.Task;
        if (count < 0)
            throw UpdateException.Of("load_resourcelist_error");
        if (count == 0)
            return;

        // On mobile data the download waits until the player has answered the box; otherwise it
        // starts unasked.
        if (NManagerPlatform.Instance.IsOnMobileData())
            await Agree(bytes);
        NManagerAnalytics.Instance.EventAppsFlyer("download_resources_finish", limit: true);
        IsLoadLocalResource = true;
        await DownloadResource(bytes);
    }

    /// <summary>Says how much will be downloaded, for it costs the player something.</summary>
    private static Task Agree(long bytes)
    {
        var agreed = new TaskCompletionSource();
        NViewContainerBase.Instance!.CreateInfo(
            NManagerLanguage.TextByKeyAndValue("resourcelist_info", SizeText(bytes)), EMessageType.EMT_ONEBTN, Go, Go);
        return agreed.Task;

        // The box gets this for both of its callbacks, and TrySetResult lets a second call pass
        // without an exception.
        void Go() => agreed.TrySetResult();
    }

    private static string SizeText(long bytes)
    {
        // Rounded up to whole kilobytes first, so a single byte shows as 1KB; 1500000 bytes become
        // 1465 kilobytes and show as 1.43MB.
        float kilobytes = MathF.Ceiling(bytes / 1024f);
        return kilobytes <= 1024
            ? string.Create(CultureInfo.InvariantCulture, $"{kilobytes:0}KB")
            : string.Create(CultureInfo.InvariantCulture, $"{kilobytes / 1024:0.00}MB");
    }

    private async Task DownloadResource(long downloadSize)
    {
        SetState(EUpdateResourceState.StartDownloadResource, downloadSize);
        // Ends with the flag that StartDown hands over; false becomes an error that the player
        // sees under an ETM_Info title.
        var over = new TaskCompletionSource<bool>();
        NGlobal.MDownload2!.StartDown(share => SetState(EUpdateResourceState.DownloadResource, share), over.SetResult);
        if (!await over.Task)
            throw UpdateException.Of("download_resource_error", ETitleMode.ETM_Info);

        await Wait.Real(FullSeconds, Node);
    }

    private async Task LoadLocalResource()
    {
        AssetPreload.AlwaysKeepResources();
        SetState(EUpdateResourceState.StartLoadLocalResource, 0);
        // Counted before CacheLocalBundleInfo, so that the comparison below can tell whether that
        // call changed the number of entries.
        int before = NGlobal.BundleInfoList?.ElementList.Count ?? 0;
        NGlobal.MDownload2!.CacheLocalBundleInfo();
        NManagerSoundEffect.Instance?.ClearSound();
        // What was remembered from older files is forgotten after a download or a changed count. A
        // list that is null afterwards counts as changed too, since null differs from any number.
        if (IsLoadLocalResource || NGlobal.BundleInfoList?.ElementList.Count != before)
        {
            AssetMemory.Forget();
            NLoadResource.Forget();
        }

        LuaScriptMgr.Instance?.ClearLuaVM();
        NManagerAnalytics.Instance.EventAppsFlyer("load_localsource", limit: true);
        NManagerGameCenter.Instance.InitGameCenter();
        // The loader reports percents while listeners expect shares, so 45 is passed on as 0.45.
        await NLoadResource.LoadAsync(percent => SetState(EUpdateResourceState.LoadLocalResource, percent / 100f));
        NGameConfig.InitLanguageTTF();
    }

    private void Over()
    {
        // Lets go of the listener before the next scene is opened, so later states reach nobody.
        m_updateResourceDelegate = null;
        if (GameStart.Trial is { } trial)
            trial();
        else
            NGlobal.MScene.OpenLoginScene();
    }
}
