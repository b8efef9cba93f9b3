namespace Client.Battle;

/// <summary>How far a battle is in its turns. What begins with each state stands in <see cref="NBattleFieldTurnState.SetState"/>.</summary>
public enum EBFTState
{
    EBFTS_None,
    EBFTS_AttackTalk,
    EBFTS_DefenceTalk,
    EBFTS_BeginLevel,
    EBFTS_EndLevel,
    EBFTS_QuitLevel,
    EBFTS_EndLevelNow,
    EBFTS_QuitLevelNow,
    EBFTS_EndLevelMidWay,
    EBFTS_EndVideo,
    EBFTS_BeginPhase,
    EBFTS_EndPhase,
    EBFTS_Attack,
    EBFTS_Defence,
    EBFTS_Ring,
    EBFTS_Neutral,
    EBFTS_Pause,
    EBFTS_Continue,
    EBFTS_NextPVPPhase,
}
