namespace Client.Features;

/// <summary>Shows a point while a treasure can grow. Told to look again, it reads the treasures anew.</summary>
public sealed class NEventPointTreasure : NTreeLeaf
{
    [Authored] public Sprite m_pointSprite { get; set; } = null!;

    public static bool CanGrow => IsOpen && NGlobal.MGame.TreasureInfoPackage.CheckLobbyMenuTreasure();

    private static bool IsOpen => NGlobal.FunctionList.IsOpen(EFunctionType.Treasure);

    protected override void OnStart() => Show();

    protected override void TreeData(string? eventKey, object? data)
    {
        if (IsOpen)
            NManagerNet.Instance.Look(() => NRequest.RequestOpenTreasurePage(Show));
    }

    private void Show()
    {
        if (this.Alive())
            m_pointSprite.Enabled = CanGrow;
    }
}
