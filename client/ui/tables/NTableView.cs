using System.Collections;
using System.Numerics;

namespace Client.Ui;

/// <summary>
/// Shows a list of any length with the few cells that fit into its window: a cell whose row scrolls away takes over one that
/// scrolls in. Its node lies at the origin of the panel that scrolls, and its children are the cells. Distances run along the
/// list, from the middle of the place where the first row would be without a header.
/// </summary>
[FoundAbove]
public partial class NTableView : Component
{
    private readonly Queue<NTableCell> m_unuseCell = [];
    private readonly Dictionary<int, NTableCell> m_useCellMap = [];
    private readonly List<int> _leaving = [];
    private NTableCell? m_dynamicObject;
    private Routine? _making;
    private float m_height;
    private Vector3? m_initDownPos;

    /// <summary>Makes new cells when there are too few, one in a frame.</summary>
    [Authored] public bool m_useDynamicObject { get; set; }

    /// <summary>A change of the rows draws all cells, not only those with new rows.</summary>
    [Authored] public bool m_isNeedUpdate { get; set; } = true;

    /// <summary>0 for rows from left to right, else from top to bottom.</summary>
    [Authored] public int m_arragement { get; set; } = 1;

    [Authored] public ScrollView m_scrollView { get; set; } = null!;
    [Authored] public Panel m_panel { get; set; } = null!;
    [Authored] public NTableData m_tableData { get; set; } = null!;

    /// <summary>Lie at both ends of the list, so that it can be scrolled to where there are no cells yet.</summary>
    [Authored] public Node m_topMark { get; set; } = null!;
    [Authored] public Node m_downMark { get; set; } = null!;

    public int TotalSize { get; private set; }

    /// <summary>Where the first row lies.</summary>
    protected virtual float Offset => 0;

    /// <summary>The size of what follows the last row.</summary>
    protected virtual float Rest => 0;

    protected bool Vertical => m_arragement != 0;

    /// <summary>Takes all cells back.</summary>
    public void Init()
    {
        m_unuseCell.Clear();
        m_useCellMap.Clear();
        foreach (var child in Node.Children)
        {
            if (child.Get<NTableCell>() is not { } cell)
                continue;

            child.SetActive(false);
            m_unuseCell.Enqueue(cell);
            m_dynamicObject = cell;
        }

        WrapContent();
    }

    /// <summary>Call it whenever rows have come, gone or changed.</summary>
    public void TableChange()
    {
        int before = TotalSize;
        TotalSize = m_tableData.CellCount();
        m_height = m_tableData.Height(0);
        PlaceMarks();
        m_panel.OnClipMove = OnClipMove;
        WrapContent();
        Release(TotalSize, int.MaxValue, always: true);
        if (TotalSize < before)
            m_scrollView.KeepInSight();
        if (m_isNeedUpdate)
            UpdateDrawCell();
    }

    /// <summary>As <see cref="TableChange"/>, for rows of another size.</summary>
    public void TableHeightChange()
    {
        Release(0, int.MaxValue, always: true);
        TableChange();
    }

    /// <summary>Gives cells to the rows in the window and next to it.</summary>
    public virtual void WrapContent()
    {
        var (first, last) = NearRows();
        Release(0, first - 1, always: false);
        Release(last + 1, int.MaxValue, always: false);
        for (int row = first; row <= last; row++)
        {
            if (m_useCellMap.TryGetValue(row, out var cell))
                KeepInPlace(cell.Node, row);
            else if (m_unuseCell.TryDequeue(out cell))
                Use(cell, row);
            else
                MakeCell();
        }
    }

    public void UpdateDrawCell()
    {
        foreach (var (row, cell) in m_useCellMap.ToArray())
            Draw(cell, row);
    }

    public void ReloadTable() => m_tableData.InitData(null);

    public NTableCell? UseCellByIndex(int index) => m_useCellMap.GetValueOrDefault(index);

    public IReadOnlyDictionary<int, NTableCell> GetAllUseCell() => m_useCellMap;

    protected virtual void KeepInPlace(Node cell, int row) { }

    protected Vector3 PlaceOf(float distance) => Vertical ? new(0, -distance, 0) : new(distance, 0, 0);

    protected Vector3 PlaceOfRow(int row) => PlaceOf(Offset + row * m_height);

    protected override void Start()
    {
        m_initDownPos ??= (Vector3)m_downMark.LocalPosition;
        Init();
        TableChange();
        // A list that nobody has scrolled yet begins with its first row.
        if (m_panel.ClipOffset == Vector2.Zero)
            ScrollResetPosition();
    }

    private void OnClipMove(Panel panel) => WrapContent();

    /// <summary>The list never ends before the place that its template gives the last mark.</summary>
    private void PlaceMarks()
    {
        m_initDownPos ??= (Vector3)m_downMark.LocalPosition;
        float rest = Vertical ? -m_initDownPos.Value.Y : m_initDownPos.Value.X;
        m_topMark.LocalPosition = PlaceOf(-m_height / 2);
        m_downMark.LocalPosition = PlaceOf(MathF.Max(rest, Offset + (TotalSize - 0.5f) * m_height + Rest));
    }

    private void Use(NTableCell cell, int row)
    {
        cell.Node.LocalPosition = PlaceOfRow(row);
        cell.Node.SetActive(true);
        m_useCellMap[row] = cell;
        Draw(cell, row);
    }

    private void Draw(NTableCell cell, int row) =>
        Loop.Current.Guard(static c => c.cell.DrawCell(c.row, c.m_tableData.CellData(c.row)), (cell, row, m_tableData));

    /// <summary>Takes the cells of some rows back.</summary>
    private void Release(int first, int last, bool always)
    {
        foreach (var (row, cell) in m_useCellMap)
        {
            if (row >= first && row <= last && (always || cell.CanDisable()))
                _leaving.Add(row);
        }

        _leaving.Sort();
        foreach (int row in _leaving)
        {
            m_useCellMap.Remove(row, out var cell);
            cell!.Node.SetActive(false);
            m_unuseCell.Enqueue(cell);
        }

        _leaving.Clear();
    }

    private void MakeCell()
    {
        if (!m_useDynamicObject || m_dynamicObject is null)
        {
            Log.Info("....unuseCell !!!!");
            return;
        }

        _making?.Stop();
        _making = StartRoutine(Make(m_dynamicObject.Node));
    }

    private IEnumerator Make(Node like)
    {
        yield return null;
        var copy = like.Clone();
        copy.SetActive(false);
        m_unuseCell.Enqueue(copy.Get<NTableCell>()!);
        TableChange();
    }
}
