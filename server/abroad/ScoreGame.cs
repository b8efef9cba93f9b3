using static Protocol.ErrorCode;

namespace Server;

/// <summary>A week of fights against other servers for score. Stronger rivals bring more of it.</summary>
internal static class ScoreGame
{
    public const string FightsEachDay = "Free_Score_num";

    private const int Shown = 50;
    private const int Hundred = 100;

    /// <summary>Rivals may be weaker than said by less than this, in percent of the player's strength, or always the same ones would come.</summary>
    private const int Leeway = 12;

    /// <summary>Rewards for the week are numbered from 1, those for a day after them.</summary>
    public const int DayRewards = 100;

    private static AbroadRules Rules(Call call) => call.Economy.Abroad;

    public static Abroad Week(Call call) => call.Player.Abroad;

    /// <summary>Ends the last week, if it is over, with a letter that pays for the rank.</summary>
    public static void BeginWeek(Call call)
    {
        var player = call.Player;
        if (player.Abroad.Week == call.Week)
            return;

        if (player.Abroad.Score > 0)
        {
            int rank = RankOf(call, player.Abroad.Score, weekShare: 1);
            if (Rules(call).Mails.FirstOrDefault(mail => rank <= mail.To) is { } reached)
                call.Write(reached.Mail);
            call.SendUnopenedChests(OpenAll(Rules(call).WeekRewards, player.Abroad.Score, player.Abroad.Taken, firstId: 1));
        }

        // The player may have come back on another device during a fight, and the cards of the last victory may still be on the screen.
        var last = player.Abroad;
        player.Abroad = new()
        {
            Week = call.Week, Fight = last.Fight, Began = last.Began, Rivals = last.Fight == 0 ? [] : last.Rivals, Cards = last.Cards, CardsBought = last.CardsBought,
        };
    }

    /// <summary>Whoever does well and hasn't fought on the masters' ladder yet hears of it.</summary>
    public static bool IsInvitedToMasters(Call call) =>
        Arena.Masters.Record(call.Player).Best == 0 && Week(call).Score >= call.Rules.Setting("master_invitation_score");

    public static long EndOfWeek(Call call) => call.StartOf((call.Week + 1) * 7 - 3);

    public static void Refresh(Call call)
    {
        BeginWeek(call);
        int refreshed = call.Player.Today.Abroad.Refreshed++;
        if (refreshed >= call.Rules.Setting("abroad_refreshes"))
            call.Player.PayDiamonds(call.Rules.Setting("abroad_refresh_price"));
        Find(call);
    }

    public static void BuyFights(Call call, int count)
    {
        if (count is < 1 or > 10)
            throw new RefusedException(CLIENT_REQUEST_PARAM_ERROR, $"{count} fights");

        call.Player.PayDiamonds(count * call.Rules.Setting("abroad_fight_price"));
        var day = call.Player.Today.Abroad;
        (day.Fights, day.Bought) = (day.Fights - count, day.Bought + count);
    }

    public static Player Begin(Call call, long id)
    {
        BeginWeek(call);
        var rival = Week(call).Rivals.FirstOrDefault(rival => rival.Id == id && rival.State == Rival.Open) ?? throw new RefusedException(CLIENT_REQUEST_PARAM_ERROR, $"no rival {id}");
        var day = call.Player.Today.Abroad;
        if (day.Fights >= call.Rules.Setting(FightsEachDay))
            throw new RefusedException(COMPETITION_OVER_FREE_TIME);

        day.Fights++;
        day.Played++;
        (Week(call).Fight, Week(call).Began) = (rival.Id, call.Now);
        return call.Meet(rival.Id);
    }

    /// <summary>Somebody much weaker gives up at once.</summary>
    public static CrossServerPvpSettleReward Sweep(Call call, long id)
    {
        if (call.PowerOf(Begin(call, id)) * Hundred > call.PowerOf(call.Player) * Rules(call).SweepUpTo)
            throw new RefusedException(ILLEGAL_REQUEST, $"rival {id} is too strong for that");

        return Settle(call, id, won: true);
    }

    public static CrossServerPvpSettleReward End(Call call, long id, bool won)
    {
        var week = Week(call);
        if (week.Fight != id || id == 0)
            throw new RefusedException(ILLEGAL_REQUEST, $"no fight against {id}");

        if (won)
            call.CheckVictory(week.Began);
        return Settle(call, id, won);
    }

    /// <summary>The score is for the week in which the fight has begun, even if that has ended since and is still to be paid.</summary>
    private static CrossServerPvpSettleReward Settle(Call call, long id, bool won)
    {
        var (week, rules) = (Week(call), Rules(call));
        int place = Array.FindIndex(week.Rivals, rival => rival.Id == id);
        int score = won ? week.Rivals[place].Score : rules.LossScore;
        week.Rivals[place] = week.Rivals[place] with { State = won ? Rival.Beaten : Rival.LostTo };
        (week.Fight, week.Score, week.Cards, week.CardsBought) = (0, week.Score + score, [], 0);
        BeginWeek(call);
        int coins = won ? rules.WinCoins : rules.LossCoins;
        call.Give([new Award(CommonAwardType.CSPVP_GOLD_CURRENCY, 0, coins)]);

        var reward = new CrossServerPvpSettleReward { RewardScore = score, RewardCron = coins };
        if (won)
        {
            call.Count(ActivityType.CRS_PVP_WIN);
            Deal(call, reward);
        }

        if (Array.TrueForAll(week.Rivals, static rival => rival.State != Rival.Open))
            week.Rivals = [];
        (reward.CommonRewardRes, reward.NextPrice) = (call.Gains(), NextPrice(call));
        return reward;
    }

