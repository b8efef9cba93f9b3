namespace Client.Features;

/// <summary>The arena in which the others needn't be there. It is fought with three teams.</summary>
public sealed class NDataAPVPPackage : NDataPackage
{
    private readonly ArenaLineup _attack = new();
    private readonly ArenaLineup _defence = new();

    /// <summary>The rewards that wait, by their ids.</summary>
    public HashSet<int> SyncAPvpAwardsId { get; } = [];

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

    /// <summary>The season, in seconds of the server's clock.</summary>
    public int StartTimeAPVP { get; set; }
    public int EndTimeAPVP { get; set; }

    public List<int> GetAttackPlayerTeamIds(int teamIndex) => NManagerGame.ParsePlayerTeam(GetPlayerTeam(ArenaLineup.Attack, teamIndex));

    public List<int> GetDefendPlayerTeamIds(int teamIndex) => NManagerGame.ParsePlayerTeam(GetPlayerTeam(ArenaLineup.Defence, teamIndex));

    /// <summary>The heroes of a team, as the server writes them; teams count from 1.</summary>
    public string GetPlayerTeam(int type, int teamIndex) => Lineup(type).Teams.ElementAtOrDefault(teamIndex - 1) ?? "";

    public void UpdatePlayerTeam(int type, int teamIndex, string team) => Lineup(type).Set(Lineup(type).Teams, teamIndex, team);

    /// <summary>Where they stand.</summary>
    public string GetPlayerStance(int type, int teamIndex) => Lineup(type).Stances.ElementAtOrDefault(teamIndex - 1) ?? "";

    public void UpdatePlayerStance(int type, int teamIndex, string stances) => Lineup(type).Set(Lineup(type).Stances, teamIndex, stances);

    private ArenaLineup Lineup(int type) => type == ArenaLineup.Attack ? _attack : _defence;
}
