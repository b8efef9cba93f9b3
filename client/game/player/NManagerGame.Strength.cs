/*
 * Forwards questions about strength to HeroStrength and changes by treasures to
 * NDataTreasurePackage, keeping no state of its own.
 */
namespace Client.Game;

/// <summary>The strength of heroes, by the names that scripts know.</summary>
public sealed partial class NManagerGame
{
    /// <summary>
    /// Stored in the package, so a login clears it.
    /// </summary>
    public PlayerCardTreasureProperty? TreasureProperty { get => TreasureInfoPackage.Chosen; set => TreasureInfoPackage.Chosen = value; }
    public bool IsChangeTreasure { get => TreasureInfoPackage.HasChanged; set => TreasureInfoPackage.HasChanged = value; }

    public static FP GetOwnerCardFightNum(NActorHero hero) => HeroStrength.Of(hero);

    public void UpdateOwnerCardInfoByTreasure(byte[] bytes) => NDataTreasurePackage.StrengthenHeroes(Wire.Decode<TreasureUnit>(bytes));

    public void UpdateOwnerCardInfo(OwnedCardInfo oldOwnedCard, NSysTreasureProperty treasurePropertyInfo) =>
        NDataTreasurePackage.Strengthen(oldOwnedCard, treasurePropertyInfo);

    /// <summary>
    /// Returns the sum and leaves the card as it is: FightNum 1200 and a treasure worth 50 give
    /// 1250.
    /// </summary>
    public FP UpdateOwnerCardFightNum(OwnedCardInfo ownedCard, NSysTreasureProperty treasurePropertyInfo) =>
        FP.FromFloat(ownedCard.FightNum) + HeroStrength.Of(treasurePropertyInfo);
}
