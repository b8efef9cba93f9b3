namespace Client.Ui;

/// <summary>A leaf whose values are bags; anything else arrives as null.</summary>
public abstract class NTreeLeafData : NTreeLeaf
{
    protected sealed override void TreeData(string? eventKey, object? data) => TreeData(eventKey, data as NIntent);

    protected virtual void TreeData(string? eventKey, NIntent? data) { }
}
