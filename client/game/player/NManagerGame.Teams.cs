/*
 * Gives scripts one place to ask about teams and hired heroes, while the state itself lives in
 * TeamPackage and HiredPackage; apart from godRoadCacheData and IsFailInSiegeBattle, the members
 * here only forward. A team is addressed by PlayerTeamIndex or by the same value as an int. The
 * Clear and Add methods work on whatever list the HiredPackage property returns, so they take
 * effect only while that property hands out its own list and not a copy.
 */
namespace Client.Game;

/// <summary>The player's teams and hired heroes, by the names that scripts know.</summary>
public sealed partial class NManagerGame
{
    public PlayerTeamIndex nowPlayerTeam { get => TeamPackage.Current; set => TeamPackage.Current = value; }

    /// <summary>The saved teams; to read one here doesn't make it the team that fights.</summary>
    public Dictionary<PlayerTeamIndex, PlayerTeamResponse> playerTeamDict { get => TeamPackage.Teams; set => TeamPackage.Teams = value; }

    public GodRoadResponse? godRoadCacheData { get; set; }
    public bool IsFailInSiegeBattle { get; set; }

    public List<MercenaryInfo> godRoadMercenaryInfos => HiredPackage.ForRoad;
    public List<MercenaryInfo> demonTowerMercenaryInfo => HiredPackage.ForTower;
    public List<MercenaryInfo> pveMercenaryInfos => HiredPackage.ForLevel;
    public List<OwnedCardInfo> PveMercenaryCardList => HiredPackage.Team;

    public bool IsHavaUseSpecial { get => HiredPackage.HasFought; set => HiredPackage.HasFought = value; }

    /// <summary>The places of each side's formation on the field, by their number.</summary>
    public IReadOnlyDictionary<int, TSVector> AttackPos => StanceGrid.AttackPos();
    public IReadOnlyDictionary<int, TSVector> DefencePos => StanceGrid.DefencePos();

    public static List<int> ParsePlayerTeam(string info) => NDataTeamPackage.Parse(info);

    public PlayerTeamResponse? GetPlayerTeam(PlayerTeamIndex index) => TeamPackage.Get(index);

    public void SetPlayerTeam(PlayerTeamIndex index, PlayerTeamResponse response) => TeamPackage.Set(index, response);

    public void SetPlayerTeam(PlayerTeamIndex index, string? players, int teamid, string? positions, int shenShouId) =>
        TeamPackage.Set(index, players, teamid, positions, shenShouId);

    /// <summary>
    /// Makes the same call as the five-argument SetPlayerTeam, under a name without overloads, so a
    /// change to one belongs in both.
    /// </summary>
    public void SetPlayerTeamToLua(PlayerTeamIndex index, string? players, int teamid, string? positions, int shenShouId) =>
        TeamPackage.Set(index, players, teamid, positions, shenShouId);

    public List<int> GetPlayerTeamCards(int index) => TeamPackage.Heroes(index);

    public List<int> GetPlayerTeamStance(int index) => TeamPackage.Places(index);

    /// <summary>
    /// Gives "" both when there is no team at this index and when the team has no positions, so a
    /// caller can't tell the two apart. The cast accepts numbers that PlayerTeamIndex doesn't
    /// define.
    /// </summary>
    public string GetPlayerTeamPositionInfosByIndex(int index) => GetPlayerTeam((PlayerTeamIndex)index)?.PositionInfos ?? "";

    public void SetPlayerTeamStance(int index, List<int> stance) => TeamPackage.SetPlaces((PlayerTeamIndex)index, stance);

    /// <summary>
    /// Returns the answer of TeamPackage.Has for these three values and assigns nothing here; a
    /// team is stored through SetPlayerTeam.
    /// </summary>
    public bool ChangePlayerTeam(string players, int teamid, int shenShouId) => TeamPackage.Has(players, teamid, shenShouId);

    public void UpdateSelectIds(int playerTeamIndex, int[] value) => TeamPackage.SetWanted(playerTeamIndex, value);

    public int[]? SelectIdsByTeamIndex(int playerTeamIndex) => TeamPackage.Wanted(playerTeamIndex);

    public List<MercenaryInfo> GuestsFor(GuildMercenaryIndex mode) => HiredPackage.Guests(mode);

    public void ClearDemonTowerMercenaryInfo() => demonTowerMercenaryInfo.Clear();

    public void AddDemonTowerMercenaryInfo(MercenaryInfo info) => demonTowerMercenaryInfo.Add(info);

    public void ClearPveCardList() => PveMercenaryCardList.Clear();

    public void AddPveCardList(OwnedCardInfo cardInfo) => PveMercenaryCardList.Add(cardInfo);

    public void ClearPveMercenaryInfos() => pveMercenaryInfos.Clear();

    public void SetPveMercenaryInfosByLevel(int levelID) => HiredPackage.Offer(levelID);

    public void ChooseCardForPveMercenary(OwnedCardInfo card) => HiredPackage.Choose(card);

    /// <summary>
    /// Asks about SelectLevelID, not about the level last given to SetPveMercenaryInfosByLevel, so
    /// the selected level has to be set before this is called.
    /// </summary>
    public bool isFitHireBattle() => HiredPackage.IsOffered(SelectLevelID);
}
