namespace Client.Features;

/// <summary>Gives the range of how many things a stack of fragments makes, or says that there is nothing to choose.</summary>
public sealed class NEventComposeCell : NTreeLeaf
{
    [Authored] public string noComposeEventKey { get; set; } = "";

    protected override void TreeData(string? eventKey, object? data)
    {
        if (NGlobal.MGame.StuffInfoPackage.GetStuffInfo(data.AsInt() ?? 0) is not { } stack)
            return;

        int needed = NGlobal.SysItemInfoList[stack.ItemId]?.ChipReq ?? 0;
        if (stack.Count <= needed || needed == 0)
            Push(noComposeEventKey);
        else
            Push("_numberRange", NIntent.With(("_minNumber", 1), ("_maxNumber", stack.Count / needed)));
    }
}
