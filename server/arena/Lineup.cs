namespace Server;

/// <summary>The three teams that attack or defend together. Nobody stands in two of them.</summary>
internal static class Lineup
{
    private const int Teams = 3;

    /// <param name="first">The number of the first team.</param>
    public static Team[] Of(Player player, PlayerTeamIndex first) =>
        [.. Enumerable.Range(0, Teams).Select(team => TeamRequests.Chosen(player, first + team) ?? Deal(player, team))];

    public static void Save(Player player, PlayerTeamIndex first, params Team[] teams)
    {
        Hero[][] fighters = [.. teams.Select(team => TeamRequests.Members(player, team.Heroes))];
        if (fighters.Any(static team => team.Length == 0))
            throw new RefusedException(ErrorCode.TEAM_ACTOR_NULL);
        if (fighters.SelectMany(static team => team).GroupBy(static hero => hero).Any(static hero => hero.Count() > 1))
            throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, "a hero stands in two teams");

        for (int i = 0; i < Teams; i++)
            player.Teams[(int)first + i] = teams[i];
    }

    /// <summary>Who hasn't chosen yet has all heroes dealt out in turns.</summary>
    private static Team Deal(Player player, int team) =>
        new(string.Concat(player.Heroes.Where((_, place) => place % Teams == team).Take(TeamRequests.TeamSize).Select(static hero => hero.Id + ";")));
}
