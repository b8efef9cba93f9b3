/*
 * Runs the surprise levels: starting a battle, ending it and buying another play. A level leads to
 * its entry in the schedule, and the entry decides the hours and the daily count. Start checks all
 * this, takes the hearts and hands the loot to call.Begin; End finishes that battle, so it needs a
 * Start before it. Buying a play changes the same counts of the player's day that PlaysOf reports.
 */
using System.Globalization;

namespace Server;

/// <summary>
/// Surprise levels. Each entry of the schedule is open at certain hours, and all of its difficulties share the plays of a day.
/// Those that come and go quickly can be played as often as there are hearts.
/// </summary>
internal static class SurpriseRequests
{
    private const int Unlimited = 99;
    private const PlayerTeamIndex Team = PlayerTeamIndex.PlayerTeam_Become;

    public static void Add(RequestTable table)
    {
        table.Add(Rpcs.BecomeStart, Start);
        table.Add(Rpcs.BecomeEnd, End);
        table.Add(Rpcs.BuyBecomePlayNum, BuyPlay);
    }

    /// <summary>How often each entry was played today.</summary>
    public static IEnumerable<BecomeDailyCount> Plays(Call call) => call.Rules.Surprises.Select(entry => PlaysOf(call, entry));

    /// <summary>The entry that a level belongs to. Levels for several players have none.</summary>
    public static Row? EntryOf(Call call, Row level) =>
        level.Kind() == LevelType.ELTypeBecome ? call.Rules.Surprises.FirstOrDefault(entry => entry.Numbers("SYS_LEVEL_ID").Contains(level.Id)) : null;

    /// <summary>
    /// An EMEGENT entry ignores its DAILY_COUNT and gets 99, an ordinary number, so callers can
    /// compare it like any other limit.
    /// </summary>
    public static int PlaysEachDay(Row entry) => entry.Number("SUB_TYPE") == (int)BecomeSubType.EMEGENT ? Unlimited : entry.Number("DAILY_COUNT");

    public static void CheckOpen(Call call, int entry, Row level)
    {
        // The client names both entry and level. They have to belong together, or the hours of one
        // entry could open a level of another.
        if (EntryOf(call, level) is not { } row || row.Id != entry)
            throw new RefusedException(ErrorCode.BECOME_NOT_HAVE_THIS);
        if (!IsOpen(call, row))
            throw new RefusedException(ErrorCode.BECOME_NOT_IN_RIGHT_TIME);
        if (call.PlaysLeft(level) <= 0)
            throw new RefusedException(ErrorCode.BECOME_DAILY_COUNT_EXHAUST);
    }

    private static BecomeStartResponse Start(Call call, BecomeStartRequest request)
    {
        var (player, level) = (call.Player, call.Rules.Levels[request.SysLevelId]);
        CheckOpen(call, request.SysBecomeID, level);
        call.Admit(level);
        // The loot is drawn before the battle, since the client is shown the drops at the start;
        // End then pays battle.Loot instead of drawing again.
        var (fighters, loot, hearts) = (TeamRequests.Fighters(player, Team), Loot.Of(call, level), level.Number("HEART_REQ"));
        player.SpendHearts(hearts);
        call.Begin(level.Id, hearts, loot.All);
        return new()
        {
            MonsterDrop = { loot.MonsterTexts }, BossDrop = { loot.BossTexts }, SyncHeart = call.Hearts(), OwnedCardInfo = { fighters.Select(call.Card) },
            OwnedShenShouInfo = call.Guardian(Team),
        };
    }

    private static BecomeEndResponse End(Call call, BecomeEndRequest request)
    {
        var battle = call.Finish(request.SysLevelId, request.LevelClear, LevelType.ELTypeBecome);
        var (player, level) = (call.Player, call.Rules.Levels[battle.Level]);
        var fighters = TeamRequests.Fighters(player, Team);
        var response = new LevelEndResponse { Result = request.LevelClear };
        if (request.LevelClear)
        {
            response.ResultStar = level.StarsFor(request.TotalCount);
            // A worse win never lowers the stars: 3 from before and 2 now stay 3.
            // TrialRequests.ThatCanBeSwept reads them.
            player.Stars[level.Id] = Math.Max(player.Stars.GetValueOrDefault(level.Id), response.ResultStar);
            // The play goes to the day of the battle, which may no longer be today if midnight has
            // passed. A lost battle doesn't get here.
            call.CountPlays(level, day: player.DayOf(battle));
            call.Count(ActivityType.ANY_BECOME_LEVEL_COUNT);
            call.GiveCoins(LevelType.ELTypeBecome);
            call.Reward(battle, battle.Loot, fighters, response);
        }
        else
        {
            battle.Lose(player);
        }

        return new() { LevelEndResponse = response.With(call, fighters), BecomeDailyCount = PlaysOf(call, EntryOf(call, level)!) };
    }

    private static BuyBecomePlayNumResponse BuyPlay(Call call, BuyBecomePlayNumRequest request)
    {
        var entry = call.Rules.Surprises[request.BecomeId];
        var today = call.Player.Today;
        int bought = today.PlaysBought.GetValueOrDefault(entry.Id);
        if (!IsOpen(call, entry))
            throw new RefusedException(ErrorCode.BECOME_NOT_IN_RIGHT_TIME);
        // A play can be bought only when those of the day are used up, so the count is above zero
        // when it is lowered below.
        if (today.Plays.GetValueOrDefault(entry.Id) < PlaysEachDay(entry))
            throw new RefusedException(ErrorCode.BECOME_DAILY_COUNT_NOT_EXHAUST);
        if (bought >= call.May(Privilege.SurprisePlays))
            throw new RefusedException(ErrorCode.BECOME_DAILY_COUNT_BUY_EXHAUST);

        // The price goes by the purchases made before this one, so the first is looked up with 0.
        call.Player.PayDiamonds(call.Rules.Price(PurchaseCountType.BECOME_COUNT, bought));
        today.PlaysBought[entry.Id] = bought + 1;
        // The limit stays and the count drops instead: after 3 of 3 plays, buying leaves 2 of 3,
        // with one more bought.
        today.Plays[entry.Id]--;
        return new() { BecomeDailyCount = PlaysOf(call, entry), PlayerInfo = call.Profile() };
    }

    private static BecomeDailyCount PlaysOf(Call call, Row entry) => new()
    {
        BecomeId = entry.Id,
        BecomeDailyCount_ = call.Player.Today.Plays.GetValueOrDefault(entry.Id),
        BecomeBuyDailyCount = call.Player.Today.PlaysBought.GetValueOrDefault(entry.Id),
    };

    /// <summary>Times without a date come every day.</summary>
    private static bool IsOpen(Call call, Row entry)
    {
        var (start, end) = (Time(entry["START_TIME"]), Time(entry["END_TIME"]) + Call.Lag);
        // A dash in START_TIME marks a date, and then the full moments are compared. Otherwise the
        // parsed date is ignored.
        if (entry["START_TIME"].Contains('-'))
            return start <= call.LocalTime.DateTime && call.LocalTime.DateTime <= end;

        var now = call.LocalTime.TimeOfDay;
        // Hours may run past midnight. From 22:00 to 02:00, lag included, 23:00 passes by the
        // start and 01:00 by the end, while 12:00 fails both. Both limits count as open.
        return start.TimeOfDay < end.TimeOfDay
            ? start.TimeOfDay <= now && now <= end.TimeOfDay
            : start.TimeOfDay <= now || now <= end.TimeOfDay;
    }

    private static DateTime Time(string text) => DateTime.Parse(text, CultureInfo.InvariantCulture);
}
