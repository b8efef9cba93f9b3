using System.Globalization;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Server;

/// <summary>What others see of a player, in the form that the client reads: all values are texts.</summary>
internal static class PlayerCard
{
    /// <summary>Texts are for people, so letters of all languages stay as they are.</summary>
    private static readonly JsonSerializerOptions Readable = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    public static string Write(Call call, params (string Key, object Value)[] more)
    {
        var player = call.Player;
        (string Key, object Value)[] card =
        [
            ("userId", player.Id),
            ("userLevel", player.Level),
            ("userName", player.Name),
            ("vipLevel", 0),
            ("allFightingNum", call.PowerOf(player)),
            ("guildId", player.Guild),
            ("guildName", call.Guilds.MineOrNone?.Name ?? ""),
            ("zoneId", ChatRequests.Zone),
            ("icon", player.Icon),
            ("iconKuang", player.Frame),
            .. more,
        ];
        return JsonSerializer.Serialize(card.ToDictionary(pair => pair.Key, pair => Convert.ToString(pair.Value, CultureInfo.InvariantCulture)), Readable);
    }
}
