/*
 * Fetches the owned heroes before the teams, whose saved card ids are looked up among them, then
 * opens the map.
 */
namespace Client.Scene;

/// <summary>Expeditions.</summary>
public partial class NContainerLobby
{
    public void OpenJunglingMap() => NRequest.RequestPlayerActorListOwnedCardAfter(() =>
        NGlobal.MGame.JunglingPackage.LoadData(() => ReplaceView("UILuaAutoJungling")));
}
