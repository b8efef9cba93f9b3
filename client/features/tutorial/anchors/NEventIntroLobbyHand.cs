using System.Collections;

namespace Client.Features;

/// <summary>Lets the guide point at a place of the lobby's map, which glides there, and back if the player doesn't follow.</summary>
public sealed class NEventIntroLobbyHand : NEventIntroHand
{
    private const float Patience = 1;

    [Authored] public NLobbyMapControl m_map { get; set; } = null!;
    [Authored] public NLobbyMapControl.EMapState m_mapState { get; set; } = NLobbyMapControl.EMapState.Center;

    protected override void OpenIntro(int introId)
    {
        m_map.SetAutoMoveByType(m_mapState);
        base.OpenIntro(introId);
        if (m_mapState != NLobbyMapControl.EMapState.Center)
            StartRoutine(GlideBack());
    }

    private IEnumerator GlideBack()
    {
        string? home = NContainerLobby.Instance?.TopViewName();
        yield return null;
        while (NContainerLobby.Instance?.IntroIsOpen() == true || Pointer.Touch != null)
            yield return null;

        // The place may be about to open.
        yield return Patience;
        if (NContainerLobby.Instance?.TopViewName() == home && m_map.Page == m_mapState)
            m_map.SetAutoMoveByType(NLobbyMapControl.EMapState.Center);
    }
}
