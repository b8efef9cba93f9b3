/*
 * Serves the draws for one hero: pays for turns, rolls prizes, keeps the score and ranks players
 * against each other and the town's people. Find picks the running draw that a request names, and
 * the player's EventRun holds the score, the day of the last free turn and the steps taken. Turn
 * changes that run and passes the new score to World.Players, from which Ranking and RankOf read
 * the other players. The town's scores aren't stored but computed from the clock whenever needed.
 * RewardRank is for the end of a run and takes that run from its caller.
 */
namespace Server;

/// <summary>The draws for one hero that run for some days.</summary>
internal static class HeroDrawRequests
{
    private const int ManyTurns = 10;
    private const int TopPlaces = 20;

    /// <summary>The people of the town draw as well: their best score, and by how much each place has less.</summary>
    private const int BestScore = 900;
    /// <summary>
    /// Place 0 ends with 900, place 1 with 774, place 2 with 665, before People rounds down to
    /// whole turns.
    /// </summary>
    private const double Falling = 0.86;

    public const int LetterText = 40;

    public static void Add(RequestTable table)
    {
        table.Add(Rpcs.LimitTimeActivityLotto, Turn);
        table.Add(Rpcs.GetStepReward, StepReward);
        table.Add(Rpcs.GetRealTimeRankingList, (call, request) => new GetRealTimeRankingListResponse { Info = { Ranking(call, Find(call, request.Id)).Take(TopPlaces) } });
        table.Add(Rpcs.GetLimitTimeActivityMyRealTimeScore, (call, request) =>
        {
            var e = Find(call, request.ActivityId);
            return new GetLimitTimeActivityMyRealTimeScoreResponse { Score = call.RunOf(e).Score, Rank = RankOf(call, e) };
        });
    }

    public static GetOperLimitTimeActivityResponse? State(Call call)
    {
        var draws = call.EventsNow().Where(e => e.Draw != null).ToArray();
        // The client's kind is 1 for the first draw and 2 for all others, so three draws get 1, 2,
        // 2. Null means that no draw is running.
        return draws.Length == 0 ? null : new() { Info = { draws.Select((e, i) => State(call, e, kind: Math.Min(i + 1, 2))) } };
    }

    /// <summary>Sends what the player's last rank was worth, once the draw is over.</summary>
    public static void RewardRank(Call call, CalendarEvent e, EventRun run)
    {
        // A place of 0 means no score, hence no letter. Ranks have to be in rising order of To,
        // since the first that reaches the place wins: with To of 1, 3 and 10, place 2 gets the
        // second rank and place 11 nothing.
        int place = RankOf(call, e, run);
        if (place > 0 && e.Draw!.Ranks.FirstOrDefault(rank => place <= rank.To) is { } reached)
            call.Write(call.Player, new Letter { Text = LetterText, Gifts = [.. reached.Gain] });
    }

    /// <param name="kind">The client has a place for one, and another for all others.</param>
    private static OperLimitTimeActivityInfo State(Call call, CalendarEvent e, int kind)
    {
        // A turn adds exactly draw.Score, so dividing the run's score by it gives the turns made:
        // 120 at 10 a turn are 12. The client also wants the lower end of each rank, which is one
        // more than the To before it: To of 1, 3 and 10 become 1-1, 2-3 and 4-10.
        var (draw, run) = (e.Draw!, call.RunOf(e));
        return new()
        {
            Id = e.Id,
            ActorId = draw.Hero,
            SingleLottoRmbPrice = draw.Single,
            SingleLottoScore = draw.Score,
            TenTimeLottoRmbPrice = draw.Ten,
            TenTimeLottoScore = draw.Score * ManyTurns,
            StartTime = (int)call.StartOf(e),
            EndTime = (int)call.EndOf(e),
            MyRanking = RankOf(call, e),
            MyScore = run.Score,
            FreeLottoInfo = Free(call, run),
            ClientUseParam = kind,
            OperTimes = run.Score / draw.Score,
            RankingListInfo = new()
            {
                SubInfo =
                {
                    draw.Ranks.Select((rank, i) => new ActivityRankingListSubInfo
                    {
                        Level = i + 1, RankMin = i == 0 ? 1 : draw.Ranks[i - 1].To + 1, RankMax = rank.To, Rewards = { rank.Gain.Select(Awards.AsItem) },
                    }),
                },
            },
            StepRewardInfo = new()
            {
                SubInfo =
                {
                    e.Steps.Select(step => new ActivityStepRewardSubInfo
                    {
                        Step = step.Id, Target = step.Target, IsGetReward = run.Taken.ContainsKey(step.Id), Rewards = { step.Gain.Select(Awards.AsItem) },
                    }),
                },
            },
        };
    }

