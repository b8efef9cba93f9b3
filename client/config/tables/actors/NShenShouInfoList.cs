namespace Client.Config;

public sealed class NShenShouInfoList : NData<NShenShouInfo>
{
    public NShenShouInfo? GetItemByShenShouId(int id) => this[id];

    /// <summary>By place in the table, unlike the other tables' operation of this name.</summary>
    public NShenShouInfo GetItemByIndex(int place) => ElementList[place];

    /// <summary>All beasts, the last one first.</summary>
    public List<NShenShouInfo> GetAllShenShous() => [.. Enumerable.Reverse(ElementList)];
}
