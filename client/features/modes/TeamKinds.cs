/*
 * Joins each listed team slot to the rules for choosing it and to the request that follows the
 * choice. Of looks a slot up in All and falls back to Other, which has only the defaults of
 * TeamKind. A kind hands its ChosenTeam to NRequest through Start when a battle follows at once,
 * or through Save when the team is kept or the fight comes about in another way. Fair lies outside
 * the table because it belongs to no slot, and is reached through its own field.
 */
using static Protocol.PlayerTeamIndex;

namespace Client.Features;

/// <summary>The teams that players choose, each with the way from its panel into the battle.</summary>
internal static class TeamKinds
{
    /// <summary>
    /// A text key for GoWord, shared by kinds whose button keeps the team through Save and begins
    /// no battle.
    /// </summary>
    private const string Keep = "232";

    /// <summary>
    /// SelectMany pairs a kind with each of its Teams, so slots listed together share one TeamKind:
    /// the seven practice slots give seven keys and one value. ToDictionary throws on a key that
    /// comes twice, which would make the whole class fail at its first use, so a slot may stand in
    /// one kind only. Where slots share a lambda, team.Index tells them apart; practice sends the
    /// beast's id only for PlayerTeam_Practice_ShenShou and 0 for the others.
    /// </summary>
    private static readonly Dictionary<PlayerTeamIndex, TeamKind> All = new TeamKind[]
    {
        new(PlayerTeam_Pve)
        {
            IsLimited = true, Warns = true, Start = static team => NRequest.LevelStart(team.Heroes, team.TeamId, team.ShenShouId),
        },
        new(PlayerTeam_GuildPve) { IsForMembers = true, StartsEmpty = true, Start = static team => NRequest.GuildPveStart(team.Heroes, team.ShenShouId, team.TeamId) },
        new(PlayerTeam_Mpve)
        {
            Places = 2, NeedsAll = true, IsLimited = true, GoWord = "online_er", Save = static team =>
            {
                // A known room is entered with this team; a null or empty RoomID means that a new
                // room is created with it.
                if (NGlobal.MGame.RoomID is { Length: > 0 } room)
                    NRequest.EnterRoom(room, team.Heroes, team.TeamId, team.ShenShouId);
                else
                    NRequest.CreateRoom(team.Heroes, team.TeamId, team.ShenShouId);
            },
        },
        new(PlayerTeam_Pvp_Attack)
        {
            HasFormation = true, GoWord = Keep, Side = EActorSide.EAS_Attack,
            Save = static team => NRequest.PVPUpdateAttackTeam(team.Heroes, team.TeamId, team.ShenShouId),
        },
        new(PlayerTeam_Pvp_Defend)
        {
            HasFormation = true, GoWord = Keep, Side = EActorSide.EAS_Defence,
            Save = static team => NRequest.PVPUpdateDefendTeam(team.Heroes, team.TeamId, team.ShenShouId),
        },
        new(PlayerTeam_Cross_Server_Score_Pvp)
        {
            Side = EActorSide.EAS_Attack, Start = static team =>
                NRequest.ScoreGameChallengeStart(NGlobal.MGame.crossServerCurrentEnemyId, team.Heroes, NGlobal.MGame.GetPlayerTeamPositionInfosByIndex((int)team.Index)),
        },
        Masters(PlayerTeam_Cross_Server_Master_Pvp_Attack, EActorSide.EAS_Attack),
        Masters(PlayerTeam_Cross_Server_Master_Pvp_Defend, EActorSide.EAS_Defence),
        new(PlayerTeam_APVP_Attack_team1, PlayerTeam_APVP_Attack_team2, PlayerTeam_APVP_Attack_team3,
            PlayerTeam_APVP_Defence_team1, PlayerTeam_APVP_Defence_team2, PlayerTeam_APVP_Defence_team3) { OneWillDo = true, GoWord = Keep, Save = NRequest.SaveTrioTeam },
        new(PlayerTeam_Become) { IsLimited = true, Start = static team => NRequest.BecomeStart(team.Heroes, team.TeamId, team.ShenShouId) },
        new(PlayerTeam_Practice_Physic, PlayerTeam_Practice_Magic, PlayerTeam_Practice_Goddess, PlayerTeam_Practice_Gold, PlayerTeam_Practice_Exp,
            PlayerTeam_Practice_Treasure, PlayerTeam_Practice_ShenShou)
        {
            OneWillDo = true, Start = static team =>
                NRequest.PracticeLevelStart(team.Heroes, team.TeamId, (int)team.Index, team.Index == PlayerTeam_Practice_ShenShou ? team.ShenShouId : 0),
        },
        new(PlayerTeam_DEMON_TOWER)
        {
            IsLimited = true, KeepsHealth = KeptHealth.Tower, Hires = GuildMercenaryIndex.DEMONTOWER_MER,
            Start = static team => NRequest.DemonTowerStart(team.Heroes, team.TeamId, team.ShenShouId),
        },
        new(PlayerTeam_GodRoad)
        {
            KeepsHealth = KeptHealth.Road, LowestLevel = 15, Hires = GuildMercenaryIndex.GODROAD_MER,
            Start = static team => NRequest.GodRoadStart(team.Heroes, team.TeamId, (int)team.Index, team.ShenShouId),
        },
        new(PlayerTeam_Cloister)
        {
            HasLocks = false, StartsEmpty = true, CallsBack = true, Rests = static hero => NGlobal.MGame.CloisterPackage.GetFreezeIdList().Contains(hero.Id),
            Start = static team => NRequest.CloisterStart(team.Heroes, team.TeamId, team.Index, 0),
        },
        new(PlayerTeam_Ancient_team1) { OneWillDo = true, Start = AncientStart },
        new(PlayerTeam_Ancient_team2)
        {
            OneWillDo = true, Title = "Ancient_Battle2", LeaveQuestion = "Ancient_PopupTips_2",
            Rests = static hero => NGlobal.MGame.AncientPackage.actorid.Contains(hero.Id), Start = AncientStart,
        },
    }.SelectMany(static kind => kind.Teams.Select(team => (team, kind))).ToDictionary();

