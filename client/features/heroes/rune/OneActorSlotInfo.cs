namespace Client.Features;

/// <summary>A hero's places for runes, a line for each quality.</summary>
public sealed class OneActorSlotInfo
{
    private readonly Dictionary<int, OneQualitySlotInfo> m_oneActorSlotInfo = [];

    public void AddOneQualitySlotInfo(int quality, OneQualitySlotInfo info) => m_oneActorSlotInfo.Add(quality, info);

    public OneQualitySlotInfo? GetSlotInfoByQuality(int quality) => m_oneActorSlotInfo.GetValueOrDefault(quality);
}
