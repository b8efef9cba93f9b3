/*
 * Opening the panel stores one letter, pushes its text and attachments to the view, and sets
 * isCloseButton, which decides between the two ways out. Without gifts, CloseClick reports the
 * letter only while m_isRead is 0. With gifts, AcceptMailClick shows the rewards first, and the
 * request to accept goes out from the callback handed to that display. Both act on what the last
 * OpenPanel stored.
 */
namespace Client.Features;

/// <summary>Lets the player read one letter and take what is in it.</summary>
public sealed class UIMailReceive : NViewBase
{
    private MailListData m_datas = new();
    private bool isCloseButton;

    /// <summary>Shows if there is nothing to take.</summary>
    [Authored] public Node m_closeBtn { get; set; } = null!;
    [Authored] public Node m_getGiftBtn { get; set; } = null!;
    [Authored] public Label m_conentLabel { get; set; } = null!;

    public List<NRewardItemData> Award { get; private set; } = [];

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        m_datas = data?.Value<MailListData>("_singleMail") ?? new();
        m_conentLabel.Text = m_datas.m_content;
        Push("_mailTitle", m_datas.m_title);
        Push("_mailSenderName", m_datas.m_senderName);
        Award = m_datas.Gifts();
        isCloseButton = !m_datas.HasGifts;
        Push("_isHaveAttachment", isCloseButton);

        Push("_attachmentsData", NIntent.With(("mailAttachment", m_datas.m_mailAttachment), ("addition", m_datas.m_addition)));
        Push("_callEventBound", isCloseButton);
        Push("_resetScrollView");
        m_closeBtn.SetActive(isCloseButton);
        m_getGiftBtn.SetActive(!isCloseButton);
    }

    public override void KeyBack()
    {
        // A letter that still has gifts sends no request here, so the back key does not accept
        // them.
        if (isCloseButton)
            CloseClick();
        base.KeyBack();
    }

    public void CloseClick()
    {
        if (m_datas.m_isRead == 0)
            NRequest.ClickCloseRequst(m_datas.m_id, () => NForestRoot.Broadcast("_mailListener"));
    }

    public void AcceptMailClick()
    {
        if (isCloseButton)
            return;

        // Without a lobby container the callback is never handed over, so nothing is accepted.
        NContainerLobby.Instance?.OpenRewardInfo(Award, ERewardTip.GetRewards, () =>
        {
            Views.Back();
            if (m_datas.IsOfGuildWar)
                NToLuaInterface.OpenManagerPush(EFirstPushState.FirstGuild);
            NRequest.ClickAcceptMailRequst([m_datas.m_id], null);
            NForestRoot.Broadcast("_mailListener");
        });
    }
}
