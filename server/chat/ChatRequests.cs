using System.Globalization;
using System.Text.Json;

namespace Server;

/// <summary>The room in which all players talk. What was said is forgotten when the server stops.</summary>
internal static class ChatRequests
{
    private const string WorldRoom = "World:";
    private const int KeptLines = 50;
    private const int LongestLine = 4000;

    public static void Add(RequestTable table)
    {
        table.Add(Rpcs.LoginChat, (call, _) => new LoginChatResponse { CanLogin = call.IsLoggedIn, EnterRoom = { Enter(call, WorldRoom) } });
        table.Add(Rpcs.EnterChatRoom, (call, request) => Enter(call, request.RoomId));
        table.Add(Rpcs.QuitChatRoom, (_, _) => new QuitChatRoomResponse { Res = true });
        table.Add(Rpcs.SendMsg, Say);
        table.AddSilent(Rpcs.GetPrivateChatList, Rpcs.GetFriends, Rpcs.GetBlackList);
    }

    private static EnterChatRoomResponse Enter(Call call, string room) =>
        room.StartsWith(WorldRoom, StringComparison.Ordinal) && call.IsLoggedIn ? new() { OldMsgs = { call.World.Talk } } : new();

    private static SendMsgResponse Say(Call call, SendMsgRequest request)
    {
        var line = request.Msg ?? new();
        if (!line.RoomId.StartsWith(WorldRoom, StringComparison.Ordinal))
            throw new RefusedException(Desk.NotInTheDemo);
        if (line.Content.Length > LongestLine || Speaker(line.Content) != call.Player.Id.ToString(CultureInfo.InvariantCulture))
            throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, "nobody speaks for others");

        line.UserId = $"{line.RoomId[WorldRoom.Length..]}_{call.Player.Id}";
        line.Time = call.Time.ToUnixTimeMilliseconds();
        call.World.Talk.Enqueue(line);
        if (call.World.Talk.Count > KeptLines)
            call.World.Talk.Dequeue();
        call.World.Push(Pushes.Msg, line);
        return new();
    }

    /// <summary>The client writes the speaker into the line, for the others to show.</summary>
    private static string? Speaker(string content)
    {
        try
        {
            return JsonSerializer.Deserialize<Dictionary<string, string>>(content)?.GetValueOrDefault("userId");
        }
        catch (JsonException)
        {
            return null;
        }
    }
}
