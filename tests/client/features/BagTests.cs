/*
 * Checks two readings of the bag against small item tables written in the tests: which stacks a
 * tab lists and in what order, and what a recipe shows for each of its parts. Each test replaces
 * the static item table and game object, then fills StuffInfoPackage, before it asks BagOrder or
 * ComposePart for the result.
 */
namespace Client.Tests.Features;

public sealed class BagTests
{
    private const int Consumable = 5, Equipment = 1, Chip = 4, Stone = 3, Beast = 10;

    /// <summary>Each stack is "kind:item:count"; the tab lists the items that are left, in their order.</summary>
    [Theory]
    [InlineData(0, "5:1:2 5:2:9 5:3:0 1:4:1", "2 1")]
    [InlineData(1, "4:6:1 1:5:1 5:1:1 1:4:1", "4 5 6")]
    [InlineData(3, "10:8:1 3:7:1", "7 8")]
    public void Things_lie_on_tabs_by_kind(int tab, string stacks, string shown)
    {
        NGlobal.SysItemInfoList = GameData.Table<NSysItemInfoList>(
            $"ID@TYPE@QUALITY\n1@{Consumable}@10\n2@{Consumable}@10\n3@{Consumable}@10\n4@{Equipment}@20\n5@{Equipment}@10\n6@{Chip}@50\n7@{Stone}@10\n8@{Beast}@50");
        NGlobal.MGame = new();
        NGlobal.MGame.StuffInfoPackage.SetData(stacks.Split(' ').Select(text => text.Split(':').Select(int.Parse).ToArray())
            .Select(s => new StuffInfo { Id = s[1], Type = s[0], ItemId = s[1], Count = s[2] }).ToList());

        // The stack of item 3 has a count of 0 and drops out of tab 0. On tab 1 equipment 4 and 5
        // stand before chip 6, although the chip has the highest quality.
        Assert.Equal(shown, string.Join(' ', BagOrder.Sorted(tab).Select(stack => stack.ItemId)));
    }

    [Theory]
    [InlineData(3, 10, "[00FF00]3[FFFFFF]/1 [00FF00]3[FFFFFF]/1 [00FF00]10[FFFFFF]/10")]
    [InlineData(1, 9, "[00FF00]1[FFFFFF]/1 [FF0000]0[FFFFFF]/1 [FF0000]9[FFFFFF]/10")]
    public void A_recipe_counts_what_it_takes_twice(int rings, int splinters, string shown)
    {
        NGlobal.SysItemInfoList = GameData.Table<NSysItemInfoList>($"ID@TYPE@CHIP_REQ\n1@{Equipment}@\n2@{Chip}@10");
        NGlobal.MGame = new();
        NGlobal.MGame.StuffInfoPackage.SetData(new List<StuffInfo> { new() { Id = 1, ItemId = 1, Count = rings }, new() { Id = 2, ItemId = 2, Count = splinters } });
        var recipe = GameData.Table<NSysItemConfigList>("ITEM_ID@SUB_ITEM_1@SUB_ITEM_2@SUB_ITEM_3\n3@1@1@2")[3]!;

        // The recipe names item 1 twice. Three rings cover both places, so both show 3; a single
        // ring is used up by the first place and leaves a red 0 for the second.
        Assert.Equal(shown, string.Join(' ', ComposePart.Of(recipe)));
    }
}
