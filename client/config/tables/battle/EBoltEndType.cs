/*
 * Says what ends a bolt; unset, NBoltInfo's EndType is EBET_FirstHit.
 */
namespace Client.Config;

public enum EBoltEndType
{
    EBET_FirstHit,
    EBET_SelfHit,
    EBET_Scene,
    EBET_TimeLimit,
}
