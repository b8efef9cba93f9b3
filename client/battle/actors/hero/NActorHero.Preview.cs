/*
 * Works out health, attributes, growth and skill values from an owned card. The health methods
 * that take a card end in Health, and growth is asked of a script. Skill values go through Shown,
 * which picks the skill and its level, and then through one NBuffFakeObj for each buff. These
 * buffs are built with this hero, which is why the skill methods need an instance while the others
 * are static.
 */
using System.Globalization;

namespace Client.Battle;

/// <summary>What screens tell of a hero without a battle. Its attributes come from <see cref="InitAttributeValue"/>.</summary>
public partial class NActorHero
{
    /// <summary>A hero's health in the kind of battle that the player has chosen.</summary>
    /// <param name="fRes">The share of the hero's own health that is left.</param>
    /// <param name="fShenShouRes">The share of what its guardian beast adds.</param>
    public static FP HeroOrigHP(OwnedCardInfo card, OwnedShenShouInfo? beast, FP fRes, FP fShenShouRes, EActorSide side) =>
        Health(card, beast, fRes, fShenShouRes, BattleRules.Chosen.HPRatio(side == EActorSide.EAS_Attack));

    /// <summary>
    /// Equal to HeroOrigHP for the same arguments; what the hero has lost is already in fRes.
    /// </summary>
    public static FP HeroHP(OwnedCardInfo card, OwnedShenShouInfo? beast, FP fRes, FP fShenShouRes, EActorSide side) =>
        HeroOrigHP(card, beast, fRes, fShenShouRes, side);

    public static FP FakeHeroHP(OwnedCardInfo card, OwnedShenShouInfo? beast, FP fRes, FP fShenShouRes, EActorSide side) =>
        HeroOrigHP(card, beast, fRes, fShenShouRes, side);

    /// <summary>
    /// Both shares are 1, which gives full health.
    /// </summary>
    public static FP FakeHeroOrigHP(OwnedCardInfo card, OwnedShenShouInfo? beast, EActorSide side) => HeroOrigHP(card, beast, 1, 1, side);

    /// <summary>
    /// Reads a unit that exists in battle, so no card and no ratio are applied.
    /// </summary>
    public static FP FakeHeroHP(NActor hero) => hero.HP;

    public static FP FakeHeroOrigHP(NActor hero) => hero.OrigHP;

    /// <summary>How much of an attribute a star adds, which the scripts know.</summary>
    public static FP Growth(int actorId, FP property, int star) =>
        FP.FromDouble(LuaScriptMgr.Instance?.CallLuaFunction<double>("Call_Growth", actorId, property, star) ?? 0);

    /// <summary>
    /// The invariant culture keeps the point as separator: 1.5 gives "1.50" in any language
    /// setting.
    /// </summary>
    public static string GrowthString(int actorId, FP property, int star) =>
        Growth(actorId, property, star).AsFloat().ToString("0.00", CultureInfo.InvariantCulture);

    public static FP HeroStrGrowth(OwnedCardInfo card) => Growth(card, static row => row.StrGrowth);
    public static FP HeroDexGrowth(OwnedCardInfo card) => Growth(card, static row => row.DexGrowth);
    public static FP HeroIntelGrowth(OwnedCardInfo card) => Growth(card, static row => row.IntelGrowth);

    public static FP HeroFight(OwnedCardInfo card) => FP.FromFloat(card.FightNum);
    public static FP HeroStr(OwnedCardInfo card) => Sum(card.Str, card.StrOffset);
    public static FP HeroDex(OwnedCardInfo card) => Sum(card.Dex, card.DexOffset);
    public static FP HeroInt(OwnedCardInfo card) => Sum(card.Int, card.IntOffset);

    public FP[] ASkillOutput(NHeroInfo hero, OwnedCardInfo card) => Output(hero, card, ESkillType.ASkill);
    public FP[] FSkillOutput(NHeroInfo hero, OwnedCardInfo card) => Output(hero, card, ESkillType.FSkill);
    public FP[] JSkillOutput(NHeroInfo hero, OwnedCardInfo card) => Output(hero, card, ESkillType.JSkill);
    /// <summary>
    /// The values of the buffs come first, then those from the Skill4 table.
    /// </summary>
    public FP[] PSkillOutput(NHeroInfo hero, OwnedCardInfo card) => [.. Output(hero, card, ESkillType.PSkill), .. Skill4Values(card)];

