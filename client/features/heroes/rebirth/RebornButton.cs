namespace Client.Features;

/// <summary>Leads from a hero's page to where he can start over, once that is open.</summary>
public sealed class RebornButton : NTreeLeaf
{
    private int _hero;

    [Authored] public Node shown { get; set; } = null!;

    public void OpenReborn() => Views.Over("UICardRebornPanel", NIntent.With(("_cardId", _hero)));

    protected override void TreeData(string? eventKey, object? data)
    {
        _hero = data.AsInt() ?? 0;
        shown.SetActive(NGlobal.FunctionList.IsOpen(EFunctionType.Reborn));
    }
}
