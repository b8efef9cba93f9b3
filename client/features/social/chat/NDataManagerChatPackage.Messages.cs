using System.Globalization;

namespace Client.Features;

public sealed partial class NDataManagerChatPackage
{
    private static List<OwnedCardInfo> Strongest => NGlobal.MGame.CardInfoPackage.GetMaxFightNumberFourCard();

    /// <summary>A message with its sender. Without a content it is the player's card, with the strongest heroes.</summary>
    public string GetMsgJsonByContent(string content, string roomId, bool isSystem)
    {
        var player = NGlobal.MGame.playerInfo;
        bool card = content.Length == 0;
        return ChatForm.Record(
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

    /// <summary>A message of the player, for the server to pass on.</summary>
    public Msg GetContentInfo(string content, string roomId, bool isSystem) =>
        new() { UserId = GetUserId(), RoomId = roomId, Time = 0, Content = GetMsgJsonByContent(content, roomId, isSystem) };

    /// <summary>Reads what <see cref="GetMsgJsonByContent"/> has written; null if the text is something else.</summary>
    public ContentMsg? contentMsg(string jsonString, string roomId, long timeStemp)
    {
        if (ChatBody.Read(jsonString) is not { } message)
            return null;

        (message.roomId, message.msgType, message.timeStemp) = (roomId, GetChatTypeByRoomId(roomId), timeStemp);
        return message;
    }

    /// <summary>Stands in for a player of whom only the number is known, such as "3_1001".</summary>
    public ContentMsg GetStrangerData(string uid)
    {
        string[] numbers = uid.Split('_');
        return new()
        {
            zoneId = int.Parse(numbers[0], CultureInfo.InvariantCulture),
            userId = long.Parse(numbers[^1], CultureInfo.InvariantCulture),
            userName = NManagerLanguage.TextByKeyAndValue("chat_IdStranger"),
            icon = "c001",
            iconkuang = "c2bgk1",
            actorList = [],
            shenshouInfo = [],
        };
    }

    /// <summary>Reckoned in single precision, as everywhere.</summary>
    public long MaxFightNum() => (long)Strongest.Aggregate(0f, static (sum, hero) => sum + hero.FightNum);

    public static string ActorListJson() => ChatForm.Record([.. Strongest.Select((hero, i) => ($"Actor{i + 1}", (object)ChatForm.Record(
        ("actorId", NGlobal.MGame.CardInfoPackage.GetThisActorSkinIdByCardInfo(hero)),
        ("actorLevel", hero.Level),
        ("actorStar", hero.Star),
        ("actorQuality", hero.Quality))))]);

    public string ShenShouCardJson() => ChatForm.Record(
        ("shenshouId", maxCompetitionShenShouInfo.ShenshouId),
        ("shenshouLevel", maxCompetitionShenShouInfo.Level),
        ("shenshouStar", maxCompetitionShenShouInfo.Star),
        ("shenshouQuality", maxCompetitionShenShouInfo.Quality));

    /// <summary>A player's card, or the number of a stranger; null if it can't be read.</summary>
    internal ContentMsg? ReadUser(string json) =>
        json.Contains("userName", StringComparison.Ordinal) ? ChatBody.Read(json) : ChatBody.Read(json, body => GetStrangerData(body.Text("userId")));
}
