/*
 * Answers the requests by which a player supports the guild and gets something back: donations for
 * its experience, offerings for its buffs, welfare steps and gold for fellow members. The limits
 * are counted in the player's day, call.Player.Today.Guild. Items and diamonds are two ways to the
 * same end: both are turned into worth and go through Feed, which moves the guild's buff line and
 * the player's daily gifts. GuildGrowth works out the growth itself, so the responses are built
 * after it has run.
 */
namespace Server;

/// <summary>What members give to the guild and to each other, and what the guild gives them.</summary>
internal static class GuildGiftRequests
{
    private const int HeartsForGiving = 2;

    public static void Add(RequestTable table)
    {
        table.Add(Rpcs.GuildDonateExp, Donate);
        table.Add(Rpcs.MyGuildBuffInfo, (call, _) => new MyGuildBuffInfoResponse { MyGuildBuffInfo = Buffs(call) });
        table.Add(Rpcs.GuildDonateBuff, Offer);
        table.Add(Rpcs.GuildQuickDonateBuff, PayForNextGift);
        table.Add(Rpcs.GetGuildWelfare, TakeWelfare);
        table.Add(Rpcs.Donate, Give);
        table.Add(Rpcs.GetBeDonate, (call, _) => new GetBeDonateResponse { BeDonateGold = call.Guilds.Me.GoldWaiting });
    }

    public static MyGuildBuffInfo Buffs(Call call)
    {
        var guild = call.Guilds.Mine;
        return new()
        {
            GuildBuffInfo = new() { BuffType = guild.BuffLine, BuffExp = guild.BuffExperience, Step = guild.BuffStep },
            DonateExp = call.Player.Today.Guild.Offered,
            Log = new() { Log = { guild.Offerings.Select(gift => new GuildOneDonateBuffLog { NickName = gift.Who, Step = gift.Step }) } },
        };
    }

    public static GuildDonateExpLog Donations(Guild guild) =>
        new() { Log = { guild.Donations.Select(gift => new GuildOneDonateExpLog { NickName = gift.Who, Step = gift.Step }) } };

    public static bool HasWelfare(Call call) => Welfare(call).Any();

    /// <summary>What the player's day has still to give.</summary>
    public static IEnumerable<Award> LeftWelfare(Call call) => call.Guilds.MineOrNone == null ? [] : Welfare(call).SelectMany(step => WelfareOf(call, step));

