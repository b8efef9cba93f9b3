namespace Client.Features;

/// <summary>The guardian beast that goes with the team.</summary>
public sealed partial class UISelectActor
{
    /// <summary>A tap takes the next one; after the last nobody goes along.</summary>
    [Authored] public NShenShouIcon beast { get; set; } = null!;
    [Authored] public Node noBeast { get; set; } = null!;

    private static List<OwnedShenShouInfo> Beasts => Game.ShenShouPackage.GetOwnedShenShouInfos() ?? [];

    private void ShowBeast()
    {
        int id = team_response.ShenShouId;
        bool fights = NGlobal.SysConfig.GetIntArrayValue("openShenShouMode")?.Contains((int)playerteam) == true;
        beast.Node.SetActive(fights && Beasts.Count > 0);
        noBeast.SetActive(beast.Node.ActiveSelf && id == 0);
        beast.icon?.Node.SetActive(id != 0);
        if (id != 0)
            beast.Show(id);
        beast.lvLabel?.Node.SetActive(id != 0);
        beast.starSprite?.Node.SetActive(id != 0);
        beast.SetClickDelegate(ChangeBeast);
    }

    private void ChangeBeast()
    {
        int next = Beasts.FindIndex(owned => owned.ShenshouId == team_response.ShenShouId) + 1;
        team_response = team_response.With(team => team.ShenShouId = next < Beasts.Count ? Beasts[next].ShenshouId : 0);
        ShowBeast();
        ShowTotals();
    }
}
