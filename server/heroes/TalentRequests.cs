/*
 * Adds points to talents and raises their quality; quick requests first buy missing items with
 * diamonds. AddPoint and Advance do the work: they look the talent up with Find, check its limit
 * and the talents before it, pay, and only then change it. BuyMissing runs ahead of them, so that
 * the ordinary payment finds the items in stock. Replies are built last, as they show the changed
 * talent and the cards of the heroes, whom talents can strengthen.
 */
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
            // The first point is added without asking, so that a refusal reaches the player; after
            // it, a lack of means or a full quality just ends the loop.
            while (CanAfford(call, request.TalentId))
                AddPoint(call, request.TalentId);
            return new() { PlayerInfo = call.Profile(), StuffInfo = { call.Changed() }, TalentInfo = Record(call, request.TalentId), OwnedCardInfos = { Heroes(call) } };
        });
        table.Add(Rpcs.TalentAdvanced, (call, request) =>
        {
            Advance(call, request.TalentId);
            return new() { PlayerInfo = call.Profile(), StuffInfo = { call.Changed() }, TalentInfo = Record(call, request.TalentId), OwnedCardInfos = { Heroes(call) } };
        });
        table.Add(Rpcs.TalentQuickAddPoint, (call, request) =>
        {
            BuyMissing(call, request.TalentId, "STRENGTH", 1);
            AddPoint(call, request.TalentId);
            return new() { PlayerInfo = call.Profile(), StuffInfo = { call.Changed() }, TalentInfo = Record(call, request.TalentId), OwnedCardInfos = { Heroes(call) } };
        });
        table.Add(Rpcs.TalentQuickAddAllPoint, FillForDiamonds);
        table.Add(Rpcs.TalentQuickAdvanced, (call, request) =>
        {
            BuyMissing(call, request.TalentId, "ADVANCED", 1);
            Advance(call, request.TalentId);
            return new() { PlayerInfo = call.Profile(), StuffInfo = { call.Changed() }, TalentInfo = Record(call, request.TalentId), OwnedCardInfos = { Heroes(call) } };
        });
    }

    public static SyncPlayerTalentInfoResponse AllTalents(this Call call) =>
        new() { TalentInfo = new() { Info = { call.Rules.Talents.Select(row => Record(call, row.Id)) } } };

    private static TalentQuickAddAllPointResponse FillForDiamonds(Call call, TalentQuickAddAllPointRequest request)
    {
        var (talent, costs) = Find(call, request.TalentId);
        var points = costs.Number("RANK") - talent.Points;
        // One purchase covers all points, because the price row depends on the quality alone,
        // which adding points doesn't change. At 3 of 10 points it buys for 7; at 10 of 10 nothing
        // is bought or added.
        BuyMissing(call, request.TalentId, "STRENGTH", points);
        for (var i = 0; i < points; i++)
            AddPoint(call, request.TalentId);
        return new() { PlayerInfo = call.Profile(), StuffInfo = { call.Changed() }, TalentInfo = Record(call, request.TalentId), OwnedCardInfos = { Heroes(call) } };
    }

    /// <summary>Pays with diamonds for the things that a price lacks.</summary>
    /// <param name="times">How often it is to be paid.</param>
    private static void BuyMissing(Call call, int id, string price, int times)
    {
        if (!call.Has(EFunctionType.QuickTalent))
            throw new RefusedException(ErrorCode.TALENT_QUICK_ADD_UNLOCK);

        foreach (var part in Awards.Of(Find(call, id).Costs.Numbers(price)).Where(static part => part.Type == CommonAwardType.ITEM))
        {
            // With a part of 5, paid 4 times, and 12 in stock, 20 - 12 = 8 are missing; at a value
            // of 2 each they cost 16 diamonds. A larger stock gives 0, not a negative number.
            var missing = Math.Max(0, part.Count * times - call.Player.Count(part.Id));
            call.Player.PayDiamonds(missing * call.Rules.Items[part.Id].Number("RMB_VALUE"));
            call.Player.Add(part.Id, missing);
        }
    }

    private static void AddPoint(Call call, int id)
    {
        var (talent, costs) = Find(call, id);
        if (talent.Points >= costs.Number("RANK"))
            throw new RefusedException(ErrorCode.MAX_LEVEL);

        CheckThoseBefore(call, id, costs, "PRE_TALENT_ADD_POINT_QUALITY", ErrorCode.TALENT_ADD_POINT_PRE_LESS);
        call.Pay(Awards.Of(costs.Numbers("STRENGTH")));
        talent.Points++;
        // Find may have made this talent anew, so it must be stored here or its first point would
        // be lost.
        call.Player.Talents[id] = talent;
        call.Count(ActivityType.DAILY_TALENT_TASK);
    }

    private static void Advance(Call call, int id)
    {
        var (talent, costs) = Find(call, id);
        if (talent.Points < costs.Number("RANK"))
            throw new RefusedException(ErrorCode.TALENT_ADVANCED_RANK_LESS);
        // The rows come sorted by quality, so the first higher one is the next step.
        if (call.Rules.TalentQualities(id).FirstOrDefault(row => row.Number("QUALITY") > talent.Quality) is not { } next)
            throw new RefusedException(ErrorCode.MAX_LEVEL);

        CheckThoseBefore(call, id, costs, "PRE_TALENT_ADVANCED_QUALITY", ErrorCode.TALENT_ADVANCED_PRE_LESS);
        // The price is that of the quality being left. Setting the points to 0 afterwards costs no
        // strength, as Talents.Worth counts the whole RANK of each quality passed.
        call.Pay(Awards.Of(costs.Numbers("ADVANCED")));
        (talent.Quality, talent.Points) = (next.Number("QUALITY"), 0);
        call.Count(ActivityType.DAILY_TALENT_TASK);
    }

    /// <summary>
    /// Repeats the limit and the price of AddPoint but not its check of earlier talents: that
    /// passed for the first point, and adding points changes no quality.
    /// </summary>
    private static bool CanAfford(Call call, int id)
    {
        var (talent, costs) = Find(call, id);
        return talent.Points < costs.Number("RANK") && Awards.Of(costs.Numbers("STRENGTH")).All(part => call.Owns(part) >= part.Count);
    }

    /// <param name="column">Has the qualities that other talents need: "id:quality;id:quality".</param>
    private static void CheckThoseBefore(Call call, int id, Row costs, string column, ErrorCode refusal)
    {
        var needed = costs[column].Split(';', StringSplitOptions.RemoveEmptyEntries)
            .Select(pair => pair.Split(':')).ToDictionary(pair => int.Parse(pair[0]), pair => int.Parse(pair[1]));
        var tree = call.Rules.Talents.Where(row => row["SUB_TYPE"] == call.Rules.Talents[id]["SUB_TYPE"]).ToArray();
        // PRE_SYS_TALENT_IDS holds places in the tree from 0, not ids, so the order of the Talents
        // table matters; negative places are skipped. With a tree of 101, 102, 103 and the places
        // 0 and -1, only 101 is checked: "101:20" asks quality 20 of it, and without an entry it
        // needs 0.
        foreach (var before in call.Rules.Talents[id].Numbers("PRE_SYS_TALENT_IDS").Where(place => place >= 0).Select(place => tree[place].Id))
        {
            if (Record(call, before).Quality < needed.GetValueOrDefault(before))
                throw new RefusedException(refusal);
        }
    }

    /// <summary>
    /// The row returned has the limit and prices of the present quality. A talent that the player
    /// doesn't hold yet comes back new and unstored.
    /// </summary>
    private static (Talent Talent, Row Costs) Find(Call call, int id)
    {
        call.Need(EFunctionType.Talent);
        if (call.Player.Level < call.Rules.Talents[id].Number("USER_RANK"))
            throw new RefusedException(ErrorCode.TALENT_NODE_UNLOCK);

        var talent = call.Player.Talents.GetValueOrDefault(id) ?? new();
        return (talent, call.Rules.TalentQualities(id).First(row => row.Number("QUALITY") == talent.Quality));
    }

    private static PlayerTalentInfo0 Record(Call call, int id) => call.Rules.Record(id, call.Player.Talents.GetValueOrDefault(id));

    private static IEnumerable<OwnedCardInfo> Heroes(Call call) => call.Player.Heroes.Select(call.Card);
}