    private static GuildDonateExpResponse Donate(Call call, GuildDonateExpRequest request)
    {
        var today = call.Player.Today.Guild;
        // The old count is compared and the raised one kept: with a limit of 3, counts of 0, 1 and
        // 2 pass and the fourth call is refused.
        if (today.Donations++ >= call.Rules.Setting("guild_donate_exp_times"))
            throw new RefusedException(ErrorCode.GUILD_DONATE_EXP_OVER_TIME_LIMIT);

        var way = call.Rules.GuildDonations.FirstOrDefault(row => row.Number("STEP") == request.Step) ?? throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR);
        call.Player.Pay((CommonAwardType)way.Number("CONSUME_TYPE"), way.Number("CONSUME_COUNT"));
        var guild = call.Guilds.Mine;
        // This credits the donor's day, writes the log and may lift the guild by several levels,
        // so the response reads the guild afterwards.
        guild.Take(way, call.Guilds.Me, call.Player.Name, call.Rules);
        call.Give(Awards.Of(way.Numbers("REWARDS")));
        return new GuildDonateExpResponse
        {
            CommonRes = call.Gains(),
            MyActive = call.MyActivity(),
            GuildInfo = call.Record(guild),
            TodayHasDonateExpTime = today.Donations,
            Log = Donations(guild),
        };
    }

    private static GuildDonateBuffResponse Offer(Call call, GuildDonateBuffRequest request)
    {
        var (worth, most) = (0, MostWorth(call));
        foreach (var item in request.ItemInfos)
        {
            var each = item.AwardType == CommonAwardType.ITEM ? call.Rules.Items[item.StuffItemId].Number("GUILD_BUFF_ADD") : 0;
            if (each == 0 || item.StuffItemCount < 1)
                throw new RefusedException(ErrorCode.GUILD_DONATE_BUFF_USE_ITEM_ILLEGAL);

            // What a day doesn't take stays in the bag.
            int count = Math.Min(item.StuffItemCount, (most - worth + each - 1) / each);
            // The count is rounded up, so the last item may be worth more than the day still
            // takes: with 100 left and 5 items of 30 offered, (100 + 29) / 30 gives 4.
            call.Player.Take(item.StuffItemId, count);
            // Those 4 items make 120 but count as 100. From then on a further kind comes to (0 +
            // each - 1) / each = 0 items.
            worth = Math.Min(most, worth + each * count);
        }

        if (worth == 0)
            throw new RefusedException(ErrorCode.GUILD_DONATE_BUFF_NOT_CHOOSE);

        var steps = Feed(call, worth);
        return new GuildDonateBuffResponse { MyGuildBuffInfo = Buffs(call), CommonRes = call.Gains(), GainRewardSteps = { steps }, MyActive = call.MyActivity() };
    }

    private static GuildQuickDonateBuffResponse PayForNextGift(Call call, GuildQuickDonateBuffRequest request)
    {
        var today = call.Player.Today.Guild;
        // The lowest threshold above what was offered today: with 200, 500 and 1000 and 300
        // offered, this is 500. Once all are passed, DefaultIfEmpty makes it 0, which no remaining
        // row can give.
        var next = call.Rules.GuildOfferings.Select(row => Needed(call, row)).Where(needed => needed > today.Offered).DefaultIfEmpty().Min();
        if (next == 0)
            throw new RefusedException(ErrorCode.GUILD_DONATE_BUFF_OVER_DAILY_EXP_LIMIT);

        var worth = next - today.Offered;
        var ratio = call.Rules.Setting("guild_quick_donate_buff_ratio");
        // Rounded up, so a remainder costs a whole diamond: 200 worth at a ratio of 30 costs 229 /
        // 30 = 7.
        call.Player.PayDiamonds((worth + ratio - 1) / ratio);
        var steps = Feed(call, worth);
        // The day's total now equals next, so the row that gave this threshold is reached and
        // steps holds at least one entry.
        return new GuildQuickDonateBuffResponse { MyGuildBuffInfo = Buffs(call), CommonRes = call.Gains(), GainRewardStep = steps[0], MyActive = call.MyActivity() };
    }

    /// <summary>What the player can still give for the buffs today.</summary>
    private static int MostWorth(Call call) => call.Rules.Setting("guild_donate_buff_max_exp") - call.Player.Today.Guild.Offered is > 0 and var left
        ? left : throw new RefusedException(ErrorCode.GUILD_DONATE_BUFF_OVER_DAILY_EXP_LIMIT);

    /// <summary>The gifts that this has brought, which are the player's at once.</summary>
    private static List<int> Feed(Call call, int worth)
    {
        var today = call.Player.Today.Guild;
        var guild = call.Guilds.Mine;
        // The guild may cut off experience that its full line can't hold, but the player's day
        // below counts the whole worth.
        guild.Feed(worth, call.Rules);
        today.Offered += worth;
        // An array, not a lazy query: the next line marks these steps as given, and a query run
        // again after it would find none. One offering can pass several thresholds.
        Row[] reached = [.. call.Rules.GuildOfferings.Where(row => Needed(call, row) <= today.Offered && !today.OfferingGifts.Contains(row.Number("STEP")))];
        today.OfferingGifts.UnionWith(reached.Select(static row => row.Number("STEP")));
        foreach (var gift in reached)
        {
            call.Give(Awards.Of(gift.Numbers("REWARDS")));
            call.Guilds.Me.Today.Offerings += gift.Number("ADD_ACTIVENESS");
            guild.TellOffering(call.Player.Name, gift.Number("STEP"));
        }

        return [.. reached.Select(row => row.Number("STEP"))];
    }

    /// <summary>
    /// Multiplied before dividing, so the percentage isn't lost, and rounded down: 33 percent of
    /// 150 is 4950 / 100 = 49.
    /// </summary>
    private static int Needed(Call call, Row gift) => call.Rules.Setting("guild_donate_buff_max_exp") * gift.Number("DONATE_EXP_PERCENT") / 100;

    private static GetGuildWelfareResponse TakeWelfare(Call call, GetGuildWelfareRequest request)
    {
        if (call.Player.Today.Guild.Welfare.Contains(request.Step))
            throw new RefusedException(ErrorCode.GUILD_USER_HAS_GAIN_WELFARE_STEP);
        // This also limits the step to the open ones before WelfareOf builds a column name from
        // it.
        if (!Welfare(call).Contains(request.Step))
            throw new RefusedException(ErrorCode.GUILD_USER_CANNOT_GAIN_WELFARE_STEP);

        call.Player.Today.Guild.Welfare.Add(request.Step);
        call.Give(WelfareOf(call, request.Step));
        return new GetGuildWelfareResponse { CommonRes = call.Gains(), Step = request.Step };
    }

    /// <summary>The steps that the player can take: all members share what the guild's activity of the day brings.</summary>
    private static IEnumerable<int> Welfare(Call call) =>
        Enumerable.Range(1, call.Guilds.Mine.OpenWelfare(call.Player.Today.Day, call.Rules)).Except(call.Player.Today.Guild.Welfare);

    /// <summary>
    /// Rewards come from the row of the guild's present level, even for a step that was opened at a
    /// lower one and kept by KeepWelfare.
    /// </summary>
    private static IEnumerable<Award> WelfareOf(Call call, int step) => Awards.Of(call.Rules.GuildLevels[call.Guilds.Mine.Level].Numbers($"WEAFARE_{step}_REWARDS"));

    /// <summary>A gift to another member brings hearts; the gold waits until its owner takes it.</summary>
    private static DonateResponse Give(Call call, DonateRequest request)
    {
        var player = call.Player;
        if (request.Type == DonateType.DONATE_GET)
        {
            player.Gold += call.Guilds.Me.GoldWaiting;
            call.Guilds.Me.GoldWaiting = 0;
            return new DonateResponse { PlayerInfo = call.Profile() };
        }

        var member = call.Guilds.Mine.Member(request.UserId) ?? throw new RefusedException(ErrorCode.GUILD_REMOVE_MEM_DIFFGUILD);
        if (member.Id == player.Id)
            throw new RefusedException(ErrorCode.GUILD_ISSELF);
        // Add fails for somebody who already got a gift today. The count includes the new name:
        // with a limit of 3, the third gift passes and the fourth is refused.
        if (!player.Today.Guild.GivenTo.Add(member.Id) || player.Today.Guild.GivenTo.Count > call.Rules.Setting("guild_gifts_a_day"))
            throw new RefusedException(ErrorCode.GUILD_DONATE_OVER_TIME);

        var gold = call.Rules.Setting("guild_gift_gold");
        if (request.Type == DonateType.DONATE_GOLD)
            player.PayGold(gold);
        else if (request.Type != DonateType.DONATE_FREE)
            throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR);

        // A paid gift is doubled: with a setting of 100, a free one brings 100 at no cost, and a
        // paid one costs 100 and brings 200.
        member.GoldWaiting += request.Type == DonateType.DONATE_GOLD ? 2 * gold : gold;
        member.TimesGiven++;
        player.Hearts.Points += HeartsForGiving;
        return new DonateResponse { PlayerInfo = call.Profile(), SyncHeart = call.Hearts() };
    }
}
