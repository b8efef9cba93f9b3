using System.Globalization;

namespace Server;

/// <summary>How the chat calls players and their rooms: "1_1001", "Single:1_1001_1_1002".</summary>
internal static class ChatNames
{
    public const int Zone = 1;

    public static readonly string World = $"World:{Zone}";

    public static string Of(long player) => string.Create(CultureInfo.InvariantCulture, $"{Zone}_{player}");

    public static string Guild(int guild) => string.Create(CultureInfo.InvariantCulture, $"Guild:{Zone}/{guild}");

    /// <summary>The talk of two guilds at war, each by its zone and its number.</summary>
    public static string War((int Zone, int Guild) one, (int Zone, int Guild) other)
    {
        string[] names = [string.Create(CultureInfo.InvariantCulture, $"{one.Zone}/{one.Guild}"), string.Create(CultureInfo.InvariantCulture, $"{other.Zone}/{other.Guild}")];
        Array.Sort(names, StringComparer.Ordinal);
        return "GuildWar:" + string.Join('_', names);
    }

    public static string Room(string room) => "Group:" + room;

    /// <summary>Both sides find the same name.</summary>
    public static string Between(long one, long other)
    {
        string[] names = [Of(one), Of(other)];
        Array.Sort(names, StringComparer.Ordinal);
        return "Single:" + string.Join('_', names);
    }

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
