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
        : PlayerTeam switch
        {
            0 => Parameters.NoneHPRatio,
            3 or 4 => attack ? Parameters.PVPHPRatioAttack : Parameters.PVPHPRatioDefence,
            11 => Parameters.DemonTowerHPRatio,
            12 => Parameters.GodRoadHPRatio,
            13 => Parameters.CloisterHPRatio,
            31 or 33 or 34 or 36 => attack ? Parameters.APVPHPRatioAttack : Parameters.APVPHPRatioDefence,

            // The second team of three meets its opponent the other way round.
            32 or 35 => attack ? Parameters.APVPHPRatioDefence : Parameters.APVPHPRatioAttack,
            >= 37 and <= 39 => attack ? Parameters.CrossServerPVPHpRatioAttack : Parameters.CrossServerPVPHpRatioDefence,
            _ => 1,
        };
}
