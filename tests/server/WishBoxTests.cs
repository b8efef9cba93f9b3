/*
 * Lets two players wish, bless and open the box on a test server whose clock the tests move, so
 * that days pass at once. The small helpers turn replies into tuples that the asserts compare
 * whole. The box opens only after a wish, and a wish, once made, waits over midnight until then.
 */
namespace Server.Tests;

public sealed class WishBoxTests : IDisposable
{
    private const int GingerBeer = 230001, Beer = 1;

    private readonly TestServer _server = new(startLevel: 10);
    private readonly TestClient _player, _friend;

    public WishBoxTests() => (_player, _friend) = (_server.LogIn("player"), _server.LogIn("friend"));

    public void Dispose() => _server.Dispose();

    [Fact]
    public void The_box_holds_more_for_each_who_wishes_along_and_opens_once_a_day()
    {
        Wish(_player);
        Assert.Equal(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, _player.Refusal(Rpcs.Wish, new() { WishType = Beer }));
        Assert.Equal((1, 2), Bless(_friend, _player));
        // A second blessing from the same friend, or one's own, isn't refused but brings neither a
        // wish nor hearts.
        Assert.Equal((0, 0), Bless(_friend, _player));
        Assert.Equal((0, 0), Bless(_player, _player));

        // It waits overnight, and strangers wish along as well.
        _server.Clock.Pass(TimeSpan.FromDays(1));
        Assert.Equal((3, "to share"), Wishes(_player));
        Assert.Equal((GingerBeer, 15), Open(_player));
        Assert.Equal(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, _player.Refusal(Rpcs.OpenWishBox, new()));
        Wish(_player);
        Assert.Equal((GingerBeer, 5), Open(_player));
        // The box is empty again, yet the day's wish is spent. The one opened first today didn't
        // count, since it was made the day before.
        Assert.Equal(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, _player.Refusal(Rpcs.Wish, new() { WishType = Beer }));
    }

    [Fact]
    public void A_clock_that_is_put_back_over_midnight_brings_no_more_wishes()
    {
        _server.Clock.Pass(TimeSpan.FromHours(-13));
        Wish(_player);
        Open(_player);
        Assert.Equal(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, _player.Refusal(Rpcs.Wish, new() { WishType = Beer }));
        // Nobody waits for weeks, though.
        _server.Clock.Pass(TimeSpan.FromDays(-20));
        Wish(_player);
    }

    /// <summary>
    /// The pattern always matches and only gives the first item a name inside the expression, so
    /// default is never returned; an empty list throws at the index.
    /// </summary>
    private static (int, int) Open(TestClient who) => who.Ask(Rpcs.OpenWishBox, new()).BoxItems[0] is var item ? (item.Id, item.Count) : default;

    private static void Wish(TestClient who) => who.Ask(Rpcs.Wish, new() { WishType = Beer, WishContent = "to share" });

    private static (int Wishes, string Words) Wishes(TestClient whose) =>
        whose.Ask(Rpcs.WishInfo, new() { UserId = { whose.Profile.UserId } }).WishInfos[0] is var wish ? (wish.WishNum, wish.WishContent) : default;

    /// <returns>How many wish it now, and the hearts for that.</returns>
    private static (int Wishes, int Hearts) Bless(TestClient who, TestClient whose)
    {
        var reply = who.Ask(Rpcs.WishBless, new() { UserId = { whose.Profile.UserId } });
        return (reply.WishNum.Sum(number => number.WishNum_), reply.Rewards.Sum(reward => reward.Count));
    }
}
