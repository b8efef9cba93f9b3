namespace Client.BattleView;

/// <summary>What one unit has done, and how that compares with the most that anybody has.</summary>
public sealed record AnalysisData(NStatisticData Of, float Num, float Ratio)
{
    /// <summary>Less doesn't count.</summary>
    public const float Nothing = 0.1f;

    private const int Heroes = 4;

    public bool IsBeast => Of.ActorType == EActorType.EAT_ShenShou;

    /// <summary>Both sides of a battle, heroes first and the guardian beast last.</summary>
    /// <param name="first">Only the first heroes and the best beast of several teams, in order.</param>
    public static (List<AnalysisData> Attack, List<AnalysisData> Defence) Compare(NManagerData data, EOrderType type, bool versus, bool first)
    {
        var attack = Gather(data.AttackStatisticDataDict.Values, type, first);
        var defence = Gather(data.DefenceStatisticDataDict.Values, type, first);
        float most = Most(attack), other = Most(defence);
        if (versus)
            most = other = Math.Max(most, other);
        return (Compared(attack, most), Compared(defence, other));
    }

    private static List<AnalysisData> Gather(IEnumerable<NStatisticData> all, EOrderType type, bool first)
    {
        var rows = all.Where(static of => of.ActorType != EActorType.EAT_Summon && of.ActorID != NConstValue.EmptyActorID)
            .Select(of => new AnalysisData(of, (type switch
            {
                EOrderType.EOT_Damage => of.DamageData,
                EOrderType.EOT_Cure => of.CureData,
                _ => of.BearDamage,
            }).AsFloat(), 0)).ToList();
        var heroes = rows.Where(static row => !row.IsBeast);
        var beasts = rows.Where(static row => row.IsBeast);
        if (first)
            (heroes, beasts) = (heroes.Take(Heroes).OrderByDescending(static row => row.Num), beasts.OrderByDescending(static row => row.Num));
        return [.. heroes, .. beasts.Take(1)];
    }

    private static float Most(List<AnalysisData> rows) => rows.Select(static row => row.Num).DefaultIfEmpty().Max();

    private static List<AnalysisData> Compared(List<AnalysisData> rows, float most) =>
        rows.ConvertAll(row => row with { Ratio = most > Nothing ? Math.Clamp(row.Num / most, 0, 1) : 0 });
}
