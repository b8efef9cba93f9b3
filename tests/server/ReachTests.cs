/*
 * Checks the game's tables without a server, by reading the rules from the content folder. One
 * test compares each level that something demands with the highest that can be reached, the other
 * looks up whether each item that growth uses up names a place to find it. Both gather rows from
 * many tables into one list, so a new table is covered by adding a line there.
 */
namespace Server.Tests;

/// <summary>Whatever the demo asks for or shows as a goal can be had.</summary>
public sealed class ReachTests
{
    private readonly Rules _rules = new(new(TestServer.Content));

    [Fact]
    public void Nothing_waits_for_a_level_that_nobody_reaches()
    {
        // Relies on the table being in rising order: the last row is the highest player level, and
        // it also holds the highest level of heroes.
        var last = _rules.PlayerLevels.Last();
        int player = last.Id, hero = last.Number("ACTOR_LEVEL_MAX"), guild = _rules.Setting("guild_max_lv");
        (IEnumerable<Row> Rows, string Column, int Highest)[] limits =
        [
            (_rules.Levels.Where(static level => level.Kind() != LevelType.ELTypeTest), "RANK_LIMIT", player),
            (_rules.Tasks, "PRE_USER_RANK", player),
            (_rules.Talents, "USER_RANK", player),
            (_rules.Expeditions, "RANK_LIMIT", player),
            (_rules.GrowthFunds, "TARGET", player),
            (_rules.WeaponQualityRanks, "MAX_LEVEL", player),
            (_rules.GuildBuffs, "NEED_PLAYER_LEVEL", player),
            (_rules.GuildBuffs, "OPEN_RANK", guild),
            (_rules.RuneSlots, "UNLOCK_ACTOR_LEVEL", hero),
            (_rules.Items.Where(static item => item.Number("TYPE") == (int)ItemType.Wearable), "RANK_LIMIT", hero),
        ];
        // Yields a text for each row beyond its limit, so a failure names the column, the value
        // and the row.
        Assert.Empty(
            from limit in limits
            from row in limit.Rows
            where row.Number(limit.Column) > limit.Highest
            select $"{limit.Column} {row.Number(limit.Column)} of {row.Id}");
    }

    /// <summary>Other tests see to it that things are where they are said to be.</summary>
    [Fact]
    public void Players_are_told_where_to_find_all_that_growth_uses_up()
    {
        (Table Prices, string Column)[] growth =
        [
            (_rules.WeaponQualityPrices, "ITEM_LIST"), (_rules.WeaponStarPrices, "ITEM_LIST"), (_rules.TalentKinds, "STRENGTH"), (_rules.TalentKinds, "ADVANCED"),
            (_rules.TreasurePrices, "RANK_UP_NEED_ITEMS"), (_rules.BeastQualityPrices, "COMSUME"),
        ];
        // Prices can list more than items, so only parts of type ITEM are kept, as the others have
        // no row in the table of items.
        var used = from way in growth from price in way.Prices from part in Awards.Of(price.Numbers(way.Column)) where part.Type == CommonAwardType.ITEM select part.Id;
        var worn = from item in _rules.Items where item.Number("TYPE") == (int)ItemType.Wearable select item.Id;
        // An empty DROP_LEVEL means that players are told of no place for the item.
        Assert.DoesNotContain(used.Concat(worn).Distinct(), item => _rules.Items[item]["DROP_LEVEL"] == "");
    }
}
