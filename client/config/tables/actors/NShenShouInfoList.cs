namespace Client.Config;

public sealed class NShenShouInfoList : NData<NShenShouInfo>
{
    public NShenShouInfo? GetItemByShenShouId(int id) => this[id];

    /// <summary>By its place in the table, unlike the rows of most others.</summary>
    public override NShenShouInfo GetItemByIndex(int id) => ElementList[id];

    /// <summary>All beasts, the last one first.</summary>
    public List<NShenShouInfo> GetAllShenShous() => [.. Enumerable.Reverse(ElementList)];
}
