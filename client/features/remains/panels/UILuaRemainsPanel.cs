/*
 * Shows the state of a running crossing and plays the search of a cell. OpenPanel draws everything
 * once from the shared remains package; after that the listeners from Start redraw single parts,
 * mostly by reading the package again, so it has to be up to date before an event is sent. Search
 * is the exception: it takes its cell and result from the event and hands the result to the map
 * once the bar has run.
 */
namespace Client.Features;

/// <summary>What lies over the map: energy, health, what was found to wear, and the way out.</summary>
public sealed class UILuaRemainsPanel : NViewBase
{
    private const float SearchTime = 1.2f;

    [Authored] public Node exploreSlider { get; set; } = null!;
    [Authored] public Bar searched { get; set; } = null!;
    [Authored] public Bar blood { get; set; } = null!;
    [Authored] public NActorIcon hero { get; set; } = null!;
    [Authored] public Node weaponIcon { get; set; } = null!;
    [Authored] public Node shoesIcon { get; set; } = null!;

    private static NDataRemainsPackage State => NGlobal.MGame.RemainsPackage;

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        Push("_levelName", NGlobal.NDataRemainsLevelList.GetRemainsLevelNameById(State.LevelId));
        Push("_heroName", NManagerGame.HeroName(State.Fight_MyActorId));
        hero.SetActorInfo(State.Fight_MyActorId);
        ShowEnergy(State.Energy);
        ShowHealth();
        ShowFinds();
    }

    /// <summary>Back to the lobby. The map stays as it is.</summary>
    public void Leave() => Views.Ask(
        NManagerLanguage.TextByKeyAndValue("remains_leave"), EMessageType.EMT_TWOBTN, static () => NGlobal.MScene.OpenLobbyScene());

    public void BuyEnergy()
    {
        // A cost of 0 means that no more energy can be bought, not that it is free.
        if (State.SyncBuyEnergyCost == 0)
        {
            Views.Tip("remains_energy_sold_out");
            return;
        }

        Views.Ask(
            NManagerLanguage.TextByKeyAndValue("remains_buy_energy", State.SyncBuyEnergyCost), EMessageType.EMT_TWOBTN,
            static () => NRequest.RequestRemainsEnergy(State.LevelId, static energy => NGlobal.MRemainsTerrain?.SetEnergy(energy)));
    }

    protected override void Start()
    {
        // Energy comes with the event itself, unlike health and finds, which are read from the
        // package; data that isn't a number shows as 0.
        Hear("_updateEnergy", data => ShowEnergy(data.AsInt() ?? 0));
        Hear("refreshBlood", _ => ShowHealth());
        Hear("showWeapon", _ => ShowFinds());
        Hear("showShoes", _ => ShowFinds());
        Hear("showExploreSlider", Search);
    }

    private void Hear(string key, Action<object?> show) => TreeRoot?.AddListener(key, (_, data) => show(data));

    private void ShowEnergy(int energy) => Push("_energy", energy);

    private void ShowHealth()
    {
        int whole = State.Fight_MyFightNum;
        // A total of 0 would divide by zero, so the bar is then empty. The cast comes before the
        // division: 30 of 120 gives 0.25, where whole numbers would give 0.
        blood.Value = whole == 0 ? 0 : (float)State.Fight_MyBlood / whole;
        Push("_bloodValue", $"{State.Fight_MyBlood}/{whole}");
        Push("_power", whole);
    }

    private void ShowFinds()
    {
        weaponIcon.SetActive(State.WeaponId != 0);
        shoesIcon.SetActive(State.ShoesId != 0);
        Push("_weaponGain", State.WeaponId == 0 ? "" : $"+{State.Add_Fight}%");
        Push("_shoesGain", State.ShoesId == 0 ? "" : $"-{State.Reduce_Energy}");
        ShowHealth();
    }

    /// <summary>Fills the bar over the cell that is searched, and then shows what was found.</summary>
    private void Search(object? data)
    {
        // Without the map or its view container there is nowhere to place the bar, and the result
        // isn't handled either.
        if (data is not NIntent found || NGlobal.MRemainsTerrain is not { } map || NContainerRemains.Instance is not { } views)
            return;

        int index = found.Value<int>("index");
        // The cell's position is local to the terrain, so it goes to world space first and from
        // there to the interface. The slider keeps its own Z, and with it its depth.
        var place = views.WorldToNGUIPoint(map.m_terrainParent.ToWorld(map.GetTerrainPosition(index)));
        exploreSlider.Position = new(place.X, place.Y, exploreSlider.Position.Z);
        exploreSlider.SetActive(true);
        StartRoutine(Fill());

        System.Collections.IEnumerator Fill()
        {
            // What is found belongs to the cell that was tapped last.
            using (new TouchLock())
            {
                // Runs one step per frame: after 0.6 of the 1.2 seconds the bar is half full.
                // Touches stay locked until the loop ends, and are released before the result is
                // handled.
                for (float time = 0; time < SearchTime; time += Time.Delta)
                {
                    searched.Value = time / SearchTime;
                    yield return null;
                }
            }

            exploreSlider.SetActive(false);
            var info = found.Value<NDataRemainsEventInfo>("eventInfo");
            map.EventResultHandle(info);
            // A missing event info compares as null, not as 0, so the cell isn't marked as
            // explored then.
            if (info?.Result == 0)
                map.CreateExplored(index);
            if (found.Value<string>("tipStr") is { Length: > 0 } tip)
                views.OpenTips(tip);
        }
    }
}
