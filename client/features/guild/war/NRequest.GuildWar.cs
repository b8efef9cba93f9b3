/*
 * Sends the guild war's requests and routes their replies. Most methods fill in the guild id, call
 * Send and hand the reply to the callback, so results arrive only there and never as a return
 * value. Entering and re-entering use the same call and both store the reply through TakeWar, but
 * only entering opens the scene. The sign-up and arrange replies are partly handled here before
 * the caller hears of them.
 */
using System.Globalization;

namespace Client.Net;

/// <summary>The guild war. What an order leads to is an event of the war, which the caller hands on to the war's scene.</summary>
public static partial class NRequest
{
    private const int WarCeremony = 126;

    /// <summary>
    /// Gives 0 while no guild info is held; the request is still sent with that id. It is read anew
    /// for each request, so a change of guild takes effect at once.
    /// </summary>
    private static int OwnGuild => NGlobal.MGame.GuildPackage.MyGuildInfo?.Id ?? 0;

    public static void GuildBattleEnterGameReq() => Send(Rpcs.GuildBattleEnterGame, new() { GuildId = OwnGuild }, static reply =>
    {
        // The packages are filled before the scene is opened, so what it reads from them belongs
        // to this reply and not to an earlier war.
        TakeWar(reply);
        NGlobal.MGame.SelectLevelType = LevelType.ELTYPEGUILDWARLEVEL;
        NGlobal.MScene.OpenGuildFight(null);
        NGlobal.MGame.CeremonyPackage.DoCeremony(WarCeremony, 1);
    });

    /// <summary>Learns how the war stands, without opening its scene anew.</summary>
    public static void GuildBattleReEnterGameReq() => GuildBattleReEnterGameReqWithCallback(null);

    /// <summary>
    /// Makes the same call as entering but leaves out the level type, the scene and the ceremony.
    /// The packages are filled first, then the re-enter broadcast goes out, and func runs last, so
    /// it sees the new state.
    /// </summary>
    public static void GuildBattleReEnterGameReqWithCallback(Callback? func) => Send(Rpcs.GuildBattleEnterGame, new() { GuildId = OwnGuild }, reply =>
    {
        TakeWar(reply);
        NGlobal.MGame.FightGuildPackage.OnReEnterApplication();
        func?.Invoke();
    });

    public static void GuildBattleMoveArmyReq(int fromPoint, int toPoint, Callback<GuildBattleMoveArmyResponse> callback) =>
        Send(Rpcs.GuildBattleMoveArmy, new() { FromPointId = fromPoint, ToPointId = toPoint, GuildId = OwnGuild }, reply => callback(reply));

    public static void RequestGuildWarBattlePage(Callback<GuildBattlePageResponse> callback) =>
        Send(Rpcs.GuildBattlePage, new() { GuildId = OwnGuild }, reply => callback(reply));

    /// <summary>Tells the player what has become of it; the callback gets the guild's page either way.</summary>
    public static void RequestGuildWarBattleSignUp(int timeId, Callback<GuildBattlePage> callback) =>
        Send(Rpcs.GuildBattleSignUp, new() { TimeId = timeId, GuildId = OwnGuild }, reply =>
        {
            // State 1 is success; any other state picks its own text, so 3 shows
            // guild_war_isNotSuccess_3. A new state therefore needs a text under that key.
            Views.Tip(reply.SignUpState == 1 ? "guild_war_success" : string.Create(CultureInfo.InvariantCulture, $"guild_war_isNotSuccess_{reply.SignUpState}"));
            // A reply without a page becomes an empty one, because the caller stores it as the
            // guild's page.
            callback(reply.PageInfo ?? new());
        });

    public static void RequestGetGuildBattleReport(Callback<GetGuildBattleReportResponse> callback) =>
        Send(Rpcs.GetGuildBattleReport, new(), reply => callback(reply));

    /// <param name="battleArmys">For each army its heroes, or null for none.</param>
    /// <param name="armysNumber">The armies' numbers, place by place.</param>
    public static void RequestGuildBattleSetBattleArmy(IReadOnlyList<object?> battleArmys, IReadOnlyList<object?> armysNumber, Callback<GuildBattleSetBattleArmyResponse> callback)
    {
        // Builds one message from two parallel lists: the index in battleArmys also picks the
        // number in armysNumber. The second list must reach at least as far as the last place that
        // has heroes.
        var request = new GuildBattleSetBattleArmyRequest { GuildId = OwnGuild };
        for (int i = 0; i < battleArmys.Count; i++)
        {
            // Skipping an empty place doesn't shift the others: heroes, null, heroes with the
            // numbers 1, 2, 3 sends armies 1 and 3.
            if (battleArmys[i] is not System.Collections.IEnumerable heroes)
                continue;

            // Both lists hold plain objects, so numbers are converted rather than cast; a cast to
            // int would throw on a boxed long or double. A null converts to 0.
            var army = new GuildBattleOneArmyInfo { Number = Convert.ToInt32(armysNumber[i], CultureInfo.InvariantCulture), AllHeroInfo = new() };
            foreach (var hero in heroes)
                army.AllHeroInfo.HeroInfo.Add(new GuildBattleOneArmyHeroInfo { HeroId = Convert.ToInt32(hero, CultureInfo.InvariantCulture) });
            request.ArmyInfo.Add(army);
        }

        Send(Rpcs.GuildBattleSetBattleArmy, request, reply => callback(reply));
    }

