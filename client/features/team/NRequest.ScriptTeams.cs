namespace Client.Net;

/// <summary>Teams that scripts save themselves, without the panel for choosing one.</summary>
public static partial class NRequest
{
    /// <summary>Saves the heroes of a team, unless the server has them already. Another team begins without a beast.</summary>
    public static void SaveTeam(PlayerTeamIndex slot, string playerIds, Callback callback) => KnowTeam(slot, () =>
    {
        var team = NGlobal.MGame.GetPlayerTeam(slot)!;
        if (team.PlayerCardIds == playerIds)
        {
            callback();
            return;
        }

        Send(Rpcs.UpdatePlayerTeam, new() { PlayerCardIds = playerIds, TeamId = team.TeamId }, _ =>
        {
            NGlobal.MGame.SetPlayerTeam(slot, playerIds, team.TeamId, null, 0);
            callback();
        });
    });

    /// <summary>Begins a level of the campaign with just these heroes: no beast goes along, and nobody who is hired.</summary>
    public static void LevelStart(int levelId, string playerIds)
    {
        NGlobal.MGame.SelectLevelID = levelId;
        SaveTeam(PlayerTeamIndex.PlayerTeam_Pve, playerIds, () => Send(Rpcs.LevelStart, new() { LevelId = levelId }, static reply =>
        {
            Take(heroes: reply.OwnedCardInfo);
            var scene = LevelScene(EGameType.EGT_PVE, reply);
            (scene.playerCardInfo, scene.shenShouInfo) = ([.. reply.OwnedCardInfo], null);
            StartGame(scene);
        }));
    }

    /// <summary>Saves where the heroes of one of the arena's three teams stand; the other two keep their places.</summary>
    public static void SaveArenaStance(PlayerTeamIndex slot, string stance, Callback callback)
    {
        var (type, index) = NDataTeamPackage.TrioTeamOf(slot) ?? throw new ArgumentOutOfRangeException(nameof(slot), slot, "The arena has no such team.");

        var request = new UpdateAPVPPlayerTeamRequest
        {
            Type = type, Team1 = Trio.GetPlayerTeam(type, 1), Team2 = Trio.GetPlayerTeam(type, 2), Team3 = Trio.GetPlayerTeam(type, 3),
            ShenshouId1 = Trio.GetShenShou(type, 1), ShenshouId2 = Trio.GetShenShou(type, 2), ShenshouId3 = Trio.GetShenShou(type, 3),
            PositionInfo1 = StanceOf(1), PositionInfo2 = StanceOf(2), PositionInfo3 = StanceOf(3),
        };
        Send(Rpcs.UpdateAPVPPlayerTeam, request, _ =>
        {
            Trio.UpdatePlayerStance(type, index, stance);
            callback();
        });

        string StanceOf(int team) => team == index ? stance : Trio.GetPlayerStance(type, team);
    }
}
