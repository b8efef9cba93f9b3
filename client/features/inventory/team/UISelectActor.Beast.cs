namespace Client.Features;

/// <summary>The guardian beast that goes with the team.</summary>
public sealed partial class UISelectActor
{
    /// <summary>The stand behind the heroes.</summary>
    private const int BeastStand = 4;

    private int _beastShown;

    /// <summary>Mark the places whose heroes it strengthens.</summary>
    [Authored] public Node[] additionParticles { get; set; } = [];

    /// <summary>Glow around a beast whose element is awake, one for each element.</summary>
    [Authored] public Node[] attributeEffects { get; set; } = [];

    /// <summary>The page that it is chosen on, and the mark there while a team goes without one.</summary>
    [Authored] public Node beastsTab { get; set; } = null!;
    [Authored] public Node selectShenShouPoint { get; set; } = null!;

    /// <summary>The chosen one; a tap shows the others.</summary>
    [Authored] public NShenShouIcon beast { get; set; } = null!;
    [Authored] public Node noBeast { get; set; } = null!;

    public int BeastId => team_response.ShenShouId;

    /// <summary>The owner of a room brings the beast for all who fight there.</summary>
    private bool IsOpenShenShou => NGlobal.FunctionList.IsOpenByFunctionType((int)EFunctionType.ShenShou)
        && _kind != TeamKinds.Fair
        && (playerteam != PlayerTeamIndex.PlayerTeam_Mpve || sIntent?.Value<bool>("SelectRoomer") == true)
        && NGlobal.SysConfig.GetIntArrayValue("openShenShouMode")?.Contains((int)playerteam) == true;

    /// <summary>The share of its strength that a beast has left for this team.</summary>
    public float HealthOf(OwnedShenShouInfo owned) => _kind.HealthOf(owned);

    /// <summary>Takes a beast along, or leaves it at home if it was to come.</summary>
    public void SelectShenShou(OwnedShenShouInfo owned)
    {
        if (!CanFight(owned))
        {
            NViewContainerBase.Instance?.OpenCNFormatTips("team_fallen");
            return;
        }

        TakeBeast(owned.ShenshouId == BeastId ? 0 : owned.ShenshouId);
        selectShenShouPoint.SetActive(BeastId == 0);
        ShowTotals();
    }

    private bool CanFight(OwnedShenShouInfo owned) => HealthOf(owned) > 0 && (playerteam != PlayerTeamIndex.PlayerTeam_GuildPve || owned.CanJoinGuildBoss);

    private void SetShenShouSelectId()
    {
        bool open = IsOpenShenShou;
        beastsTab.SetActive(open);
        beast.Node.SetActive(open);
        beast.SetClickDelegate(() => widgetActorIcon.ChangTab(NUIWidgetSelectActor.Beasts));
        var owned = Game.ShenShouPackage.GetOwnedShenShouInfos() ?? [];
        TakeBeast(open && owned.Exists(one => one.ShenshouId == BeastId && CanFight(one)) ? BeastId : 0);
        selectShenShouPoint.SetActive(open && BeastId == 0 && _kind.AsksForBeast && owned.Exists(CanFight));
    }

    private void TakeBeast(int id)
    {
        team_response = team_response.With(team => team.ShenShouId = id);
        noBeast.SetActive(beast.Node.ActiveSelf && id == 0);
        beast.icon?.Node.SetActive(id != 0);
        beast.lvLabel?.Node.SetActive(id != 0);
        beast.starSprite?.Node.SetActive(id != 0);
        if (id != 0)
            beast.Show(id);
        else
            beast.propertyTexture?.Node.SetActive(false);
        ShowEffects(id);
        ShowFigure(id);
    }

    private void ShowEffects(int id)
    {
        var effects = NGlobal.SysShenShouAttributeConfigList;
        int star = Game.ShenShouPackage.GetShenShouStar(id);
        var places = effects.GetShenShouStationAddition(id, star) ?? [];
        for (int i = 0; i < additionParticles.Length; i++)
            additionParticles[i].SetActive(places.Contains(i + 1));

        int element = star >= effects.GetShenShouStarByAttribute(id) ? effects.GetShenShouAttributeByShenShouId(id) : 0;
        for (int i = 0; i < attributeEffects.Length; i++)
            attributeEffects[i].SetActive(i + 1 == element);
    }

    private async void ShowFigure(int id)
    {
        if (id == _beastShown)
            return;

        _beastShown = id;
        Stands.Remove(BeastStand);
        if (id != 0)
            await Stands.Place(BeastStand, id, ToTheViewer);
    }
}
