namespace Client.Ui;

/// <summary>Shows one row of a table, and another one when that has scrolled away.</summary>
public class NTableCell : Component
{
    public virtual void DrawCell(int index, object? data) { }

    /// <summary>A row under the finger isn't taken away.</summary>
    public bool CanDisable() => Pointer.Pressed is not { } pressed || pressed != Node && !pressed.IsBelow(Node);

    /// <summary>Runs once; the cell has been drawn by then.</summary>
    public virtual void OnStart() { }

    protected sealed override void Start() => OnStart();
}
