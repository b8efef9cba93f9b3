/*
 * Puts a buff of each kind on a fighter twice and then lets it run out, comparing the fighter's
 * attributes and states at each stage. Lasting tells which property a kind changes and by how
 * much, States gives the names of these properties a fixed order, and Read and Changed both make
 * arrays in that order: one from the fighter, the other from the expectation. A kind that is
 * missing in Lasting is expected to change none of them.
 */
namespace Client.Tests;

public class BuffKindTests
{
    /// <summary>
    /// What a kind changes while it lasts, and by how much when the source's attributes are 500 and the bearer's 500,
    /// with a tenth as the first and third parameter. All other kinds leave nothing behind.
    /// </summary>
    private static readonly Dictionary<EBuffType, (string What, double By)> Lasting = new()
    {
        [EBuffType.EBT_ModifyPAttackAdd] = ("PAttack", 50.1),
        [EBuffType.EBT_ModifyPAttackAdd2] = ("PAttack", 50.1),
        [EBuffType.EBT_ModifyPAttack] = ("PAttack", 50.1),
        [EBuffType.EBT_ModifyMAttackAdd] = ("MAttack", 50.1),
        [EBuffType.EBT_ModifyMAttackAdd2] = ("MAttack", 50.1),
        [EBuffType.EBT_ModifyMAttack] = ("MAttack", 50.1),
        [EBuffType.EBT_ModifyPDefenceAdd] = ("PDefence", 50.1),
        [EBuffType.EBT_ModifyPDefenceAdd2] = ("PDefence", 50.1),
        [EBuffType.EBT_ModifyPDefence] = ("PDefence", 50.1),
        [EBuffType.EBT_ModifyMDefenceAdd] = ("MDefence", 50.1),
        [EBuffType.EBT_ModifyMDefenceAdd2] = ("MDefence", 50.1),
        [EBuffType.EBT_ModifyMDefence] = ("MDefence", 50.1),
        [EBuffType.EBT_ModifyPCrit] = ("PCrit", 50.1),
        [EBuffType.EBT_ModifyMCrit] = ("MCrit", 50.1),
        [EBuffType.EBT_ModifyPPenetration] = ("PPenetration", 50.1),
        [EBuffType.EBT_ModifyMPenetration] = ("MPenetration", 50.1),
        [EBuffType.EBT_ModifyPLeech] = ("PLeech", 50.1),
        [EBuffType.EBT_ModifyMLeech] = ("MLeech", 50.1),
        [EBuffType.EBT_ModifyStatusHit] = ("StatusHit", 50.1),
        [EBuffType.EBT_ModifyStatusResistance] = ("StatusResistance", 50.1),
        [EBuffType.EBT_ModifySpeedAdd] = ("Speed", 50),
        [EBuffType.EBT_ModifySpeed] = ("Speed", 50),
        [EBuffType.EBT_ModifySpeed2] = ("Speed", 50),
        [EBuffType.EBT_AncientModifySpeed1] = ("Speed", 50),
        [EBuffType.EBT_ModifyPOff] = ("PRealDamageRatio", -0.1),
        [EBuffType.EBT_ModifyMOff] = ("MRealDamageRatio", -0.1),

        // It has lost a half: all at once, or a share for each tenth.
        [EBuffType.EBT_ELBModifyPAttack] = ("PAttack", 50),
        [EBuffType.EBT_ELBModifyPAttackAdd] = ("PAttack", 250),
        [EBuffType.EBT_ELBModifyMAttack] = ("MAttack", 50),
        [EBuffType.EBT_ELBModifyMAttackAdd] = ("MAttack", 250),

        [EBuffType.EBT_Stun] = ("Stun", 1),
        [EBuffType.EBT_Stun2] = ("Stun", 1),
        [EBuffType.EBT_Stun3] = ("Stun", 1),
        [EBuffType.EBT_Silence] = ("Silence", 1),
        [EBuffType.EBT_Silence2] = ("Silence", 1),
        [EBuffType.EBT_Grounded] = ("Grounded", 1),
        [EBuffType.EBT_Grounded2] = ("Grounded", 1),
        [EBuffType.EBT_AncientGrounded1] = ("Grounded", 1),
        [EBuffType.EBT_Charm] = ("Charm", 1),
        [EBuffType.EBT_Charm2] = ("Charm", 1),
        [EBuffType.EBT_Bilnd] = ("Bilnd", 1),
        [EBuffType.EBT_AncientFrozen1] = ("Frozen", 1),
        [EBuffType.EBT_Taunt] = ("Taunt", 1),
        [EBuffType.EBT_Taunt2] = ("Taunt2", 1),
    };

