namespace Client.Features;

/// <summary>The arena that is fought with three teams, as the server has last told of it.</summary>
public sealed partial class NDataAPVPPackage : NDataPackage
{
    private readonly TrioLineup _attack = new();
    private readonly TrioLineup _defence = new();

    /// <summary>The server's mark of the fight that is under way; empty when there is none.</summary>
    internal string CompetitionSign { get; set; } = "";

    /// <summary>The rewards that wait: their ids, each with a 1.</summary>
    public Dictionary<int, int> SyncAPvpAwardsId { get; } = [];

    /// <summary>Whom the player can challenge.</summary>
    public IReadOnlyList<APVPCompetitor> Competitors { get; private set; } = [];

    /// <summary>Whom a script has chosen among them.</summary>
    public long SelectUserId { get; set; }
    public IReadOnlyList<APvpHistory> APvpHistoryList { get; set; } = [];

    /// <summary>What the player's place has brought and nobody has taken yet.</summary>
    public IReadOnlyList<CommonItem> CumulativeRewards { get; private set; } = [];

    public bool IsAttackedAPVP
    {
        get;
        set
        {
            field = value;
            NForestRoot.Broadcast("_apvpPonit", value);
        }
    }

    /// <summary>The player's place; 0 until the arena was opened.</summary>
    public int CurRank { get; set; }
    public int APVPMaxRank { get; set; }

    /// <summary>The season, in seconds of the server's clock.</summary>
    public int StartTimeAPVP { get; set; }
    public int EndTimeAPVP { get; set; }

    public int TodayBuyCount { get; set; }
    public int TodayCompetitionedNum { get; set; }
    public int FreshCount { get; set; }

    /// <summary>When the next fight can begin, by the server's clock; it is set to the seconds until then.</summary>
    public int SyncTimer
    {
        get;
        set => field = NGlobal.MGame.ServerTime() + value;
    }

    public int LeftTimer() => Math.Max(0, SyncTimer - NGlobal.MGame.ServerTime());

    /// <summary>The next full hour of the server's clock on the wall; some zones are half an hour off.</summary>
    public int GetNextHourTime() => NGlobal.MGame.ServerTime() - NGlobal.MGame.ServerDayTime() % NConstValue.OneHour + NConstValue.OneHour;

    /// <summary>The seconds until then.</summary>
    public int SubLeftTime() => Math.Max(0, GetNextHourTime() - NGlobal.MGame.ServerTime());

    public List<NRewardItemData> GetCumulativeRewardList() =>
        [.. CumulativeRewards.Select(NRewardItemData.Of)];

    public bool WaitTimerIsOver() => LeftTimer() == 0;

    public void InitData(OpenAPVPPageResponse page)
    {
        IntiAPvpCompetitor(page.ApvpCompetitors);
        InitSyncRankingAwards(page.SyncRankingAwardResponse?.RankingAwardId ?? []);
        InitRewardsList(page.GetCumulativeReward);
        (CurRank, FreshCount, SyncTimer) = (page.CurrentRank, page.TodayFreshCount, page.LeftCDSec);
        (TodayBuyCount, TodayCompetitionedNum) = (page.TodayBuyCount, page.TodaycompetitionedNum);
        _attack.Take(page.MyActackTeamActors ?? new());
        _defence.Take(page.MyDefendTeamActors ?? new());
    }

    public void IntiAPvpCompetitor(IReadOnlyList<APVPCompetitor> list) => Competitors = list;

    public void InitSyncRankingAwards(IEnumerable<int> ids)
    {
        SyncAPvpAwardsId.Clear();
        foreach (int id in ids)
            SyncAPvpAwardsId[id] = 1;
    }

    public void InitRewardsList(IReadOnlyList<CommonItem> items) => CumulativeRewards = items;

    public void ClearRewardsList() => CumulativeRewards = [];

    public override void ClearData()
    {
        base.ClearData();
        TodayBuyCount = 0;
    }

    public List<int> GetAttackPlayerTeamIds(int teamIndex) => LevelSceneData.ParseCardStance(GetPlayerTeam(TrioLineup.Attack, teamIndex));

    public List<int> GetDefendPlayerTeamIds(int teamIndex) => LevelSceneData.ParseCardStance(GetPlayerTeam(TrioLineup.Defence, teamIndex));

    /// <summary>The heroes of a team, as the server writes them; teams count from 1.</summary>
    public string GetPlayerTeam(int type, int teamIndex) => Lineup(type).Teams.ElementAtOrDefault(teamIndex - 1) ?? "";

    public void UpdatePlayerTeam(int type, int teamIndex, string team) => TrioLineup.Set(Lineup(type).Teams, teamIndex, team);

    /// <summary>The places of a team's heroes on the field.</summary>
    public string GetPlayerStance(int type, int teamIndex) => Lineup(type).Stances.ElementAtOrDefault(teamIndex - 1) ?? "";

    public void UpdatePlayerStance(int type, int teamIndex, string stances) => TrioLineup.Set(Lineup(type).Stances, teamIndex, stances);

    /// <summary>Their guardian beast, 0 for none.</summary>
    public int GetShenShou(int type, int teamIndex) => Lineup(type).ShenShou.ElementAtOrDefault(teamIndex - 1);

    public void UpdateShenShou(int type, int teamIndex, int id) => TrioLineup.Set(Lineup(type).ShenShou, teamIndex, id);

    /// <param name="rankDown">The last rank that the award is for.</param>
    public int GetAPvpAwardStateById(int rankDown, int awardId) =>
        rankDown < NGlobal.MGame.playerInfo.APVPMaxRank ? AwardState.NotReached : SyncAPvpAwardsId.ContainsKey(awardId) ? AwardState.Waits : AwardState.Taken;

    internal TrioLineup Lineup(int type) => type == TrioLineup.Attack ? _attack : _defence;
}
