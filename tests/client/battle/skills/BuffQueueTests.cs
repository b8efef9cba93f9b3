/*
 * Tests how buffs on one fighter act together: some keep others away or end them, some change what
 * damage does, and some set off an action when another buff arrives or health is right. Each test
 * gets a new battle with two fighters, whose full health is 100,000. Buffs are mostly put on
 * through Use, and time passes with PassTurn, or with steps of the loop where no turn is played.
 */
namespace Client.Tests;

/// <summary>What buffs do to other buffs, and what they set off.</summary>
public class BuffQueueTests
{
    private readonly Fighter _from, _to;

    public BuffQueueTests()
    {
        _ = new Battles(Battles.Level(300101));
        _from = Fighter.Stand(EActorSide.EAS_Attack, level: 1, attributes: 500);
        _to = Fighter.Stand(EActorSide.EAS_Defence, level: 1, attributes: 500);
    }

    /// <summary>
    /// The lists are exact: an immunity to EBT_PDamage1 lets EBT_PDamage through. A buff without a
    /// TypeTag is let through as well, even if ImmuneType lists 0. A Param6 on the arriving buff
    /// gets it past the guard that would otherwise stop its kind.
    /// </summary>
    [Theory]
    [InlineData(EBuffType.EBT_Invincible, "Param4=9", EBuffType.EBT_ModifySpeed, "", true)]
    [InlineData(EBuffType.EBT_Immune, "Param5=EBT_PDamage1,103", EBuffType.EBT_PDamage1, "", true)]
    [InlineData(EBuffType.EBT_Immune2, "Param5=EBT_PDamage1,103", EBuffType.EBT_ModifyPPenetration, "", true)]
    [InlineData(EBuffType.EBT_Immune, "Param5=EBT_PDamage1,103", EBuffType.EBT_PDamage, "", false)]
    [InlineData(EBuffType.EBT_Immune3, "", EBuffType.EBT_PDamage, "", false)]
    [InlineData(EBuffType.EBT_ImmuneTag, "ImmuneType=3,4", EBuffType.EBT_PDamage, "TypeTag=4", true)]
    [InlineData(EBuffType.EBT_ImmuneTag, "ImmuneType=0,4", EBuffType.EBT_PDamage, "", false)]
    [InlineData(EBuffType.EBT_Debuff, "Param5=EBT_Charm", EBuffType.EBT_Charm, "Param4=9", true)]
    [InlineData(EBuffType.EBT_Debuff, "Param5=EBT_Charm", EBuffType.EBT_Charm, "Param4=9;Param6=sweet", false)]
    public void Some_buffs_keep_others_away(EBuffType guard, string cells, EBuffType arriving, string arrivingCells, bool kept)
    {
        _to.Use(NewAction.Buff(guard, $"TurnCount=9;{cells}"), _to);

        // Calls AddBuff itself, because its result shows whether the buff was taken: null means
        // that it was kept away.
        var added = _to.AddBuff(NewAction.Buff(arriving, $"TurnCount=9;{arrivingCells}").BuffInfo!, _from, Fighter.Skill, _to.Place);

        Assert.Equal(kept, added is null);
    }

    [Fact]
    public void A_cleansing_ends_what_holds_a_unit()
    {
        _from.Use(NewAction.Buff(EBuffType.EBT_Grounded, "Param4=9;TurnCount=9"), _to);
        // Makes sure that the unit was held at all, or the last check would prove nothing.
        Assert.True(_to.Grounded);

        _to.Use(NewAction.Buff(EBuffType.EBT_Debuff, "Param5=EBT_Charm,EBT_Grounded;TurnCount=1"), _to);

        Assert.False(_to.Grounded);
    }

    /// <summary>
    /// A tenth of three different amounts at 40,000 health: of the full 100,000, of the 40,000 that
    /// are left, and of the 60,000 that are lost.
    /// </summary>
    [Theory]
    [InlineData(EBuffType.EBT_MLDamage, -10_000)]
    [InlineData(EBuffType.EBT_NLDamage, -4_000)]
    [InlineData(EBuffType.EBT_LLDamage, -6_000)]
    public void Some_damage_is_a_share_of_health(EBuffType kind, int change)
    {
        _to.HP = 40_000;

        _from.Use(NewAction.Buff(kind, "Param3=0.1"), _to);

        Assert.Equal(change, _to.Felt[0].Amount.AsDouble(), 5d);
    }

