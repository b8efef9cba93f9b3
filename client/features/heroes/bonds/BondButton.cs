namespace Client.Features;

/// <summary>Leads from a hero's page to his bonds. It shows once the player is far enough, for heroes who have any.</summary>
public sealed class BondButton : NTreeLeaf
{
    private int _hero;

    [Authored] public Node shown { get; set; } = null!;

    public void OpenBonds() => Views.Over("UIHeroBonds", NIntent.With(("_cardId", _hero)));

    protected override void TreeData(string? eventKey, object? data)
    {
        _hero = data.AsInt() ?? 0;
        shown.SetActive(NGlobal.MGame.HasInspire && NGlobal.SysInspireList.GetInspires(_hero).Count > 0);
    }
}
