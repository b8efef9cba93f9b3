namespace Client.Features;

/// <summary>A piece of advice on what to do next.</summary>
public sealed partial class NDataRecommendTask : NDataElement
{
    [Column("TYPE")] public int Type { get; init; }
    [Column("TITLE")] public string Title { get; init; } = "";
    [Column("CONTENT")] public string Content { get; init; } = "";

    /// <summary>0 for a main entry.</summary>
    [Column("PARENT_ID")] public int Parent_ID { get; init; }
    [Column("ICON")] public string IconName { get; init; } = "";
    [Column("SORT")] public int Sort { get; init; }
}

public sealed class NDataRecommendTaskList()
    : NKeyedData<NDataRecommendTask, int>(static row => row.ID, "There are two recommended tasks with the ID")
{
    /// <summary>Counted by their ids from 1 on, as many as there are: what stands behind a gap isn't found.</summary>
    private new IEnumerable<NDataRecommendTask> Rows => Enumerable.Range(1, base.Rows.Count()).Select(Find).OfType<NDataRecommendTask>();

    public List<NDataRecommendTask> GetMainList() => GetSubList(0);
    public List<NDataRecommendTask> GetSubList(int parentID) => [.. Rows.Where(row => row.Parent_ID == parentID)];
    public List<NDataRecommendTask> GetSubTaskList() => [.. Rows.Where(static row => row.Parent_ID != 0)];
    public List<int> GetSortList() => [.. Rows.Select(static row => row.Sort)];
    public List<int> GetTypeList() => [.. Rows.Select(static row => row.Type)];
}
