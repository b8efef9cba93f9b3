namespace Client.Features;

/// <summary>Names an item. The value is the number of a stack in the bag or, if there is none, an item's id.</summary>
public sealed class NEventStuffName : NTreeLeaf
{
    [Authored] public Label label { get; set; } = null!;

    protected override void TreeData(string? eventKey, object? data)
    {
        int id = data.AsInt() ?? 0;
        label.Text = NGlobal.SysItemInfoList[NGlobal.MGame.StuffInfoPackage.GetStuffInfo(id)?.ItemId ?? id]?.Name ?? "";
    }
}
