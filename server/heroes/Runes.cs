namespace Server;

/// <summary>What runes give to the hero who wears them.</summary>
internal static class Runes
{
    /// <summary>The strengths of runes and of heroes, by the kinds of runes from 1.</summary>
    private static readonly (string Column, string Strength)[] Kinds =
    [
        ("PHYSICS_ATTACK", "physicalAttack"), ("PHYSICS_CRIT", "physicalCritical"), ("PHYSICS_DEFEND", "physicalDefence"),
        ("MAGIC_ATTACK", "magicAttack"), ("MAGIC_CRIT", "magicCritical"), ("MAGIC_DEFEND", "magicDefence"), ("BLOOD", "blood"),
    ];

    /// <summary>By the names of the strengths; each line's reached targets add to its runes.</summary>
    public static ILookup<string, float> RuneGains(Rules rules, Hero hero) => (
        from rune in hero.Runes
        let kind = Kinds[rules.Items[rune.Item].Number("SUB_TYPE") - 1]
        let more = rules.RuneTargets.Of(hero).Where(target => target.Number("QUALITY") == rune.Line && IsReached(rules, hero, target)).Sum(target => target.Number("ATTR_PARAM"))
        select (kind.Strength, Gain: rules.RuneRank(rune).Fraction(kind.Column) * (100 + more) / 100)).ToLookup(gain => gain.Strength, gain => gain.Gain);

    public static SyncPlayerRuneMsgResponse AllRunes(this Call call) => new() { SyncPlayerRuneMsg = { call.Player.Heroes.SelectMany(RunesOf) } };

    public static IEnumerable<SyncPlayerRuneMsg> RunesOf(Hero hero) => hero.Runes.Select(rune =>
        new SyncPlayerRuneMsg { OwnerCardId = hero.Kind, SlotQuality = rune.Line, SlotSeq = rune.Place, RuneStuffInfo = rune.Record() });

    public static RuneStuffInfo Record(this WornRune rune) => new() { ItemId = rune.Item, Rank = rune.Rank, Exp = rune.Experience };

    /// <summary>The rank that a rune has reached, or what is left of the ranks below it.</summary>
    public static Row RuneRank(this Rules rules, WornRune rune) =>
        rules.RuneRanks.Where(row => row.Number("SYS_ITEM_ID") == rune.Item && row.Number("RANK") <= rune.Rank).MaxBy(static row => row.Number("RANK"))!;

    public static Row? RuneRankOrNone(this Rules rules, WornRune rune, int further) =>
        rules.RuneRanks.FirstOrDefault(row => row.Number("SYS_ITEM_ID") == rune.Item && row.Number("RANK") == rune.Rank + further);

    /// <summary>The rows of a hero in a table of runes.</summary>
    public static IEnumerable<Row> Of(this Table table, Hero hero) => table.Where(row => row.Number("SYS_ACTOR_ID") == hero.Kind);

    private static bool IsReached(Rules rules, Hero hero, Row target) => target.Number("PARAM_1") <= hero.Runes
        .Where(rune => rune.Line == target.Number("QUALITY"))
        .Count(rune => target.Number("CONDITION") switch
        {
            1 => true,
            2 => rune.Rank >= target.Number("PARAM_2"),
            _ => rules.Items[rune.Item].Number("STAR") >= target.Number("PARAM_2"),
        });
}