    private static LimitTimeActivityLottoResponse Turn(Call call, LimitTimeActivityLottoRequest request)
    {
        var e = Find(call, request.ActivityId);
        var (draw, run) = (e.Draw!, call.RunOf(e));
        int turns = request.Type == LimitTimeActivityLottoType.TEN_TIME_LOTTO ? ManyTurns : 1;
        // Every type but the free one is paid for. The free turn is marked with today's day
        // number, so it comes back when the day changes, and a second one on the same day is
        // refused before anything is rolled.
        if (request.Type != LimitTimeActivityLottoType.SINGLE_LOTTO_FREE)
            call.Player.PayDiamonds(turns == 1 ? draw.Single : draw.Ten);
        else if (run.FreeTurn != call.Today)
            run.FreeTurn = call.Today;
        else
            throw new RefusedException(ErrorCode.LOTTO_NOT_FREE);

        // ToArray rolls the dice once, here. Without it, Give and Received would each enumerate
        // the query and see different prizes.
        var won = Enumerable.Range(0, turns).Select(_ => Prize(call, draw)).ToArray();
        call.Give(won);
        // The run's score has to grow before it is passed on and before the response is built,
        // because Score, Rank and OperTimes there are all read from it.
        run.Score += turns * draw.Score;
        call.World.Players.Score(e.Id, run.Begun, call.Player.Id, run.Score);
        return new()
        {
            CommonRes = call.Gains(), Rewards = { Received(call, won).Select(Awards.AsItem) }, Score = run.Score, Rank = RankOf(call, e),
            FreeLottoInfo = Free(call, run), OperTimes = run.Score / draw.Score,
        };
    }

    private static GetStepRewardResponse StepReward(Call call, GetStepRewardRequest request)
    {
        var e = Find(call, request.ActivityId);
        var (taken, step) = call.TakeStep(request.Step);
        // The client names both a draw and a step, so the step must belong to that very draw as
        // well as be earned.
        if (taken != e || !EventProgress.HasEarned(call, e, call.RunOf(e), step))
            throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, $"step {step.Id} isn't reached");

