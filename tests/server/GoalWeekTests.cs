/*
 * Tests the goals a player can reach in the first two weeks of play, the welcome for players who
 * return, and growth plans and funds. xUnit makes a new instance for each test case, so the fields
 * give it a server and a logged-in player of its own. A test moves that server's clock, plays
 * levels through Win, claims with Take or Return, and looks at the reply or, through Left, at the
 * letters sent when a day ended. Order matters: a claim, a win or a passed day changes what the
 * next request answers.
 */
using static Protocol.ActivityErrorCode;

namespace Server.Tests;

public sealed class GoalWeekTests : IDisposable
{
    /// <summary>
    /// Goal ids that the tests claim: WinThree needs three wins, OfThirdDay can't be claimed on the
    /// first day, and SecondWeek is claimed once the second week runs. Comeback goes to Return,
    /// which sends a different request from Take.
    /// </summary>
    private const int WinThree = 10111, OfThirdDay = 10311, Sale = 10141, SecondWeek = 20111, Comeback = 30111;

    private readonly TestServer _server = new(startLevel: 10);
    private readonly TestClient _player;

    public GoalWeekTests() => _player = _server.LogIn("player");

    public void Dispose() => _server.Dispose();

    [Fact]
    public void The_first_two_weeks_have_goals_of_their_own()
    {
        Assert.Equal((CeremonyType.FIRST_WEEK_CEREMONY, 1), Week());
        Assert.Equal(NOT_COMPLETE_THIS_ACTIVITY, Take(WinThree).Result);
        Win(3);
        // The tuple claims twice, from left to right: the first claim pays, and the second,
        // already a repeat, is asked only for its state of 3.
        Assert.Equal((NONE_ACITIVTY_ERROR, 3), (Take(WinThree).Result, Take(WinThree).CeremonyState.State));
        Assert.Equal(HAVE_COMPLETE_THIS_ACTIVITY, Take(WinThree).Result);
        Assert.Equal(NOT_HAVE_THIS_ACTIVITY, Take(OfThirdDay).Result);

        int diamonds = _player.Ask(Rpcs.UpdateNickName, new() { NickName = "Bo" }).PlayerINfo.Rmb;
        Assert.Equal(diamonds - 30, Take(Sale).CommonRes.PlayerInfo.Rmb);

        // The second week counts anew. What was earned in the first and not taken has come by mail.
        Assert.Empty(Left());
        _server.Clock.Pass(TimeSpan.FromDays(7));
        Assert.Contains((880040, 5), Left());
        Assert.Equal((CeremonyType.NEXT_WEEK_CEREMONY, 8), Week());
        Assert.Equal(NOT_COMPLETE_THIS_ACTIVITY, Take(SecondWeek).Result);
        _server.Clock.Pass(TimeSpan.FromDays(7));
        Assert.Equal(0, _player.Ask(Rpcs.CommonUserData, new()).CeremonyInfo.CeremonyLastTime);
    }

    [Fact]
    public void Whoever_has_taken_none_of_a_weeks_goals_also_gets_the_reward_for_most_of_them()
    {
        const int hero = 110007;
        using var server = new TestServer(startLevel: 20);
        using var player = server.LogIn("player");
        server.Clock.Pass(TimeSpan.FromDays(6));
        player.Ask(Rpcs.SyncHeart, new());
        server.Look(world =>
        {
            var busy = world.Players.Find(player.Profile.UserId)!;
            // Counts are written straight into the stored player, 1000 for each goal type but two,
            // so nothing has to be played and no goal is claimed before the week ends.
            foreach (var goal in world.Rules.WeekGoals.Where(static goal => GoalWeeks.TypeOf(goal) is not (ActivityType.CEREMONY_OVER_NUM or ActivityType.NEXT_WEEK_CEREMONY_SCORE)))
                busy.Week.Counted[GoalWeeks.TypeOf(goal)] = 1000;
            world.Players.Save(busy);
        });
        server.Clock.Pass(TimeSpan.FromDays(1));
        Assert.Contains(player.Letters(NewDay.LetterText).SelectMany(static letter => letter.MailAttachment.MailAttachmentItem), static gift => gift.ItemId == hero);
    }

