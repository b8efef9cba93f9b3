/*
 * Sweeps levels until the server offers a small flight game, then claims its reward. The offer
 * carries a RandomValue and the most that can be paid, and a claim has to name that value; the
 * tenth sweep brings the offer, and one payment uses it up.
 */
namespace Server.Tests;

public sealed class FlightTests : IDisposable
{
    private const int Level = 300202;

    private readonly TestServer _server = new(startLevel: 12);
    private readonly TestClient _player;

    public FlightTests() => _player = _server.LogIn("player");

    [Fact]
    public void Ten_levels_lead_to_a_flight_that_pays_once_and_no_more_than_was_promised()
    {
        Assert.False(Sweep(9).CanEnterSmallGame);
        var offer = Sweep(1);
        Assert.True(offer.CanEnterSmallGame);
        var pending = _player.Ask(Rpcs.CommonUserData, new()).LevelInfos;
        Assert.Equal((offer.RandomValue, offer.CanGetGold, offer.CanGetRmb), (pending.RandomValue, pending.CanGetGold, pending.CanGetRmb));

        Assert.Equal(ErrorCode.ILLEGAL_REQUEST, _player.Refusal(Rpcs.SmallGameRewardRequest, Claim(offer.RandomValue - 1, 20, 0)));
        // Claims far too much gold and a negative number of diamonds. Gold is cut to CanGetGold
        // and -5 diamonds change nothing, so the totals move by the promised gold alone.
        var paid = _player.Ask(Rpcs.SmallGameRewardRequest, Claim(offer.RandomValue, int.MaxValue, -5)).PlayerInfo;
        Assert.Equal((offer.PlayerInfo.Gold + offer.CanGetGold, offer.PlayerInfo.Rmb), (paid.Gold, paid.Rmb));
        Assert.Equal(ErrorCode.ILLEGAL_REQUEST, _player.Refusal(Rpcs.SmallGameRewardRequest, Claim(offer.RandomValue, 20, 0)));
    }

    public void Dispose()
    {
        _player.Dispose();
        _server.Dispose();
    }

    private static SmallGameRewardRequest Claim(int value, int gold, int diamonds) => new()
    {
        RandomValue = value,
        Items = { new CommonItem { AwardType = CommonAwardType.GOLD, StuffItemCount = gold }, new CommonItem { AwardType = CommonAwardType.RMB, StuffItemCount = diamonds } },
    };

    /// <summary>
    /// Type carries the number of sweeps; a single one goes to the next level, 300203.
    /// </summary>
    private LevelMopUpResponse Sweep(int times) => _player.Ask(Rpcs.LevelMopUp, new() { LevelId = times == 1 ? Level + 1 : Level, Type = times });
}
