using System.Globalization;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Client.Features;

public sealed partial class NDataManagerChatPackage
{
    private const int ShownHeroes = 4;

    /// <summary>Texts are for people, so letters of all languages stay as they are.</summary>
    private static readonly JsonSerializerOptions Readable = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    private static IEnumerable<OwnedCardInfo> Strongest =>
        NGlobal.MGame.CardInfoPackage.GetOwnedCards().OrderByDescending(hero => hero.FightNum).Take(ShownHeroes);

    /// <summary>A message with its sender. Without a content it is the player's card, with the strongest heroes.</summary>
    public string GetMsgJsonByContent(string content, string roomId, bool isSystem)
    {
        var player = NGlobal.MGame.playerInfo;
        bool card = content.Length == 0;
        return Json(
            ("content", content),
            ("userId", player.UserId),
            ("userLevel", player.Level),
            ("userName", player.NickName),
            ("vipLevel", NGlobal.MGame.Vip.VipLevel),
            ("allFightingNum", MaxFightNum()),
            ("guildId", player.GuildId),
            ("guildName", player.GuildName),
            ("zoneId", NGlobal.MGame.ZoneID),
            ("icon", player.Icon),
            ("iconKuang", player.Iconkuang),
            ("roomId", roomId),
            ("msgType", isSystem ? (int)JqChatType.JqChatType_SYSTEM : GetChatTypeByRoomId(roomId)),
            ("timeStemp", ""),
            ("max_fight_actor", card ? ActorListJson() : ""),
            ("max_fight_shenshou", card ? ShenShouCardJson() : ""));
    }

    /// <summary>The kind of a room such as "Guild:3/70".</summary>
    public static int GetChatTypeByRoomId(string roomId) => (int)(roomId.Split(':')[0] switch
    {
        "World" => JqChatType.JqChatType_WORLD,
        "Guild" => JqChatType.JqChatType_GUILD,
        "GuildWar" => JqChatType.JqChatType_GUILD_WAR,
        "Group" => JqChatType.JqChatType_GROUP,
        _ => JqChatType.JqChatType_Single,
    });

    public long MaxFightNum() => (long)Strongest.Sum(hero => hero.FightNum);

    private static string ActorListJson() => Json([.. Strongest.Select((hero, i) => ($"Actor{i + 1}", (object)Json(
        ("actorId", NGlobal.MGame.CardInfoPackage.GetThisActorSkinIdByCardInfo(hero)),
        ("actorLevel", hero.Level),
        ("actorStar", hero.Star),
        ("actorQuality", hero.Quality))))]);

    private string ShenShouCardJson() => Json(
        ("shenshouId", maxCompetitionShenShouInfo.ShenshouId),
        ("shenshouLevel", maxCompetitionShenShouInfo.Level),
        ("shenshouStar", maxCompetitionShenShouInfo.Star),
        ("shenshouQuality", maxCompetitionShenShouInfo.Quality));

    /// <summary>All values are texts, also numbers and the records within.</summary>
    private static string Json(params (string Key, object Value)[] values) => JsonSerializer.Serialize(
        values.ToDictionary(pair => pair.Key, pair => Convert.ToString(pair.Value, CultureInfo.InvariantCulture)), Readable);
}
