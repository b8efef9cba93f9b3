namespace Client.Ui;

/// <summary>Tells or asks the player something. It holds one message; a new one takes the place of the one that shows.</summary>
public sealed class NUIMessageBox : NViewBase
{
    private const string EnterKey = "4";
    private const string CancelKey = "32";

    /// <summary>Content below this height is moved down by a line.</summary>
    private const int LowContent = 100;

    [Authored] public ScrollView scrollView { get; set; } = null!;
    [Authored] public Label titleLabel { get; set; } = null!;
    [Authored] public Label contentLabel { get; set; } = null!;
    [Authored] public Node enterButton { get; set; } = null!;
    [Authored] public Label enterLabel { get; set; } = null!;
    [Authored] public Node cancelButton { get; set; } = null!;
    [Authored] public Label cancelLabel { get; set; } = null!;
    [Authored] public Node m_centerButton { get; set; } = null!;
    [Authored] public Label centerLabel { get; set; } = null!;
    [Authored] public Node backButton { get; set; } = null!;

    /// <summary>Seconds after which a box without buttons closes.</summary>
    [Authored] public float timetoclose { get; set; } = 4;

    /// <summary>Enter may still be held from what has asked.</summary>
    private bool _hearsEnter;

    private InfoDelegate? enterDelegate;
    private InfoDelegate? cancelDelegate;

    public void CreateMessageBox(string content, EMessageType type, ETitleMode mode, InfoDelegate? enter, InfoDelegate? cancel) =>
        CreateMessageBox(content, EnterKey, CancelKey, type, mode, enter, cancel, hasBackBtn: false);

    /// <param name="enterstr">The key of the text on the button that confirms.</param>
    public void CreateMessageBox(
        string content, string enterstr, string cancelstr, EMessageType type, ETitleMode mode, InfoDelegate? enter, InfoDelegate? cancel, bool hasBackBtn)
    {
        enterLabel.TextKey = enterstr;
        string? title = mode switch
        {
            ETitleMode.ETM_Info => "2000",
            ETitleMode.ETM_Error => "2001",
            ETitleMode.ETM_Warning => "2002",
            _ => null,
        };
        if (title != null)
            titleLabel.TextKey = title;
        Show(content, cancelstr, type, enter, cancel);
        backButton.SetActive(hasBackBtn);
    }

    /// <summary>Title and confirming button show the given texts themselves. A battle under way waits.</summary>
    public void CreateMessageBox(string content, string title, string enterstr, EMessageType type, InfoDelegate? enter, InfoDelegate? cancel)
    {
        SetText(titleLabel, title);
        SetText(enterLabel, enterstr);
        Show(content, CancelKey, type, enter, cancel);
        NGlobal.MBattleField?.SetControlState(EControlState.ECS_GAMEUI);
    }

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        StartingRQueue(defaultDepth);
        if (NViewContainerBase.Instance is { } scene)
            scene.LayOnFelt(this, scene.TopViewName());
        _hearsEnter = false;
        backButton.SetActive(false);
        scrollView.ResetPosition();
        if (scrollView.ContentBounds.Height < LowContent)
            contentLabel.Text = "\n" + contentLabel.Text;
    }

    public override void ClosePanel()
    {
        // Else it would close the next message.
        CancelInvoke(ButtonClose);
        base.ClosePanel();
    }

    public void SetMessageType(EMessageType type)
    {
        CancelInvoke(ButtonClose);
        if (type is < EMessageType.EMT_ONEBTN or > EMessageType.EMT_TIME)
            return;

        enterButton.SetActive(type == EMessageType.EMT_TWOBTN);
        cancelButton.SetActive(type == EMessageType.EMT_TWOBTN);
        m_centerButton.SetActive(type == EMessageType.EMT_ONEBTN);
        if (type == EMessageType.EMT_TIME)
            Invoke(ButtonClose, timetoclose);
    }

    public void ButtonOk() => Answer(enterDelegate);

    public void ButtonClose() => Answer(cancelDelegate);

    protected override void Update()
    {
        base.Update();
        if (_hearsEnter && Keys.Pressed(Key.Enter) && Pointer.TouchEnabled && (enterButton.ActiveSelf || m_centerButton.ActiveSelf))
            ButtonOk();
        else
            _hearsEnter |= !Keys.IsHeld(Key.Enter);
    }

    /// <summary>What only tells something has been read then; whatever asks hears the more careful answer.</summary>
    public override void KeyBack() => Answer(backButton.ActiveSelf ? null : m_centerButton.ActiveSelf ? enterDelegate : cancelDelegate);

    private static void SetText(Label label, string text)
    {
        label.TextKey = "";
        label.Text = text;
    }

    private void Show(string content, string cancelstr, EMessageType type, InfoDelegate? enter, InfoDelegate? cancel)
    {
        contentLabel.Text = content;
        cancelLabel.TextKey = cancelstr;
        SetMessageType(type);
        (enterDelegate, cancelDelegate) = (enter, cancel);
        OpenPanel(null);
    }

    private void Answer(InfoDelegate? answer)
    {
        ClosePanel();
        NGlobal.MBattleField?.ClearControlState(EControlState.ECS_GAMEUI);
        answer?.Invoke();
    }
}
