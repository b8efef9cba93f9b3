namespace Client.Features;

/// <summary>A red point for as long as the well is open and has a free wish.</summary>
public sealed class NEventPointWell : NTreeLeaf
{
    [Authored] public Node m_point { get; set; } = null!;

    protected override void TreeData(string? eventKey, object? data) =>
        m_point.SetActive(NGlobal.FunctionList.IsOpen(EFunctionType.WishingWell) && NGlobal.MGame.WishingWellPackage.HasFreeCount());
}
