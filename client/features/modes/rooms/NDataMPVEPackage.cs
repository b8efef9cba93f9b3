namespace Client.Features;

/// <summary>The room in which players meet before they fight together, as the server tells it.</summary>
public sealed partial class NDataMPVEPackage : NDataMultiPlayerPackage
{
    private const int Group = 5;

    private LevelChoice? _level;

    /// <summary>This player has opened the room.</summary>
    public bool IsRoomer { get; set; }
    public long RoomerId { get; set; } = -1;

    /// <summary>The owner first.</summary>
    public List<RoomUserInfo> listRoomUser { get; } = [];

    /// <summary>Everybody may join.</summary>
    public bool IsRoomOpen { get; set; } = true;
    public long RealChatRoomId { get; set; }
    public MultiPlayStatus multiStatus { get; set; }

    /// <summary>What the owner has collected of the members' heroes.</summary>
    public Dictionary<long, List<OwnedCardInfo>> dictOwnedCards { get; } = [];

    private static NManagerGame Game => NGlobal.MGame;

    public override void ResetData()
    {
        RoomerId = -1;
        IsRoomer = false;
        Dissolve();
        dictOwnedCards.Clear();
        GetCloseCacheInfo().Clear();
        multiStatus = MultiPlayStatus.MPS_NONE;
    }

    /// <summary>The room with the members that the server has told. Its owner may start before the room's panel is there.</summary>
    public void Enter(bool isRoomer, IEnumerable<RoomUserInfo> members, bool isOpen)
    {
        ResetData();
        multiStatus = MultiPlayStatus.MPS_READY;
        _level = Game.Choice;
        listRoomUser.AddRange(members);
        (IsRoomer, IsRoomOpen) = (isRoomer, isOpen);
        RoomerId = isRoomer ? Game.UserID : listRoomUser.FirstOrDefault()?.UserId ?? -1;
    }

    /// <summary>The owner closes the room, others leave it; tells which it was.</summary>
    public void CancelRoom(Callback<bool> callback)
    {
        if (IsRoomer)
        {
            NRequest.DismissRoom(Game.RoomID, reply => Left(reply.DismissPushData?.RoomId, "DismissRoomResponse roomid error : "));
            return;
        }

        NRequest.ExitRoom(Game.RoomID, reply => Left(reply.RoomId, "exitRoom error : "));

        void Left(string? room, string fault)
        {
            if (string.IsNullOrEmpty(room) || room == Game.RoomID)
                callback(IsRoomer);
            else
                Log.Warning(fault + room);
        }
    }

    /// <summary>All members' heroes have arrived.</summary>
    public bool CanEnterGame() => listRoomUser.TrueForAll(member => dictOwnedCards.ContainsKey(member.UserId));

    /// <summary>The owner's own heroes needn't come from anywhere.</summary>
    public void AddListOwnedCardInfo(RoomUserInfo userinfo)
    {
        if (IsRoomer)
            AddListOwnedCardInfo(userinfo.UserId, OwnHeroes(userinfo));
    }

    public void AddListOwnedCardInfo(long userid, List<OwnedCardInfo> list) => dictOwnedCards.TryAdd(userid, list);

    public bool HaveUser(long userid, int zoneid) => listRoomUser.Exists(member => member.UserId == userid && member.ZoneId == zoneid);

    public void KickOut(long userid, int zoneid)
    {
        if (HaveUser(userid, zoneid))
            NRequest.RequestKickOut(userid, zoneid, reply => CheckUserInfoList(reply.UserId));
    }

    /// <summary>The talk of the room ends for this player.</summary>
    public static void QuitGroupChatRoom(bool notCleanRoomId)
    {
        if (Game.RoomID.Length > 0)
            Game.ManagerChatPackage.QuitSpecifiedRoom(Group, TalkOf(Game.RoomID), null);
        if (!notCleanRoomId)
            Game.RoomID = "";
        NForestRoot.Broadcast("CloseBriefChat");
        UILuaChat.Begin(JqChatType.JqChatType_WORLD);
    }

    public static void EnterGroupChatRoom(string room) => Game.ManagerChatPackage.EnterSpecifiedRoom(Group, TalkOf(room));

    public int GetRoomPlayerCount() => listRoomUser.Count;

    private static string TalkOf(string room) => Game.ManagerChatPackage.GetRoomIdByJqChatType(Group, room, "");

    private static List<OwnedCardInfo> OwnHeroes(RoomUserInfo member) =>
        [.. member.RoomGamePlayerCardInfo.Select(static hero => Game.CardInfoPackage.GetOwnedCardInfo(hero.ActorId)).OfType<OwnedCardInfo>()];

    /// <summary>A member has gone; with the owner the room is.</summary>
    private void CheckUserInfoList(long gone)
    {
        if (gone == RoomerId)
            Dissolve();
        else
            listRoomUser.RemoveAll(member => member.UserId == gone);
    }

    /// <summary>The room is no more, and no battle will come of it.</summary>
    private void Dissolve()
    {
        listRoomUser.Clear();
        NContainerLobby.Instance?.Stay();
    }
}
