namespace Client.Features;

/// <summary>The runes that heroes wear.</summary>
public sealed class NDataRunePackage : NDataPackage
{
    private readonly Dictionary<(int Actor, int Quality, int Sequence), RuneInfo> m_runePutInfo = [];

    public void UpdateRuneInfo(int actorId, int quality, int sequence, RuneInfo runeInfo) => m_runePutInfo[(actorId, quality, sequence)] = runeInfo;

    /// <summary>What is in a slot; the quality names the row of slots.</summary>
    public RuneInfo? GetRuneInfo(int actorId, int quality, int sequence) => m_runePutInfo.GetValueOrDefault((actorId, quality, sequence));
}