    /// <summary>Fills in the buffs that a skill's description tells of, and their values; a passive skill has more values than buffs.</summary>
    public void SkillOutput(NHeroInfo hero, OwnedCardInfo card, ESkillType type, List<int> bufferIds, List<FP> values, int avatarId)
    {
        // Shown gives null for a kind it doesn't know. Both lists then keep what they held,
        // because they are only cleared further down.
        if (Shown(hero, card, type, NHeroInfo.LookOf(avatarId)) is not var (skill, level))
        {
            Log.Error($"A hero has no skill of the kind {type}.");
            return;
        }

        CalculateSkillOutput(skill, level, bufferIds, values);
        // Has to follow the calculation, which clears the lists. With two buffs and three Skill4
        // values there are two ids and five values, and only the first two values belong to ids.
        if (type == ESkillType.PSkill)
            values.AddRange(Skill4Values(card));
    }

    /// <summary>One value for each buff of a skill, 0 for one that doesn't exist.</summary>
    public FP[] CalculateSkillOutput(int iSkillID, int iLevel) => [.. BuffsOf(iSkillID).Select(id => Output(id, iLevel) ?? 0)];

    /// <summary>
    /// Skips a buff that has no row, where the array version puts 0, so that each id and its value
    /// share an index.
    /// </summary>
    public void CalculateSkillOutput(int skillId, int level, List<int> bufferIds, List<FP> values)
    {
        bufferIds.Clear();
        values.Clear();
        foreach (int id in BuffsOf(skillId))
        {
            if (Output(id, level) is not { } value)
                continue;

            bufferIds.Add(id);
            values.Add(value);
        }
    }

    private static FP Health(OwnedCardInfo card, OwnedShenShouInfo? beast, FP ratio, FP beastRatio, FP teamRatio)
    {
        // The team ratio covers the beast's part too: 1000 health at 0.5, plus a beast's 200 at 1,
        // times 1.2 gives 840.
        var health = Sum(card.Blood, card.BloodOffset) * ratio;
        // No beast, or one with id 0, adds nothing.
        if (beast is { ShenshouId: not 0 })
            health += FP.FromFloat(beast.Blood) * beastRatio;
        return health * teamRatio;
    }

    /// <summary>
    /// The row gives the base value and the card its star; an actor without a row grows by 0.
    /// </summary>
    private static FP Growth(OwnedCardInfo card, Func<NSysActor, FP> property) =>
        NGlobal.SysActorList[card.ActorId] is { } row ? Growth(card.ActorId, property(row), card.Star) : 0;

    /// <summary>
    /// The card's level numbers don't follow the order of the kinds: the active skill uses
    /// Skill1Level and FSkill uses Skill2Level. The look picks the entry among a skill's ids.
    /// </summary>
    private static (int Skill, int Level)? Shown(NHeroInfo hero, OwnedCardInfo card, ESkillType type, int look) => type switch
    {
        ESkillType.FSkill => (hero.FSkillID[look], card.Skill2Level),
        ESkillType.JSkill => (hero.JSkillID[look], card.Skill3Level),
        ESkillType.ASkill => (hero.OrigASkillID[look], card.Skill1Level),
        ESkillType.PSkill => (hero.OrigPSkillID[look], card.Skill4Level),
        _ => null,
    };

    /// <summary>
    /// Empty when the actor has no row or no Skill4, or when the table lacks the skill or the
    /// card's level.
    /// </summary>
    private static FP[] Skill4Values(OwnedCardInfo card) =>
        NGlobal.SysActorList[card.ActorId] is { Skill4: not 0 } row && NGlobal.Skill4ConfigDict.TryGetValue(row.Skill4, out var levels)
            ? levels.GetValueOrDefault(card.Skill4Level) ?? []
            : [];

    /// <summary>
    /// A skill without a row counts as one without buffs.
    /// </summary>
    private static int[] BuffsOf(int skill) => NGlobal.SkillInfoList[skill]?.BuffIDs ?? [];

    /// <summary>
    /// An unknown kind gives an empty array here and logs nothing, unlike SkillOutput.
    /// </summary>
    private FP[] Output(NHeroInfo hero, OwnedCardInfo card, ESkillType type) =>
        Shown(hero, card, type, NHeroInfo.LookOf(card.Avatar)) is var (skill, level) ? CalculateSkillOutput(skill, level) : [];

    /// <summary>
    /// Null means that the buff has no row, which callers can tell from a true value of 0.
    /// </summary>
    private FP? Output(int buff, int level)
    {
        if (NGlobal.BuffInfoList[buff] is { } row)
            return new NBuffFakeObj(this, row, level).CalculateBuff();

        Log.Error($"Can not find id {buff} in BuffInfoList!");
        return null;
    }
}
