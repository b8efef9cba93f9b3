/*
 * Numbers an actor's animation states from 0. Skills 1 to 6 are 5 to 10, but 7 and 8 are 19 and
 * 20.
 */
namespace Client.Config;

public enum EAnimState
{
    EAS_Idle,
    EAS_Aim,
    EAS_Run,
    EAS_Slow,
    EAS_Pose1,
    EAS_Skill01,
    EAS_Skill02,
    EAS_Skill03,
    EAS_Skill04,
    EAS_Skill05,
    EAS_Skill06,
    EAS_Hit,
    EAS_Born,
    EAS_Spawn,
    EAS_Escape,
    EAS_Lose,
    EAS_Win,
    EAS_DeadHit,
    EAS_Hit2,
    EAS_Skill07,
    EAS_Skill08,
    EAS_Spawn01,
    EAS_Escape01,
    /// <summary>
    /// Stays last, so that its number, 23, is the count of states.
    /// </summary>
    EAS_Max,
}
