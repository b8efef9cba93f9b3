namespace Client.Battle;

/// <summary>The banners and moments that the battle announces.</summary>
public enum EStageState
{
    ESS_None,
    ESS_TurnAttack,
    ESS_TurnDefence,
    ESS_StageStart,
    ESS_Win,
    ESS_Lose,
    ESS_Quit,
    ESS_BossWarning = 9,
    ESS_BossLeave,
    ESS_BossUI,
    ESS_ShenShouTurn = 13,
    ESS_EnemyShenShouTurn,
}