    public static void GetGuildBattleFightReq(int pointId, int armyId, long defenceUserId, int defenceArmyId, int defenceZoneId, Callback<GuildBattleFightResponse> callback) =>
        Send(Rpcs.GuildBattleFight, new()
        {
            PointId = pointId, ArmyId = armyId, DefenceUserId = defenceUserId, DefenceArmyId = defenceArmyId, DefenceZoneId = defenceZoneId, GuildId = OwnGuild,
        }, reply => callback(reply));

    /// <summary>
    /// The callback gets the id that was asked for along with the reply, so the caller can tell
    /// which request is being answered.
    /// </summary>
    public static void GetGuildBattleCurrentEventReq(int eventId, Callback<int, GetGuildBattleCurrentEventResponse> callback) =>
        Send(Rpcs.GetGuildBattleCurrentEvent, new() { ReceivedEventId = eventId, GuildId = OwnGuild }, reply => callback(eventId, reply));

    /// <summary>Calls back only if the war's scene has taken the event in.</summary>
    public static void GuildBattleArrangeReq(int pointId, int armyId, Callback callBack) =>
        Send(Rpcs.GuildBattleArrange, new() { PointId = pointId, ArmyId = armyId, GuildId = OwnGuild }, reply =>
        {
            // Without a running scene the comparison with true fails on null, so the callback is
            // left out just as when the scene returns false.
            if (NContainerGuildFight.Instance?.ResponseGuildBattleArrangeEvent(reply.EventId, reply.ArrangeResult ?? new()) == true)
                callBack();
        });

    /// <summary>Asks again and again after a war, until there is a report.</summary>
    public static void GetGuildBattleReportReq(Callback<GetGuildBattleReportResponse> callback) =>
        Send(Rpcs.GetGuildBattleReport, new() { IsPolling = true }, reply => callback(reply));

    /// <summary>
    /// Takes the guild id from playerInfo instead of OwnGuild, so it doesn't depend on MyGuildInfo
    /// being there.
    /// </summary>
    public static void GuildBattleScoreRankingReq(Callback<GuildBattleScoreRankingResponse> callback) =>
        Send(Rpcs.GuildBattleScoreRanking, new() { GuildId = NGlobal.MGame.playerInfo.GuildId }, reply => callback(reply));

    public static void GuildBattleUseSpeedUpItemReq(int itemId, Callback<GuildBattleUseSpeedUpItemResponse> callback) =>
        Send(Rpcs.GuildBattleUseSpeedUpItem, new() { ItemId = itemId, GuildId = OwnGuild }, reply => callback(reply));

    /// <summary>
    /// Passes refused on to Send, so a caller can supply its own handler besides the callback.
    /// </summary>
    public static void GuildBattleEndReq(Callback<GuildBattleEndResponse> callback, Action? refused = null) =>
        Send(Rpcs.GuildBattleEnd, new() { GuildId = OwnGuild }, reply => callback(reply), refused);

    public static void GuildBattleGetOnePointFullInfoReq(int pointId, Callback<GuildBattleGetOnePointFullInfoResponse> callback) =>
        Send(Rpcs.GuildBattleGetOnePointFullInfo, new() { GuildId = OwnGuild, PointId = pointId }, reply => callback(reply));

    public static void GuildBattleRecallReq(int pointId, int armyId, Callback<GuildBattleRecallResponse> callback) =>
        Send(Rpcs.GuildBattleRecall, new() { GuildId = OwnGuild, PointId = pointId, ArmyId = armyId }, reply => callback(reply));

    public static void GetGuildBattleOneUserAllInfoReq(int zoneId, long userId, Callback<GetGuildBattleOneUserAllInfoResponse> callback) =>
        Send(Rpcs.GetGuildBattleOneUserAllInfo, new() { GuildId = OwnGuild, UserId = userId, ZoneId = zoneId }, reply => callback(reply));

    public static void GuildBattleRequestSupportReq(int pointId, Callback<GuildBattleRequestSupportResponse> callback) =>
        Send(Rpcs.GuildBattleRequestSupport, new() { PointId = pointId, GuildId = OwnGuild }, reply => callback(reply));

    /// <summary>The match goes first, since the other two look up whose side somebody is on.</summary>
    private static void TakeWar(GuildBattleEnterGameResponse war)
    {
        // Fills the zone and guild ids that IsOwn compares; run later, the others would be judged
        // by the previous war's ids, or by zeros the first time. It also broadcasts the score and
        // can finish a running fight if a side has reached the winning score.
        NGlobal.MGame.FightGuildPackage.SetData(war);
        NGlobal.MGame.FightPlayerPackage.SetData(war);
        NGlobal.MGame.BattlePointPackage.SetData(war);
    }
}
