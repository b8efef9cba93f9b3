namespace Client.Features;

/// <summary>What scripts can ask of the arena besides.</summary>
public sealed partial class NDataAPVPPackage
{
    /// <summary>What the rewards that were taken have brought, once <see cref="SetAllMoney"/> has counted it.</summary>
    public int AddRmb { get; set; }
    public int AddGlod { get; set; }
    public int AddCurrency { get; set; }

    /// <summary>Which page a script has open.</summary>
    public int ViewIndex { get; set; }

    /// <summary>The season runs.</summary>
    public bool APVPIsStart() => NGlobal.MGame.ServerTime() is var now && StartTimeAPVP <= now && now <= EndTimeAPVP;

    public List<APVPCompetitor> GetAPVPCompetitors() => [.. Competitors];

    public APVPCompetitor? GetAPvpCompetitiorByUseId(long userId) => Competitors.FirstOrDefault(rival => rival.UserId == userId);

    public int GetAPVPCompetitorRank(long userId) => GetAPvpCompetitiorByUseId(userId)?.CurrentRank ?? 0;

    /// <param name="teamIndex">From 1.</param>
    public List<CompetitorActor> GetCompetitorTeam(long userId, int teamIndex) =>
        [.. GetAPvpCompetitiorByUseId(userId) is { } rival ? TrioInfo.TeamsOf(rival).ElementAtOrDefault(teamIndex - 1) ?? [] : []];

    /// <summary>An empty record for a team without a guardian beast.</summary>
    public CompetitorShenShou? GetCompetitorShenShou(long userId, int teamIndex) =>
        GetCompetitorShenShouTeamByUserId(userId, teamIndex) ?? (teamIndex is >= 1 and <= 3 && GetAPvpCompetitiorByUseId(userId) != null ? new() : null);

    public CompetitorShenShou? GetCompetitorShenShouTeamByUserId(long userId, int teamIndex) =>
        GetAPvpCompetitiorByUseId(userId) is { } rival ? TrioInfo.BeastsOf(rival).ElementAtOrDefault(teamIndex - 1) : null;

    /// <summary>The teams, from 1, and the guardian beasts that go with them.</summary>
    public string GetAttackPlayerTeam(int teamIndex) => GetPlayerTeam(TrioLineup.Attack, teamIndex);

    public string GetDefendPlayerTeam(int teamIndex) => GetPlayerTeam(TrioLineup.Defence, teamIndex);

    public int GetAttackShenShou(int teamIndex) => GetShenShou(TrioLineup.Attack, teamIndex);

    public int GetDefendShenShou(int teamIndex) => GetShenShou(TrioLineup.Defence, teamIndex);

    /// <summary>Older scripts ask by these names.</summary>
    public List<CompetitorActor> GetCompetitorActorTeamByUserId(long userId, int teamIndex) => GetCompetitorTeam(userId, teamIndex);

    public int GetAttackShenShouId(int teamIndex) => GetAttackShenShou(teamIndex);

    public int GetDefendShenShouId(int teamIndex) => GetDefendShenShou(teamIndex);

    public void UpdateAttackPlayerTeam(int teamIndex, string team) => UpdatePlayerTeam(TrioLineup.Attack, teamIndex, team);

    public void UpdateDefendPlayerTeam(int teamIndex, string team) => UpdatePlayerTeam(TrioLineup.Defence, teamIndex, team);

    public void UpdateAttackShenShou(int teamIndex, int id) => UpdateShenShou(TrioLineup.Attack, teamIndex, id);

    public void UpdateDefendShenShou(int teamIndex, int id) => UpdateShenShou(TrioLineup.Defence, teamIndex, id);

    public bool GetAPvpAwardBtnPoint() => SyncAPvpAwardsId.Count > 0;

    public List<APvpHistory> GetAPvpHistoryList() => [.. APvpHistoryList];

    /// <summary>Two teams of the same kind change places on the field.</summary>
    public void ExchangePlayerStance(int type, int teamIndex1, int teamIndex2)
    {
        string first = GetPlayerStance(type, teamIndex1);
        UpdatePlayerStance(type, teamIndex1, GetPlayerStance(type, teamIndex2));
        UpdatePlayerStance(type, teamIndex2, first);
    }

    public void SetAllMoney(int rankType) => (AddRmb, AddGlod, AddCurrency) = (
        TakenAwards.Sum(rankType, CommonAwardType.RMB), TakenAwards.Sum(rankType, CommonAwardType.GOLD), TakenAwards.Sum(rankType, CommonAwardType.APVP_CURRENCY));
}
