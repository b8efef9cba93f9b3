using System.Globalization;

namespace Client.Game;

/// <summary>The teams that the server keeps for each kind of battle, and the heroes that are only hired.</summary>
public sealed partial class NManagerGame
{
    /// <summary>Stands in a team's text where no hero does.</summary>
    private const int Nobody = -1;

    private readonly Dictionary<int, int[]> m_selectIds = [];
    private readonly Dictionary<PlayerTeamIndex, PlayerTeamResponse> playerTeamDict = [];
    private Dictionary<int, TSVector> m_vAttackPos = [];
    private Dictionary<int, TSVector> m_vDefencePos = [];

    /// <summary>The team that fights: the one that was read or written last, unless a mode says otherwise.</summary>
    public PlayerTeamIndex nowPlayerTeam { get; set; }

    public GodRoadResponse? godRoadCacheData { get; set; }

    public List<MercenaryInfo> godRoadMercenaryInfos { get; } = [];
    public List<MercenaryInfo> demonTowerMercenaryInfo { get; } = [];

    /// <summary>The heroes whom a level lends.</summary>
    public List<MercenaryInfo> pveMercenaryInfos { get; } = [];

    /// <summary>The team of a battle with a lent hero.</summary>
    public List<OwnedCardInfo> PveMercenaryCardList { get; } = [];

    /// <summary>A hired hero has fought already.</summary>
    public bool IsHavaUseSpecial { get; set; }
    public bool IsEnterHireMode { get; set; }
    public bool IsFailInSiegeBattle { get; set; }

    /// <summary>The places of each side's formation on the field, by their number.</summary>
    public IReadOnlyDictionary<int, TSVector> AttackPos => m_vAttackPos.Count > 0 ? m_vAttackPos : m_vAttackPos = StanceGrid.AttackPos();
    public IReadOnlyDictionary<int, TSVector> DefencePos => m_vDefencePos.Count > 0 ? m_vDefencePos : m_vDefencePos = StanceGrid.DefencePos();

    /// <summary>The heroes of a text such as "1001;1002;1003;".</summary>
    public static List<int> ParsePlayerTeam(string info)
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

    public PlayerTeamResponse? GetPlayerTeam(PlayerTeamIndex index)
    {
        nowPlayerTeam = index;
        return playerTeamDict.GetValueOrDefault(index);
    }

    public void SetPlayerTeam(PlayerTeamIndex index, PlayerTeamResponse response)
    {
        nowPlayerTeam = index;
        playerTeamDict[index] = response;
    }

    /// <summary>Changes a saved team; heroes and places stay when they aren't given.</summary>
    public void SetPlayerTeam(PlayerTeamIndex index, string? players, int teamid, string? positions, int shenShouId) =>
        SetPlayerTeam(index, playerTeamDict.GetValueOrDefault(index, new()).With(team =>
        {
            team.PlayerCardIds = players ?? team.PlayerCardIds;
            team.PositionInfos = positions ?? team.PositionInfos;
            team.TeamId = teamid;
            team.ShenShouId = shenShouId;
        }));

    public void SetPlayerTeamToLua(PlayerTeamIndex index, string? players, int teamid, string? positions, int shenShouId) =>
        SetPlayerTeam(index, players, teamid, positions, shenShouId);

    public List<int> GetPlayerTeamCards(int index) => ParsePlayerTeam(ArenaTeam(index) is var (type, team)
        ? APvpPackage.GetPlayerTeam(type, team)
        : GetPlayerTeam((PlayerTeamIndex)index)?.PlayerCardIds ?? "");

    /// <summary>Where the heroes of a team stand, in their order.</summary>
    public List<int> GetPlayerTeamStance(int index) => ParsePlayerTeam(ArenaTeam(index) is var (type, team)
        ? APvpPackage.GetPlayerStance(type, team)
        : GetPlayerTeamPositionInfosByIndex(index));

    public string GetPlayerTeamPositionInfosByIndex(int index) => GetPlayerTeam((PlayerTeamIndex)index)?.PositionInfos ?? "";

    public void SetPlayerTeamStance(int index, List<int> stance)
    {
        var positions = string.Concat(stance.Select(place => place.ToString(CultureInfo.InvariantCulture) + ";"));
        var team = playerTeamDict.GetValueOrDefault((PlayerTeamIndex)index, new());
        SetPlayerTeam((PlayerTeamIndex)index, team.With(t => t.PositionInfos = positions));
    }

