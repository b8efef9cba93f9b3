/*
 * Tells Looks.Speak the occasion, such as a boss's fall.
 */
namespace Client.Battle;

public enum ESpeakType
{
    ESpeak_BossDead = 3,
    Espeak_MonsterSkill = 4,
}
