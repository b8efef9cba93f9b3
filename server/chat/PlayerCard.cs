namespace Server;

/// <summary>What others see of a player, in the form that the client reads.</summary>
internal static class PlayerCard
{
    private const int ShownHeroes = 4;

    public static string CardOf(this Call call, Player player, params (string Key, object Value)[] more) =>
    ChatForm.Record([
        ("userId", player.Id),
        ("userLevel", player.Level),
        ("userName", player.Name),
        ("vipLevel", call.VipLevelOf(player)),
        ("allFightingNum", call.PowerOf(player)),
        ("guildId", player.Guild),
        ("guildName", call.Guilds.Find(player.Guild)?.Name ?? ""),
        ("zoneId", ChatNames.Zone),
        ("icon", player.Icon),
        ("iconKuang", player.Frame),
        .. more,
    ]);

    /// <summary>Somebody of a guild whom the server plays.</summary>
    public static string Of(Guild guild, long id, Villager one, params (string Key, object Value)[] more) =>
    ChatForm.Record([
        ("userId", id),
        ("userLevel", one.Level),
        ("userName", one.Name),
        ("vipLevel", 0),
        ("allFightingNum", 0),
        ("guildId", guild.Id),
        ("guildName", guild.Name),
        ("zoneId", ChatNames.Zone),
        ("icon", one.Icon),
        ("iconKuang", one.Frame),
        .. more,
    ]);

    public static IEnumerable<string> Cards(this Call call, IEnumerable<long> players) =>
        players.Select(call.World.Players.Find).OfType<Player>().Select(player => call.CardOf(player));

    /// <summary>The strongest heroes, for those who want to know more of a player.</summary>
    public static string HeroesOf(this Call call, Player player) => ChatForm.Record([.. Strongest(call, player).Select((hero, i) => ($"Actor{i + 1}", (object)ChatForm.Record([
        ("actorId", hero.ActorId), ("actorLevel", hero.Level), ("actorStar", hero.Star), ("actorQuality", hero.Quality),
    ])))]);

    /// <summary>The guardian beast of the arena's defence; nothing without one.</summary>
    public static string BeastOf(this Call call, Player player) => call.ArenaBeast(player) is { } beast
        ? ChatForm.Record([("shenshouId", beast.ShenshouId), ("shenshouLevel", beast.Level), ("shenshouStar", beast.Star), ("shenshouQuality", beast.Quality)])
        : "";

    public static CompetitorShenShou? ArenaBeast(this Call call, Player player) =>
        call.GuardianOutline(player, TeamRequests.TeamOf(player, PlayerTeamIndex.PlayerTeam_Pvp_Defend));

    /// <summary>When the player was last there, in seconds; 0 for one who is.</summary>
    public static long LastSeen(this Call call, Player player) => call.World.Presence.IsHere(player.Id) ? 0 : player.Seen;

    private static IEnumerable<OwnedCardInfo> Strongest(Call call, Player player) =>
        player.Heroes.Select(hero => call.Card(player, hero)).OrderByDescending(hero => hero.FightNum).Take(ShownHeroes);
}
