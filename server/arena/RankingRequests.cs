namespace Server;

/// <summary>Who is first: players and the town's people, by strength, by level, in the arenas or in the tower, and guilds.</summary>
internal static class RankingRequests
{
    private const int ByLevel = 2, InArena = 3, InTower = 4, InTrios = 7, OfGuilds = 9;
    private const int Shown = 50;

    public static void Add(RequestTable table) => table.Add(Rpcs.Ranking, (call, request) =>
    {
        if (request.Type == OfGuilds)
            return new RankingResponse { RankingGuildInfoList = GuildRecords.Ranking(call, Shown) };

        var all = request.Type switch
        {
            InArena => Arena.Duel.First(call, Shown).Select(player => ArenaRequests.Outline(call, player, 0)),
            InTrios => Arena.Trio.First(call, Shown).Select(player => ArenaRequests.Outline(call, player, 0)),
            InTower => Everybody(call).OrderByDescending(one => one.Tower.BestDemonTowerNode).ThenByDescending(one => one.FightingNum),
            ByLevel => Everybody(call).OrderByDescending(one => one.UserLevel).ThenByDescending(one => one.FightingNum),
            _ => Everybody(call).OrderByDescending(one => one.FightingNum),
        };
        Competitor[] ranked = [.. all.Select((one, place) => one.With(placed => placed.Ranking = place + 1))];
        return new RankingResponse
        {
            Competitors = { ranked.Take(Shown) },
            UserCompetitor = ranked.FirstOrDefault(one => one.UserId == call.Player.Id) ?? ArenaRequests.Outline(call, call.Player, 0),
        };
    });

    private static IEnumerable<Competitor> Everybody(Call call) =>
        Enumerable.Range(1, Shown).Select(place => call.Meet(place))
            .Concat(call.World.Players.Search("", Shown).Where(player => player.Id != call.Player.Id)).Append(call.Player)
            .Select(player => ArenaRequests.Outline(call, player, 0));
}
