/*
 * Checks how a daily sign-in gift is counted and paid when it consists of several portions, some
 * of which depend on the player's VIP level. The first two tests work on the bare package and set
 * the level through the global game; the last clicks through the calendar against a local server
 * and moves time. xUnit builds a new instance per case, so the package starts at 4 and 40 again
 * each time.
 */
using Client.Tests.Net;

namespace Client.Tests.Features;

public sealed class SignInTests
{
    private readonly NDataSignInPackage _days = new() { SignInDays = 4, SignInAll = 40 };

    /// <summary>
    /// In the third row level 1 is below the needed 3, so only portion 0 of 2 is taken at first;
    /// level 9 opens portion 1 afterwards.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 1, "0", 1)]
    [InlineData(5, 3, 2, "0 1", 2)]
    [InlineData(1, 3, 2, "0", 1)]
    public void A_gift_comes_twice_for_paying_players(int vip, int needed, int times, string rewards, int taken)
    {
        NGlobal.MGame.Vip = new() { VipLevel = vip };
        var gift = new NSysMonthRegister { AwardDay = 5, VipLevel = needed, VipCount = times };
        Assert.Equal((5, rewards), (_days.TodayDay, Claimable(gift)));

        _days.SignedIn(gift);
        Assert.Equal((5, 5, 41, taken), (_days.TodayDay, _days.SignInDays, _days.SignInAll, _days.SignTimes));
        Assert.Equal(("", vip < needed), (Claimable(gift), _days.NeedsVip(gift)));

        // Whoever reaches the level later on the same day gets what is missing.
        NGlobal.MGame.Vip = new() { VipLevel = 9 };
        Assert.Equal(taken < times ? "1" : "", Claimable(gift));
        // Signing again on the same day must leave the counts at 5 and 41, whether or not a
        // portion was still owed.
        _days.SignedIn(gift);
        Assert.Equal((5, 41, times), (_days.SignInDays, _days.SignInAll, _days.SignTimes));
    }

    [Fact]
    public void The_second_half_of_a_gift_brings_no_reward_for_many_days_again()
    {
        GameData.Load();
        var gift = new NSysMonthRegister { VipLevel = 1, VipCount = 2 };
        // The signing raises this from 6 to 7, where a reward for many days falls due.
        _days.SignInAll = 6;
        NGlobal.MGame.Vip = new();
        _days.SignedIn(gift);
        Assert.Single(_days.SignInRewardIDs);

        _days.SignInRewardIDs.Clear();
        NGlobal.MGame.Vip = new() { VipLevel = 1 };
        _days.SignedIn(gift);
        Assert.Empty(_days.SignInRewardIDs);
    }

    [Fact]
    public void A_gift_shows_when_the_server_has_given_it()
    {
        using var home = new HomeServer();
        GameData.Load();
        home.LogIn();
        var lobby = home.OpenLobby();
        lobby.ReplaceView("UISignIn");
        home.Line.Pass(0.5);
        var today = lobby.Node.GetAllBelow<NSignInCell>().First(static cell => cell.m_effect.ActiveInHierarchy);

        // The calendar on the screen is last month's.
        home.Pass(TimeSpan.FromDays(31));
        today.Node.Send("OnClick");
        home.Line.Until(() => lobby.m_tips!.m_adaptive.m_label.Text.StartsWith("This gift is not today's."));
        Assert.Equal("UISignIn", lobby.TopViewName());

        // Going back by the same 31 days makes the clicked cell today's again.
        home.Pass(TimeSpan.FromDays(-31));
        today.Node.Send("OnClick");
        home.Line.Until(() => lobby.TopViewName() == "UILuaCommonReward");
        Assert.Equal(1, NGlobal.MGame.SignInPackage.SignInDays);
    }

    private string Claimable(NSysMonthRegister gift) => string.Join(' ', _days.Claimable(gift).Select(reward => reward.RewardVip));
}
