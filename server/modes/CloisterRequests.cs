using static Protocol.CloisterErrorEnum;
using static Protocol.RuneItemState;

namespace Server;

/// <summary>
/// The cloister: a ladder of levels, each held by another player's team, that begins anew every Monday. What a team has lost
/// it keeps. Whoever has fought there rests until midnight; some can be called back.
/// </summary>
internal static class CloisterRequests
{
    /// <summary>
    /// The number of townsfolk who take turns in one level, and the distance from one level to the
    /// next.
    /// </summary>
    private const int Neighbours = 12;

    /// <summary>So many of the weakest townsfolk would be no match for anybody who comes here.</summary>
    private const int Outside = 60;

    private const PlayerTeamIndex Slot = PlayerTeamIndex.PlayerTeam_Cloister;

    public static void Add(RequestTable table)
    {
        table.Add(Rpcs.SyncCloister, (call, _) => State(call));
        table.Add(Rpcs.CloisterStart, Start);
        table.Add(Rpcs.CloisterClear, Clear);
        table.Add(Rpcs.CloisterMopUp, Sweep);
        table.Add(Rpcs.ResetCloisterMessage, Reset);
        table.Add(Rpcs.CloisterFreezeActor, Recall);
        table.Add(Rpcs.CloisterFreezeActorBuyTime, BuyRecalls);
    }

    /// <summary>
    /// The player has beaten all who live there this week, and could only pay for others to move in. It is the week of the player's
    /// own day: when that is closed, the next one may have begun.
    /// </summary>
    public static bool IsThrough(Call call) =>
        call.Player.Cloister is var week && week.Week == Call.WeekOf(call.Player.Today.Day) && week.Passed.Count == Ranks(call.Rules);

    private static SyncCloisterResponse State(Call call)
    {
        // Showing the cloister changes nothing: an old week simply looks like an empty one. The
        // levels listed as passed are those up to the best rank ever, not those of this week.
        var day = call.Player.Today.Cloister;
        return new()
        {
            ActorResetTime = day.Recalls,
            Items = { Enumerable.Range(1, Ranks(call.Rules)).Select(rank => Item(call, rank)) },
            FreezePlayerCardIds = { day.Resting },
            FreezeActorBuyTime = day.RecallsBought,
            CloisterLevelPassed = { Enumerable.Range(1, call.Player.HighestRank) },
        };
    }

    private static CloisterStartResponse Start(Call call, CloisterStartRequest request)
    {
        call.Need(EFunctionType.Coister);
        // Without this, Fought would be written to a week that nobody keeps.
        BeginWeek(call);
        Open(call, request.Ranking);
        var fighters = Fighters(call, call.Player.Today);
        // All levels share one battle in the tables, so the rank has to be remembered here for
        // Clear.
        ThisWeek(call).Fought = request.Ranking;
        call.Begin(Level(call).Id);
        return new() { LevelStart = new() { OwnedCardInfo = { fighters.Select(call.Card) } } };
    }

    private static CloisterClearResponse Clear(Call call, CloisterClearRequest request)
    {
        // The heroes rest on the day that the battle belongs to, even if it ended after midnight.
        var day = call.Player.DayOf(call.Finish(Level(call).Id, request.Result, LevelType.ELTypeCloister));
        // The week may have ended during the battle, which still counts for that one. It goes when the player begins the next.
        var week = call.Player.Cloister;
        // Ranks start at 1, so 0 means that no battle was begun in this week, and the answer stays
        // empty.
        int rank = week.Fought;
        if (rank == 0)
            return new();

        // The heroes rest whether they won or lost. They are read before Rest, since afterwards
        // Fighters would refuse them.
        Rest(day, Fighters(call, day));
        if (request.Result)
            Pass(call, week, rank);
        else
            week.Left[rank] = Condition.First(request.Enemyhpmp);
        call.Count(ActivityType.CLOISTER_COUNT);
        return new() { Result = true, StuffInfos = { call.Changed() }, RuneItem = Item(call, rank), PlayerInfo = call.Profile() };
    }

