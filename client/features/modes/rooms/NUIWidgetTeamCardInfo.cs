namespace Client.Features;

/// <summary>One of the places of a room, with a hero of somebody or nobody in it.</summary>
public sealed class NUIWidgetTeamCardInfo : NUIWidgetCard
{
    private static readonly Color Waits = new(210, 194, 174);

    /// <summary>The card is drawn anew each second, and after so many seconds shows the other one.</summary>
    private const int Turn = 5;

    private string m_uid = "";
    private int time;

    [Authored] public Node loading { get; set; } = null!;
    [Authored] public Node addSprite { get; set; } = null!;
    [Authored] public Node isFriendObj { get; set; } = null!;
    [Authored] public Node kickOutBtnObj { get; set; } = null!;
    [Authored] public Label nickName { get; set; } = null!;
    [Authored] public Sprite widget { get; set; } = null!;

    /// <summary>The guardian beast, which takes turns with the hero.</summary>
    [Authored] public NShenShouIcon m_pShenShouIcon { get; set; } = null!;

    private static NManagerGame Game => NGlobal.MGame;

    /// <summary>The hero, the player's name, the player as the chat calls them, and the beast or null. A second hero comes without a name.</summary>
    public override void SetData(params object?[] pData)
    {
        var (card, name) = ((RoomGamePlayerCardInfo)pData[0]!, (string)pData[1]!);
        m_uid = (string)pData[2]!;
        SetObjectHide(pData[3] as CompetitorShenShou);
        loading.SetActive(false);
        addSprite.SetActive(false);
        isFriendObj.SetActive(m_uid.Length > 0 && Game.FriendsPackage.IsMyFriend(m_uid));
        kickOutBtnObj.SetActive(m_uid.Length > 0 && Game.MPVEPackage.IsRoomer && m_uid != Game.ManagerChatPackage.GetUserId());
        m_pHeroInfo = NGlobal.HeroInfoList[card.SkinId != 0 ? card.SkinId : card.ActorId];
        if (m_pHeroInfo is { } hero)
            SetActorIcon(hero.UIIcon, card.CardQuality, card.CardStar, card.CardRank, false);
        Write(name, Color.White);
    }

    /// <summary>An empty place: the owner can ask somebody in, others wait.</summary>
    public void Reset()
    {
        bool owns = Game.MPVEPackage.IsRoomer;
        m_uid = "";
        m_pActorParent.SetActive(false);
        m_pShenShouIcon.Node.SetActive(false);
        isFriendObj.SetActive(false);
        kickOutBtnObj.SetActive(false);
        loading.SetActive(!owns);
        addSprite.SetActive(owns);
        Write(NManagerLanguage.TextByKeyAndValue(owns ? "become_onlineField03" : "online_attack_wait"), owns ? Color.White : Waits);
    }

    public void SetAlpha(float a) => widget.Alpha = a;

    /// <summary>Tells of the player in it.</summary>
    public void ActorIconInfoShow()
    {
        if (m_uid.Length > 0)
            UILuaChatPlayerInfoPanel.Open(m_uid);
    }

    private void SetObjectHide(CompetitorShenShou? shenShou)
    {
        bool showsBeast = m_pShenShouIcon.Node.ActiveSelf;
        if (++time >= Turn)
            (time, showsBeast) = (0, !showsBeast);
        showsBeast &= shenShou is { ShenshouId: > 0 };
        m_pActorParent.SetActive(!showsBeast);
        m_pShenShouIcon.Node.SetActive(showsBeast);
        if (showsBeast)
            m_pShenShouIcon.SetShenShouInfo(shenShou!);
    }

    private void Write(string name, Color color)
    {
        (nickName.Text, nickName.Color) = (name, color);
    }
}
