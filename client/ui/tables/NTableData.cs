namespace Client.Ui;

/// <summary>Supplies the rows of a table. A value under its key fills the table anew.</summary>
public class NTableData : NTreeLeaf
{
    /// <summary>The size of a row along the table.</summary>
    [Authored] public float m_height { get; set; }

    /// <summary>Makes the rows from a value, then calls the table's <see cref="NTableView.TableChange"/>.</summary>
    public virtual void InitData(object? data) { }

    /// <summary>Changes rows where they are.</summary>
    public virtual void UpdateData(object? data) { }

    public virtual float Height(int index) => m_height;

    public virtual int CellCount() => 50;

    /// <summary>What the cell of a row is drawn with.</summary>
    public virtual object? CellData(int index) => null;

    protected override void TreeData(string? eventKey, object? data) => InitData(data);
}
