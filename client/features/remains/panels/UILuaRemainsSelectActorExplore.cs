/*
 * Puts together the team for a map and enters it. OpenPanel lists the strongest cards and restores
 * the saved team from them; Offer binds an icon to a hero, and a tap on it runs Toggle, which
 * changes _chosen and redraws. Go renews the cards, then requests the map, and Enter writes the
 * reply into the shared remains package before it opens the scene, which works from that package.
 */
namespace Client.Features;

/// <summary>Lets the player choose who crosses a map of the remains. The first one walks, the others lend their strength.</summary>
public sealed class UILuaRemainsSelectActorExplore : NViewBase
{
    private const int Places = 4;

    private readonly List<OwnedCardInfo> _chosen = [];
    private List<OwnedCardInfo> _heroes = [];
    private PlayerTeamResponse _team = new();
    private int _level;

    [Authored] public NActorIcon[] places { get; set; } = [];
    [Authored] public NActorIconSelect[] heroes { get; set; } = [];

    private static NDataRemainsPackage State => NGlobal.MGame.RemainsPackage;

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        _level = data?.Value<int>("levelId") ?? 0;
        _team = data?.Value<PlayerTeamResponse>("team") ?? new();
        // No more heroes are kept than there are icons, so heroes[i] and _heroes[i] belong
        // together throughout.
        _heroes = [.. NGlobal.MGame.CardInfoPackage.GetOwnedCards().OrderByDescending(static hero => hero.FightNum).Take(heroes.Length)];
        _chosen.Clear();
        foreach (int id in NManagerGame.ParsePlayerTeam(_team.PlayerCardIds))
        {
            // A saved member who is no longer owned, or is too weak to be listed, drops out of the
            // team here.
            if (_heroes.Find(hero => hero.Id == id) is { } hero)
                _chosen.Add(hero);
        }

        for (int i = 0; i < heroes.Length; i++)
        {
            heroes[i].Node.SetActive(i < _heroes.Count);
            if (i < _heroes.Count)
                Offer(heroes[i], _heroes[i]);
        }

        Draw();
    }

    public void Go()
    {
        if (_chosen.Count == 0)
        {
            Views.Tip("remains_nobody");
            return;
        }

        // The server is sent the ids of the cards, while Enter stores the ids of the actors; the
        // two must not be mixed up.
        string ids = NDataTeamPackage.Write(_chosen.Select(static hero => hero.Id));
        // The map counts with the team's strength, to which a guild may have added since the heroes were last read.
        NGlobal.MGame.CardInfoPackage.Renew(() => NRequest.RequestRemainsMap(_level, new() { PlayerCardIds = ids, TeamId = _team.TeamId }, Enter));
    }

    private static int Power(IEnumerable<OwnedCardInfo> team) => (int)team.Sum(static hero => hero.FightNum);

    private void Enter(EnterRemainsMapResponse map)
    {
        // Nobody could take a step from a place that isn't on the map.
        if (NGlobal.DataRemainsTerrainList.GetCubeDataByLevelId(map.MapId, map.Index) is null)
        {
            Views.Tip("jungling_closed");
            return;
        }

        // An id without an entry in the list, as when nothing is worn, gives a bonus of 0.
        var events = NGlobal.NDataRemainsEventInfoList;
        (State.Add_Fight, State.Reduce_Energy) = (events[map.WeaponId]?.EquipmentAdd ?? 0, events[map.ArmorsId]?.EquipmentAdd ?? 0);
        // _chosen still holds the cards as they were when the panel opened, so each is looked up
        // again by its id to count the renewed strength. Cards that are gone add nothing.
        int power = Power(_chosen.Select(static hero => NGlobal.MGame.CardInfoPackage.GetOwnedCardInfoById(hero.Id)).OfType<OwnedCardInfo>());
        State.InitRemainsData(Wire.Encode(map), NDataTeamPackage.Write(_chosen.Select(static hero => hero.ActorId)), 0, power, _level);
        // Health starts at the full fight number, so the bar over the map begins full.
        State.Fight_MyBlood = State.Fight_MyFightNum;
        NGlobal.MGame.SelectLevelType = LevelType.ELTypeRemains;
        NGlobal.MScene.OpenRemainsScene();
    }

    private void Offer(NActorIcon icon, OwnedCardInfo hero)
    {
        icon.SetActorInfo(hero);
        var hold = icon.Node.GetOrAdd<NRemainsIconSelect>();
        (hold.actorId, hold.father) = (hero.ActorId, Node);
        hold.SetClickDelegate(() => Toggle(hero));
    }

    private void Toggle(OwnedCardInfo hero)
    {
        // Remove reports whether the hero was in the team, so one tap serves both ways, and the
        // limit matters just for adding. From A, B, C a tap on A leaves B, C; another puts A last,
        // which changes who is first.
        if (!_chosen.Remove(hero))
        {
            if (_chosen.Count == Places)
            {
                Views.Tip("team_full");
                return;
            }

            _chosen.Add(hero);
        }

        Draw();
    }

    private void Draw()
    {
        for (int i = 0; i < places.Length; i++)
        {
            places[i].Node.SetActive(i < _chosen.Count);
            if (i < _chosen.Count)
                Offer(places[i], _chosen[i]);
        }

        for (int i = 0; i < Math.Min(heroes.Length, _heroes.Count); i++)
            heroes[i].SetSelect(_chosen.Contains(_heroes[i]));
        Push("_teamPower", Power(_chosen));
        // The wanted strength is for comparison; Go doesn't hold the team to it.
        Push("_wantedPower", NGlobal.NDataRemainsLevelList[_level]?.LimitPower);
    }
}
