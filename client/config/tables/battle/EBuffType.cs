namespace Client.Config;

/// <summary>
/// What a buff does. A kind's number says how it behaves: one with 32 in it takes the place of an older buff from the same source,
/// one with 64 is undone at its end, one with 128 may fail (Param4 is its odds). So a new kind goes to the end of the group that
/// behaves as it should, and must not reach the number at which the next 32 begin.
/// Above the kinds stands what their values mean; A, B, C and D are Param1 to Param4, and the level is the skill's.
/// </summary>
public enum EBuffType
{
    EBT_None,
    // Damage: C times what attack + A + B for each level above the first does to the defence.
    EBT_PDamage,
    EBT_MDamage,
    EBT_PDamage1,
    EBT_MDamage1,
    EBT_PDamage2,
    EBT_MDamage2,
    EBT_PDamage3,
    EBT_MDamage3,
    // The same with the attack alone.
    EBT_IDamage,
    // Damage by the ground to attackers, C times.
    EBT_AncientMDamage1,
    EBT_AncientPDamage1,
    // Damage: the share C of the target's full health, of what is left and of what is lost.
    EBT_MLDamage,
    EBT_NLDamage,
    EBT_LLDamage,

    // 32: takes the place of an older one.

    // Damage that no defence stops: C times attack + A + B for each level above the first.
    EBT_NPDamage = 32,
    EBT_NMDamage,
    // Damage by the ground to attackers, C times.
    EBT_AncientFireNMDamage1,
    EBT_AncientBloodNPDamage1,
    EBT_AncientPoisonNMDamage1,
    // Heals A + B for each level + C times the magic attack.
    EBT_Heal,
    // Heals the share A of the whole side's health; takes that share of a defender's; heals that share of what attackers lack.
    EBT_FastHeal,
    EBT_FastDamage,
    EBT_GlobalHeal,
    // Changes the wait for the active skill by B + A times the recovery. The first one feeds the beast too.
    EBT_CD,
    EBT_CD2,
    // Turns a monster into monster A.
    EBT_ChangeMonster,
    // Ends the kinds in Param5 whose Param6 is the same, and keeps them off.
    EBT_Debuff,
    // No effect of its own.
    EBT_StunWhenClashed,
    // Lifts the target to the height A in B seconds, holds it for C and lets it down in D.
    EBT_Move,
    // The source comes to the target in A seconds.
    EBT_Teleport,
    // Shakes the camera by A, B, C along the axes for D seconds.
    EBT_Shake,
    // Sets off the walls with the numbers A, B, C and D.
    EBT_Scene,
    // Shows the target if A is 1, hides it if A is 0.
    EBT_Visible,
    // No effect of its own.
    EBT_Speed,
    // Drops A sparks, shared among the attackers.
    EBT_DropAnger,
    // Lets the hero in place A of the side lend a hand.
    EBT_UseFSkill,
    // No effect of its own: other buffs ask for it in Param7 to Param9.
    EBT_PassiveBuff,
    // Out of sight and out of the way if A is 0, back if A is 1.
    EBT_Stealth,
    // Its side can't fall while it lasts.
    EBT_Eternal,
    // Turns damage into health, A times.
    EBT_TransformDamage,
    // Ends whoever has no more than the share A of its health.
    EBT_Beheaded,
    // Throws the share A of the damage back.
    EBT_BounceAttack,
    // Heals its bearer by the share A of the damage that it does.
    EBT_AttackRecovery,

    // 64: is undone at its end.

    // Adds A + B for each level + C times the caster's own strength of that kind.
    EBT_ModifyPAttackAdd = 64,
    EBT_ModifyPAttackAdd2,
    EBT_ModifyMAttackAdd,
    EBT_ModifyMAttackAdd2,
    EBT_ModifyPDefenceAdd,
    EBT_ModifyPDefenceAdd2,
    EBT_ModifyMDefenceAdd,
    EBT_ModifyMDefenceAdd2,
    // Adds A times the speed.
    EBT_ModifySpeedAdd,
    // No effect of its own: other buffs ask for it.
    EBT_PassiveBuffAdd,
    // Heals on the bearer count by A more.
    EBT_ModifyHeal,
    // Sets off fight skill C when less, or more, than the share A of health is left; then not for B runs.
    EBT_LowBlood,
    EBT_HighBlood,
    // Sets off fight skill C when the target has A summoned units.
    EBT_SameSummon,
    // Like EBT_NPDamage and EBT_NMDamage.
    EBT_NPDamageAdd,
    EBT_NMDamageAdd,

    // 96 = 64 + 32: takes the place of an older one and is undone.

    // Adds A times the speed.
    EBT_ModifySpeed = 96,
    // Adds A + B for each level + C times the caster's own strength of that kind.
    EBT_ModifyPAttack,
    EBT_ModifyMAttack,
    EBT_ModifyPDefence,
    EBT_ModifyMDefence,
    EBT_ModifyPCrit,
    EBT_ModifyMCrit,
    EBT_ModifyPPenetration,
    EBT_ModifyMPenetration,
    EBT_ModifyPLeech,
    EBT_ModifyMLeech,
    // Takes the share A off physical, or magic, damage; 1 is a shield.
    EBT_ModifyPOff,
    EBT_ModifyMOff,
    // Adds A + B for each level + C times the caster's own strength of that kind.
    EBT_ModifyStatusHit,
    EBT_ModifyStatusResistance,
    // Adds C times the attack once the share A of health is lost; those with Add, for each such share.
    EBT_ELBModifyPAttack,
    EBT_ELBModifyPAttackAdd,
    EBT_ELBModifyMAttack,
    EBT_ELBModifyMAttackAdd,
    // Keeps off the kinds in Param5; with Tag, those whose TypeTag is in ImmuneType.
    EBT_Immune,
    EBT_ImmuneTag,
    // Adds A times the speed.
    EBT_ModifySpeed2,
    EBT_AncientModifySpeed1,
    // Like EBT_Immune.
    EBT_Immune2,
    EBT_Immune3,
    // Makes a monster A times as large.
    EBT_ModifyScale,

    // 224 = 128 + 64 + 32: the same, and may fail.

    // Holds the target in the way that the name says.
    EBT_Stun = 224,
    EBT_Silence,
    EBT_Grounded,
    EBT_Charm,
    // No effect of its own.
    EBT_Invisible,
    // Keeps off every other buff.
    EBT_Invincible,
    // More that hold the target.
    EBT_Stun2,
    EBT_Silence2,
    EBT_Grounded2,
    EBT_Charm2,
    EBT_Stun3,
    EBT_Bilnd,
    EBT_AncientFrozen1,
    EBT_AncientGrounded1,

    // 352 = 256 + 64 + 32: the same, and never fails.

    // The target turns to the source and aims at it.
    EBT_Taunt = 352,
    EBT_Taunt2,
}
