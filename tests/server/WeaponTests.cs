/*
 * Sends weapon requests as a logged-in player and compares the replies, or the error codes of
 * refusals, with fixed numbers. xUnit makes a new instance for every test, so each starts with a
 * server and a player of its own, while the steps inside a test build on one another and can't
 * change places. What the player owns is read from the replies; the profile serves as the gold
 * held at login.
 */
namespace Server.Tests;

public sealed class WeaponTests : IDisposable
{
    private const int Corin = 110001, Staff = 235001, HearthStone = 235011;
    private const int Ember = 234011, Copper = 234021;

    private readonly TestServer _server = new(startLevel: 10);
    private readonly TestClient _player;

    public WeaponTests() => _player = _server.LogIn("player");

    public void Dispose()
    {
        _player.Dispose();
        _server.Dispose();
    }

    [Fact]
    public void A_weapon_rises_for_gold_then_in_quality_and_gets_stars_and_its_hero_grows_with_it()
    {
        var forged = _player.Ask(Rpcs.WeaponRankUp, new() { ActorId = Corin, ItemId = Staff });
        Assert.Equal((2, _player.Profile.Gold - 300), (forged.WeaponInfo.Rank, forged.CommonRes.PlayerInfo.Gold));
        Assert.Equal(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, _player.Refusal(Rpcs.WeaponQualityUp, new() { ActorId = Corin, ItemId = Staff }));

        var full = _player.Ask(Rpcs.WeaponQuickRankUp, new() { ActorId = Corin, ItemId = Staff });
        // The profile still has the gold from before the first request, so the sum covers the nine
        // ranks from 1 to 10, including the one bought above: 9 * 300 = 2700.
        Assert.Equal((10, _player.Profile.Gold - 9 * 300), (full.WeaponInfo.Rank, full.CommonRes.PlayerInfo.Gold));
        Assert.Equal(ErrorCode.WEAPON_LEVEL_CANNOT_BIG_THAN_NEXT_QUALITY_LEVEL, _player.Refusal(Rpcs.WeaponRankUp, new() { ActorId = Corin, ItemId = Staff }));

        var better = _player.Ask(Rpcs.WeaponQualityUp, new() { ActorId = Corin, ItemId = Staff });
        Assert.Equal(20, better.WeaponInfo.Quality);
        // The limit of the old quality is gone, so the player's level of 10 is now what stops the
        // same request.
        Assert.Equal(ErrorCode.WEAPON_LEVEL_CANNOT_BIG_THAN_USER_LEVEL, _player.Refusal(Rpcs.WeaponRankUp, new() { ActorId = Corin, ItemId = Staff }));
        Assert.Equal(10, _player.Ask(Rpcs.WantFightNumberRequest, new()).Progress.Single(static way => way.Module == (int)ModuleNameEnum.WEAPON).RecommendCount);

        var starred = _player.Ask(Rpcs.WeaponStarUp, new() { ActorId = Corin, ItemId = Staff });
        Assert.Equal((1, 1), (starred.WeaponInfo.Star, starred.CommonRes.OwnedCardInfo[0].Avatar));
        float[] powers = [.. new[] { forged.CommonRes, full.CommonRes, better.CommonRes, starred.CommonRes }.Select(gains => gains.OwnedCardInfo[0].FightNum)];
        // Sorting and dropping equal values changes nothing only if the power grew with each step:
        // 5, 5, 7 would shrink to 5, 7 and fail.
        Assert.Equal(powers.Order().Distinct(), powers);
    }

    [Fact]
    public void A_stone_eats_its_own_food_up_to_the_players_level()
    {
        Assert.Equal(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, Refusal(Copper, 1));
        Assert.Equal(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, Refusal(Ember, -1));
        Assert.Equal(ErrorCode.ITEM_NOT_ENOUGH, Refusal(Ember, 51));

        var fed = _player.Ask(Rpcs.WeaponRankUp, new() { ActorId = Corin, ItemId = HearthStone, ConsumeItems = { Food(Ember, 2) } });
        Assert.Equal((3, 80, _player.Profile.Gold - 160), (fed.WeaponInfo.Rank, fed.WeaponInfo.Exp, fed.CommonRes.PlayerInfo.Gold));

        var full = _player.Ask(Rpcs.WeaponQuickRankUp, new() { ActorId = Corin, ItemId = HearthStone });
        // Two embers made 80 experience, 40 each. Rank 10 is expected at 900, where 22 embers give
        // 880 and 23 give 920, so 21 more are eaten and the surplus isn't kept.
        Assert.Equal((10, 900, 50 - 2 - 21), (full.WeaponInfo.Rank, full.WeaponInfo.Exp, full.CommonRes.OwnedStuffInfo.Single().Count));
    }

