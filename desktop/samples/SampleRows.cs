namespace Desktop;

/// <summary>More rows than any list of the game has.</summary>
internal sealed class SampleRows : NTableData
{
    private const int Count = 1000;

    public override int CellCount() => Count;

    public override object? CellData(int index) => $"Row {index + 1}";

    internal void ShowFirst() => Get<NTableView>()!.ScrollViewToIndex(0);

    internal void ShowLast() => Get<NTableView>()!.ScrollViewToIndex(Count - 1);
}
