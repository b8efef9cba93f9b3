/*
 * Draws one row from the gift ids that NSignInTableData hands over, hiding the cells for which a
 * shorter last row has no gift.
 */
namespace Client.Features;

/// <summary>A row of the calendar.</summary>
public sealed class NSignInTableCell : NTableCell
{
    [Authored] public NSignInCell[] m_signCells { get; set; } = [];

    public override void DrawCell(int index, object? data)
    {
        var gifts = data as List<int> ?? [];
        for (int i = 0; i < m_signCells.Length; i++)
        {
            m_signCells[i].Node.SetActive(i < gifts.Count);
            if (i < gifts.Count)
                m_signCells[i].Event(gifts[i]);
        }
    }
}
