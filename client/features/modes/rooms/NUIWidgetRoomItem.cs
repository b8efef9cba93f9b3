/*
 * Shows one open room and starts the way into it. SetData keeps the room and its level, and
 * EnterRoom later decides by these whether there is a place and whether CheckHeart is asked.
 * Choose then writes level and room into the shared Game state and requests the team; the request
 * to join isn't sent from here.
 */
namespace Client.Features;

/// <summary>A room in the list: its level, its owner, how many are there, and the way in.</summary>
public sealed class NUIWidgetRoomItem : NUIWidgetCard
{
    /// <summary>
    /// With 3 players the button is ready; with 4 it isn't, and EnterRoom only shows a tip.
    /// </summary>
    private const int Places = 4;

    private RoomGameInfo info = new();
    private UIOnLineSelectRoom? selectroom;
    /// <summary>
    /// Null before SetData or for an unknown level; EnterRoom then does nothing.
    /// </summary>
    private NMapInfo? _level;

    [Authored] public Label playerNickName { get; set; } = null!;
    [Authored] public Label levelQuality { get; set; } = null!;
    [Authored] public Label levelNickName { get; set; } = null!;
    [Authored] public Label needHeart { get; set; } = null!;
    [Authored] public Label haveCount { get; set; } = null!;
    [Authored] public Label curPlayerNumber { get; set; } = null!;
    [Authored] public Button join { get; set; } = null!;

    private static NManagerGame Game => NGlobal.MGame;

    /// <summary>
    /// Needs two entries: the room, and the list's view, which may be null.
    /// </summary>
    public override void SetData(params object?[] pData)
    {
        (info, selectroom) = ((RoomGameInfo)pData[0]!, pData[1] as UIOnLineSelectRoom);
        m_pUIDragScrollView = selectroom?.m_dragScrollView;
        playerNickName.Text = info.OwnerName;
        // A skin goes before the main card; SkinId 0 means there is none.
        m_pHeroInfo = NGlobal.HeroInfoList[info.SkinId != 0 ? info.SkinId : info.OwnerMainCardId];
        if (m_pHeroInfo is { } hero)
            SetActorIcon(hero.UIIcon, info.OwnerMainCardQuality, info.OwnerMainCardStar, info.OwnerMainCardLevel, false);

        join.ShowReady(info.CurrentPerson < Places, "btn_positive");
        _level = NGlobal.MapInfoList[info.LevelId];
        if (_level is not { } level)
            return;

        levelNickName.Text = level.Name;
        needHeart.Text = level.OtherHeartReq.AsText();
        if ((LevelType)level.type != LevelType.ELTypeBecome)
            return;

        levelQuality.Text = Game.GetQuiltyStrByQuality(level.level);
        // Without a limit there is nothing to count.
        int most = NGlobal.SysConfig.GetIntConfigValue("highRewardCount");
        // With a limit of 10, 3 battles played show 7, and 12 show 0 rather than -2.
        haveCount.Text = most == 0 ? ""
            : NManagerLanguage.TextByKeyAndValue("become_onlineCompleteNum", Math.Max(0, most - Game.BecomePackage.GetBecomeDailyPlayedCount(info.BecomeId)));
        curPlayerNumber.Text = $"{info.CurrentPerson}/{Places}";
    }

    public void EnterRoom()
    {
        if (info.CurrentPerson >= Places)
            Views.Tip("online_error_full");
        else if (_level is { } level)
            NContainerLobby.Instance?.CheckHeart(level.OtherHeartReq, () => Choose(level));
    }

    private void Choose(NMapInfo level)
    {
        selectroom?.StopRenewal();
        (Game.SelectLevelID, Game.SelectLevelType) = (info.LevelId, (LevelType)level.type);
        if (Game.SelectLevelType == LevelType.ELTypeBecome)
            Game.SelectBecomeID = info.BecomeId;
        // Level and room are set before the team is requested, since RequestMPVELevelStart later
        // reads them from Game.
        Game.RoomID = info.RoomId;
        NRequest.RequestPlayerTeam((int)PlayerTeamIndex.PlayerTeam_Mpve, false);
    }
}
