namespace Server;

/// <summary>
/// What was said lately between two players. It is kept, since the server often stops before the other one is back: it runs in the
/// game of whoever plays.
/// </summary>
internal static class Whispers
{
    private const int KeptLines = 50;

    public static IEnumerable<Msg> In(PlayerStore players, string room) => Read(players, room).OldMsgs;

    public static void Add(PlayerStore players, Msg line)
    {
        var talk = Read(players, line.RoomId);
        talk.OldMsgs.Add(line);
        if (talk.OldMsgs.Count > KeptLines)
            talk.OldMsgs.RemoveAt(0);
        players.Share(line.RoomId, Wire.Encode(talk));
    }

    private static EnterChatRoomResponse Read(PlayerStore players, string room) =>
        players.Shared(room) is { } bytes ? Wire.Decode<EnterChatRoomResponse>(bytes) : new();
}
