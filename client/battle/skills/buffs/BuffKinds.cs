namespace Client.Battle;

/// <summary>What the number of a kind says about it, and which kinds belong together.</summary>
public static class BuffKinds
{
    private const int Replaces = 32, Reverts = 64, NeedsOdds = 128;

    private static readonly EBuffType[][] Families =
    [
        [EBuffType.EBT_Stun, EBuffType.EBT_Stun2, EBuffType.EBT_Stun3],
        [EBuffType.EBT_Silence, EBuffType.EBT_Silence2],
        [EBuffType.EBT_Grounded, EBuffType.EBT_Grounded2],
        [EBuffType.EBT_Charm, EBuffType.EBT_Charm2],
        [EBuffType.EBT_AncientFrozen1],
        [EBuffType.EBT_AncientGrounded1],
    ];

    /// <summary>Takes the place of an older one from the same source.</summary>
    public static bool IsReplacing(this EBuffType kind) => ((int)kind & Replaces) != 0;

    /// <summary>Is undone when it ends.</summary>
    public static bool IsReverting(this EBuffType kind) => ((int)kind & Reverts) != 0;

    /// <summary>May fail to take hold.</summary>
    public static bool HasOdds(this EBuffType kind) => ((int)kind & NeedsOdds) != 0;

    public static bool IsImmunity(this EBuffType kind) =>
        kind is EBuffType.EBT_Immune or EBuffType.EBT_ImmuneTag or EBuffType.EBT_Immune2 or EBuffType.EBT_Immune3;

    /// <summary>Damage that elements change.</summary>
    public static bool HasElement(this EBuffType kind) => kind is >= EBuffType.EBT_PDamage and <= EBuffType.EBT_IDamage
        or EBuffType.EBT_NPDamage or EBuffType.EBT_NMDamage or EBuffType.EBT_FastDamage
        or EBuffType.EBT_NPDamageAdd or EBuffType.EBT_NMDamageAdd;

    /// <summary>The kinds that hold a unit in the same way: while one lasts, the unit is held.</summary>
    public static EBuffType[] Family(this EBuffType kind) => Array.Find(Families, f => Array.IndexOf(f, kind) >= 0) ?? [];
}
