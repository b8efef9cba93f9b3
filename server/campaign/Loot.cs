namespace Server;

/// <summary>What the monsters of a level hold this time.</summary>
/// <param name="Monsters">The thing of each common monster, in the order of the phases; 0 is nothing.</param>
/// <param name="Boss">What falls besides.</param>
internal sealed record Loot(int[] Monsters, Dictionary<int, int> Boss)
{
    private const int BossMonster = 3;

    /// <summary>Item and count, as the client reads them.</summary>
    public IEnumerable<string> MonsterTexts => Monsters.Select(static item => item == 0 ? "0,0" : $"{item},1");
    public IEnumerable<string> BossTexts => Boss.Select(static item => $"{item.Key},{item.Value}");

    public Dictionary<int, int> All => Sum(Common.Concat(Boss));

    /// <summary>Without what falls besides.</summary>
    public Dictionary<int, int> Common => Sum(Monsters.Where(static item => item != 0).Select(static item => KeyValuePair.Create(item, 1)));

    private static Dictionary<int, int> Sum(IEnumerable<KeyValuePair<int, int>> things) =>
        things.GroupBy(static item => item.Key).ToDictionary(static item => item.Key, static item => item.Sum(static one => one.Value));

    public static Loot Of(Call call, Row level)
    {
        var things = level.Numbers("DROP_INFO").Where(item => call.Rules.Items.Find(item)?.ItemKind() == ItemType.Wearable).ToArray();
        return new(
            [.. from phase in level.Numbers("PHASES")
                from role in call.Rules.Phases[phase].Numbers("MONSTER_TYPE")
                where role != BossMonster
                select things.Length > 0 && call.World.Dice.NextDouble() < call.Economy.Drops.Odds ? call.World.Dice.GetItems(things, 1)[0] : 0],
            call.Economy.Drops.Extra.GetValueOrDefault(level.Id) ?? []);
    }
}
