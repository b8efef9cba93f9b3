namespace Client.Features;

/// <summary>Lets the guide point at a place of the lobby's map, which glides there.</summary>
public sealed class NEventIntroLobbyHand : NEventIntroHand
{
    [Authored] public NLobbyMapControl m_map { get; set; } = null!;
    [Authored] public NLobbyMapControl.EMapState m_mapState { get; set; } = NLobbyMapControl.EMapState.Center;

    protected override void OpenIntro(int introId)
    {
        m_map.SetAutoMoveByType(m_mapState);
        base.OpenIntro(introId);
    }
}
