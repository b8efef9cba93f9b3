using System.Numerics;

namespace Client.Ui;

/// <summary>
/// The panels that every scene has, over all stacked ones: loading screen, waiting indicators, message box, tips and the
/// tutorial's guide. What is asked of one that a scene doesn't have is dropped.
/// </summary>
public partial class NViewContainerBase
{
    private const int GuideDepth = 9800;
    private const int LoadingDepth = 10000;
    private const int MessageDepth = 10100;
    private const int WaitingDepth = 10200;
    private const int TipsDepth = 10300;

    private bool _leaves;

    public NUIWaiting? _uiWait { get; private set; }
    public NUIWaiting? _uiWait2 { get; private set; }
    public NUIMessageBox? _message { get; private set; }
    public NUITips? m_tips { get; private set; }
    public NUILoading? m_loading { get; private set; }
    public UIGuide? m_intro { get; private set; }

    /// <summary>Everybody sees that the scene is over.</summary>
    protected virtual bool ShowsItsEnd => false;

    /// <summary>The scene itself has something to wait for, whatever is answered meanwhile.</summary>
    protected virtual bool MustWait => false;

    public static void StartWait() => Instance?.RunWait();

    public static void StopWait() => Instance?.CloseWait();

    public static void StartWait2() => Instance?.RunWait2();

    public static void StopWait2() => Instance?.CloseWait2();

    /// <summary>Keeps touches off until <see cref="CloseWait"/>, however often it was called, and soon shows that the player has to wait.</summary>
    /// <param name="atOnce">For what surely takes its time.</param>
    public void RunWait(bool atOnce = false) => _uiWait?.Open(atOnce);

    public void CloseWait()
    {
        if (!_leaves && !MustWait)
            _uiWait?.ClosePanel();
    }

    /// <summary>Lets the player wait for another scene. Answers don't end that, since the way there may take several.</summary>
    public void Leave()
    {
        _leaves = true;
        RunWait(atOnce: !ShowsItsEnd);
    }

    /// <summary>Nothing has come of leaving, unless the next scene is on its way already.</summary>
    public void Stay()
    {
        if (!_leaves)
            return;

        _leaves = AssetManager.SceneOp != null;
        CloseWait();
    }

    public void RunWait2() => _uiWait2?.OpenPanel(null);

    public void CloseWait2() => _uiWait2?.ClosePanel();

    /// <summary>Lets the waiting indicators show at once, or only after a while.</summary>
    public async void SetWaitState(bool allShow)
    {
        await Wait.Until(() => _uiWait != null && _uiWait2 != null, Node);
        _uiWait!.AllShow = _uiWait2!.AllShow = allShow;
    }

    public bool IsWaitting() => Shows(_uiWait) || Shows(_uiWait2);

    public void OpenLoading(NIntent? data) => m_loading?.OpenPanel(data);

    public virtual void CloseLoading() => m_loading?.ClosePanel();

    /// <summary>Shows a text for a moment.</summary>
    public void OpenTips(string content) => m_tips?.Text = content;

    public void OpenTips(int tipIndex) => OpenTips(NManagerLanguage.TextByKeyAndValue(tipIndex));

    public void OpenCNFormatTips(string key, params object[] values) => OpenTips(NManagerLanguage.TextByKeyAndValue(key, values));

    public void CreateInfo(string content, EMessageType type, InfoDelegate? enter = null, InfoDelegate? cancel = null) =>
        _message?.CreateMessageBox(content, type, ETitleMode.ETM_Info, enter, cancel);

    public void CreateInfo(int textIndex, EMessageType type, InfoDelegate? enter = null, InfoDelegate? cancel = null) =>
        CreateInfo(NManagerLanguage.TextByKeyAndValue(textIndex), type, enter, cancel);

