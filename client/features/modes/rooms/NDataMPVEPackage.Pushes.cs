namespace Client.Features;

/// <summary>What the server tells the members of a room.</summary>
public sealed partial class NDataMPVEPackage
{
    private readonly PushSet _pushes = new();

    private static NManagerNet Net => NManagerNet.Instance;

    public void RegisterPush()
    {
        _pushes.Clear();
        _pushes.Add(
            Net.RegisterPush(Pushes.RoomUserInfoPush, PushRoomUserInfo),
            Net.RegisterPush(Pushes.DismissPushData, PushDismiss),
            Net.RegisterPush(Pushes.StartRoomGamePush, PushStartRoomGame),
            Net.RegisterPush(Pushes.GameData, PullData),
            Net.RegisterPush(Pushes.TimeOutPushData, gone => Lose(gone.UserId)),
            Net.RegisterPush(Pushes.ClientCloseConnectData, gone => Lose(gone.UserId)),
            Net.RegisterPush(Pushes.QuitRoomGameResponse, gone => Lose(gone.UserId)),
            Net.RegisterPush(NManagerNet.ClosePush, (_, _) => SocketClose(), ENetType.Game),
            Net.RegisterPush(Pushes.MPVEKickOutResponse, PushKickOut));
    }

    /// <summary>The player is in no room any more. A battle hears its pushes itself.</summary>
    public void UnRegisterPush()
    {
        if (multiStatus == MultiPlayStatus.MPS_GAME)
            return;

        ResetData();
        _pushes.Clear();
    }

    /// <summary>The room is closed, and all wait until everybody's heroes are known.</summary>
    public void Gather(StartRoomGamePush push)
    {
        SetMembers(push.RoomUserInfo);
        multiStatus = MultiPlayStatus.MPS_START;
        NContainerLobby.Instance?.Leave();
    }

    /// <summary>The owner begins the battle for all.</summary>
    public void BeginLevel(SyncOwnedCards team)
    {
        multiStatus = MultiPlayStatus.MPS_GAME;
        string heroes = Write(team);
        NRequest.RequestGamePush(Game.UserID, (int)EGameDataType.ESyncEnterGame, heroes, (error, results) =>
        {
            // A server that changes nothing needn't repeat them.
            if (error == 0)
                BeginLevel(Wire.Decode<GamePushResponse>(results.FirstOrDefault()).Data is { Data: { Length: > 0 } told } ? told : heroes);
        }, (int)RoomGameType.MPVE);
    }

    private void PushRoomUserInfo(RoomUserInfoPush push)
    {
        SetMembers(push.RoomUserInfo);
        if (push.HasLevelId)
            Game.SelectLevelID = push.LevelId;
        if (push.HasIsOpen)
            IsRoomOpen = push.IsOpen;
    }

    private void PushDismiss(DismissPushData push)
    {
        if (push.RoomId == Game.RoomID)
            Dissolve();
    }

    /// <summary>The owner has started: everybody shows the owner their heroes.</summary>
    private void PushStartRoomGame(StartRoomGamePush push)
    {
        if (multiStatus == MultiPlayStatus.MPS_NONE)
            return;

        Gather(push);
        RealChatRoomId = push.RealChatRoomId >= 1 ? push.RealChatRoomId : -1;
        if (listRoomUser.Find(static member => member.UserId == Game.UserID) is { } own)
        {
            var heroes = new SyncOwnedCards { UserId = { Game.UserID }, ListCard = { OwnHeroes(own) } };
            NRequest.RequestGamePush(Game.UserID, (int)EGameDataType.ESyncOwnedCard, Write(heroes), null, (int)RoomGameType.MPVE);
        }

        QuitGroupChatRoom(true);
    }

    private void PullData(GameData push)
    {
        if (multiStatus != MultiPlayStatus.MPS_START)
            return;

        if (push.DataType == EGameDataType.ESyncEnterGame)
        {
            multiStatus = MultiPlayStatus.MPS_GAME;
            BeginLevel(push.Data);
        }
        else if (push.DataType == EGameDataType.ESyncOwnedCard && IsRoomer && Read(push.Data) is { UserId: [var owner, ..] } heroes)
        {
            AddListOwnedCardInfo(owner, [.. heroes.ListCard]);
        }
    }

    /// <summary>Everybody fights with the heroes as the server tells them, so that all fight the same battle. The player may have looked at other levels meanwhile.</summary>
    private void BeginLevel(string told)
    {
        // The battle's rules go by the team that was chosen last, which must be the same one for everybody.
        (Game.Choice, Game.nowPlayerTeam) = (_level ?? Game.Choice, PlayerTeamIndex.PlayerTeam_Mpve);
        var team = Read(told);
        NRequest.RequestMPVELevelStart([.. team.ListCard], [.. team.UserId], NamesOf(team.UserId), [.. team.ZoneId], team.OwnedShenShouInfo ?? new());
    }

    /// <summary>Messages travel as text between members.</summary>
    private static string Write(SyncOwnedCards cards) => Convert.ToBase64String(Wire.Encode(cards));

    private static SyncOwnedCards Read(string data) => Wire.Decode<SyncOwnedCards>(Convert.FromBase64String(data));

    /// <summary>A room has its owner at least, so a message without members doesn't tell of them.</summary>
    private void SetMembers(IReadOnlyCollection<RoomUserInfo> members)
    {
        if (members.Count == 0)
            return;

        listRoomUser.Clear();
        listRoomUser.AddRange(members);
    }

    private List<string> NamesOf(IEnumerable<long> users) =>
        [.. users.Select(user => listRoomUser.Find(member => member.UserId == user)?.NickName ?? "")];

    /// <summary>The battle knows its players by the zones that the room has told, which needn't be one and the same.</summary>
    private void Lose(long player)
    {
        if (multiStatus == MultiPlayStatus.MPS_GAME)
            AddClosePlayer(player, listRoomUser.Find(member => member.UserId == player)?.ZoneId ?? Game.ZoneID);
        else
            CheckUserInfoList(player);
    }

    private void PushKickOut(MPVEKickOutResponse push)
    {
        if (multiStatus == MultiPlayStatus.MPS_NONE)
            return;

        if (push.UserId != Game.UserID)
        {
            CheckUserInfoList(push.UserId);
            return;
        }

        QuitGroupChatRoom(false);
        ResetData();
        UIOnLineTeam.BackToRooms();
        NContainerLobby.Instance?.CreateInfo(NManagerLanguage.TextByKeyAndValue("online_roomer_be_kickout"), EMessageType.EMT_ONEBTN);
    }

    /// <summary>The connection to the room is lost, and with it the room.</summary>
    private void SocketClose()
    {
        AddClosePlayer(Game.UserID, Game.ZoneID);
        bool inLobby = NGlobal.MScene.TopSceneName() == NManagerScene.Lobby;
        if (!inLobby && !Game.IsInGame)
            return;

        if (!inLobby)
        {
            Game.IsOnline = false;
            Net.Close(ENetType.Lobby);
        }

        Views.Ask(NManagerLanguage.TextByKeyAndValue("online_error_neterror"), EMessageType.EMT_ONEBTN, () =>
        {
            if (inLobby)
                NContainerLobby.Instance?.ReturnHomePage();
            else
                NGlobal.MScene.LeaveLostRoom();
        });
    }
}