    /// <summary>Who knows a level needn't fight for it again, if the team is strong enough.</summary>
    private static CloisterMopUpResponse Sweep(Call call, CloisterMopUpRequest request)
    {
        int rank = request.Ranking;
        BeginWeek(call);
        Open(call, rank);
        var fighters = Fighters(call, call.Player.Today);
        // The level must have been passed in some week, and the team needs at least the power of
        // its holders; equal is enough.
        if (rank > call.Player.HighestRank || fighters.Sum(hero => call.Card(hero).FightNum) < Holders(call, rank).Sum(static card => card.FightNum))
            throw new RefusedException(ErrorCode.ILLEGAL_REQUEST, $"level {rank} can't be swept yet");

        // A sweep tires the heroes just as a battle does.
        Rest(call.Player.Today, fighters);
        Pass(call, ThisWeek(call), rank);
        call.Count(ActivityType.CLOISTER_COUNT);
        return new() { StuffInfos = { call.Changed() }, RuneItem = Item(call, rank), PlayerInfo = call.Profile() };
    }

    /// <summary>Somebody new moves into a level that was passed.</summary>
    private static ResetCloisterMessageResponse Reset(Call call, ResetCloisterMessageRequest request)
    {
        BeginWeek(call);
        var (week, rank) = (ThisWeek(call), request.Layer);
        // The count starts at 0 each week and serves three ends: the limit, the price, and the
        // reward row that Pass looks for.
        int resets = week.Resets.GetValueOrDefault(rank);
        if (!week.Passed.Contains(rank))
            throw new RefusedException(ErrorCode.ILLEGAL_REQUEST, $"level {rank} isn't passed");
        if (resets >= call.May(Privilege.CloisterResets))
            throw new RefusedException(ErrorCode.CLOISTER_MAX_RESET_TIME);

        call.Player.PayDiamonds(call.Rules.Price(PurchaseCountType.Purchase_RUNE_CHAPTER_RESET, resets));
        week.Passed.Remove(rank);
        // The raised count changes the seed in Holder, and that is what brings somebody new into
        // the level.
        week.Resets[rank] = resets + 1;
        return new() { Item = Item(call, rank), PlayerInfo = call.Profile() };
    }

    private static CloisterFreezeActorResponse Recall(Call call, CloisterFreezeActorRequest request)
    {
        var day = call.Player.Today.Cloister;
        // Exactly one hero can be recalled at a time. A longer or empty list, a hero who isn't
        // resting and a used-up allowance all get the same answer.
        if (request.PlayerCardId is not [var hero] || !day.Resting.Contains(hero) || day.Recalls >= call.Rules.Setting("cloisterActorMaxCount"))
            return new() { ResetTime = day.Recalls, Result = CloisterError_TIME_LESS };

        day.Resting.Remove(hero);
        day.Recalls++;
        return new() { ResetTime = day.Recalls };
    }

    private static CloisterFreezeActorBuyTimeResponse BuyRecalls(Call call, CloisterFreezeActorBuyTimeRequest request)
    {
        var (player, day) = (call.Player, call.Player.Today.Cloister);
        // More recalls are sold only when all of the present ones are used.
        if (day.Recalls < call.Rules.Setting("cloisterActorMaxCount"))
            return new() { Result = CloisterError_TIME_LESS };
        if (day.RecallsBought >= call.May(Privilege.CloisterRecalls))
            return new() { Result = CloisterError_VIP_LESS };

        int price = call.Rules.Price(PurchaseCountType.Purchase_RUNE_ACTOR_RESET, day.RecallsBought);
        // Too few diamonds are reported in the answer here, before anything is paid or changed.
        if (player.Diamonds < price)
            return new() { Result = CloisterError_RMB_LESS };

        // Buying sets the used recalls back to 0, so the whole allowance is there again, and the
        // next price follows from the raised count.
        player.PayDiamonds(price);
        (day.Recalls, day.RecallsBought) = (0, day.RecallsBought + 1);
        return new() { PlayerInfo = call.Profile(), BuyTime = day.RecallsBought };
    }

    private static void Open(Call call, int rank)
    {
        // The range is checked first, because StateOf knows no upper end and would call a rank
        // below 1 open.
        if (rank < 1 || rank > Ranks(call.Rules) || StateOf(ThisWeek(call), rank) is not RuneItemState_UnPass)
            throw new RefusedException(ErrorCode.CLOISTER_STATE_LOCK, $"level {rank}");
    }

    private static void Rest(Today day, Hero[] heroes) => day.Cloister.Resting.UnionWith(heroes.Select(static hero => hero.Id));

    private static void Pass(Call call, CloisterWeek week, int rank)
    {
        week.Passed.Add(rank);
        // What was left of the beaten team is forgotten, so whoever moves in after a reset starts
        // in full health.
        week.Left.Remove(rank);
        call.Player.HighestRank = Math.Max(call.Player.HighestRank, rank);
        // The reward depends on how often the level was reset this week: level 5 after two resets
        // takes the row with CHAPTER 5 and LEVEL 2. Without such a row the level is passed but
        // pays nothing.
        if (call.Rules.CloisterDrops.FirstOrDefault(row => row.Number("CHAPTER") == rank && row.Number("LEVEL") == week.Resets.GetValueOrDefault(rank)) is { } drops)
            call.Give(Awards.Of(drops));
    }

