/*
 * Registers the requests a player sends during a war and answers them. Orders go through Fighting,
 * which finds the war and the player's fighter, then to the WarCourse, which carries them out; the
 * answer is put together with WarRecords. Requests that only look things up use Current, which
 * asks for no fighter. A player has to enter first, since Enter is what adds the fighter that
 * FormArmies and the orders rely on.
 */
using static Protocol.ErrorCode;

namespace Server;

/// <summary>The map of a war and a player's orders on it.</summary>
internal static class WarRequests
{
    private const int NoArmies = 1, HasArmies = 2;

    public static void Add(RequestTable table)
    {
        table.Add(Rpcs.GuildBattleEnterGame, (call, _) => Enter(call));
        table.Add(Rpcs.GetGuildBattleCurrentEvent, News);
        table.Add(Rpcs.GuildBattleSetBattleArmy, FormArmies);
        // The event number is read after the order has run, here and in the other orders, so that
        // it includes any event the order itself adds.
        table.Add(Rpcs.GuildBattleMoveArmy, (call, request) =>
        {
            var (course, me) = Fighting(call);
            var move = course.March(me, request.ToPointId);
            return new GuildBattleMoveArmyResponse { EventId = course.War.LastEvent, MoveInfo = move };
        });
        table.Add(Rpcs.GuildBattleArrange, (call, request) =>
        {
            var (course, me) = Fighting(call);
            var arrange = course.Station(me, request.ArmyId, request.PointId);
            return new GuildBattleArrangeResponse { EventId = course.War.LastEvent, ArrangeResult = arrange };
        });
        table.Add(Rpcs.GuildBattleRecall, (call, request) =>
        {
            var (course, me) = Fighting(call);
            var recall = course.Recall(me, request.ArmyId);
            return new GuildBattleRecallResponse { EventId = course.War.LastEvent, RecallArmyResult = recall };
        });
        // The defender is looked up on the enemy side only, and an id unknown there reaches Attack
        // as null.
        table.Add(Rpcs.GuildBattleFight, (call, request) =>
        {
            var (course, me) = Fighting(call);
            var fight = course.Attack(me, request.ArmyId, request.PointId, course.War.Fighter(War.Enemy, request.DefenceUserId), request.DefenceArmyId);
            return new GuildBattleFightResponse { EventId = course.War.LastEvent, FightResult = fight };
        });
        table.Add(Rpcs.GuildBattleUseSpeedUpItem, Hurry);
        // The course comes first: if it refuses the call by throwing, nothing is said in the
        // guild's talk.
        table.Add(Rpcs.GuildBattleRequestSupport, (call, request) =>
        {
            var (course, me) = Fighting(call);
            course.CallForHelp(me, request.PointId);
            GuildTalk.CallForHelp(call, call.Guilds.Mine, call.Rules.FortName(request.PointId, call.Player.Language));
            return new GuildBattleRequestSupportResponse { IsSuccess = true };
        });
        // Uses Current, so a fort can be looked at by a guild member who has not entered the war.
        table.Add(Rpcs.GuildBattleGetOnePointFullInfo, (call, request) =>
        {
            var war = Current(call).War;
            return new GuildBattleGetOnePointFullInfoResponse { Info = WarRecords.Point(war, war.Fort(request.PointId)) };
        });
        // The zone alone picks the side, as the two guilds of a war have different zones. Any zone
        // but the own one is taken for the enemy's.
        table.Add(Rpcs.GetGuildBattleOneUserAllInfo, (call, request) =>
        {
            var war = Current(call).War;
            var fighter = war.Fighter(request.ZoneId == war.Sides[War.Own].Zone ? War.Own : War.Enemy, request.UserId)
                ?? throw new RefusedException(GUILD_BATTLE_CANNOT_GET_USER_INFO);
            return new GetGuildBattleOneUserAllInfoResponse { UserInfo = WarRecords.Identity(war, fighter), AllArmyInfo = WarRecords.Armies(fighter) };
        });
        // Until the war is over the answer is an empty message, in which IsFinish is false.
        table.Add(Rpcs.GuildBattleEnd, (call, _) => Current(call).War is { IsOver: true } war
            ? new GuildBattleEndResponse { IsFinish = true, Result = WarRecords.Finish(war) }
            : new GuildBattleEndResponse());
    }

    /// <summary>Somebody who joins a war at home, without armies yet.</summary>
    public static Fighter Newcomer(Call call, int side, long id, string name, int level, int vip) => new()
    {
        Id = id,
        Side = side,
        Name = name,
        Level = level,
        Vip = vip,
        Place = call.Rules.WarMap(WarSignUpRequests.Map).Homes[side],
        Pace = call.Rules.Privilege(vip, Privilege.WarPace),
        Recovery = call.Rules.Privilege(vip, Privilege.WarRecovery),
    };

