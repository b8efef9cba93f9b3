/*
 * Draws one row of bag stacks and keeps the ring on the chosen one. The ring depends on the row
 * from DrawCell and on the id heard under "_dataId", which change apart, so both paths store their
 * part and end in ShowChoice.
 */
namespace Client.Features;

/// <summary>A row of things, with a ring around the chosen one.</summary>
public sealed class NStuffTableCell : NTableCell
{
    private const string Choice = "_dataId";

    private List<StuffInfo> _row = [];
    private int _choice;

    [Authored] public NUIWidgetStuff[] m_stuffs { get; set; } = [];
    [Authored] public Node chosen { get; set; } = null!;

    public override void DrawCell(int index, object? data)
    {
        _row = data as List<StuffInfo> ?? [];
        for (int i = 0; i < m_stuffs.Length; i++)
        {
            m_stuffs[i].SetActive(i < _row.Count);
            if (i < _row.Count)
                m_stuffs[i].SetData(_row[i]);
        }

        ShowChoice();
    }

    public Node? StuffByIndex(int index) => index >= 0 && index < m_stuffs.Length ? m_stuffs[index].Node : null;

    public override void OnStart() => Node.GetAbove<NTreeRoot>()?.AddListener(this, Choice, (_, choice) =>
    {
        _choice = choice.AsInt() ?? 0;
        ShowChoice();
    });

    private void ShowChoice()
    {
        // Compares stack ids, not item ids. The place also indexes m_stuffs, so a row must not
        // hold more stacks than there are slots.
        int place = _row.FindIndex(stack => stack.Id == _choice);
        chosen.SetActive(place >= 0);
        if (place >= 0)
            chosen.LocalPosition = m_stuffs[place].Node.LocalPosition;
    }
}
