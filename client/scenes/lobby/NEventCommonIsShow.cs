namespace Client.Scene;

/// <summary>Shows a node while the feature is open whose number the value is. The server can hide the events besides.</summary>
public sealed class NEventCommonIsShow : NTreeLeaf
{
    [Authored] public Node m_obj { get; set; } = null!;

    protected override void TreeData(string? eventKey, object? data)
    {
        int function = data.AsInt() ?? 0;
        m_obj.SetActive(NGlobal.FunctionList.IsOpenByFunctionType(function)
            && (function != (int)EFunctionType.Activity || NGlobal.MGame.Sync_IsShowEventBtn));
    }
}