    private static Hero[] Fighters(Call call, Today day)
    {
        var fighters = TeamRequests.Fighters(call.Player, Slot);
        return fighters.Any(hero => day.Cloister.Resting.Contains(hero.Id)) ? throw new RefusedException(ErrorCode.CLOISTER_ACTOR_FREEZE) : fighters;
    }

    /// <summary>
    /// With 4 as the highest, every level up to 5 is passed or can be fought, and 6 is locked.
    /// </summary>
    private static RuneItemState StateOf(CloisterWeek week, int rank) =>
        week.Passed.Contains(rank) ? RuneItemState_Pass : rank <= week.Highest + 1 ? RuneItemState_UnPass : RuneItemState_Lock;

    private static CloisterItemMessage Item(Call call, int rank)
    {
        var week = ThisWeek(call);
        var holder = Holder(call, rank);
        return new()
        {
            PlayerInfo = new() { UserId = holder.Id, NickName = holder.Name, Icon = holder.Icon, Iconkuang = holder.Frame, Level = holder.Level },
            OwnedCardInfos = { Holders(call, rank) },
            State = StateOf(week, rank),
            ResetTime = week.Resets.GetValueOrDefault(rank),
        };
    }

    private static IEnumerable<OwnedCardInfo> Holders(Call call, int rank)
    {
        var holder = Holder(call, rank);
        // One share of health stands for the whole team, and a level that nobody has fought for
        // counts as 1, which is full.
        var left = new Condition(ThisWeek(call).Left.GetValueOrDefault(rank, 1), 0).Record();
        return Team(call.Rules, holder).Select(card =>
        {
            card.OwnedCardInfoHpMp[KeptHealth.Cloister] = left;
            return card;
        });
    }

    /// <summary>
    /// The seed is made of week, rank and resets, so the team that is shown, fought and compared in
    /// a sweep is the same one each time. The player isn't part of it.
    /// </summary>
    private static Player Holder(Call call, int rank) =>
        Holder(call.Rules, rank, new Random((int)call.Week * 1009 + rank * 31 + ThisWeek(call).Resets.GetValueOrDefault(rank)), call.Player.Language);

    /// <summary>Townsfolk take turns in the first level, and stronger ones in each that follows. Up there their heroes outgrow those of the town.</summary>
    public static Player Holder(Rules rules, int rank, Random dice, SystemLanguage reader = SystemLanguage.English)
    {
        // Lower places are stronger. With 1000 places, level 1 draws from 928 to 939 and level 2
        // from 916 to 927, so no two levels share a place until the numbers reach 1.
        var holder = Townsfolk.Make(rules, Math.Max(1, rules.Economy.Arena.Places - Outside - rank * Neighbours + dice.Next(Neighbours)), reader);
        // Half the rank, rounded down, is added to each hero's level: nothing at level 1, two at
        // level 5.
        holder.Heroes.ForEach(hero => hero.Level += rank / 2);
        return holder;
    }

    public static IEnumerable<OwnedCardInfo> Team(Rules rules, Player holder) =>
        holder.Heroes.Take(TeamRequests.TeamSize).Select(hero => HeroCards.Card(rules, hero, holder.Id, [.. HabitRequests.Of(rules, hero)]));

    /// <summary>As many as there are rewards for.</summary>
    public static int Ranks(Rules rules) => rules.CloisterDrops.Max(static row => row.Number("CHAPTER"));

    /// <summary>
    /// Only reads. The empty week it returns for an old one isn't stored, so changes to it are lost
    /// unless BeginWeek ran first.
    /// </summary>
    private static CloisterWeek ThisWeek(Call call) => call.Player.Cloister is var week && week.Week == call.Week ? week : new();

    /// <summary>
    /// Replaces the old week with its passes, resets and wounds; HighestRank belongs to the player
    /// and stays. Clear leaves this out on purpose, as it still needs the week of its battle.
    /// </summary>
    private static void BeginWeek(Call call)
    {
        if (call.Player.Cloister.Week != call.Week)
            call.Player.Cloister = new() { Week = call.Week };
    }

    private static Row Level(Call call) => call.Rules.Levels.First(static level => level.Kind() == LevelType.ELTypeCloister);
}
