namespace Client.Scene;

/// <summary>Shows a node while the feature is open whose number the value is.</summary>
public sealed class NEventCommonIsShow : NTreeLeaf
{
    [Authored] public Node m_obj { get; set; } = null!;

    protected override void TreeData(string? eventKey, object? data) =>
        m_obj.SetActive(data.AsInt() is { } function && NGlobal.FunctionList.IsOpenByFunctionType(function));
}
