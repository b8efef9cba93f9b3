/*
 * Turns table rows of lent heroes into the same records that the player's own heroes have, so that
 * teams and battles can treat both alike. The hiring package asks the list below for a level's
 * pool, and each fitting row builds its record on demand. All values come straight from the row,
 * except the fighting strength, which is worked out from the finished record.
 */
namespace Client.Features;

/// <summary>A hero that a level lends, ready made.</summary>
public sealed partial class NDataHireHeroInfo : NDataElement
{
    /// <summary>
    /// Becomes Id, ActorId and UserId of the record alike, so two rows for one hero give records
    /// that can't be told apart by these.
    /// </summary>
    [Column("HERO_ID")] public int HeroID { get; init; }
    /// <summary>
    /// Compared with the pool found for a level: a level without a pool of its own, in chapter 3,
    /// gets the rows with 3 here.
    /// </summary>
    [Column("POOL_ID")] public int PoolID { get; init; }
    [Column("HERO_LEVEL")] public int Level { get; init; }
    [Column("STAR")] public int Star { get; init; }
    [Column("QUALITY")] public int Quality { get; init; }
    [Column("SKILL_LEVEL_1")] public int Skill1 { get; init; }
    [Column("SKILL_LEVEL_2")] public int Skill2 { get; init; }
    [Column("SKILL_LEVEL_3")] public int Skill3 { get; init; }
    [Column("SKILL_LEVEL_4")] public int Skill4 { get; init; }
    [Column("STR")] public int Str { get; init; }
    [Column("INT")] public int Int { get; init; }
    [Column("DEX")] public int Dex { get; init; }
    [Column("BLOOD")] public int Blood { get; init; }
    [Column("PHYATK")] public int Phyatk { get; init; }
    [Column("MAGATK")] public int Magatk { get; init; }
    [Column("PHYDEF")] public int PhyDef { get; init; }
    [Column("MAGDEF")] public int MagDef { get; init; }
    [Column("PHYPEN")] public int PhyPen { get; init; }
    [Column("MAGPEN")] public int MagPen { get; init; }
    [Column("SPEED")] public int Speed { get; init; }

    /// <summary>The hero as a record like those of the player's own heroes.</summary>
    public OwnedCardInfo CreateCardInfo() => new OwnedCardInfo
    {
        Id = HeroID,
        ActorId = HeroID,
        UserId = HeroID,
        Level = Level,
        Star = Star,
        Quality = Quality,
        Str = Str,
        Dex = Dex,
        Int = Int,
        Blood = Blood,
        PhysicalAttack = Phyatk,
        MagicAttack = Magatk,
        PhysicalDefence = PhyDef,
        MagicDefence = MagDef,
        PhysicalPenetrate = PhyPen,
        MagicPenetrate = MagPen,
        Speed = Speed,
        Skill1Level = Skill1,
        Skill2Level = Skill2,
        Skill3Level = Skill3,
        Skill4Level = Skill4,
    }.With(static card => card.FightNum = HeroStrength.Of(card));
}

/// <summary>
/// Ownership is checked at each call, so a hero won meanwhile drops out the next time. Without a
/// fitting row the list is empty.
/// </summary>
public sealed class NDataHireHeroInfoList : NData<NDataHireHeroInfo>
{
    /// <summary>The heroes of a pool that the player doesn't own.</summary>
    public List<OwnedCardInfo> GetHeroListByIndex(int index) =>
        [.. from row in ElementList where row.PoolID == index && !NGlobal.MGame.CardInfoPackage.IsOwnedCard(row.HeroID) select row.CreateCardInfo()];
}
