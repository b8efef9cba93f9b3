/*
 * Buys a skin for a hero, wears it and takes it off again. The single test keeps the order a
 * player has to keep: a skin must be owned before it can be worn. The hero's SkinId in the replies
 * shows whether he wears it.
 */
namespace Server.Tests;

public sealed class SkinTests : IDisposable
{
    private const int Corin = 110001, Harvest = 1100011;
    private const int SkinOffers = 4, HarvestOffer = 41;

    private readonly TestServer _server = new(startLevel: 9);
    private readonly TestClient _player;

    public SkinTests() => _player = _server.LogIn("player");

    public void Dispose()
    {
        _player.Dispose();
        _server.Dispose();
    }

    [Fact]
    public void A_look_is_bought_once_worn_and_taken_off()
    {
        Assert.Equal(ErrorCode.PLAYER_NOT_HAVA_SKIN, _player.Refusal(Rpcs.PlayerUseActorSkin, new() { SkinId = Harvest }));

        // A skin can be owned once, so a count of 2 is refused with the same error as buying it
        // again.
        ItemExchangeRequest offer = new() { Type = SkinOffers, ExchangeId = HarvestOffer, Count = 2 };
        Assert.Equal(ErrorCode.PLAYER_ALREDAY_HAVA_SKIN, _player.Refusal(Rpcs.ItemExchange, offer));
        offer.Count = 1;
        var bought = _player.Ask(Rpcs.ItemExchange, offer).Res;
        Assert.Equal(Harvest, Assert.Single(bought.PlayerGetActorSkinInfo).SkinId);
        // Buying adds the skin to the hero's list but does not dress him, so SkinId is still 0.
        Assert.Equal((0, Harvest), (bought.OwnedCardInfo[0].SkinId, bought.OwnedCardInfo[0].SkinIdList[0]));
        Assert.Equal(ErrorCode.PLAYER_ALREDAY_HAVA_SKIN, _player.Refusal(Rpcs.ItemExchange, offer));

        Assert.Equal(Harvest, _player.Ask(Rpcs.PlayerUseActorSkin, new() { SkinId = Harvest }).OwnedCardInfo.SkinId);
        Assert.Equal(Harvest, _player.Ask(Rpcs.CommonUserData, new()).CardInfos.OwnedCardInfoBefore.Single(hero => hero.ActorId == Corin).SkinId);
        // The hero's own number in place of a skin's takes the skin off.
        Assert.Equal(0, _player.Ask(Rpcs.PlayerUseActorSkin, new() { SkinId = Corin }).OwnedCardInfo.SkinId);
    }
}
