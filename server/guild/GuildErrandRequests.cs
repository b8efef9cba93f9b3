namespace Server;

/// <summary>
/// Errands for the guild, a few at a time, which go round in rings: when all of a ring are done the guild gains, and the next
/// one begins. Every day has new ones.
/// </summary>
internal static class GuildErrandRequests
{
    /// <summary>What the client is told in place of what is left to do.</summary>
    private const int Taken = -1;

    public static void Add(RequestTable table)
    {
        table.Add(Rpcs.GetGuildRingEvent, (call, _) =>
        {
            call.DrawErrands();
            return State(call);
        });
        table.Add(Rpcs.GuildRingEventRefreshEvent, Renew);
        table.Add(Rpcs.GetGuildRingEventRewards, Take);
        table.Add(Rpcs.GetGuildRingEventFinalRewards, Finish);
    }

    /// <summary>Draws what the player's day lacks: its first ring, and others for errands that an older game has drawn and this one doesn't know.</summary>
    public static void DrawErrands(this Call call)
    {
        var ring = Ring(call);
        if (ring.Number == 0)
            Begin(call, ring);
        Replace(call, ring, errand => !call.Economy.Guilds.Errands.Kinds.Any(kind => kind.Type == errand.Type));
    }

    /// <summary>Counts what the player has done, if it is one of the errands.</summary>
    public static void CountForErrands(this Call call, ActivityType what, int times)
    {
        if (call.Player.Guild == 0 || call.Economy.Guilds.Errands.Kinds.All(kind => kind.Type != what))
            return;

        call.DrawErrands();
        foreach (var errand in Ring(call).Errands.Where(errand => errand.Type == what))
            errand.Left = Math.Max(0, errand.Left - times);
    }

    public static bool HasReward(Call call) => Ring(call) is { Number: > 0, IsOver: false } ring && (ring.Errands.Exists(IsReady) || ring.Errands.All(errand => errand.IsTaken));

    /// <summary>Ends the day's errands, also for who has left the guild since. A ring that is done makes the guild grow, taken or not.</summary>
    /// <returns>What was earned and not taken.</returns>
    public static IEnumerable<Award> EndDay(Call call)
    {
        if (Ring(call) is { Number: 0 } or { IsOver: true })
            return [];

        call.DrawErrands();
        var (ring, rules) = (Ring(call), call.Economy.Guilds.Errands);
        var left = ring.Errands.Where(IsReady).Select(errand => KindOf(call, errand).Award);
        if (!ring.Errands.TrueForAll(static errand => errand.Left == 0))
            return left;

        call.Guilds.MineOrNone?.Learn(rules.Experience, call.Rules);
        return left.Concat(rules.RingAwards);
    }

    private static GetGuildRingEventResponse State(Call call)
    {
        _ = call.Guilds.Mine;
        var (ring, rules) = (Ring(call), call.Economy.Guilds.Errands);
        return new()
        {
            CurRingNumber = ring.Number,
            GuildRingRefreshCount = Renewals(call),
            ShowRewards = rules.RingAwards.Shown(),
            GuildRingEvents =
            {
                ring.Errands.Select((errand, i) => new GuildRingEvent
                {
                    RingEventId = i + 1,
                    RingEventType = (int)errand.Type,
                    Parameter = errand.IsTaken ? Taken : errand.Left,
                    Rewards = KindOf(call, errand).Award.AsReward(),
                }),
            },
            IsGetFinalReward = ring.IsOver,
        };
    }

    /// <summary>Others take the place of all errands that aren't done.</summary>
    private static GuildRingEventRefreshEventResponse Renew(Call call, GuildRingEventRefreshEventRequest request)
    {
        call.DrawErrands();
        var (ring, rules) = (Ring(call), call.Economy.Guilds.Errands);
        if (ring.IsOver || !ring.Errands.Exists(errand => errand.Left > 0))
            throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, "nothing to renew");

