/*
 * Looks an action's id up once, on construction, in the table that its type selects, so at most
 * one of the three rows is set and the others stay null.
 */
namespace Client.Battle;

/// <summary>One thing that a fight skill sets off: a bolt, a buff or a ring, with its row.</summary>
public sealed class NActionInfo
{
    public NActionInfo(int id, EActionType type)
    {
        ID = id;
        Type = type;

        switch (type)
        {
            case EActionType.EAT_Bolt:
                BoltInfo = NGlobal.BoltInfoList[id];
                // Only a bolt brings times from its row, zero if the row is missing; other types
                // keep the default.
                Duration = BoltInfo?.Duration ?? 0;
                DelayTime = BoltInfo?.DelayTime ?? 0;
                break;
            case EActionType.EAT_Buff:
                BuffInfo = NGlobal.BuffInfoList[id];
                break;
            case EActionType.EAT_Ring:
                RingInfo = NGlobal.RingInfoList[id];
                break;
        }
    }

    public int ID { get; }
    public EActionType Type { get; }
    public NBoltInfo? BoltInfo { get; }
    public NBuffInfo? BuffInfo { get; }
    public NRingInfo? RingInfo { get; }
    public FP Duration { get; set; }
    public FP DelayTime { get; set; }
}