    /// <summary>
    /// Can be called again by somebody already in the war: the fighter is then reused with armies
    /// and score, and no event is told. A fighter the server has been leading is handed back to the
    /// player, with Next set to the end of the running march, or to long.MaxValue when there is
    /// none.
    /// </summary>
    private static GuildBattleEnterGameResponse Enter(Call call)
    {
        var course = Current(call);
        course.CheckNotOver();
        var war = course.War;
        if (war.Fighter(War.Own, call.Player.Id) is not { } me)
        {
            me = Newcomer(call, War.Own, call.Player.Id, call.Player.Name, call.Player.Level, call.VipLevel());
            (me.Icon, me.Frame) = (call.Player.Icon, call.Player.Frame);
            // The fighter goes to the end of the list, which keeps the positions that garrison
            // posts use to name fighters.
            war.Fighters.Add(me);
            war.Tell(GuildBattleEventType.GuildBattleEventType_PlayerEnter, news => news.OtherPlayerEnterParam = new() { UserInfo = WarRecords.Identity(war, me) });
        }

        // The server has led on the armies of somebody who left the guild and came back.
        if (me.IsVillager)
            (me.IsVillager, me.Next) = (false, me.March?.End ?? long.MaxValue);

        var (own, enemy) = (war.Sides[War.Own], war.Sides[War.Enemy]);
        // EndTimeStemp is the time left, not a moment: Ends and Now are both in milliseconds, so
        // 600000 means ten minutes to go.
        return new()
        {
            EnemyZoneId = enemy.Zone,
            EnemyGuildId = enemy.Guild,
            EnemyGuildName = GuildLife.NameOf(call, enemy.Name),
            EnemyGuildIcon = enemy.Icon,
            EnemyGuildIconBorder = enemy.Frame,
            EnemyGuildGradesPoints = enemy.Grade,
            MyGuildIcon = own.Icon,
            MyGuildIconBorder = own.Frame,
            MyGuildGradesPoints = own.Grade,
            AllArmyInfo = WarRecords.Armies(me),
            AllPointInfo = new() { OnePointInfo = { war.Forts.Select(fort => WarRecords.Point(war, fort)) } },
            AllPlayerPositionInfo = WarRecords.Positions(war),
            BornPoint = course.Map.Homes[War.Own],
            EnemyBornPoint = course.Map.Homes[War.Enemy],
            SelfState = me.HasArmies ? HasArmies : NoArmies,
            EndTimeStemp = war.Ends - war.Now,
            LastEventId = war.LastEvent,
            CurrentScoreInfo = WarRecords.Score(war, me),
            UserInfo = WarRecords.Identity(war, me),
        };
    }

    private static GetGuildBattleCurrentEventResponse News(Call call, GetGuildBattleCurrentEventRequest request)
    {
        // A player who has not entered still gets the events, with a personal score of 0, because
        // the fighter may be null here.
        var war = Current(call).War;
        return new()
        {
            IsSuccess = true,
            AllEventMsg = { call.Wars.Since(war, request.ReceivedEventId) },
            CurrentScoreInfo = WarRecords.Score(war, war.Fighter(War.Own, call.Player.Id)),
        };
    }

