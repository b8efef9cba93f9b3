/*
 * Checks that a hero who starts over returns what was spent on him, and that giving up growth and
 * giving up stars are separate. Each test first spends on Corin, then sends EnterCardReborn with
 * one of the two types and compares the answer with what was promised or what he had. The server
 * and its player are new for each test, so the amounts depend on that test alone.
 */
namespace Server.Tests;

public sealed class RebirthTests : IDisposable
{
    /// <summary>
    /// Growth and Stars are the two values of RebronType used here. Corin is the number of his
    /// kind, while skills and stars are raised by his other number, 1.
    /// </summary>
    private const int Corin = 110001, Growth = 1, Stars = 2;
    private const int Staff = 235001, Rune = 242101;

    private readonly TestServer _server = new(startLevel: 14);
    private readonly TestClient _player;

    public RebirthTests() => _player = _server.LogIn("player");

    public void Dispose()
    {
        _player.Dispose();
        _server.Dispose();
    }

    [Fact]
    public void A_hero_who_starts_over_gives_back_most_of_what_he_took()
    {
        // Skill, rune and weapon are raised first so that each has something to give back.
        _player.Ask(Rpcs.SkillUp, new() { PlayerActorId = 1, SkillIndex = { 1 }, Count = { 5 } });
        _player.Ask(Rpcs.RunePutActor, new() { OwnerCardId = Corin, SlotQuality = 20, SlotSeq = 1, ItemId = Rune });
        _player.Ask(Rpcs.WeaponRankUp, new() { ActorId = Corin, ItemId = Staff });
        var promised = _player.Ask(Rpcs.ShowCardRebornStuff, new() { ActorId = Corin, RebronType = Growth });
        var drink = promised.RankStuffItems[0];
        // A player who has none of the item has no stack of it, which counts as 0.
        var before = _player.Ask(Rpcs.CommonUserData, new()).StuffInfos.OwnedStuffInfo.FirstOrDefault(stack => stack.ItemId == drink.StuffItemId)?.Count ?? 0;

        var over = _player.Ask(Rpcs.EnterCardReborn, new() { ActorId = Corin, RebronType = Growth });
        var hero = Assert.Single(over.Rewards.OwnedCardInfo);
        Assert.Equal((1, 0, 20, 1), (hero.Level, hero.Exp, hero.Quality, hero.Skill1Level));
        Assert.Equal((0, 1), (_player.Ask(Rpcs.SyncPlayerRuneMsg, new()).SyncPlayerRuneMsg.Count, over.WeaponInfos.SepcialWeapon.Rank));
        // The promise comes in five lists and the payment in one, so both are summed by item
        // before they are compared.
        Assert.Equal(Counts(over.StuffItems), Counts(
            [.. promised.RankStuffItems, .. promised.EquipmentStuffItems, .. promised.SkillStuffItems, .. promised.WeaponStuffItems, .. promised.RuneStuffItems]));
        Assert.Contains(over.StuffItems, item => item.StuffItemId == Rune);
        // Rewards holds the new total of a stack and not the gain, hence the amount from before is
        // added.
        Assert.Equal(before + drink.StuffItemCount, over.Rewards.OwnedStuffInfo.Single(stack => stack.ItemId == drink.StuffItemId).Count);
        Assert.Contains(over.StuffItems, item => item.AwardType == CommonAwardType.GOLD);

        // Corin is back at the beginning and never rose in stars, so neither type has anything
        // left to return.
        Assert.Equal(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, _player.Refusal(Rpcs.EnterCardReborn, new() { ActorId = Corin, RebronType = Growth }));
        Assert.Equal(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, _player.Refusal(Rpcs.EnterCardReborn, new() { ActorId = Corin, RebronType = Stars }));
    }

    [Fact]
    public void Stars_are_given_up_alone()
    {
        const int levelWithStones = 300204;
        for (var i = 0; i < 4; i++)
            _player.Win(levelWithStones, launches: 9);

        _player.Ask(Rpcs.RunePutActor, new() { OwnerCardId = Corin, SlotQuality = 20, SlotSeq = 1, ItemId = Rune });
        var risen = _player.Ask(Rpcs.StarUp, new() { PlayerActorId = 1 }).OwnedCardInfo;
        var over = _player.Ask(Rpcs.EnterCardReborn, new() { ActorId = Corin, RebronType = Stars });
        // Only the star falls back to 1. The level is the one he had when he rose, and the rune
        // stays in its slot.
        Assert.Equal((1, risen.Level), (over.Rewards.OwnedCardInfo[0].Star, over.Rewards.OwnedCardInfo[0].Level));
        Assert.Equal(Rune, Assert.Single(over.SyncPlayerRuneMsgs).RuneStuffInfo.ItemId);
    }

    /// <summary>
    /// Adds up the amounts for each item and sorts them, so that order and splitting don't matter:
    /// 2 and 3 of item 7 become (7, 5), just like a single 5.
    /// </summary>
    private static IEnumerable<(int, int)> Counts(IEnumerable<CommonItem> items) =>
        items.GroupBy(static item => item.StuffItemId).Select(static same => (same.Key, same.Sum(static item => item.StuffItemCount))).Order();
}