    /// <summary>
    /// Several kinds share a property, so the names are made distinct. A property that isn't named
    /// in Lasting is not watched at all.
    /// </summary>
    private static readonly string[] States = [.. Lasting.Values.Select(static effect => effect.What).Distinct()];

    /// <summary>
    /// Taken from the enum, so a new kind is tested without being listed here. If it has a lasting
    /// effect on a watched property, it fails until Lasting has an entry for it.
    /// </summary>
    public static TheoryData<EBuffType> Kinds => [.. Enum.GetValues<EBuffType>()];

    [Theory]
    [MemberData(nameof(Kinds))]
    public void A_buff_gives_way_to_the_next_of_its_source_and_takes_back_what_it_did(EBuffType kind)
    {
        _ = new Battles(Battles.Level(300101));
        var from = Fighter.Stand(EActorSide.EAS_Attack, level: 1, attributes: 500);
        // Without resistance, and with Param4=1 below, the stuns and their like take hold, so the
        // outcome doesn't hang on a draw.
        var to = Fighter.Stand(EActorSide.EAS_Attack, level: 1, attributes: 500).With(BattleAttribute.StatusResistance, 0);
        // The kinds that grow with lost health need some loss: one half is five tenths, and with
        // 50 for each tenth that makes the 250 in Lasting.
        to.HP = to.OrigHP / 2;
        var buff = NewAction.Buff(kind, "Param1=0.1;Param3=0.1;Param4=1;TurnCount=1");
        // Read only after resistance and health are set, since these must not count as effects of
        // the buff.
        var before = Read(to);

        from.Use(buff, to);
        Assert.Equal(Changed(before, kind), Read(to));

        from.Use(buff, to);
        // A replacing kind leaves one buff behind, and its effect must not add up. Other kinds
        // stand side by side; what two of them do together is not compared here.
        Assert.Equal(kind.IsReplacing() ? 1 : 2, to.BuffQueue.BuffObjList.Count);
        if (kind.IsReplacing())
            Assert.Equal(Changed(before, kind), Read(to));

        // TurnCount=1 lets one turn end the buffs, also when there are two, and then the values
        // from before must be back.
        to.PassTurn();
        Assert.Empty(to.BuffQueue.BuffObjList);
        Assert.Equal(before, Read(to));
    }

    /// <summary>
    /// Looks the properties up by name, so a name in Lasting that NActor doesn't have throws here.
    /// Numbers are rounded to a tenth, which hides a last bit lost when a share is given back. A
    /// state counts as 1 when it is true and as 0 otherwise.
    /// </summary>
    private static double[] Read(NActor actor) => [.. States.Select(state => typeof(NActor).GetProperty(state)!.GetValue(actor) switch
    {
        FP number => Math.Round(number.AsDouble(), 1),
        true => 1,
        _ => 0,
    })];

    private static double[] Changed(double[] before, EBuffType kind)
    {
        // Works on a copy, because the caller compares with the untouched values once more at the
        // end.
        double[] after = [.. before];
        if (Lasting.TryGetValue(kind, out var effect))
            after[Array.IndexOf(States, effect.What)] += effect.By;
        return after;
    }
}
