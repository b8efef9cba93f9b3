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
        var before = m_map.Page;
        m_map.SetAutoMoveByType(m_mapState);
        base.OpenIntro(introId);
        if (m_mapState != before)
            StartRoutine(GlideBack(before));
    }

    private IEnumerator GlideBack(NLobbyMapControl.EMapState before)
    {
        string? home = NContainerLobby.Instance?.TopViewName();
        yield return null;
        while (NContainerLobby.Instance?.IntroIsOpen() == true || Pointer.Touch != null)
            yield return null;

        // The place may be about to open.
        yield return Patience;
        if (NContainerLobby.Instance is { } lobby && lobby.TopViewName() == home && !lobby.IntroIsOpen() && m_map.Page == m_mapState)
            m_map.SetAutoMoveByType(before);
    }
}
