namespace Server;

/// <summary>Talents take points up to the most of their quality, then rise to the next one. Each waits for those below it.</summary>
internal static class TalentRequests
{
    public static void Add(RequestTable table)
    {
        table.Add(Rpcs.TalentAddPoint, (call, request) =>
        {
            AddPoint(call, request.TalentId);
            return new() { PlayerInfo = call.Profile(), StuffInfo = { call.Changed() }, TalentInfo = Record(call, request.TalentId), OwnedCardInfos = { Heroes(call) } };
        });
        table.Add(Rpcs.TalentAddAllPoint, (call, request) =>
        {
            AddPoint(call, request.TalentId);
            while (CanAfford(call, request.TalentId))
                AddPoint(call, request.TalentId);
            return new() { PlayerInfo = call.Profile(), StuffInfo = { call.Changed() }, TalentInfo = Record(call, request.TalentId), OwnedCardInfos = { Heroes(call) } };
        });
        table.Add(Rpcs.TalentAdvanced, (call, request) =>
        {
            Advance(call, request.TalentId);
            return new() { PlayerInfo = call.Profile(), StuffInfo = { call.Changed() }, TalentInfo = Record(call, request.TalentId), OwnedCardInfos = { Heroes(call) } };
        });
        table.Add(Rpcs.TalentQuickAddPoint, (_, _) => throw new RefusedException(ErrorCode.TALENT_QUICK_ADD_UNLOCK));
        table.Add(Rpcs.TalentQuickAddAllPoint, (_, _) => throw new RefusedException(ErrorCode.TALENT_QUICK_ADD_UNLOCK));
        table.Add(Rpcs.TalentQuickAdvanced, (_, _) => throw new RefusedException(ErrorCode.TALENT_QUICK_ADD_UNLOCK));
    }

    public static SyncPlayerTalentInfoResponse AllTalents(this Call call) =>
        new() { TalentInfo = new() { Info = { call.Rules.Talents.Select(row => Record(call, row.Id)) } } };

    private static void AddPoint(Call call, int id)
    {
        var (talent, costs) = Find(call, id);
        if (talent.Points >= costs.Number("RANK"))
            throw new RefusedException(ErrorCode.MAX_LEVEL);

        CheckThoseBefore(call, id, costs, "PRE_TALENT_ADD_POINT_QUALITY", ErrorCode.TALENT_ADD_POINT_PRE_LESS);
        call.Pay(Awards.Of(costs.Numbers("STRENGTH")));
        talent.Points++;
    }

    private static void Advance(Call call, int id)
    {
        var (talent, costs) = Find(call, id);
        if (talent.Points < costs.Number("RANK"))
            throw new RefusedException(ErrorCode.TALENT_ADVANCED_RANK_LESS);
        if (call.Rules.TalentQualities(id).FirstOrDefault(row => row.Number("QUALITY") > talent.Quality) is not { } next)
            throw new RefusedException(ErrorCode.MAX_LEVEL);

        CheckThoseBefore(call, id, costs, "PRE_TALENT_ADVANCED_QUALITY", ErrorCode.TALENT_ADVANCED_PRE_LESS);
        call.Pay(Awards.Of(costs.Numbers("ADVANCED")));
        (talent.Quality, talent.Points) = (next.Number("QUALITY"), 0);
    }

    private static bool CanAfford(Call call, int id)
    {
        var (talent, costs) = Find(call, id);
        return talent.Points < costs.Number("RANK") && Awards.Of(costs.Numbers("STRENGTH")).All(part => call.Owns(part) >= part.Count);
    }

    /// <param name="column">Has the qualities that other talents need: "id:quality;id:quality".</param>
    private static void CheckThoseBefore(Call call, int id, Row costs, string column, ErrorCode refusal)
    {
        var needed = costs[column].Split(';', StringSplitOptions.RemoveEmptyEntries).Select(pair => pair.Split(':')).ToDictionary(pair => int.Parse(pair[0]), pair => int.Parse(pair[1]));
        var tree = call.Rules.Talents.Where(row => row["SUB_TYPE"] == call.Rules.Talents[id]["SUB_TYPE"]).ToArray();
        foreach (var before in call.Rules.Talents[id].Numbers("PRE_SYS_TALENT_IDS").Where(place => place >= 0).Select(place => tree[place].Id))
        {
            if (Record(call, before).Quality < needed.GetValueOrDefault(before))
                throw new RefusedException(refusal);
        }
    }

    private static (Talent Talent, Row Costs) Find(Call call, int id)
    {
        call.Need(Feature.Talents);
        if (call.Player.Level < call.Rules.Talents[id].Number("USER_RANK"))
            throw new RefusedException(ErrorCode.TALENT_NODE_UNLOCK);

        if (!call.Player.Talents.TryGetValue(id, out var talent))
            call.Player.Talents[id] = talent = new();
        return (talent, call.Rules.TalentQualities(id).First(row => row.Number("QUALITY") == talent.Quality));
    }

    private static PlayerTalentInfo0 Record(Call call, int id) => call.Rules.Record(id, call.Player.Talents.GetValueOrDefault(id));

    private static IEnumerable<OwnedCardInfo> Heroes(Call call) => call.Player.Heroes.Select(call.Card);
}
