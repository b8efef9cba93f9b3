using System.Text.Json;

namespace Server;

/// <summary>The room in which all players talk. What was said is forgotten when the server stops.</summary>
internal static class ChatRequests
{
    public const int Zone = 1;

    private const int KeptLines = 50;
    private const int LongestLine = 1000;

    private static readonly string WorldRoom = $"World:{Zone}";

    public static void Add(RequestTable table)
    {
        table.Add(Rpcs.LoginChat, (call, _) => new LoginChatResponse { CanLogin = call.IsLoggedIn, EnterRoom = { Enter(call, WorldRoom) } });
        table.Add(Rpcs.EnterChatRoom, (call, request) => Enter(call, request.RoomId));
        table.Add(Rpcs.QuitChatRoom, (_, _) => new QuitChatRoomResponse { Res = true });
        table.Add(Rpcs.SendMsg, Say);
        table.AddSilent(Rpcs.GetPrivateChatList, Rpcs.GetFriends, Rpcs.GetBlackList);
    }

    private static EnterChatRoomResponse Enter(Call call, string room) =>
        room == WorldRoom && call.IsLoggedIn ? new() { OldMsgs = { call.World.Talk } } : new();

    private static SendMsgResponse Say(Call call, SendMsgRequest request)
    {
        if (request.Msg?.RoomId != WorldRoom)
            throw new RefusedException(Desk.NotInTheDemo);

        var line = new Msg
        {
            RoomId = WorldRoom,
            UserId = $"{Zone}_{call.Player.Id}",
            Time = call.Time.ToUnixTimeMilliseconds(),
            Content = SignedBy(call, request.Msg.Content),
        };
        call.World.Talk.Enqueue(line);
        if (call.World.Talk.Count > KeptLines)
            call.World.Talk.Dequeue();
        call.World.Presence.Tell(Pushes.Msg, line);
        return new();
    }

    /// <summary>The client writes who speaks beside what is said. Only what is said counts here.</summary>
    private static string SignedBy(Call call, string message)
    {
        try
        {
            var said = JsonSerializer.Deserialize<Dictionary<string, string>>(message) ?? [];
            return PlayerCard.Write(call, ("content", said["content"].Within(LongestLine)), ("msgType", int.Parse(said.GetValueOrDefault("msgType", "1"))));
        }
        catch (Exception fault) when (fault is JsonException or KeyNotFoundException or FormatException or OverflowException)
        {
            throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, fault.Message);
        }
    }
}