    [Fact]
    public void Bonuses_for_lost_health_dont_feed_each_other()
    {
        _to.HP = 40_000;
        var bonus = NewAction.Buff(EBuffType.EBT_ELBModifyPAttack, "Param1=0.5;Param3=1;TurnCount=9");
        _from.Use(bonus, _to);
        _to.Use(bonus, _to);

        // Further turns must not raise the bonus again. From 500, the second buff adds 500 and the
        // first adds 1000 to that, and it stays at 2000 for as long as both last.
        for (int turn = 0; turn < 4; turn++)
            _to.PassTurn();

        // The second one comes upon the bare attack, the first upon that with the second.
        Assert.Equal(2000, _to.PAttack);
    }

    [Fact]
    public void Damage_can_feed_whom_it_hits()
    {
        _to.HP = 40_000;
        _to.Use(NewAction.Buff(EBuffType.EBT_TransformDamage, "Param1=0.5;TurnCount=9"), _to);

        _from.Use(NewAction.Buff(EBuffType.EBT_MLDamage, "Param3=0.1"), _to);

        // The blow would take 10,000. Instead, half of that is added to the 40,000.
        Assert.Equal(45_000, _to.HP.AsDouble(), 5d);
    }

    [Fact]
    public void A_buff_can_answer_another_that_arrives()
    {
        const int carried = 422502, arriving = 421602, blow = 310114;
        // A Param4 of 100 lets both buffs take hold whatever is drawn.
        foreach (int id in new[] { carried, arriving })
            GameData.Change(NGlobal.BuffInfoList[id]!, nameof(NBuffInfo.Param4), (FP)100);
        GameData.Change(NGlobal.BuffInfoList[carried]!, nameof(NBuffInfo.PassiveActionIDs), new[] { blow });
        // The key is the buff that arrives, and the list holds those that answer it when the unit
        // already carries them.
        NGlobal.BuffInfoList.SpecialBuffDict[arriving] = [carried];

        // First the arriving buff alone, which must cause no blow. Once the other is carried, the
        // same arrival has to cause exactly one.
        _from.Use(new(arriving, EActionType.EAT_Buff), _to);
        Assert.Empty(_to.Felt);
        _from.Use(new(carried, EActionType.EAT_Buff), _to);
        _from.Use(new(arriving, EActionType.EAT_Buff), _to);

        // The table is shared with other tests, so the entry goes before the last check, which may
        // throw.
        NGlobal.BuffInfoList.SpecialBuffDict.Remove(arriving);
        Assert.Single(_to.Felt);
    }

    [Fact]
    public void A_buff_sets_nothing_off_when_its_bearer_is_taken_off_the_field()
    {
        const int LaysARing = 310113;
        // NewActionID names the action that this buff can set off, which would put a new actor on
        // the field.
        _to.Use(NewAction.Buff(EBuffType.EBT_Grounded, $"Param4=9;TurnCount=9;NewActionID={LaysARing}"), _to);
        NGlobal.MPhase.ActorGroup.Add(_to);

        NGlobal.MPhase.UnloadAll();
        // One second in ten steps gives an action that was set off time to show itself as an actor
        // in the list.
        for (int frame = 0; frame < 10; frame++)
            Loop.Current.Step(0.1);

        Assert.Empty(NGlobal.MPhase.ActorGroup.ActorList);
    }

    /// <summary>
    /// Param1=0.5 puts the limit at 50,000, so 30,000 counts as low and 60,000 as high. When the
    /// skill is set off, its effect is there at once, gone after a turn, and back after the next.
    /// </summary>
    [Theory]
    [InlineData(EBuffType.EBT_LowBlood, 30_000, new[] { true, false, true, false })]
    [InlineData(EBuffType.EBT_LowBlood, 60_000, new[] { false, false, false, false })]
    [InlineData(EBuffType.EBT_HighBlood, 60_000, new[] { true, false, true, false })]
    [InlineData(EBuffType.EBT_HighBlood, 30_000, new[] { false, false, false, false })]
    public void Health_sets_a_skill_off_every_few_turns(EBuffType kind, int health, bool[] shut)
    {
        const int ShutTheDoor = 322402;
        _to.HP = health;
        _to.Use(NewAction.Buff(kind, $"Param1=0.5;Param2=1;Param3={ShutTheDoor};TurnCount=9"), _to);

        var seen = new List<bool>();
        for (int turn = 0; turn < shut.Length; turn++)
        {
            // Looks before the turn passes, so the first entry shows the state right after the
            // buff was put on.
            seen.Add(_to.BuffQueue.GetExistBuff(EBuffType.EBT_Invincible) != null);
            _to.PassTurn();
        }

        Assert.Equal(shut, seen);
    }
}
