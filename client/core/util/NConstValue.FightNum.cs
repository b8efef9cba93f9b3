/*
 * Gives each attribute's weight as a fixed-point number and gathers the weights in an array whose
 * index stands for the attribute. Blood is at 0, speed at 11 and the last at 15, so a change of
 * order there would give attributes each other's weights. The single fields must stay above the
 * array, because static fields are filled from top to bottom and it would otherwise copy zeros.
 */
namespace Client.Core;

/// <summary>How much each attribute counts in a hero's fighting strength.</summary>
public static partial class NConstValue
{
    /// <summary>
    /// FromFloat cuts off the rest: 1.1 times 65,536 is 72,089.6 and is kept as 72,089. Writing a
    /// weight in another way can change its last bit.
    /// </summary>
    public static readonly FP ToFightNumParamBlood = FP.FromFloat(1.1f);
    public static readonly FP ToFightNumParamPhysicalAttack = FP.FromFloat(4.95f);
    public static readonly FP ToFightNumParamMagicAttack = FP.FromFloat(4.73f);
    public static readonly FP ToFightNumParamPhysicalDefence = FP.FromFloat(1.87f);
    public static readonly FP ToFightNumParamMagicDefence = FP.FromFloat(1.98f);
    public static readonly FP ToFightNumParamPhysicalCritical = FP.FromFloat(5.94f);
    public static readonly FP ToFightNumParamMagicCritical = FP.FromFloat(6.49f);
    public static readonly FP ToFightNumParamPhysicalPenetrate = FP.FromFloat(1.87f);
    public static readonly FP ToFightNumParamMagicPenetrate = FP.FromFloat(2.09f);
    public static readonly FP ToFightNumParamPhysicalStealLife = FP.FromFloat(6.6f);
    public static readonly FP ToFightNumParamMagicStealLife = FP.FromFloat(7.04f);
    public static readonly FP ToFightNumParamSpeed = FP.FromFloat(0.49f);
    public static readonly FP ToFightNumParamRecoverBlood = FP.FromFloat(2.2f);
    public static readonly FP ToFightNumParamRecoverAnger = FP.FromFloat(0.308f);
    /// <summary>
    /// Zero gives these two no weight, yet they keep places 14 and 15 of the array filled.
    /// </summary>
    public static readonly FP ToFightNumParamPhysicalOff = 0;
    public static readonly FP ToFightNumParamMagicOff = 0;

    /// <summary>All of them, in the order in which heroes and treasures list their attributes.</summary>
    public static readonly FP[] ToFightNumParams =
    [
        ToFightNumParamBlood, ToFightNumParamPhysicalAttack, ToFightNumParamMagicAttack, ToFightNumParamPhysicalDefence, ToFightNumParamMagicDefence,
        ToFightNumParamPhysicalCritical, ToFightNumParamMagicCritical, ToFightNumParamPhysicalPenetrate, ToFightNumParamMagicPenetrate,
        ToFightNumParamPhysicalStealLife, ToFightNumParamMagicStealLife, ToFightNumParamSpeed, ToFightNumParamRecoverBlood, ToFightNumParamRecoverAnger,
        ToFightNumParamPhysicalOff, ToFightNumParamMagicOff,
    ];
}
