using System.Globalization;

namespace Server;

/// <summary>How the chat calls this server's players and their rooms: "1_1001", "Single:1_1001_1_1002".</summary>
internal static class ChatNames
{
    public const int Zone = 1;

    public static readonly string World = ChatForm.WorldRoom(Zone);

    public static string Of(long player) => ChatForm.Player(Zone, player);

    public static string Guild(int guild) => ChatForm.GuildRoom(Zone, guild);

    public static string Between(long one, long other) => ChatForm.PrivateRoom(Of(one), Of(other));

    /// <summary>The player of such a name, or 0, which nobody has.</summary>
    public static long PlayerOf(string name) =>
        name.Split('_') is [_, var id] && long.TryParse(id, NumberStyles.None, CultureInfo.InvariantCulture, out long player) && name == Of(player) ? player : 0;

    /// <summary>With whom the player talks in such a room; 0 if it isn't one of the player's.</summary>
    public static long PartnerIn(string room, long player) =>
        room.Split('_') is [_, var one, _, var other]
        && long.TryParse(one, NumberStyles.None, CultureInfo.InvariantCulture, out long first)
        && long.TryParse(other, NumberStyles.None, CultureInfo.InvariantCulture, out long second)
        && (first == player || second == player) && first != second && room == Between(first, second) ? first + second - player : 0;
}
