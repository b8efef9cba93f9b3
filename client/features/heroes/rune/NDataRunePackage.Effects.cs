namespace Client.Features;

/// <summary>What runes give their hero.</summary>
public sealed partial class NDataRunePackage
{
    private const int Kinds = 7;
    private const int Targets = 3;

    public bool IsReachGoal(int actorId, int quality, int conditionId) => Reached(actorId, quality, conditionId) is var (count, needed) && count >= needed;

    public FP GetRuneEffectValue(int itemId, int rank) => NGlobal.SysItemInfoList[itemId]?.SubType is >= 1 and <= Kinds and var kind
        ? NGlobal.SysRuneAttrList.GetAttrValueBySubType(itemId, rank, kind)
        : -1;

    /// <summary>The totals by the kinds of runes, which count from 1.</summary>
    public List<float> GetOneActorAllPutRuneEffect(int actorId) => Total(actorId, quality =>
        Enumerable.Range(1, Targets).Where(target => IsReachGoal(actorId, quality, target))
            .Sum(target => NGlobal.SysRuneTargetList.GetOneRuneTarget(actorId, quality, target)?.AttrParam ?? 0));

    public List<float> GetOneActorAllPutRuneEffectWithoutTarget(int actorId) => Total(actorId, static _ => 0);

    /// <summary>How many runes a line has for one of its targets, and how many that takes.</summary>
    internal (int Count, int Needed)? Reached(int actorId, int quality, int conditionId)
    {
        if (GetOneQualityRuneInfo(actorId, quality)?.GetOneQualityAllPutRuneInfo() is not { } runes
            || NGlobal.SysRuneTargetList.GetOneRuneTarget(actorId, quality, conditionId) is not { } target)
        {
            return null;
        }

        switch (target.Condition)
        {
            case 1:
                return (runes.Count, target.Param1);
            case 2:
                return (runes.Count(rune => rune.Rank >= target.Param2), target.Param1);
            case 3:
                return (runes.Count(rune => rune.RuneStar >= target.Param2), target.Param1);
            default:
                Log.Error("Unknow rune target condition");
                return null;
        }
    }

    /// <param name="more">What the targets of a line add to its runes, in percent.</param>
    private List<float> Total(int actorId, Func<int, int> more)
    {
        var total = new float[Kinds + 1];
        foreach (int quality in Lines)
        {
            if (GetOneQualityRuneInfo(actorId, quality) is not { } line)
                continue;

            float factor = (100 + more(quality)) / 100f;
            foreach (var rune in line.GetOneQualityAllPutRuneInfo())
            {
                if (NGlobal.SysItemInfoList[rune.ItemId]?.SubType is >= 1 and <= Kinds and var kind)
                    total[kind] += factor * GetRuneEffectValue(rune.ItemId, rune.Rank).AsFloat();
            }
        }

        return [.. total];
    }
}
