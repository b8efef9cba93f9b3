/*
 * Plays the limited-time hero draw as a client would, with a server of its own for each test. One
 * test follows the score from the free turn over ten paid ones to a step chest, and then to the
 * letters that come once the event is over. The other draws until a hero turns into stones and
 * compares the heroes shown with the rewards listed. Both begin with State, whose Id goes into the
 * requests that follow.
 */
namespace Server.Tests;

public sealed class HeroDrawTests : IDisposable
{
    private readonly TestServer _server = new(startLevel: 10);
    private readonly TestClient _player;

    public HeroDrawTests() => _player = _server.LogIn("player");

    public void Dispose()
    {
        _player.Dispose();
        _server.Dispose();
    }

    [Fact]
    public void Draws_score_open_chests_and_are_rewarded_by_rank_when_all_is_over()
    {
        var draw = State();
        Assert.Equal((0, 0, 0), (draw.MyScore, draw.MyRanking, draw.FreeLottoInfo.CountDownToNextFree));
        int diamonds = _player.Profile.Rmb;

        Assert.Equal(diamonds, Turn(LimitTimeActivityLottoType.SINGLE_LOTTO_FREE).CommonRes.PlayerInfo.Rmb);
        Assert.Equal(ErrorCode.LOTTO_NOT_FREE, _player.Refusal(Rpcs.LimitTimeActivityLotto, new() { ActivityId = draw.Id, Type = LimitTimeActivityLottoType.SINGLE_LOTTO_FREE }));
        // The free turn and these ten make 11 scores, but the diamonds fall by the price of the
        // ten only.
        var ten = Turn(LimitTimeActivityLottoType.TEN_TIME_LOTTO);
        Assert.Equal((10, 11 * draw.SingleLottoScore, diamonds - draw.TenTimeLottoRmbPrice), (ten.Rewards.Count, ten.Score, ten.CommonRes.PlayerInfo.Rmb));
        Assert.Equal(_player.Profile.UserId, _player.Ask(Rpcs.GetRealTimeRankingList, new() { Id = draw.Id }).Info.Single(one => one.Rank == ten.Rank).UserId);

        var steps = draw.StepRewardInfo.SubInfo;
        _player.Ask(Rpcs.GetStepReward, new() { ActivityId = draw.Id, Step = steps[0].Step });
        Assert.Equal(ErrorCode.NOT_BUY_MORE, _player.Refusal(Rpcs.GetStepReward, new() { ActivityId = draw.Id, Step = steps[0].Step }));
        // The last step is still out of reach, which is refused with another code than a chest
        // already taken.
        Assert.Equal(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, _player.Refusal(Rpcs.GetStepReward, new() { ActivityId = draw.Id, Step = steps[^1].Step }));

        // Only steps[0] was taken by hand, so what steps[1] holds has to come by letter.
        _server.Clock.Pass(TimeSpan.FromDays(8));
        Assert.Equal(0, State().MyScore);
        Assert.Single(_player.Letters(HeroDrawRequests.LetterText));
        // Eleven draws have opened the second chest as well.
        var chest = Assert.Single(steps[1].Rewards);
        Assert.Contains(_player.Letters(NewDay.LetterText).Single().MailAttachment.MailAttachmentItem,
            gift => gift.ItemId == chest.StuffItemId && gift.ItemCount >= chest.StuffItemCount);

        LimitTimeActivityLottoResponse Turn(LimitTimeActivityLottoType type) => _player.Ask(Rpcs.LimitTimeActivityLotto, new() { ActivityId = draw.Id, Type = type });
    }

    [Fact]
    public void A_hero_who_was_there_already_is_told_as_stones()
    {
        var draw = State();
        _server.Look(world =>
        {
            var player = world.Players.Find(_player.Profile.UserId)!;
            // The loop below pays for as many turns as it needs, so the purse must not run dry
            // first.
            player.Diamonds = 1_000_000;
            world.Players.Save(player);
        });

        LimitTimeActivityLottoResponse ten;
        do
            ten = _player.Ask(Rpcs.LimitTimeActivityLotto, new() { ActivityId = draw.Id, Type = LimitTimeActivityLottoType.TEN_TIME_LOTTO });
        while (!ten.CommonRes.ShowNewCard.Any(static hero => hero.StoneValue > 0));

        int stone = draw.RankingListInfo.SubInfo[0].Rewards[0].StuffItemId;
        // Heroes under key 0 came as themselves. The lookup gives an empty group for a missing
        // key, so ten turns without a new hero count as 0.
        var heroes = ten.CommonRes.ShowNewCard.ToLookup(static hero => hero.StoneValue);
        Assert.Equal(heroes[0].Count(), ten.Rewards.Count(static reward => reward.AwardType == CommonAwardType.ACTOR));
        // Two heroes worth 7 stones each, for example, must appear as two rewards of 7, not as one
        // of 14.
        Assert.All(heroes.Where(static same => same.Key > 0), same =>
            Assert.Equal(same.Count(), ten.Rewards.Count(reward => (reward.StuffItemId, reward.StuffItemCount) == (stone, same.Key))));
    }

    private OperLimitTimeActivityInfo State() => _player.Ask(Rpcs.SyncEvent, new()).OperLimitTimerActivity.Info.First();
}
