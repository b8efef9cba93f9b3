/*
 * Tests how heroes grow, what the wheel and the shop hand out, and that refused requests take
 * nothing. The constructor logs a player in and accepts the one welcome letter, so the tests on
 * that player start with its gift already taken. They mostly compare two replies, one from before
 * a request and one from after it. Failure shows in two ways: as a non-zero Result in a normal
 * reply, read through Ask, or as an ErrorCode, read through Refusal.
 */
namespace Server.Tests;

public sealed class GrowthTests : IDisposable
{
    private const int Potion = 230001;

    private readonly TestServer _server = new();
    private readonly TestClient _player;

    public GrowthTests()
    {
        _player = _server.LogIn("player");
        var welcome = Assert.Single(_player.Ask(Rpcs.ShowMail, new()).StaticMailContent);
        _player.Ask(Rpcs.AcceptMail, new() { Id = { welcome.Id } });
    }

    [Fact]
    public void A_gift_leaves_the_mailbox_and_is_given_once()
    {
        Assert.Empty(_player.Ask(Rpcs.ShowMail, new()).StaticMailContent);
        Assert.Empty(_player.Ask(Rpcs.AcceptMail, new() { Id = { 1 } }).OwnedStuffInfo);
    }

    [Fact]
    public void A_hero_grows_by_potions_clothes_quality_and_skills_and_each_makes_it_stronger()
    {
        const int hero = 2;
        var power = 0f;

        var taught = Drink(count: 2);
        Stronger(Assert.Single(taught.OwnedCardInfo));
        Assert.Equal(1, Drink(count: 1).Result); // It can learn no more before the player does.

        // One request fills places 1 to 6. The rise in quality that follows uses up what is worn,
        // so dressing has to come first.
        var dressed = _player.Ask(Rpcs.OnePieceEquipItem, new() { PlayerActorId = hero });
        Assert.Equal([1, 2, 3, 4, 5, 6], dressed.Seq);
        Stronger(dressed.OwnedCardInfo);

        var raised = _player.Ask(Rpcs.QualityUp, new() { PlayerActorId = hero });
        Assert.Equal(dressed.OwnedCardInfo.Quality + 10, raised.OwnedCardInfo.Quality);
        Assert.Empty(raised.OwnedCardInfo.EquipedItemSeq.Seq);
        Stronger(raised.OwnedCardInfo);

        // The skill goes from level 1 to 2. This step is judged by that level and by the gold it
        // costs, not by Stronger.
        var learned = _player.Ask(Rpcs.SkillUp, new() { PlayerActorId = hero, SkillIndex = { 1 }, Count = { 1 } });
        Assert.Equal(2, learned.OwnedCardInfo.Skill1Level);
        Assert.True(learned.PlayerInfo.Gold < raised.PlayerInfo.Gold);

        UseConsumeItemResponse Drink(int count) =>
            _player.Ask(Rpcs.UseConsumeItem, new() { PlayerItemId = Potion, ConsumeItemCounts = { new ConsumeItemCount { Count = count, PlayerActorId = hero } } });

        // Each call compares with the last one and then moves the mark, so a step must beat the
        // one before it, not just the start. The mark begins at 0, so the first call asks only for
        // a positive strength.
        void Stronger(OwnedCardInfo card)
        {
            Assert.True(card.FightNum > power);
            power = card.FightNum;
        }
    }

    [Fact]
    public void A_player_learns_what_the_team_lacks()
    {
        var first = _player.Ask(Rpcs.WantFightNumberRequest, new()).Progress;
        Assert.Equal(
            [ModuleNameEnum.EQUIPMENT, ModuleNameEnum.RANK, ModuleNameEnum.SKILL, ModuleNameEnum.START],
            first.Select(way => (ModuleNameEnum)way.Module));

        // Six things in the bag fit one of them.
        Assert.Equal(first[0].SingleProgress + 6, first[0].RecommendCount);

        // The others still lack theirs.
        _player.Ask(Rpcs.OnePieceEquipItem, new() { PlayerActorId = 2 });
        var dressed = _player.Ask(Rpcs.WantFightNumberRequest, new()).Progress;
        Assert.Equal(first[0].SingleProgress, dressed[0].SingleProgress);

        // With hero 2 as the whole team, nobody undressed holds the figure back, so it rises: it
        // is the PVE team that is judged, not all heroes the player owns.
        _player.Ask(Rpcs.UpdatePlayerTeam, new() { TeamId = (int)PlayerTeamIndex.PlayerTeam_Pve, PlayerCardIds = "2;" });
        Assert.True(_player.Ask(Rpcs.WantFightNumberRequest, new()).Progress[0].SingleProgress > first[0].SingleProgress);
    }

