namespace Client.Features;

/// <summary>The guardian beast that goes with the team.</summary>
public sealed partial class UISelectActor
{
    /// <summary>The stand behind the heroes.</summary>
    private const int BeastStand = 4;

    private const int Nobody = -1;

    /// <summary>The key under which the chosen beast is told.</summary>
    private const string Chosen = "_selectShenShouFighting";

    /// <summary>Nobody until the panel has opened.</summary>
    private int _currentSelectShenShouId = Nobody;
    private int _beastShown;

    /// <summary>Mark the places whose heroes it strengthens.</summary>
    [Authored] public Node[] additionParticles { get; set; } = [];

    /// <summary>Glow around a beast whose element is awake, one for each element.</summary>
    [Authored] public Node[] attributeEffects { get; set; } = [];

    /// <summary>The page that it is chosen on, and the mark there while a team goes without one.</summary>
    [Authored] public Node beastsTab { get; set; } = null!;

    /// <summary>Where the chosen beast shows.</summary>
    [Authored] public Node beastWell { get; set; } = null!;
    [Authored] public Node selectShenShouPoint { get; set; } = null!;

    /// <summary>The chosen one; a tap shows the others.</summary>
    [Authored] public NShenShouIcon beast { get; set; } = null!;
    [Authored] public Node noBeast { get; set; } = null!;

    /// <summary>The beast that goes along; 0 for none.</summary>
    public int BeastId => Math.Max(0, _currentSelectShenShouId);

    /// <summary>The owner of a room brings the beast for all who fight there.</summary>
    private bool IsOpenShenShou => NGlobal.FunctionList.IsOpen(EFunctionType.ShenShou)
        && _kind != TeamKinds.Fair
        && (playerteam != PlayerTeamIndex.PlayerTeam_Mpve || OpensRoom)
        && NGlobal.SysConfig.GetIntArrayValue("openShenShouMode")?.Contains((int)playerteam) == true;

    /// <summary>The share of its strength that a beast has left for this team.</summary>
    public float HealthOf(OwnedShenShouInfo owned) => _kind.HealthOf(owned);

    protected override void Awake()
    {
        base.Awake();
        Node.Get<NTreeRoot>()?.AddListener(Chosen, EventSelectShenShou);
    }

    private bool CanFight(int id) => Game.ShenShouPackage.GetOwnedShenShouInfoById(id) is { } owned && HealthOf(owned) > 0;

    /// <summary>Takes a beast along; whoever was to come already, or can't fight, stays at home.</summary>
    private void EventSelectShenShou(string key, object? data)
    {
        int id = data.AsInt() ?? 0;
        bool isOpening = _currentSelectShenShouId == Nobody;
        _currentSelectShenShouId = id != _currentSelectShenShouId && CanFight(id) ? id : 0;
        team_response = team_response.With(team => team.ShenShouId = BeastId);
        selectShenShouPoint.SetActive(BeastId == 0 && (!isOpening || Reminds()));
        ShowBeast();
        ShowTotals(isOpening);
    }

    /// <summary>Begins with the beast that the team went with the last time.</summary>
    private void SetShenShouSelectId()
    {
        bool open = IsOpenShenShou;
        beastsTab.SetActive(open);
        beastWell.SetActive(open);
        beast.Node.SetActive(open);
        beast.SetClickDelegate(() => widgetActorIcon.ChangTab(NUIWidgetSelectActor.Beasts));
        _currentSelectShenShouId = Nobody;
        Push("_isAddShenShou", 1);
        Push(Chosen, open ? team_response.ShenShouId : 0);
    }

    /// <summary>Where a battle takes its toll, a free place for a beast is worth a hint.</summary>
    private bool Reminds() => IsOpenShenShou && _kind.AsksForBeast && Game.ShenShouPackage.GetOwnedShenShouInfos()?.Exists(owned => HealthOf(owned) > 0) == true;

    private void ShowBeast()
    {
        bool isThere = BeastId != 0;
        noBeast.SetActive(beast.Node.ActiveSelf && !isThere);
        beast.icon?.Node.SetActive(isThere);
        beast.lvLabel?.Node.SetActive(isThere);
        beast.starSprite?.Node.SetActive(isThere);
        if (isThere)
            beast.Show(BeastId);
        else
            beast.propertyTexture?.Node.SetActive(false);
        SetAdditionParticle(BeastId);
        SetAttributeEffectShow(BeastId);
        ShowFigure(BeastId);
    }

    private void SetAdditionParticle(int selectShenShouId)
    {
        var places = Game.ShenShouPackage.GetShenShouStationAddition(selectShenShouId) ?? [];
        for (int i = 0; i < additionParticles.Length; i++)
            additionParticles[i].SetActive(places.Contains(i + 1));
    }

    private void SetAttributeEffectShow(int shenShouId)
    {
        var effects = NGlobal.SysShenShouAttributeConfigList;
        bool isAwake = Game.ShenShouPackage.GetShenShouStar(shenShouId) >= effects.GetShenShouStarByAttribute(shenShouId);
        int element = isAwake ? effects.GetShenShouAttributeByShenShouId(shenShouId) : 0;
        for (int i = 0; i < attributeEffects.Length; i++)
            attributeEffects[i].SetActive(i + 1 == element);
    }

    /// <summary>Each beast says how high it stands behind the heroes and how large.</summary>
    private async void ShowFigure(int id)
    {
        if (id == _beastShown)
            return;

        _beastShown = id;
        Stands.Remove(BeastStand);
        if (NGlobal.ShenShouInfoList[id] is not { } row)
            return;

        if (row.UISelectActorCoordinate is [var height, var scale, ..])
        {
            var stand = render3DPoint[BeastStand];
            stand.LocalPosition = stand.LocalPosition with { Y = height.AsFloat() };
            stand.LocalScale = new(scale.AsFloat());
        }

        await Stands.Place(BeastStand, id, ToTheViewer, EAnimState.EAS_Spawn01);
    }
}
