namespace Client.Features;

/// <summary>
/// Lets the player choose a team before a battle: a hero for each place from the list below. The team that the server
/// has saved is there already.
/// </summary>
public sealed partial class UISelectActor : NViewBase
{
    /// <summary>What those are told who can't fight any more.</summary>
    internal const int WornOut = 368;

    private const string Level = "level", SavedTeam = "SelectData";

    private int[] m_selectIds = [];
    private int canSelectCount;
    private PlayerTeamIndex playerteam;
    private TeamKind _kind = TeamKinds.Of(PlayerTeamIndex.PlayerTeam_None);
    private PlayerTeamResponse team_response = new();
    private NMapInfo? m_mapInfo;
    private NIntent? sIntent;

    [Authored] public NUIWidgetSelectActor widgetActorIcon { get; set; } = null!;

    /// <summary>The list that the heroes are chosen from.</summary>
    [Authored] public ScrollView scrollView { get; set; } = null!;

    /// <summary>The health of the team, which counts for nothing where all heroes are alike.</summary>
    [Authored] public Node health { get; set; } = null!;

    /// <summary>One of each for every place.</summary>
    [Authored] public NActorIconSelect[] selectActors { get; set; } = [];
    [Authored] public Label[] ActorsName { get; set; } = [];
    [Authored] public Node[] selectLocks { get; set; } = [];
    [Authored] public Node[] render3DPoint { get; set; } = [];

    /// <summary>Where heroes can still be put.</summary>
    [Authored] public Node[] freePlaces { get; set; } = [];

    /// <summary>Tells of heroes who may not come along.</summary>
    [Authored] public NUILevelLimitPopup levelLimitPopup { get; set; } = null!;

    [Authored] public Label heading { get; set; } = null!;
    [Authored] public Button gotoBtn { get; set; } = null!;
    [Authored] public Label gotoBtnLabel { get; set; } = null!;

    /// <summary>Tells of the hero whose icon is held; made when it is first needed.</summary>
    public Panel? actorInfoPanel { get; set; }
    public NPlayerInfoGroup? heroInfo { get; set; }

    /// <summary>The player's card in each place; 0 for none.</summary>
    public IReadOnlyList<int> SelectIds => m_selectIds;

    /// <summary>Heroes take their wounds along from battle to battle.</summary>
    public bool KeepsHealth => _kind.KeepsHealth != null;

    private static NManagerGame Game => NGlobal.MGame;

