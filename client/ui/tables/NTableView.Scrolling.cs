namespace Client.Ui;

public partial class NTableView
{
    /// <summary>What a row may lie outside the window and still count as visible.</summary>
    private const float Tolerance = 0.1f;

    /// <summary>The part of the list that shows.</summary>
    private (float Start, float End) Window
    {
        get
        {
            var area = m_panel.ClipArea;
            return Vertical ? (-area.Top, -area.Y) : (area.X, area.Right);
        }
    }

    public void ScrollResetPosition()
    {
        m_scrollView.ResetPosition();
        WrapContent();
    }

    /// <summary>Scrolls no further than needed to show a row wholly.</summary>
    public void ScrollViewToIndex(int index)
    {
        if (IsVisible(index))
            return;

        var (first, last) = WholeRows();
        if (index == 0)
        {
            ScrollResetPosition();
        }
        else if (index == TotalSize - 1)
        {
            m_scrollView.ResetPosition();
            Scroll(Offset + (index + 0.5f) * m_height - Window.End);
        }
        else if (first <= last)
        {
            Scroll((index < first ? index - first : index - last) * m_height);
        }
    }

    /// <summary>Scrolls so that the window begins with a row.</summary>
    public void MoveTo(int index)
    {
        if (index >= m_tableData.CellCount())
        {
            Log.Warning($"index({index}) is out of cellcount : {m_tableData.CellCount()}");
            return;
        }

        m_scrollView.ResetPosition();
        Scroll(index * m_height);
    }

    /// <summary>Whether a row shows wholly.</summary>
    public bool IsVisible(int index)
    {
        var (first, last) = WholeRows();
        return index >= first && index <= last;
    }

    /// <summary>How many rows fit into the window.</summary>
    public int VisibleCellCount() => m_height > 0 ? (int)((Window.End - Window.Start) / m_height) : 0;

    /// <summary>Whether no row before this one shows wholly.</summary>
    public bool CellInVisibleFront(int index)
    {
        var (first, last) = WholeRows();
        if (first > last || first >= index)
            return true;

        Log.Error($"indexCell : {Math.Min(last, index - 1)}, index : {index}");
        return false;
    }

    /// <summary>The rows that reach into the window, and one before and after them.</summary>
    private (int First, int Last) NearRows()
    {
        if (!m_panel.Clips || m_height <= 0)
            return (0, m_height > 0 ? TotalSize - 1 : -1);

        var (start, end) = Window;
        return (Math.Max(0, (int)MathF.Floor((start - Offset) / m_height)), Math.Min(TotalSize - 1, (int)MathF.Ceiling((end - Offset) / m_height)));
    }

    private (int First, int Last) WholeRows()
    {
        if (!m_panel.Clips || m_height <= 0)
            return NearRows();

        var (start, end) = Window;
        int first = (int)MathF.Ceiling((start - Offset - Tolerance) / m_height + 0.5f);
        int last = (int)MathF.Floor((end - Offset + Tolerance) / m_height - 0.5f);
        return (Math.Max(0, first), Math.Min(TotalSize - 1, last));
    }

    private void Scroll(float distance)
    {
        m_scrollView.StopSpring();
        m_scrollView.MoveRelative(-PlaceOf(distance));
        WrapContent();
    }
}
