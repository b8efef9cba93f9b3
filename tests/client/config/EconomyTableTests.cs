/*
 * Checks the lookups of the tables for items, prices, VIP levels, guilds and equipment. Each test
 * parses a few rows written as text and asks the table for values at, between and beyond them. The
 * interest lies in the edges: the last price or rank, an unknown type, an empty cell, and the
 * answer that stands for nothing found, which differs from table to table.
 */
namespace Client.Tests.Config;

public class EconomyTableTests
{
    [Fact]
    public void Items_are_found_by_what_they_become()
    {
        // Row 1 leads to hero 7, and row 2 is a chip of which 20 make item 1001. The gap between
        // the two wearers in EQUIP_TO is skipped.
        var items = GameData.Table<NSysItemInfoList>("ID@TYPE@COMPOSE_TO@CHIP_REQ@EQUIP_TO\n1@3@7@0@101,3;;102,4\n2@4@1001@20@");
        Assert.Equal(1, items.GetActorStoneItemID(7));
        Assert.Equal(new NChipData(2, 20), items.ChipDataByItemId(1001));
        // The search goes by the result, so the chip's own id finds nothing.
        Assert.Null(items.ChipDataByItemId(2));
        Assert.Equal([new(101, 3), new(102, 4)], items[1]!.EquipIdList);

        // Two stones for one hero would make the lookup ambiguous, so loading fails and names both
        // rows.
        var fault = Assert.Throws<FormatException>(() => GameData.Table<NSysItemInfoList>("ID@TYPE@COMPOSE_TO\n1@3@7\n2@3@7"));
        Assert.Equal("items 1 and 2 both become 7", fault.Message);
    }

    [Fact]
    public void Purchases_get_dearer_up_to_the_last_price()
    {
        var prices = GameData.Table<NSysPurchaseList>("ID@TYPE@COUNT@COST\n1@1@1@10\n2@1@2@20\n3@1@3@50");
        // The argument is how many were bought before: 0 gives the price of COUNT 1, and 9 is past
        // the table and keeps the last price. An unknown type costs a million.
        Assert.Equal([10, 20, 50, 50], new[] { 0, 1, 2, 9 }.Select(made => prices.GetPurchase(1, made)));
        Assert.Equal(1_000_000, prices.GetPurchase(7, 0));
    }

    [Fact]
    public void Vip_functions_open_at_the_lowest_level_that_has_them()
    {
        // The higher level stands first, so the answer 3 can't come from mere row order.
        var functions = GameData.Table<NSysVipFunctionList>("ID@VIP_LEVEL@TYPE@UN_LOCK@COUNT_1@COUNT_2\n1@6@7@1@5@\n2@3@7@1@5@0");
        Assert.Equal(3, functions.VipFunctionUnLock(7));
        Assert.False(functions.VipFunctionUnLock(2, 7));
        Assert.Equal(int.MaxValue, functions.VipFunctionUnLock(8));
        // An empty COUNT_2 takes over COUNT_1, here 5, but a written 0 remains 0.
        Assert.Equal([5, 0], functions.ElementList.Select(row => row.Count2));

        var counts = new Dictionary<int, int> { [1] = 1, [2] = 2, [3] = 4 };
        var levels = new NSysVipFunctionData(new() { [10] = counts }, [], 3);
        // Three are first reached at level 3, which grants 4. No level grants 5, hence -1.
        Assert.Equal([3, -1], new[] { 3, 5 }.Select(need => levels.GetOpenVipLvelForOneTypeAndCount(10, need)));
        Assert.Equal(3, levels.GetMoreCountNeedVipLevel(10, 2));
    }

    [Fact]
    public void A_weapon_reaches_the_level_that_its_experience_pays_for()
    {
        // Rank r needs r * 100 - 90 experience, so rank 1 begins at 10 and rank 2 at 110. Below 10
        // the rank is 0, and it ends at 80 however much there is.
        var rows = Enumerable.Range(1, 80).Select(rank => $"{rank}@2@{rank}@{rank * 100 - 90}");
        var curve = GameData.Table<NSysWeaponRankSolutionList>("ID@SOLUTION_TYPE@RANK@EXP\n" + string.Join('\n', rows));
        Assert.Equal([0, 1, 1, 2, 80], new[] { 5, 10, 109, 110, 99999 }.Select(exp => curve.GetRankBySolutionTypeAndExp(2, exp)));
    }

    [Fact]
    public void A_step_of_a_guild_buff_adds_to_the_one_before()
    {
        var buffs = GameData.Table<NGuildBufferInfoList>("ID@TYPE@OPEN_RANK@STEP@PHYSICAL_ATTACK@PHYSICAL_DEFENCE@SPEED\n1@2@3@1@10@4@\n2@2@1@2@30@0@5");
        // The rows hold totals and the answer is the difference to step 1: attack 30 - 10 = 20 and
        // speed 5 - 0 = 5. Defence falls from 4 to 0 and is left out.
        Assert.Equal(new Dictionary<int, float> { [2] = 20, [12] = 5 }, buffs.GetBufferPropertyByTypeAndStep(2, 2));
        Assert.Equal([2], buffs.GetGuildBufferTypesByGuildRank(1));
        Assert.Equal(0, buffs.GetGuildBufferTypeByGuildRank(0));
    }

    [Fact]
    public void The_stars_to_rise_stand_in_the_row_that_follows()
    {
        var things = GameData.Table<NActorItemConfigList>("ID@ACTOR_ID@QUALITY@ITEMS_ID@PROMOTE_STAR\n1@7@1@1,2,3,4,5,6@\n2@7@2@1,2,3,4,5,6@3\n3@8@1@1,2,3,4,5,6@");
        // Quality 1 takes the 3 from the row of quality 2. The highest quality has no next row,
        // and actor 8 doesn't borrow from actor 7.
        Assert.Equal(3, things.GetPrmoteStarByID(7, 1));
        Assert.Equal(-1, things.GetPrmoteStarByID(7, 2));
        Assert.Equal(-1, things.GetPrmoteStarByID(8, 1));
        // Places count from 1, so place 2 holds the second id.
        Assert.Equal(2, things.ActorEquipConfig(7, 1, 2));
        Assert.Equal(-1, things.ActorEquipConfig(9, 9, 1));
    }

    [Theory]
    [InlineData(5, 99, 1), InlineData(5, 100, 2), InlineData(5, 299, 2), InlineData(5, 999, 3), InlineData(6, 999, -1)]
    public void Runes_rise_with_their_experience(int item, int experience, int rank)
    {
        // EXP is the total at which a rank begins: 299 is still rank 2 and 300 would be 3. Beyond
        // the last row the rank stays 3, and an item without rows gives -1.
        var runes = GameData.Table<NSysRuneAttrList>("SYS_ITEM_ID@RANK@EXP@PHYSICS_ATTACK\n5@1@0@10\n5@2@100@20\n5@3@300@30");
        Assert.Equal(rank, runes.GetRuneRankByTotalExp(item, experience));
    }
}
