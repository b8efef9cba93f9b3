namespace Client.Features;

/// <summary>The experience at which a line of guild buffs begins; its id is the line.</summary>
public sealed partial class NGuildBufferExpInfo : NDataElement
{
    [Column("EXP")] public int Exp { get; init; }
}

public sealed class NGuildBufferExpInfoList : NData<NGuildBufferExpInfo>
{
    public NGuildBufferExpInfo? GetBufferExpByType(int bufferType) => this[bufferType];

    public int GetBufferExpValueByType(int bufferType) => this[bufferType]?.Exp ?? 0;
}
