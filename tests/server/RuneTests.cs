/*
 * Wears, improves, replaces and identifies runes through one logged-in client and compares ids,
 * ranks, costs and the hero's strength in the answers. The steps of the long test build on each
 * other: the place filled first is the one that is improved and then given a better rune. Place
 * builds the request for the first place of quality 20, which most tests use.
 */
namespace Server.Tests;

public sealed class RuneTests : IDisposable
{
    private const int Linnet = 110003, Corin = 110001;
    private const int GreenPebble = 240020, Chalk = 241001;
    private const int Sparks = 242104, BetterSparks = 242204, Blows = 242101;

    private readonly TestServer _server = new(startLevel: 14);
    private readonly TestClient _player;

    public RuneTests() => _player = _server.LogIn("player");

    public void Dispose()
    {
        _player.Dispose();
        _server.Dispose();
    }

    [Fact]
    public void A_rune_is_worn_improved_and_replaced_and_its_hero_grows_with_it()
    {
        var before = _player.Ask(Rpcs.CommonUserData, new()).CardInfos.OwnedCardInfoBefore.First(hero => hero.ActorId == Linnet);
        var worn = _player.Ask(Rpcs.RunePutActor, Place(Linnet, Sparks));
        Assert.True(worn.CardInfo.FightNum > before.FightNum);
        // What replaces a worn rune must have more stars, so the same rune does not go over
        // itself.
        Assert.Equal(ErrorCode.RUNE_PUT_ACTOR_COVER_STAR_LESS, _player.Refusal(Rpcs.RunePutActor, Place(Linnet, Sparks)));

        // Two Chalk bring 40 experience and rank 2.
        var improved = _player.Ask(Rpcs.RuneLevelUp, new() { OwnerCardId = Linnet, SlotQuality = 20, SlotSeq = 1, ItemInfos = { CommonItem.Of(Chalk, 2) } });
        Assert.Equal((2, 40), (improved.RuneStuffInfo.Rank, improved.RuneStuffInfo.Exp));
        Assert.True(improved.CardInfo.FightNum > worn.CardInfo.FightNum);

        // The rune goes from 40 experience to 120. At two Chalk for 40, the missing 80 are worth
        // four, and at 5 each the price is 20 Rmb.
        var quick = _player.Ask(Rpcs.QuickRuneLevelUp, new() { OwnerCardId = Linnet, SlotQuality = 20, SlotSeq = 1 });
        Assert.Equal((3, 120, _player.Profile.Rmb - 4 * 5), (quick.RuneStuffInfo.Rank, quick.RuneStuffInfo.Exp, quick.PlayerInfo.Rmb));

        // The old rune gives back four Chalk, fewer than the six that 120 experience are worth.
        // The new one begins at rank 1 in the same place, so Single finds one slot.
        var better = _player.Ask(Rpcs.RunePutActor, Place(Linnet, BetterSparks));
        Assert.Equal((Chalk, 4), (better.ReturnItems[0].StuffItemId, better.ReturnItems[0].StuffItemCount));
        Assert.Equal((BetterSparks, 1), _player.Ask(Rpcs.SyncPlayerRuneMsg, new()).SyncPlayerRuneMsg.Select(slot => (slot.RuneStuffInfo.ItemId, slot.RuneStuffInfo.Rank)).Single());
    }

    [Fact]
    public void A_place_takes_only_what_fits_and_only_when_it_is_open()
    {
        // The refusals differ in cause: a rune of the wrong kind, one too poor for a place of
        // quality 30, a place still locked, and an empty place with nothing to improve.
        Assert.Equal(ErrorCode.RUNE_PUT_ACTOR_NOT_SAME_SUBTYPE, _player.Refusal(Rpcs.RunePutActor, Place(Linnet, Blows)));
        Assert.Equal(ErrorCode.RUNE_PUT_ACTOR_QUALITY_LESS, _player.Refusal(Rpcs.RunePutActor, new() { OwnerCardId = Linnet, SlotQuality = 30, SlotSeq = 1, ItemId = Sparks }));
        Assert.Equal(ErrorCode.RUNE_PUT_ACTOR_LOCKED, _player.Refusal(Rpcs.RunePutActor, Place(110008, Blows)));
        Assert.Equal(ErrorCode.RUNE_LEVEL_UP_SLOT_NULL, _player.Refusal(Rpcs.RuneLevelUp, new() { OwnerCardId = Corin, SlotQuality = 20, SlotSeq = 1 }));
    }

    [Fact]
    public void Identifying_gives_runes_of_the_same_colour()
    {
        // Ten at a time pass below, eleven do not. Sparks is refused because it is a rune already
        // identified.
        Assert.Equal(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, _player.Refusal(Rpcs.RuneCheckUpResult, new() { ItemId = GreenPebble, Num = 11 }));
        Assert.Equal(ErrorCode.RUNE_CHECK_UP_HAVE_CHECKED, _player.Refusal(Rpcs.RuneCheckUpResult, new() { ItemId = Sparks, Num = 1 }));

        var found = _player.Ask(Rpcs.RuneCheckUpResult, new() { ItemId = GreenPebble, Num = 10 });
        Assert.Equal(10, found.ItemIds.Count);
        // Whole division keeps the leading three digits of the id: 242104 gives 242, the group
        // expected of this pebble.
        Assert.All(found.ItemIds, item => Assert.Equal(242, item / 1000));
    }

    private static RunePutActorRequest Place(int hero, int rune) => new() { OwnerCardId = hero, SlotQuality = 20, SlotSeq = 1, ItemId = rune };
}