    /// <summary>
    /// Has neither Start nor Save, and four places by default.
    /// </summary>
    private static readonly TeamKind Other = new();

    /// <summary>Looks for an opponent; the team is kept nowhere.</summary>
    public static readonly TeamKind Fair = new()
    {
        NeedsAll = true, HasFormation = true, HasLocks = false, GoWord = "RTPK_embattle_button_1", Felt = LevelKinds.Duels,
        Save = static team => NRequest.RequestMatchFairBattle([.. team.Heroes.Split(';', StringSplitOptions.RemoveEmptyEntries).Select(static id => id.AsInt() ?? 0)]),
    };

    /// <summary>
    /// An unlisted slot yields Other rather than null, so a caller must still check Start and Save
    /// before calling them.
    /// </summary>
    public static TeamKind Of(PlayerTeamIndex team) => All.GetValueOrDefault(team, Other);

    /// <summary>
    /// Gives both ladder teams the same rules, apart from slot and side. The lambda's own team
    /// hides the parameter, so the slot that is saved comes from the ChosenTeam; no guardian beast
    /// is sent.
    /// </summary>
    private static TeamKind Masters(PlayerTeamIndex team, EActorSide side) => new(team)
    {
        HasFormation = true, GoWord = Keep, Side = side, Save = static team => NRequest.UpdateMasterPVPTeam(team.Index, team.Heroes, team.TeamId),
    };

    /// <summary>
    /// Serves both Ancient slots; the index sent with the heroes tells which of the two is meant.
    /// </summary>
    private static void AncientStart(ChosenTeam team) => NRequest.AncientStart(team.Heroes, (int)team.Index, team.ShenShouId);
}
