namespace Server;

/// <summary>What a hero's weapons are and what they give.</summary>
internal static class Weapons
{
    /// <summary>Every hero of a player who has come far enough has all kinds of weapons.</summary>
    public static void Arm(this Call call, Hero hero)
    {
        if (!call.Has(EFunctionType.Weapon))
            return;

        foreach (var row in Of(call.Rules, hero))
        {
            if (call.Rules.Items.Find(row.WeaponItem()) is { } item)
                hero.Weapons.TryAdd(row.KindOfWeapon(), new Weapon { Quality = item.Number("QUALITY") });
        }
    }

    public static void ArmAll(this Call call) => call.Player.Heroes.ForEach(call.Arm);

    public static ActorWeaponResponse AllWeapons(this Call call) =>
        new() { Infos = { call.Player.Heroes.Where(hero => hero.Weapons.Count > 0).Select(call.WeaponsOf) } };

    public static ActorWeaponInfo WeaponsOf(this Call call, Hero hero) => new()
    {
        ActorId = hero.Kind,
        SepcialWeapon = call.Record(hero, WeaponKind.Special),
        HolyStone = call.Record(hero, WeaponKind.Stone),
        HolyRing = call.Record(hero, WeaponKind.Ring),
    };

    public static WeaponItem? Record(this Call call, Hero hero, WeaponKind kind) =>
        hero.Weapons.GetValueOrDefault(kind) is { } weapon && ItemOf(call.Rules, hero, kind) is { } item
            ? new() { ItemId = item, Quality = weapon.Quality, Rank = weapon.Rank, Exp = weapon.Experience, Star = weapon.Star }
            : null;

    /// <summary>The rows that strengthen a hero, and how often each counts: ranks go by the quality at which they were gained.</summary>
    public static (Row Row, int Times)[] WeaponGains(Rules rules, Hero hero) => [.. hero.Weapons.SelectMany(held =>
    {
        if (ItemOf(rules, hero, held.Key) is not { } item)
            return [];

        var (weapon, counted) = (held.Value, 0);
        return rules.WeaponQualities.For(item).Where(row => row.Number("QUALITY") < weapon.Quality).Select(static row => (row, 1))
            .Concat(rules.WeaponStars.For(item).Where(row => row.Number("STAR") < weapon.Star).Select(static row => (row, 1)))
            .Concat(rules.WeaponRanks.For(item).Where(row => row.Number("QUALITY") <= weapon.Quality).Select(row =>
            {
                var (from, to) = (counted, Math.Min(weapon.Rank, rules.HighestRank(hero, item, row.Number("QUALITY"))));
                counted = to;
                return (row, to - from);
            }));
    })];

    /// <summary>The stars of its special weapon give a hero other looks, and a stronger skill with each.</summary>
    public static int Look(Rules rules, Hero hero) =>
        hero.Weapons.GetValueOrDefault(WeaponKind.Special) is { } weapon ? rules.SettingList("weapon_avatar_by_star_config").Count(stars => weapon.Star >= stars) : 0;

    /// <summary>How far a weapon rises at a quality.</summary>
    public static int HighestRank(this Rules rules, Hero hero, int item, int quality) => rules.WeaponQualityRanks.For(item)
        .First(row => row.Number("ACTOR_ID") == hero.Kind && row.Number("QUALITY") == quality).Number("MAX_LEVEL");

    public static IEnumerable<Row> For(this Table table, int item) => table.Where(row => row.WeaponItem() == item);

    public static IEnumerable<Row> Of(Rules rules, Hero hero) => rules.Weapons.Where(row => row.Number("ACTOR_ID") == hero.Kind);

    /// <summary>Null if the tables have no such weapon for the hero any more.</summary>
    private static int? ItemOf(Rules rules, Hero hero, WeaponKind kind) => Of(rules, hero).FirstOrDefault(row => row.KindOfWeapon() == kind)?.WeaponItem();

    public static int WeaponItem(this Row row) => row.Number("ITEM_ID");

    public static WeaponKind KindOfWeapon(this Row row) => (WeaponKind)row.Number("WEAPON_TYPE");
}
