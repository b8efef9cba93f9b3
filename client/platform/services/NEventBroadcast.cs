namespace Client.Platform;

/// <summary>Lets the player show the game to others while it is played, where the device can. Nobody is live when its panel opens.</summary>
public sealed class NEventBroadcast : Component
{
    [Authored] public Node m_BroadcastBotton { get; set; } = null!;
    [Authored] public Node m_BroadcastIconno { get; set; } = null!;
    [Authored] public Node m_live { get; set; } = null!;
    [Authored] public Node m_gameplay { get; set; } = null!;

    /// <summary>The device has a window of its own for the rest.</summary>
    public void ShowBroadcast()
    {
        var place = Node.Position;
        NManagerBroadcast.Instance.ShowBrodacastView((float)place.X, (float)place.Y);
    }

    protected override void Start()
    {
        m_gameplay.SetActive(NManagerBroadcast.Instance.IsSupportRPBroadcast());
        m_live.SetActive(false);
    }
}
