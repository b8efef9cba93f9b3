namespace Client.Features;

/// <summary>Tells how many fragments a stack has, and how many one thing takes.</summary>
public sealed class NEventComposeNumber : NTreeLeaf
{
    [Authored] public string nextEventKey { get; set; } = "";

    protected override void TreeData(string? eventKey, object? data)
    {
        if (NGlobal.MGame.StuffInfoPackage.GetStuffInfo(data.AsInt() ?? 0) is { } stack)
            Push(nextEventKey, NIntent.With(("_number1", stack.Count), ("_number2", NGlobal.SysItemInfoList[stack.ItemId]?.ChipReq ?? 0)));
    }
}
