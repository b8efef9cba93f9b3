using Protocol;

namespace Trials;

/// <summary>Makes heroes who are so many times as strong as newcomers.</summary>
internal sealed class Growth(Server.Rules rules)
{
    /// <summary>The heroes that everybody has, with this power together.</summary>
    public List<OwnedCardInfo> UsualTeam(double power) => Team(power, 110001, 110002, 110003, 110004);

    /// <summary>Some heroes with this power together.</summary>
    public List<OwnedCardInfo> Team(double power, params int[] heroes)
    {
        double grown = power / heroes.Sum(Power);
        return [.. heroes.Select(hero => Card(hero, grown))];
    }

    /// <param name="user">Whose hero it is; both teams of a duel can have the same one.</param>
    public OwnedCardInfo Card(int hero, double grown, int user = 7)
    {
        // Skills open with a hero's quality, which grows along.
        int level = Math.Clamp((int)(grown * 5), 1, 20), quality = grown switch { < 1.5 => 10, < 2.3 => 20, < 3.6 => 30, _ => 40 };
        var card = new OwnedCardInfo
        {
            Id = hero, ActorId = hero, UserId = user, Level = level, Star = 2, Quality = quality, Speed = (float)Born(hero, "speed"),
            Blood = Of("blood"), PhysicalAttack = Of("physicalAttack"), MagicAttack = Of("magicAttack"), PhysicalDefence = Of("physicalDefence"), MagicDefence = Of("magicDefence"),
            PhysicalCritical = Of("physicalCritical"), MagicCritical = Of("magicCritical"),
            Skill1Level = level, Skill2Level = level, Skill3Level = level, Skill4Level = level,
        };
        for (int mode = 0; mode < KeptHealth.Modes; mode++)
            card.OwnedCardInfoHpMp.Add(new OwnedCardInfoHpMp { Hp = 1, Mp = 0 });
        return card;

        float Of(string strength) => (float)(Born(hero, strength) * grown);
    }

    private double Power(int hero) => rules.Economy.Growth.Power.Sum(weight => weight.Value * Born(hero, weight.Key));

    private double Born(int hero, string strength) =>
        Server.HeroCards.Column(strength) is var column && rules.Heroes[hero].Has(column) ? rules.Heroes[hero].Fraction(column) : 0;
}
