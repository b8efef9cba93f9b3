namespace Client.Features;

/// <summary>Prices and free draws of the gacha.</summary>
public sealed class NDataLottoPackage : NDataPackage
{
    public void InitData(SyncLottoTimeResponse data) => SetData(data);

    public void RequestSyncLotto(Callback callback) => NRequest.SyncLottoTimeRequest(callback);
}
