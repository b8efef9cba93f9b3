namespace Client.Features;

/// <summary>Leads from a hero's page to his wardrobe, if there is more than one look for him.</summary>
public sealed class SkinButton : NTreeLeaf
{
    private int _hero;

    [Authored] public Node shown { get; set; } = null!;

    public void OpenSkins() => Views.Over("UIActorSkinPreviewPanel", NIntent.With(("_cardId", _hero)));

    protected override void TreeData(string? eventKey, object? data)
    {
        _hero = data.AsInt() ?? 0;
        shown.SetActive(UIActorSkinPreviewPanel.LooksOf(_hero).Count > 1);
    }
}
