namespace Client.Battle;

/// <summary>What a buff gives at a skill's level, for screens that explain skills: no target, no chance.</summary>
public readonly record struct NBuffFakeObj(NActor From, NBuffInfo Row, int SkillLevel)
{
    public FP CalculateBuff() => Row.Type switch
    {
        >= EBuffType.EBT_PDamage and <= EBuffType.EBT_IDamage => Grown(),
        EBuffType.EBT_NPDamage or EBuffType.EBT_NMDamage or EBuffType.EBT_NPDamageAdd or EBuffType.EBT_NMDamageAdd => Grown(),
        EBuffType.EBT_ModifySpeedAdd or EBuffType.EBT_ModifySpeed or EBuffType.EBT_ModifySpeed2 => Grown(),
        EBuffType.EBT_ModifyPOff or EBuffType.EBT_ModifyMOff => Grown(),
        EBuffType.EBT_Heal => Row.Param1 + Row.Param2 * SkillLevel + Row.Param3 * From.MAttack,
        EBuffType.EBT_CD or EBuffType.EBT_CD2 => Row.Param2,
        _ when NBuffObj.Modified(Row.Type) is { } what => Row.Param1 + Row.Param2 * SkillLevel + Row.Param3 * NBuffObj.Bias(From, what),
        _ => FP.Zero,
    };

    private FP Grown() => (Row.Param1 + Row.Param2 * (SkillLevel - 1)) * Row.Param3;
}
