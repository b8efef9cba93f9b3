namespace Client.Features;

/// <summary>A red point for as long as a gift for signing in waits.</summary>
public sealed class NEventDailyCheckPoint : NTreeLeaf
{
    [Authored] public Node m_point { get; set; } = null!;

    protected override void TreeData(string? eventKey, object? data)
    {
        bool waits = NGlobal.MGame.HasSignInGift();
        m_point.SetActive(waits);
        // The button may be folded away.
        if (waits)
            Push("_isShowOpenHBtnPoint", true);
    }
}
