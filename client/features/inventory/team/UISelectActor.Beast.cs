namespace Client.Features;

/// <summary>The guardian beast that goes with the team.</summary>
public sealed partial class UISelectActor
{
    /// <summary>The stand behind the heroes.</summary>
    private const int BeastStand = 4;

    private int _beastShown;

    /// <summary>Mark the places whose heroes it strengthens.</summary>
    [Authored] public Node[] additionParticles { get; set; } = [];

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
        ShowFigure(beast.Node.ActiveSelf ? id : 0);
    }

    private async void ShowFigure(int id)
    {
        var places = NGlobal.SysShenShouAttributeConfigList.GetShenShouStationAddition(id, Beasts.Find(owned => owned.ShenshouId == id)?.Star ?? 0) ?? [];
        for (int i = 0; i < additionParticles.Length; i++)
            additionParticles[i].SetActive(places.Contains(i + 1));
        if (id == _beastShown)
            return;

        _beastShown = id;
        Stands.Remove(BeastStand);
        if (id != 0)
            await Stands.Place(BeastStand, id, ToTheViewer);
    }

    private void ChangeBeast()
    {
        int next = Beasts.FindIndex(owned => owned.ShenshouId == team_response.ShenShouId) + 1;
        team_response = team_response.With(team => team.ShenShouId = next < Beasts.Count ? Beasts[next].ShenshouId : 0);
        ShowBeast();
        ShowTotals();
    }
}
