namespace Server;

/// <summary>Who is first: players and the town's people, by strength, by level, in the arenas or in the tower, and guilds.</summary>
internal static class RankingRequests
{
    private const int ByStrength = 1, ByLevel = 2, InArena = 3, InTower = 4, InTrios = 7, OfGuilds = 9;
    private const int Shown = 50;

    public static void Add(RequestTable table) => table.Add(Rpcs.Ranking, (call, request) =>
    {
        if (request.Type == OfGuilds)
        {
            GuildLife.CatchUpAll(call);
            return new RankingResponse { RankingGuildInfoList = GuildRecords.Ranking(call, Shown) };
        }

        int type = request.Type is ByLevel or InArena or InTower or InTrios ? request.Type : ByStrength;
        var best = call.World.Cache.Get((nameof(RankingRequests), type, call.Player.Language), () => Best(call, type).ToArray());
        var mine = Outline(call, call.Player, type, type switch
        {
            InArena => Arena.Solo.RankOf(call),
            InTrios => Arena.Trio.RankOf(call),
            _ => 0,
        });
        if (type is not (InArena or InTrios))
            best = [.. best.Where(one => one.UserId != mine.UserId).Append(mine).OrderByDescending(one => MeritOf(one, type)).ThenByDescending(static one => one.FightingNum)];
        for (int place = 0; place < best.Length; place++)
            best[place].Ranking = place + 1;
        // Of the other players only the best are among them.
        if (mine.Ranking > Shown && type is not (InArena or InTrios))
            mine.Ranking += Math.Max(0, call.World.Players.CountBetter(mine.UserId, MeritIn(type)) - Shown);
        return new RankingResponse { Competitors = { best.Take(Shown) }, UserCompetitor = Array.Find(best, one => one.UserId == mine.UserId) ?? mine };
    });

    /// <summary>Keeps how strong the player is, for the ranking. That takes too long to find out with every request.</summary>
    public static void Rank(Call call) => call.World.Cache.Get((nameof(Rank), call.Player.Id), () =>
    {
        int power = call.PowerOf(call.Player);
        call.World.Players.Rank(call.Player.Id, power);
        return power;
    });

    private static IEnumerable<Competitor> Best(Call call, int type)
    {
        var players = type switch
        {
            InArena => Arena.Solo.First(call, Shown),
            InTrios => Arena.Trio.First(call, Shown),
            _ => Enumerable.Range(1, call.Economy.Arena.Places).Select(place => call.Meet(place)).Concat(call.World.Players.Best(MeritIn(type), Shown)),
        };
        return players.Select(player => Outline(call, player, type, 0));
    }

    /// <summary>Among trios a player has three teams in the place of the one that defends in the arena.</summary>
    private static Competitor Outline(Call call, Player player, int type, int rank) =>
        type == InTrios ? TeamArenaRequests.Ranked(call, player, rank) : ArenaRequests.Outline(call, player, rank);

    private static Merit MeritIn(int type) => type switch
    {
        InTower => Merit.Storey,
        ByLevel => Merit.Level,
        _ => Merit.Power,
    };

    private static int MeritOf(Competitor one, int type) => type switch
    {
        InTower => one.Tower.BestDemonTowerNode,
        ByLevel => one.UserLevel,
        _ => one.FightingNum,
    };
}
