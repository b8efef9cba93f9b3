/*
 * Starts a trial battle with the heroes that the server sends. The reply is one list, split by
 * position into the two teams, and the level is selected before the game starts.
 */
namespace Client.Features;

/// <summary>A battle to try out a hero. The server lends the heroes of both sides.</summary>
public static class NEventHeroDemoData
{
    /// <summary>
    /// With eight records, the first four are the player's and the rest the enemy's.
    /// </summary>
    private const int TeamSize = 4;

    public static void StartHeroDemoGame(int actorId) => NRequest.RequestTryPlay(actorId, reply =>
    {
        var game = NGlobal.MGame;
        (game.SelectLevelID, game.SelectLevelType) = (NConstValue.PVPLevelID, LevelType.ELTypeHeroDemo);
        NRequest.StartGame(new()
        {
            playerCardInfo = [.. reply.OwnedCardInfo.Take(TeamSize)],
            enemyPlayerCardInfo = [.. reply.OwnedCardInfo.Skip(TeamSize)],
            gameType = NGlobal.SysConfig.GetBoolValue("isHeroDemoPVPTest") ? EGameType.EGT_HeroDemoPVPTest : EGameType.EGT_HeroDemo,
            Rules = new(NConstValue.PVPLevelID, LevelType.ELTypeHeroDemo, (int)PlayerTeamIndex.PlayerTeam_None, HaveShenShou: false),
        });
    });
}
