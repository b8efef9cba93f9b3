using static Client.Config.EBuffType;

namespace Client.Battle;

/// <summary>What a buff gives at a skill's level, for screens that explain skills: no target, no chance.</summary>
public readonly record struct NBuffFakeObj(NActor From, NBuffInfo Row, int SkillLevel)
{
    public FP CalculateBuff() => Row.Type switch
    {
        >= EBT_PDamage and <= EBT_IDamage => Grown(),
        EBT_NPDamage or EBT_NMDamage or EBT_NPDamageAdd or EBT_NMDamageAdd => Grown(),
        EBT_ModifySpeedAdd or EBT_ModifySpeed or EBT_ModifySpeed2 => Grown(),
        EBT_ModifyPOff or EBT_ModifyMOff => Grown(),
        EBT_Heal => Row.Param1 + Row.Param2 * SkillLevel + Row.Param3 * From.MAttack,
        EBT_CD or EBT_CD2 => Row.Param2,
        _ when NBuffObj.Modified(Row.Type) is { } what => Row.Param1 + Row.Param2 * SkillLevel + Row.Param3 * NBuffObj.Bias(From, what),
        _ => FP.Zero,
    };

    private FP Grown() => (Row.Param1 + Row.Param2 * (SkillLevel - 1)) * Row.Param3;
}
