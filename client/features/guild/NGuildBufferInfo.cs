namespace Client.Features;

/// <summary>A step of a line of buffs that a guild gives its members.</summary>
public sealed partial class NGuildBufferInfo : NPropertyElement
{
    /// <summary>The line.</summary>
    [Column("TYPE")] public int BufferType { get; init; }

    /// <summary>The guild level that opens it.</summary>
    [Column("OPEN_RANK")] public int OpenRank { get; init; }
    [Column("STEP")] public int Step { get; init; }
    [Column("NEED_PERCENT")] public int NeedPecent { get; init; }
    [Column("NEED_PLAYER_LEVEL")] public int NeedPlayerLevel { get; init; }
}
