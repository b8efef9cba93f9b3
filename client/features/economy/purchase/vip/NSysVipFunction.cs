namespace Client.Features;

/// <summary>What a VIP level may do, and how often.</summary>
[Keys("ID", "ID")]
public sealed partial class NSysVipFunction : NDataElement
{
    [Column("VIP_LEVEL")] public int VipLevel { get; init; }

    /// <summary>An <see cref="EVipType"/>.</summary>
    [Column("TYPE")] public int VipType { get; init; }
    [Column("UN_LOCK")] public bool UnLock { get; init; }
    [Column("COUNT_1")] public int Count1 { get; init; }

    /// <summary>As <see cref="Count1"/> unless the table says otherwise.</summary>
    public int Count2 => SecondCount ?? Count1;
    public int Count3 => ThirdCount ?? Count1;

    [Column("COUNT_2")] private int? SecondCount { get; init; }
    [Column("COUNT_3")] private int? ThirdCount { get; init; }
}
