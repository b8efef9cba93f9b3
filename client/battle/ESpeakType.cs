namespace Client.Battle;

/// <summary>What a foe speaks about.</summary>
public enum ESpeakType
{
    ESpeak_None = 0,
    ESpeak_Waiting = 1,
    ESpeak_BossDead = 2,
    Espeak_BossUltimateSkill = 3,
    Espeak_MonsterSkill = 4,
}
