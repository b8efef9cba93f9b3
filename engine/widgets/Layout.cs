using System.Numerics;

namespace Engine;

/// <summary>Puts the active children of its node in rows or columns, once when it starts and then whenever it is asked to.</summary>
public sealed class Layout : Component
{
    private readonly List<Node> _items = [];

    [Authored] public LayoutKind Kind { get; set; }
    [Authored] public float CellWidth { get; set; } = 100;
    [Authored] public float CellHeight { get; set; } = 100;

    /// <summary>How many children a line takes; 0 for one line.</summary>
    [Authored] public int Columns { get; set; }

    [Authored] public LayoutAxis Axis { get; set; }

    /// <summary>The children follow the order of their names instead of their own.</summary>
    [Authored] public bool ByName { get; set; }

    /// <summary>Where the node lies within the whole: upper left, or for centred rows in the middle.</summary>
    [Authored] public Pivot Pivot { get; set; } = Pivot.TopLeft;

    /// <summary>The gap on all sides of what a table holds.</summary>
    [Authored] public Vector2 Padding { get; set; }

    /// <summary>Places the children in the next update; until then the layout is enabled.</summary>
    public void Reposition() => Enabled = true;

    public void RepositionNow()
    {
        _items.Clear();
        foreach (var child in Node.Children)
        {
            if (child.ActiveSelf)
                _items.Add(child);
        }

        if (ByName)
            _items.Sort(static (one, other) => string.CompareOrdinal(one.Name, other.Name));
        if (Kind == LayoutKind.Table)
            TableLayout.Place(_items, this);
        else
            PlaceInGrid();
    }

    /// <summary>The column (x) and row (y) of a child.</summary>
    internal (int X, int Y) CellOf(int index)
    {
        int line = Columns > 0 ? Columns : int.MaxValue;
        return Axis == LayoutAxis.Horizontal ? (index % line, index / line) : (index / line, index % line);
    }

    protected internal override void Update()
    {
        Enabled = false;
        RepositionNow();
    }

    private void PlaceInGrid()
    {
        var (last, cell) = ((X: 0, Y: 0), new Vector2(CellWidth, CellHeight));
        for (int i = 0; i < _items.Count; i++)
        {
            var at = CellOf(i);
            last = (Math.Max(last.X, at.X), Math.Max(last.Y, at.Y));
        }

        var pivot = Pivot.Offset();
        var start = new Vector2(-last.X * pivot.X, last.Y * (1 - pivot.Y)) * cell;
        for (int i = 0; i < _items.Count; i++)
        {
            var (x, y) = CellOf(i);
            _items[i].LocalPosition = new(start.X + x * cell.X, start.Y - y * cell.Y, _items[i].LocalPosition.Z);
        }
    }
}
