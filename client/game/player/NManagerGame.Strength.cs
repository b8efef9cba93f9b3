namespace Client.Game;

/// <summary>The strength of heroes, and what treasures add to it.</summary>
public sealed partial class NManagerGame
{
    private const int TreasureKinds = 2;

    /// <summary>What the treasures give to the chosen heroes. It must be asked for anew when it may have changed.</summary>
    public PlayerCardTreasureProperty? TreasureProperty { get; set; }
    public bool IsChangeTreasure { get; set; } = true;

    /// <summary>One number for all that a hero can do in battle.</summary>
    public static FP GetOwnerCardFightNum(NActorHero hero) => Strength(
        hero.HP, hero.PAttack, hero.MAttack, hero.PDefence, hero.MDefence, hero.PCrit, hero.MCrit, hero.PPenetration, hero.MPenetration,
        hero.PLeech, hero.MLeech, hero.Speed, hero.RecoverHP, hero.RecoverCD, hero.PRealDamageRatio, hero.MRealDamageRatio);

    /// <summary>The same for a record that the server hasn't made.</summary>
    public static float StrengthOf(OwnedCardInfo card) => Strength(
        FP.FromFloat(card.Blood), FP.FromFloat(card.PhysicalAttack), FP.FromFloat(card.MagicAttack),
        FP.FromFloat(card.PhysicalDefence), FP.FromFloat(card.MagicDefence)).AsFloat();

    /// <summary>Strengthens all heroes that a new or better treasure is for.</summary>
    public void UpdateOwnerCardInfoByTreasure(byte[] bytes)
    {
        var treasure = Wire.Decode<TreasureUnit>(bytes);
        for (int type = 0; type < TreasureKinds; type++)
        {
            if (NGlobal.SysTreasurePropertyList.GetInfoByItemIdAndLevel(treasure.ItemId, treasure.Level, type) is { } property)
                UpdateOwnerCards(property);
        }
    }

    public void UpdateOwnerCardInfo(OwnedCardInfo oldOwnedCard, NSysTreasureProperty treasurePropertyInfo)
    {
        var t = treasurePropertyInfo;
        CardInfoPackage.ReplaceOwnedCardInfo(oldOwnedCard.With(card =>
        {
            card.FightNum = UpdateOwnerCardFightNum(card, t).AsFloat();
            card.Blood = Sum(card.Blood, t.Blood);
            card.PhysicalAttack = Sum(card.PhysicalAttack, t.PhysicalAttack);
            card.MagicAttack = Sum(card.MagicAttack, t.MagicAttack);
            card.PhysicalDefence = Sum(card.PhysicalDefence, t.PhysicalDefence);
            card.MagicDefence = Sum(card.MagicDefence, t.MagicDefence);
            card.PhysicalCritical = Sum(card.PhysicalCritical, t.PhysicalCritical);
            card.MagicCritical = Sum(card.MagicCritical, t.MagicCritical);
            card.PhysicalPenetrate = Sum(card.PhysicalPenetrate, t.PhysicalPenetrate);
            card.MagicPenetrate = Sum(card.MagicPenetrate, t.MagicPenetrate);
            card.PhysicalStealLife = Sum(card.PhysicalStealLife, t.PhysicalStealLife);
            card.MagicStealLife = Sum(card.MagicStealLife, t.MagicStealLife);
            card.Speed = Sum(card.Speed, t.Speed);
            card.RecoverBlood = Sum(card.RecoverBlood, t.RecoverBlood);
            card.RecoverAnger = Sum(card.RecoverAnger, t.RecoverAnger);
            card.PhysicalOff = Sum(card.PhysicalOff, t.Physical_Off);
            card.MagicOff = Sum(card.MagicOff, t.Magic_Off);
        }), cacheOld: true);

        static float Sum(float value, FP more) => (FP.FromFloat(value) + more).AsFloat();
    }

    public FP UpdateOwnerCardFightNum(OwnedCardInfo ownedCard, NSysTreasureProperty treasurePropertyInfo)
    {
        var t = treasurePropertyInfo;
        return FP.FromFloat(ownedCard.FightNum) + Strength(
            t.Blood, t.PhysicalAttack, t.MagicAttack, t.PhysicalDefence, t.MagicDefence, t.PhysicalCritical, t.MagicCritical, t.PhysicalPenetrate, t.MagicPenetrate,
            t.PhysicalStealLife, t.MagicStealLife, t.Speed, t.RecoverBlood, t.RecoverAnger, t.Physical_Off, t.Magic_Off);
    }

    /// <summary>Takes the stats in the order of their weights.</summary>
    private static FP Strength(params ReadOnlySpan<FP> stats)
    {
        var sum = FP.Zero;
        for (int i = 0; i < stats.Length; i++)
            sum += stats[i] * NConstValue.ToFightNumParams[i];
        return sum;
    }

    /// <summary>A class that stands there twice, by itself and among all, is strengthened twice.</summary>
    private void UpdateOwnerCards(NSysTreasureProperty property)
    {
        foreach (int kind in property.EffectActorID ?? [])
        {
            foreach (var card in CardInfoPackage.GetOwnedCards().ToArray())
            {
                if (kind == NConstValue.AllCardType || (int?)NGlobal.HeroInfoList[card.ActorId]?.ClassType == kind)
                    UpdateOwnerCardInfo(card, property);
            }
        }
    }
}
