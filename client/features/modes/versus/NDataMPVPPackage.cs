namespace Client.Features;

/// <summary>A room in which two players meet as opponents. Scripts show it and hear here what happens in it.</summary>
public sealed partial class NDataMPVPPackage : NDataMultiPlayerPackage
{
    private const int GoodQuality = 40;

    private readonly SimplePlayerInfo?[] m_roomPlayerInfos = new SimplePlayerInfo?[Titles];
    private readonly bool[] m_roomPlayerWait = new bool[Titles];
    private readonly Dictionary<MPVPEventStatus, ScriptFunction> m_eventDelegates = [];

    public MPVPTitle RoomTitle { get; private set; }
    public bool IsRoomOwner => RoomTitle == MPVPTitle.Owner;
    public MPVPTitle RoomOtherTitle => IsRoomOwner ? MPVPTitle.Guester : MPVPTitle.Owner;

    /// <summary>Both players wait for the choice of heroes.</summary>
    public bool BothWait => m_roomPlayerWait[(int)MPVPTitle.Owner] && m_roomPlayerWait[(int)MPVPTitle.Guester];

    public string RoomId
    {
        get => Game.RoomID;
        set => Game.RoomID = value;
    }

    private static NManagerGame Game => NGlobal.MGame;

    /// <summary>The battle has begun, and the room is over.</summary>
    public override void ResetData() => RoomTitle = MPVPTitle.None;

    /// <summary>Begins anew, before the player opens a room or comes into one.</summary>
    public void InitStatus()
    {
        RoomId = "";
        RoomTitle = MPVPTitle.None;
        Array.Clear(m_roomPlayerInfos);
        Array.Clear(m_roomPlayerWait);
        ForgetCards();
        m_eventDelegates.Clear();
        GetCloseCacheInfo().Clear();
        UnRegisterPush();
    }

    /// <summary>The player has a team of good heroes.</summary>
    public bool CanMPVP() => Game.CardInfoPackage.GetQualityCardCount(GoodQuality) >= TeamSize;

    public void CreateRoom(ScriptFunction callback) => NRequest.CreateMPVPRoom(room =>
    {
        RoomTitle = MPVPTitle.Owner;
        RoomId = room;
        NManagerNet.Instance.UpdateCommonData();
        RegisterPush();
        callback();
    });

    public void EnterRoom(string roomId, ScriptFunction callback)
    {
        RoomId = roomId;
        NManagerNet.Instance.UpdateCommonData();
        NRequest.EnterMPVPRoom(roomId, room =>
        {
            RoomTitle = MPVPTitle.Guester;
            RegisterPush();
            HandleEnterRoom(room);
            callback();
        });
    }

    public SimplePlayerInfo? GetPlayerInfo(MPVPTitle title) => m_roomPlayerInfos[(int)title];

    /// <summary>Both players are there.</summary>
    public bool CanStart() => GetPlayerInfo(MPVPTitle.Owner) != null && GetPlayerInfo(MPVPTitle.Guester) != null;

    /// <summary>This player is ready for the choice of heroes. It can begin as soon as both are.</summary>
    public void StartWait()
    {
        Tell(EGameDataType.EMPVPWait, "");
        SetWait(RoomTitle);
    }

    /// <summary>The owner lets the choice of heroes begin.</summary>
    public void StartSelect()
    {
        if (IsRoomOwner)
            NRequest.StartMPVPSelectActor(HandleSelectActor);
        else
            Log.Warning("RoomGuester start select");
    }

    /// <summary>The owner lets the server set up both teams.</summary>
    public void Ready()
    {
        GetCloseCacheInfo().Clear();
        if (IsRoomOwner)
            NRequest.ReadyMPVP(IdsOf(MPVPTitle.Owner), IdsOf(MPVPTitle.Guester), HandleReady);
    }

    /// <summary>Begins the battle, of which both ends have the same start.</summary>
    public void StartGame()
    {
        (Game.SelectLevelID, Game.SelectLevelType) = (NConstValue.PVPLevelID, LevelType.ELTypeMPVP);
        if (GetPlayerInfo(MPVPTitle.Owner) is not { } owner || GetPlayerInfo(MPVPTitle.Guester) is not { } guest)
            return;

        NRequest.StartGame(new()
        {
            gameType = EGameType.EGT_MPVP,
            userids = [owner.UserId, guest.UserId],
            usernames = [owner.NickName, guest.NickName],
            zoneIds = [owner.ZoneId, guest.ZoneId],
            playerCardInfo = [.. CardsOf(MPVPTitle.Owner)],
            enemyPlayerCardInfo = [.. CardsOf(MPVPTitle.Guester)],
            playerTreasureProperty = m_pPlayerCardTreasureProperty,
            Rules = new(NConstValue.PVPLevelID, LevelType.ELTypeMPVP, (int)PlayerTeamIndex.PlayerTeam_None, HaveShenShou: false),
        });
    }

    /// <summary>The owner closes the room, the guest leaves it; tells which it was.</summary>
    public void CancelRoom(Callback<bool> callback)
    {
        if (IsRoomOwner)
            NRequest.DismissMPVPRoom(Left);
        else
            NRequest.ExitMPVPRoom(Left);

        void Left()
        {
            bool owned = IsRoomOwner;
            RoomId = "";
            Exit();
            callback(owned);
        }
    }

    /// <summary>Each event has one listener.</summary>
    public void RegisterEvent(MPVPEventStatus status, ScriptFunction callback) => m_eventDelegates[status] = callback;

    private static void Tell(EGameDataType type, string data) => NRequest.RequestGamePush(Game.UserID, (int)type, data, null, (int)RoomGameType.MPVP);

    private void SetWait(MPVPTitle title)
    {
        m_roomPlayerWait[(int)title] = true;
        if (BothWait)
            SendEvent(MPVPEventStatus.ReadySelectActor);
    }

    private void SendEvent(MPVPEventStatus status)
    {
        if (m_eventDelegates.TryGetValue(status, out var heard))
            heard();
        else
            Log.Info($"sendEvent : {status} not delegate");
    }
}
