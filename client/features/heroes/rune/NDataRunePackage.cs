namespace Client.Features;

/// <summary>The runes that heroes wear: a line of five places for each quality.</summary>
public sealed partial class NDataRunePackage : NDataPackage
{
    public const int SlotsPerLine = 5;

    private readonly Dictionary<int, ActorRuneInfo> m_runePutInfo = [];
    private Dictionary<int, int>? m_qualityLineToUnlockQuality;

    /// <summary>The qualities of the lines, and for each the hero's quality that opens it.</summary>
    public Dictionary<int, int> QualityLineToUnlockQuality =>
        m_qualityLineToUnlockQuality ??= Lines.Zip(NGlobal.SysConfig.GetIntArrayValue("runeLineUnlockQuality") ?? []).ToDictionary();

    internal static int[] Lines => NGlobal.SysConfig.GetIntArrayValue("runeLineQuality") ?? [];

    private static NDataCardPackage Heroes => NGlobal.MGame.CardInfoPackage;
    private static NDataStuffPackage Bag => NGlobal.MGame.StuffInfoPackage;

    public void UpdateRuneInfo(int actorId, int quality, int sequence, RuneInfo runeInfo)
    {
        if (!m_runePutInfo.TryGetValue(actorId, out var hero))
            m_runePutInfo[actorId] = hero = new();
        hero.UpdateRuneInfo(quality, sequence, runeInfo);
    }

    public ActorRuneInfo? GetActorRuneInfo(int actorId) => m_runePutInfo.GetValueOrDefault(actorId);

    public OneQualityRuneInfo? GetOneQualityRuneInfo(int actorId, int quality) => GetActorRuneInfo(actorId)?.GetOneQualityRuneInfo(quality);

    /// <summary>What is in a place; the quality names the line.</summary>
    public RuneInfo? GetRuneInfo(int actorId, int quality, int sequence) => GetOneQualityRuneInfo(actorId, quality)?.GetOneRuneInfo(sequence);

    public int GetPutRuneStar(int actorId, int quality, int sequence) => GetRuneInfo(actorId, quality, sequence)?.RuneStar ?? -1;

    public int GetPutRuneRank(int actorId, int quality, int sequence) => GetRuneInfo(actorId, quality, sequence)?.Rank ?? -1;

    public int GetPutRuneTotalExp(int actorId, int quality, int sequence) => GetRuneInfo(actorId, quality, sequence)?.TotalExp ?? -1;

    public void CleanRuneInfo() => m_runePutInfo.Clear();

    public void RemoveRuneInfoByActorId(int actorId) => m_runePutInfo.Remove(actorId);

    /// <summary>The hero's quality that opens a line; one that doesn't exist never opens.</summary>
    public int GetUnlockQuality(int quality) => QualityLineToUnlockQuality.GetValueOrDefault(quality, int.MaxValue);

    /// <summary>How many runes all heroes wear in a line, or in it and all above.</summary>
    public int GetPutRuneCountByQuality(int quality, bool isIncludeHighterQuality)
    {
        var lines = isIncludeHighterQuality ? Lines.Where(line => line >= quality) : [quality];
        return lines.Sum(line => m_runePutInfo.Values.Sum(hero => hero.GetOneQualityRuneInfo(line)?.GetOneQualityAllPutRuneInfo().Count ?? 0));
    }
}
