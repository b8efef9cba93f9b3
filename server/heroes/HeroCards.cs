/*
 * Builds the card of a hero, with its strengths and FightNum, from the rules and what its owner
 * has. The innermost Card copies the hero's state and lets Strengthen fill the pairs of fields
 * named in Strengths. Around it, the private Card adds treasures, extra properties, skins, bonds
 * and talents for a hero that has an owner, and the outermost adds guild buffs and the health kept
 * in the tower and on the road. Guests skip the middle layer. PowerOf sums the FightNum of a
 * player's best heroes.
 */
using Google.Protobuf.Reflection;

namespace Server;

/// <summary>Works out how strong a hero is.</summary>
internal static class HeroCards
{
    /// <summary>What is worn counts apart from the hero's own strength, in the field that follows. Nothing keeps damage off.</summary>
    private static readonly (string Column, string Name, FieldDescriptor Own, FieldDescriptor Worn)[] Strengths =
        [.. from own in OwnedCardInfo.Descriptor.Fields.InFieldNumberOrder()
            let worn = OwnedCardInfo.Descriptor.FindFieldByNumber(own.FieldNumber + 1)
            where own.FieldType == FieldType.Float && !own.Name.EndsWith("Off") && worn != null && worn.Name.Equals(own.Name + "Offset", StringComparison.OrdinalIgnoreCase)
            select (Column(own.Name), own.Name, own, worn)];

    public static OwnedCardInfo Card(this Call call, Hero hero)
    {
        var buffs = call.GuildBuffs(call.Player);
        var card = hero.IsGuest ? Card(call.Rules, hero, call.Player.Id, buffs) : Card(call.Rules, call.Player, hero, buffs);
        // Kept health replaces an entry by index, so the inner Card must already have added one
        // entry for each mode.
        if (call.Player.Today.Tower.Heroes.TryGetValue(hero.Id, out var left))
            card.OwnedCardInfoHpMp[KeptHealth.Tower] = left.Record();
        if (call.Player.Today.Road.Heroes.TryGetValue(hero.Id, out left))
            card.OwnedCardInfoHpMp[KeptHealth.Road] = left.Record();
        return card;
    }

    /// <summary>A hero of any player.</summary>
    public static OwnedCardInfo Card(this Call call, Player owner, Hero hero) =>
        owner.Id == call.Player.Id ? call.Card(hero) : Card(call.Rules, owner, hero, call.GuildBuffs(owner));

    /// <summary>How strong a player's best heroes are together; by default as many as a team has.</summary>
    public static int PowerOf(this Call call, Player player, int heroes = TeamRequests.TeamSize) =>
        player.Id == call.Player.Id ? Power(call, player, heroes) : call.World.Cache.Get((nameof(PowerOf), player.Id, heroes), () => Power(call, player, heroes));

    /// <summary>
    /// The cast follows the sum, so fractions are lost once and not for each hero: 10.6 and 10.6
    /// make 21. A player with fewer heroes gets the sum of those there are.
    /// </summary>
    private static int Power(Call call, Player player, int heroes) =>
        (int)player.Heroes.Select(hero => call.Card(player, hero).FightNum).OrderDescending().Take(heroes).Sum();

    /// <summary>A hero with all that its owner's other belongings do for it.</summary>
    private static OwnedCardInfo Card(Rules rules, Player owner, Hero hero, Row[] buffs)
    {
        // Guild buffs, treasures and extra properties go in as one list of buffs, so they count on
        // the worn side and in FightNum.
        var card = Card(rules, hero, owner.Id, [.. buffs, .. Treasures.Of(rules, owner, hero), .. HabitRequests.Of(rules, hero)]);
        card.SkinIdList.Add(owner.SkinsOf(hero));
        Bonds.Strengthen(card, rules, owner);
        // Talents take shares of the own strengths, so the card must be filled before this step.
        TakeTalents(card, rules, owner, hero);
        return card;
    }

    /// <summary>Some talents add shares of a hero's own strengths, the others act in battles.</summary>
    private static void TakeTalents(OwnedCardInfo card, Rules rules, Player owner, Hero hero)
    {
        card.TalentInfos.Add(rules.ForBattle(owner.Talents));
        var shares = rules.TalentShares(owner.Talents, rules.ClassOf(hero));
        foreach (var (_, name, own, worn) in Strengths)
        {
            // The gain goes to the worn field and the own one stays as it was: an own strength of
            // 200 with shares of 0.05 and 0.03 adds 16.
            var gain = (float)own.Accessor.GetValue(card) * shares[name].Sum();
            worn.Accessor.SetValue(card, (float)worn.Accessor.GetValue(card) + gain);
            // FightNum was summed before the talents came in, so the gain is added here with the
            // same weight that Strengthen uses.
            card.FightNum += rules.Economy.Growth.Power.GetValueOrDefault(name) * gain;
        }
    }