        if (ring.Renewed++ >= rules.Renewals)
            call.Player.PayDiamonds(rules.RenewalPrice);
        Replace(call, ring, static errand => errand.Left > 0);
        return new() { GetGuildRingEvevt = State(call), PlayerInfo = call.Profile() };
    }

    private static GetGuildRingEventRewardsResponse Take(Call call, GetGuildRingEventRewardsRequest request)
    {
        var me = call.Guilds.Me;
        call.DrawErrands();
        var errand = Ring(call).Errands.ElementAtOrDefault(request.RingEventId - 1) ?? throw new RefusedException(ErrorCode.GUILD_TASK_RING_NOT_HAVE);
        if (!IsReady(errand))
            throw new RefusedException(errand.IsTaken ? ErrorCode.GUILD_TASK_RING_HAS_GET : ErrorCode.GUILD_TASK_RING_CANNOT_GET);

        errand.IsTaken = true;
        me.Today.Tasks += call.Economy.Guilds.Errands.Activity;
        call.Give([KindOf(call, errand).Award]);
        return new() { CommonRes = call.Gains(), GuildRingRefreshCount = Renewals(call) };
    }

    private static GetGuildRingEventFinalRewardsResponse Finish(Call call, GetGuildRingEventFinalRewardsRequest request)
    {
        call.DrawErrands();
        var (guild, ring, rules) = (call.Guilds.Mine, Ring(call), call.Economy.Guilds.Errands);
        if (ring.IsOver || !ring.Errands.TrueForAll(errand => errand.IsTaken))
            throw new RefusedException(ring.IsOver ? ErrorCode.GUILD_TASK_FINAL_HAS_GET : ErrorCode.GUILD_TASK_FINAL_CANNOT_GET);

        guild.Learn(rules.Experience, call.Rules);
        call.Guilds.Me.Today.Tasks += rules.Activity;
        call.Give(rules.RingAwards);
        if (ring.Number == rules.Rings)
            ring.IsOver = true;
        else
            Begin(call, ring);
        return new()
        {
            CommonRes = call.Gains(),
            GuildRingRefreshCount = Renewals(call),
            MyActive = call.MyActivity(),
            GuildInfo = call.Record(guild),
            GuildBuffInfo = GuildGiftRequests.Buffs(call).GuildBuffInfo,
        };
    }

    private static ErrandRing Ring(Call call) => call.Player.Today.Guild.Ring;

    private static void Begin(Call call, ErrandRing ring)
    {
        ring.Number++;
        ring.Errands.Clear();
        for (var i = 0; i < call.Economy.Guilds.Errands.AtOnce; i++)
            ring.Errands.Add(Draw(call, ring));
    }

    private static void Replace(Call call, ErrandRing ring, Predicate<Errand> which)
    {
        foreach (var errand in ring.Errands.FindAll(which))
            ring.Errands[ring.Errands.IndexOf(errand)] = Draw(call, ring);
    }

    /// <summary>
    /// Something that isn't in the ring, and that the player can do today. Newcomers know few errands, so one of theirs may have to wait for
    /// their next level.
    /// </summary>
    private static Errand Draw(Call call, ErrandRing ring)
    {
        var all = call.Economy.Guilds.Errands.Kinds;
        var known = Array.FindAll(all, kind => kind.FromLevel <= call.Player.Level);
        var others = Array.FindAll(known, kind => !ring.Errands.Exists(errand => errand.Type == kind.Type));
        var possible = Array.FindAll(others, kind => !call.HasMastered(kind.Type) && call.TimesLeft(kind.Type) >= kind.Times);
        var kinds = new[] { possible, others, known, all }.First(static kinds => kinds.Length > 0);
        var drawn = kinds[call.World.Dice.Next(kinds.Length)];
        return new() { Type = drawn.Type, Left = drawn.Times };
    }

    private static bool IsReady(Errand errand) => errand is { Left: 0, IsTaken: false };

    private static ErrandKind KindOf(Call call, Errand errand) => call.Economy.Guilds.Errands.Kinds.First(kind => kind.Type == errand.Type);

    private static GuildRingRefreshCount Renewals(Call call)
    {
        var rules = call.Economy.Guilds.Errands;
        return new()
        {
            CurRefreshCount = Math.Max(0, rules.Renewals - Ring(call).Renewed),
            MaxRefreshCount = rules.Renewals,
            RestoreRefreshCountTime = call.Midnight,
            RefreshDiamod = rules.RenewalPrice,
        };
    }
}
