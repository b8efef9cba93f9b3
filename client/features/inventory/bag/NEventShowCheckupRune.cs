/*
 * Opens the rune panel through a script call whose argument comes from the chosen item's quality:
 * 30 gives 1, 40 gives 2, anything else 0.
 */
namespace Client.Features;

/// <summary>Leads to where runes are identified.</summary>
public sealed class NEventShowCheckupRune : BagButton
{
    public void ShowCheckupRunePanel()
    {
        int quality = NGlobal.SysItemInfoList[NGlobal.MGame.StuffInfoPackage.GetStuffInfo(Chosen)?.ItemId ?? 0]?.Quality ?? 0;
        NContainerLobby.Instance?.CallScript("OpenCheckupRunePanel", quality switch { 30 => 1, 40 => 2, _ => 0 });
    }
}
