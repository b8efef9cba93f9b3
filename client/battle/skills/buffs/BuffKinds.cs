using static Client.Config.EBuffType;

namespace Client.Battle;

/// <summary>What the number of a kind says about it, and which kinds belong together.</summary>
public static class BuffKinds
{
    private const int Replaces = 32, Reverts = 64, NeedsOdds = 128;

    private static readonly EBuffType[][] Families =
    [
        [EBT_Stun, EBT_Stun2, EBT_Stun3],
        [EBT_Silence, EBT_Silence2],
        [EBT_Grounded, EBT_Grounded2],
        [EBT_Charm, EBT_Charm2],
        [EBT_AncientFrozen1],
        [EBT_AncientGrounded1],
    ];

    /// <summary>Takes the place of an older one from the same source.</summary>
    public static bool IsReplacing(this EBuffType kind) => ((int)kind & Replaces) != 0;

    /// <summary>Is undone when it ends.</summary>
    public static bool IsReverting(this EBuffType kind) => ((int)kind & Reverts) != 0;

    /// <summary>May fail to take hold.</summary>
    public static bool HasOdds(this EBuffType kind) => ((int)kind & NeedsOdds) != 0;

    public static bool IsImmunity(this EBuffType kind) =>
        kind is EBT_Immune or EBT_ImmuneTag or EBT_Immune2 or EBT_Immune3;

    /// <summary>Damage by the source's own attack.</summary>
    public static bool IsStrike(this EBuffType kind) => kind is >= EBT_PDamage and <= EBT_IDamage
        or EBT_NPDamage or EBT_NMDamage or EBT_NPDamageAdd or EBT_NMDamageAdd;

    /// <summary>Damage that elements change.</summary>
    public static bool HasElement(this EBuffType kind) => kind.IsStrike() || kind == EBT_FastDamage;

    /// <summary>The kinds that hold a unit in the same way: while one lasts, the unit is held.</summary>
    public static EBuffType[] Family(this EBuffType kind) => Array.Find(Families, f => Array.IndexOf(f, kind) >= 0) ?? [];
}
