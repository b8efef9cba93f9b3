namespace Server;

/// <summary>
/// What was said lately, by rooms of the chat. It is kept, since the server often stops before the others are back: it runs in the
/// game of whoever plays.
/// </summary>
internal static class LastLines
{
    private const int KeptLines = 50;

    public static IList<Msg> LinesIn(this PlayerStore players, string room) => Read(players, room).OldMsgs;

    public static void Keep(this PlayerStore players, Msg line)
    {
        var talk = Read(players, line.RoomId);
        talk.OldMsgs.Keep(line);
        players.Share(line.RoomId, Wire.Encode(talk));
    }

    public static void Keep(this IList<Msg> lines, Msg line)
    {
        lines.Add(line);
        if (lines.Count > KeptLines)
            lines.RemoveAt(0);
    }

    /// <summary>For a room whose name may be another's later.</summary>
    public static void ForgetLines(this PlayerStore players, string room) => players.Share(room, []);

    private static EnterChatRoomResponse Read(PlayerStore players, string room) =>
        players.Shared(room) is { } bytes ? Wire.Decode<EnterChatRoomResponse>(bytes) : new();
}
