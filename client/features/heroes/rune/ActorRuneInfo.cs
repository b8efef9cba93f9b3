namespace Client.Features;

/// <summary>All runes of a hero, a line for each quality.</summary>
public sealed class ActorRuneInfo
{
    private readonly Dictionary<int, OneQualityRuneInfo> m_oneActorRuneInfo = [];

    public OneQualityRuneInfo? GetOneQualityRuneInfo(int quality) => m_oneActorRuneInfo.GetValueOrDefault(quality);

    public void UpdateRuneInfo(int quality, int sequence, RuneInfo runeInfo)
    {
        if (!m_oneActorRuneInfo.TryGetValue(quality, out var line))
            m_oneActorRuneInfo[quality] = line = new();
        line.UpdateRuneInfo(sequence, runeInfo);
    }
}
