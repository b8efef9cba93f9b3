/*
 * Leads to the arena, the cross-server fights and the team arena. OpenPanel goes through
 * RefreshPanel, so opening and refreshing push the same two points, under the keys that UILobbyMap
 * uses too.
 */
namespace Client.Scene;

/// <summary>The ways to fight other players.</summary>
public sealed class UILuaLobbyMainPVPPanel : NViewBase
{
    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        RefreshPanel();
    }

    public override void RefreshPanel()
    {
        base.RefreshPanel();
        Push("_competitionPonit", NGlobal.MGame.sync_isNewCompetition);
        Push("_apvpPonit", NGlobal.MGame.APvpPackage.IsAttackedAPVP);
    }

    public void OpenArena() => NContainerLobby.Instance?.OpenPVPPanel();

    public void OpenAbroad() => UILuaCrossServerPVPPanel.Show(scoreGame: true);

    public void OpenTeamArena() => UILuaAPVPPanel.Show();
}
