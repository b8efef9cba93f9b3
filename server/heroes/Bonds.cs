namespace Server;

/// <summary>Heroes who are made stronger by others that the player has.</summary>
internal static class Bonds
{
    private const int MostStars = 7;

    public static void Strengthen(OwnedCardInfo card, Rules rules, Player owner)
    {
        if (owner.Level < rules.Setting("inspireLevel"))
            return;

        foreach (var bond in rules.Bonds.Where(bond => bond.Number("HERO_ID") == card.ActorId))
        {
            var gain = Gain(bond, owner);
            switch (bond.Number("ATTR_TYPE"))
            {
                case 1: card.InjuryDecreaseRate += gain; break;
                case 2: card.InjuryIncreaseRate += gain; break;
                case 3: card.StateResistanceRate += gain; break;
                case 4: card.StateHitRate += gain; break;
            }
        }
    }

    /// <summary>Each hero and each star adds something, and all stars of all of them a bit more.</summary>
    private static int Gain(Row bond, Player owner)
    {
        int[] friends = [.. Enumerable.Range(1, 5).Select(n => bond.Number($"INAPIRE_NO_{n}")).Where(static id => id > 0)];
        int[] stars = [.. owner.Heroes.Where(hero => friends.Contains(hero.Kind)).Select(hero => Math.Min(hero.Star, MostStars))];
        var gain = bond.Number("HERO_ADD") * stars.Length + bond.Number("STAR_ADD") * stars.Sum();
        return stars.Sum() == MostStars * friends.Length ? gain + bond.Number("MAX_ADD") : gain;
    }
}
