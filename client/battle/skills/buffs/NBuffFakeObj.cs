using static Client.Config.EBuffType;

namespace Client.Battle;

/// <summary>What screens that explain skills tell of a buff at a skill's level: no target, no chance. Of many kinds they tell nothing.</summary>
public readonly record struct NBuffFakeObj(NActor From, NBuffInfo Row, int SkillLevel)
{
    public FP CalculateBuff() => Row.Type switch
    {
        EBT_Heal => Row.Param1 + Row.Param2 * SkillLevel + Row.Param3 * From.MAttack,
        EBT_CD or EBT_CD2 => Row.Param2,
        >= EBT_ModifyPAttackAdd and <= EBT_ModifySpeedAdd or >= EBT_ModifySpeed and <= EBT_ModifyMOff or EBT_ModifySpeed2 => Grown(),
        var kind when kind.IsStrike() => Grown(),
        _ => FP.Zero,
    };

    private FP Grown() => (Row.Param1 + Row.Param2 * (SkillLevel - 1)) * Row.Param3;
}
