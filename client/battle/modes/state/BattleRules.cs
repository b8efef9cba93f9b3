using static Protocol.PlayerTeamIndex;

namespace Client.Battle;

/// <summary>
/// What the player had chosen when the battle began. It is read once, from the start record, so that both ends of a
/// match and a replay go by the same values.
/// </summary>
/// <param name="PlayerTeam">The team that fights, by its number among the player's teams.</param>
/// <param name="HaveShenShou">Guardian beasts fight along, and elements count.</param>
public sealed record BattleRules(int LevelID, LevelType LevelType, int PlayerTeam, bool HaveShenShou)
{
    /// <summary>What the player has chosen now.</summary>
    public static BattleRules Chosen
    {
        get
        {
            var game = NGlobal.MGame;
            int team = (int)game.nowPlayerTeam;
            return new(game.SelectLevelID, game.SelectLevelType, team, NGlobal.SysConfig.GetIntArrayValue("openShenShouMode")?.Contains(team) == true);
        }
    }

    private static NParameterInfo Parameters => NGlobal.ParameterInfo;

    /// <summary>Fights between players, in which beasts are weaker.</summary>
    public bool Versus => LevelType
        is LevelType.ELTypeAPVP or LevelType.ELTypePVP or LevelType.ELTypeCrossServerPvp or LevelType.ELTypeMPVP;

    /// <summary>How much a hero's health counts in this kind of battle.</summary>
    public FP HPRatio(bool attack) => LevelType == LevelType.ELTypeMPVP
        ? attack ? Parameters.MPVPHPRatioAttack : Parameters.MPVPHPRatioDefence
        : (PlayerTeamIndex)PlayerTeam switch
        {
            PlayerTeam_None => Parameters.NoneHPRatio,
            PlayerTeam_Pvp_Attack or PlayerTeam_Pvp_Defend => attack ? Parameters.PVPHPRatioAttack : Parameters.PVPHPRatioDefence,
            PlayerTeam_DEMON_TOWER => Parameters.DemonTowerHPRatio,
            PlayerTeam_GodRoad => Parameters.GodRoadHPRatio,
            PlayerTeam_Cloister => Parameters.CloisterHPRatio,
            PlayerTeam_APVP_Attack_team1 or PlayerTeam_APVP_Attack_team3 or PlayerTeam_APVP_Defence_team1 or PlayerTeam_APVP_Defence_team3 =>
                attack ? Parameters.APVPHPRatioAttack : Parameters.APVPHPRatioDefence,

            // The second team of three meets its opponent the other way round.
            PlayerTeam_APVP_Attack_team2 or PlayerTeam_APVP_Defence_team2 =>
                attack ? Parameters.APVPHPRatioDefence : Parameters.APVPHPRatioAttack,
            >= PlayerTeam_Cross_Server_Score_Pvp and <= PlayerTeam_Cross_Server_Master_Pvp_Defend =>
                attack ? Parameters.CrossServerPVPHpRatioAttack : Parameters.CrossServerPVPHpRatioDefence,
            _ => 1,
        };
}
