namespace Server;

/// <summary>What a player's talents are worth.</summary>
internal static class Talents
{
    /// <summary>By the numbers of the kinds: the classes that a talent strengthens, and in what.</summary>
    private static readonly Dictionary<ETalentAttrType, (string[] Classes, string[] Strengths)> ForHeroes = new()
    {
        [ETalentAttrType.TALENT_A_TANK_ATTACK] = (["Tank"], ["physicalAttack", "magicAttack"]),
        [ETalentAttrType.TALENT_A_WARRIOR_ATTACK] = (["Warrior"], ["physicalAttack", "magicAttack"]),
        [ETalentAttrType.TALENT_A_RANGE_ATTACK] = (["Shooter", "Sorceress"], ["physicalAttack", "magicAttack"]),
        [ETalentAttrType.TALENT_D_TANK_DEFEND] = (["Tank"], ["physicalDefence", "magicDefence", "blood"]),
        [ETalentAttrType.TALENT_D_WARRIOR_DEFEND] = (["Warrior"], ["physicalDefence", "magicDefence", "blood"]),
        [ETalentAttrType.TALENT_D_RANGE_DEFEND] = (["Shooter", "Sorceress"], ["physicalDefence", "magicDefence", "blood"]),
    };

    public static PlayerTalentInfo0 Record(this Rules rules, int id, Talent? talent)
    {
        var (row, held) = (rules.Talents[id], talent ?? new());
        return new PlayerTalentInfo0
        {
            Id = id,
            Seq = row.Number("Seq"),
            Quality = held.Quality,
            Rank = held.Points,
            SubType = (int)Enum.Parse<ETalentSubType>(row["SUB_TYPE"]),
            SysTalentId = id,
            Value = { rules.Worth(id, held) },
        };
    }

    /// <summary>The rows of a talent, from its lowest quality up.</summary>
    public static IEnumerable<Row> TalentQualities(this Rules rules, int id) =>
        rules.TalentKinds.Where(row => row["TYPE"] == rules.Talents[id]["ATTRIBUTE_TYPE"]).OrderBy(row => row.Number("QUALITY"));

    /// <summary>All talents that strengthen heroes themselves, with so many points each.</summary>
    public static Dictionary<int, Talent> TalentsOfHeroes(this Rules rules, int points) =>
        rules.Talents.Where(row => ForHeroes.ContainsKey(Kind(rules, row.Id))).ToDictionary(static row => row.Id, _ => new Talent { Points = points });

    /// <summary>Those talents that change blows between heroes go into the battle with each hero.</summary>
    public static IEnumerable<PlayerTalentInfo0> ForBattle(this Rules rules, Dictionary<int, Talent> talents) =>
        talents.Where(held => !ForHeroes.ContainsKey(Kind(rules, held.Key))).Select(held => rules.Record(held.Key, held.Value));

    /// <summary>The shares of themselves by which a class's strengths grow, by their names.</summary>
    public static ILookup<string, float> TalentShares(this Rules rules, Dictionary<int, Talent> talents, string heroClass) => (
        from held in talents
        let help = ForHeroes.GetValueOrDefault(Kind(rules, held.Key))
        where help.Classes?.Contains(heroClass) == true
        from strength in help.Strengths
        select (strength, Worth: rules.Worth(held.Key, held.Value))).ToLookup(share => share.strength, share => share.Worth);

    private static ETalentAttrType Kind(Rules rules, int id) => Enum.Parse<ETalentAttrType>(rules.Talents[id]["ATTRIBUTE_TYPE"]);

    /// <summary>All points of the qualities passed, and those of the present one.</summary>
    private static float Worth(this Rules rules, int id, Talent talent) => rules.TalentQualities(id).Where(row => row.Number("QUALITY") <= talent.Quality)
        .Sum(row => row.Fraction("QUALITY_INTERPRET") * (row.Number("QUALITY") < talent.Quality ? row.Number("RANK") : talent.Points)) / 100;
}
