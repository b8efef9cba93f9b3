namespace Client.Features;

/// <summary>What was said, by rooms.</summary>
public sealed partial class NDataManagerChatPackage
{
    private readonly List<ContentMsg> toWorldMsg = [];
    private readonly List<ContentMsg> toSystemMsg = [];
    private readonly List<ContentMsg> toGuildMsg = [];
    private readonly List<ContentMsg> toGuildWarMsg = [];

    /// <summary>What the player's guild says among itself while a war is on.</summary>
    private readonly List<ContentMsg> toGuildWarMsgMe = [];

    /// <summary>World, system and guild in one.</summary>
    private readonly List<ContentMsg> toNoPrivateChatMsg = [];

    private readonly Dictionary<string, List<ContentMsg>> toSingleMsg = [];
    private readonly Dictionary<string, List<ContentMsg>> toGroupMsg = [];

    /// <summary>All groups in one, with marks where the player entered or left them.</summary>
    private readonly List<ContentMsg> toAllGroupMsg = [];

    private readonly HashSet<JqChatType> enteredRoom = [];

    /// <summary>The private rooms whose earlier lines are here.</summary>
    private readonly HashSet<string> _enteredTalks = [];

    private int NEW_MSG_MAX_COUNT;

    public void ClearAllMsg()
    {
        foreach (var list in (List<ContentMsg>[])[toWorldMsg, toSystemMsg, toGuildMsg, toGuildWarMsg, toGuildWarMsgMe, toNoPrivateChatMsg, toAllGroupMsg])
            list.Clear();
        toSingleMsg.Clear();
        toGroupMsg.Clear();
        enteredRoom.Clear();
        _enteredTalks.Clear();
    }

    /// <summary>Takes a message in, unless it can't be read or the player has blocked its sender.</summary>
    public void PublicAddNewMsg(Msg newMsg, bool notify)
    {
        if (File(newMsg, notify) is not { } message || !notify)
            return;

        Hear(message);
        TellUnread();
    }

    /// <summary>A view of one kind of rooms, by time.</summary>
    public List<ContentMsg> GetOneTypeMsgArrayList(int type) => ByTime(Room((JqChatType)type, "")
        .Where(message => !IsBlocked(message))
        .Where(message => type == (int)JqChatType.JqChatType_GUILD_WAR || message.msgType != (int)JqChatType.JqChatType_GUILD || IsOfOwnGuild(message)));

    public List<ContentMsg> GetSingleMsgArrayList(string roomId) => ByTime(toSingleMsg.GetValueOrDefault(roomId, []).Where(message => !IsBlocked(message)));

    /// <param name="roomId">Empty for all groups.</param>
    public List<ContentMsg> GetGroupMsgArrayList(string roomId) => ByTime(roomId.Length == 0 ? toAllGroupMsg : toGroupMsg.GetValueOrDefault(roomId, []));

    public void InitState() => enteredRoom.UnionWith([JqChatType.JqChatType_SYSTEM, JqChatType.JqChatType_WORLD]);

    public bool HasInitChatRoom(int roomType) => enteredRoom.Contains((JqChatType)roomType);

    public void ClearOneTypeChatRoom(int roomType, string roomId)
    {
        var type = (JqChatType)roomType;
        if (type == JqChatType.JqChatType_GROUP)
        {
            toGroupMsg.Remove(roomId);
            MarkRead(roomId);
        }
        else if (type != JqChatType.JqChatType_Single)
        {
            Room(type, roomId).Clear();
            if (type == JqChatType.JqChatType_GUILD_WAR)
                toGuildWarMsgMe.Clear();
            enteredRoom.Remove(type);
            // There is one such room at a time, so it may be left without its name.
            foreach (string room in _unread.Where(room => GetChatTypeByRoomId(room) == roomType).ToArray())
                MarkRead(room);
        }
    }

    private static bool IsAtWar => NGlobal.MGame.FightGuildPackage.EnemyGuildId != 0;

    private static List<ContentMsg> ByTime(IEnumerable<ContentMsg> messages) => [.. messages.OrderBy(message => message.timeStemp)];

    private static bool IsBlocked(ContentMsg message) => NGlobal.MGame.FriendsPackage.IsBlocked(message.Key);

    private static bool IsOfOwnGuild(ContentMsg message) => message.guildId >= 1 && message.guildId == NGlobal.MGame.playerInfo.GuildId;

    /// <summary>Private rooms and groups come into being when they are first asked for.</summary>
    private List<ContentMsg> Room(JqChatType type, string roomId) => type switch
    {
        JqChatType.JqChatType_Single => Of(toSingleMsg, roomId),
        JqChatType.JqChatType_GROUP => Of(toGroupMsg, roomId),
        JqChatType.JqChatType_WORLD => toWorldMsg,
        JqChatType.JqChatType_SYSTEM => toSystemMsg,
        JqChatType.JqChatType_GUILD => IsAtWar ? toGuildWarMsgMe : toGuildMsg,
        JqChatType.JqChatType_GUILD_WAR => toGuildWarMsg,
        JqChatType.JqChatType_WORLD_EX => toNoPrivateChatMsg,
        _ => [],
    };

    private static List<ContentMsg> Of(Dictionary<string, List<ContentMsg>> rooms, string roomId)
    {
        if (!rooms.TryGetValue(roomId, out var room))
            rooms[roomId] = room = [];
        return room;
    }

    private ContentMsg? File(Msg said, bool isNew)
    {
        if (contentMsg(said.Content, said.RoomId, said.Time) is not { } message || IsBlocked(message))
            return null;

        var room = Room((JqChatType)message.msgType, message.roomId);
        foreach (var list in PlacesFor(message, room, isNew))
            list.Add(message);
        Trim(room);
        Trim(toSystemMsg);
        Trim(toWorldMsg);
        return message;
    }

    /// <summary>The system speaks without a user, and guilds keep to themselves.</summary>
    private List<ContentMsg>[] PlacesFor(ContentMsg message, List<ContentMsg> room, bool isNew) => ((JqChatType)message.msgType, message.userId != 0) switch
    {
        (JqChatType.JqChatType_GUILD_WAR, _) => IsOfOwnGuild(message) ? [toGuildMsg, room] : [room],
        (JqChatType.JqChatType_GUILD, _) when !IsOfOwnGuild(message) => [],
        (JqChatType.JqChatType_GUILD, false) => [toGuildMsg],
        (JqChatType.JqChatType_GUILD, true) when !IsAtWar => [room, toNoPrivateChatMsg],
        (JqChatType.JqChatType_GUILD, true) => isNew ? [room, toGuildWarMsg, toGuildMsg, toNoPrivateChatMsg] : [room, toGuildWarMsg],
        (JqChatType.JqChatType_GROUP, true) => [room, toAllGroupMsg],
        (JqChatType.JqChatType_GROUP, false) => [toSystemMsg, toAllGroupMsg],
        (JqChatType.JqChatType_Single, true) => [room],
        (JqChatType.JqChatType_WORLD, true) => [room, toNoPrivateChatMsg],
        (JqChatType.JqChatType_WORLD, false) => [toSystemMsg, toNoPrivateChatMsg],
        _ => [toSystemMsg],
    };

    private void Trim(List<ContentMsg> room)
    {
        if (room.Count == 0 || room.Count < NEW_MSG_MAX_COUNT)
            return;

        room.RemoveAt(0);
        if (room == toWorldMsg && toNoPrivateChatMsg.Count > 0)
            toNoPrivateChatMsg.RemoveAt(0);
    }
}
