namespace Client.Features;

/// <summary>A row of things.</summary>
public sealed class NStuffTableCell : NTableCell
{
    [Authored] public NUIWidgetStuff[] m_stuffs { get; set; } = [];

    public override void DrawCell(int index, object? data)
    {
        var row = data as List<StuffInfo> ?? [];
        for (int i = 0; i < m_stuffs.Length; i++)
        {
            m_stuffs[i].SetActive(i < row.Count);
            if (i < row.Count)
                m_stuffs[i].SetData(row[i]);
        }
    }

    public Node? StuffByIndex(int index) => index >= 0 && index < m_stuffs.Length ? m_stuffs[index].Node : null;
}