    private PlayerTeamResponse ChosenSoFar => team_response.With(team => team.PlayerCardIds = NDataTeamPackage.Write(m_selectIds));

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        sIntent = data;
        ReturnToLevel();
        playerteam = data?.Value<PlayerTeamIndex>("SelectTeamIndex") ?? PlayerTeamIndex.PlayerTeam_None;
        _kind = data?.Value<bool>("IsFairTest") == true ? TeamKinds.Fair : TeamKinds.Of(playerteam);
        team_response = data?.Value<PlayerTeamResponse>(SavedTeam) ?? new();
        if (_kind.StartsEmpty)
            team_response = team_response.With(static team => (team.PlayerCardIds, team.ShenShouId) = ("", 0));
        Get<Felt>()?.Colour = _kind.Felt;
        heading.Text = NManagerLanguage.TextByKeyAndValue(_kind.Title);
        gotoBtnLabel.Text = NManagerLanguage.TextByKeyAndValue(GoWord);
        m_mapInfo = _kind.Start != null || _kind.IsLimited ? NGlobal.MapInfoList[Game.SelectLevelID] : null;
        bloodObj.SetActive(KeepsHealth);
        health.SetActive(_kind != TeamKinds.Fair);
        ShowRecommendation();
        ShowLimit();
        ShowTeam();
    }

    /// <summary>The heroes may have changed under the panel that lay over this one. Whom the player has chosen stays.</summary>
    public override void RefreshPanel()
    {
        ReturnToLevel();
        team_response = ChosenSoFar;
        ShowTeam();
    }

    public override void ClosePanel()
    {
        Stands.RemoveAll();
        // The way to a hero's page may lead back by opening this one anew.
        sIntent?.Push(SavedTeam, ChosenSoFar);
        base.ClosePanel();
    }

    public override void KeyBack() => BackView();

    public void BackView()
    {
        if (_kind.LeaveQuestion is { } question)
            Views.Ask(NManagerLanguage.TextByKeyAndValue(question), EMessageType.EMT_TWOBTN, GoBack);
        else
            GoBack();
    }

    public bool CheckActorIsSelect(OwnedCardInfo card) => m_selectIds.Contains(card.Id);

    /// <summary>The other team of the same arena that would lose the hero, from 1; 0 for none.</summary>
    public int OtherTeamOf(OwnedCardInfo card) =>
        NDataTeamPackage.TrioTeamOf(playerteam) is var (type, own) && Game.APvpPackage.Lineup(type).TeamOf(card.Id) is var team && team != own ? team : 0;

    public bool IsFull() => canSelectCount != 0 && m_selectIds.Count(static id => id != 0) == canSelectCount;

    /// <summary>Whether the team may go.</summary>
    public bool IsFullUI() => canSelectCount != 0 && (IsSweep ? _allPower >= SweepPower : IsFull() || _kind.OneWillDo && m_selectIds.Any(static id => id != 0));

    public void CheckGotoBtn()
    {
        gotoBtn.ShowReady(IsFullUI());
        Game.UpdateSelectIds((int)playerteam, [.. m_selectIds.Select(id => HeroOf(id)?.ActorId ?? 0)]);
        CheckAddition();
    }

    /// <summary>The chosen heroes as the server writes a team.</summary>
    public string GetPlayerIds() => NDataTeamPackage.Write(m_selectIds.Where(static id => id != 0));

    /// <summary>The share of its health that a hero has left for this team; none if it can't fight.</summary>
    public float HealthOf(OwnedCardInfo hero) => _kind.HealthOf(hero);

    /// <summary>How far its skill is charged; nothing where each battle begins anew.</summary>
    public float? ChargeOf(OwnedCardInfo hero) => _kind.ChargeOf(hero);

    /// <summary>Who may be chosen at all.</summary>
    internal bool IsCandidate(OwnedCardInfo hero) => hero.Level >= _kind.LowestLevel;

    private void ShowTeam()
    {
        // How much health counts depends on the team, and another may have been read last.
        Game.nowPlayerTeam = playerteam;
        widgetActorIcon.InitItem();
        CountPlaces();
        FillPlaces();
        CheckFreeze();
        SetShenShouSelectId();
        widgetActorIcon.ChangTab(Game.IsEnterHireMode && Guests.Count > 0 ? NUIWidgetSelectActor.Guests : 0);
        CheckGotoBtn();
    }

    /// <summary>The team is for the level that was chosen when the panel first opened. Whoever left it for what the heroes lack may have looked at others.</summary>
    private void ReturnToLevel()
    {
        if (sIntent?.Value<LevelChoice>(Level) is { } level)
            Game.Choice = level;
        else
            sIntent?.Push(Level, Game.Choice);
    }

    private void GoBack()
    {
        Game.IsEnterHireMode = false;
        // Who was in a room before, and has only looked at another battle, is there still.
        if (!Game.IsInRoom)
            Game.RoomID = "";
        Views.Back();
        if (playerteam == PlayerTeamIndex.PlayerTeam_Pvp_Defend)
            NForestRoot.Broadcast("_compititionContent2");
        else if (playerteam is PlayerTeamIndex.PlayerTeam_Pvp_Attack or PlayerTeamIndex.PlayerTeam_Cross_Server_Master_Pvp_Attack)
            NForestRoot.Broadcast("_pvpAttackTeam", playerteam);
    }

    private bool CanFight(OwnedCardInfo hero) => HealthOf(hero) > 0 && !IsResting(hero) && !IsForbidden(hero.ActorId);

    private void ShowLimit()
    {
        var limited = _kind.IsLimited && m_mapInfo?.HaveCareerLimit() == true ? m_mapInfo : null;
        levelLimitPopup.SetVisible(limited != null);
        if (limited != null)
            levelLimitPopup.SetInfo(limited);
    }

    private void CountPlaces()
    {
        canSelectCount = _kind.NeedsAll ? _kind.Places : Math.Min(_kind.Places, widgetActorIcon.Heroes.Count(CanFight));
        for (int i = 0; i < selectLocks.Length; i++)
        {
            selectLocks[i].SetActive(_kind.HasLocks && !guestsTab.ActiveSelf && i >= canSelectCount);
            freePlaces[i].SetActive(i < canSelectCount && m_selectIds.ElementAtOrDefault(i) == 0);
        }

        ShowWaysOut();
    }

    public bool IsForbidden(int actorId) => _kind.IsLimited && NGlobal.HeroInfoList[actorId] is { } hero && m_mapInfo?.IsCareerLimit(hero) == true;
}
