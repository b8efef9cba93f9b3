/*
 * Tests the monthly sign-in calendar and the reward for signing in on many days, with requests
 * from a client to a test server. xUnit builds a new instance for every test, so server, clock and
 * player start afresh. SignIn takes a gift, and Waiting and Days read back what the server then
 * reports. Days pass when a test moves the server's clock.
 */
using static Protocol.RegisterErrorCode;

namespace Server.Tests;

public sealed class SignInTests : IDisposable
{
    private readonly TestServer _server = new();
    private readonly TestClient _player;

    public SignInTests() => _player = _server.LogIn("player");

    [Fact]
    public void Each_day_brings_the_next_gift_once_and_a_new_month_begins_with_its_first()
    {
        var first = SignIn(20300501);
        // Profile keeps the gold from login, so it serves as the balance before the gift.
        Assert.Equal((NONE_REGISTER_ERROR, _player.Profile.Gold + 1000), (first.RegisterErrorCode, first.PlayerInfo.Gold));
        Assert.Equal(HAVE_GET_REGISTER_BEFORE, SignIn(20300502).RegisterErrorCode);

        // A day that was missed costs no gift.
        _server.Clock.Pass(TimeSpan.FromDays(2));
        // Gifts go by how many were taken and not by the date, so on the third day the second is
        // due and the third is refused.
        Assert.Equal(REGISTER_CONFIGURATION_ERROR, SignIn(20300503).RegisterErrorCode);
        var second = SignIn(20300502);
        Assert.Equal((NONE_REGISTER_ERROR, 230001), (second.RegisterErrorCode, Assert.Single(second.OwnedStuffInfo).ItemId));
        Assert.Equal((2, 1, 2), Days());

        _server.Clock.Pass(TimeSpan.FromDays(30));
        // In the new month the counts for month and day are back at zero, while the count of all
        // sign-ins keeps its 2.
        Assert.Equal((0, 0, 2), Days());
        Assert.Equal(NONE_REGISTER_ERROR, SignIn(20300601).RegisterErrorCode);
    }

    [Fact]
    public void Some_gifts_come_a_second_time_for_who_becomes_a_VIP()
    {
        for (int day = 1; day < 5; day++)
        {
            SignIn(20300500 + day);
            _server.Clock.Pass(TimeSpan.FromDays(1));
        }

        int diamonds = SignIn(20300505).PlayerInfo.Rmb;
        Assert.Equal(HAVE_GET_REGISTER_BEFORE, SignIn(20300505).RegisterErrorCode);
        int bought = _player.Buy("diamonds_60").Diamond;
        // The purchase makes the player a VIP, which opens the fifth gift once more for another 30
        // diamonds.
        Assert.Equal((bought > diamonds, bought + 30), (true, SignIn(20300505).PlayerInfo.Rmb));
        Assert.Equal(HAVE_GET_REGISTER_BEFORE, SignIn(20300505).RegisterErrorCode);
        // The second helping counts for today, hence the 2, but not as a sixth day.
        Assert.Equal((5, 2, 5), Days());
    }

    [Fact]
    public void Many_days_bring_a_reward_once()
    {
        for (int day = 1; day <= 7; day++)
        {
            // Asked before signing in, so the seventh round proves that six days are not enough.
            Assert.Empty(Waiting());
            SignIn(20300500 + day);
            _server.Clock.Pass(TimeSpan.FromDays(1));
        }

        int award = Assert.Single(Waiting());
        Assert.True(Take().Res.PlayerInfo.Rmb >= 50);
        Assert.Empty(Waiting());
        Assert.Equal(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, _player.Refusal(Rpcs.RewardRankingAward, new() { RankingAwardId = award, RankingType = RankingType.SUM_REGISTER }));

        RewardRankingAwardResponse Take() => _player.Ask(Rpcs.RewardRankingAward, new() { RankingAwardId = award, RankingType = RankingType.SUM_REGISTER });
    }

    public void Dispose()
    {
        _player.Dispose();
        _server.Dispose();
    }

    private GetMonthRegisterRewardResponse SignIn(int gift) => _player.Ask(Rpcs.GetMonthRegisterReward, new() { SysMonthRegisterId = gift });

    private IEnumerable<int> Waiting() => _player.Ask(Rpcs.SyncRankingAward, new() { RankingType = RankingType.SUM_REGISTER }).RankingAwardId;

    private (int Month, int Today, int Ever) Days()
    {
        var days = _player.Ask(Rpcs.SyncConfig, new()).RegisterDays;
        return (days.RegisterDays, days.TodayRegisterNum, days.RegisterCount);
    }
}