    /// <summary>By the new clock the player has begun on another date.</summary>
    [Theory]
    [InlineData(14, 6, false), InlineData(-13, 7, true)]
    public void A_goal_pays_once_though_the_clocks_zone_has_changed(int zone, int days, bool isOver)
    {
        Win(3);
        // An offset of 14 hours can put the player's date a day later, one of -13 a day earlier.
        // Neither may move the end of the week: after 6 days it still runs and the goal pays on
        // request, after 7 it is over and the claim is refused.
        _server.Clock.Zone = TimeZoneInfo.CreateCustomTimeZone("elsewhere", TimeSpan.FromHours(zone), null, null);
        _server.Clock.Pass(TimeSpan.FromDays(days));
        Assert.Equal(isOver, Left().Contains((880040, 5)));
        Assert.Equal(isOver ? NOT_HAVE_THIS_ACTIVITY : NONE_ACITIVTY_ERROR, Take(WinThree).Result);
    }

    [Fact]
    public void Who_was_away_for_a_week_is_welcomed_back()
    {
        Assert.Equal(NOT_HAVE_THIS_ACTIVITY, Return().Result);
        _server.Clock.Pass(TimeSpan.FromDays(7));
        // The first answer after the absence carries the flag and thereby uses it up, so the same
        // question is asked twice.
        Assert.True(_player.Ask(Rpcs.CommonUserData, new()).IsPopUpUserReturn);
        Assert.False(_player.Ask(Rpcs.CommonUserData, new()).IsPopUpUserReturn);
        Assert.Equal(NOT_COMPLETE_THIS_ACTIVITY, Return().Result);
        Win(5);
        Assert.Equal(NONE_ACITIVTY_ERROR, Return().Result);

        // The clock was ahead.
        _server.Clock.Pass(TimeSpan.FromDays(-6));
        Assert.Equal(0, _player.Ask(Rpcs.CommonUserData, new()).UserReturnLastTime);
    }

    [Fact]
    public void Days_of_play_and_funds_pay_each_entry_once()
    {
        Assert.Equal(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, _player.Refusal(Rpcs.GetGrowthPlan, new() { GrowthPlanId = 1 }));
        _server.Clock.Pass(TimeSpan.FromDays(2));
        // Two days have passed, yet the count is 2, not 3: the day of the login and today. The day
        // between, without a request, doesn't count.
        Assert.Equal(2, _player.Ask(Rpcs.CommonUserData, new()).GrowthPlanData.TotalLoginDays);
        Assert.NotEmpty(_player.Ask(Rpcs.GetGrowthPlan, new() { GrowthPlanId = 1 }).CommonRes.OwnedStuffInfo);
        Assert.Equal(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, _player.Refusal(Rpcs.GetGrowthPlan, new() { GrowthPlanId = 1 }));

        Assert.Equal(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, _player.Refusal(Rpcs.GetGrowthFoundation, new() { Id = 1 }));
        _player.Buy("fund_growth");
        Assert.Equal(0, _player.Ask(Rpcs.GetGrowthFoundation, new() { Id = 1 }).CountDatas.Count);
        Assert.Equal(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, _player.Refusal(Rpcs.GetGrowthFoundation, new() { Id = 1 }));
        // It pays only for levels that were reached.
        Assert.Equal(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, _player.Refusal(Rpcs.GetGrowthFoundation, new() { Id = 6 }));
    }

    /// <summary>
    /// Goal errors come back in the reply's Result, so a refused claim is read through Ask here,
    /// not through Refusal.
    /// </summary>
    private CeremonyGetRewardResponse Take(int goal) => _player.Ask(Rpcs.CeremonyGetReward, new() { SysCeremonyId = goal });

    private ReturnGetRewardResponse Return() => _player.Ask(Rpcs.ReturnGetReward, new() { SysReturnId = Comeback });

    private (CeremonyType, int) Week()
    {
        var data = _player.Ask(Rpcs.CommonUserData, new());
        return (data.CeremonyInfo.CeremonyType, data.CeremonyActivity.LoginDay);
    }

    /// <summary>What came by mail when a day was over, and with it perhaps a week.</summary>
    private IEnumerable<(int, int)> Left() => _player.Letters(NewDay.LetterText)
        .SelectMany(static letter => letter.MailAttachment.MailAttachmentItem).Select(static gift => (gift.ItemId, gift.ItemCount));

    private void Win(int times)
    {
        for (int i = 0; i < times; i++)
            _player.Win(300101);
    }
}
