namespace Client.Features;

/// <summary>What waits in a level, and the ways to play it.</summary>
public sealed partial class UILevelInfo : NViewBase
{
    private const int PlentyOfTries = 237, CourageIsFull = 248;

    private int m_levelID;
    private NMapInfo? m_mapInfo;
    private LevelData? level_data;

    /// <summary>Plays left today.</summary>
    private int m_mopupCount;

    [Authored] public Button m_buyButton { get; set; } = null!;
    [Authored] public NEventLevelPlayCount m_levelPlayCount { get; set; } = null!;

    private static NManagerGame Game => NGlobal.MGame;

    private static LevelKind Kind => LevelKinds.Chosen;

    private static NContainerLobby? Lobby => NContainerLobby.Instance;

    /// <summary>All difficulties of a trial or surprise share its plays.</summary>
    private static bool IsCounted => Kind.NoSweep != null;

    private int HeartCount => m_mapInfo?.heartReq ?? 0;

    /// <summary>From the rooms a player can have come to any level, but others join only in these.</summary>
    private bool OpensRoom => Game.IsOnline && (LevelType?)m_mapInfo?.type == LevelType.ELTypeBecome;

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        UpdateLevelInfo(data);
    }

    /// <summary>The player may have got tickets meanwhile, or played the level.</summary>
    public override void RefreshPanel()
    {
        base.RefreshPanel();
        UpdateLevelInfo(NIntent.With(("LevelInfoId", m_levelID.AsText()), ("NetLevelData", Game.LevelDataByLevelId(m_levelID))));
    }

    /// <summary>Takes what the panel is opened with, and what is told when the level's record has changed.</summary>
    public void UpdateLevelInfo(NIntent? data)
    {
        if (!int.TryParse(data?.Value<string>("LevelInfoId"), out int id) || NGlobal.MapInfoList[id] is not { } map)
            return;

        (m_levelID, m_mapInfo, level_data) = (id, map, data!.Value<LevelData>("NetLevelData"));
        Game.SelectLevelID = id;
        int stars = level_data?.Star ?? 0;
        Game.IsNewLevel = level_data != null && stars == 0;
        m_mopupCount = Kind.PlaysLeft(map, level_data);

        Push("_heardReq", map.heartReq);
        Push("_RecommendFight", map.Recommemd_fight_num);
        Push("_levelDesc", map.Description);
        Push("_levelId", id);
        Push("_levelStarNum", map.BossType + 10 * stars);
        Push("_levelStarNum2", stars);
        m_levelPlayCount.SetDailyCountLabel(id, level_data);
        m_buyButton.Node.SetActive(Kind.SellsPlays && m_mopupCount == 0);
        Push("_mopupCount", m_mopupCount);
        Push("_sdCount", Game.StuffInfoPackage.SDCount());
    }

    /// <summary>Leads to the choice of a team, and from there into the battle.</summary>
    public void EnterSelectPerson()
    {
        if (IsCounted && m_mopupCount <= 0 && Game.LevelInfoPackage.IsLevel3Star(m_levelID))
            Views.Tip(NoPlaysLeft);
        else
            Lobby?.CheckHeart(HeartCount, ChooseTeam);
    }

    public void BuyDailyCount()
    {
        if (m_mopupCount >= m_mapInfo?.dailyFreeCount)
            Views.Tip(PlentyOfTries);
        else if (Kind.SellsPlays)
            Lobby?.OnBuyDailyCount(level_data?.DailyBuyCount ?? 0, m_levelID);
    }

    /// <summary>For layouts with a button for it. The panel has none as long as no level takes courage.</summary>
    public void OnBuyCourage_Btn()
    {
        if (Game.syncCourage.CouragePoint < Game.syncCourage.MaxCourage)
            Lobby?.OnBuyCouragePoint();
        else
            Views.Tip(CourageIsFull);
    }

    protected internal override void AskAgain() => RefreshPanel();

    private void ChooseTeam()
    {
        if (Kind.SellsPlays && m_mopupCount <= 0)
            Views.Tip(NoPlaysLeft);
        else if (m_mapInfo is { } map && (OpensRoom ? PlayerTeamIndex.PlayerTeam_Mpve : Kind.Team(map)) is not PlayerTeamIndex.PlayerTeam_None and var team)
            NRequest.RequestPlayerTeam((int)team, OpensRoom);
    }
}
