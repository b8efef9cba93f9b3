namespace Client.Platform;

/// <summary>A panel's signs of a broadcast. Nobody is live when it opens.</summary>
public sealed class NEventBroadcast : Component
{
    [Authored] public Node? m_BroadcastBotton { get; set; }
    [Authored] public Node? m_BroadcastIconno { get; set; }
    [Authored] public Node? m_live { get; set; }
    [Authored] public Node? m_gameplay { get; set; }

    protected override void Start() => m_live?.SetActive(false);
}
