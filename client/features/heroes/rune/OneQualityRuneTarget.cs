namespace Client.Features;

/// <summary>What a line of runes is to reach, by the kinds of targets.</summary>
public sealed class OneQualityRuneTarget
{
    private const int Kinds = 3;

    public int Quality { get; set; }
    public Dictionary<int, OneRuneTarget> targetForOneQuality { get; } = [];

    public OneRuneTarget? GetOneConditionRuneTarget(int condition) => targetForOneQuality.GetValueOrDefault(condition);

    /// <summary>The targets in the order of their kinds, nothing for none.</summary>
    public List<OneRuneTarget>? GetOneQualityAllConditionRuneTarget() =>
        Enumerable.Range(1, Kinds).Where(HasCondition).Select(condition => targetForOneQuality[condition]).ToList() is { Count: > 0 } all ? all : null;

    private bool HasCondition(int condition)
    {
        bool has = targetForOneQuality.ContainsKey(condition);
        if (!has)
            Log.Warning($"Can't find condition {condition} in quality {Quality}");
        return has;
    }
}
