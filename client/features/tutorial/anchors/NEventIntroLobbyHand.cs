namespace Client.Features;

/// <summary>Lets the guide point at a place of the lobby's map, which glides there.</summary>
public sealed class NEventIntroLobbyHand : NEventIntroHand
{
    [Authored] public NLobbyMapControl m_map { get; set; } = null!;
    [Authored] public NLobbyMapControl.EMapState m_mapState { get; set; } = NLobbyMapControl.EMapState.Center;

    protected override void OpenIntro(int introId)
    {
        ScrollMove();
        base.OpenIntro(introId);
    }

    /// <summary>Nothing can be touched until the map is there.</summary>
    private async void ScrollMove()
    {
        if (m_map.Page == m_mapState)
            return;

        m_map.SetAutoMoveByType(m_mapState);
        NViewContainerBase.StartWait2();
        await Wait.Real(m_map.movetime);
        NViewContainerBase.StopWait2();
    }
}
