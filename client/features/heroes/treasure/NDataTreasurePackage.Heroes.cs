/*
 * Adds what a treasure gives at its level to the heroes that the player owns. The public
 * StrengthenHeroes finds the rows of gains, the private one picks the heroes by class, and
 * Strengthen puts the raised hero in place of the old one. Gains are added to the present values,
 * so a level must be applied only once.
 */
namespace Client.Features;

/// <summary>What treasures do for the heroes.</summary>
public sealed partial class NDataTreasurePackage
{
    /// <summary>What the treasures give to the chosen heroes.</summary>
    public PlayerCardTreasureProperty? Chosen { get; set; }

    /// <summary>That may be another now, so it must be asked for anew.</summary>
    public bool HasChanged { get; set; } = true;

    /// <summary>Strengthens all heroes that a new or better treasure is for.</summary>
    public static void StrengthenHeroes(TreasureUnit treasure)
    {
        // The item may be a part or a main treasure, so both kinds of rows are tried and a missing
        // one is passed over.
        foreach (int type in (int[])[NSysTreasureProperty.OfPart, NSysTreasureProperty.OfTreasure])
        {
            if (NGlobal.SysTreasurePropertyList.GetInfoByItemIdAndLevel(treasure.ItemId, treasure.Level, type) is { } gain)
                StrengthenHeroes(gain);
        }
    }

    public static void Strengthen(OwnedCardInfo hero, NSysTreasureProperty gain) => NGlobal.MGame.CardInfoPackage.ReplaceOwnedCardInfo(hero.With(card =>
    {
        // The power grows by the worth of this gain alone; it isn't worked out anew from the hero.
        card.FightNum = Sum(card.FightNum, HeroStrength.Of(gain));
        card.Blood = Sum(card.Blood, gain.Blood);
        card.PhysicalAttack = Sum(card.PhysicalAttack, gain.PhysicalAttack);
        card.MagicAttack = Sum(card.MagicAttack, gain.MagicAttack);
        card.PhysicalDefence = Sum(card.PhysicalDefence, gain.PhysicalDefence);
        card.MagicDefence = Sum(card.MagicDefence, gain.MagicDefence);
        card.PhysicalCritical = Sum(card.PhysicalCritical, gain.PhysicalCritical);
        card.MagicCritical = Sum(card.MagicCritical, gain.MagicCritical);
        card.PhysicalPenetrate = Sum(card.PhysicalPenetrate, gain.PhysicalPenetrate);
        card.MagicPenetrate = Sum(card.MagicPenetrate, gain.MagicPenetrate);
        card.PhysicalStealLife = Sum(card.PhysicalStealLife, gain.PhysicalStealLife);
        card.MagicStealLife = Sum(card.MagicStealLife, gain.MagicStealLife);
        card.Speed = Sum(card.Speed, gain.Speed);
        card.RecoverBlood = Sum(card.RecoverBlood, gain.RecoverBlood);
        card.RecoverAnger = Sum(card.RecoverAnger, gain.RecoverAnger);
        card.PhysicalOff = Sum(card.PhysicalOff, gain.Physical_Off);
        card.MagicOff = Sum(card.MagicOff, gain.Magic_Off);
    }), cacheOld: true);

    /// <summary>A class that stands there twice, by itself and among all, is strengthened twice.</summary>
    private static void StrengthenHeroes(NSysTreasureProperty gain)
    {
        foreach (int kind in gain.EffectActorID ?? [])
        {
            // Strengthen replaces cards in the package, so the loop runs over an array. The cards
            // are fetched again for each kind, so that a second gain builds on the first: 100
            // blood with 10 twice becomes 120.
            foreach (var card in NGlobal.MGame.CardInfoPackage.GetOwnedCards().ToArray())
            {
                // A hero without a row in the table has no class and gains only from what is for
                // all.
                if (kind == NConstValue.AllCardType || (int?)NGlobal.HeroInfoList[card.ActorId]?.ClassType == kind)
                    Strengthen(card, gain);
            }
        }
    }

    /// <summary>
    /// Adds in fixed point and turns only the result back into a float.
    /// </summary>
    private static float Sum(float value, FP more) => (FP.FromFloat(value) + more).AsFloat();
}
