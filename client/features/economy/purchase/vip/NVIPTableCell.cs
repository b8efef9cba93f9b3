namespace Client.Features;

/// <summary>What the VIPs of a level may do.</summary>
public sealed class NVIPTableCell : NTableCell2
{
    /// <summary>The texts of the levels follow this one.</summary>
    private const int Texts = 601;

    [Authored] public Label m_contentLabel { get; set; } = null!;

    /// <summary>One before each line.</summary>
    [Authored] public Node[] stars { get; set; } = [];

    public override void DrawCell(int index, object? data)
    {
        m_contentLabel.Text = NManagerLanguage.TextByKeyAndValue(Texts + (data.AsInt() ?? 0));
        int lines = m_contentLabel.Text.Count('\n') + 1;
        foreach (var (i, star) in stars.Index())
            star.SetActive(i < lines);
    }
}