    [Fact]
    public void What_doesnt_reach_another_rank_isnt_fed_unasked()
    {
        // Sells all but four embers and 50 of each of the next two items, so that quick ranking
        // has just these four to feed. Three give rank 4 at 120 experience; the fourth stays,
        // because 160 wouldn't bring rank 5.
        foreach (var (item, sold) in ((int, int)[])[(Ember, 46), (Ember + 1, 50), (Ember + 2, 50)])
            _player.Ask(Rpcs.SellPlayerItem, new() { PlayerItemId = item, Count = sold });
        var fed = _player.Ask(Rpcs.WeaponQuickRankUp, new() { ActorId = Corin, ItemId = HearthStone });
        Assert.Equal((4, 120, 1), (fed.WeaponInfo.Rank, fed.WeaponInfo.Exp, fed.CommonRes.OwnedStuffInfo.Single().Count));
    }

    [Fact]
    public void Heroes_are_armed_when_weapons_open()
    {
        using var young = new TestServer();
        using var newcomer = young.LogIn("newcomer");
        Assert.Empty(newcomer.Ask(Rpcs.PlayerRankToNineteen, new()).ActorWeaponInfo.Infos);
        Assert.Equal(ErrorCode.LEVEL_RANK_LIMITED, newcomer.Refusal(Rpcs.WeaponRankUp, new() { ActorId = Corin, ItemId = Staff }));

        Assert.Equal(Staff, _player.Ask(Rpcs.CommonUserData, new()).ActorWeaponInfo.Infos[0].SepcialWeapon.ItemId);
    }

    [Fact]
    public void The_smith_takes_vouchers_for_what_weapons_need()
    {
        var swapped = _player.Ask(Rpcs.ItemExchange, new() { Type = 1, ExchangeId = 1, Count = 3 });
        Assert.Equal([(234001, 53), (234003, 44)], swapped.Res.OwnedStuffInfo.Select(stack => (stack.ItemId, stack.Count)).Order());
        // Three swaps took 6 of 50 and left 44 of item 234003, two for each swap. That pays for 22
        // more, so 23 has to fail.
        Assert.Equal(ErrorCode.ITEM_NOT_ENOUGH, _player.Refusal(Rpcs.ItemExchange, new() { Type = 1, ExchangeId = 1, Count = 23 }));
        Assert.Equal(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, _player.Refusal(Rpcs.ItemExchange, new() { Type = 2, ExchangeId = 1, Count = 1 }));
    }

    [Fact]
    public void The_anvil_wheel_brings_marks_for_sure_in_ten_turns_however_they_are_made()
    {
        _player.Ask(Rpcs.Lotto, new() { LottoRPCType = LottoRPCType.LottoHolyWeaponFree });
        Assert.Equal(ErrorCode.LOTTO_NOT_FREE, _player.Refusal(Rpcs.Lotto, new() { LottoRPCType = LottoRPCType.LottoHolyWeaponFree }));
        LottoResponse last = new();
        // The free turn counts as the first, so nine paid ones lead to the tenth, whose reply has
        // to be exactly one stack of five marks.
        for (int turn = 2; turn <= 10; turn++)
            last = _player.Ask(Rpcs.Lotto, new() { LottoRPCType = LottoRPCType.LottoHolyWeaponOne });
        Assert.Equal((234001, 5), last.LottoStuff.Select(won => (won.ItemId, won.Count)).Single());

        var ten = _player.Ask(Rpcs.Lotto, new() { LottoRPCType = LottoRPCType.LottoHolyWeaponTen });
        Assert.Equal((10, 234001), (ten.LottoStuff.Count, ten.LottoStuff[0].ItemId));
    }

    private static CommonItem Food(int item, int count) => new() { AwardType = CommonAwardType.ITEM, StuffItemId = item, StuffItemCount = count };

    private ErrorCode Refusal(int food, int count) =>
        _player.Refusal(Rpcs.WeaponRankUp, new() { ActorId = Corin, ItemId = HearthStone, ConsumeItems = { Food(food, count) } });
}
