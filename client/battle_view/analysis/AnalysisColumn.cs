namespace Client.BattleView;

/// <summary>One side in the analysis of a battle: four heroes and a guardian beast.</summary>
public sealed class AnalysisColumn : Component
{
    [Authored] public AnalysisRow[] rows { get; set; } = [];

    public void Show(List<AnalysisData> data, string colour)
    {
        for (int i = 0; i < rows.Length; i++)
            rows[i].Show(data.ElementAtOrDefault(i), colour);
    }

    public void Advance(float filled, float counted)
    {
        foreach (var row in rows)
            row.Advance(filled, counted);
    }
}