    /// <param name="enterstr">The key of the text on the button that confirms.</param>
    public void CreateInfo(string content, string enterstr, string cancelstr, EMessageType type, InfoDelegate? enter = null, InfoDelegate? cancel = null) =>
        _message?.CreateMessageBox(content, enterstr, cancelstr, type, ETitleMode.ETM_Info, enter, cancel, hasBackBtn: false);

    /// <summary>With a third button that only closes the box.</summary>
    public void CreateInfoWithClose(string content, string enterstr, string cancelstr, EMessageType type, InfoDelegate? enter = null, InfoDelegate? cancel = null) =>
        _message?.CreateMessageBox(content, enterstr, cancelstr, type, ETitleMode.ETM_Info, enter, cancel, hasBackBtn: true);

    public void CreateError(string content, EMessageType type, InfoDelegate? enter = null, InfoDelegate? cancel = null) =>
        _message?.CreateMessageBox(content, type, ETitleMode.ETM_Error, enter, cancel);

    public void CreateWarning(string content, EMessageType type, InfoDelegate? enter = null, InfoDelegate? cancel = null) =>
        _message?.CreateMessageBox(content, type, ETitleMode.ETM_Warning, enter, cancel);

    /// <summary>Title and confirming button show the given texts themselves.</summary>
    public void CreateCustomInfo(string content, string title, string enterstr, EMessageType type, InfoDelegate? enter = null, InfoDelegate? cancel = null) =>
        _message?.CreateMessageBox(content, title, enterstr, type, enter, cancel);

    public bool IsMessageOpen() => Shows(_message);

    public void CloseMessage()
    {
        if (IsMessageOpen())
            _message!.KeyBack();
    }

    /// <summary>Whether a step of the tutorial is up.</summary>
    public bool IntroIsOpen() => m_intro?.IntroIsOpen ?? false;

    /// <summary>Shows a step of the tutorial, which may point at something.</summary>
    public void OpenIntro(int introId, Node? eventObject) => m_intro?.Open(introId, eventObject);

    /// <summary>The player has done what the step asks for.</summary>
    public void CloseAndCompleteIntro() => m_intro?.CloseAndCompleteIntro();

    /// <summary>Lessons have no films; whoever waits for the end of one goes on at once.</summary>
    public void ShowFilm(string tag, Vector3 pos, Vector3 size, bool filmtype, Callback? callback) => callback?.Invoke();

    public void OpenShowFilm(NIntent data) => m_showFilm?.OpenMyPanel(data);

    public void CloseShowFilm() => m_showFilm?.CloseMyPanel();

    private static bool Shows(NViewBase? panel) => panel?.Node.ActiveSelf ?? false;

    /// <summary>Loads what tells the player something.</summary>
    protected void LoadNotices()
    {
        Take<NUILoading>("UI/Loading/UILoading", LoadingDepth, p => m_loading = p);
        Take<NUIWaiting>("UI/Loading/UIWaiting", WaitingDepth, p => _uiWait = p);
        Take<NUIMessageBox>("UI/Loading/UIMessageBox", MessageDepth, p => _message = p);
        Take<NUITips>("UI/Loading/UITips", TipsDepth, p => m_tips = p);
    }

    private void LoadGamePanels()
    {
        Take<NUIWaiting>("UI/Loading/UIWaiting2", WaitingDepth, p => _uiWait2 = p);
        // Nobody would open it.
        if (NGlobal.MIntro != null)
            Take<UIGuide>("UI/Lobby/UIGuidePanel", GuideDepth, p => m_intro = p);
    }

    /// <summary>They are there at once: a scene may begin with something to say.</summary>
    private void Take<T>(string address, int depth, Action<T?> keep) where T : NViewBase =>
        keep(Templates.Create(address) is { } made ? RegisterViewBaseByPerfabPath(made, Vector3.Zero, depth) as T : null);

    private void ForgetFixedPanels() =>
        (_uiWait, _uiWait2, _message, m_tips, m_loading, m_intro) = (null, null, null, null, null, null);
}
