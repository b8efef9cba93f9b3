namespace Client.Features;

/// <summary>How far each task is.</summary>
public sealed class NDataAwardsPackage : NDataPackage
{
    public override void RequestData() => NRequest.RequestSyncUserRewardsList();
}