    /// <summary>Turns another card of the last victory.</summary>
    public static FlopResponse Turn(Call call)
    {
        BeginWeek(call);
        var week = Week(call);
        if (week.Cards.Length == 0)
            throw new RefusedException(ILLEGAL_REQUEST, "no card is left");

        call.Player.PayDiamonds(NextPrice(call));
        week.CardsBought++;
        var card = Rules(call).Cards[week.Cards[0]];
        week.Cards = week.Cards[1..];
        call.Give([card]);
        return new() { CommonReward = { card.AsReward() }, CommonRewardRes = call.Gains(), NextPrice = NextPrice(call) };
    }

    public static CommonRewardRes Take(Call call, int id)
    {
        BeginWeek(call);
        bool daily = id > DayRewards;
        var (rewards, reached, taken) = daily
            ? (Rules(call).DayRewards, call.Player.Today.Abroad.Played, call.Player.Today.Abroad.Taken)
            : (Rules(call).WeekRewards, Week(call).Score, Week(call).Taken);
        var reward = rewards.ElementAtOrDefault(id - 1 - (daily ? DayRewards : 0)) ?? throw new RefusedException(AWARD_NOT_FIND);
        if (reached < reward.Target)
            throw new RefusedException(AWARD_NOT_CONDITIONS);
        if (!taken.Add(id))
            throw new RefusedException(AWARD_HAD_REWARD);

        call.Give(reward.Awards);
        return call.Gains();
    }

    /// <summary>Opens what a day has earned and is still closed, and tells what was in it.</summary>
    public static Award[] OpenAll(Call call, AbroadDay day) => OpenAll(Rules(call).DayRewards, day.Played, day.Taken, DayRewards + 1);

    /// <summary>The first ones, with the player at the place that the score is worth.</summary>
    public static IEnumerable<(Player Player, int Score)> Ranking(Call call) => Enumerable.Range(1, call.Economy.Arena.Places - 1)
        .Select(place => Foreigners.At(call, place)).Select(id => (Id: id, Score: ScoreOf(call, id, WeekShare(call))))
        .Prepend((call.Player.Id, Week(call).Score)).OrderByDescending(static one => one.Item2).Take(Shown)
        .Select(one => (call.Meet(one.Item1), one.Item2));

    public static int Rank(Call call) => RankOf(call, Week(call).Score, WeekShare(call));

    private static Award[] OpenAll(Milestone[] rewards, int reached, HashSet<int> taken, int firstId)
    {
        var found = new List<Award>();
        foreach (var (place, reward) in rewards.Index())
        {
            if (reached >= reward.Target && taken.Add(firstId + place))
                found.AddRange(reward.Awards);
        }

        return [.. found];
    }

    private static double WeekShare(Call call) => 1 - (EndOfWeek(call) - call.Now) / (7.0 * 86400);

    private static int RankOf(Call call, int score, double weekShare) =>
        1 + Enumerable.Range(1, call.Economy.Arena.Places - 1).Count(place => ScoreOf(call, Foreigners.At(call, place), weekShare) > score);

    /// <summary>The others gather their score bit by bit, and not all are equally eager.</summary>
    private static int ScoreOf(Call call, long id, double weekShare)
    {
        double strength = 1 - (double)Foreigners.PlaceOf(id) / call.Economy.Arena.Places;
        double eagerness = 0.7 + 0.6 * new Random((int)id).NextDouble();
        return (int)(Rules(call).BestScore * strength * eagerness * weekShare);
    }

    /// <summary>Looks for rivals of every strength, others than those who are there.</summary>
    public static void Find(Call call)
    {
        double power = call.PowerOf(call.Player);
        var found = new List<Rival>();
        foreach (var (strength, score) in Rules(call).Rivals)
        {
            int place = Foreigners.PlaceFor(call, power * (strength - call.World.Dice.Next(Leeway)) / Hundred);
            // However few places there are, one is left.
            while (found.Concat(Week(call).Rivals).Take(call.Economy.Arena.Places - 2).Any(rival => Foreigners.PlaceOf(rival.Id) == place))
                place = place % (call.Economy.Arena.Places - 1) + 1;
            found.Add(new Rival(Foreigners.At(call, place), score, Rival.Open));
        }

        (Week(call).Rivals, Week(call).Fight) = ([.. found], 0);
    }

    /// <summary>Shuffles some cards. One is turned at once, the others can be bought.</summary>
    private static void Deal(Call call, CrossServerPvpSettleReward reward)
    {
        var rules = Rules(call);
        int[] cards = [.. Enumerable.Range(0, rules.Cards.Length)];
        call.World.Dice.Shuffle(cards);
        cards = cards[..(rules.CardPrices.Length + 1)];
        int turned = call.World.Dice.Next(cards.Length);
        call.Give([rules.Cards[cards[turned]]]);
        reward.RandomReward.Add(cards.Select((card, place) => new RandomReward { IsGet = place == turned ? 1 : 0, CommonReward = { rules.Cards[card].AsReward() } }));
        Week(call).Cards = [.. cards.Where((_, place) => place != turned)];
    }

    /// <summary>0 when there is nothing to turn.</summary>
    private static int NextPrice(Call call) => Week(call) is { Cards.Length: > 0 } week ? Rules(call).CardPrices[week.CardsBought] : 0;
}
