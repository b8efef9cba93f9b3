/*
 * Ranks members by the diamonds they spent yesterday and pays each member a share of the guild's
 * total in gold, once a day. Spent reads one person's day book, Sum adds these up for the guild,
 * and Share turns the sum into gold up to a limit. HasShare on the player's day marks that the
 * share is taken. KeepSpending must run before a member is removed, or the guild's sums would
 * shrink.
 */
namespace Server;

/// <summary>The diamonds that members spend on a day; on the next one a part comes back to all of them.</summary>
internal static class GuildSpendingRequests
{
    public static void Add(RequestTable table)
    {
        table.Add(Rpcs.GuildCostRankMes, (call, _) => new GuildCostRankMesResponse { Yesterday = Ranking(call) });
        // The ranking is sorted and leaves out those who spent nothing, so its first entry is the
        // top spender, or null if nobody spent anything.
        table.Add(Rpcs.GetGuildFoundtionMes, (call, _) => new GetGuildFoundtionMesResponse
        {
            YesterdayTopUser = Ranking(call).GuildCostMember.FirstOrDefault(),
            TodayTotalCost = Sum(call, call.Guilds.Mine, call.Today),
            YesterdayTotalCost = Sum(call, call.Guilds.Mine, call.Today - 1),
            IsGetReward = call.Player.Today.Guild.HasShare,
        });
        table.Add(Rpcs.GetGuildFoundtion, TakeShare);
    }

    /// <summary>
    /// With nothing spent the share is 0, and there is nothing to take.
    /// </summary>
    public static bool CanTakeShare(Call call) => !call.Player.Today.Guild.HasShare && Share(call) > 0;

    /// <summary>What the player's day has still to give.</summary>
    public static IEnumerable<Award> LeftShare(Call call) => call.Guilds.MineOrNone != null && CanTakeShare(call) ? [new(CommonAwardType.GOLD, 0, Share(call))] : [];

    /// <summary>Keeps what a member has spent for the others, before that one leaves.</summary>
    public static void KeepSpending(this Call call, Guild guild, Member leaving)
    {
        // If the others spent 100 and 50 and the leaver 30, 180 is kept for that day. Sum later
        // takes the larger of the kept number and what the present members make, 150, and doesn't
        // add them, or the others would count twice. A leaver without a day book changes nothing.
        foreach (long day in Spending(call, leaving)?.Days.Keys.ToArray() ?? [])
            guild.Spent.Raise(day, Sum(call, guild, day));
    }

    private static GetGuildFoundtionResponse TakeShare(Call call, GetGuildFoundtionRequest request)
    {
        if (call.Player.Today.Guild.HasShare)
            throw new RefusedException(ErrorCode.GUILD_FOUNDTION_HAS_GOT);
        // Share looks at the day before the player's own day record, while the ranking goes by the
        // server's day. It multiplies as long, so a large sum reaches the limit instead of
        // overflowing.
        if (Share(call) is not (> 0 and var share))
            throw new RefusedException(ErrorCode.GUILD_FOUNDTION_FOUNDTION_NOT_FOUND);

        call.Player.Today.Guild.HasShare = true;
        call.Player.Gold += share;
        return new() { CommonRes = call.Gains(), PlayerInfo = call.Profile() };
    }

    /// <summary>In gold, for each member.</summary>
    private static int Share(Call call) =>
        (int)Math.Min((long)Sum(call, call.Guilds.Mine, call.Player.Today.Day - 1) * call.Rules.Setting("guild_share_gold"), call.Rules.Setting("guild_share_most"));

    /// <summary>What all members have spent on a day.</summary>
    private static int Sum(Call call, Guild guild, long day) => Math.Max(guild.Members.Sum(member => Spent(call, member, day)), guild.Spent.On(day));

    private static GuildCostRankMes Ranking(Call call)
    {
        var yesterday = call.Today - 1;
        // Made into a list because it is read three times below. The total adds up present
        // members, and the player's own entry is found even with nothing spent, since the filter
        // applies to the shown list alone.
        var members = call.Guilds.Mine.Members.OrderByDescending(member => Spent(call, member, yesterday)).Select((member, place) => Record(call, member, place + 1)).ToList();
        return new()
        {
            TotalCost = members.Sum(member => member.TotalCost),
            GuildCostMember = { members.Where(member => member.TotalCost > 0) },
            UserMember = members.Find(member => member.UserId == call.Player.Id),
        };
    }

    /// <summary>
    /// Whoever spent nothing gets place 0: 90, 40 and 0 give 1, 2 and 0.
    /// </summary>
    private static GuildCostMember Record(Call call, Member member, int place)
    {
        var face = call.FaceOf(member);
        var spent = Spent(call, member, call.Today - 1);
        return new()
        {
            UserId = member.Id,
            Icon = face.Icon,
            IconKuang = face.Frame,
            UserLevel = face.Level,
            UserName = face.Name,
            TotalCost = spent,
            Ranking = spent > 0 ? place : 0,
        };
    }

    private static int Spent(Call call, Member member, long day) => Spending(call, member)?.On(day) ?? 0;

    /// <summary>
    /// Members whom the server plays carry their own book; for the others it is the player's. It is
    /// null for a player who can't be found, which Spent counts as 0.
    /// </summary>
    private static DayBook? Spending(Call call, Member member) => member.Villager?.DiamondsSpent ?? call.World.Players.Find(member.Id)?.DiamondsSpent;
}
