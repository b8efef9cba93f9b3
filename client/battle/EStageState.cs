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

    /// <summary>A practice is over; it can't be lost.</summary>
    ESS_End,
    ESS_PracticeBoss,
    ESS_BossWarning,
    ESS_BossLeave,
    ESS_BossUI,

    /// <summary>Several players fight together, and it is this one's turn.</summary>
    ESS_MPVEMyTurn,
    ESS_ShenShouTurn,
    ESS_EnemyShenShouTurn,
}
