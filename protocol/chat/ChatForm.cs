using System.Globalization;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Protocol;

/// <summary>How the chat writes down players, guilds and rooms, and what it tells of them. Both ends must write the same.</summary>
public static class ChatForm
{
    /// <summary>Texts are for people, so letters of all languages stay as they are.</summary>
    private static readonly JsonSerializerOptions Readable = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    public static string Player(long zone, long player) => string.Create(CultureInfo.InvariantCulture, $"{zone}_{player}");

    public static string Guild(int zone, int guild) => string.Create(CultureInfo.InvariantCulture, $"{zone}/{guild}");

    public static string WorldRoom(int zone) => string.Create(CultureInfo.InvariantCulture, $"World:{zone}");

    public static string GuildRoom(int zone, int guild) => "Guild:" + Guild(zone, guild);

    /// <summary>The talk of those who meet in a battle room.</summary>
    public static string GroupRoom(string room) => "Group:" + room;

    public static string PrivateRoom(string player, string other) => Shared("Single:", player, other);

    /// <summary>The talk of two guilds at war.</summary>
    public static string WarRoom(string guild, string other) => Shared("GuildWar:", guild, other);

    /// <summary>A record whose values are all texts, also numbers and the records within.</summary>
    public static string Record(params (string Key, object Value)[] values) =>
        JsonSerializer.Serialize(values.ToDictionary(static pair => pair.Key, static pair => Convert.ToString(pair.Value, CultureInfo.InvariantCulture)), Readable);

    /// <summary>Both sides find the same name; there is none for one alone.</summary>
    private static string Shared(string kind, string one, string other) =>
        one.Length == 0 || other.Length == 0 || one == other ? ""
        : string.CompareOrdinal(one, other) < 0 ? $"{kind}{one}_{other}" : $"{kind}{other}_{one}";
}