    [Fact]
    public void What_is_refused_costs_nothing()
    {
        const int missing = 4;
        // This whole reply is the yardstick. The last line compares it with a fresh one, so a
        // change in any field it carries fails the test.
        var before = _player.Ask(Rpcs.CommonUserData, new());

        Assert.Equal(1, _player.Ask(Rpcs.UseConsumeItem, new() { PlayerItemId = Potion, ConsumeItemCounts = { new ConsumeItemCount { Count = 999, PlayerActorId = 1 } } }).Result);
        Assert.Equal(2, _player.Ask(Rpcs.EquipItem, new() { PlayerActorId = 1, Seq = 1 }).Result);
        Assert.Equal(ErrorCode.ITEM_NOT_ENOUGH, _player.Refusal(Rpcs.QualityUp, new() { PlayerActorId = missing }));
        Assert.Equal(ErrorCode.ITEM_NOT_ENOUGH, _player.Refusal(Rpcs.StarUp, new() { PlayerActorId = 1 }));
        Assert.Equal(ErrorCode.RMB_NOT_ENOUGH, _player.Refusal(Rpcs.Lotto, new() { LottoRPCType = LottoRPCType.LottoRMBTen }));
        Assert.Equal(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, _player.Refusal(Rpcs.LevelStart, new() { LevelId = 5 }));
        // A price times -3 would be a gain, so a negative count has to be refused rather than
        // reckoned with.
        Assert.Equal(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, _player.Refusal(Rpcs.SkillUp, new() { PlayerActorId = 1, SkillIndex = { 1 }, Count = { -3 } }));
        // The text begins like a proper list and then has 1000 more semicolons, so a check of the
        // first id alone wouldn't refuse it.
        Assert.Equal(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, _player.Refusal(Rpcs.UpdatePlayerTeam, new() { TeamId = 1, PlayerCardIds = "1;" + new string(';', 1000) }));

        Assert.Equal(before, _player.Ask(Rpcs.CommonUserData, new()));
    }

    [Fact]
    public void The_first_turn_of_the_glass_wheel_brings_a_new_hero_and_the_free_one_comes_back_the_next_day()
    {
        var free = new LottoRequest { LottoRPCType = LottoRPCType.LottoRMBFree };
        var first = _player.Ask(Rpcs.Lotto, free);
        Assert.Equal(0, Assert.Single(first.ShowNewCard).StoneValue);
        Assert.Equal(first.ShowNewCard[0].ActorId, Assert.Single(first.OwnedCardInfo).ActorId);

        Assert.Equal(ErrorCode.LOTTO_NOT_FREE, _player.Refusal(Rpcs.Lotto, free));
        // The wait is exactly the time that the first reply announced, so the second free turn
        // also shows that this number isn't too small.
        _server.Clock.Pass(TimeSpan.FromSeconds(first.SecsToRmbFreeSecs));
        _player.Ask(Rpcs.Lotto, free);
    }

    [Fact]
    public void The_shop_keeps_its_shelves_all_day_and_sells_each_thing_once()
    {
        var page = new ShowShopItemsRequest { PageType = (int)ShopPageType.COMMON_SHOP };
        var offers = _player.Ask(Rpcs.ShowShopItems, page).ShopItems;
        var wanted = offers.First(offer => offer.Type == CommonAwardType.GOLD && offer.Sold < 2000);

        var bought = _player.Ask(Rpcs.BuyShopItem, new() { SysShopId = wanted.SysShopId, PageType = page.PageType }).BuyShopItem;
        Assert.Contains(bought.OwnedStuffInfo, stack => stack.ItemId == wanted.ItemId);
        Assert.Equal(ErrorCode.SHOP_BUY_NUM_IS_MAX, _player.Refusal(Rpcs.BuyShopItem, new() { SysShopId = wanted.SysShopId, PageType = page.PageType }));

        // The wanted offer is an element of offers, so this changes the old list too. The
        // comparison then asks that the shelves differ in this one mark only.
        wanted.IsBuy = true;
        Assert.Equal(offers, _player.Ask(Rpcs.ShowShopItems, page).ShopItems);
    }

    [Fact]
    public void The_shop_has_something_to_wear_for_a_hero_who_joins_late()
    {
        const int late = 15;
        using var server = new TestServer(startLevel: late);
        using var player = server.LogIn("player");
        server.Look(world =>
        {
            var found = world.Players.Find(player.Profile.UserId)!;
            // Strips the player before the first look at the shop, as the day's offers stay once
            // they are made: one hero of quality 10, with nothing worn and nothing in the bag, is
            // left to be dressed.
            found.Heroes.RemoveRange(1, found.Heroes.Count - 1);
            (found.Heroes[0].Quality, found.Items) = (10, []);
            found.Heroes[0].Worn.Clear();
            world.Players.Save(found);
        });
        var offers = player.Ask(Rpcs.ShowShopItems, new() { PageType = (int)ShopPageType.COMMON_SHOP }).ShopItems;
        Assert.Contains(offers, static offer => offer.ItemId is >= 211001 and <= 211007);
    }

    public void Dispose()
    {
        _player.Dispose();
        _server.Dispose();
    }
}