    /// <summary>At home armies can be formed again, and are as fresh as new ones.</summary>
    private static GuildBattleSetBattleArmyResponse FormArmies(Call call, GuildBattleSetBattleArmyRequest request)
    {
        var course = Current(call);
        course.CheckNotOver();
        var (war, rules) = (course.War, course.Rules);
        var me = war.Fighter(War.Own, call.Player.Id) ?? throw new RefusedException(GUILD_BATTLE_CANNOT_GET_USER_INFO);
        // Armies are replaced as a whole below, so the fighter must stand at the own home with
        // every present army ready. A first call, with no armies yet, passes the last test.
        if (me.March != null || me.Place != course.Map.Homes[War.Own] || me.Armies.Exists(army => !army.IsReady))
            throw new RefusedException(GUILD_BATTLE_CANNOT_SET_ARMY);

        // Armies sent without heroes are dropped here, so empty slots are no error, and the checks
        // below only see armies that have somebody in them.
        var wanted = request.ArmyInfo.Select(army => (army.Number, Heroes: army.AllHeroInfo?.HeroInfo.Select(hero => hero.HeroId).ToArray() ?? []))
            .Where(army => army.Heroes.Length > 0).ToArray();
        var heroes = wanted.SelectMany(army => army.Heroes).ToArray();
        // No hero may serve twice and no army number may repeat. Armies with heroes 5, 7 and 7, 9
        // hold four heroes but only three distinct ones, so they are refused. Numbers run from 1
        // to rules.Armies.
        if (wanted.Length == 0 || wanted.Length > rules.Armies || heroes.Distinct().Count() != heroes.Length
            || wanted.Select(army => army.Number).Distinct().Count() != wanted.Length
            || Array.Exists(wanted, army => army.Heroes.Length > rules.ArmySize || army.Number < 1 || army.Number > rules.Armies))
            throw new RefusedException(GUILD_BATTLE_SET_ARMY_HERO_COUNT_ERROR);

        // The new list is complete before it is assigned, so if Form refuses a hero the fighter
        // keeps the old armies. Armies missing from the request are gone afterwards.
        me.Armies = [.. wanted.Select(army => Form(call, me, army.Number, army.Heroes))];
        war.Tell(GuildBattleEventType.GuildBattleEventType_NewPlayerEnter, news => news.PlayerEnterParam = new() { UserInfo = WarRecords.Identity(war, me) });
        return new() { IsSuccess = true, EventId = war.LastEvent, AllArmyInfo = WarRecords.Armies(me), AllPlayerPositionInfo = WarRecords.Positions(war) };
    }

    /// <summary>
    /// Hero values are copied into the army, so a hero who grows later counts with the new power
    /// only once armies are formed again.
    /// </summary>
    private static Army Form(Call call, Fighter me, int number, int[] kinds)
    {
        ArmyHero[] heroes = [.. kinds.Select(kind =>
        {
            var hero = call.Player.Heroes.Find(hero => hero.Kind == kind) ?? throw new RefusedException(GUILD_BATTLE_CANNOT_SET_ARMY_CARD_NOT_EXIST);
            return new ArmyHero(kind, (int)call.Card(hero).FightNum, hero.Star, hero.Quality, hero.Level, hero.Skin);
        })];
        // The privilege is a percentage on top, multiplied before dividing so that whole numbers
        // lose little. Powers of 1000, 1500 and 800 with a privilege of 15 give 3300 * 115 / 100 =
        // 3795.
        int whole = heroes.Sum(hero => hero.Power) * (100 + call.Rules.Privilege(me.Vip, Privilege.WarStrength)) / 100;
        return new Army { Number = number, Heroes = heroes, Whole = whole, Strength = whole };
    }

    private static GuildBattleUseSpeedUpItemResponse Hurry(Call call, GuildBattleUseSpeedUpItemRequest request)
    {
        var (course, me) = Fighting(call);
        var item = call.Rules.Items[request.ItemId];
        // The kind of item is checked before its count, as the effect value read further down
        // belongs to items that hurry a march.
        if (item.Use() != ItemUse.HurryMarch)
            throw new RefusedException(GUILD_BATTLE_CANNOT_USE_SPEEND_UP_ITEM_ID_ILLEGAL);
        if (call.Player.Count(request.ItemId) == 0)
            throw new RefusedException(GUILD_BATTLE_CANNOT_USE_SPEEND_UP_ITEM_COUNT_NOT_ENOUGH);

        // The march is hurried before the item is taken, so a refusal thrown by the course costs
        // the player nothing.
        var hurry = course.Hurry(me, item.Number("COMSUME_VALUE"));
        call.Player.Take(request.ItemId, 1);
        return new() { EventId = course.War.LastEvent, UseSpeenUpItemResult = hurry };
    }

    /// <summary>
    /// Tells a player without a guild from a guild without a war, each with its own error. The war
    /// returned may already be over, so callers that need it running must check for themselves.
    /// </summary>
    private static WarCourse Current(Call call)
    {
        if (call.Player.Guild == 0)
            throw new RefusedException(GUILD_BATTLE_USER_CANNOT_ENTER_BATTLE_NOT_IN_GUILE);
        return call.Wars.Mine ?? throw new RefusedException(GUILD_BATTLE_USER_CANNOT_ENTER_BATTLE_GUILD_NOT_SIGN_UP);
    }

    /// <summary>
    /// The common entry for orders: CheckOn has to pass, and the player must already be a fighter
    /// on the own side. It never adds one.
    /// </summary>
    private static (WarCourse Course, Fighter Me) Fighting(Call call)
    {
        var course = Current(call);
        course.CheckOn();
        return (course, course.War.Fighter(War.Own, call.Player.Id) ?? throw new RefusedException(GUILD_BATTLE_CANNOT_GET_USER_INFO));
    }
}
