namespace Client.Features;

/// <summary>A red point for as long as a gift for signing in waits.</summary>
public sealed class NEventPointSignIn : NTreeLeaf
{
    [Authored] public Node m_point { get; set; } = null!;

    protected override void TreeData(string? eventKey, object? data) => m_point.SetActive(NGlobal.MGame.HasSignInGift());
}
