namespace Client.Features;

/// <summary>The players whom one can challenge.</summary>
public sealed class NDataCompetitors : NTreeLeaf
{
    [Authored] public NVadevizedPlayerItem[] m_compitiors { get; set; } = [];

    /// <summary>Seen when there is nobody.</summary>
    [Authored] public Label firstLabel { get; set; } = null!;

    /// <summary>What they share: the tip about one of them, and the count of fights.</summary>
    [Authored] public NCompetitorTips m_competitorTips { get; set; } = null!;
    [Authored] public NDataCompititionContent m_content1 { get; set; } = null!;

    protected override void OnStart()
    {
        foreach (var rival in m_compitiors)
            (rival.m_competitorTips, rival.m_content1) = (m_competitorTips, m_content1);
    }

    protected override void TreeData(string? eventKey, object? data)
    {
        var rivals = data as IReadOnlyList<Competitor> ?? [];
        firstLabel.Node.SetActive(rivals.Count == 0);
        for (int i = 0; i < m_compitiors.Length; i++)
        {
            m_compitiors[i].Node.SetActive(i < rivals.Count);
            if (i < rivals.Count)
                m_compitiors[i].SetCompetitorActor(rivals[i]);
        }
    }
}
