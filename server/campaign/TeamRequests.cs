/*
 * Keeps which heroes, positions and guardian beast a player sends into each mode, and turns a team
 * into the heroes who fight. TeamOf takes the entry saved in Player.Teams, or else makes up a
 * default without saving it. The heroes are text, ids parted by semicolons, which Members resolves
 * anew on each use against the player's heroes and the day's hired guest.
 */
namespace Server;

internal static class TeamRequests
{
    public const int TeamSize = 4;
    public const int LongestText = 200;

    public static void Add(RequestTable table)
    {
        table.Add(Rpcs.PlayerTeam, (call, request) => Saved(call.Player, request.TeamIndex));
        table.Add(Rpcs.UpdatePlayerTeam, (call, request) =>
        {
            Save(call, request);
            return new();
        });
    }

    public static PlayerTeamResponse Saved(Player player, PlayerTeamIndex index)
    {
        var team = TeamOf(player, index);
        return new() { PlayerCardIds = team.Heroes, TeamId = (int)index, PositionInfos = team.Places, ShenShouId = team.Beast };
    }

    /// <summary>The heroes of a team, in their order.</summary>
    /// <param name="day">Whose guests there are; those of today unless told.</param>
    public static Hero[] Fighters(Player player, PlayerTeamIndex team = PlayerTeamIndex.PlayerTeam_Pve, Today? day = null) =>
        Members(player, TeamOf(player, team).Heroes, team, day) is { Length: > 0 } fighters ? fighters : throw new RefusedException(ErrorCode.TEAM_ACTOR_NULL);

    /// <summary>The guardian beast that goes with them.</summary>
    public static Beast? Guardian(Player player, PlayerTeamIndex index)
    {
        int guardian = TeamOf(player, index).Beast;
        return player.Beasts.Find(beast => beast.Kind == guardian);
    }

    /// <summary>Keeps a team that the player has chosen, and tells who is in it.</summary>
    public static Hero[] Save(Call call, UpdatePlayerTeamRequest request)
    {
        // The number becomes a key in Teams, so an undefined one must stop here or it would add an
        // entry of its own.
        if (!Enum.IsDefined((PlayerTeamIndex)request.TeamId))
            throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, $"no team {request.TeamId}");
        // This only checks who is in the team; the text is stored as sent. Members filters it
        // again on reading, so a guest who is no longer hired drops out then.
        var members = Members(call.Player, request.PlayerCardIds.Within(LongestText), (PlayerTeamIndex)request.TeamId);
        if (members.Length == 0)
            throw new RefusedException(ErrorCode.TEAM_ACTOR_NULL);

        // 0 stands for no beast and is stored as such.
        if (request.ShenShouId != 0 && !call.Player.Beasts.Exists(beast => beast.Kind == request.ShenShouId))
            throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, $"no beast {request.ShenShouId}");

        // Read before the entry is replaced, since a request without positions keeps the earlier
        // ones.
        var before = TeamOf(call.Player, (PlayerTeamIndex)request.TeamId);
        var places = request.PositionInfos == "" ? before.Places : request.PositionInfos.Within(LongestText);
        call.Player.Teams[request.TeamId] = new Team(request.PlayerCardIds, places, request.ShenShouId);
        return members;
    }

    /// <summary>As long as the player hasn't chosen, the first heroes go, and the first beast.</summary>
    public static Team TeamOf(Player player, PlayerTeamIndex index) => Chosen(player, index)
        ?? new Team(string.Concat(player.Heroes.Take(TeamSize).Select(hero => hero.Id + ";")), Beast: player.Beasts.FirstOrDefault()?.Kind ?? 0);

    /// <summary>Null also while all of its heroes are put aside.</summary>
    public static Team? Chosen(Player player, PlayerTeamIndex index) => player.Teams.GetValueOrDefault((int)index) is { } team
        && (team.Heroes == "" || Ids(team.Heroes).Except(player.Aside.Heroes.Select(static hero => hero.Id.ToString())).Any()) ? team : null;

    /// <summary>
    /// Repeats go before the cut to four, unknown ids only after it: "1;2;2;3;99;4" without a hero
    /// 99 is cut to 1, 2, 3, 99, so three heroes come back and 4 isn't reached. On equal ids the
    /// player's own hero wins over the guest.
    /// </summary>
    public static Hero[] Members(Player player, string ids, PlayerTeamIndex team = PlayerTeamIndex.PlayerTeam_None, Today? day = null) =>
        [.. Ids(ids).Distinct().Take(TeamSize)
            .Select(id => player.Heroes.Concat(Guest(day ?? player.Today, team)).FirstOrDefault(hero => hero.Id.ToString() == id)).OfType<Hero>()];

    /// <summary>
    /// The default team ends in a semicolon, so empty pieces must go.
    /// </summary>
    private static string[] Ids(string heroes) => heroes.Split(';', StringSplitOptions.RemoveEmptyEntries);

    /// <summary>Whoever was hired for the mode that the team fights in.</summary>
    private static IEnumerable<Hero> Guest(Today day, PlayerTeamIndex team)
    {
        GuildMercenaryIndex? mode = team switch
        {
            PlayerTeamIndex.PlayerTeam_DEMON_TOWER => GuildMercenaryIndex.DEMONTOWER_MER,
            PlayerTeamIndex.PlayerTeam_GodRoad => GuildMercenaryIndex.GODROAD_MER,
            _ => null,
        };
        return mode is { } one && day.Guild.Hired.TryGetValue(one, out var hired) ? [hired.Hero] : [];
    }
}
