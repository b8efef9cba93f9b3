/*
 * Checks how items are composed, worn, opened, sold and used up. Each test starts with a fresh
 * player of level 8, whose first stock the expected counts rest on. Replies carry the stacks that
 * a request has changed, with a count of 0 for one that is used up, and Of shortens a stack to
 * item and count for comparing.
 */
namespace Server.Tests;

/// <summary>Things that are made of others, and chests.</summary>
public sealed class MakingTests : IDisposable
{
    private const int Blade = 211001, RoadBlade = 212001;
    private const int Steel = 223001, SteelBlade = 213001;
    private const int Crate = 230031, Purse = 230021, Bell = 230011;

    private readonly TestServer _server = new(startLevel: 8);
    private readonly TestClient _player;

    public MakingTests() => _player = _server.LogIn("player");

    public void Dispose()
    {
        _player.Dispose();
        _server.Dispose();
    }

    [Fact]
    public void What_a_recipe_lacks_can_be_bought_and_all_of_it_is_used_up()
    {
        Assert.Equal(ErrorCode.ITEM_NOT_ENOUGH, _player.Refusal(Rpcs.ComposeItem, new() { ItemId = RoadBlade }));

        var bought = _player.Ask(Rpcs.QuickBuyItem, new() { ItemId = RoadBlade });
        // The recipe takes three blades and the player has none, so just these three are bought.
        Assert.Equal((Blade, 3), Of(Assert.Single(bought.OwnedStuffInfo)));
        var made = _player.Ask(Rpcs.ComposeItem, new() { ItemId = RoadBlade });
        Assert.Equal([(Blade, 0), (RoadBlade, 1)], made.OwnedStuffInfo.Select(Of));
        // Compared with the reply to the purchase, so the 300 gold are for the making alone. The
        // 15 diamonds are what both steps took together.
        Assert.Equal(bought.PlayerInfo.Gold - 300, made.PlayerInfo.Gold);
        Assert.Equal(1600 - 15, made.PlayerInfo.Rmb);
    }

    [Fact]
    public void A_hero_wears_what_has_to_be_made_first()
    {
        _player.Ask(Rpcs.QuickBuyItem, new() { ItemId = RoadBlade });
        var price = _player.Ask(Rpcs.OnePieceEquipItemPre, new() { PlayerActorId = 1 });
        Assert.Equal([(Blade, 3)], price.OnePieceEquipCost.Select(static cost => (cost.ItemId, cost.Count)));

        var dressed = _player.Ask(Rpcs.OnePieceEquipItem, new() { PlayerActorId = 1 });
        Assert.Equal([1], dressed.Seq);
        // The gold is compared with that before the purchase, so buying the blades took none of
        // it.
        Assert.Equal((300, _player.Profile.Gold - 300), (price.TotalGold, dressed.PlayerInfo.Gold));
        // The new blade goes straight to the hero and never shows up as a stack; only the used-up
        // parts do.
        Assert.Equal((Blade, 0), Of(Assert.Single(dressed.OwnedStuffInfo)));
    }

    [Fact]
    public void Fragments_make_as_many_things_as_they_reach_for()
    {
        // Count is the number of things to make, not of fragments. The player starts with 50
        // steel, so ten blades take 5 each and leave 0.
        var made = _player.Ask(Rpcs.ComposeChipItem, new() { PlayerItemId = Steel, Count = 10 });
        Assert.Equal(((Steel, 0), (SteelBlade, 10)), (Of(made.ChipItem), Of(made.ComposedItem)));

        Assert.Equal(ErrorCode.ITEM_NOT_ENOUGH, _player.Refusal(Rpcs.ComposeChipItem, new() { PlayerItemId = Steel, Count = 1 }));
        Assert.Equal(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, _player.Refusal(Rpcs.ComposeChipItem, new() { PlayerItemId = Steel, Count = -1 }));
        // A finished blade is no fragment and cannot be put together further.
        Assert.Equal(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, _player.Refusal(Rpcs.ComposeChipItem, new() { PlayerItemId = SteelBlade, Count = 1 }));
    }

    [Fact]
    public void Crates_give_what_was_chosen_and_purses_are_sold_together()
    {
        var open = new UseConsumeItemRequest { PlayerItemId = Crate, ConsumeItemCounts = { new ConsumeItemCount { Count = 3 } }, ChestId = 1 };
        var opened = _player.Ask(Rpcs.UseConsumeItem, open);
        Assert.Equal((Crate, 47), Of(opened.OwnedStuffInfo));
        // Three crates give 3 steel each: the stack goes from 50 to 59, while the reward below
        // names only the 9 that were added.
        Assert.Contains((Steel, 59), opened.RewardRes.OwnedStuffInfo.Select(Of));
        Assert.Equal((Steel, 9), opened.RewardStuffInfo.Select(found => (found.Id, found.Count)).Single());

        // The crate has no such choice.
        open.ChestId = 99;
        Assert.Equal(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, _player.Refusal(Rpcs.UseConsumeItem, open));

        var sold = _player.Ask(Rpcs.SellGoldItem, new());
        // Fifty pieces at 2000 and fifty at 200 make 110000 gold in one sale.
        Assert.Equal(opened.PlayerInfo.Gold + 50 * (2000 + 200), sold.PlayerInfo.Gold);
        Assert.Contains((Purse, 0), sold.OwnedStuffInfo.Select(Of));
    }

    [Fact]
    public void A_bell_rings_only_where_goods_were_seen()
    {
        var ring = new UseConsumeItemRequest { PlayerItemId = Bell, ConsumeItemCounts = { new ConsumeItemCount { Count = 1 } } };
        Assert.Equal((ErrorCode)9011, _player.Refusal(Rpcs.UseConsumeItem, ring));
        _player.Ask(Rpcs.ShowShopItems, new() { PageType = (int)ShopPageType.COMMON_SHOP });
        Assert.Equal((Bell, 51), Of(_player.Ask(Rpcs.UseConsumeItem, ring).OwnedStuffInfo));
        // Having seen the goods once is enough for one ring only.
        Assert.Equal((ErrorCode)9011, _player.Refusal(Rpcs.UseConsumeItem, ring));
    }

    private static (int Item, int Count) Of(StuffInfo stack) => (stack.ItemId, stack.Count);
}
