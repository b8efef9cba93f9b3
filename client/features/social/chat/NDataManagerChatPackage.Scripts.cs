namespace Client.Features;

/// <summary>What scripts with a chat of their own can ask besides.</summary>
public sealed partial class NDataManagerChatPackage
{
    /// <summary>Kept while the program runs, whoever plays.</summary>
    private static readonly Dictionary<string, int> inviteTimesList = [];

    /// <summary>A note of the scripts'.</summary>
    public bool IsForbid { get; set; }

    /// <summary>The lines of one kind of rooms as they came in. Private rooms and groups have lists of their own.</summary>
    public List<ContentMsg>? GetOneTypeMsgListByType(int type) => (JqChatType)type is JqChatType.JqChatType_Single or JqChatType.JqChatType_GROUP
        || !Enum.IsDefined((JqChatType)type) ? null : Room((JqChatType)type, "");

    public List<ContentMsg> GetSingleMsgList(string roomId) => toSingleMsg.GetValueOrDefault(roomId, []);

    public List<ContentMsg> GetGroupMsgList(string roomId) => toGroupMsg.GetValueOrDefault(roomId, []);

    /// <summary>A made-up answer with ten lines of the player, for scripts that try out how they look.</summary>
    public EnterChatRoomResponse MockGetJqChatInfoResponse()
    {
        string room = GetRoomIdByJqChatType((int)JqChatType.JqChatType_WORLD);
        return new()
        {
            OldMsgs =
            {
                Enumerable.Range(0, 10).Select(i => new Msg
                {
                    UserId = GetUserId(), RoomId = room, Time = 111,
                    Content = GetMsgJsonByContent($"{NGlobal.MGame.playerInfo.NickName} Say :  [dk]{i}", room, isSystem: false),
                }),
            },
        };
    }

    /// <summary>Reads RRGGBB or RRGGBBAA; null if it is neither.</summary>
    public static Color? HexToColor(string hex) => Color.TryParse(hex, out var color) ? color : null;

    /// <summary>Counts invitations. A count that is there stays until it is removed.</summary>
    public static void SetInviteTimes(string keyId, int times) => inviteTimesList.TryAdd(keyId, times);

    public static int GetInviteTimesById(string keyId) => inviteTimesList.GetValueOrDefault(keyId);

    public static void RemoveInviteTimeByKeyId(string keyId) => inviteTimesList.Remove(keyId);

    public static void RemoveAllInviteTime() => inviteTimesList.Clear();
}
