namespace Client.Config;

/// <summary>What VIP levels may do, or do more often, by the numbers in the table of VIP functions.</summary>
public enum EVipType
{
    Heart = 1,
    Gold,
    Mopup,
    TenMopup,
    CompletionTicketRest,
    Skill_10_TO_20,
    Lotto,
    Courage,
    Elite = 15,
    CompletionCDRest,
    SkillBuy,
    BecomeCount,
    GodRoad,
    Pata,
    CLOISTER_CHAPTER_RESET,
    CLOISTER_ACTOR_RESET,
    DiamondMopUp,
    GuildWar_MoveSpeed = 29,
    GuildWar_BattleForce_Addition,
    GuildWar_RecoveryTime,
    QuickEquipItem = 1000,
    QuickRunne,
    QuickTalent,
    End,
}
