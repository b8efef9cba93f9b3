using System.Globalization;

namespace Client.Features;

/// <summary>The teams that the server keeps, one for each kind of battle.</summary>
public sealed class NDataTeamPackage : NDataPackage
{
    /// <summary>Stands in a team's text where no hero does.</summary>
    private const int Nobody = -1;

    private readonly Dictionary<int, int[]> _wanted = [];

    public Dictionary<PlayerTeamIndex, PlayerTeamResponse> Teams { get; set; } = [];

    /// <summary>The team that fights: the one that was read or written last, unless a mode says otherwise.</summary>
    public PlayerTeamIndex Current { get; set; }

    /// <summary>The heroes of a text such as "1001;1002;1003;".</summary>
    public static List<int> Parse(string info)
    {
        var numbers = new List<int>();
        foreach (var piece in info.Split(';', StringSplitOptions.RemoveEmptyEntries))
        {
            int.TryParse(piece, CultureInfo.InvariantCulture, out int number);
            if (number != Nobody)
                numbers.Add(number);
        }

        return numbers;
    }

    /// <summary>The text that <see cref="Parse"/> reads.</summary>
    public static string Write(IEnumerable<int> numbers) => string.Concat(numbers.Select(static number => number.AsText() + ";"));

    public PlayerTeamResponse? Get(PlayerTeamIndex index) => Teams.GetValueOrDefault(Current = index);

    public void Set(PlayerTeamIndex index, PlayerTeamResponse team) => Teams[Current = index] = team;

    /// <summary>The server has changed them, so they are asked for anew.</summary>
    public void Forget() => Teams.Clear();

    /// <summary>Changes a saved team; heroes and places stay when they aren't given.</summary>
    public void Set(PlayerTeamIndex index, string? players, int teamId, string? positions, int beast) =>
        Set(index, Teams.GetValueOrDefault(index, new()).With(team =>
        {
            team.PlayerCardIds = players ?? team.PlayerCardIds;
            team.PositionInfos = positions ?? team.PositionInfos;
            team.TeamId = teamId;
            team.ShenShouId = beast;
        }));

    public void SetPlaces(PlayerTeamIndex index, IEnumerable<int> places) => Set(index, Teams.GetValueOrDefault(index, new()).With(team =>
        team.PositionInfos = Write(places)));

    public List<int> Heroes(int index) => TrioTeamOf((PlayerTeamIndex)index) is var (type, team)
        ? LevelSceneData.ParseCardStance(NGlobal.MGame.APvpPackage.GetPlayerTeam(type, team))
        : Parse(Get((PlayerTeamIndex)index)?.PlayerCardIds ?? "");

    /// <summary>Where the heroes of a team stand, in their order.</summary>
    public List<int> Places(int index) => Parse(TrioTeamOf((PlayerTeamIndex)index) is var (type, team)
        ? NGlobal.MGame.APvpPackage.GetPlayerStance(type, team)
        : Get((PlayerTeamIndex)index)?.PositionInfos ?? "");

    /// <summary>Whether the server has this very team already.</summary>
    public bool Has(string players, int teamId, int beast) =>
        Teams.Values.Any(team => team.PlayerCardIds == players && team.TeamId == teamId && team.ShenShouId == beast);

    /// <summary>The heroes that the tutorial asks for.</summary>
    public int[]? Wanted(int index) => _wanted.GetValueOrDefault(index);

    public void SetWanted(int index, int[] heroes) => _wanted[index] = heroes;

    /// <summary>The arena that is fought with three teams keeps them itself: those that attack and those that defend, each from 1.</summary>
    public static (int Type, int Team)? TrioTeamOf(PlayerTeamIndex index) => index switch
    {
        >= PlayerTeamIndex.PlayerTeam_APVP_Attack_team1 and <= PlayerTeamIndex.PlayerTeam_APVP_Attack_team3 =>
            (TrioLineup.Attack, index - PlayerTeamIndex.PlayerTeam_APVP_Attack_team1 + 1),
        >= PlayerTeamIndex.PlayerTeam_APVP_Defence_team1 and <= PlayerTeamIndex.PlayerTeam_APVP_Defence_team3 =>
            (TrioLineup.Defence, index - PlayerTeamIndex.PlayerTeam_APVP_Defence_team1 + 1),
        _ => null,
    };

    /// <summary>The other way round.</summary>
    public static PlayerTeamIndex TrioSlot(int type, int team) =>
        (type == TrioLineup.Attack ? PlayerTeamIndex.PlayerTeam_APVP_Attack_team1 : PlayerTeamIndex.PlayerTeam_APVP_Defence_team1) + team - 1;
}
