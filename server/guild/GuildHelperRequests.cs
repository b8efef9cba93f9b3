/*
 * Keeps the heroes that members lend out and lets others hire them for a mode. A Helper in the
 * lender's list holds the hero's id, the time of lending and what hires have brought; hourly wages
 * aren't stored but worked out from that time. CallBack pays both to the lender and removes the
 * entry. Settle does the sum for somebody who leaves, and its caller must hand over the gold. A
 * hire is kept in the hirer's day, one for each mode.
 */
namespace Server;

/// <summary>Heroes whom members lend each other: the lender is paid by the hour and for each hire.</summary>
internal static class GuildHelperRequests
{
    private const int HourSeconds = 3600;

    public static void Add(RequestTable table)
    {
        table.Add(Rpcs.ShowMyMercenary, (call, _) => new ShowMyMercenaryResponse { MyMercenaryInfo = { Lent(call) } });
        table.Add(Rpcs.ShowGuildMercenary, (call, request) => new ShowGuildMercenaryResponse { MercenaryInfo = { Offers(call, request.Index) } });
        table.Add(Rpcs.SendMercenary, Lend);
        table.Add(Rpcs.BackMercenary, CallBack);
        table.Add(Rpcs.EmployMercenary, Hire);
    }

    /// <summary>Whoever leaves the guild takes everybody along. This is the gold that waited, with what the heroes have earned.</summary>
    public static int Settle(Call call, Member leaving)
    {
        // Added up before the list is emptied below, since wages and hires are read from its
        // entries.
        int gold = leaving.GoldWaiting + leaving.Helpers.Sum(helper => AllEarned(call, helper));
        (leaving.GoldWaiting, leaving.Helpers) = (0, []);
        return gold;
    }

    private static IEnumerable<MyMercenaryInfo> Lent(Call call) => call.Guilds.Me.Helpers.Select(helper => new MyMercenaryInfo
    {
        OwnedCardId = helper.Hero,
        SendTime = (int)helper.Since,
        EmployGold = helper.Earned,
    });

    private static SendMercenaryResponse Lend(Call call, SendMercenaryRequest request)
    {
        var me = call.Guilds.Me;
        var hero = call.Player.Hero(request.OwnedCardId);
        if (me.Helpers.Count >= call.Rules.Setting("guild_mercenary_count") || me.Helpers.Exists(helper => helper.Hero == hero.Id))
            throw new RefusedException(ErrorCode.GUILD_SEND_MERCENARY_MORE_THAN_2);

        // Own stays unset for a player's hero, so OnOffer looks the hero up anew and shows its
        // present state.
        me.Helpers.Add(new Helper { Hero = hero.Id, Since = call.Now });
        call.Player.Today.Guild.HeroesLent++;
        return new SendMercenaryResponse { MyMercenaryInfo = { Lent(call) } };
    }

    private static BackMercenaryResponse CallBack(Call call, BackMercenaryRequest request)
    {
        var me = call.Guilds.Me;
        var helper = me.Helpers.Find(helper => helper.Hero == request.OwnedCardId) ?? throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR);
        me.Helpers.Remove(helper);
        call.Player.Gold += AllEarned(call, helper);
        return new BackMercenaryResponse { PlayerInfo = call.Profile(), EmployGold = helper.Earned, SendGold = Wages(call, helper), MyMercenaryInfo = { Lent(call) } };
    }

    private static EmployMercenaryResponse Hire(Call call, EmployMercenaryRequest request)
    {
        var hired = call.Player.Today.Guild.Hired;
        // When nothing matches, the default tuple has a null hero, which is what the test below
        // looks for.
        var (member, helper, hero) = OnOffer(call).FirstOrDefault(offer => offer.Member.Id == request.OwnedCardUserId && offer.Hero.Id == request.OwnedCardId);
        if (hero == null || hired.ContainsKey(request.FunctionId))
            throw new RefusedException(ErrorCode.MERCENARY_CANNOT_EMPLOY);

        int price = Price(call, hero);
        call.Player.PayGold(price);
        // The lender's share waits in the helper until CallBack or Settle pays it.
        helper.Earned += price;
        hired[request.FunctionId] = new HiredHero(call.FaceOf(member).Name, hero);
        // The entry made above sends Offers to its first branch, so First is the hired hero.
        return new EmployMercenaryResponse { Info = Offers(call, request.FunctionId).First(), PlayerInfo = call.Profile(), IsSuccess = true };
    }

    /// <summary>Only the hired hero is left once there is one for the mode. He stays for the day, even if the player leaves the guild.</summary>
    private static IEnumerable<MercenaryInfo> Offers(Call call, GuildMercenaryIndex mode) => call.Player.Today.Guild.Hired.TryGetValue(mode, out var hired)
        ? [new() { OwnedCardInfo = call.Card(hired.Hero), OwnerName = hired.Owner, IsMercenary = true }]
        : from offer in OnOffer(call)
          let card = HeroCards.Card(call.Rules, offer.Hero, offer.Member.Id, call.GuildBuffs(call.Player))
          select new MercenaryInfo { OwnedCardInfo = card, OwnerName = call.FaceOf(offer.Member).Name, PayGold = Price(call, offer.Hero) };

    /// <summary>
    /// Without a guild the list is empty. A villager's hero is in Own; a player's is searched by
    /// id, and one that is gone or for which Lack finds something is left out.
    /// </summary>
    private static IEnumerable<(Member Member, Helper Helper, Hero Hero)> OnOffer(Call call) =>
        from member in call.Guilds.MineOrNone?.Members ?? []
        where member.Id != call.Player.Id
        from helper in member.Helpers
        let hero = helper.Own ?? call.World.Players.Find(member.Id)?.Heroes.Find(hero => hero.Id == helper.Hero)
        where hero != null && call.Rules.Lack(hero) == null
        select (member, helper, hero.AsGuest());

    /// <summary>
    /// Depends on the hirer, whose guild buffs go into the strength. The cast comes before the
    /// division: a strength of 1001 costs 500.
    /// </summary>
    private static int Price(Call call, Hero hero) => (int)HeroCards.Card(call.Rules, hero, 0, call.GuildBuffs(call.Player)).FightNum / 2;

    private static int AllEarned(Call call, Helper helper) => helper.Earned + Wages(call, helper);

    /// <summary>
    /// Only full hours count, up to the setting: 9000 seconds are 2 hours, which at 50 gold an hour
    /// make 100. A lending time ahead of the clock gives 0.
    /// </summary>
    private static int Wages(Call call, Helper helper) =>
        (int)Math.Clamp((call.Now - helper.Since) / HourSeconds, 0, call.Rules.Setting("guild_mercenary_hours")) * call.Rules.Setting("guild_mercenary_gold");
}
