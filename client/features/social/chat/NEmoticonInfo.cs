namespace Client.Features;

/// <summary>A picture that stands for some characters in a text.</summary>
public sealed partial class NEmoticonInfo : NDataElement
{
    [Column("sequence")] public string Sequence { get; init; } = "";

    /// <summary>The sprite.</summary>
    [Column] public string Resource { get; init; } = "";

    /// <summary>The VIP level needed to send it.</summary>
    [Column] public int Condition { get; init; }
}
