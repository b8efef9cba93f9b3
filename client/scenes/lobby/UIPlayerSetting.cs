/*
 * Runs the settings panel and the two boxes over it, one for codes and one for notifications.
 * OpenPanel notes the state of the switches as one number, and ClosePanel compares it with the
 * present one to decide whether to send anything. A code is checked here before it is requested.
 * The tree's key for going back runs through KeyBack, so it closes an open box first, just as the
 * back key does.
 */
namespace Client.Scene;

/// <summary>The player's switches, language, codes and account. The server hears of the switches when the panel closes, if anything has changed.</summary>
public sealed class UIPlayerSetting : NViewBase
{
    private const int CodeLength = 10;
    private const string CloseKey = "_BackView";
    private const int TenCharacters = 436;

    /// <summary>
    /// The switches as they were at the opening. Null outside an opening, so a second close in a
    /// row sends nothing.
    /// </summary>
    private int? m_setValue;

    /// <summary>Asks for a code.</summary>
    [Authored] public Node inputPanel { get; set; } = null!;
    [Authored] public ScaleTween tweenscale { get; set; } = null!;
    [Authored] public Input inputText { get; set; } = null!;

    /// <summary>Leads to the switches for notifications, where the device gets any.</summary>
    [Authored] public Node pushButton { get; set; } = null!;
    [Authored] public Node pushPanel { get; set; } = null!;

    public override void OpenPanel(NIntent? data)
    {
        // Read before anything else, so that each change from here on is noticed.
        m_setValue = NGlobal.MGame.AllSetValue();
        base.OpenPanel(data);
        pushButton.SetActive(NManagerPush.Service != null);
        pushPanel.SetActive(false);
        inputPanel.SetActive(false);
        inputText.Value = "";
        inputText.Placeholder = NManagerLanguage.TextByKeyAndValue(TenCharacters);
        Push("account_btn_name", NManagerChannel.Instance.SupportPlatform() ? "account_set" : "account_logout");
    }

    public override void ClosePanel()
    {
        base.ClosePanel();
        // Only the end state counts: if the number is back where it started, nothing is sent.
        if (m_setValue is { } before && before != NGlobal.MGame.AllSetValue())
        {
            NRequest.SetRequest(null);
            NManagerPush.Instance.SetPushData();
        }

        m_setValue = null;
    }

    /// <summary>What is open over the settings closes first.</summary>
    public override void KeyBack()
    {
        if (inputPanel.ActiveSelf)
            CancelReward();
        else if (pushPanel.ActiveSelf)
            ClosePush();
        else
            base.KeyBack();
    }

    public void EnterPlatform()
    {
        var channel = NManagerChannel.Instance;
        // OpenPanel picks the button's label by the same test, so the two have to change together.
        // Without a platform page the button logs out, after a question.
        if (channel.SupportPlatform())
            channel.EnterPlatform();
        else
            Views.Ask(NManagerLanguage.TextByKeyAndValue("conform_account_exit"), EMessageType.EMT_TWOBTN, () => channel.Logout());
    }

    public void OpenLuaChangeLanguage() => NContainerLobby.Instance?.CallScript("OpenChangeLanguage");

    public void OpenLuaFilm() => NContainerLobby.Instance?.CallScript("OpenBounceFilm");

    public void OpenPush() => pushPanel.SetActive(true);

    public void ClosePush() => pushPanel.SetActive(false);

    public void SetReward()
    {
        inputPanel.SetActive(true);
        tweenscale.PlayForward();
        tweenscale.ResetToBeginning();
        inputText.Offer();
    }

    public void CancelReward() => inputPanel.SetActive(false);

    public void EnterReward()
    {
        string code = inputText.Value;
        // The first arm that fits wins, and 0 means no fault; the other results are keys of texts.
        // No input gives 761, twelve characters 758, three characters 759, and ten with a dash
        // among them 760. IsLetter also accepts Chinese characters, so the range from 一 to 龥 is
        // ruled out separately.
        int fault = code switch
        {
            "" => 761,
            { Length: > CodeLength } => 758,
            { Length: < CodeLength } => 759,
            _ when !code.All(static c => (char.IsLetter(c) || char.IsNumber(c)) && c is < '一' or > '龥') => 760,
            _ => 0,
        };
        if (fault != 0)
        {
            Views.Tip(fault);
            return;
        }

        // The box and the view are left only from the callback, so until it runs the code stays in
        // place.
        NRequest.RequestActivationCode(code, () =>
        {
            CancelReward();
            NContainerLobby.Instance?.BackView();
        });
    }

    protected override void Start() => TreeRoot?.AddListener(CloseKey, BackViewPanel);

    /// <summary>
    /// Undoes what Start has added, so the tree doesn't call a panel that is gone.
    /// </summary>
    protected override void OnDestroy() => treeRoot?.RemoveListener(CloseKey, BackViewPanel);

    private void BackViewPanel(string key, object? data) => KeyBack();
}