    /// <summary>Whether the server has this very team already.</summary>
    public bool ChangePlayerTeam(string players, int teamid, int shenShouId) => playerTeamDict.Values.Any(team =>
        team.PlayerCardIds == players && team.TeamId == teamid && team.ShenShouId == shenShouId);

    /// <summary>Remembers the heroes that the tutorial asks for.</summary>
    public void UpdateSelectIds(int playerTeamIndex, int[] value) => m_selectIds[playerTeamIndex] = value;

    public int[]? SelectIdsByTeamIndex(int playerTeamIndex) => m_selectIds.GetValueOrDefault(playerTeamIndex);

    /// <summary>The heroes whom the guild offers for a mode, or only the hired one.</summary>
    public List<MercenaryInfo> GuestsFor(GuildMercenaryIndex mode) => mode switch
    {
        GuildMercenaryIndex.GODROAD_MER => godRoadMercenaryInfos,
        GuildMercenaryIndex.DEMONTOWER_MER => demonTowerMercenaryInfo,
        _ => [],
    };

    public void ClearDemonTowerMercenaryInfo() => demonTowerMercenaryInfo.Clear();

    public void AddDemonTowerMercenaryInfo(MercenaryInfo info) => demonTowerMercenaryInfo.Add(info);

    public void ClearPveCardList() => PveMercenaryCardList.Clear();

    public void AddPveCardList(OwnedCardInfo cardInfo) => PveMercenaryCardList.Add(cardInfo);

    public void ClearPveMercenaryInfos() => pveMercenaryInfos.Clear();

    /// <summary>Offers the heroes that a level lends.</summary>
    public void SetPveMercenaryInfosByLevel(int levelID)
    {
        pveMercenaryInfos.Clear();
        int pool = NGlobal.DataHireHeroStageInfoList.GetPoolByLevel(levelID);
        pveMercenaryInfos.AddRange(NGlobal.DataHireHeroInfoList.GetHeroListByIndex(pool)
            .Select(card => new MercenaryInfo { OwnedCardInfo = card, PayGold = 0 }));
    }

    public void ChooseCardForPveMercenary(OwnedCardInfo card)
    {
        pveMercenaryInfos.Clear();
        pveMercenaryInfos.Add(new() { OwnedCardInfo = card, IsMercenary = true });
    }

    /// <summary>Whether the chosen level lends heroes to this player.</summary>
    public bool isFitHireBattle()
    {
        var config = NGlobal.SysConfig;
        return playerInfo.Level <= config.GetIntConfigValue("HireHeroLimitLevel")
            && playerInfo.Level >= config.GetIntConfigValue("HireHeroLimitLevel2")
            && config.GetIntConfigValue("HireHero") == 1
            && (NGlobal.DataHireHeroStageInfoList.isHireLevel(SelectLevelID) || !IsHavaUseSpecial);
    }

    /// <summary>The arena that is fought with three teams keeps them itself.</summary>
    private static (int Type, int Team)? ArenaTeam(int index) => (PlayerTeamIndex)index switch
    {
        >= PlayerTeamIndex.PlayerTeam_APVP_Attack_team1 and <= PlayerTeamIndex.PlayerTeam_APVP_Attack_team3 =>
            (ArenaLineup.Attack, index - (int)PlayerTeamIndex.PlayerTeam_APVP_Attack_team1 + 1),
        >= PlayerTeamIndex.PlayerTeam_APVP_Defence_team1 and <= PlayerTeamIndex.PlayerTeam_APVP_Defence_team3 =>
            (ArenaLineup.Defence, index - (int)PlayerTeamIndex.PlayerTeam_APVP_Defence_team1 + 1),
        _ => null,
    };

    private void ForgetTeams()
    {
        godRoadCacheData = null;
        IsHavaUseSpecial = IsEnterHireMode = IsFailInSiegeBattle = false;
        IsChangeTreasure = true;
        m_selectIds.Clear();
        PveMercenaryCardList.Clear();
        playerTeamDict.Clear();
        godRoadMercenaryInfos.Clear();
        demonTowerMercenaryInfo.Clear();
        pveMercenaryInfos.Clear();
        junglingEndTime.Clear();
        m_vAttackPos = [];
        m_vDefencePos = [];
    }
}