    /// <param name="buffs">What a guild and the owner's treasures add, in the columns of their tables.</param>
    public static OwnedCardInfo Card(Rules rules, Hero hero, long owner, Row[] buffs)
    {
        var card = new OwnedCardInfo
        {
            Id = hero.Id,
            UserId = owner,
            ActorId = hero.Kind,
            Level = hero.Level,
            Exp = hero.Experience,
            Skill1Level = hero.Skills[0],
            Skill2Level = hero.Skills[1],
            Skill3Level = hero.Skills[2],
            Skill4Level = hero.Skills[3],
            Star = hero.Star,
            Quality = hero.Quality,
            SkinId = hero.Skin,
            Avatar = Weapons.Look(rules, hero),
            ExtraProperty1Level = hero.Habits[0],
            ExtraProperty2Level = hero.Habits[1],
            ExtraProperty3Level = hero.Habits[2],
            EquipedItemSeq = new() { Seq = { hero.Worn } },
        };
        // One entry for each mode, placed so that the index is the mode.
        for (var i = 0; i < KeptHealth.Modes; i++)
            card.OwnedCardInfoHpMp.Add(new OwnedCardInfoHpMp { Hp = 1, Mp = 0 });

        Strengthen(card, hero, rules, buffs);
        return card;
    }

    private static void Strengthen(OwnedCardInfo card, Hero hero, Rules rules, Row[] buffs)
    {
        var growth = rules.Economy.Growth;
        // The factor is 1 at level 1, quality 10 and star 1. With 0.1 per level, 0.2 per quality
        // and 0.05 per star, level 11, quality 30 and star 3 give 2 * 1.4 * 1.1 = 3.08. Quality
        // counts in whole tens.
        var factor = (1 + growth.PerLevel * (hero.Level - 1)) * (1 + growth.PerQuality * (hero.Quality / 10 - 1)) * (1 + rules.PerStar * (hero.Star - 1));
        var born = rules.Heroes[hero.Kind];
        var wearable = rules.WearableBy(hero);
        var weapons = Weapons.WeaponGains(rules, hero);
        var runes = Runes.RuneGains(rules, hero);
        // Slots are numbered from 1. A slot beyond the list, or an item without a row, is left
        // out.
        var things = hero.Worn.Select(slot => rules.Items.Find(wearable.ElementAtOrDefault(slot - 1))).OfType<Row>().ToArray();
        var takenIn = rules.TakenInBy(hero).Select(rules.Items.Find).OfType<Row>().ToArray();

        foreach (var (column, name, own, worn) in Strengths)
        {
            // Things taken in count as the hero's own strength, but after the factor: 100 born, a
            // factor of 1.5 and 20 taken in make 170. Speed does not grow with the factor.
            var strength = (born.Has(column) ? born.Fraction(column) : 0) * (name == "speed" ? 1 : factor) + takenIn.Sum(thing => thing.Fraction(column));
            var added = things.Sum(thing => thing.Fraction(column)) + weapons.Where(gain => gain.Row.Has(column)).Sum(gain => gain.Row.Fraction(column) * gain.Times)
                + runes[name].Sum() + buffs.Where(buff => buff.Has(column)).Sum(buff => buff.Fraction(column));
            own.Accessor.SetValue(card, strength);
            worn.Accessor.SetValue(card, added);
            card.FightNum += growth.Power.GetValueOrDefault(name) * (strength + added);
        }

        // Here the star counts in full, unlike in the factor above, but only along with levels: at
        // level 1 the defaults stand whatever the star. Level 11 and star 2 at 0.1 per star give
        // 10 * 1.2 = 12 times the growth.
        var grown = (hero.Level - 1) * (1 + rules.PerStar * hero.Star);
        card.Str = born.Number("DEFAULT_STR") + born.Fraction("STR_GROWTH") * grown;
        card.Dex = born.Number("DEFAULT_DEX") + born.Fraction("DEX_GROWTH") * grown;
        card.Int = born.Number("DEFAULT_INTEL") + born.Fraction("INTEL_GROWTH") * grown;
    }

    /// <summary>physicalAttack is PHYSICAL_ATTACK in the table of items.</summary>
    public static string Column(string name) =>
        name == "int" ? "INTEL" : string.Concat(name.Select(letter => char.IsUpper(letter) ? "_" + letter : char.ToUpperInvariant(letter).ToString()));
}
