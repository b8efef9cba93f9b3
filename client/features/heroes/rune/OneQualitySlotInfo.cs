namespace Client.Features;

/// <summary>A line of places for runes, counted from 1.</summary>
public sealed class OneQualitySlotInfo
{
    private readonly Dictionary<int, OneSlotInfo> m_oneQualitySlotInfo = [];

    public void AddOneSlotInfo(int sequence, OneSlotInfo info) => m_oneQualitySlotInfo.Add(sequence, info);

    public OneSlotInfo? GetSlotInfoBySequence(int sequence) => m_oneQualitySlotInfo.GetValueOrDefault(sequence);
}
