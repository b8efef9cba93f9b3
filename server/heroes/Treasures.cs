using Google.Protobuf.Reflection;

namespace Server;

/// <summary>What a player's treasures are and what they give. Each has parts, which rise before it does.</summary>
internal static class Treasures
{
    private const int EveryHero = 999;

    /// <summary>The heroes that a gain can be for, by the numbers in the table.</summary>
    private static readonly string[] Styles = ["Tank", "Warrior", "Shooter", "Sorceress"];

    private static readonly (string Column, FieldDescriptor Field)[] Gains =
        [.. from field in PlayerCardTreasureProperty.Descriptor.Fields.InFieldNumberOrder() where field.FieldType == FieldType.Int32 select (HeroCards.Column(field.Name), field)];

    /// <summary>The gains that a hero has of its player's treasures.</summary>
    public static IEnumerable<Row> Of(Rules rules, Player player, Hero hero)
    {
        var style = Array.IndexOf(Styles, rules.ClassOf(hero));
        return Reached(rules, player).Where(row => row.Numbers("EFFECT_ACTOR_ID") is var heroes && (heroes.Contains(EveryHero) || heroes.Contains(style)));
    }

    public static TreasureInfoResponse Info(this Call call, Row treasure) => new()
    {
        TreasureUnitMain = call.Unit(treasure.Number("ITEM_ID")),
        TreasureUnits = { treasure.Numbers("NEED_ITEM_LIST").Select(call.Unit) },
    };

    public static TreasureUnit Unit(this Call call, int item) => new()
    {
        ItemId = item,
        Level = call.Player.Treasures.GetValueOrDefault(item),
        TreasureFightNum = (long)Reached(call.Rules, call.Player).Where(row => row.Number("ITEM_ID") == item).Sum(row => Power(call, row)),
    };

    /// <summary>What they give to heroes together, for those who want to see it.</summary>
    public static PlayerCardTreasureProperty? TreasureGains(this Call call, IEnumerable<Hero> heroes) => call.TreasureGains(call.Player, heroes);

    public static PlayerCardTreasureProperty? TreasureGains(this Call call, Player owner, IEnumerable<Hero> heroes)
    {
        var rows = heroes.SelectMany(hero => Of(call.Rules, owner, hero)).ToArray();
        if (rows.Length == 0)
            return null;

        var gains = new PlayerCardTreasureProperty { FightNumber = (long)rows.Sum(row => Power(call, row)) };
        foreach (var (column, field) in Gains)
            field.Accessor.SetValue(gains, (int)rows.Sum(row => row.Fraction(column)));
        return gains;
    }

    /// <summary>Each level adds its own.</summary>
    private static IEnumerable<Row> Reached(Rules rules, Player player) => player.Treasures.Count == 0 ? []
        : rules.TreasureGains.Where(row => row.Number("LEVEL") <= player.Treasures.GetValueOrDefault(row.Number("ITEM_ID")));

    private static float Power(Call call, Row row) => Gains.Sum(gain => call.Economy.Growth.Power.GetValueOrDefault(gain.Field.Name) * row.Fraction(gain.Column));
}
