namespace Server;

/// <summary>What battles with others bring on one day, besides their loot.</summary>
internal static class TogetherRewardRequests
{
    /// <summary>Their number in the table of rewards for ranks.</summary>
    private const int Ranking = 91;
    private const int Chests = 92;
    private const int Waits = 1, Taken = 2;

    public static void Add(RequestTable table)
    {
        table.Add(Rpcs.MBecomeRewardsList, (call, _) => new()
        {
            MBecomeCount = call.Player.Today.FoughtTogether,
            MBecomeReward = { call.Rules.RankingAwards.Where(IsOne).Select(award => new MBecomeReward { RewardId = award.Id, Status = State(call, award) }) },
        });
        table.Add(Rpcs.MBecomeRewardsCollect, Take);
    }

    /// <summary>A victory opens a chest for everybody who went into the battle; whoever wins gets what is in them all.</summary>
    public static MBecomeTreasure[] OpenChests(Call call, int people)
    {
        Row[] kinds = [.. call.Rules.RankingAwards.Where(award => award.Number("RANKING_TYPE") == Chests)];
        Row[] chests = call.World.Dice.GetItems(kinds, people);
        call.Give(chests.SelectMany(static chest => Awards.Of(chest.Numbers("AWARD"))));
        return
        [
            .. chests.Select(static chest => new MBecomeTreasure { TreasureId = chest.Id, CommonReward = { Awards.Of(chest.Numbers("AWARD")).Select(Awards.AsReward) } }),
        ];
    }

    /// <summary>Takes what a day has earned and still waits, and tells what it was.</summary>
    public static Award[] OpenAll(Call call, Today day)
    {
        Row[] left = [.. call.Rules.RankingAwards.Where(award => IsOne(award) && day.FoughtTogether >= award.Number("RANK_DOWN") && !day.TogetherAwards.Contains(award.Id))];
        day.TogetherAwards.UnionWith(left.Select(static award => award.Id));
        return [.. left.SelectMany(static award => Awards.Of(award.Numbers("AWARD")))];
    }

    private static bool IsOne(Row award) => award.Number("RANKING_TYPE") == Ranking;

    private static int State(Call call, Row award) =>
        call.Player.Today.TogetherAwards.Contains(award.Id) ? Taken : call.Player.Today.FoughtTogether >= award.Number("RANK_DOWN") ? Waits : 0;

    private static MBecomeRewardsCollectResponse Take(Call call, MBecomeRewardsCollectRequest request)
    {
        var award = call.Rules.RankingAwards[request.RewardId];
        int state = IsOne(award) ? State(call, award) : 0;
        if (state != Waits)
            throw new RefusedException(state == Taken ? ErrorCode.MBECOME_REWARD_HAS_RECEIVE : ErrorCode.MBECOME_REWARD_NOT_UP_TO_TARGET);

        call.Player.Today.TogetherAwards.Add(award.Id);
        call.Give(Awards.Of(award.Numbers("AWARD")));
        return new() { CommonRewardRes = call.Gains() };
    }
}