        call.Give(step.Gain);
        return new() { CommonRes = call.Gains() };
    }

    private static CalendarEvent Find(Call call, int id) =>
        call.EventsNow().FirstOrDefault(e => e.Id == id && e.Draw != null) ?? throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, $"draw {id}");

    /// <summary>
    /// Picks by weight. With weights 50, 30 and 20 the ball is 0 to 99; a ball of 60 becomes 10
    /// after the first prize and -20 after the second, which is won. The weights must add up to
    /// more than 0, or no prize brings the ball below 0 and First throws.
    /// </summary>
    private static Award Prize(Call call, HeroDraw draw)
    {
        int ball = call.World.Dice.Next(draw.Prizes.Sum(prize => prize.Weight));
        var won = draw.Prizes.First(prize => (ball -= prize.Weight) < 0);
        // Prizes hold bare ids, so the one equal to the draw's hero becomes a hero and the rest
        // become items.
        return new(won.Item == draw.Hero ? CommonAwardType.ACTOR : CommonAwardType.ITEM, won.Item, won.Count);
    }

    /// <summary>Heroes who were there already have become stones. A request keeps its heroes in the order in which they were drawn.</summary>
    private static IEnumerable<Award> Received(Call call, IEnumerable<Award> won)
    {
        // Needs Give to have run, as that is what fills NewHeroes. The queue is a copy, so the
        // player's list stays whole for others who read it.
        var heroes = new Queue<ShowNewCard>(call.Player.NewHeroes);
        // Only hero prizes take from the queue, which keeps both sequences in step. The result may
        // be enumerated just once, since a second pass would find the queue empty.
        return won.Select(prize => prize.Type == CommonAwardType.ACTOR && heroes.Dequeue().StoneValue is > 0 and var stones
            ? new Award(CommonAwardType.ITEM, call.Rules.StoneOf(prize.Id), stones) : prize);
    }

    private static FreeLottoInfo Free(Call call, EventRun run) => new()
    {
        DailyFreeCount = 1,
        TodayUseFreeCount = run.FreeTurn == call.Today ? 1 : 0,
        CountDownToNextFree = run.FreeTurn == call.Today ? (int)(call.Midnight - call.Now) : 0,
    };

    private static int RankOf(Call call, CalendarEvent e) => RankOf(call, e, call.RunOf(e));

    /// <summary>
    /// Only higher scores count, so equals share a place: with two of the people and one player
    /// ahead, the rank is 4. Whoever hasn't scored has rank 0.
    /// </summary>
    private static int RankOf(Call call, CalendarEvent e, EventRun run) => run.Score == 0 ? 0
        : 1 + People(call, e, run.Begun).Count(one => one.Score > run.Score) + call.World.Players.CountBetter(e.Id, run.Begun, run.Score);

    private static IEnumerable<RealTimeRankingInfo> Ranking(Call call, CalendarEvent e)
    {
        var run = call.RunOf(e);
        // The cached list is shared by all who ask in the same language, so it must hold nothing
        // that depends on the player. That is why the own row is replaced below with the current
        // score.
        var best = call.World.Cache.Get(
            (nameof(HeroDrawRequests), e.Id, run.Begun, call.Player.Language), () => People(call, e, run.Begun).Concat(Players(call, e, run.Begun)).ToArray());
        var mine = new RealTimeRankingInfo { UserId = call.Player.Id, UserName = call.Player.Name, Score = run.Score };
        // Of equals, the one who asks comes first.
        return best.Where(one => one.UserId != mine.UserId).Prepend(mine).Where(static one => one.Score > 0).OrderByDescending(static one => one.Score)
            .Select(static (one, place) => one.With(placed => placed.Rank = place + 1));
    }

    /// <summary>The town's people, whose scores grow while it lasts.</summary>
    private static IEnumerable<RealTimeRankingInfo> People(Call call, CalendarEvent e, long begun)
    {
        // Runs from 0 at the start to 1 at the end and stays there, so ranks worked out after the
        // end use the full scores. Begun is a day number, and the cast to double keeps the
        // fraction: 36 hours into three days are 0.5.
        double share = Math.Clamp((call.Now - call.StartOf(begun)) / (double)(call.StartOf(begun + e.Days) - call.StartOf(begun)), 0, 1);
        // The division and multiplication round down to whole turns, so that the people have
        // scores a player could have: at half time and 10 a turn, place 1 has 387, shown as 380.
        return call.People.Select((name, place) => new RealTimeRankingInfo
        {
            UserName = name, Score = (int)(BestScore * Math.Pow(Falling, place) * share) / e.Draw!.Score * e.Draw.Score,
        });
    }

    /// <summary>
    /// One more than the places shown, because Ranking drops the asking player's stored row and 20
    /// others should remain.
    /// </summary>
    private static IEnumerable<RealTimeRankingInfo> Players(Call call, CalendarEvent e, long begun) =>
        from best in call.World.Players.Scores(e.Id, begun, TopPlaces + 1)
        let player = call.World.Players.Find(best.Player)
        where player != null
        select new RealTimeRankingInfo { UserId = best.Player, UserName = player.Name, Score = best.Score };
}
